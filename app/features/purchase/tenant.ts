import { companyDetail } from 'app/features/home/companyDetail';
import { purchaseConfig, qxPurchaseConfig } from 'app/features/home/purchaseConfig';
import { smartKitchen } from 'app/features/home/smartKitchen';
import { definePlans } from './plans';
import { dealerRoutes, kitchenRoutes } from './tenantRoutes';

const TRADE = '/api/misc_trade_center';

/** What the two kinds of dealers that buy from the brand have of their own; everything else they share. */
export interface Tenant {
  name: 'dealer' | 'kitchen';
  /** The account that was opened. */
  company: typeof companyDetail;
  config: typeof purchaseConfig;
  plans: ReturnType<typeof definePlans>;
  routes: typeof dealerRoutes | typeof kitchenRoutes;
}

export const dealer: Tenant = {
  name: 'dealer',
  company: companyDetail,
  config: purchaseConfig,
  plans: definePlans(
    'plan',
    `${TRADE}/mobile/dealer/purchase_plan`,
    `${TRADE}/bps/mobile/dealer/purchase_order/view_plan_with_item_for_order`,
  ),
  routes: dealerRoutes,
};

export const kitchen: Tenant = {
  name: 'kitchen',
  company: smartKitchen,
  config: qxPurchaseConfig,
  plans: definePlans(
    'qxPlan',
    `${TRADE}/bps/dealer/purchase_plan/v2`,
    `${TRADE}/bps/dealer/purchase_plan/v2/view_plan_with_item_for_order`,
  ),
  routes: kitchenRoutes,
};
