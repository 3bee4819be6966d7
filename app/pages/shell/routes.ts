/*
 * Types the login route's optional parameters and imports its screen on demand.
 */
import type { Screens } from '../../router/screen';

export interface ShellRoutes {
  Login: { needBack?: boolean; reloadBack?: boolean } | undefined;
}

export const shellScreens: Screens<ShellRoutes> = {
  Login: () => import('./Login'),
};
