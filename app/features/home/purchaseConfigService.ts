import { agent } from 'framework/core/agent';
import { withLists } from 'framework/core/lists';
import { bodyOf } from 'framework/core/request';

export interface PlanDeadline {
  endDay?: number;
  endDayHour?: number;
}

/** Whole days of the month, both included. */
export interface DayRange {
  startDay: number;
  endDay: number;
}

/** What the current company may plan and buy, and until when. */
export interface PurchaseConfig {
  /** The monthly plan's deadline; empty when there is none. */
  purchasePlanDay: PlanDeadline;
  /** The backend names them after the month in which the goods are needed, not after the plan's. */
  planInRule?: { currentMonthRule?: DayRange[]; nextMonthRule?: DayRange[] };
  planOutRule?: DayRange;
  orderCurrentMonthPlanIn?: boolean;
  orderNextMonthPlanOut?: boolean;
  /** What kind of sale the lines of an order are, by the order's type and how the dealer is supplied. */
  saleTypes?: { type: number | string; coopType: (number | string)[]; orderType: string }[];
}

export async function getPurchaseConfig(): Promise<Partial<PurchaseConfig>> {
  const config = await bodyOf<Partial<PurchaseConfig> | null>(
    agent.get('/api/admin/config/view_purchase_config'),
  );
  return {
    ...config,
    planInRule: withLists(config?.planInRule ?? {}, 'currentMonthRule', 'nextMonthRule'),
    saleTypes: (config?.saleTypes ?? []).map((sale) => withLists(sale, 'coopType')),
  };
}
