/*
 * Ties the home screens' route names and parameters to the modules that draw them, each imported
 * when its loader is called. `HomeScreenRoutes` types the loader table and is also merged into the
 * router's `Routes`, which makes the names known there.
 */
import type { Screens } from 'app/router/screen';

export interface HomeScreenRoutes {
  /** `dealerId` is the dealer account that the user comes from. */
  FuncList: { dealerId?: number } | undefined;
  CompanyList: undefined;
  Workbench: undefined;
  SmartWorkbench: undefined;
  StoreList: undefined;
  StoreDetail: undefined;
}

declare module 'app/router/routes' {
  interface Routes extends HomeScreenRoutes {}
}

export const homeScreens: Screens<HomeScreenRoutes> = {
  FuncList: () => import('./screens/FuncList'),
  CompanyList: () => import('./screens/CompanyList'),
  Workbench: () => import('./screens/Workbench'),
  SmartWorkbench: () => import('./screens/SmartWorkbench'),
  StoreList: () => import('./screens/StoreList'),
  StoreDetail: () => import('./screens/StoreDetail'),
};
