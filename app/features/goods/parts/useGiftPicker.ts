import type { GoodsRoutes } from '../routes';
import { useStoreGoods } from './useStoreGoods';
import { useStorePicker } from './useStorePicker';

/** Gifts are picked like goods. */
export function useGiftPicker({ getGift, screenKey }: GoodsRoutes['ItemGiftSearch']) {
  const store = useStoreGoods();
  const picker = useStorePicker({
    look: { showOwner: true, showStock: store.showStock, largeSize: true },
    editor: { selectWarehouseOnApp: store.editor.selectWarehouseOnApp, fromGift: true },
    onDone: (lines) => getGift?.(lines),
    screenKey,
  });
  return { ...picker, query: store.gifts };
}
