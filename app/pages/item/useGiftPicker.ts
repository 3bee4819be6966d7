/*
 * Sets up the common goods picker for gifts and adds the store's gift query to what it returns.
 */
import { item } from '../../models/item';
import { dispatch } from '../../models/model';
import { joinGifts } from '../../models/orderLines';
import type { ItemRoutes } from './routes';
import { usePicker } from './usePicker';
import { useStoreGoods } from './useStoreGoods';

/** Gifts are picked like goods, and join those that the order has already. */
export function useGiftPicker({ getGift, screenKey }: ItemRoutes['ItemGiftSearch']) {
  const store = useStoreGoods();
  const picker = usePicker({
    look: { showOwner: true, showStock: store.showStock, largeSize: true },
    editor: { selectWarehouseOnApp: store.editor.selectWarehouseOnApp, fromGift: true },
    // Reads the chosen gifts at this moment, not at render. The joined list is stored and handed
    // over, so `getGift` receives earlier gifts too.
    onDone(lines) {
      const gifts = joinGifts(item.getState().giftChoose, lines);
      dispatch(item.setGiftChoose(gifts));
      getGift?.(gifts);
    },
    screenKey,
  });
  return { ...picker, query: store.gifts };
}
