import { currentStore } from 'app/features/home/currentStore';
import type { StoreDetailRecord } from 'app/features/home/storeService';
import { useModel } from 'app/state/model';
import { linesOfStore } from '../storeLines';

/** Goods on sale, and those that are sold off. */
const STATUS = '1,-2';

/**
 * What a store sells and gives away, as the goods calls take it, and what it asks for. Without `seller` it is the store that
 * was entered.
 */
export function useStoreGoods(seller?: StoreDetailRecord) {
  const entered = useModel(currentStore, ({ detail }) => detail);
  const store = seller ?? entered;
  const { isShowOnApp, selectWarehouseOnApp } = store;
  const { id: storeId, type: storeType, businessCategory: ids } = store.storeBasicDto;
  return {
    category: { storeId, ids },
    goods: { storeId, storeType, ids, status: STATUS },
    gifts: { present: 1, status: STATUS, storeId, storeType, isShowOnApp, selectWarehouseOnApp },
    showStock: isShowOnApp === 1,
    /** What the line editor asks for. */
    editor: linesOfStore(store),
  };
}
