import type { OrderSource } from '../../components/order/orderSource';
import type { Screens } from '../../router/screen';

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

export const orderScreens: Screens<OrderRoutes> = {
  OrderList: () => import('./OrderList'),
  OrderSearch: () => import('./OrderSearch'),
  OrderDetail: () => import('./OrderDetail'),
  OrderLog: () => import('./OrderLog'),
  WorkOrderList: () => import('./WorkOrderList'),
  OrderCreate: () => import('./OrderCreate'),
  OrderEditTime: () => import('./OrderEditTime'),
  Customer: () => import('./Customer'),
  DealerGift: () => import('./DealerGift'),
};
