import type { Screens } from 'app/router/screen';
import type { dealerRoutes, kitchenRoutes } from './tenantRoutes';
import { tenantScreens } from './tenantScreens';

/** The parameters of the screens that both tenants have. */
// biome-ignore lint/suspicious/noEmptyInterface: each screen adds its own.
export interface TenantParams {}

type RoutesOf<Names extends Record<string, string>> = {
  [Screen in keyof TenantParams & keyof Names as Names[Screen]]: TenantParams[Screen];
};

export interface PurchaseRoutes {
  ContractList: undefined;
  ContractDetail: { id: number | string };
}

declare module 'app/router/routes' {
  interface Routes extends PurchaseRoutes, RoutesOf<typeof dealerRoutes>, RoutesOf<typeof kitchenRoutes> {}
}

const ownScreens: Screens<PurchaseRoutes> = {
  ContractList: () => import('./screens/ContractList'),
  ContractDetail: () => import('./screens/ContractDetail'),
};

export const purchaseScreens = { ...ownScreens, ...tenantScreens({}) };
