import { storeDetail } from 'app/features/home/storeDetail';
import { currentUserId } from 'app/features/user/user';
import type { RouteName } from 'app/router/routes';
import type { EffectAction } from 'app/state/model';
import {
  defineInstallModel,
  type InstallModel,
  type OrderId,
  type OrderModel,
  orderDetail,
} from './orderDetail';
import type { OrderDraft, RetailOrderPayload } from './orderTypes';
import { type OrderRights, storeRights } from './rights';

/** What the order screens need to know of a kind of orders: whose they are decides all of it. */
export interface OrderKind {
  model: OrderModel;
  /** Places a new order, where that is done in this app. */
  create?: (order: RetailOrderPayload) => EffectAction<unknown>;
  /** Whether the goods are installed, and through which model. */
  installs?: InstallModel;
  /** Wholesale orders belong to no store, from whose goods, gifts and customers one could choose. */
  isWholesale?: boolean;
  /** Loads the store whose goods and gifts can be chosen, where the user hasn't entered it. */
  enterStore?: (order: OrderDraft) => Promise<unknown>;
  title: string;
  /** What the user reads when a change was saved. */
  savedText: string;
  /** The screens that show an order, change all of it, change what still can be, and list its installs. */
  routes: { detail: RouteName; full: RouteName; time: RouteName; workOrders?: RouteName };
  /** By which those screens are told the order. */
  paramsOf: (id: OrderId) => { orderId: OrderId } | { orderSerial: string };
  rights: (order: OrderDraft) => OrderRights;
}

/** The sales orders of the store that the user has entered. */
export const storeOrders = {
  model: orderDetail,
  create: orderDetail.createOrder,
  installs: defineInstallModel('orderDetail'),
  title: '订单详情',
  savedText: '保存成功',
  paramsOf: (orderId) => ({ orderId }),
  routes: {
    detail: 'OrderDetail',
    full: 'OrderCreate',
    time: 'OrderEditTime',
    workOrders: 'WorkOrderList',
  },
  rights(order) {
    const { role, roleKey } = storeDetail.getState();
    return storeRights(order, { role, roleKey, userId: currentUserId() });
  },
} satisfies OrderKind;
