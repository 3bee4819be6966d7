import { dispatch } from 'app/state/model';
import { item } from '../item';
import { joinGifts } from '../orderLines';
import type { GoodsRoutes } from '../routes';
import { usePicker } from './usePicker';
import { useStoreGoods } from './useStoreGoods';

/** Gifts are picked like goods, and join those that the order has already. */
export function useGiftPicker({ getGift, screenKey }: GoodsRoutes['ItemGiftSearch']) {
  const store = useStoreGoods();
  const picker = usePicker({
    look: { showOwner: true, showStock: store.showStock, largeSize: true },
    editor: { selectWarehouseOnApp: store.editor.selectWarehouseOnApp, fromGift: true },
    onDone(lines) {
      const gifts = joinGifts(item.getState().giftChoose, lines);
      dispatch(item.setGiftChoose(gifts));
      getGift?.(gifts);
    },
    screenKey,
  });
  return { ...picker, query: store.gifts };
}
