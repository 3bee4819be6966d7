/*
 * Shows a button on an order line and the dialog behind it, in which the user chooses through whom
 * the goods are installed, how many pieces and, if asked for, which services. `send` checks the
 * count first and then creates the work order through `useAct`. The open dialog and the typed
 * count are both stored with the number of pieces booked at that moment. When `createWorkOrderQty`
 * changes, they no longer match, so the dialog shuts and the count falls back to the highest one,
 * without an effect that resets them.
 */
import { RadioButton } from 'app/components/form/RadioButton';
import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { useAct } from 'app/components/page/useAct';
import type { PageRecord } from 'app/components/record/useRecord';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { Checkbox } from 'framework/ui-kit/Checkbox';
import { TextField } from 'framework/ui-kit/InputItem';
import { Modal } from 'framework/ui-kit/Modal';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { InstallModel } from '../orderDetail';
import type { PlacedOrder } from '../orderTypes';

/**
 * Left out, these give the default title, a free choice of install type and no question about
 * services.
 */
export interface InstallTerms {
  /** Stands over the request. */
  title?: string;
  /** The store can't choose through whom it is installed. */
  isTypeFixed?: boolean;
  /** The request says what service is wanted. */
  asksForService?: boolean;
}

interface InstallRequestProps extends InstallTerms {
  model: InstallModel;
  order: PlacedOrder;
  line: RetailOrderLine;
  /** Where the order shows. */
  page: PageRecord<unknown>;
}

/**
 * The type chosen at first, and the one for which the services are offered. With `isTypeFixed` the
 * choice can't leave it.
 */
const DEALER = 1;
const installTypes = [
  { type: DEALER, name: 'DMS' },
  { type: 2, name: '柯洛服务号' },
];
const services = [
  { code: 1, name: '送装一体' },
  { code: 2, name: '专属服务' },
];

/**
 * Gives the text to show, or undefined for a good count. Only digits pass, so an empty text, "-1"
 * and "1.5" are refused, as are "0" and "00". With a highest count of 2, "2" passes and "3" is
 * told the limit.
 */
function countProblem(count: string, highest: number): string | undefined {
  if (!/^\d+$/.test(count) || Number(count) === 0) return '请输入大于0的正整数';
  return Number(count) > highest ? `该商品可预约安装的最大数量为 ${highest}` : undefined;
}

/** Asks for the install of a line's goods. What was chosen stays until the request has been taken. */
export function InstallRequest({
  model,
  order,
  line,
  page,
  title = '商品报装',
  isTypeFixed,
  asksForService,
}: InstallRequestProps) {
  // A missing quantity counts as 0, and then no count can be sent: "0" fails as not positive, "1"
  // as too many.
  const highest = line.canCreateWorkOrderQty ?? 0;
  const booked = line.createWorkOrderQty ?? 0;
  // The booked number at which the dialog was opened, undefined while it is closed. Opened at 0,
  // it shuts by itself once `booked` becomes 2, because 0 is no longer equal to 2.
  const [openAt, setOpenAt] = useState<number>();
  const [installType, setInstallType] = useState(DEALER);
  // Kept as text, so that a half-typed or wrong count stays in the field until `send` checks it.
  const [typed, setTyped] = useState<{ count: string; at: number }>();
  const [wanted, setWanted] = useState<number[]>([]);
  const { act, busy } = useAct(page);
  // The same condition as the dialog's `visible`: the guard gets true just while the dialog is
  // open.
  useLeaveGuard(() => openAt === booked);
  // Once more pieces are booked, by whomever, the count that was typed is out of date.
  const count = typed?.at === booked ? typed.count : highest;

  // Clears only the opening, so the type, the services and a count typed at the same booked number
  // are there again when the dialog is reopened.
  const close = () => setOpenAt(undefined);
  const send = () => {
    // `count` is a number until something is typed and a text afterwards, hence the `String`. A
    // problem ends here, before `act` starts anything.
    const problem = countProblem(String(count), highest);
    if (problem) return Toast.info(problem);
    act({
      send: async () => {
        const { orderSerial } = order;
        await dispatch(
          model.createAfterSaleOrder({
            createWorkOrders: [{ orderSerial, skuOrderId: line.skuOrderId, quantity: count }],
            installType,
            ...(asksForService && { serviceRequired: wanted }),
          }),
        );
        // Reached only when the dispatch has succeeded. If it rejects, the dialog stays open with
        // all that was chosen.
        close();
      },
      done: '您已成功创建服务工单',
      isOnce: true,
    });
  };

  // A count of 0 shows as an empty field. Each edit is stored with the current `booked`, which is
  // what keeps it valid in the next render. The services disappear when another type than `DEALER`
  // is chosen, though the ticks remain in `wanted` and show again on the way back.
  return (
    <>
      <Button
        size="small"
        disabled={!line.canCreateWorkOrder}
        onPress={() => setOpenAt(booked)}
        type={line.canCreateWorkOrder ? 'primary' : 'default'}
        style={styles.open}
      >
        商品报装
      </Button>
      <Modal
        visible={openAt === booked}
        title={title}
        onClose={close}
        footer={[{ text: '关闭' }, { text: '确定', onPress: send }]}
      >
        <Row label="报装方式：">
          {installTypes.map(({ type, name }) => (
            <Pressable
              key={type}
              accessibilityRole="radio"
              aria-checked={installType === type}
              aria-disabled={isTypeFixed}
              disabled={isTypeFixed}
              onPress={() => setInstallType(type)}
              style={styles.choice}
            >
              <RadioButton checked={installType === type} disabled={isTypeFixed} />
              <Text style={[styles.text, isTypeFixed && styles.fixed]}>{name}</Text>
            </Pressable>
          ))}
        </Row>
        <Row label="报装数量：">
          <TextField
            type="count"
            accessibilityLabel="报装数量"
            value={String(count || '')}
            onChangeText={(text) => setTyped({ count: text, at: booked })}
            style={styles.count}
          />
        </Row>
        {asksForService && installType === DEALER && (
          <Row label="服务要求：">
            {services.map(({ code, name }) => (
              <Checkbox
                key={code}
                checked={wanted.includes(code)}
                onChange={(on) =>
                  setWanted(on ? [...wanted, code] : wanted.filter((other) => other !== code))
                }
              >
                {name}
              </Checkbox>
            ))}
          </Row>
        )}
        <LoadingMark visible={busy} />
      </Modal>
    </>
  );
}

/**
 * The label keeps its own width and the choices take the rest, wrapping onto further lines when
 * they don't fit.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.text}>{label}</Text>
    <View style={styles.choices}>{children}</View>
  </View>
);

const styles = createStyles({
  open: { width: 80, paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  choices: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 16,
    minHeight: theme.touch,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: theme.touch },
  fixed: { color: theme.gray },
  count: {
    flex: 1,
    minWidth: 0,
    height: 36,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
  },
});
