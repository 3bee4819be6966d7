import { planConfig } from 'app/features/home/planConfig';
import type { PlanDeadline } from 'app/features/home/purchaseConfigService';
import type Big from 'big.js';
import { clockAt } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import { decimal, sum } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import type { PurchaseLine } from '../../lines/purchaseLine';
import type { MonthlyPlanItem, ProductTeam } from '../planTypes';

/** The months ("YYYY-MM") that can be planned now: this one until its deadline, and the next. */
export function planMonths(deadline: PlanDeadline, now = clockAt()) {
  if (!deadline.endDay) return [];
  const { canCreate } = planConfig(deadline, now);
  const months = canCreate ? [now, now.add(1, 'month')] : [now.add(1, 'month')];
  return months.map((month) => month.format('YYYY-MM'));
}

/** A plan's own line, as the form of the plan holds it. */
export const lineOfPlan = (item: MonthlyPlanItem): PurchaseLine => ({
  key: item.itemId,
  itemId: item.itemId,
  itemCode: item.itemCode,
  name: item.itemName,
  model: item.itemModel,
  image: item.itemImg,
  productTeamId: item.productTeamId,
  unit: item.unit || item.basicUnit,
  quantity: item.quantity,
  price: item.price ?? 0,
});

/** What is planned of a product group beside its task for the month, in units of 10,000 yuan. */
export interface GroupPlan {
  id: number;
  name: string;
  amount: Big;
  /** Missing while it isn't known. */
  task?: Big;
}

/** The chosen groups with what the lines come to. */
export const groupPlans = (
  groups: readonly ProductTeam[],
  lines: readonly PurchaseLine[],
  tasks: Readonly<Record<string, Amount>>,
): GroupPlan[] =>
  groups.map(({ id, name }) => {
    const own = lines.filter(({ productTeamId }) => isSameId(productTeamId, id));
    const task = tasks[id];
    return {
      id,
      name,
      amount: sum(own.map(({ price, quantity }) => decimal(price).times(quantity))).div(10_000),
      task: task === undefined || task === null ? undefined : decimal(task),
    };
  });
