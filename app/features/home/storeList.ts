import { defineModel, dispatch, withEffects } from 'app/state/model';
import { getAllStat, getStoreList, type StoreListRow, type StoreStatSum } from './storeService';

interface StoreListState {
  list: readonly StoreListRow[];
  stat: Partial<StoreStatSum>;
}

const initial: StoreListState = { list: [], stat: {} };

const base = defineModel('storeList', initial, {
  setStoreList: (_state, list: readonly StoreListRow[]) => ({ list }),
  setStoreStat: (_state, stat: Partial<StoreStatSum>) => ({ stat }),
});

/** The user's stores and what they sold. */
export const storeList = withEffects(base, {
  async getStoreList() {
    const list = (await getStoreList()) ?? [];
    dispatch(base.setStoreList(list));
    return list;
  },
  async getStoreStat() {
    const stat = await getAllStat();
    dispatch(base.setStoreStat(stat ?? {}));
    return stat;
  },
});
