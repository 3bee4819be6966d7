import type { StoreRole } from 'app/features/user/userService';
import { agent } from 'framework/core/agent';
import { withLists } from 'framework/core/lists';
import { agreed, bodyOf, path, replyOf } from 'framework/core/request';

const ORDERS = '/api/parvenza/mobile/order';

export type StoreId = number | string;

/** A row of the store list, with the store's deals in yuan. */
export interface StoreListRow {
  id: number;
  name: string;
  /** A value of the dictionary "STORE_CHANNEL_TYPE". */
  type: number | string;
  dailyCount: number;
  monthlyCount: number;
}

/** The deals of all the user's stores together, in yuan. */
export interface StoreStatSum {
  dailyCount: number;
  monthlyCount: number;
  groups: { id: number; name: string; dailyCount: number; monthlyCount: number }[];
}

/** One store's deals in yuan. */
export interface StoreStat {
  dailyCount: number;
  monthlyCount: number;
  thisYearCount: number;
  lastMonthCount: number;
}

export interface StoreAddress {
  province: string;
  city: string;
  region: string;
  provinceId: number | string;
  cityId: number | string;
  regionId: number | string;
  /** The region's names joined with blanks; empty for a store whose address was never set. */
  addressInfo: string;
  addressDetail: string;
  adCode: string;
  latitude: number | string;
  longitude: number | string;
}

export interface StoreBasic extends StoreAddress {
  id: number;
  name: string;
  /** 2: the store is open; in every other status it takes no orders. */
  status: number;
  type: number | string;
  /** 2: a store of a chain, whose orders carry the chain's own numbers. */
  channelType: number;
  level: number;
  /** Ids of the goods categories it sells, as the goods calls take them. */
  businessCategory: string;
  /** 1: install requests say what service is wanted. */
  deliveryInstall: number;
}

export interface StoreDetailRecord {
  /** Empty while no store has been entered. */
  storeBasicDto: Partial<StoreBasic>;
  storeDetailDto?: object;
  memberAccountInfos?: { name: string; mobile: string }[];
  /** 1: goods are shown with their stock. */
  isShowOnApp?: number;
  /** 1: order lines name the warehouse that they are delivered from. */
  selectWarehouseOnApp?: number;
  coopType?: number | string;
}

/** Makes the store the user's current one; yields what the user is there. */
export async function changeStore(id: StoreId): Promise<StoreRole> {
  const role = await replyOf<unknown>(agent.put(path`/api/admin/mobile/user/${id}/change`));
  return typeof role === 'string' ? (role as StoreRole) : '';
}

export const getStoreList = () => bodyOf<StoreListRow[]>(agent.get(`${ORDERS}/aggregation/group`));

export const getAllStat = () => bodyOf<StoreStatSum>(agent.get(`${ORDERS}/aggregation/sum`));

export const getStoreStat = (storeId: StoreId) =>
  bodyOf<StoreStat[]>(agent.get(`${ORDERS}/aggregation/group`).query({ storeId }));

/** A store that the backend says nothing of has an empty record. */
export async function getStoreDetail(id: StoreId): Promise<StoreDetailRecord> {
  const store = await bodyOf<Partial<StoreDetailRecord> | null>(
    agent.get(path`/api/admin/mobile/store/${id}/detail`),
  );
  return { ...withLists(store ?? {}, 'memberAccountInfos'), storeBasicDto: store?.storeBasicDto ?? {} };
}

export const updateStoreAddress = (id: StoreId, address: Partial<StoreAddress>) =>
  agreed(agent.post(path`/api/admin/store/${id}/address`).send(address));

export interface CampaignQuery {
  storeType?: number | string;
  storeId?: StoreId;
  /** 3: those that are running. */
  status?: number;
}

/** The campaigns that are meant for a store. */
export const getCampaigns = <Campaign>(query: CampaignQuery) =>
  bodyOf<Campaign[] | null>(agent.get('/api/vorn/dms/store/acts').query(query));

/** What a goods category, or one article, brought: in pieces and yuan. */
export interface Sales {
  id: number;
  name: string;
  times: number;
  monthlyCount: number;
}

/** By goods category. Without a query: this month, in all the user's stores. */
export const getCategorySales = (query: object = {}) =>
  bodyOf<Sales[]>(agent.get(`${ORDERS}/aggregation/group/category`).query(query));
