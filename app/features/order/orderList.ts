import { withEffects } from 'app/state/model';
import { definePagedModel } from 'app/state/pagedModel';
import type { PageQuery } from 'framework/core/request';
import { getOrders, type OrderQuery } from './orderService';
import type { RetailOrder } from './orderTypes';

const pages = definePagedModel<RetailOrder, OrderQuery>('orderList', 12, getOrders);

/** The store's sales orders; `selectedIndex` is the status tab. */
export const orderList = withEffects(pages, {
  /** A page of the orders found; the list stays as it is. */
  async searchOrder(query: OrderQuery & PageQuery) {
    const { data } = await getOrders(query);
    return data ?? [];
  },
});
