import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import dayjs from 'dayjs';
import { dayOf, today } from 'framework/core/day';
import { decimal } from 'framework/core/decimal';
import { bookTimeOf, isBookTimeSlot } from '../bookTime';
import { deliverGetBySubscribe, paymentTypeAll, paymentTypePart } from '../codes';
import type { OrderDraft, OrderPhoto, PlacedOrder, RetailOrderPayload } from '../orderTypes';
import { receiverOf } from '../receiver';

export const NOT_EDITABLE = '该订单现在不能修改';

/** What the order form itself holds; days are "YYYY-MM-DD". */
export interface OrderForm {
  tradeDate: string;
  deliveryStrAt?: string;
  deliveryEndAt?: string;
  paymentType: number;
  /** As typed. */
  paymentFee: string;
  deliveryType: number;
  serverCode: string;
  remark?: string;
  attachmentList: OrderPhoto[];
  /** When the customer wants the goods installed. */
  bookDay?: string;
  bookSlot: string;
}

/** What the order is made of besides the form. */
export interface OrderParts {
  /** The record in hand: the customer, and all of an order that is edited. */
  order: OrderDraft;
  items: readonly RetailOrderLine[];
  combos: readonly ChosenCampaignCombo[];
  gifts: readonly RetailOrderLine[];
}

export const partsOf = (order: PlacedOrder): OrderParts => ({
  order,
  items: order.items ?? [],
  combos: order.acts ?? [],
  gifts: order.gift ?? [],
});

/** What the order comes from: an order that is edited, a lead, or nothing. */
export interface OrderOrigin {
  orderId?: number | string | null;
  oppoId?: number | string;
}

/** The form as it opens, on an order that is edited or on a new one. */
export const openForm = (order: OrderDraft = {}): OrderForm => ({
  tradeDate: dayOf(order.tradeDate) ?? today(),
  deliveryStrAt: dayOf(order.deliveryStrAt),
  deliveryEndAt: dayOf(order.deliveryEndAt),
  paymentType: order.paymentType || paymentTypeAll,
  paymentFee: order.paymentFee ? String(order.paymentFee) : '',
  deliveryType: order.deliveryType || deliverGetBySubscribe,
  serverCode: order.serverCode ?? '',
  remark: order.remark,
  attachmentList: order.attachmentList ?? [],
  bookDay: dayOf(order.crmBookTime),
  bookSlot: order.crmBookTimeScope ?? '0',
});

function paymentProblem(typed: string, total: number, { deposit }: OrderDraft): string | undefined {
  if (!typed) return '请输入预付款定金';
  if (Number(typed) === 0) return '预付款定金要大于0';
  if (!/^\d{1,12}(\.\d{0,2})?$/.test(typed)) return '预付金额仅支持两位小数且不小于0';
  const limit = decimal(total).minus(decimal(deposit));
  return decimal(typed).lt(limit) ? undefined : `预付款须小于${limit}`;
}

function bookTimeProblem({ bookDay, bookSlot }: OrderForm): string | undefined {
  const hasSlot = isBookTimeSlot(bookSlot);
  if (hasSlot && !bookDay) return '请选择期望预约日期';
  return bookDay && !hasSlot ? '请选择期望预约时间段' : undefined;
}

/** The first thing that keeps the order from being placed, as the user is told. */
export function problemOf(
  { order, items, combos }: OrderParts,
  form: OrderForm,
  total: number,
  { orderId }: OrderOrigin,
): string | undefined {
  if (!order.purchaserName || !order.purchaserContract || !order.address) return '请填写客户信息';
  if (!items.length && !combos.length) return '请选择订单商品';
  if (!total) return '订单金额不能为0';
  const payment =
    form.paymentType === paymentTypePart ? paymentProblem(form.paymentFee, total, order) : undefined;
  if (payment) return payment;
  if (!form.deliveryStrAt) return '请选择送货起始时间';
  if (!form.deliveryEndAt) return '请选择送货结束时间';
  if (!orderId) return bookTimeProblem(form);
  const isLater = !!order.createdAt && dayjs(form.tradeDate).isAfter(order.createdAt);
  return isLater ? '选择的成交时间不能大于创建时间' : undefined;
}

/** Above the first an order is refused, above the second the user confirms it. */
export const totalLimits = { highest: 9_999_999, unusual: 100_000 };

/** The body that places or changes the order: its record with the form laid over it. */
export function payloadOf(
  { order, items, combos, gifts }: OrderParts,
  form: OrderForm,
  { orderId, oppoId }: OrderOrigin,
  /** The store that sells, when the order doesn't know it yet. */
  storeId: number | undefined,
  operateCode: string,
): RetailOrderPayload {
  const { discount: _, ...record } = order;
  const { bookDay, bookSlot, ...terms } = form;
  return {
    ...record,
    ...terms,
    paymentFee: form.paymentType === paymentTypePart ? form.paymentFee : '',
    deliveryStrAt: form.deliveryStrAt ?? null,
    deliveryEndAt: form.deliveryEndAt ?? null,
    ...bookTimeOf(bookDay, bookSlot),
    ...(order.submittedReceiverInfoDto && { submittedReceiverInfoDto: receiverOf(order) }),
    deposit: !orderId && oppoId ? order.deposit : null,
    storeId: storeId ?? order.storeId,
    operateCode,
    items: [...items],
    gift: [...gifts],
    acts: [...combos],
    id: orderId ? order.id : undefined,
    opportunityId: orderId ? undefined : oppoId,
  };
}
