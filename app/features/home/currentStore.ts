import type { StoreRole } from 'app/features/user/userService';
import { router } from 'app/router/router';
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { inTurn } from 'app/state/newest';
import { isSameId } from 'framework/core/ids';
import { keysOfRole, type StoreKey } from './storeRoleKeys';
import {
  changeStore,
  getCampaigns,
  getStoreDetail,
  getStoreStat,
  type StoreAddress,
  type StoreDetailRecord,
  type StoreId,
  type StoreStat,
  updateStoreAddress,
} from './storeService';

interface StoreDetailState {
  detail: StoreDetailRecord;
  stat: StoreStat;
  role: StoreRole;
  /** The user was taken straight into the store and has no list to go back to. */
  needSkip: boolean;
  roleKey: readonly StoreKey[];
  runningCampaigns: number;
}

/** A store, and what the user may do there. */
export type StoreAccess = Pick<StoreDetailState, 'detail' | 'role' | 'roleKey'>;

interface AddressChange {
  id: StoreId;
  data: Partial<StoreAddress>;
}

const noStat: StoreStat = { dailyCount: 0, monthlyCount: 0, thisYearCount: 0, lastMonthCount: 0 };
const initial: StoreDetailState = {
  detail: { storeBasicDto: {}, storeDetailDto: {} },
  stat: noStat,
  role: '',
  needSkip: false,
  roleKey: [],
  runningCampaigns: 0,
};

const base = defineModel('storeDetail', initial, {
  setDetail: (_state, detail: StoreDetailRecord) => ({ detail }),
  setStoreStat: (_state, stat: StoreStat) => ({ stat }),
  setRole: (_state, { role, needSkip = false }: { role: StoreRole; needSkip?: boolean }) => ({
    role,
    needSkip,
    roleKey: keysOfRole(role),
    runningCampaigns: 0,
  }),
  setRunningCampaigns: (_state, runningCampaigns: number) => ({ runningCampaigns }),
  /** The user may be in another store by now. */
  updateDetail: ({ detail }, { id, data }: AddressChange) =>
    isSameId(id, detail.storeBasicDto.id)
      ? { detail: { ...detail, storeBasicDto: { ...detail.storeBasicDto, ...data } } }
      : {},
  restore: (_state, former: StoreDetailState) => former,
  clear: () => initial,
});

const change = inTurn(async (id: StoreId) => {
  const role = await changeStore(id);
  const detail = role ? await getStoreDetail(id) : undefined;
  return { role, detail: detail?.storeBasicDto.id ? detail : undefined };
});

/** The store that the user has entered, and what the user may do there. */
export const currentStore = withEffects(base, {
  /**
   * The one way into a store. Yields the store's record; nothing when the user has no role there, or the store no
   * record, and then no store may be opened.
   */
  async enter({ id, needSkip }: { id: StoreId; needSkip?: boolean }) {
    const isHere = router.here();
    // However the step to another store ends, the user isn't in the former one any more.
    if (!isSameId(id, currentStoreId())) dispatch(base.clear());
    const { role, detail } = await change(id);
    if (detail) dispatch(base.setDetail(detail));
    dispatch(base.setRole({ role, needSkip }));
    // The lists of the former store would lead on with its records.
    router.changed(isHere);
    return detail;
  },
  /** The store of an order, for those who handle it without working there. */
  getStoreDetailForOrderManager: getStoreDetail,
  async getStoreStat(storeId: StoreId) {
    const rows = await getStoreStat(storeId);
    // The user may be in another store by now.
    if (isSameId(storeId, base.getState().detail.storeBasicDto.id))
      dispatch(base.setStoreStat({ ...noStat, ...rows?.[0] }));
    return rows;
  },
  async getRunningCampaigns() {
    const { id: storeId, type: storeType } = base.getState().detail.storeBasicDto;
    const running = await getCampaigns({ storeType, storeId, status: 3 });
    if (isSameId(storeId, base.getState().detail.storeBasicDto.id))
      dispatch(base.setRunningCampaigns(running?.length ?? 0));
  },
  /** Where a store is, as the backend holds it now; the store's record shows it from then on. */
  async getStoreAddress(id: StoreId = '') {
    const { storeBasicDto } = await getStoreDetail(id);
    dispatch(base.updateDetail({ id, data: storeBasicDto }));
    return storeBasicDto;
  },
  /** Saves the address, and shows it in the store's record once the backend has taken it. */
  async updateStoreAddress(change: AddressChange) {
    await updateStoreAddress(change.id, change.data);
    dispatch(base.updateDetail(change));
  },
});

/** The user works in no store any more, nor in one that is still being entered. */
export function leaveStore() {
  change.drop();
  dispatch(base.clear());
}

/** The user goes back to the screens of the store that he was in, whichever was being entered over them. */
export function stayInStore(former: StoreDetailState) {
  const { id } = former.detail.storeBasicDto;
  if (!id) return leaveStore();
  if (isSameId(id, currentStoreId())) return;
  dispatch(base.restore(former));
  void dispatch(currentStore.enter({ id, needSkip: former.needSkip }));
}

/** The store that was entered. */
export const currentStoreId = () => currentStore.getState().detail.storeBasicDto.id;

/** Where a store is, in one line. */
export const storeAddress = ({ province, city, region, addressDetail }: Partial<StoreAddress>) =>
  [province, city, region, addressDetail].filter(Boolean).join('') || '暂无填写';

/** Whether the user's role in the store that was entered holds the key. */
export const hasStoreKey = (key: StoreKey) => currentStore.getState().roleKey.includes(key);

const OPEN = 2;

/** Why the store takes no orders; nothing while it does. */
export const closedText = ({ storeBasicDto }: StoreDetailRecord): string | undefined =>
  Number(storeBasicDto.status) === OPEN ? undefined : '门店为非营业状态，不可进行录单操作';
