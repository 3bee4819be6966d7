import type { Screens } from '../../router/screen';

export interface BusinessRoutes {
  /** `dealerId` is the dealer account that the user comes from. */
  FuncList: { dealerId?: number } | undefined;
  CompanyList: undefined;
}

export const businessScreens: Screens<BusinessRoutes> = {
  FuncList: () => import('./FuncList'),
  CompanyList: () => import('./CompanyList'),
};
