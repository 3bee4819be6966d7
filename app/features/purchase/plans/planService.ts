import { agent } from 'framework/core/agent';
import { withLists } from 'framework/core/lists';
import { bodyOf, type Page, path, recordOf } from 'framework/core/request';
import type {
  MonthlyPlan,
  MonthlyPlanItem,
  PlanChangeEntry,
  PlanChangeRecord,
  PlanWithItems,
  PlanYear,
  ProductTeam,
} from './planTypes';

const CHANGES = '/api/misc_trade_center/mobile/dealer/change_log';

interface PlanMonthQuery {
  purchaserId: number;
  /** "YYYY-MM" */
  planYearTime: string;
}

const readPlan = (plan: MonthlyPlan) => withLists(plan, 'productTeamIds');

const readPlanWithItems = (found: PlanWithItems): PlanWithItems => ({
  ...withLists(found, 'dravellPurchasePlanItemVoList'),
  dravellPurchasePlanVo: readPlan(found.dravellPurchasePlanVo),
});

/** Reads plans. `base` is where a tenant keeps them, `forOrders` where it offers them to orders. */
export function planReads(base: string, forOrders: string) {
  /** The plans of a year. */
  const getPlanListByYear = async ({ dealerId, year }: { dealerId: number; year: number | string }) =>
    (await bodyOf<PlanYear | null>(agent.get(`${base}/${path`${dealerId}`}/view_by_year`).query({ year }))) ??
    {};

  /** The plan's lines. */
  const getPlanItemByPurchaseId = async (id: number) =>
    (await bodyOf<MonthlyPlanItem[] | null>(agent.get(`${base}/view_item`).query({ id }))) ?? [];

  return {
    getPlanListByYear,
    getPlanItemByPurchaseId,

    getMonthlyPlanDetail: async (id: number) =>
      readPlanWithItems(
        await recordOf<PlanWithItems>(agent.get(`${base}/view_plan_with_item_list`).query({ id })),
      ),

    /** The product groups that the dealer's contracts cover in a month. */
    getPlanProductTeam: async (query: PlanMonthQuery) =>
      (await bodyOf<ProductTeam[] | null>(
        agent.get(`${base}/get_product_team/from/contract`).query(query),
      )) ?? [],

    /** The plans that a dealer may order under now, with their lines. */
    getPlanItemForOrder: async (purchaserId: number) =>
      (
        (await bodyOf<PlanWithItems[] | null>(
          agent.get(forOrders).query({ callResultType: 'list', purchaserId }),
        )) ?? []
      )
        .filter(({ dravellPurchasePlanVo }) => dravellPurchasePlanVo)
        .map(readPlanWithItems),

    /** The changes of a month's plans. */
    getLogs: async (query: PlanMonthQuery) =>
      (await bodyOf<Page<PlanChangeEntry> | null>(agent.get(`${CHANGES}/view_page_by_yeartime`).query(query)))
        ?.data ?? [],
  };
}

export const getChangeLogDetail = async (id: number | string) =>
  withLists(
    await recordOf<PlanChangeRecord>(agent.get(`${CHANGES}/view_details`).query({ id })),
    'fromItemVos',
    'toItemVos',
  );
