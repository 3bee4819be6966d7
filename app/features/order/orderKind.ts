import { currentStore, type StoreAccess } from 'app/features/home/currentStore';
import { keysOfRole } from 'app/features/home/storeRoleKeys';
import { staff } from 'app/features/staff/staff';
import { currentUserId } from 'app/features/user/user';
import type { RouteName } from 'app/router/routes';
import { dispatch, type EffectAction } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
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
  /** The store that sells, whichever the user has entered. Wholesale orders have none. */
  storeOf?: (order: Pick<OrderDraft, 'storeId'>) => Promise<StoreAccess>;
  title: string;
  /** What the user reads when a change was saved. */
  savedText: string;
  /** The screens that show an order, change all of it, change what still can be, and list its installs. */
  routes: { detail: RouteName; full: RouteName; time: RouteName; workOrders?: RouteName };
  /** By which those screens are told the order. */
  paramsOf: (id: OrderId) => { orderId: OrderId } | { orderSerial: string };
  /** What the user may do with an order now. At the store that is nothing as long as its `store` isn't known. */
  rights: (order: OrderDraft, store?: Omit<StoreAccess, 'detail'>) => OrderRights;
}

/** The store of an order for those who handle it without working there. */
export const managedStore = async ({ storeId }: Pick<OrderDraft, 'storeId'>): Promise<StoreAccess> => ({
  detail: storeId
    ? await dispatch(currentStore.getStoreDetailForOrderManager(storeId))
    : { storeBasicDto: {} },
  role: '',
  roleKey: [],
});

/** The sales orders of the stores in which the user works. */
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
  async storeOf({ storeId }) {
    const entered = currentStore.getState();
    // An order that doesn't say whose it is belongs to the store that it was asked for in.
    if (!storeId || isSameId(storeId, entered.detail.storeBasicDto.id)) return entered;
    const [store, role] = await Promise.all([managedStore({ storeId }), dispatch(staff.getOwnRole(storeId))]);
    return { ...store, role, roleKey: keysOfRole(role) };
  },
  rights(order, { role, roleKey } = { role: '', roleKey: [] }) {
    return storeRights(order, { role, roleKey, userId: currentUserId() });
  },
} satisfies OrderKind;
