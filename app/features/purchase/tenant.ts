import { companyDetail } from 'app/features/home/companyDetail';
import type { CompanyDetail } from 'app/features/home/companyListService';
import { purchaseConfig, qxPurchaseConfig } from 'app/features/home/purchaseConfig';
import { smartKitchen } from 'app/features/home/smartKitchen';
import { dealerOrderWrites } from './orders/editor/dealerOrderWrites';
import { kitchenOrderWrites } from './orders/editor/kitchenOrderWrites';
import { defineOrderEditing } from './orders/editor/orderEditing';
import { dealerOrderTypes, kitchenOrderTypes, type OrderType } from './orders/editor/orderTypes';
import type { OrderWrites } from './orders/editor/orderWrites';
import { definePurchaseOrders } from './orders/purchaseOrders';
import { dealerPlanSteps } from './plans/form/dealerPlanSteps';
import { kitchenPlanSteps } from './plans/form/kitchenPlanSteps';
import type { PlanSteps } from './plans/form/planSteps';
import { definePlans } from './plans/plans';
import { dealerRoutes, kitchenRoutes } from './tenantRoutes';

const TRADE = '/api/misc_trade_center';

/** What the two kinds of dealers that buy from the brand have of their own; everything else they share. */
interface TenantKind {
  name: 'dealer' | 'kitchen';
  /** Holds the account that was entered last. */
  entered: typeof smartKitchen;
  config: typeof purchaseConfig;
  plans: ReturnType<typeof definePlans>;
  planSteps: PlanSteps;
  orders: ReturnType<typeof definePurchaseOrders>;
  /** What was rejected goes back into its approval from the approval's last step, or by a button of the order's. */
  resubmitsAt: 'lastStep' | 'order';
  /** An order can be changed as soon as the back office has taken it, or once it has given it a number. */
  changesNeedSapNumber: boolean;
  /** Another change can bring back what a change has taken from an order. */
  changesCanBeUndone: boolean;
  routes: typeof dealerRoutes | typeof kitchenRoutes;
  orderTypes: readonly OrderType[];
  editing: ReturnType<typeof defineOrderEditing>;
  writes: Pick<OrderWrites, 'partsOf' | 'done'>;
  /** Its goods are told what they are for, and an order can go to the end customer by express. */
  forCustomers: boolean;
}

export interface Tenant extends Omit<TenantKind, 'entered'> {
  /** The account for which the screen was opened; it stays so whichever is entered meanwhile. */
  company: Partial<CompanyDetail>;
}

export const openedFor = ({ entered, ...kind }: TenantKind): Tenant => ({
  ...kind,
  company: entered.getState().detail,
});

export const dealer: TenantKind = {
  name: 'dealer',
  entered: companyDetail,
  config: purchaseConfig,
  plans: definePlans(
    'plan',
    `${TRADE}/mobile/dealer/purchase_plan`,
    `${TRADE}/bps/mobile/dealer/purchase_order/view_plan_with_item_for_order`,
  ),
  planSteps: dealerPlanSteps,
  orders: definePurchaseOrders('purchaseOrder'),
  resubmitsAt: 'lastStep',
  changesNeedSapNumber: false,
  changesCanBeUndone: false,
  routes: dealerRoutes,
  orderTypes: dealerOrderTypes,
  editing: defineOrderEditing('purchaseOrderB', dealerOrderWrites),
  writes: dealerOrderWrites,
  forCustomers: false,
};

export const kitchen: TenantKind = {
  name: 'kitchen',
  entered: smartKitchen,
  config: qxPurchaseConfig,
  plans: definePlans(
    'qxPlan',
    `${TRADE}/bps/dealer/purchase_plan/v2`,
    `${TRADE}/bps/dealer/purchase_plan/v2/view_plan_with_item_for_order`,
  ),
  planSteps: kitchenPlanSteps,
  orders: definePurchaseOrders('qxPurchaseOrder'),
  resubmitsAt: 'order',
  changesNeedSapNumber: true,
  changesCanBeUndone: true,
  routes: kitchenRoutes,
  orderTypes: kitchenOrderTypes,
  editing: defineOrderEditing('qxPurchaseOrderB', kitchenOrderWrites),
  writes: kitchenOrderWrites,
  forCustomers: true,
};
