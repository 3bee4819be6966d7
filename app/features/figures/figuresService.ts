import type { Sales } from 'app/features/home/storeService';
import { agent } from 'framework/core/agent';
import { withLists } from 'framework/core/lists';
import { bodyOf } from 'framework/core/request';

const SALES = '/api/parvenza/mobile/order/aggregation/group';

/** A store and the span that its figures are of. */
export interface PeriodQuery {
  storeId?: number | string;
  /** 1: the last 30 days, 2: three months, 3: half a year, 5: the `year`. */
  range: number;
  year?: number;
}

/** The turnover point by point, in 万. */
export interface SalesTrendSeries {
  /** The product team's; the series of the whole store has none. */
  id?: number;
  name: string;
  count: number;
  groups: { name: string; count: number }[];
}

export async function getSalesTrend(query: PeriodQuery) {
  const series = await bodyOf<SalesTrendSeries[] | null>(agent.get(`${SALES}/list`).query(query));
  return (series ?? []).map((one) => withLists(one, 'groups'));
}

export const getItemSales = (query: PeriodQuery & { productTeamId?: number; categoryId?: number }) =>
  bodyOf<Sales[]>(agent.get(`${SALES}/item`).query(query));

/** This month's, in all the user's stores. */
export const getSalesOfCategory = (categoryId: number | string) =>
  bodyOf<Sales[]>(agent.get(`${SALES}/itemDetail`).query({ categoryId }));
