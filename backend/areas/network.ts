/*
 * Answers a dealer's questions about its stores and the people who work there, as paged lists and
 * as detailed files. Stores where people sign in are first brought into the shape of the seeded
 * network, so both kinds pass through the same filters and rows. Each handler checks a permission,
 * then storesOf limits the stores to those the user may see, and membersOf limits people to jobs
 * in them. Some details are computed from the store's id, so they stay the same from one request
 * to the next.
 */
import type { DealerStore, StoreFile } from 'app/features/network/networkStoreService';
import type { StoreMember, StoreMemberFile } from 'app/features/network/storeMemberService';
import dayjs from 'dayjs';
import { type Api, data, refused, type User } from '../api';
import { holds, isOneOf, isWithin, page, uncountedPage } from '../rows';
import { categoriesOf } from '../seed/dealerFiles';
import { dictionaries } from '../seed/dictionaries';
import { type NetworkStore, networkPeople, networkStores } from '../seed/network';
import { roleCodes } from '../seed/people';
import { storeCode } from '../seed/shops';
import type { State } from '../state';
import { needPermission, seesStore } from './companies';
import { dealerNamed } from './dealers';

/**
 * Codes are compared as text, so 2 and '2' find the same entry; an unknown dictionary or code
 * gives an empty name.
 */
const nameIn = (dictionary: string, code: unknown) =>
  dictionaries[dictionary]?.find(({ value }) => value === String(code))?.name ?? '';

/** The stores where people sign in, as the rest of the network is kept. */
const openedStores = (state: State): NetworkStore[] =>
  state.stores.map(({ dealerId, storeBasicDto: store }) => ({
    id: store.id ?? 0,
    name: store.name ?? '',
    dealerId,
    companyId: dealerId,
    city: store.city ?? '',
    region: store.region ?? '',
    street: store.addressDetail ?? '',
    type: Number(store.type),
    channelType: store.channelType ?? 1,
    level: store.level ?? 1,
    status: store.status ?? 1,
    createdAt: '2017-05-20',
  }));

export const allStores = (state: State) => [...openedStores(state), ...networkStores];
/**
 * Reads and searches should start here and not from allStores, which isn't limited to what the
 * user may see.
 */
const storesOf = (state: State, user: User) =>
  allStores(state).filter(({ dealerId, id }) => seesStore(user, dealerId, id));

/**
 * The brackets are needed because a negative number can't stand as a plain key.
 */
const statusNames: Record<number, string> = {
  [-1]: '已驳回',
  1: '建设中',
  2: '营业中',
  3: '已关闭',
  4: '重装中',
};
/** What was built is authorized, and reviewed every year; what is being built waits for both. */
const isBuilt = ({ status }: NetworkStore) => status === 2 || status === 4;
/**
 * Gives 1 for a built store, 2 for one under construction (status 1), and 0 for the rest, such as
 * a closed or rejected one.
 */
const authorization = (store: NetworkStore) => (isBuilt(store) ? 1 : store.status === 1 ? 2 : 0);
/**
 * Built stores whose id divides by 5 get 2 and the others 1: store 10 has 2, store 11 has 1. A
 * store that isn't built has -1.
 */
const review = (store: NetworkStore) => (isBuilt(store) ? (store.id % 5 ? 1 : 2) : -1);

/**
 * The province is shown only with a city, and empty parts are dropped so that no double spaces
 * appear.
 */
const addressOf = ({ city, region, street }: NetworkStore) =>
  [city && '浙江省', city, region, street].filter(Boolean).join(' ');

const roleNames = { shopower: '店长', admin: '管理员', clerk: '店员' };

/** Who works in the stores of the open account, without what they do in others. */
function membersOf(state: State, user: User) {
  // Fetched once, ahead of the loop over people, since the stores are the same for everybody.
  const stores = storesOf(state, user);
  return [...state.users, ...networkPeople]
    .map((person) => ({
      person,
      jobs: person.jobs.flatMap((job) => {
        // A job in a store that the user can't see becomes an empty list and vanishes in flatMap;
        // the others carry their store along. Somebody who works in two stores, one of them
        // visible, keeps one job, and somebody with none left is filtered out below.
        const store = stores.find(({ id }) => id === job.storeId);
        return store ? [{ ...job, store }] : [];
      }),
    }))
    .filter(({ jobs }) => jobs.length > 0);
}
type Member = ReturnType<typeof membersOf>[number];

/** Codes are texts: a 0 would be none. */
const codeText = (code: number | string | undefined) => (code === undefined ? undefined : String(code));

/**
 * The store columns and the joining date come from the first visible job, while the roles are
 * gathered from all visible jobs without repeats. A person counts as frozen only if every one of
 * those jobs is: one frozen and one active job still read as normal.
 */
function memberRow({ person, jobs }: Member): StoreMember {
  const [job] = jobs;
  return {
    id: person.userId,
    name: person.realName,
    gender: codeText(person.profile.gender),
    mobile: person.phone,
    types: [...new Set(jobs.map(({ role }) => roleNames[role]))],
    storeName: job?.store.name,
    storeCode: job && storeCode(job.store.id),
    storeType: nameIn('STORE_TYPE', job?.store.type),
    createdAt: job?.joinDate,
    statusDesc: jobs.every(({ isFrozen }) => isFrozen) ? '已冻结' : '正常',
  };
}

/**
 * The copies of the identity card are kept as JSON text, and an empty one is parsed from 'null' so
 * that it becomes null instead of throwing. Jobs are grouped by role: a clerk in two stores gets
 * one entry that lists both.
 */
function memberFile({ person, jobs }: Member): StoreMemberFile {
  const { profile } = person;
  return {
    name: person.realName,
    gender: codeText(profile.gender),
    mobile: person.phone,
    idNumber: profile.idNumber,
    birthday: profile.birthday,
    province: profile.province,
    city: profile.city,
    region: profile.region,
    address: profile.address,
    idCopyFront: JSON.parse(profile.idCopyFront || 'null'),
    idCopyBack: JSON.parse(profile.idCopyBack || 'null'),
    emergencyContct: profile.emergencyContact,
    emergencyContctMobile: profile.emergencyContactMobile,
    emergencyContctType: profile.emergencyContactType,
    roleWithStoreInfos: [...new Set(jobs.map(({ role }) => role))].map((role) => ({
      memberTypeCode: roleCodes[role],
      stores: jobs.filter((job) => job.role === role).map(({ store }) => ({ storeName: store.name })),
    })),
  };
}

/**
 * Store and role must match in the same job, so the keeper of one store who is a clerk in another
 * isn't taken for the keeper of both. The first match wins, and without one the result is
 * undefined.
 */
const keeperOf = ({ id }: NetworkStore, members: Member[]) =>
  members.find(({ jobs }) => jobs.some(({ store, role }) => store.id === id && role === 'shopower'))?.person;

/**
 * `members` should come from membersOf for the same user; a keeper missing from it is left out of
 * the row.
 */
function storeRow(store: NetworkStore, members: Member[]): DealerStore {
  const keeper = keeperOf(store, members);
  return {
    id: store.id,
    name: store.name,
    code: storeCode(store.id),
    statusName: statusNames[store.status],
    storeKeeperDto: keeper && { name: keeper.realName, mobile: keeper.phone },
    fullAddress: addressOf(store),
    companyName: dealerNamed(store.companyId),
    createdAt: store.createdAt,
  };
}

function storeFile(store: NetworkStore, members: Member[]): StoreFile {
  const { id, name, status, level, city, region, street, createdAt } = store;
  const keeper = keeperOf(store, members);
  // Varies the figures by id. For store 13 the remainder is 4, so front is 22 and fee is 26,000;
  // the areas 22 and 16 make 38, and the total is 38 × 300 + 26,000 + 4,800 = 42,200.
  const [front, fee] = [18 + (id % 9), 20_000 + (id % 9) * 1500];
  return {
    storeBasicDto: {
      orgName: '浙江分公司 零售部',
      companyName: dealerNamed(store.companyId),
      name,
      code: storeCode(store.id),
      originCode: `OA${id}`,
      keyAccountChannel: String(1 + (id % 4)),
      status,
      authorizeStatus: authorization(store),
      authorizeAt: isBuilt(store) ? dayjs(createdAt).add(40, 'day').format('YYYY-MM-DD') : null,
      yearApproveStatus: review(store),
      level,
      category: categoriesOf(id).map((one) => ({
        categoryId: one.id,
        categoryName: one.name,
        areaName: '浙江省',
      })),
      province: city && '浙江省',
      city,
      region,
      address: street,
      storeAuditInfo: isBuilt(store)
        ? {
            storeArea1: front,
            storeArea2: front - 6,
            storeSubsidyStandard: 300,
            decorationSubsidyAmount: fee,
            accessoriesReimbursementAmount: 4800,
            totalWriteOffFee: (2 * front - 6) * 300 + fee + 4800,
          }
        : null,
    },
    storeDetailDto: {
      storeArea: 80 + (id % 12) * 10,
      marketHierarchy: String(1 + (id % 4)),
      storeFrontType: String(1 + (id % 3)),
      positionType: isBuilt(store) ? 1 : 0,
      decorateMap: { feature: String(1 + (id % 3)), name: '龚志华', phone: '13858100516' },
      storeApplierDto: keeper && {
        applierName: keeper.realName,
        extraMap: {
          gender: codeText(keeper.profile.gender),
          phone: keeper.phone,
          email: `md${id}@korlo.example`,
        },
      },
      extraMap: { sideBrandName: ['欧瑞卫浴', '百合木门', '金阳瓷砖'][id % 3] },
    },
  };
}

/** What a dealer can read about its network: sub-dealers, stores and their people, its own accounts. */
export function addNetwork(api: Api) {
  api.get('/api/dealer_admin/store/paging', ({ state, user, query }) => {
    needPermission(user, 'store-list');
    const isMeant = (store: NetworkStore) =>
      holds(store.name, query.nameFuzzy) &&
      holds(store.name, query.name) &&
      holds(storeCode(store.id), query.storeCode) &&
      holds(dealerNamed(store.companyId), query.dealerName) &&
      isOneOf(query.type, store.type) &&
      isOneOf(query.channelType, store.channelType) &&
      isOneOf(query.status, store.status) &&
      isOneOf(query.authorizeStatus, authorization(store)) &&
      isOneOf(query.yearApproveStatus, review(store)) &&
      isOneOf(query.businessCategoryList, ...categoriesOf(store.id).map(({ id }) => id)) &&
      isWithin(store.createdAt, query.createStartAt, query.createEndAt);
    // Gathered once for the whole page; inside storeRow it would be worked out again for each
    // store.
    const members = membersOf(state, user);
    return data(page(storesOf(state, user).filter(isMeant), query, (store) => storeRow(store, members)));
  });

  api.get('/api/dealer_admin/store/rebuild/log', ({ state, user, query }) => {
    needPermission(user, 'store-list');
    // Searching only the visible stores gives a store of another dealer the same refusal as one
    // that doesn't exist.
    const store = storesOf(state, user).find(({ id }) => String(id) === query.storeId);
    if (!store) throw refused('没有找到该门店');
    // The file is sent as a list with a single entry.
    return data([storeFile(store, membersOf(state, user))]);
  });

  api.get('/api/admin/dealer/store_member/paging', ({ state, user, query }) => {
    needPermission(user, 'store-member-list');
    // The conditions on store and role sit in one `some`, so a single job has to meet them
    // together. A clerk in store A who keeps store B isn't found by asking for the keeper of A.
    const isMeant = ({ person, jobs }: Member) =>
      holds(person.phone, query.mobile) &&
      holds(person.realName, query.fuzzyMemberName) &&
      jobs.some(
        ({ store, role }) =>
          holds(store.name, query.fuzzyStoreName) &&
          holds(storeCode(store.id), query.storeCode) &&
          isOneOf(query.type, store.type) &&
          isOneOf(query.types, roleCodes[role]),
      );
    return data(uncountedPage(membersOf(state, user).filter(isMeant), query, memberRow));
  });

  api.get('/api/admin/dealer/store_member/:id', ({ state, user, params }) => {
    needPermission(user, 'store-member-list');
    // The id from the path is text, hence the conversion. People without a job in a visible store
    // aren't in the list and end in the refusal below.
    const member = membersOf(state, user).find(({ person }) => String(person.userId) === params.id);
    if (!member) throw refused('没有找到该店员');
    return data(memberFile(member));
  });
}
