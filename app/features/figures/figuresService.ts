import type { Sales } from 'app/features/home/storeService';
import { agent } from 'framework/core/agent';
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

export const getSalesTrend = (query: PeriodQuery) =>
  bodyOf<SalesTrendSeries[]>(agent.get(`${SALES}/list`).query(query));

export const getItemSales = (query: PeriodQuery & { productTeamId?: number; categoryId?: number }) =>
  bodyOf<Sales[]>(agent.get(`${SALES}/item`).query(query));

/** This month's, in all the user's stores. */
export const getSalesOfCategory = (categoryId: number | string) =>
  bodyOf<Sales[]>(agent.get(`${SALES}/itemDetail`).query({ categoryId }));
