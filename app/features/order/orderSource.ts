import { storeDetail } from 'app/features/home/storeDetail';
import { user } from 'app/features/user/user';
import type { RouteName } from 'app/router/routes';
import { type OrderModel, orderDetail } from './orderDetail';
import type { OrderDraft } from './orderTypes';
import { type OrderRights, storeRights } from './rights';

/** Whose orders the order screens work on. */
export interface OrderSource {
  /** Holds the order in hand; loads, saves and cancels it. */
  model: OrderModel;
  /** The screens that show an order, change all of it, change what still can be, and list its installs. */
  routes: { detail: RouteName; full: RouteName; time: RouteName; workOrders: RouteName };
  rights: (order: OrderDraft) => OrderRights;
}

/** The sales orders of the store that the user has entered. */
export const storeOrders: OrderSource = {
  model: orderDetail,
  routes: {
    detail: 'OrderDetail',
    full: 'OrderCreate',
    time: 'OrderEditTime',
    workOrders: 'WorkOrderList',
  },
  rights(order) {
    const { role, roleKey } = storeDetail.getState();
    return storeRights(order, { role, roleKey, userId: user.getState().baseInfo.user?.userId });
  },
};
