import type { DayRange, PurchaseConfig } from 'app/features/home/purchaseConfigService';
import type { OrderLine } from '../../lines/purchaseLine';
import type { MonthlyPlan, MonthlyPlanItem, PlanWithItems, ProductTeam } from '../../plans/planTypes';

/** Whether an order may take goods within the plan and beyond it. */
export interface PlanRights {
  planIn: boolean;
  planOut: boolean;
}

const none: PlanRights = { planIn: false, planOut: false };

const holds = (day: number, { startDay, endDay }: DayRange) => startDay <= day && day <= endDay;

/**
 * What the day of the month allows for plans of this month and of the next. The backend names its windows the
 * other way round.
 */
export function orderRule(config: Partial<PurchaseConfig>, day: number) {
  const { planInRule, planOutRule } = config;
  const within = (ranges: DayRange[] = []) => ranges.some((range) => holds(day, range));
  const open = { planIn: true, planOut: !!config.orderNextMonthPlanOut };
  const late = { planIn: !!config.orderCurrentMonthPlanIn, planOut: true };
  const afterWindow = planOutRule && holds(day, planOutRule) ? late : none;
  return {
    currentMonth: within(planInRule?.nextMonthRule) ? open : afterWindow,
    nextMonth: within(planInRule?.currentMonthRule) ? open : none,
  };
}

export type OrderRule = ReturnType<typeof orderRule>;

const APPROVED = [40, 50, 51];

/** A plan that an order can be made under. */
export interface PlanOption extends PlanRights {
  value: string;
  label: string;
  plan: MonthlyPlan;
  lines: OrderLine[];
}

function rightsOf({ status, isCurrentMonth }: MonthlyPlan, rule: OrderRule): PlanRights {
  if (!APPROVED.includes(status)) return { planIn: false, planOut: true };
  return isCurrentMonth ? rule.currentMonth : rule.nextMonth;
}

function labelOf({ planYearTime, productTeamName }: MonthlyPlan, { planIn, planOut }: PlanRights) {
  if (!planIn && !planOut) return planYearTime;
  const may = planIn && planOut ? '计划内和计划外' : planIn ? '计划内' : '计划外';
  return `${planYearTime ?? '-'}${productTeamName ?? ''}(可下${may})`;
}

/** A plan's lines as an order can take them: as many pieces as are still open. */
export const linesOfPlan = (items: readonly MonthlyPlanItem[] | null = []): OrderLine[] =>
  (items ?? []).map((item) => ({
    key: item.id,
    itemId: item.itemId,
    itemCode: item.itemCode,
    name: item.itemName,
    model: item.itemModel,
    image: item.itemImg,
    productTeamId: item.productTeamId,
    productTeamName: item.productTeamName,
    unit: item.unit,
    quantity: item.surplusPurchaseQuantity ?? 0,
    openQuantity: item.surplusPurchaseQuantity ?? undefined,
    planItemId: item.id,
    price: 0,
    isFree: false,
  }));

export const planOptions = (plans: readonly PlanWithItems[], rule: OrderRule): PlanOption[] =>
  plans.map(({ dravellPurchasePlanVo: plan, dravellPurchasePlanItemVoList: items }) => {
    const rights = rightsOf(plan, rule);
    return {
      ...rights,
      value: String(plan.id),
      label: labelOf(plan, rights),
      plan,
      lines: linesOfPlan(items),
    };
  });

/** Groups in the order that the backend gives them, else by their ids. */
export const sortTeams = (teams: readonly ProductTeam[]) =>
  [...teams].sort((one, other) =>
    one.extra || other.extra ? (one.extra?.order ?? 0) - (other.extra?.order ?? 0) : one.id - other.id,
  );
