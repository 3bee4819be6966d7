/*
 * Holds the store list and the summed deals as two independent fields, each with its own effect
 * and setter. An empty answer becomes `[]` or `{}`, so readers find no null, though the single
 * sums in `stat` may be undefined.
 */
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { newest } from 'app/state/newest';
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
  getStoreList: newest(
    async () => (await getStoreList()) ?? [],
    (list) => dispatch(base.setStoreList(list)),
  ),
  getStoreStat: newest(getAllStat, (stat) => dispatch(base.setStoreStat(stat ?? {}))),
});
