import { clockAt } from 'framework/core/day';

/** Why the brand doesn't deliver on a day ("YYYY-MM-DD"); nothing when it does. */
export function weekendText(day: string): string | undefined {
  const weekday = clockAt(day).day();
  if (weekday === 6) return '这天是星期六，请重新选择日期';
  return weekday === 0 ? '这天是星期日，请重新选择日期' : undefined;
}
