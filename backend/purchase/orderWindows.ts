import type { DayRange, PurchaseConfig } from 'app/features/home/purchaseConfigService';
import type { MonthlyPlan } from 'app/features/purchase/plans/planTypes';
import dayjs from 'dayjs';
import { refused } from '../api';
import { now } from '../clock';
import { holding } from './planRecord';

/** The current month can be planned until a day and hour of it. */
export function refuseAfterDeadline({ purchasePlanDay: { endDay = 31, endDayHour = 24 } }: PurchaseConfig) {
  const today = dayjs(now());
  if (today.date() > endDay || (today.date() === endDay && today.hour() >= endDayHour))
    throw refused(`请在每月的${endDay}日${endDayHour}时以前下计划`);
}

/** Whether an order may take goods within the plan and beyond it today. */
export function planRights(config: PurchaseConfig, { status, isCurrentMonth }: MonthlyPlan) {
  if (!holding.includes(status)) return { planIn: false, planOut: true };
  const today = dayjs(now()).date();
  const isIn = ({ startDay, endDay }: DayRange) => startDay <= today && today <= endDay;
  const { planInRule, planOutRule, orderCurrentMonthPlanIn = false, orderNextMonthPlanOut = false } = config;
  // The ranges are named after the month in which the goods are needed.
  const ranges = isCurrentMonth ? planInRule?.nextMonthRule : planInRule?.currentMonthRule;
  if (ranges?.some(isIn)) return { planIn: true, planOut: orderNextMonthPlanOut };
  if (isCurrentMonth && planOutRule && isIn(planOutRule))
    return { planIn: orderCurrentMonthPlanIn, planOut: true };
  return { planIn: false, planOut: false };
}
