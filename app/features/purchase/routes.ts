import type { Screens } from 'app/router/screen';
import type { OrderLine, PurchaseLine } from './lines/purchaseLine';
import type { CreatorStep } from './orders/editor/orderWrites';
import type { CustomerDeliveryInfo, PurchaseOrderChange } from './orders/purchaseOrderTypes';
import type { dealerRoutes, kitchenRoutes } from './tenantRoutes';
import { tenantScreens } from './tenantScreens';

/** The parameters of the screens that both tenants have. */
export interface TenantParams {
  planList: undefined;
  planDetail: PlanParams & { id: number };
  planForm:
    | (PlanParams & {
        /** Without it a new plan is made. */
        id?: number;
      })
    | undefined;
  orderList: { reloadBack?: boolean } | undefined;
  orderDetail: { orderSerial: string; reloadBack?: boolean };
  orderChange: PurchaseOrderChange;
  newOrder: { reloadBack?: boolean } | undefined;
  draftOrder: { orderSerial: string };
  rejectedOrder: CreatorStepParams;
  placedOrder: CreatorStepParams;
  planGoods: GoodsParams<PurchaseLine>;
  planGoodsSearch: GoodsParams<PurchaseLine> & FromPicker;
  orderGoods: OrderGoodsParams;
  orderGoodsSearch: OrderGoodsParams & FromPicker;
  planLines: PickerParams<OrderLine> & {
    /** What the plan offers. */
    planLines: readonly OrderLine[];
  };
}

/** An order, and the step of its approval that waits for the user. */
type CreatorStepParams = { orderSerial: string } & CreatorStep;

export interface PickerParams<Line> {
  /** What the form holds. */
  lines: readonly Line[];
  /** Takes the lines that were picked or changed, for `mergeLines`; of one without any pieces none is wanted any more. */
  getItem?: (lines: Line[]) => void;
}

export interface GoodsParams<Line> extends PickerParams<Line> {
  /** The product groups to choose from. */
  teamIds: readonly number[];
}

export interface OrderGoodsParams extends GoodsParams<OrderLine> {
  /** The order's type: 30 asks for goods that are sold off. */
  orderType?: number;
  /** 4 for goods of the smart kitchen alone. */
  type?: number;
  /** What the plan offers, for an order that may take it. */
  planLines?: readonly OrderLine[];
}

export interface FromPicker {
  /** The picker's own route, which is left together with its search. */
  screenKey?: string;
}

interface PlanParams {
  /** Told when a plan that was there before has been sent. */
  onSent?: () => void;
}

type RoutesOf<Names extends Record<string, string>> = {
  [Screen in keyof TenantParams & keyof Names as Names[Screen]]: TenantParams[Screen];
};

export interface PurchaseRoutes {
  ChangeLogDetail: { id: number | string };
  QXCustomer: {
    customer?: CustomerDeliveryInfo;
    /** Takes what was filled in. */
    onSave?: (customer: CustomerDeliveryInfo) => void;
  };
}

export interface AllPurchaseRoutes
  extends PurchaseRoutes,
    RoutesOf<typeof dealerRoutes>,
    RoutesOf<typeof kitchenRoutes> {
  /** The goods that the smart kitchen plans. */
  QXCategoryItemList: GoodsParams<PurchaseLine>;
}

declare module 'app/router/routes' {
  interface Routes extends AllPurchaseRoutes {}
}

const ownScreens: Screens<PurchaseRoutes> = {
  ChangeLogDetail: () => import('./screens/ChangeLogDetail'),
  QXCustomer: () => import('./screens/CustomerDelivery'),
};

const bothTenants = tenantScreens({
  planList: () => import('./screens/PlanList'),
  planDetail: () => import('./screens/PlanDetail'),
  planForm: () => import('./screens/PlanForm'),
  planGoods: () => import('./screens/PlanGoods'),
  planGoodsSearch: () => import('./screens/PlanGoodsSearch'),
  orderGoods: () => import('./screens/OrderGoods'),
  orderGoodsSearch: () => import('./screens/OrderGoodsSearch'),
  planLines: () => import('./screens/PlanLines'),
  orderList: () => import('./screens/PurchaseOrderList'),
  orderDetail: () => import('./screens/PurchaseOrderDetail'),
  orderChange: () => import('./screens/PurchaseOrderChange'),
  newOrder: () => import('./screens/NewOrder'),
  draftOrder: () => import('./screens/DraftOrder'),
  rejectedOrder: () => import('./screens/RejectedOrder'),
  placedOrder: () => import('./screens/PlacedOrder'),
});

export const purchaseScreens = {
  ...ownScreens,
  ...bothTenants,
  QXCategoryItemList: bothTenants.QXPlanItem!,
} as Screens<AllPurchaseRoutes>;
