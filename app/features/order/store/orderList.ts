import { defineList } from 'app/components/lists/defineList';
import { currentStoreId } from 'app/features/home/currentStore';
import { withEffects } from 'app/state/model';
import { getOrders, type OrderQuery } from '../orderService';
import type { RetailOrder } from '../orderTypes';

/** The sales orders of the store that was entered. */
export const orderList = withEffects(
  defineList<RetailOrder, OrderQuery>({
    namespace: 'orderList',
    pageSize: 12,
    keyOf: ({ id }) => id,
    fetch: getOrders,
    always: () => ({ storeId: currentStoreId() }),
    tabs: [
      { text: '全部' },
      { text: '待发货', query: { status: 1 } },
      { text: '已发货', query: { status: '10,11,16,110' } },
      { text: '已取消', query: { status: -17 } },
      { text: '已关闭', query: { status: -2 } },
    ],
  }),
  {
    /** A page of the orders found; the list stays as it is. */
    searchOrder: getOrders,
  },
);
