/*
 * Declares the three user routes, which take no parameters, and imports each screen on demand,
 * when its loader is called.
 */
import type { Screens } from '../../router/screen';

export interface UserRoutes {
  UserInfo: undefined;
  AccountInfo: undefined;
  AccountEdit: undefined;
}

export const userScreens: Screens<UserRoutes> = {
  UserInfo: () => import('./UserInfo'),
  AccountInfo: () => import('./AccountInfo'),
  AccountEdit: () => import('./AccountEdit'),
};
