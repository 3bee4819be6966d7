import { defineModel, dispatch, withEffects } from 'app/state/model';
import { getOrderLog, getOrderLogList } from './orderService';
import type { OrderChange } from './orderTypes';

const ALL = { pageNo: 1, pageSize: 1000 };

const initial: { logId?: number | string; log: OrderChange } = { log: { from: {}, to: {} } };

const base = defineModel('orderLog', initial, {
  setLog: (_state, held: { logId: number | string; log: OrderChange }) => held,
});

/** Who changed an order, and how it was before and after; `log` is the change of `logId`. */
export const orderLog = withEffects(base, {
  async getLogList(orderId: number | string) {
    const { data } = await getOrderLogList({ orderId, ...ALL });
    return data ?? [];
  },
  async getOrderLog(logId: number | string) {
    dispatch(base.setLog({ logId, log: initial.log }));
    const log = await getOrderLog(logId);
    if (base.getState().logId === logId) dispatch(base.setLog({ logId, log }));
    return log;
  },
});
