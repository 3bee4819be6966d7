import { clockAt, type Moment, momentOf } from 'framework/core/day';

const NONE = '--';

export const timeText = (moment: Moment | undefined) => momentOf(moment) ?? NONE;

/**
 * A time of the after-sale system, "YYYYMMDDHHmmss". It writes when an order was created in UTC, and when it
 * was changed in local time: `hours` lie between the two.
 */
export function crmTimeText(digits: string | undefined, hours = 0): string {
  const [, day, time] = digits?.match(/^(\d{8})(\d{6})$/) ?? [];
  if (!day || !time) return NONE;
  const iso = `${day.replace(/(....)(..)(..)/, '$1-$2-$3')}T${time.replace(/(..)(..)(..)/, '$1:$2:$3')}`;
  return clockAt(iso).add(hours, 'hour').format('YYYY-MM-DD HH:mm:ss');
}
