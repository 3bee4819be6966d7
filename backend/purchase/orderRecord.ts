import type {
  CustomerDeliveryInfo,
  MergedSkuLine,
  OrderLinePart,
  PurchaseOrderRecord,
} from 'app/features/purchase/orders/purchaseOrderTypes';
import { type Amount, decimal, sum } from 'framework/core/decimal';
import { areas, dealerGoodsById } from '../seed/dealerGoods';
import { teamNames } from './goods';
import { companyOf, unitOf } from './planRecord';
import { isKitchen } from './plans';
import type { PurchaseRecords } from './records';

export const OrderStatus = {
  draft: 10,
  changeDraft: 11,
  review: 20,
  changeReview: 21,
  changeRejected: 22,
  rejected: 30,
  placed: 40,
  partShipped: 50,
  shipped: 60,
  cancelled: 70,
} as const;

const statusTexts: Record<number, string> = {
  10: '待提交',
  11: '变更待提交',
  20: '审核中',
  21: '变更审核中',
  22: '变更驳回',
  30: '已驳回',
  40: '待发货',
  50: '部分发货',
  60: '全部发货',
  70: '已取消',
};

export const SOLD_OFF = 20;
const typeTexts: Record<number, string> = { 10: '常规', 20: '广宣品', 40: '星灯' };

/** Goods on an order: what is within the plan and what lies beyond it are lines of their own. */
export interface OrderRow {
  id: number;
  itemId: number;
  quantity: number;
  /** Before any change. */
  firstQuantity?: number;
  price: number;
  free: boolean;
  /** "YYYY-MM-DD" */
  deliveryDate: string;
  part?: 'planIn' | 'planOut';
  planItemId?: number | null;
  projectType?: string | null;
  useWay?: string | null;
  useWayDesc?: string | null;
  /** Its number in the back office. */
  sapLine?: string;
}

export interface Order {
  id: number;
  orderSerial: string;
  companyId: number;
  status: number;
  type: number;
  subType: number;
  planType: number | '';
  planId: number | null;
  /** Whether it may hold goods within the plan, and beyond it. */
  planIn: boolean;
  planOut: boolean;
  prodTeamId: number[];
  receiverCode: string;
  receiverInfo: string;
  lines: OrderRow[];
  shipmentType?: number;
  customer: CustomerDeliveryInfo;
  /** What a change asks for, until it holds or is given up. */
  change?: { lines: OrderRow[]; customer: CustomerDeliveryInfo };
  operator: string;
  createdAt: number;
  synStatus?: string;
  synError?: string;
  sapOrderSerial?: string;
}

/** A change of a placed order, with the order as it leaves it. */
export interface OrderChange {
  id: number;
  companyId: number;
  orderId: number;
  createdName: string;
  reason: string;
  updatedAt: number;
  record: PurchaseOrderRecord;
}

export const feeOf = ({ price, free }: OrderRow, quantity: Amount) =>
  free ? decimal(0) : decimal(price).times(quantity).round(2);

/** Pieces that were shipped, by the order's line. */
export function shippedOf({ shipments }: PurchaseRecords, orderId: number) {
  const shipped = new Map<number, number>();
  for (const shipment of shipments)
    if (shipment.orderId === orderId)
      for (const { lineId, quantity } of shipment.lines)
        shipped.set(lineId, sum([shipped.get(lineId), quantity]).toNumber());
  return shipped;
}

type Old = Map<number, number>;

function partOf(order: Order, row: OrderRow, shipped: Map<number, number>, old?: Old): OrderLinePart {
  const { id, quantity, deliveryDate, free, planItemId, sapLine } = row;
  const { firstQuantity = quantity } = row;
  return {
    id,
    quantity,
    oldQuantity: old?.get(id) ?? firstQuantity,
    deliveryDate,
    free,
    isAccess: order.sapOrderSerial && row.part === 'planIn' ? 'Y' : 'N',
    sapCodeWithLine: sapLine ? `${order.sapOrderSerial}/${sapLine}` : null,
    sapPostingyQuantity: shipped.get(id) ?? 0,
    planItemId: planItemId ?? null,
  };
}

/** Dealers' parts hold this for themselves; the smart kitchen's lines say it of both parts. */
const termsOf = (row: OrderRow) => ({
  amount: feeOf(row, row.quantity).toNumber(),
  price: row.price,
  projectType: row.projectType,
  inventoryQuantity: null,
  isFreeOrder: false,
  useWay: row.useWay ?? null,
});

/** One line for each of the goods, with what is within the plan and what lies beyond it as its parts. */
function mergedLines(records: PurchaseRecords, order: Order, old?: Old): MergedSkuLine[] {
  const shipped = shippedOf(records, order.id);
  const ofKitchen = isKitchen(companyOf(order));
  const merged: MergedSkuLine[] = [];
  for (const row of order.lines) {
    const { name, code, specification, image, volume, productGroupName, basicUnit } =
      dealerGoodsById.get(row.itemId) ?? {};
    const terms = termsOf(row);
    const part = { ...partOf(order, row, shipped, old), ...(ofKitchen ? {} : terms) };
    const goods = {
      itemId: row.itemId,
      itemCode: code ?? '',
      itemName: name ?? '',
      itemModel: specification ?? '',
      itemImg: image,
      volume,
      productTeamName: productGroupName,
      unit: unitOf(basicUnit),
      price: row.price,
      sapLine: row.sapLine ?? null,
      sapShipmentQuantity: shipped.get(row.id) ?? 0,
      ...(ofKitchen && { ...terms, useWayDesc: row.useWayDesc }),
      expressCodeList: records.shipments
        .filter(({ lines, expressCode }) => expressCode && lines.some(({ lineId }) => lineId === row.id))
        .map(({ expressCode }) => expressCode as string),
    };
    if (!row.part) {
      merged.push({ ...goods, ...terms, ...part, projectTypes: row.projectType });
      continue;
    }
    const other = merged.find((line) => line.itemId === row.itemId && !line[row.part as 'planIn']);
    const line = other ?? {
      ...goods,
      free: row.free,
      deliveryDate: row.deliveryDate,
      quantity: 0,
      amount: 0,
      oldQuantity: 0,
    };
    Object.assign(line, {
      [row.part]: part,
      quantity: sum([line.quantity, part.quantity]).toNumber(),
      oldQuantity: sum([line.oldQuantity, part.oldQuantity]).toNumber(),
      amount: sum([line.amount, terms.amount]).toNumber(),
      // Nobody could tell whose pieces it counts.
      sapShipmentQuantity: other ? undefined : line.sapShipmentQuantity,
      expressCodeList: [...new Set([...(line.expressCodeList ?? []), ...goods.expressCodeList])],
    });
    if (!other) merged.push(line);
  }
  return merged;
}

/** Pieces by line, as they were before a change. */
export const piecesOf = ({ lines }: Order): Old => new Map(lines.map(({ id, quantity }) => [id, quantity]));

/** The order as its dealer reads it: with what a change asks for, as long as there is one. */
export function shownRecord(records: PurchaseRecords, order: Order) {
  // The smart kitchen's orders tell what they were before any change, others before the last.
  const old = order.change && !isKitchen(companyOf(order)) ? piecesOf(order) : undefined;
  return orderRecord(records, { ...order, ...order.change }, old);
}

const total = (amounts: unknown[]) => sum(amounts).toNumber();

/** The order as the app reads it. `old`: the pieces before a change, by line. */
export function orderRecord(records: PurchaseRecords, order: Order, old?: Old): PurchaseOrderRecord {
  const { id, orderSerial, status, type, subType, planType, planId, prodTeamId, lines, customer } = order;
  const company = companyOf(order);
  const plan = records.plans.find((one) => one.id === planId);
  const shipped = shippedOf(records, id);
  const fee = total(lines.map((row) => feeOf(row, row.quantity)));
  const pieces = total(lines.map(({ quantity }) => quantity));
  const isSynced = order.synStatus === '01';
  return {
    ...customer,
    id,
    orderSerial,
    number: orderSerial,
    status,
    statusName: statusTexts[status] ?? '',
    synStatus: order.synStatus ?? null,
    synStatusName: order.synStatus ? (isSynced ? '同步成功' : '订单创建同步失败') : null,
    sapOrderSerial: order.sapOrderSerial ?? null,
    type,
    typeName: subType === SOLD_OFF ? '淘汰品' : typeTexts[type],
    subType,
    subTypeName: subType === SOLD_OFF ? '淘汰品' : '',
    planType,
    planTypeName: planId ? '计划订单' : '非计划订单',
    planId,
    planName: plan?.planYearTime ?? null,
    planSerial: plan?.serial ?? null,
    prodTeam: teamNames(prodTeamId),
    prodTeamId,
    productGroup: prodTeamId.join(','),
    dealerId: company.id,
    purchaserId: company.id,
    purchaserCode: company.outId,
    buyName: company.companyName,
    buyerId: company.id,
    dealerBusinessAreaList: areas[company.id] ?? [],
    receiverCode: order.receiverCode,
    receiverInfo: order.receiverInfo,
    oldReceiverCode: order.receiverCode,
    oldReceiverInfo: order.receiverInfo,
    fee,
    oldFee: old ? total(lines.map((row) => feeOf(row, old.get(row.id) ?? row.quantity))) : fee,
    feeWithYuan: `${fee.toFixed(2)}元`,
    completionFee: total(lines.map((row) => feeOf(row, shipped.get(row.id) ?? 0))),
    completionRate: pieces
      ? decimal(total([...shipped.values()]))
          .div(pieces)
          .round(4)
          .toNumber()
      : 0,
    createdAt: order.createdAt,
    operator: order.operator,
    needAccess: false,
    needHasStocked: false,
    processDefinitionId: null,
    ...(isKitchen(company) && {
      shipmentType: order.shipmentType,
      logisticsName: order.shipmentType === 2 && shipped.size ? '速达快运' : null,
      wmsOrderSerial: order.shipmentType === 2 && order.sapOrderSerial ? `WMS${order.sapOrderSerial}` : null,
    }),
    purchaseOrderMergeSkuVoList: mergedLines(records, order, old),
  };
}
