import { agent } from 'framework/core/agent';
import { readRows } from 'framework/core/lists';
import { bodyOf, type Page, type PageQuery, recordOf, replyOf } from 'framework/core/request';
import type { OrderCalls, OrderId } from '../orderDetail';
import type { PlacedOrder, RetailOrder, WholesaleOrder } from '../orderTypes';
import { readOrder } from '../readOrder';

/** What the lists of both kinds can ask for; several values of a filter stand under one key. */
export interface DealerOrderQuery {
  /** One status or several, joined by commas; all when empty. */
  status?: number | string;
  isCloseds?: number | number[];
  orderSerial?: string;
  auditStatus?: number[];
  deliveryType?: number[];
  paymentType?: number[];
  tradeStartAt?: string;
  tradeEndAt?: string;
  deliveryStrAt?: string;
  deliveryEndAt?: string;
  createStartAt?: string;
  createEndAt?: string;
}

export interface StoreOrderQuery extends DealerOrderQuery {
  storeName?: string;
  purchaserName?: string;
  mobile?: string;
  level?: number[];
}

export interface WholesaleQuery extends DealerOrderQuery {
  /** Dealers by their names. */
  dealerName?: string;
  purchaserDealerName?: string;
  /** The sub-dealer's type of business. */
  mtgChannel?: string;
}

export interface DealerCalls extends OrderCalls {
  auditOrder: (id: OrderId) => Promise<unknown>;
  withdrawAudit: (id: OrderId) => Promise<unknown>;
  closeOrder: (id: OrderId, closes: boolean) => Promise<unknown>;
}

interface ListCall<Order, Query> {
  getOrders: (query: Query & PageQuery) => Promise<Page<Order>>;
}

/** The calls for one kind of orders; `key` is what one order is asked for by. All that changes it takes its id. */
function callsAt<Order extends PlacedOrder, Query extends object>(
  base: string,
  key: 'id' | 'orderSerial',
): DealerCalls & ListCall<Order, Query> {
  const step = (name: string, query: object) => replyOf(agent.post(`${base}/${name}`).query(query));
  return {
    getOrders: async (query) =>
      readRows(await bodyOf<Page<Order>>(agent.get(`${base}/paging`).query(query)), readOrder),
    getOrder: async (value) =>
      readOrder(await recordOf<Order>(agent.get(`${base}/detail`).query({ [key]: value }))),
    updateOrder: (order) => replyOf(agent.post(`${base}/change`).send(order)),
    cancelOrder: (id) => step('cancel', { id }),
    auditOrder: (id) => step('audit', { id }),
    withdrawAudit: (id) => step('cancelAudit', { id }),
    closeOrder: (id, closes) => step('changeCloseStatus', { id, isClosed: closes ? 'YES' : 'NO' }),
  };
}

const DEALER = '/api/parvenza/mobile/backDealer';

/** The orders that the dealer's stores took. */
export const storeOrderCalls = callsAt<RetailOrder, StoreOrderQuery>(`${DEALER}/storeOrder`, 'id');

/** The orders that the dealer's sub-dealers placed. */
export const wholesaleCalls = callsAt<WholesaleOrder, WholesaleQuery>(`${DEALER}/dealerOrder`, 'orderSerial');
