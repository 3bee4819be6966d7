import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';

/** A product group: contracts, plans and orders are made by group. */
export interface ProductTeam {
  id: number;
  name: string;
  extra?: { order?: number } | null;
}

/** A dealer's plan for a month and some product groups. */
export interface MonthlyPlan {
  id: number;
  /** The plan's number; also that of its approval. */
  serial: string;
  status: number;
  statusDesc: string;
  /** "YYYY-MM" */
  planYearTime: string;
  productTeamIds: number[];
  productTeamName: string;
  purchaserId: number;
  purchaserName: string;
  purchaserCode: string;
  /** In units of 10,000 yuan. */
  amount: Amount;
  updatedAt: Moment;
  isCurrentMonth?: boolean;
  typeName?: string;
  /** From 0 to 1. */
  planReachRate?: number;
}

/** A line of a plan. */
export interface MonthlyPlanItem {
  id: number;
  itemId: number;
  itemCode: string;
  itemName: string;
  itemModel: string;
  itemImg?: string;
  unit?: string;
  basicUnit?: string;
  quantity: number;
  /** Yuan per piece, for reference. */
  price?: Amount;
  productTeamId: number;
  productTeamName?: string;
  /** Pieces that may still be ordered under the plan. */
  surplusPurchaseQuantity?: number | null;
}

export interface PlanWithItems {
  dravellPurchasePlanVo: MonthlyPlan;
  dravellPurchasePlanItemVoList: MonthlyPlanItem[];
}

/** The plans of a year by month ("YYYY-MM"); months without one are missing. */
export type PlanYear = Record<string, MonthlyPlan[] | undefined>;

/** A change of an approved plan, as the month lists it. */
export interface PlanChangeEntry {
  id: number;
  reason: string;
  createdBy: string;
  createdAt: Moment;
  checkDate?: Moment | null;
  number?: string;
}

/** A plan before and after a change. */
export interface PlanChangeRecord {
  fromPurchasePlanVo: MonthlyPlan;
  fromItemVos: MonthlyPlanItem[];
  toPurchasePlanVo: MonthlyPlan;
  toItemVos: MonthlyPlanItem[];
}

/** What a plan's form has filled in. */
export interface PlanDraft {
  purchaserId: number;
  /** "YYYY-MM" */
  planYearTime: string;
  productTeamIds: readonly number[];
  items: readonly { itemId: number; quantity: number }[];
}

/** What saves a plan; each way of saving adds or leaves out members. */
export interface PlanSavePayload extends PlanDraft {
  id?: number;
  /** Submits it for approval. */
  check?: boolean;
}
