import type { StoreId } from 'app/features/home/storeService';
import { agent } from 'framework/core/agent';
import { orderEditPermissionsUrl } from 'framework/core/domains';
import { readRows } from 'framework/core/lists';
import { bodyOf, given, type Page, type PageQuery, path, recordOf, replyOf } from 'framework/core/request';
import type { OrderChange, OrderLogEntry, RetailOrder, RetailOrderPayload } from './orderTypes';
import { readOrder } from './readOrder';

const ORDERS = '/api/parvenza/mobile/order';

export interface OrderQuery {
  storeId?: StoreId;
  /** One status or several, joined by commas; all when empty. */
  status?: number | string;
  /** Customer, phone or order number. */
  queryCriteria?: string;
}

export const getOrders = async (query: OrderQuery & PageQuery) =>
  readRows(await bodyOf<Page<RetailOrder>>(agent.get(`${ORDERS}/paging`).query(query)), readOrder);

export const getOrder = async (id: number | string) =>
  readOrder(await recordOf<RetailOrder>(agent.get(path`/api/parvenza/mobile/order/${id}`)));

/** A customer who has bought before. */
export interface Member {
  name: string;
  mobile: string;
}

export const getMember = (mobile: string) =>
  bodyOf<Member | null>(agent.get('/api/parvenza/mobile/member').query({ mobile }));

export const createOrder = (order: RetailOrderPayload) =>
  replyOf(agent.post(`${ORDERS}/new_order`).send(order));

export const updateOrder = (order: RetailOrderPayload) =>
  replyOf(agent.put(`${ORDERS}/update_order`).send(order));

export const cancelOrder = (id: number | string) =>
  replyOf(agent.del(path`/api/parvenza/mobile/order/${id}`));

export interface BookTime {
  id: number | string;
  crmBookTime: number;
  crmBookTimeScope: string;
}

export const bookTime = (wish: BookTime) =>
  given(replyOf(agent.post(`${ORDERS}/update_crmBookTime`).send(wish)), '提交数据有误');

export const getOrderLogList = (query: { orderId: number | string } & PageQuery) =>
  bodyOf<Page<OrderLogEntry>>(agent.get(`${ORDERS}/log/paging`).query(query));

export async function getOrderLog(logId: number | string): Promise<OrderChange> {
  const { from, to } = await recordOf<OrderChange>(agent.get(path`/api/parvenza/mobile/order/log/${logId}`));
  return { from: readOrder(from ?? {}), to: readOrder(to ?? {}) };
}

/** What may still be changed on an order that the full form no longer takes. */
export interface OrderEditPermissions {
  canEditDeliverTime?: boolean;
  canEditAttachment?: boolean;
  canEditRemark?: boolean;
}

/** A public document: it is asked for without the login. Without it nothing may be changed. */
export async function getOrderEditPermissions(): Promise<OrderEditPermissions> {
  try {
    const document = await (await fetch(orderEditPermissionsUrl)).json();
    return document && typeof document === 'object' ? document : {};
  } catch {
    return {};
  }
}
