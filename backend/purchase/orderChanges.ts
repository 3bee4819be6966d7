/*
 * Carries a change of a placed order from the request to its end. keepChange stores the wish in
 * order.change and leaves the order's own lines and customer alone, so the order holds as it was
 * while the head office decides. changeOrder then opens an approval, correctChange replaces a
 * rejected wish, and cancelChange drops it. Each first checks the order's status, and the status
 * is what allows the next step.
 */
import { accountOf, type Desk } from '../account';
import { refused } from '../api';
import { now } from '../clock';
import { askOffice } from './approvals';
import { changedLines, ORDER_CREATE, type OrderSent } from './orderLines';
import { type Order, OrderStatus, orderRecord, piecesOf } from './orderRecord';
import { customerOf, endApprovals, mustBe, mustBeCreators, orderFor, startOrder } from './orders';
import { isKitchen } from './plans';
import { nextId } from './records';
import { placedStatus } from './shipments';

/** Keeps what a change asks for, and its record with the order before and after it. */
export function keepChange(desk: Desk, order: Order, sent: OrderSent) {
  const records = desk.state.purchase;
  if (!sent.changeLog?.trim()) throw refused('变更原因不能为空');
  // Both this and the checks below can refuse, and they run before anything is stored.
  const lines = changedLines(records, order, sent.newPurchaseItems);
  const customer = order.shipmentType ? customerOf(sent) : order.customer;
  // Comparing by place works because changedLines returns one line for each of the order's, in the
  // same order.
  const isSame = lines.every(({ quantity }, place) => quantity === order.lines[place]?.quantity);
  if (isSame && JSON.stringify(customer) === JSON.stringify(order.customer)) throw refused('订单没有变更');
  // While a change is pending, its latest log entry is overwritten and keeps its id; without one,
  // a new entry is added. A corrected change thus stays one entry.
  const known = order.change && records.orderChanges.findLast(({ orderId }) => orderId === order.id);
  order.change = { lines, customer };
  const change = {
    id: known?.id ?? nextId(records),
    companyId: order.companyId,
    orderId: order.id,
    createdName: desk.user.realName,
    reason: sent.changeLog,
    updatedAt: now(),
    record: orderRecord(records, { ...order, lines, customer }, piecesOf(order)),
  };
  if (known) Object.assign(known, change);
  else records.orderChanges.push(change);
}

/** Asks the head office for a change of a placed order. */
export function changeOrder(desk: Desk, sent: OrderSent) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id));
  mustBe(order, OrderStatus.changeDraft, OrderStatus.placed, OrderStatus.partShipped);
  if (order.synStatus !== '01') throw refused('订单尚未同步成功，不能变更');
  // Comes before the approval is opened, so a refused change leaves no approval behind.
  keepChange(desk, order, sent);
  const isPromotion = order.type === 20;
  const step = isKitchen(accountOf(desk, ORDER_CREATE))
    ? '发起变更申请'
    : isPromotion
      ? '广宣品变更申请'
      : '申请订单变更';
  askOffice(desk.state.purchase, startOrder(desk, order, '订单变更审批', step));
  order.status = OrderStatus.changeReview;
  return order;
}

/** Writes down another change in place of the one that was rejected. */
export function correctChange(desk: Desk, sent: OrderSent) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id));
  mustBe(order, OrderStatus.changeRejected);
  mustBeCreators(desk, order);
  // The status stays changeRejected: sending the change back to the head office is a step of its
  // own.
  keepChange(desk, order, sent);
  return order;
}

/** Gives up a change: the order holds as it was. */
export function cancelChange(desk: Desk, orderSerial: unknown, reason: string) {
  const order = orderFor(desk, ORDER_CREATE, (one) => one.orderSerial === orderSerial);
  mustBe(order, OrderStatus.changeRejected);
  if (!reason) throw refused('请输入取消变更原因');
  endApprovals(desk, order, `取消变更：${reason}`);
  // Without this, the next change would overwrite the log entry of the one given up.
  order.change = undefined;
  // Parts may have been shipped already, so the status is worked out anew rather than set to
  // placed.
  order.status = placedStatus(desk.state.purchase, order);
}
