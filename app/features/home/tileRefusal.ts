import { user } from 'app/features/user/user';
import type { HomeName } from 'app/router/homes';
import { router } from 'app/router/router';
import type { RouteName } from 'app/router/routes';
import { dealerGroups, kitchenGroups, type WorkbenchGroup } from './groups';

const homeGroups: readonly (readonly [HomeName, readonly WorkbenchGroup[]])[] = [
  ['HomeNavigatorCompany', dealerGroups],
  ['HomeNavigatorSmartCompany', kitchenGroups],
];

/** Without the account's code in the back office nothing can be ordered. */
export const NO_DEALER_CODE = '经销商编码为空，请联系总部人员添加经销商编码后再操作';

/** Why the user can't have what a dealer's tile opens, which other ways lead to as well; nothing while the tile is there. */
export function tileRefusal(to: RouteName): string | undefined {
  const held = user.getState().rolePerminssion;
  const tiles = homeGroups.flatMap(([home, groups]) =>
    groups.flatMap(({ items }) => items.map((item) => ({ ...item, home }))),
  );
  const meant = tiles.filter((tile) => tile.to === to);
  const isThere = meant.some(
    ({ home, keys }) => router.isOpen(home) && keys.every((key) => held.includes(key)),
  );
  return isThere ? undefined : `您现在没有${meant[0]?.text}的权限`;
}
