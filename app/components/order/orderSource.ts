import { type OrderModel, orderDetail } from '../../models/orderDetail';
import { storeDetail } from '../../models/storeDetail';
import { user } from '../../models/user';
import type { RouteName } from '../../router/routes';
import type { OrderDraft } from '../../services/orderTypes';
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
