import { isEmpty } from 'framework/core/isEmpty';
import type { PlanDeadline } from './purchaseConfigService';

interface PlanConfig {
  canCreate: boolean;
  errorText: string;
}

/** Whether a monthly plan may still be created at the given moment. */
export function planConfig(deadline: PlanDeadline, now = new Date()): PlanConfig {
  if (isEmpty(deadline)) return { canCreate: true, errorText: '' };
  const { endDay = 31, endDayHour = 24 } = deadline;
  const day = now.getDate();
  const canCreate = day < endDay || (day === endDay && now.getHours() < endDayHour);
  return { canCreate, errorText: canCreate ? '' : `请在每月的${endDay}日${endDayHour}时以前下计划` };
}
