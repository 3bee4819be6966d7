import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import type { Moment } from 'framework/core/day';

dayjs.extend(utc);

const FORMAT = 'YYYY-MM-DD HH:mm:ss';
const NONE = '--';

export const timeText = (moment: Moment | undefined) => (moment ? dayjs(moment).format(FORMAT) : NONE);

/**
 * A time of the after-sale system, "YYYYMMDDHHmmss". It writes when an order was created in UTC, and when it
 * was changed in local time: `hours` lie between the two.
 */
export function crmTimeText(digits: string | undefined, hours = 0): string {
  const [, day, time] = digits?.match(/^(\d{8})(\d{6})$/) ?? [];
  if (!day || !time) return NONE;
  const iso = `${day.replace(/(....)(..)(..)/, '$1-$2-$3')}T${time.replace(/(..)(..)(..)/, '$1:$2:$3')}`;
  return dayjs.utc(iso).add(hours, 'hour').format(FORMAT);
}
