import { DashSection } from 'app/components/DashSection';
import { Divider } from 'app/components/Divider';
import { DateRow } from 'app/components/form/DateRow';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { yuanInWan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { SectionCard } from 'app/components/record/SectionCard';
import { useOneRun } from 'app/components/useOneRun';
import { dispatch } from 'app/state/model';
import { today } from 'framework/core/day';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback } from 'react';
import { FlatList, type ListRenderItemInfo, View } from 'react-native';
import { OrderLineRow } from '../../lines/parts/OrderLineRow';
import { useLineSheet } from '../../lines/parts/useLineSheet';
import { lineId, type OrderLine, putLine } from '../../lines/purchaseLine';
import { weekendText } from '../../lines/workday';
import type { Tenant } from '../../tenant';
import type { ItemPriceQuery } from '../purchaseOrderTypes';
import type { PlanRights } from './planOptions';
import { applyPrices, orderAmount, priceQueryLines } from './prices';
import type { OrderLines } from './useOrderLines';

interface OrderEditorProps {
  tenant: Tenant;
  goods: OrderLines;
  /** What the prices depend on besides the lines; a text says what is still to be chosen. */
  priceHead: () => Omit<ItemPriceQuery, 'itemPriceQueryList'> | string;
  /** What the order takes of its plan. */
  show: PlanRights;
  /** What the user reads who wants more than the plan still has. */
  overPlan?: string;
  /** Adds goods. Without it the order's goods stay, and so do their dates: only quantities change. */
  onAdd?: () => void;
  onSubmit: () => void;
  onDraft?: () => void;
  isSaving: boolean;
  header: ReactNode;
  /** Below the goods. */
  children?: ReactNode;
}

/** The page of every purchase order that is being written: its head, its goods with their prices, and its foot. */
export function OrderEditor({
  tenant,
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
  const { lines, change, day, setDayOfAll } = goods;
  const isPlaced = !onAdd;
  const { open, sheet } = useLineSheet({ tenant, isPlaced, show, overPlan });

  const edit = useCallback(
    (line: OrderLine) =>
      open(line, (edited) =>
        change((held) => {
          const isSame = (other: OrderLine) => lineId(other) === lineId(edited);
          if (isPlaced) return held.map((other) => (isSame(other) ? edited : other));
          // The goods may have made way for another plan's meanwhile.
          return held.some(isSame) ? putLine(held, edited) : held;
        }),
      ),
    [open, change, isPlaced],
  );
  const remove = useCallback(
    (line: OrderLine) => change((held) => held.filter((other) => lineId(other) !== lineId(line))),
    [change],
  );

  const { run: askPrices, busy } = useOneRun(async () => {
    const head = priceHead();
    if (typeof head === 'string') return Toast.info(head);
    const itemPriceQueryList = priceQueryLines(lines);
    const prices = await dispatch(tenant.editing.getItemPrice({ ...head, itemPriceQueryList }));
    const priced = applyPrices(lines, prices, isPlaced);
    // Lines that another order type or plan has changed meanwhile have to be asked for again.
    change((held) => held.map((line) => priced[lines.indexOf(line)] ?? line));
    const without = priced.find(({ fee }) => fee === undefined);
    Toast.info(without ? `${without.name}没有价格` : '获取价格成功');
  });

  const { planIn, planOut } = show;
  const renderLine = useCallback(
    ({ item, index }: ListRenderItemInfo<OrderLine>) => (
      <View style={styles.line}>
        <Divider style={index === 0 && styles.first} />
        <OrderLineRow
          line={item}
          show={{ planIn, planOut }}
          hasUse={tenant.forCustomers}
          isPlaced={isPlaced}
          onPress={edit}
          onRemove={isPlaced ? undefined : remove}
        />
      </View>
    ),
    [planIn, planOut, tenant, isPlaced, edit, remove],
  );

  const prices = { text: '获取订单价格', onPress: askPrices };
  const top = (
    <>
      {header}
      {onAdd && (
        <View style={styles.card}>
          <DateRow
            label="一键设置收货日期"
            hint="请选择交货日期"
            day={day}
            minDate={today()}
            refuse={weekendText}
            onChange={setDayOfAll}
          />
        </View>
      )}
      {onAdd && !lines.length ? (
        <DashSection title="添加商品" onPress={onAdd} />
      ) : (
        <SectionCard
          label="商品信息"
          operations={onAdd ? [prices, { text: '商品', icon: 'antplus', onPress: onAdd }] : [prices]}
          style={lines.length > 0 && styles.title}
        />
      )}
    </>
  );
  return (
    <View style={styles.page}>
      <FlatList
        data={lines}
        renderItem={renderLine}
        keyExtractor={lineId}
        ListHeaderComponent={top}
        ListFooterComponent={
          <>
            {lines.length > 0 && <View style={styles.end} />}
            {children}
          </>
        }
        // Rows are tall: a few fill the window, and the others come as the user scrolls.
        initialNumToRender={5}
        maxToRenderPerBatch={2}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        // Nothing changes while the backend looks at it.
        contentContainerStyle={[styles.body, (busy || isSaving) && styles.fixed]}
      />
      <SubmitBar
        amount={yuanInWan(orderAmount(lines))}
        disabled={isSaving}
        onPress={onSubmit}
        onDraft={onDraft}
      />
      {sheet}
      <LoadingMark visible={busy || isSaving} text={isSaving ? '数据提交中' : undefined} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  body: { paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: 24 },
  // The goods go on the card that their title begins.
  title: { marginBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  line: { backgroundColor: theme.white },
  first: { marginHorizontal: 0 },
  end: {
    height: theme.radius,
    marginBottom: theme.margin,
    borderBottomLeftRadius: theme.radius,
    borderBottomRightRadius: theme.radius,
    backgroundColor: theme.white,
  },
  fixed: { pointerEvents: 'none' },
  card: { marginBottom: theme.margin, borderRadius: theme.radius, backgroundColor: theme.white },
});
