/*
 * Counts a store's leads and sales by the channel that won the customer, for the store as a whole
 * or clerk by clerk. Customers and orders are both reduced to `Won` rows first, so the same
 * grouping serves both. The figures come out as one flat object whose keys join channel and
 * figure. Nothing here changes the state.
 */
import { decimal, sum } from 'framework/core/decimal';
import { type Api, ok, type User } from '../api';
import { isWithin } from '../rows';
import type { State } from '../state';
import { dealsOf } from './figures';
import { roleIn, storeFor } from './stores';

/** What the figures of an acquisition channel are called, by its code. */
const channels = [
  'naturally',
  'oldCustomer',
  'designCompany',
  'diffIndustry',
  'threeWork',
  'telephoneMarketing',
  'terminalIntercept',
  'thirdPartyMedia',
  'community',
];

/**
 * One lead or one sale, credited to a clerk.
 */
interface Won {
  userId: number;
  /**
   * A name from `channels`, or "other" for a code outside that list.
   */
  channel: string;
  /**
   * The order's fee; 0 for a lead, where only the count matters.
   */
  amount: number;
}

/**
 * A percentage with one decimal: 1 of 3 gives 33.3. An empty whole gives 0 instead of a division
 * by zero.
 */
const share = (part: unknown, all: unknown) =>
  decimal(all).eq(0) ? 0 : decimal(part).div(decimal(all)).times(100).round(1).toNumber();

/** Figures by channel, each named by the channel and what `figuresOf` tells; every way but walking in is "active". */
function byChannel(rows: Won[], figuresOf: (rows: Won[], all: Won[]) => Record<string, number>) {
  // Each row falls into exactly one of these groups.
  const groups = [...channels, 'other'].map((name) => ({
    name,
    rows: rows.filter(({ channel }) => channel === name),
  }));
  // Overlaps the groups above, "other" included, so "naturally" and "active" together make up all
  // rows.
  groups.push({ name: 'active', rows: rows.filter(({ channel }) => channel !== 'naturally') });
  // Joins the names into keys such as communityTotal or activeRatio.
  return Object.fromEntries(
    groups.flatMap(({ name, rows: own }) =>
      Object.entries(figuresOf(own, rows)).map(([figure, value]) => [`${name}${figure}`, value]),
    ),
  );
}

/**
 * With 4 leads, 1 of them from the community, communityTotal is 1 and communityRatio 25.
 */
const leadFigures = (rows: Won[]) => ({
  total: rows.length,
  ...byChannel(rows, (own, all) => ({ Total: own.length, Ratio: share(own.length, all.length) })),
});

const amountOf = (rows: Won[]) => sum(rows.map(({ amount }) => amount)).toNumber();
/**
 * Rounded to cents: 100 over 3 orders gives 33.33, and no orders give 0.
 */
const averageOf = (rows: Won[]) =>
  rows.length ? decimal(amountOf(rows)).div(rows.length).round(2).toNumber() : 0;
/**
 * The ratio here is the share of the money, not of the count: one order of 300 in a total of 1200
 * gives 25.
 */
const salesFigures = (rows: Won[]) => ({
  amount: amountOf(rows),
  count: rows.length,
  avg: averageOf(rows),
  ...byChannel(rows, (own, all) => ({
    Amount: amountOf(own),
    Count: own.length,
    Avg: averageOf(own),
    Ratio: share(amountOf(own), amountOf(all)),
  })),
});

/**
 * The stored code is a position in `channels`, so 1 reads as oldCustomer. Reordering that list
 * would relabel the records.
 */
const leadsOf = ({ resourceBook }: State, query: Record<string, string>): Won[] =>
  resourceBook.customers
    .filter(({ storeId }) => String(storeId) === query.storeId)
    .filter(({ createdAt }) => isWithin(createdAt, query.createdAtStart, query.createdAtEnd))
    .map(({ userId, channel }) => ({ userId, channel: channels[channel] ?? 'other', amount: 0 }));

/** An order counts for the channel by which its customer was won; somebody unknown walked in. */
const salesOf = (state: State, user: User, query: Record<string, string>): Won[] =>
  dealsOf(state, [storeFor(state, user, query.storeId)])
    .filter(({ tradeDate }) => isWithin(tradeDate, query.createStartAt, query.createEndAt))
    .map(({ clerkId, intentCustomerId, fee }) => {
      // The id on the order may be text or a number, hence the comparison as text.
      const won = state.resourceBook.customers.find(({ id }) => String(id) === String(intentCustomerId));
      // Without a known customer the code falls back to 0, "naturally"; a known customer with an
      // unlisted code counts as "other".
      return { userId: clerkId, channel: channels[won?.channel ?? 0] ?? 'other', amount: fee };
    });

/** The figures of each clerk; a clerk sees none but the own ones. */
function perClerk(
  { users }: State,
  user: User,
  { storeId, userId }: Record<string, string>,
  rows: Won[],
  figuresOf: (rows: Won[]) => object,
) {
  // For a clerk, the userId in the query is overridden by the own one.
  const asked = roleIn(user, storeId) === 'clerk' ? String(user.userId) : userId;
  // Clerks without rows are listed too, with zeros. Each gets only the own rows, so the ratios are
  // shares of that clerk's total, not of the store's.
  return users
    .filter(({ jobs }) => jobs.some((job) => String(job.storeId) === storeId))
    .filter((clerk) => !asked || String(clerk.userId) === asked)
    .map((clerk) => ({
      name: clerk.realName,
      userId: clerk.userId,
      ...figuresOf(rows.filter((row) => row.userId === clerk.userId)),
    }));
}

export function addResourceBoard(api: Api) {
  const leads = '/api/parvenza/mobile/smartStore/aggregation/intentCus/total';
  const sales = '/api/lumetra/mobile/store/reports/order/source/rate';

  api.get(leads, ({ state, user, query }) => {
    // Needed here because `leadsOf` checks no rights; `salesOf` calls `storeFor` itself.
    storeFor(state, user, query.storeId);
    return ok(leadFigures(leadsOf(state, query)));
  });
  api.get(`${leads}/list`, ({ state, user, query }) => {
    storeFor(state, user, query.storeId);
    return ok(perClerk(state, user, query, leadsOf(state, query), leadFigures));
  });
  api.get(sales, ({ state, user, query }) => ok(salesFigures(salesOf(state, user, query))));
  api.get(`${sales}/list`, ({ state, user, query }) =>
    ok(perClerk(state, user, query, salesOf(state, user, query), salesFigures)),
  );
}
