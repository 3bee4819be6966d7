import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import { readRows, withLists } from 'framework/core/lists';
import { bodyOf, type Page, type PageQuery, recordOf } from 'framework/core/request';

const SHIPMENTS = '/api/misc_trade_center/mobile/dealer/shipment';
const SALES = '/api/parvenza/mobile/backDealer';

/** What shipments and returns have in common. */
interface DeliveryRecord {
  /** The number of the order that was sold. */
  shopOrderSerial: string;
  status: number;
  /** 1 once it was approved. */
  auditStatus: number;
  isClosed: number;
  remark?: string;
  createdAt: Moment;
}

/** Goods sent to a store's customer, or to a dealer who bought them wholesale. */
export interface Shipment extends DeliveryRecord {
  orderSerial: string;
  shipTypeName: string;
  /** When the order was promised. */
  expectDate?: Moment | null;
  operator: string;
  /** When the order was agreed, and when it was entered. */
  tradeDate?: Moment | null;
  createdDate?: Moment | null;
  storeName?: string;
  clerkName?: string;
  supplierName?: string;
  purchaserName?: string;
  receiveName?: string;
  receivePhone?: string;
  receiveProvince?: string;
  receiveCity?: string;
  receiveRegion?: string;
  receiveAddress?: string;
  receiveDoorplate?: string;
  shipmentItems: ShippedGoods[];
}

interface ShippedGoods {
  image?: string;
  itemName: string;
  itemModel?: string;
  itemCode?: string;
  warehouseName?: string | null;
  quantity: number;
  /** Pieces that have left the warehouse. */
  stockOutedQuantity?: number;
  isGift?: boolean;
}

/** Goods that come back from a store's customer, or from a dealer who bought them wholesale. */
export interface GoodsReturn extends DeliveryRecord {
  id: number;
  returnOrderCode: string;
  /** The order again; null for goods of no known order. */
  orderSerial?: string | null;
  shopOrderCreateAt?: Moment | null;
  quantity: number;
  stockedQuantity: number;
  fee?: Amount | null;
  storeName: string;
  clerkName?: string;
  dealerName?: string;
  purchaserDealerName?: string;
  shopReturnItems: ReturnedGoods[];
}

interface ReturnedGoods {
  image?: string;
  name: string;
  model?: string;
  itemCode?: string;
  warehouseName?: string | null;
  retailPrice?: Amount | null;
  quantity: number;
  /** Pieces that are back in the warehouse. */
  stockedQuantity?: number;
  isGift?: boolean;
}

export interface ShipmentQuery {
  status?: string | number;
  auditStatus?: readonly number[];
  orderSerial?: string;
  shopOrderSerial?: string;
  storeName?: string;
  supplierName?: string;
  purchaserName?: string;
  tradeStartAt?: string;
  tradeEndAt?: string;
  createStartAt?: string;
  createEndAt?: string;
}

export interface ReturnQuery {
  status?: string | number;
  returnOrderCode?: string;
  shopOrderSerial?: string;
  storeName?: string;
  dealerId?: string;
  purchaserDealerName?: string;
  createStartAt?: string;
  createEndAt?: string;
}

const readShipment = (shipment: Shipment) => withLists(shipment, 'shipmentItems');
const readReturn = (goods: GoodsReturn) => withLists(goods, 'shopReturnItems');

/** Whose sales: the stores' to customers, or the dealer's own to sub-dealers. */
export type Sales = 'store' | 'dealer';

export const getShipments = async (sales: Sales, query: ShipmentQuery & PageQuery) =>
  readRows(
    await bodyOf<Page<Shipment>>(agent.get(`${SHIPMENTS}/view_${sales}_orders`).query(query)),
    readShipment,
  );

export const getShipment = async (sales: Sales, orderSerial: string) =>
  readShipment(
    await recordOf<Shipment>(agent.get(`${SHIPMENTS}/view_${sales}_detail`).query({ orderSerial })),
  );

export const getReturns = async (sales: Sales, query: ReturnQuery & PageQuery) =>
  readRows(
    await bodyOf<Page<GoodsReturn>>(agent.get(`${SALES}/${sales}Order/return/paging`).query(query)),
    readReturn,
  );

export const getReturn = async (sales: Sales, id: string) =>
  readReturn(await recordOf<GoodsReturn>(agent.get(`${SALES}/${sales}Order/return/detail`).query({ id })));
