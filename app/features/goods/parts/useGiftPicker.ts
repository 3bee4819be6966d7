/*
 * Sets up the picking of gifts by joining a store's gift query and editor rules to the shared
 * store picker, whose cart lines go back through `getGift`.
 */
import { handBack } from 'app/components/page/handBack';
import type { GoodsRoutes } from '../routes';
import { useStoreGoods } from './useStoreGoods';
import { useStorePicker } from './useStorePicker';

/** Gifts are picked like goods. */
export function useGiftPicker({ store: seller, getGift, screenKey }: GoodsRoutes['ItemGiftSearch']) {
  const store = useStoreGoods(seller);
  // Both flags follow the spread, so they win over the store's own rules; `fromGift` also leaves
  // prices and line editing out of the cart.
  const picker = useStorePicker({
    look: { showOwner: true, showStock: store.showStock, largeSize: true },
    editor: { ...store.editor, isKAStore: false, fromGift: true },
    onDone: (lines) => handBack(getGift, lines),
    screenKey,
  });
  return { ...picker, query: store.gifts };
}
