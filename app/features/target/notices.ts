/*
 * Turns what a notice carries into the parameters of the two target menus, both of which take only
 * a role.
 */
import type { StoreRole } from 'app/features/user/userService';
import { type Extra, type Notices, textIn } from 'app/router/noticeParams';
import type { TargetRoutes } from './routes';

/** An unknown role counts as none. */
const menu = ({ role }: Extra) => ({ role: textIn(role) as StoreRole | undefined });

export const targetNotices: Notices<TargetRoutes> = {
  TargetCreateMenu: menu,
  TargetManageMenu: menu,
};
