/*
 * Builds the store's menu from `storeMenu`, by the role and permission keys in the `currentStore`
 * model. Items that the user may not use are left out, or shown disabled when marked `greyed`.
 */
import { NewsBadge } from 'app/components/NewsBadge';
import { TileGrid } from 'app/components/TileGrid';
import { WorkbenchTile } from 'app/images/WorkbenchTile';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { Toast } from 'framework/ui-kit/Toast';
import { closedText, currentStore } from '../currentStore';
import { type StoreMenuItem, storeMenu } from '../menu';

/**
 * Reads the store at the moment of the press. A closed store refuses items that need an open one,
 * and a role without an entry in `byRole` opens nothing.
 */
function open(item: StoreMenuItem) {
  const { role, detail } = currentStore.getState();
  const refusal = item.needsOpenStore && closedText(detail);
  if (refusal) return Toast.info(refusal);
  const target = 'byRole' in item ? item.byRole[role] : item;
  if (target) router.open(target);
}

/**
 * Subscribes to the count itself and fetches it when the badge asks for news.
 */
function CampaignBadge() {
  const count = useModel(currentStore, ({ runningCampaigns }) => runningCampaigns);
  return (
    <NewsBadge
      count={count}
      onNews={() => dispatch(currentStore.getRunningCampaigns())}
      style={{ left: '100%', top: 0 }}
    />
  );
}

/** What the user may do in the store that was entered. */
export function StoreMenu() {
  const { role, roleKey } = useModel(currentStore);
  // Needs all the keys, and the role too where the item names one; an item with no keys passes the
  // first test.
  const allowed = (item: StoreMenuItem) =>
    item.keys.every((key) => roleKey.includes(key)) && (!item.role || item.role === role);
  return storeMenu.map(({ title, items }) => (
    <TileGrid
      key={title}
      title={title}
      items={items
        .filter((item) => item.greyed || allowed(item))
        .map((item) => ({
          text: item.text,
          picture: <WorkbenchTile name={item.picture} disabled={!allowed(item)} />,
          disabled: !allowed(item),
          onPress: () => open(item),
          badge: item.countsCampaigns && allowed(item) && <CampaignBadge />,
        }))}
    />
  ));
}
