/*
 * Shows one menu group as a grid of tiles and settles what a press does. Permissions decide at
 * render which tiles appear, while an item's `check` waits for the press, so a visible tile may
 * still answer with a notice.
 */
import { TileGrid } from 'app/components/TileGrid';
import { user } from 'app/features/user/user';
import { WorkbenchTile } from 'app/images/WorkbenchTile';
import { router } from 'app/router/router';
import { useModel } from 'app/state/model';
import { Toast } from 'framework/ui-kit/Toast';
import type { WorkbenchGroup, WorkbenchItem } from '../groups';
import { planConfig } from '../planConfig';
import type { purchaseConfig } from '../purchaseConfig';
import { NO_DEALER_CODE } from '../tileRefusal';

/** The dealer account that the tiles work for. */
export interface TileContext {
  /** The account's code in the back office; without one it can't order. */
  outId?: string | null;
  /**
   * The model and not its state, so that the deadline is read when a tile is pressed.
   */
  settings: typeof purchaseConfig;
}

/**
 * Yields the notice to show, or undefined when the item may open. An empty `outId` counts as none.
 */
function refusal({ check }: WorkbenchItem, { outId, settings }: TileContext) {
  if (check === 'dealerCode' && !outId) return () => Toast.info(NO_DEALER_CODE);
  if (check !== 'planDeadline') return undefined;
  const { canCreate, errorText } = planConfig(settings.getState().purchasePlanDay);
  return canCreate ? undefined : () => Toast.message(errorText);
}

function open(item: WorkbenchItem, context: TileContext) {
  const refuse = refusal(item, context);
  if (refuse) refuse();
  else router.open(item);
}

/** A menu group with the tiles that the user's permissions leave of it. */
export function WorkbenchSection({ group, context }: { group: WorkbenchGroup; context: TileContext }) {
  const permissions = useModel(user, ({ rolePerminssion }) => rolePerminssion);
  const may = (key: string) => permissions.includes(key);
  // The group's own key comes first: without it, permissions for single items show nothing.
  if (!may(group.key)) return null;
  const items = group.items
    .filter(({ keys }) => keys.every(may))
    .map((item) => ({
      text: item.text,
      picture: <WorkbenchTile name={item.picture} />,
      onPress: () => open(item, context),
    }));
  return <TileGrid title={group.title} items={items} />;
}
