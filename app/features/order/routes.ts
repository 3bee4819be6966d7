import type { Screens } from 'app/router/screen';
import type { OrderSource } from './orderSource';

interface OrderParams {
  orderId: number | string;
  /** The list beneath loads anew after a back, too. */
  reloadBack?: boolean;
}

/** The screen works on the store's own orders unless another source is given. */
interface OfSource {
  source?: OrderSource;
}

export interface OrderRoutes {
  OrderList: { reloadBack?: boolean } | undefined;
  OrderSearch: undefined;
  OrderDetail: OrderParams;
  OrderLog: { logId: number | string };
  WorkOrderList: undefined;
  OrderCreate: OrderCreateParams | undefined;
  OrderEditTime: OrderParams;
  Customer: OfSource | undefined;
  DealerGift: OfSource | undefined;
}

/** Without an order's id the form places a new order. */
export interface OrderCreateParams {
  orderId?: number | string | null;
  /** The lead that the order comes from. */
  oppoId?: number | string;
  /** The form opens with the combo that was chosen in a campaign. */
  createFromAct?: boolean;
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
  Customer: () => import('./screens/Customer'),
  DealerGift: () => import('./screens/DealerGift'),
};
