import { clockAt } from 'framework/core/day';
/** A home's title: long names of stores and accounts are cut. */
export const shortName = (name?: string | null) =>
  name && name.length > 20 ? `${name.slice(0, 17)}...` : (name ?? '');

/** The date under it: "3月5日 周四". */
export function dayText(day: string) {
  const clock = clockAt(day);
  return `${clock.format('M月D日')} 周${'日一二三四五六'[clock.day()]}`;
}
