import { user } from 'app/features/user/user';
import { withEffects } from 'app/state/model';
import { defineInstallModel, defineOrderModel, type OrderId } from '../orderDetail';
import { managedStore, type OrderKind } from '../orderKind';
import type { PlacedOrder } from '../orderTypes';
import { dealerRights } from '../rights';
import { type DealerCalls, storeOrderCalls, wholesaleCalls } from './dealerOrderService';

/** Orders of one kind, with what only a dealer does with them. */
const defineDealerModel = (namespace: string, calls: DealerCalls) =>
  withEffects(defineOrderModel(namespace, calls), {
    auditOrder: calls.auditOrder,
    withdrawAudit: calls.withdrawAudit,
    closeOrder: ({ id, closes }: { id: OrderId; closes: boolean }) => calls.closeOrder(id, closes),
  });

export type DealerModel = ReturnType<typeof defineDealerModel>;

interface DealerOrderKind extends OrderKind {
  model: DealerModel;
}

const rights = (order: Partial<PlacedOrder>) => dealerRights(order, user.getState().rolePerminssion);

/** The orders that the dealer's stores took from their customers. */
export const storeOrdersOfDealer = {
  model: defineDealerModel('storeOrderDetail', storeOrderCalls),
  installs: defineInstallModel('storeOrderDetail'),
  storeOf: managedStore,
  title: '零售订单详情',
  savedText: '修改成功',
  routes: {
    detail: 'StoreOrderDetail',
    full: 'StoreOrderEdit',
    time: 'StoreOrderEditTime',
    workOrders: 'StoreWorkOrderList',
  },
  paramsOf: (orderId) => ({ orderId }),
  rights,
} satisfies DealerOrderKind;

/** The orders that the dealer took from its sub-dealers. */
export const wholesaleOrders = {
  model: defineDealerModel('dealerOrderDetail', wholesaleCalls),
  isWholesale: true,
  title: '批发订单详情',
  savedText: '修改成功',
  routes: { detail: 'DealerOrderDetail', full: 'DealerOrderEdit', time: 'DealerOrderEditTime' },
  paramsOf: (serial) => ({ orderSerial: String(serial) }),
  // Their goods are not installed, so no install stands in the way.
  rights: (order) => rights({ ...order, items: [] }),
} satisfies DealerOrderKind;
