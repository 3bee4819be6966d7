/*
 * Declares the two store routes, neither with parameters, and imports each screen on demand.
 */
import type { Screens } from '../../router/screen';

export interface StoreRoutes {
  StoreList: undefined;
  StoreDetail: undefined;
}

export const storeScreens: Screens<StoreRoutes> = {
  StoreList: () => import('./StoreList'),
  StoreDetail: () => import('./StoreDetail'),
};
