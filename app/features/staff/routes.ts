/*
 * Gives the staff screens their parameter types and their loaders, which import a screen on
 * demand; StaffCreate and StaffEdit share StaffForm, which tells them apart by the staffInfo
 * handed over.
 */
import type { Screens } from 'app/router/screen';
import type { StoreClerk } from './staffService';

export interface StaffRoutes {
  StaffList: undefined;
  StaffDetail: { userInfo: StoreClerk };
  StaffCreate: undefined;
  StaffEdit: { staffInfo: StoreClerk };
}

declare module 'app/router/routes' {
  interface Routes extends StaffRoutes {}
}

export const staffScreens: Screens<StaffRoutes> = {
  StaffList: () => import('./screens/StaffList'),
  StaffDetail: () => import('./screens/StaffDetail'),
  StaffCreate: () => import('./screens/StaffForm'),
  StaffEdit: () => import('./screens/StaffForm'),
};
