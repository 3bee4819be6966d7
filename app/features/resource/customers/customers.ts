import { defineList } from 'app/components/lists/defineList';
import type { Filter } from 'app/components/lists/filters';
import type { StoreAccess } from 'app/features/home/currentStore';
import { currentUserId } from 'app/features/user/user';
import { withEffects } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { allRows, type PageQuery } from 'framework/core/request';
import { ofStore, PAGE_SIZE } from '../book';
import { getResources, type ResourceQuery } from '../resourceService';
import type { PotentialCustomer } from '../resourceTypes';
import {
  approveCustomer,
  assignCustomers,
  type CustomerDraft,
  type CustomerQuery,
  endFollowing,
  followCustomer,
  getCustomers,
  getFollowRecords,
  isNewMobile,
  saveCustomer,
} from './customerService';
import { GIVEN_UP } from './customerStatus';

export const mayEdit = ({ followStatus, userId }: PotentialCustomer, { role }: Pick<StoreAccess, 'role'>) =>
  followStatus !== GIVEN_UP && (role === 'shopower' || isSameId(userId, currentUserId()));

/** What the list can be searched by. */
export const searchFields = [
  { value: 'name', label: '客户姓名', hint: '请输入客户姓名进行搜索' },
  { value: 'mobileLike', label: '电话/微信号', hint: '请输入电话/微信号进行搜索' },
  { value: 'communityName', label: '小区', hint: '请输入小区名称进行搜索' },
] as const;

const filters: Filter<keyof CustomerQuery>[] = [
  { kind: 'choice', key: 'userId', label: '当前员工', options: [] },
  { kind: 'range', keys: ['createdAtStart', 'createdAtEnd'], label: '当前月份' },
  ...searchFields.map(({ value, label }) => ({ kind: 'text' as const, key: value, label })),
];

const all = { text: '全部' };
const byFollowing = [
  { text: '有效', query: { followStatus: 1 } },
  { text: '跟进中', query: { followStatus: 2 } },
  { text: '无效', query: { followStatus: GIVEN_UP } },
];
const common = {
  pageSize: PAGE_SIZE,
  keyOf: ({ id }: PotentialCustomer) => id,
  // One of the search fields is sent in any case.
  fetch: (query: CustomerQuery & PageQuery) =>
    getCustomers(searchFields.some(({ value }) => query[value]) ? query : { ...query, name: '' }),
  filters,
};
/** What isn't limited is sent as an empty text. */
const ofAll = () => ({
  ...ofStore(),
  auditStatus: '' as const,
  followStatus: '' as const,
  createdAtStart: '',
  createdAtEnd: '',
});

/** The store's potential customers. */
export const customerList = defineList<PotentialCustomer, CustomerQuery>({
  ...common,
  namespace: 'potentialCustomerList',
  always: ofAll,
  tabs: [all, { text: '待审', query: { auditStatus: 0 } }, ...byFollowing],
});

/** The approved ones, of whom an order takes one. */
export const customerChoice = defineList<PotentialCustomer, CustomerQuery>({
  ...common,
  namespace: 'potentialCustomerChoice',
  always: () => ({ ...ofAll(), auditStatus: 1 }),
  tabs: [all, ...byFollowing],
});

export const customers = withEffects(
  { namespace: 'potentialCustomers' },
  {
    save: saveCustomer,
    /** Those that have a draft's number, of the clerk who looks after it. */
    async findLike({ storeId, mobile: mobileLike, userId }: CustomerDraft & { userId?: number }) {
      const query = { storeId, userId: userId ?? currentUserId(), mobileLike };
      return allRows((page) => getCustomers({ ...query, ...page }));
    },
    /** The customer as he is now, where the list still has him under his number or his name. */
    async findAgain({ customer, store }: { customer: PotentialCustomer; store: StoreAccess }) {
      const { id, name, mobile: mobileLike } = customer;
      for (const known of [{ mobileLike }, { name }]) {
        const alike = await allRows((page) => getCustomers({ ...ofStore(store), ...known, ...page }));
        const found = alike.find((one) => isSameId(one.id, id));
        if (found) return found;
      }
      return undefined;
    },
    /** Whether there is a customer with this number already. Nobody is told when that can't be found out. */
    isKnown: (mobile: string) =>
      isNewMobile(mobile).then(
        (isNew) => isNew === false,
        () => false,
      ),
    /** Resources by which a customer may have come: those that the user looks after. */
    getSources: (query: Pick<ResourceQuery, 'kind' | 'name' | 'storeId'> & { pageNo: number }) =>
      getResources({ ...query, userId: currentUserId(), pageSize: PAGE_SIZE }),
    getFollowRecords: async (id: number) => (await getFollowRecords(id)) ?? [],
    follow: ({ id, text }: { id: number; text: string }) => followCustomer(id, text),
    endFollowing: ({ id, text }: { id: number; text: string }) => endFollowing(id, text),
    approve: approveCustomer,
    assign: assignCustomers,
  },
);
