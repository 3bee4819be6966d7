import { clockAt } from './day';
import { type Amount, decimal } from './decimal';

type Time = number | string | null;

/** A number is milliseconds, also as a text; any other text is a date. */
const momentOf = (time: number | string) => {
  const digits = Number.parseInt(String(time), 10);
  return clockAt(typeof time === 'string' && digits >= 10_000 ? digits : time);
};

const parts = { Y: 'YYYY', M: 'MM', D: 'DD', h: 'HH', m: 'mm', s: 'ss' };

/** A time, or now, in the words of the pattern: the first of each letter becomes that part of the time. */
export function formatDate(time?: Time, pattern = 'Y-M-D h:m:s'): string {
  const moment = time == null || time === '' ? clockAt() : momentOf(time);
  return Object.entries(parts).reduce(
    (text, [letter, part]) => text.replace(letter, moment.format(part)),
    pattern,
  );
}

/** "h:m" of today, "昨天", or the day; empty without a time. */
export function fromNow(time?: number | null): string {
  if (!time) return '';
  const moment = clockAt(time);
  if (moment.isSame(clockAt(), 'day')) return formatDate(time, 'h:m');
  return moment.isSame(clockAt().subtract(1, 'day'), 'day') ? '昨天' : formatDate(time, 'Y年M月D日');
}

/** "2026-12-25 (周五)" */
export const formatWeekDay = (date: string) => `${date} (周${'日一二三四五六'[momentOf(date).day()]})`;

/** Cents as yuan; nothing and 0 stay what they are. */
export const formatPrice = (cents: Amount | null | undefined, decimals = 2) =>
  Number(cents) ? decimal(cents).div(100).toFixed(decimals) : cents;

interface Coupon {
  /** Cents. */
  per?: number;
  conditionFee?: number;
  conditionQuantity?: number;
}

/** From which purchase on a coupon counts. */
export function couponAnalytics({ per, conditionFee, conditionQuantity }: Coupon): string {
  if (per) return `每满${formatPrice(per, 0)}元可用`;
  if (conditionFee) return `满${formatPrice(conditionFee, 0)}元可用`;
  return conditionQuantity ? `满${conditionQuantity}件可用` : '';
}

/** A name of which only the ends can be read: "张*", "欧**月". */
export function formatToSafeName(name?: string | null): string {
  const [first, ...others] = name ?? '';
  if (!first || !others.length) return first ? '*' : '';
  return first + '*'.repeat(Math.max(others.length - 1, 1)) + (others.length > 1 ? others.at(-1) : '');
}

/** "name=value" pairs joined by "&", not encoded; a record in it is its JSON. */
export const serializeData = (data: object) =>
  Object.entries(data)
    .map(([name, value]) => `${name}=${typeof value === 'object' ? JSON.stringify(value) : value}`)
    .join('&');
