/*
 * Reads shipments and stock-in notes from the server and describes their shapes. Lists come in
 * pages, while the two details are single records whose inner lists go through withLists before a
 * screen maps them. The orderSerial leads from a shipment to its notes, and a note's name leads on
 * to getStockDetail as the stockNo.
 */
import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import { withLists } from 'framework/core/lists';
import { bodyOf, type Page, type PageQuery, recordOf, resultOf } from 'framework/core/request';

const SHIPMENTS = '/api/misc_trade_center/mobile/dealer/shipment';

/** What the brand has shipped of a purchase order. */
export interface ShipmentRecord {
  /** Of a list's rows. */
  id?: number;
  orderSerial: string;
  statusName: string;
  /** 0 while it is open. */
  isClosed: number;
  purchaserName: string;
  purchaseOrderSerial: string;
  quantity: number;
  stockedQuantity: number;
  createdAt: Moment;
  fee: Amount;
  /**
   * Optional here because list rows and details share this type; getShipmentDetail names it to
   * withLists for the screen that maps it.
   */
  shipmentItems?: ShipmentItem[];
}

interface ShipmentItem {
  image?: string;
  price: Amount;
  itemName: string;
  itemModel: string;
  itemCode: string;
  sapLine?: string;
  quantity: number;
  /** Pieces received. */
  stockOutedQuantity: number;
}

/**
 * The keys must match those of the filters in the shipments model, where one date range fills both
 * startAt and endAt.
 */
export interface ShipmentQuery {
  status?: string;
  orderSerial?: string;
  purchaserName?: string;
  purchaseOrderSerial?: string;
  startAt?: string;
  endAt?: string;
}

/**
 * The filters and the paging travel together in one query string.
 */
export const getShipmentList = (query: ShipmentQuery & PageQuery) =>
  bodyOf<Page<ShipmentRecord>>(agent.get(`${SHIPMENTS}/view_dealer_purchase_stocked_orders`).query(query));

export const getShipmentDetail = async (orderSerial: string) =>
  withLists(
    await recordOf<ShipmentRecord>(agent.get(`${SHIPMENTS}/view_detail`).query({ orderSerial })),
    'shipmentItems',
  );

/** The numbers of the shipment's stock-in notes. */
export const getStockList = async (orderSerial: string) =>
  (
    await resultOf<{ children?: { name: string }[] } | null>(
      agent.get(`${SHIPMENTS}/view_menu`).query({ orderSerial }),
    )
  )?.children ?? [];

/** Goods taken into stock. */
export interface StockNote {
  stockNo: string;
  /** The shipment's number. */
  relevanceNo: string;
  createdAt: Moment;
  remark?: string;
  /**
   * Named to withLists in getStockDetail; renaming it means changing the text there too.
   */
  itemList: {
    image?: string;
    entityName: string;
    specification: string;
    entityId: string;
    warehouseName: string;
    confirmedQuantity: number;
  }[];
}

export const getStockDetail = async (stockNo: string) =>
  withLists(
    await recordOf<StockNote>(agent.get('/api/inventory/mobile/v3/stockQuery/detail').query({ stockNo })),
    'itemList',
  );
