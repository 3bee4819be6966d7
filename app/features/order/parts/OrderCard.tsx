/*
 * Draws one order of a list: a title row with the customer or the serial number, then the goods or
 * given facts, the combos, and a foot with status, payment and total. Both pressable parts call
 * the same `onPress`, and one grey-or-normal look, taken from the order's status, is handed down
 * to the parts. Long orders don't draw all of their lines at once: `useLinesSoFar` begins with a
 * screenful and raises its count after each commit until the list is whole.
 */
import { Divider } from 'app/components/Divider';
import { yuan } from 'app/components/formatMoney';
import { FactGrid, type FactGridProps } from 'app/components/record/FactGrid';
import { PhoneLink } from 'app/components/record/PhoneLink';
import { ComboCard } from 'app/features/goods/parts/ComboCard';
import { OrderItem } from 'app/features/goods/parts/OrderItem';
import { lineKey } from 'app/features/goods/sameLine';
import { RedPacket } from 'app/images/RedPacket';
import { dayOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, memo, type ReactNode, startTransition, useEffect, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import {
  getOrderStatusDesc,
  getOrderStkStatusDesc,
  orderStatus,
  paymentTypeAll,
  paymentTypePart,
  stockNotOut,
} from '../codes';
import type { PlacedOrder } from '../orderTypes';

/**
 * The type parameter gives a list's own order type back to `onPress` and `factsOf`. `memo` would
 * lose it, which is why `OrderCard` is cast back to a generic function.
 */
interface OrderCardProps<Order extends PlacedOrder> {
  order: Order;
  /**
   * `memo` compares props by identity, so a list should pass the same function each time; a new
   * one on every render draws every card again.
   */
  onPress: (order: Order) => void;
  /** What the card says of the order in place of its goods. */
  factsOf?: (order: Order) => FactGridProps['facts'];
  /** Known by its number, and not by a customer. */
  isWholesale?: boolean;
}

/**
 * `Number` lets a numeric string match the code too. A missing status becomes NaN, which equals no
 * code, so such an order counts as not cancelled.
 */
const isCancelled = ({ status }: PlacedOrder) => Number(status) === orderStatus.cancelled;

/**
 * Chooses between two code tables: the order's own status while nothing has left the stock, the
 * stock's status afterwards. A cancelled order keeps its own status even if goods went out before.
 */
function statusText(order: PlacedOrder) {
  // A missing stock state counts as nothing sent, so the order's status is shown.
  const stockOut = order.stkOutStat ?? stockNotOut;
  if (isCancelled(order) || Number(stockOut) === stockNotOut)
    return getOrderStatusDesc(order.status ?? orderStatus.open).text;
  return getOrderStkStatusDesc(stockOut).text;
}

/**
 * Only a part payment names its amount. A type that is neither part nor full gives an empty text,
 * so the foot shows nothing for it.
 */
function paymentText({ paymentType, paymentFee }: PlacedOrder, isWholesale: boolean) {
  if (paymentType === paymentTypePart) return `预付金额：${yuan(paymentFee)}`;
  if (paymentType !== paymentTypeAll) return '';
  return isWholesale ? '付款方式: 全款' : '全款';
}

/** So many lines fill a screen. */
const SCREENFUL = 8;

/** The lines that can be in sight, and the others a few at a time between whatever else there is to do. */
function useLinesSoFar<Line>(lines: readonly Line[]) {
  // With 20 lines the count goes 8, 16, 24: the first two renders cut the list, the third returns
  // it whole and the effect stops.
  const [count, setCount] = useState(SCREENFUL);
  const isLong = count < lines.length;
  useEffect(() => {
    // As a transition the further lines can be interrupted by more urgent updates such as a press.
    // `count` is among the dependencies, so each commit that is still too short asks for the next
    // step.
    if (isLong) startTransition(() => setCount(count + SCREENFUL));
  }, [isLong, count]);
  return isLong ? lines.slice(0, count) : lines;
}

/** An order in a list; a cancelled one is grey. */
export const OrderCard = memo(function OrderCard<Order extends PlacedOrder>({
  order,
  onPress,
  factsOf,
  isWholesale = false,
}: OrderCardProps<Order>) {
  const { purchaserName, acts } = order;
  // With `factsOf` the hook gets an empty list, so no goods are drawn and no steps are scheduled;
  // it still has to be called on each render. The combos in `acts` are drawn either way.
  const items = useLinesSoFar(factsOf ? [] : order.items);
  const look = isCancelled(order) ? 'gray' : 'normal';
  const text = [styles.text, look === 'gray' && styles.dim];
  const open = () => onPress(order);
  return (
    <View style={styles.card}>
      {/* The card's button is the part below: a phone number can't stand inside a button. */}
      <Pressable style={styles.title} onPress={open} tabIndex={-1}>
        {isWholesale ? (
          <Text style={[styles.text, styles.serial, look === 'gray' && styles.dim]}>{order.orderSerial}</Text>
        ) : (
          <Customer order={order} isDim={look === 'gray'} />
        )}
        <Text style={[text, styles.date]}>{dayOf(order.createdAt)}</Text>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={factsOf ? undefined : phrase`${purchaserName}的订单`}
        onPress={open}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {factsOf && (
          <View style={styles.facts}>
            <FactGrid facts={factsOf(order)} dim={look === 'gray'} />
          </View>
        )}
        {items.map((item, index) => (
          <Fragment key={lineKey(item)}>
            {index > 0 && <Divider />}
            <OrderItem item={item} theme={look} />
          </Fragment>
        ))}
        {acts.map((combo, index) => (
          <Fragment key={index}>
            {(index > 0 || items.length > 0 || factsOf) && <Divider />}
            <ComboCard data={combo} theme={look} />
          </Fragment>
        ))}
        <View style={styles.foot}>
          {!factsOf && <Text style={[styles.text, styles.status]}>{statusText(order)}</Text>}
          <Text style={text}>{paymentText(order, isWholesale)}</Text>
          <Text style={text}>
            总金额：<Text style={look === 'normal' && styles.total}>{yuan(order.fee)}</Text>
          </Text>
        </View>
      </Pressable>
    </View>
  );
}) as <Order extends PlacedOrder>(props: OrderCardProps<Order>) => ReactNode;

/**
 * The name is kept to one line and may shrink, which leaves room for the phone number and the date
 * beside it. The red packet is marked as sent only when `sendRedpack` is exactly 1.
 */
const Customer = ({ order, isDim }: { order: PlacedOrder; isDim: boolean }) => (
  <>
    <Svg type="antkeluoic_dianyuan" width={14} height={16} color={isDim ? theme.gray : theme.darkgray} />
    <Text style={[styles.text, styles.name, isDim && styles.dim]} numberOfLines={1}>
      {order.purchaserName}
    </Text>
    <PhoneLink number={order.purchaserContract} style={[styles.text, isDim && styles.dim]} />
    <RedPacket sent={order.sendRedpack === 1} />
  </>
);

/**
 * Later entries of a style array win: `dim` stands after `name` and `serial` so that grey replaces
 * their colour. `status` is used without `dim` and stays brown on a cancelled order.
 */
const styles = createStyles({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: theme.padding,
    borderBottomWidth: theme.border_width_md,
    borderBottomColor: theme.border_color_base,
    borderTopLeftRadius: theme.radius,
    borderTopRightRadius: theme.radius,
    backgroundColor: theme.fill_field,
  },
  text: { fontSize: 12, lineHeight: 18, color: theme.darkgray },
  dim: { color: theme.gray },
  name: { flexShrink: 1, fontSize: 14, color: theme.color_text_primary },
  serial: { paddingVertical: 13, fontSize: 14, fontWeight: '600', color: theme.color_text_primary },
  facts: { padding: theme.padding },
  total: { fontSize: 14, fontWeight: '600', color: theme.color_text_primary },
  date: { flexGrow: 1, flexShrink: 0, textAlign: 'right' },
  pressed: { opacity: 0.6 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    minHeight: 40,
    paddingVertical: 4,
    paddingHorizontal: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  status: { color: theme.brown },
});
