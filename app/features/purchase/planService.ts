import { agent } from 'framework/core/agent';
import { bodyOf, type Page, path } from 'framework/core/request';
import type {
  MonthlyPlanItem,
  PlanChangeEntry,
  PlanChangeRecord,
  PlanWithItems,
  PlanYear,
  ProductTeam,
} from './planTypes';

const CHANGES = '/api/misc_trade_center/mobile/dealer/change_log';

export interface PlanMonthQuery {
  purchaserId: number;
  /** "YYYY-MM" */
  planYearTime: string;
}

/** Reads plans. `base` is where a tenant keeps them, `forOrders` where it offers them to orders. */
export const planReads = (base: string, forOrders: string) => ({
  /** The plans of a year. */
  getPlanListByYear: async ({ dealerId, year }: { dealerId: number; year: number }) =>
    (await bodyOf<PlanYear | null>(agent.get(`${base}/${path`${dealerId}`}/view_by_year`).query({ year }))) ??
    {},

  getMonthlyPlanDetail: (id: number) =>
    bodyOf<PlanWithItems>(agent.get(`${base}/view_plan_with_item_list`).query({ id })),

  /** The plan's lines. */
  getPlanItemByPurchaseId: async (id: number) =>
    (await bodyOf<MonthlyPlanItem[] | null>(agent.get(`${base}/view_item`).query({ id }))) ?? [],

  /** The product groups that the dealer's contracts cover in a month. */
  getPlanProductTeam: async (query: PlanMonthQuery) =>
    (await bodyOf<ProductTeam[] | null>(agent.get(`${base}/get_product_team/from/contract`).query(query))) ??
    [],

  /** The plans that a dealer may order under now, with their lines. */
  getPlanItemForOrder: async (purchaserId: number) =>
    (await bodyOf<PlanWithItems[] | null>(
      agent.get(forOrders).query({ callResultType: 'list', purchaserId }),
    )) ?? [],

  /** The changes of a month's plans. */
  getLogs: async (query: PlanMonthQuery) =>
    (await bodyOf<Page<PlanChangeEntry> | null>(agent.get(`${CHANGES}/view_page_by_yeartime`).query(query)))
      ?.data ?? [],
});

export const getChangeLogDetail = (id: number | string) =>
  bodyOf<PlanChangeRecord>(agent.get(`${CHANGES}/view_details`).query({ id }));
