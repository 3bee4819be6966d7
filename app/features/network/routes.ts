/*
 * Ties each screen name of this feature to its parameters and to a lazy import, so a screen's
 * module loads when its function is called.
 */
import type { Screens } from 'app/router/screen';

export interface NetworkRoutes {
  SubDealerList: undefined;
  SubDealerDetail: { subDealerId: number | string };
  DealerList: undefined;
  /** `subDealerId` is the account's id here. */
  DealerDetail: { subDealerId: number | string };
  DealerStoreList: undefined;
  DealerStoreDetail: { storeId: number | string };
  DealerStoreMemberList: undefined;
  DealerStoreMemberDetail: { id: number | string };
}

/**
 * Merges these routes into the app's own Routes interface by declaration merging, which has effect
 * on types and none at run time.
 */
declare module 'app/router/routes' {
  interface Routes extends NetworkRoutes {}
}

export const networkScreens: Screens<NetworkRoutes> = {
  SubDealerList: () => import('./screens/SubDealerList'),
  SubDealerDetail: () => import('./screens/SubDealerDetail'),
  DealerList: () => import('./screens/DealerList'),
  DealerDetail: () => import('./screens/DealerDetail'),
  DealerStoreList: () => import('./screens/DealerStoreList'),
  DealerStoreDetail: () => import('./screens/DealerStoreDetail'),
  DealerStoreMemberList: () => import('./screens/DealerStoreMemberList'),
  DealerStoreMemberDetail: () => import('./screens/DealerStoreMemberDetail'),
};
