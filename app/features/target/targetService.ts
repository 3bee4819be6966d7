import { BOOK, bookChange } from 'app/features/resource/book';
import { agent } from 'framework/core/agent';
import type { Amount } from 'framework/core/decimal';
import { type PageQuery, resultOf } from 'framework/core/request';

export type Span = 'week' | 'month';

/** Whose plans: a person's, or the store's. */
export const PERSONAL = 0;
export const STORE = 1;
type PlanType = typeof PERSONAL | typeof STORE;

/** The owner's approval of a personal plan. */
export const WAITING = 0;
export const APPROVED = 1;

export type FigureKey =
  'validIntentCusQty' | 'followIntentCusQty' | 'intent2OldCusQty' | 'channelCusQty' | 'amount';

/** The targets as they are typed. */
export type PlanTexts = Record<FigureKey, string>;

/** The targets of a store or a person for a week or a month. */
export interface TargetPlan {
  id: number;
  storeId: number;
  /** Whose plan it is; the store's has none. */
  userId?: number;
  type: PlanType;
  year: number | string;
  /** Of a month's plan. */
  month?: number | string;
  /** A personal plan waits for the owner's approval (0) or has it (1). */
  auditStatus: number;
  createdBy: string;
  /** The amount is in units of 10,000 yuan. */
  planDetailDto: Partial<Record<FigureKey, Amount>>;
}

/** Targets beside what was done: "planAmount" and "finishedAmount", and so on. */
export type TargetCompletion = { name?: string | null } & Partial<
  Record<`${'plan' | 'finished'}${Capitalize<FigureKey>}`, Amount | null>
>;

export interface PlanQuery {
  storeId: number | string | undefined;
  type: PlanType;
  userId?: number | string;
  year?: number | string;
  month?: number | string;
}

/** Without an id a new plan is made. */
export type PlanDraft = PlanQuery & { id?: number; planDetailDto: PlanTexts };

const current = { week: 'currentWeek', month: 'currentMonth' };

const readPlan = (plan: TargetPlan): TargetPlan => ({ ...plan, planDetailDto: plan.planDetailDto ?? {} });

/** The plan of the week that runs, or of a month; null when there is none. */
export async function getPlan(span: Span, query: PlanQuery) {
  const plan = await resultOf<TargetPlan | null>(
    agent.get(`${BOOK}/plan/${span}/${current[span]}`).query(query),
  );
  return plan && readPlan(plan);
}

export const savePlan = (span: Span, draft: PlanDraft) =>
  bookChange(
    agent.post(`${BOOK}/plan/${span}/${draft.id === undefined ? 'create' : 'update'}`).send(draft),
    '保存失败，请稍后重试',
  );

/** What the signed-in user or the store has done. */
export const getCompletion = (span: Span, query: PlanQuery) =>
  resultOf<TargetCompletion | null>(agent.get(`${BOOK}/${span}/completion`).query(query));

/** The store, and its people one by one. */
export const getCompletions = (span: Span, query: PlanQuery) =>
  resultOf<TargetCompletion[] | null>(agent.get(`${BOOK}/${span}/completion/list`).query(query));

export const getPlans = async (span: Span, query: PlanQuery & PageQuery & { auditStatus?: number }) =>
  (
    await resultOf<{ data?: TargetPlan[] } | null>(agent.get(`${BOOK}/plan/${span}/paging`).query(query))
  )?.data?.map(readPlan);

export const approvePlan = (span: Span, id: number) =>
  bookChange(agent.post(`${BOOK}/plan/${span}/audit`).query({ id }), '审批失败，请稍后重试');
