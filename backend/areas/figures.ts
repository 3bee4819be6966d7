/*
 * Computes sales figures from the orders at the moment they are asked for. Each request settles
 * which stores and which span of time it covers, keeps the orders that count as deals, and adds up
 * their fees. Totals use the fee of the whole order, while figures by product group, category or
 * article first split orders into sales of single articles. Amounts are in yuan except in the
 * trend, which counts in units of 10,000.
 */
import type { RetailOrder } from 'app/features/order/orderTypes';
import dayjs, { type Dayjs } from 'dayjs';
import { sum } from 'framework/core/decimal';
import { type Api, data, type User } from '../api';
import { now } from '../clock';
import { categories, goodsById } from '../seed/catalogue';
import type { State } from '../state';
import { productGroups } from './companies';
import { comboOf } from './orderRules';
import { storeFor, storesOf } from './stores';

const ORDERS = '/api/parvenza/mobile/order/aggregation';

type Category = Pick<(typeof categories)[number], 'id' | 'name' | 'group'>;

/** Gifts that the customer pays something for. */
const GIFTS: Category = { id: 90, name: '赠品', group: 1 };

interface Sale {
  itemId: number;
  /**
   * Missing when the article or its category isn't known. Such a sale is in no product group and
   * no category row, but the order's fee still counts in the totals.
   */
  category?: Category;
  fee: number;
  pieces: number;
}

/** What an order brought, by article; a combo's goods at their share of its price. */
const salesOf = ({ items = [], gift = [], acts = [] }: RetailOrder): Sale[] =>
  [
    ...[...items, ...gift.filter(({ fee }) => fee)].map(({ itemId, fee = 0, quantity }) => ({
      itemId,
      fee,
      pieces: quantity,
    })),
    ...acts.flatMap((act) => {
      // The price of an article in a combo is its share of one combo: 199.5 with 2 combos brings
      // 399. A combo that can't be resolved brings nothing. Gifts without a fee were left out
      // above, so their pieces aren't counted either.
      const { comboCount = 0, actItems = [] } = comboOf(act) ?? {};
      return actItems.map(({ itemId = 0, retailPrice }) => ({
        itemId,
        fee: Number(retailPrice) * comboCount,
        pieces: comboCount,
      }));
    }),
  ].map((sale) => ({
    ...sale,
    category: [...categories, GIFTS].find(({ id }) => id === goodsById.get(sale.itemId)?.categoryId),
  }));

const total = (amounts: number[]) => sum(amounts).round(2).toNumber();
/**
 * In units of 10,000 yuan with two decimals: 12,345 becomes 1.23.
 */
const wan = (amounts: number[]) => sum(amounts).div(10_000).round(2).toNumber();
const feesOf = (rows: { fee: number }[]) => rows.map(({ fee }) => fee);

/** Deals are counted on the day they were made; cancelled and closed orders are none. */
export const dealsOf = (state: State, stores: State['stores']) => {
  const ids = stores.map(({ storeBasicDto }) => storeBasicDto.id);
  return state.orders.filter(
    ({ storeId, status, isClosed }) => ids.includes(storeId) && status > 0 && !isClosed,
  );
};

/**
 * A run of `count` whole days, months or years from `first`, which is the start of its unit.
 */
interface Span {
  unit: 'day' | 'month' | 'year';
  first: Dayjs;
  count: number;
}

/**
 * `ago` steps back by whole units, so `the('month', 1)` is the full previous month.
 */
const the = (unit: Span['unit'], ago = 0): Span => ({
  unit,
  first: dayjs(now()).startOf(unit).subtract(ago, unit),
  count: 1,
});
/**
 * The current unit is included: `last(3, 'month')` starts two months before this one.
 */
const last = (count: number, unit: Span['unit']): Span => ({ ...the(unit, count - 1), count });

/** The span that a query asks for; this month when it names none. */
function spanOf({ range, year }: Record<string, string>): Span {
  if (range === '1') return last(30, 'day');
  if (range === '2') return last(3, 'month');
  if (range === '3') return last(6, 'month');
  if (range !== '5') return the('month');
  const first = dayjs(`${year}-01-01`);
  // The current year ends with the current month, so in March it has 3 points; other years have
  // all 12.
  const isNow = first.isSame(now(), 'year');
  return { unit: 'month', first, count: isNow ? dayjs(now()).month() + 1 : 12 };
}

const during = (orders: RetailOrder[], { unit, first, count }: Span) =>
  orders.filter(({ tradeDate }) => {
    // The first moment of the span belongs to it and the moment after its end doesn't, so a deal
    // at midnight is counted in one day only.
    const day = dayjs(tradeDate);
    return !day.isBefore(first) && day.isBefore(first.add(count, unit));
  });

const figures = (state: State, store: State['stores'][number]) => {
  // Deals are selected once per store, then narrowed to each span.
  const deals = dealsOf(state, [store]);
  const { id, name, type } = store.storeBasicDto;
  const fees = (span: Span) => total(feesOf(during(deals, span)));
  return {
    id,
    name,
    type,
    dailyCount: fees(the('day')),
    monthlyCount: fees(the('month')),
    thisYearCount: fees(the('year')),
    lastMonthCount: fees(the('month', 1)),
  };
};

/**
 * Works on single sales, since one order can hold articles of several groups.
 */
const inGroup = (orders: RetailOrder[], group: number) =>
  feesOf(orders.flatMap(salesOf).filter(({ category }) => category?.group === group));

function sums(state: State, user: User) {
  const deals = dealsOf(state, storesOf(state, user));
  const [today, month] = [during(deals, the('day')), during(deals, the('month'))];
  const groups = productGroups.map(({ id, name }) => ({
    id,
    name,
    dailyCount: total(inGroup(today, id)),
    monthlyCount: total(inGroup(month, id)),
  }));
  // The totals come from the order fees and not from the groups, so they also include sales that
  // belong to no group.
  return { dailyCount: total(feesOf(today)), monthlyCount: total(feesOf(month)), groups };
}

/** The deals of a span day by day or month by month: all of them, and each product group that the store deals in or has sold. */
function trend(state: State, store: State['stores'][number], span: Span) {
  const { unit, first, count } = span;
  const deals = dealsOf(state, [store]);
  // Each point is a span of one unit, so the same `during` that limits the whole trend also cuts
  // it into days or months.
  const points = Array.from({ length: count }, (_, place) => first.add(place, unit)).map((start) => ({
    name: start.format(unit === 'day' ? 'YYYY-MM-DD' : 'YYYY-MM'),
    deals: during(deals, { unit, first: start, count: 1 }),
  }));
  // Takes the way of reading fees as a function, so that the total and each group build their
  // count and their points alike.
  const series = (fees: (orders: RetailOrder[]) => number[]) => ({
    count: wan(fees(during(deals, span))),
    groups: points.map(({ name, deals: own }) => ({ name, count: wan(fees(own)) })),
  });
  // The store's product groups are kept as ids joined by commas; without them, only groups with
  // sales are shown.
  const dealsIn = store.storeBasicDto.businessCategory?.split(',') ?? [];
  return [
    { name: '总额', ...series(feesOf) },
    ...productGroups
      .map(({ id, name }) => ({ id, name, ...series((orders) => inGroup(orders, id)) }))
      .filter(({ id, count }) => count || dealsIn.includes(String(id))),
  ];
}

/** The sales that a query asks for, put together by what `keyOf` names. */
function salesBy<Key extends { id: number; name: string }>(
  state: State,
  user: User,
  query: Record<string, string>,
  keyOf: (sale: Sale) => Key | undefined,
) {
  // `productTeamId` is matched against the group of the sale's category, `categoryId` against the
  // category itself. When both are given, a sale has to meet both.
  const { storeId, productTeamId, categoryId } = query;
  const stores = storeId ? [storeFor(state, user, storeId)] : storesOf(state, user);
  const rows = new Map<number, Key & { sales: Sale[] }>();
  for (const sale of during(dealsOf(state, stores), spanOf(query)).flatMap(salesOf)) {
    const key = keyOf(sale);
    const isMeant =
      (!productTeamId || String(sale.category?.group) === productTeamId) &&
      (!categoryId || String(sale.category?.id) === categoryId);
    // A sale for which `keyOf` finds nothing, such as one without a category, is skipped.
    if (!key || !isMeant) continue;
    // The first sale of a key opens its row; later ones join the same list.
    const row = rows.get(key.id) ?? { ...key, sales: [] };
    row.sales.push(sale);
    rows.set(key.id, row);
  }
  // Rows are sorted by id, not by amount. `times` counts pieces and not orders, and `monthlyCount`
  // covers the whole span asked for, which may be longer than a month.
  return [...rows.values()]
    .sort((one, other) => one.id - other.id)
    .map(({ id, name, sales }) => ({
      id,
      name,
      times: sales.reduce((pieces, sale) => pieces + sale.pieces, 0),
      monthlyCount: total(feesOf(sales)),
    }));
}

export function addFigures(api: Api) {
  api.get(`${ORDERS}/group`, ({ state, user, query }) => {
    const stores = query.storeId ? [storeFor(state, user, query.storeId)] : storesOf(state, user);
    return data(stores.map((store) => figures(state, store)));
  });
  api.get(`${ORDERS}/sum`, ({ state, user }) => data(sums(state, user)));
  // A trend is for one store, so unlike the list above it has no fallback to all the user's
  // stores.
  api.get(`${ORDERS}/group/list`, ({ state, user, query }) =>
    data(trend(state, storeFor(state, user, query.storeId), spanOf(query))),
  );
  api.get(`${ORDERS}/group/category`, ({ state, user, query }) =>
    data(salesBy(state, user, query, ({ category }) => category)),
  );
  // An article that the catalogue doesn't know keeps its row, with an empty name.
  api.get(`${ORDERS}/group/item`, ({ state, user, query }) =>
    data(
      salesBy(state, user, query, ({ itemId }) => ({
        id: itemId,
        name: goodsById.get(itemId)?.name ?? '',
      })),
    ),
  );
  // The same rows as by article, but `name` holds the model.
  api.get(`${ORDERS}/group/itemDetail`, ({ state, user, query }) =>
    data(
      salesBy(state, user, query, ({ itemId }) => ({
        id: itemId,
        name: goodsById.get(itemId)?.model ?? '',
      })),
    ),
  );
}
