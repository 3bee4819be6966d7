import type { StoreDetailRecord } from 'app/features/home/storeService';
import type { Screens } from 'app/router/screen';
import type { OrderParts } from './form/orderForm';
import type { InstallWorkOrder, OrderDraft } from './orderTypes';

interface OrderParams {
  orderId: number | string;
  /** The list beneath loads anew after a back, too. */
  reloadBack?: boolean;
}

interface WholesaleParams {
  orderSerial: string;
  reloadBack?: boolean;
}

export interface CustomerParams {
  /** The order that is being filled in. */
  order?: OrderDraft;
  /** Takes what the form changes of it. */
  onSave?: (customer: OrderDraft) => void;
  /** The store that sells; wholesale orders have none. */
  store?: StoreDetailRecord;
}

export interface WorkOrderParams {
  orderSerial: string;
  /** When they are known already. */
  workOrders?: InstallWorkOrder[];
}

export interface OrderRoutes {
  OrderList: { reloadBack?: boolean } | undefined;
  OrderSearch: undefined;
  OrderDetail: OrderParams;
  OrderLog: { logId: number | string };
  WorkOrderList: WorkOrderParams;
  OrderCreate: OrderCreateParams | undefined;
  OrderEditTime: OrderParams;
  StoreOrderList: { reloadBack?: boolean } | undefined;
  StoreOrderDetail: OrderParams;
  StoreOrderEdit: OrderParams;
  StoreOrderEditTime: OrderParams;
  StoreWorkOrderList: WorkOrderParams;
  DealerOrderList: { reloadBack?: boolean } | undefined;
  DealerOrderDetail: WholesaleParams;
  DealerOrderEdit: WholesaleParams;
  DealerOrderEditTime: WholesaleParams;
  Customer: CustomerParams;
  DealerGift: CustomerParams;
}

/** Without an order's id the form places a new order. */
export interface OrderCreateParams {
  orderId?: number | string | null;
  /** The lead that the order comes from. */
  oppoId?: number | string;
  /** What a new order begins with: the lead's customer and goods, or the combo of a campaign. */
  start?: Partial<OrderParts>;
  reloadBack?: boolean;
}

declare module 'app/router/routes' {
  interface Routes extends OrderRoutes {}
}

export const orderScreens: Screens<OrderRoutes> = {
  OrderList: () => import('./screens/OrderList'),
  OrderSearch: () => import('./screens/OrderSearch'),
  OrderDetail: () => import('./screens/OrderDetail'),
  OrderLog: () => import('./screens/OrderLog'),
  WorkOrderList: () => import('./screens/WorkOrderList'),
  OrderCreate: () => import('./screens/OrderCreate'),
  OrderEditTime: () => import('./screens/OrderEditTime'),
  StoreOrderList: () => import('./screens/StoreOrderList'),
  StoreOrderDetail: () => import('./screens/StoreOrderDetail'),
  StoreOrderEdit: () => import('./screens/StoreOrderEdit'),
  StoreOrderEditTime: () => import('./screens/StoreOrderEditTime'),
  StoreWorkOrderList: () => import('./screens/StoreWorkOrderList'),
  DealerOrderList: () => import('./screens/DealerOrderList'),
  DealerOrderDetail: () => import('./screens/DealerOrderDetail'),
  DealerOrderEdit: () => import('./screens/DealerOrderEdit'),
  DealerOrderEditTime: () => import('./screens/DealerOrderEditTime'),
  Customer: () => import('./screens/Customer'),
  DealerGift: () => import('./screens/DealerGift'),
};
