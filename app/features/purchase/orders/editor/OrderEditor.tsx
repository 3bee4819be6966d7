/*
 * Draws the page on which a purchase order is written and turns what the user does into changes of
 * the caller's lines. The lines live in `goods`: stepping, removing and the line sheet hand
 * `change` a function of the current list, and asking for prices writes back through `price`.
 * Leaving out `onAdd` switches the page to a placed order, where goods can neither be added nor
 * removed. Submitting and saving a draft only note which of the two it is and then call the
 * caller, who does the checking and sending.
 */
import { DashSection } from 'app/components/DashSection';
import { Divider } from 'app/components/Divider';
import { CheckedPart } from 'app/components/form/CheckedPart';
import { DateRow } from 'app/components/form/DateRow';
import { FormBody } from 'app/components/form/FormBody';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { yuanInWan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { useToday } from 'app/components/page/useToday';
import { SectionCard } from 'app/components/record/SectionCard';
import { useOneRun } from 'app/components/useOneRun';
import { dispatch } from 'app/state/model';
import type { FormInstance } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback, useRef } from 'react';
import { type ListRenderItemInfo, View } from 'react-native';
import { changeRange, mostOf } from '../../lines/lineSheet';
import { OrderLineRow } from '../../lines/parts/OrderLineRow';
import { useLineSheet } from '../../lines/parts/useLineSheet';
import { lineId, type OrderLine, putLine, stepLine } from '../../lines/purchaseLine';
import { weekendText } from '../../lines/workday';
import type { Tenant } from '../../tenant';
import type { ItemPriceQuery } from '../purchaseOrderTypes';
import { promotional } from './orderTypes';
import type { PlanRights } from './planOptions';
import { applyPrices, orderAmount, priceQueryLines } from './prices';
import type { OrderLines } from './useOrderLines';

interface OrderEditorProps {
  tenant: Tenant;
  form: FormInstance<{ reason?: string }>;
  /** All that the user fills in besides the form's texts and the goods: leaving asks once something has changed. */
  held: unknown;
  /**
   * Held by the caller, who also merges picked goods into it, so both sides work on one list.
   */
  goods: OrderLines;
  /** What the prices depend on besides the lines; a text says what is still to be chosen. */
  priceHead: () => Omit<ItemPriceQuery, 'itemPriceQueryList'> | string;
  /** What the order takes of its plan. */
  show: PlanRights;
  /** What the user reads who wants more than the plan still has. */
  overPlan?: string;
  /** Adds goods. Without it the order's goods stay, and so do their dates: only quantities change. */
  onAdd?: () => void;
  /**
   * Runs after the page has noted that goods are required, so a check started from here already
   * counts them.
   */
  onSubmit: () => void;
  onDraft?: () => void;
  /**
   * Locks the form and the submit button, and chooses the text of the loading mark.
   */
  isSaving: boolean;
  header: ReactNode;
  /** Below the goods. */
  children?: ReactNode;
}

/** What the user sets of a line; prices come by themselves. */
const setTerms = (line: OrderLine) => [
  lineId(line),
  line.quantity,
  line.deliveryDate,
  line.isFree,
  line.useWay,
];

/** The page of every purchase order that is being written: its head, its goods with their prices, and its foot. */
export function OrderEditor({
  tenant,
  form,
  held,
  goods,
  priceHead,
  show,
  overPlan,
  onAdd,
  onSubmit,
  onDraft,
  isSaving,
  header,
  children,
}: OrderEditorProps) {
  const { lines, change, day, setDayOfAll, price, isMissingPrices } = goods;
  // Derived, not passed: a caller marks an order as placed by giving no `onAdd`. That also drops
  // the row for the common delivery day, the check for missing pieces and the promotional prices.
  const isPlaced = !onAdd;
  const now = useToday();
  // A draft may do without goods.
  const handsIn = useRef(true);
  // Gives the message, or false when nothing is wrong. It goes to `CheckedPart` as a function and
  // not as a result, because the ref changes without a render and has to be read when the check
  // runs.
  const missingPieces = () => handsIn.current && !isPlaced && !goods.hasPieces && '请选择最少一件商品';
  const { open, sheet } = useLineSheet({ tenant, isPlaced, show, overPlan });

  // The sheet may stay open while the list changes, so the edited line goes into the list as it is
  // when the sheet answers, not as it was on opening.
  const edit = useCallback(
    (line: OrderLine) =>
      open(line, (edited) =>
        change((held) => {
          const isSame = (other: OrderLine) => lineId(other) === lineId(edited);
          // `held` is the current list here, not the prop of that name. A placed order's line is
          // replaced where it stands, so the number and order of its lines stay the same.
          if (isPlaced) return held.map((other) => (isSame(other) ? edited : other));
          // The goods may have made way for another plan's meanwhile.
          return held.some(isSame) ? putLine(held, edited) : held;
        }),
      ),
    [open, change, isPlaced],
  );
  const step = useCallback(
    (line: OrderLine, quantity: number) => change((held) => stepLine(held, line, quantity)),
    [change],
  );
  // Compares `lineId` and not `itemId`: the parts within and beyond the plan are separate lines of
  // the same goods, and only the one that was pressed may go.
  const remove = useCallback(
    (line: OrderLine) => change((held) => held.filter((other) => lineId(other) !== lineId(line))),
    [change],
  );

  // Query, answer and result all refer to the `lines` of the render in which the button was
  // pressed. This holds because `busy` fixes the form until the answer is there. If the request
  // throws, `price` isn't reached and the lines keep what they had.
  const { run: askPrices, busy } = useOneRun(async () => {
    const head = priceHead();
    // A text instead of a head means that a choice is still open, so the user is told and no
    // request is made. After this line `head` is known to be an object.
    if (typeof head === 'string') return Toast.info(head);
    const itemPriceQueryList = priceQueryLines(lines);
    const prices = await dispatch(tenant.editing.getItemPrice({ ...head, itemPriceQueryList }));
    // The flag for promotional goods lets a price be found by the line's own number as well. It
    // stays off for placed orders, whatever their type.
    const priced = applyPrices(lines, prices, {
      isPlaced,
      isPromotional: !isPlaced && head.orderType === promotional.value,
    });
    price(lines, priced);
    // Compared with undefined, since a fee of 0 is a proper price for free goods. If several lines
    // have no price, only the first is named.
    const without = priced.find(({ fee }) => fee === undefined);
    Toast.info(without ? `${without.name}没有价格` : '获取价格成功');
  });

  // Taken out as two booleans because a caller may build `show` anew on each render. With the
  // object as a dependency, `renderLine` would change every time, too.
  const { planIn, planOut } = show;
  // The range of the quantity depends on the mode. A placed line follows `changeRange`, for
  // example 2 to 8 when 2 pieces were shipped and 8 ordered at first, if changes can be undone.
  // Other lines go from 1 to what `mostOf` allows.
  const renderLine = useCallback(
    ({ item, index }: ListRenderItemInfo<OrderLine>) => (
      <View style={styles.line}>
        <Divider style={index === 0 && styles.first} />
        <OrderLineRow
          line={item}
          show={{ planIn, planOut }}
          hasUse={tenant.forCustomers}
          isPlaced={isPlaced}
          {...(isPlaced ? changeRange(item, tenant) : { min: 1, max: mostOf(item, { planIn, planOut }) })}
          onPress={edit}
          onStep={step}
          onRemove={isPlaced ? undefined : remove}
        />
      </View>
    ),
    [planIn, planOut, tenant, isPlaced, edit, step, remove],
  );

  const prices = { text: '获取订单价格', onPress: askPrices };
  return (
    <View style={styles.page}>
      <FormBody
        form={form}
        isSaving={isSaving}
        // Nothing changes while the backend looks at it.
        isFixed={busy || isSaving}
        held={[held, lines.map(setTerms)]}
        style={styles.body}
        rows={{ data: lines, renderItem: renderLine, keyExtractor: lineId }}
        footer={
          <>
            {lines.length > 0 && <View style={styles.end} />}
            {children}
          </>
        }
      >
        {header}
        {onAdd && (
          <View style={styles.card}>
            <DateRow
              label="一键设置收货日期"
              title="选择收货日期"
              problem={lines.some(({ deliveryDate }) => !deliveryDate) && '请设置收货日期'}
              hint="请选择交货日期"
              day={day}
              minDate={now}
              refuse={weekendText}
              onChange={setDayOfAll}
            />
          </View>
        )}
        {onAdd && !lines.length ? (
          <CheckedPart isCard problem={missingPieces}>
            <DashSection title="添加商品" onPress={onAdd} />
          </CheckedPart>
        ) : (
          <View style={lines.length > 0 && styles.title}>
            <CheckedPart problem={isMissingPrices ? '请先获取订单价格' : missingPieces}>
              <SectionCard
                label="商品信息"
                operations={onAdd ? [prices, { text: '商品', icon: 'antplus', onPress: onAdd }] : [prices]}
                style={lines.length > 0 && { marginBottom: 0 }}
              />
            </CheckedPart>
          </View>
        )}
      </FormBody>
      <SubmitBar
        amount={yuanInWan(orderAmount(lines))}
        disabled={isSaving}
        onPress={() => {
          // Has to come before `onSubmit`: an earlier draft may have left the ref at false, and
          // the check would then let an order without goods pass.
          handsIn.current = true;
          onSubmit();
        }}
        onDraft={
          onDraft &&
          (() => {
            // Stays false after the draft is saved, until the next submit sets it back.
            handsIn.current = false;
            onDraft();
          })
        }
      />
      {sheet}
      <LoadingMark visible={busy || isSaving} text={isSaving ? '数据提交中' : undefined} />
    </View>
  );
}

/**
 * `title`, `line` and `end` together look like one card: the first rounds the top, the last the
 * bottom, and the white rows lie between. Without lines neither `title` nor `end` is used.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  body: { paddingBottom: 24 },
  // The goods go on the card that their title begins.
  title: {
    borderTopLeftRadius: theme.radius,
    borderTopRightRadius: theme.radius,
    backgroundColor: theme.white,
  },
  line: { backgroundColor: theme.white },
  first: { marginHorizontal: 0 },
  end: {
    height: theme.radius,
    marginBottom: theme.margin,
    borderBottomLeftRadius: theme.radius,
    borderBottomRightRadius: theme.radius,
    backgroundColor: theme.white,
  },
  card: { marginBottom: theme.margin, borderRadius: theme.radius, backgroundColor: theme.white },
});
