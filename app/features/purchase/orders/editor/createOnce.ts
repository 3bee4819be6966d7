import dayjs from 'dayjs';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { Refusal } from 'framework/core/request';
import { getOrderDetail, getOrderList } from '../purchaseOrderService';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';
import type { NewOrderPayload, OrderWrites } from './orderWrites';
import { linesOfParts } from './storedLines';

/** What an open form knows of the new order that it has sent. */
export interface Creation {
  /** What was sent last, should the backend have got it. */
  sent?: NewOrderPayload;
  made?: PurchaseOrderRecord;
}

const DRAFT = 10;

const goodsOf = (lines: readonly { itemId: number; quantity: number }[]) => {
  const counts = new Map<number, number>();
  for (const { itemId, quantity } of lines) counts.set(itemId, (counts.get(itemId) ?? 0) + quantity);
  // The backend keeps no line without pieces.
  return JSON.stringify([...counts].filter(([, count]) => count > 0).sort(([one], [other]) => one - other));
};

/** The order with the same goods for the same place, if it was made just now. */
async function findOrder({ receiverCode, type, newPurchaseItems }: NewOrderPayload) {
  const { data } = await getOrderList({ pageNo: 1, pageSize: 6 });
  const isRecent = (order: PurchaseOrderRecord) =>
    order.receiverCode === receiverCode &&
    order.type === type &&
    dayjs().diff(order.createdAt, 'minute') < 60;
  for (const { orderSerial } of (data ?? []).filter(isRecent)) {
    const order = await getOrderDetail(orderSerial);
    if (goodsOf(linesOfParts(order)) === goodsOf(newPurchaseItems)) return order;
  }
  return undefined;
}

/**
 * Makes a new order once: the backend would make another one each time that it is sent, also when only its answer
 * was lost.
 */
export async function createOnce(writes: OrderWrites, order: NewOrderPayload, creation: Creation) {
  const { sent } = creation;
  if (sent && !order.id)
    creation.made = await (creation.made ? getOrderDetail(creation.made.orderSerial) : findOrder(sent));
  const { made } = creation;
  if (made && made.status !== DRAFT) {
    if (isDeepEqual(sent, order)) return;
    throw new Refusal('订单已提交，请在订单列表中查看');
  }
  try {
    await writes.create(made ? { ...order, id: made.id, orderSerial: made.orderSerial } : order);
  } catch (failure) {
    creation.sent = failure instanceof Refusal ? undefined : order;
    throw failure;
  }
}
