import { agent } from 'framework/core/agent';
import type { Amount } from 'framework/core/decimal';
import { resultOf } from 'framework/core/request';

const LEADS = '/api/parvenza/mobile/smartStore/aggregation/intentCus/total';
const SALES = '/api/lumetra/mobile/store/reports/order/source/rate';

/** How customers are won; "active" is every way but walking in. */
export type BoardChannel =
  | 'naturally'
  | 'active'
  | 'community'
  | 'designCompany'
  | 'diffIndustry'
  | 'oldCustomer'
  | 'threeWork'
  | 'thirdPartyMedia'
  | 'telephoneMarketing'
  | 'terminalIntercept'
  | 'other';

/** Potential customers have a "Total"; sales an "Amount" and "Avg" in yuan, and a "Count". A "Ratio" is in percent. */
export type BoardFigure = 'Total' | 'Amount' | 'Count' | 'Avg' | 'Ratio';

/** What a store or a clerk won in a period: in all, and by channel. */
export type BoardFigures = Partial<
  Record<`${BoardChannel}${BoardFigure}` | Uncapitalize<BoardFigure>, Amount | null>
>;

export type ClerkFigures = BoardFigures & { name: string; userId: number };

export interface BoardQuery {
  storeId?: number | string;
  /** "YYYY-MM-DD", both days included. */
  first: string;
  last: string;
}

const leadQuery = ({ storeId, first, last }: BoardQuery) => ({
  storeId,
  createdAtStart: first,
  createdAtEnd: last,
});
const salesQuery = ({ storeId, first, last }: BoardQuery) => ({
  storeId,
  createStartAt: first,
  createEndAt: last,
});
/** Asks for every clerk of the store. */
const allClerks = { userId: '' };

export const getStoreLeads = (query: BoardQuery) =>
  resultOf<BoardFigures | null>(agent.get(LEADS).query(leadQuery(query)));

export const getClerkLeads = (query: BoardQuery) =>
  resultOf<ClerkFigures[] | null>(agent.get(`${LEADS}/list`).query({ ...leadQuery(query), ...allClerks }));

export const getStoreSales = (query: BoardQuery) =>
  resultOf<BoardFigures | null>(agent.get(SALES).query(salesQuery(query)));

export const getClerkSales = (query: BoardQuery) =>
  resultOf<ClerkFigures[] | null>(agent.get(`${SALES}/list`).query({ ...salesQuery(query), ...allClerks }));
