import { getOrders, type OrderQuery } from '../services/orderService';
import type { RetailOrder } from '../services/orderTypes';
import type { PageQuery } from '../services/request';
import { withEffects } from './model';
import { definePagedModel } from './pagedModel';

const pages = definePagedModel<RetailOrder, OrderQuery>('orderList', 12, getOrders);

/** The store's sales orders; `selectedIndex` is the status tab. */
export const orderList = withEffects(pages, {
  /** A page of the orders found; the list stays as it is. */
  async searchOrder(query: OrderQuery & PageQuery) {
    const { data } = await getOrders(query);
    return data ?? [];
  },
});
