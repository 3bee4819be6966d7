/*
 * Holds the requests for purchase orders and what is needed to write one: lists, details,
 * cancelling, changes, receivers, prices and uses. Each function builds a request and passes it to
 * a reader that unwraps the reply. Replies that carry orders also go through `readOrder`, so pages
 * can walk their lists without checking. Nothing is caught here, so a failed request reaches the
 * caller.
 */
import { agent } from 'framework/core/agent';
import { readRows, withLists } from 'framework/core/lists';
import {
  agreed,
  bodyOf,
  type Page,
  type PageQuery,
  path,
  recordOf,
  replyOf,
  resultOf,
} from 'framework/core/request';
import type { ProductTeam } from '../plans/planTypes';
import type {
  ItemPrice,
  ItemPriceQuery,
  PurchaseOrderChange,
  PurchaseOrderRecord,
  ShipToParty,
  UseOption,
} from './purchaseOrderTypes';

const ORDERS = '/api/misc_trade_center/mobile/dealer/purchase_order';
/**
 * A second root, used for the merged detail, both ways of cancelling and the list of changes; the
 * order list, deleting, product groups and prices use `ORDERS`.
 */
const STEPS = '/api/misc_trade_center/bps/mobile/dealer/purchase_order';

/**
 * `status` is text like the codes in `purchaseOrderStatusTable`, although an order's own `status`
 * is a number.
 */
export interface PurchaseOrderQuery {
  status?: string;
  orderSerial?: string;
  purchaserName?: string;
  itemCode?: string;
  itemName?: string;
  prodTeam?: readonly number[];
  purchaseOrderType?: readonly number[];
  startAt?: string;
  endAt?: string;
  planStart?: string;
  planEnd?: string;
}

/** An order as a reply brings it: its lists can be missing. */
function readOrder(reply: PurchaseOrderRecord): PurchaseOrderRecord {
  // The goods must have become a list before `map` runs over them below. Each line then gets its
  // `expressCodeList`, whose length `OrderLines` reads without a check.
  const order = withLists(reply, 'prodTeamId', 'dealerBusinessAreaList', 'purchaseOrderMergeSkuVoList');
  return {
    ...order,
    purchaseOrderMergeSkuVoList: order.purchaseOrderMergeSkuVoList.map((line) =>
      withLists(line, 'expressCodeList'),
    ),
  };
}

/**
 * `query` carries the filters and the paging together; `readOrder` is applied to the rows, so
 * listed orders have the same lists as a single one.
 */
export const getOrderList = async (query: PurchaseOrderQuery & PageQuery) =>
  readRows(
    await bodyOf<Page<PurchaseOrderRecord> | null>(agent.get(`${ORDERS}/view`).query(query)),
    readOrder,
  );

/**
 * A null body becomes an empty list, so callers needn't tell "none" from "no answer".
 */
export const getProductTeams = async () =>
  (await bodyOf<ProductTeam[] | null>(agent.get(`${ORDERS}/get/pt`))) ?? [];

/** The product groups of a type of order that needs no plan. */
export const getProductTeamByOrderType = async (query: { planType: number; purchaseOrderType: number }) =>
  (await bodyOf<ProductTeam[] | null>(agent.get(`${ORDERS}/get/pt/by/type`).query(query))) ?? [];

/**
 * Looks an order up by its serial, not its `id`, and asks for the merged view, in which a line can
 * hold its parts within and beyond the plan.
 */
export const getOrderDetail = async (orderSerial: string) =>
  readOrder(
    await recordOf(agent.get(`${STEPS}/view_merge_detail`).query({ callResultType: 'list', orderSerial })),
  );

export const deleteOrder = (orderSerial: string) =>
  replyOf(agent.del(`${ORDERS}/delete`).query({ orderSerial }));

/**
 * Needs the numeric `id`, unlike deleting and `cancelChangeOrder`, which need the serial. It is
 * sent in the query string although this is a POST.
 */
export const cancelOrder = (id: number) => agreed(agent.post(`${STEPS}/cancelOrder`).query({ id }));

export const cancelChangeOrder = (change: { orderSerial: string; cancelLog: string }) =>
  agreed(agent.post(`${STEPS}/cancelChange`).query(change));

/**
 * Gives an empty list for an order without changes, which makes `OrderChanges` draw nothing.
 */
export const getChangeList = async (orderSerial: string) =>
  (await resultOf<PurchaseOrderChange[] | null>(
    agent.get(`${STEPS}/change_log/list`).query({ orderSerial }),
  )) ?? [];

/** The order as the change left it. */
export const getChangeDetail = async (id: number | string) =>
  readOrder(
    await recordOf(
      agent.get(path`/api/misc_trade_center/bps/mobile/dealer/purchase_order/change_log/detail/${id}`),
    ),
  );

/** What went wrong when the back office was told of the order. */
export const getSAPLog = (businessId: number) =>
  resultOf<{ errorDescribe?: string } | null>(
    agent.get('/api/misc_trade_center/dealer/ExtSysInterfaceLog/dravellOrderSapLog').query({ businessId }),
  );

export const getReceiverList = async (query: { companyId: number; orderType: number }) =>
  (await bodyOf<ShipToParty[] | null>(agent.get('/api/admin/dealer/sap/shipto').query(query))) ?? [];

/**
 * Sends the query as a body, since it holds a list of goods. A null body and a missing
 * `itemPriceList` both end as an empty list, so a caller must allow for goods without a price.
 */
export const getItemPrice = async (query: ItemPriceQuery) =>
  (await bodyOf<{ itemPriceList?: ItemPrice[] } | null>(agent.post(`${ORDERS}/price`).send(query)))
    ?.itemPriceList ?? [];

export const getUse = async (dealerCode: string) =>
  (await resultOf<UseOption[] | null>(
    agent.get('/api/misc_trade_center/dealer/purchase_order/get/use/v2').query({ dealerCode }),
  )) ?? [];
