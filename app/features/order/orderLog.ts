import { withEffects } from 'app/state/model';
import { getOrderLog, getOrderLogList } from './orderService';

const ALL = { pageNo: 1, pageSize: 1000 };

/** Who changed an order, and how it was before and after. */
export const orderLog = withEffects(
  { namespace: 'orderLog' },
  {
    getLogList: async (orderId: number | string) => (await getOrderLogList({ orderId, ...ALL })).data ?? [],
    getOrderLog,
  },
);
