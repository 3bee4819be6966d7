import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import type Big from 'big.js';
import { clockAt, dayOf, today } from 'framework/core/day';
import { decimal } from 'framework/core/decimal';
import type { Rule } from 'framework/ui-kit/Form';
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

/** What keeps each part of the form from being sent, as the user reads it there. */
export function problemsOf(
  { order, items, combos }: OrderParts,
  { tradeDate, deliveryStrAt, deliveryEndAt, bookDay, bookSlot }: OrderForm,
  total: number,
  { orderId }: OrderOrigin,
) {
  const hasCustomer = !!order.purchaserName && !!order.purchaserContract && !!order.address;
  const hasGoods = items.length + combos.length > 0;
  const isLater = !!order.createdAt && clockAt(tradeDate).isAfter(clockAt(order.createdAt));
  const hasSlot = isBookTimeSlot(bookSlot);
  return {
    customer: !hasCustomer && '请填写客户信息',
    goods: hasGoods ? !total && '订单金额不能为0' : '请选择订单商品',
    delivery: deliveryStrAt ? !deliveryEndAt && '请选择送货结束时间' : '请选择送货起始时间',
    tradeDate: !!orderId && isLater && '选择的成交时间不能大于创建时间',
    bookDay: !orderId && hasSlot && !bookDay && '请选择期望预约日期',
    bookSlot: !orderId && !!bookDay && !hasSlot && '请选择期望预约时间段',
  };
}

export type FormProblems = ReturnType<typeof problemsOf>;

/** Of the amount that is paid first; the last one that fails is read. `limit` is what is still to be paid. */
export const paymentRules = (limit: Big): Rule[] => [
  { validator: (typed) => decimal(typed).lt(limit), message: `预付款须小于${limit}` },
  { pattern: /^\d{1,12}(\.\d{0,2})?$/, message: '预付金额仅支持两位小数且不小于0' },
  { validator: (typed) => Number(typed) !== 0, message: '预付款定金要大于0' },
  { required: true, message: '请输入预付款定金' },
];

/** Above the first an order is refused, above the second the user confirms it. */
export const totalLimits = { highest: 9_999_999, unusual: 100_000 };

/** An order's body without the id of the request. */
export type OrderContent = Omit<RetailOrderPayload, 'operateCode'>;

/** The body that places or changes the order: its record with the form laid over it. */
export function payloadOf(
  { order, items, combos, gifts }: OrderParts,
  form: OrderForm,
  { orderId, oppoId }: OrderOrigin,
  /** The store that sells; an order that was placed keeps its own. */
  storeId?: number,
): OrderContent {
  const { discount: _, ...record } = order;
  const { bookDay, bookSlot, ...terms } = form;
  return {
    ...record,
    ...terms,
    paymentFee: form.paymentType === paymentTypePart ? form.paymentFee : '',
    deliveryStrAt: form.deliveryStrAt ?? null,
    deliveryEndAt: form.deliveryEndAt ?? null,
    ...bookTimeOf(bookDay, bookSlot),
    ...(order.submittedReceiverInfoDto && {
      submittedReceiverInfoDto: { ...order.submittedReceiverInfoDto, ...receiverOf(order) },
    }),
    deposit: !orderId && oppoId ? order.deposit : null,
    storeId: order.storeId ?? storeId,
    items: [...items],
    gift: [...gifts],
    acts: [...combos],
    id: orderId ? order.id : undefined,
    ...(!orderId && { opportunityId: oppoId }),
  };
}
