import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { OrderDraft, RetailOrder, SalesOrder, WholesaleOrder } from 'app/features/order/orderTypes';
import dayjs from 'dayjs';
import { decimal, sum } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import { pick } from '../rows';
import { goodsById } from '../seed/catalogue';
import { type Store, storeCode } from '../seed/shops';
import { changeable, comboOf, lineFee, orderFee } from './orderRules';

/** What the app may write of an order; everything else is the backend's. */
const written = [
  'receiverInfoType',
  'purchaserName',
  'purchaserContract',
  'backupContract',
  'province',
  'city',
  'region',
  'provinceId',
  'cityId',
  'regionId',
  'address',
  'doorplate',
  'adCode',
  'longitude',
  'latitude',
  'intentCustomerId',
  'submittedReceiverInfoDto',
  'tradeDate',
  'deliveryStrAt',
  'deliveryEndAt',
  'paymentType',
  'paymentFee',
  'deliveryType',
  'serverCode',
  'remark',
  'attachmentList',
  'dealerGift',
  'crmBookTime',
  'crmBookTimeScope',
  'acts',
] as const satisfies (keyof SalesOrder)[];

/** What may still be written when the order is on its way. */
const writtenLate = ['deliveryStrAt', 'deliveryEndAt', 'remark', 'attachmentList'] as const;

/** A line as it is kept: the goods as the catalogue knows them, the terms as they were agreed. */
function lineOf(line: RetailOrderLine, id: number) {
  const goods = goodsById.get(Number(line.itemId)) ?? line;
  const [retailPrice, discount] = [decimal(line.retailPrice).toNumber(), decimal(line.discount).toNumber()];
  const quantity = Number(line.quantity);
  return {
    id,
    skuOrderId: id,
    ...goods,
    retailPrice,
    discount,
    quantity,
    fee: lineFee({ retailPrice, discount, quantity }),
    warehouseCode: line.warehouseCode ?? '',
    warehouseName: line.warehouseName ?? null,
    posOrderSerial: line.posOrderSerial ?? '',
    outOrderSerial: line.outOrderSerial ?? '',
    verificationCode: line.verificationCode ?? '',
  };
}

const notInstalled = ({ quantity }: RetailOrderLine) => ({
  canCreateWorkOrder: true,
  createWorkOrderQty: 0,
  canCreateWorkOrderQty: quantity,
});

/** Lines between dealers have no numbers, and their prices no bounds. */
const wholesaleLineOf = (line: RetailOrderLine) => ({
  ...pick(lineOf(line, 0), [
    'itemId',
    'itemCode',
    'name',
    'model',
    'image',
    'warehouseName',
    'retailPrice',
    'discount',
    'quantity',
    'fee',
    'posOrderSerial',
    'outOrderSerial',
    'verificationCode',
  ]),
  outboundQuantity: 0,
  stockOutedQuantity: 0,
  returnItemQuantity: 0,
});

const isWholesale = (order: SalesOrder) => 'purchaserDealerName' in order;

/** The order with what the app sent laid over it, its lines numbered and its fee counted. */
export function withContent<Order extends SalesOrder>(order: Order, sent: OrderDraft): Order {
  const lines = (list: RetailOrderLine[] | undefined, before: RetailOrderLine[] = [], first = 0) => {
    const known = before.map(({ id = 0 }) => id);
    let next = Math.max(order.id * 100 + first, ...known.map((id) => id + 1));
    return (list ?? []).map((sold) => {
      if (isWholesale(order)) return wholesaleLineOf(sold);
      const line = lineOf(sold, known.find((id) => isSameId(id, sold.id)) ?? next++);
      return { ...line, ...notInstalled(line) };
    });
  };
  const items = lines(sent.items, order.items);
  const gift = lines(sent.gift, order.gift, 50);
  const changed = { ...order, ...pick(sent, written), items, gift };
  return {
    ...changed,
    deposit: sent.deposit ?? order.deposit ?? null,
    paymentFee: changed.paymentType === 2 ? decimal(changed.paymentFee).toNumber() : 0,
    fee: orderFee({ ...changed, items, gift }),
  };
}

/** What every order begins with. */
const blank = {
  status: 1,
  stkOutStat: 18,
  auditStatus: 0,
  isClosed: 0,
  installStatus: 0,
  sendRedpack: 0,
  changeLog: false,
  fee: 0,
  deposit: null,
  deliveryAt: null,
  updateCrmBookTimeCnt: 0,
  purchaserName: '',
  purchaserContract: '',
  province: '',
  city: '',
  address: '',
  paymentType: 1,
  deliveryType: 2,
  serverCode: '',
  crmBookTime: null,
  crmBookTimeScope: null,
  items: [],
  gift: [],
  acts: [],
  attachmentList: [],
} satisfies Partial<SalesOrder>;

const serialOf = (kind: string, id: number, createdAt: number) =>
  `${kind}${dayjs(createdAt).format('YYYYMMDD')}${String(id).padStart(6, '0')}`;

export interface Placing {
  id: number;
  store: Store;
  clerk: { userId: number; realName: string };
  createdAt: number;
}

/** A new order of a store. */
export function newOrder({ id, store, clerk, createdAt }: Placing, sent: OrderDraft): RetailOrder {
  const { id: storeId = 0, name: storeName = '' } = store.storeBasicDto;
  const order: RetailOrder = {
    ...blank,
    id,
    orderSerial: serialOf('KL', id, createdAt),
    storeId,
    storeName,
    storeCode: storeCode(storeId),
    clerkId: clerk.userId,
    clerkName: clerk.realName,
    createdAt,
  };
  return withContent(order, sent);
}

/** A wholesale order as it is kept: with the ids of the two dealers. */
export interface WholesaleRecord extends WholesaleOrder {
  dealerId: number;
  purchaserDealerId: number;
}

/** What the app is told of a wholesale order. */
export const wholesaleView = (order: WholesaleRecord) =>
  pick(order, [
    'id',
    'orderSerial',
    'createdAt',
    'dealerName',
    'purchaserDealerName',
    'status',
    'stkOutStat',
    'auditStatus',
    'isClosed',
    'deliveryAt',
    'paymentType',
    'paymentFee',
    'deposit',
    'fee',
    'deliveryType',
    'deliveryStrAt',
    'deliveryEndAt',
    'tradeDate',
    'remark',
    'purchaserName',
    'purchaserContract',
    'backupContract',
    'province',
    'city',
    'region',
    'provinceId',
    'cityId',
    'regionId',
    'address',
    'doorplate',
    'receiverInfoType',
    'submittedReceiverInfoDto',
    'items',
    'gift',
    'acts',
    'attachmentList',
  ]);

/** A new order of a sub-dealer. */
export function newWholesaleOrder(
  { id, createdAt, ...dealers }: WholesalePlacing,
  sent: OrderDraft,
): WholesaleRecord {
  return withContent(
    { ...blank, ...dealers, id, orderSerial: serialOf('PF', id, createdAt), createdAt },
    sent,
  );
}

type WholesalePlacing = Pick<
  WholesaleRecord,
  'id' | 'createdAt' | 'dealerId' | 'dealerName' | 'purchaserDealerId' | 'purchaserDealerName'
>;

/** Why the backend won't take an order with this content. A store sells within the bounds of the prices. */
export function refusalOf(sent: OrderDraft, hasPriceBounds = true): string | undefined {
  const { items = [], gift = [], acts = [] } = sent;
  if (!sent.purchaserName || !sent.purchaserContract || !sent.address) return '请填写客户信息';
  if (!items.length && !acts.length) return '请选择订单商品';
  const lines = [...items, ...gift];
  if (lines.some(({ itemId }) => !goodsById.has(Number(itemId)))) return '商品不存在或已下架';
  const counts = [...lines.map(({ quantity }) => quantity), ...acts.map((act) => comboOf(act)?.comboCount)];
  if (counts.some((count) => !Number.isInteger(Number(count)) || Number(count) < 1)) return '商品数量有误';
  const outside = items.find(({ itemId, retailPrice }) => {
    const { executeFlag, priceDown = 0, priceUp = 0 } = goodsById.get(Number(itemId)) ?? {};
    return (
      hasPriceBounds &&
      executeFlag === 1 &&
      (Number(retailPrice) < priceDown || Number(retailPrice) > priceUp)
    );
  });
  if (outside) return `${outside.name}的单价超出了定价范围`;
  const total = orderFee(sent);
  if (total <= 0) return '订单金额不能为0';
  if (total > 9_999_999) return '订单总金额不能超过 999W';
  const paid = sum([sent.paymentType === 2 ? sent.paymentFee : 0, sent.deposit]);
  if (paid.gte(total)) return '预付款须小于订单金额';
  if ((sent.attachmentList ?? []).length > 3) return '最多可上传3张图片';
  return (sent.remark ?? '').length > 100 ? '备注信息最多100个字' : undefined;
}

/** An order never moves to another store; one that is sent without a store stays where it is. */
const isForeign = (order: OrderDraft, { storeId }: OrderDraft) =>
  String(storeId ?? order.storeId) !== String(order.storeId);

/** The order as a change leaves it; a text says why the change is not taken. */
export function changedBy<Order extends SalesOrder>(order: Order, sent: OrderDraft): Order | string {
  const part = changeable(order);
  if (!part) return '订单当前状态不可修改';
  if (isForeign(order, sent)) return '订单不属于该门店';
  if (part === 'late') return { ...order, ...pick(sent, writtenLate) };
  return refusalOf(sent, !isWholesale(order)) ?? withContent(order, sent);
}

/** How an order moves on after it was placed. */
const moves = {
  audit: { auditStatus: 1 },
  withdraw: { auditStatus: 0 },
  stockPart: { auditStatus: 1, stkOutStat: 17 },
  stockOut: { auditStatus: 1, stkOutStat: 16, status: 16 },
  sendPart: { auditStatus: 1, stkOutStat: 17, status: 10 },
  send: { auditStatus: 1, stkOutStat: 16, status: 11 },
  finish: { auditStatus: 1, stkOutStat: 160, status: 110, sendRedpack: 1 },
  cancel: { status: -17 },
  close: { auditStatus: 1, isClosed: 1 },
  reopen: { isClosed: 0 },
} satisfies Record<string, Partial<SalesOrder>>;

export type Move = keyof typeof moves;

/** Counts on each line what has been sent: all of it, or a half. */
function countSent({ stkOutStat, items = [], gift = [] }: SalesOrder) {
  for (const line of [...items, ...gift]) {
    const sent = stkOutStat === 17 ? Math.floor(line.quantity / 2) : line.quantity;
    Object.assign(line, { outboundQuantity: sent, stockOutedQuantity: sent });
  }
}

export function move(order: SalesOrder, how: Move) {
  Object.assign(order, moves[how]);
  const hasLeft = order.stkOutStat !== 18;
  // Goods leave on the day that was agreed.
  if (hasLeft) order.deliveryAt ??= dayjs(order.deliveryStrAt ?? order.createdAt).format('YYYY-MM-DD');
  if (hasLeft && isWholesale(order)) countSent(order);
  const isOver = order.status < 0 || order.isClosed === 1;
  for (const line of order.items ?? []) line.canCreateWorkOrder = !isOver && !!line.canCreateWorkOrderQty;
}
