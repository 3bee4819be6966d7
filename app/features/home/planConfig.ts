/*
 * Checks a moment against the plan's monthly deadline and words the refusal.
 */
import { clockAt } from 'framework/core/day';
import { isEmpty } from 'framework/core/isEmpty';
import type { PlanDeadline } from './purchaseConfigService';

interface PlanConfig {
  canCreate: boolean;
  errorText: string;
}

/** Whether a monthly plan may still be created at the given moment. */
export function planConfig(deadline: PlanDeadline, now = clockAt()): PlanConfig {
  if (isEmpty(deadline)) return { canCreate: true, errorText: '' };
  const { endDay = 31, endDayHour = 24 } = deadline;
  const day = now.date();
  // The deadline's hour is already too late: for day 25, hour 18, 17:59 passes and 18:00 doesn't.
  // The default hour 24 admits the whole day.
  const canCreate = day < endDay || (day === endDay && now.hour() < endDayHour);
  return { canCreate, errorText: canCreate ? '' : `请在每月的${endDay}日${endDayHour}时以前下计划` };
}
