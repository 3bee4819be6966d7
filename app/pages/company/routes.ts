/*
 * Declares the two workbench screens and loads each one's code on first use.
 */
import type { Screens } from '../../router/screen';

export interface CompanyRoutes {
  Workbench: undefined;
  SmartWorkbench: undefined;
}

export const companyScreens: Screens<CompanyRoutes> = {
  Workbench: () => import('./Workbench'),
  SmartWorkbench: () => import('./SmartWorkbench'),
};
