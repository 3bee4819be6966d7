import type { StoreAddress } from 'app/features/home/storeService';
import type { RetailOrder } from 'app/features/order/orderTypes';
import dayjs, { type Dayjs } from 'dayjs';
import { sum } from 'framework/core/decimal';
import { type Api, data, PlainText, Stop, type User } from '../api';
import { now } from '../clock';
import { categories, goodsById } from '../seed/catalogue';
import type { State } from '../state';
import { hasPermission, productGroups } from './companies';
import { comboOf } from './orderRules';
import { jobsOf } from './users';

const ORDERS = '/api/parvenza/mobile/order/aggregation';

/** Who may do what in a store. */
const rights = {
  order_create: ['shopower', 'clerk'],
  order_edit: ['shopower', 'clerk'],
  order_cancel: ['shopower'],
  store_address: ['shopower'],
  staff_list: ['shopower', 'admin'],
  staff_edit: ['shopower'],
  campaign_list: ['shopower', 'clerk'],
};

export const roleIn = (user: User, storeId: unknown) =>
  jobsOf(user).find((job) => String(job.storeId) === String(storeId))?.role ?? '';

/** The store, for those who work there; with `right` only for those whose role has it. */
export function storeFor(state: State, user: User, storeId: unknown, right?: keyof typeof rights) {
  const role = roleIn(user, storeId);
  const store = state.stores.find(({ storeBasicDto }) => String(storeBasicDto.id) === String(storeId));
  if (!store || !role) throw new Stop(403, { message: '您不是该门店的成员' });
  if (right && !rights[right].includes(role)) throw new Stop(403, { message: '您没有该操作的权限' });
  return store;
}

/** The store, for those who work there and for the dealer's people who handle its orders. */
export function storeInView(state: State, user: User, storeId: unknown) {
  const store = state.stores.find(({ storeBasicDto }) => String(storeBasicDto.id) === String(storeId));
  const isDealers = store?.dealerId === user.companyId && hasPermission(user, 'store-order-list');
  return store && isDealers ? store : storeFor(state, user, storeId);
}

const storesOf = (state: State, user: User) =>
  state.stores.filter(({ storeBasicDto }) => roleIn(user, storeBasicDto.id));

interface Sale {
  categoryId: number;
  fee: number;
  pieces: number;
}

/** What an order brought, by goods category. */
const salesOf = ({ items = [], acts = [] }: RetailOrder): Sale[] => [
  ...items.map(({ itemId, fee = 0, quantity }) => ({
    categoryId: goodsById.get(itemId)?.categoryId ?? 0,
    fee,
    pieces: quantity,
  })),
  ...acts.flatMap((act) => {
    const { comboCount = 0, actItems = [] } = comboOf(act) ?? {};
    return actItems.map(({ itemId = 0, retailPrice }) => ({
      categoryId: goodsById.get(itemId)?.categoryId ?? 0,
      fee: Number(retailPrice) * comboCount,
      pieces: comboCount,
    }));
  }),
];

const total = (amounts: number[]) => sum(amounts).round(2).toNumber();
const since = (orders: RetailOrder[], unit: 'day' | 'month' | 'year', moment: Dayjs = dayjs(now())) =>
  orders.filter(({ tradeDate }) => dayjs(tradeDate).isSame(moment, unit));
const feesOf = (orders: RetailOrder[]) => total(orders.map(({ fee }) => fee));

/** Deals are counted on the day they were made; cancelled and closed orders are none. */
const dealsOf = (state: State, stores: State['stores']) => {
  const ids = stores.map(({ storeBasicDto }) => storeBasicDto.id);
  return state.orders.filter(
    ({ storeId, status, isClosed }) => ids.includes(storeId) && status > 0 && !isClosed,
  );
};

const figures = (state: State, store: State['stores'][number]) => {
  const deals = dealsOf(state, [store]);
  const { id, name, type } = store.storeBasicDto;
  return {
    id,
    name,
    type,
    dailyCount: feesOf(since(deals, 'day')),
    monthlyCount: feesOf(since(deals, 'month')),
    thisYearCount: feesOf(since(deals, 'year')),
    lastMonthCount: feesOf(since(deals, 'month', dayjs(now()).subtract(1, 'month'))),
  };
};

function sums(state: State, user: User) {
  const deals = dealsOf(state, storesOf(state, user));
  const [today, month] = [since(deals, 'day'), since(deals, 'month')];
  const inGroup = (group: number, orders: RetailOrder[]) =>
    total(
      orders
        .flatMap(salesOf)
        .filter((sale) => categories.some(({ id, group: its }) => id === sale.categoryId && its === group))
        .map(({ fee }) => fee),
    );
  const groups = productGroups.map(({ id, name }) => ({
    id,
    name,
    dailyCount: inGroup(id, today),
    monthlyCount: inGroup(id, month),
  }));
  return { dailyCount: feesOf(today), monthlyCount: feesOf(month), groups };
}

function categorySales(state: State, user: User, storeId?: string) {
  const stores = storeId ? [storeFor(state, user, storeId)] : storesOf(state, user);
  const sales = since(dealsOf(state, stores), 'month').flatMap(salesOf);
  return categories
    .map(({ id, name }) => {
      const own = sales.filter(({ categoryId }) => categoryId === id);
      return {
        id,
        name,
        times: own.reduce((pieces, sale) => pieces + sale.pieces, 0),
        monthlyCount: total(own.map(({ fee }) => fee)),
      };
    })
    .filter(({ times }) => times > 0);
}

export function addStores(api: Api) {
  api.put('/api/admin/mobile/user/:id/change', ({ user, params }) => new PlainText(roleIn(user, params.id)));

  api.get('/api/admin/mobile/store/:id/detail', ({ state, user, params }) => {
    const { dealerId: _, ...store } = storeInView(state, user, params.id);
    return data(store);
  });

  api.post<Partial<StoreAddress>>('/api/admin/store/:id/address', ({ state, user, params, body }) => {
    Object.assign(storeFor(state, user, params.id, 'store_address').storeBasicDto, body, {
      id: Number(params.id),
    });
    return data(true);
  });

  api.get(`${ORDERS}/group`, ({ state, user, query }) => {
    const stores = query.storeId ? [storeFor(state, user, query.storeId)] : storesOf(state, user);
    return data(stores.map((store) => figures(state, store)));
  });
  api.get(`${ORDERS}/sum`, ({ state, user }) => data(sums(state, user)));
  api.get(`${ORDERS}/group/category`, ({ state, user, query }) =>
    data(categorySales(state, user, query.storeId)),
  );
}
