import { type Clock, clockAt } from 'framework/core/day';
import { thisYear } from 'framework/core/thisYear';
import type { Option } from 'framework/ui-kit/option';

export type DateMode = 'date' | 'datetime' | 'month' | 'year';
export type DateInput = string | null | undefined;

interface DateLimits {
  min?: Clock;
  max?: Clock;
}

const units = ['year', 'month', 'date', 'hour', 'minute'] as const;
const marks = ['年', '月', '日', '时', '分'];
const counts: Record<DateMode, number> = { year: 1, month: 2, date: 3, datetime: 5 };

/** How far the year wheel goes without limits. */
const YEARS_BACK = 80;
const YEARS_AHEAD = 30;

/** A date, or nothing for what is none. See `Moment`. */
export function readDate(input: DateInput): Clock | undefined {
  const date = input ? clockAt(input) : undefined;
  return date?.isValid() ? date.millisecond(0) : undefined;
}

export function clampDate(date: Clock, { min, max }: DateLimits): Clock {
  if (max?.isBefore(date)) return max;
  return min?.isAfter(date) ? min : date;
}

/** The smallest and largest value of a unit, when the units before it stand as in `date`. */
function range(date: Clock, column: number, { min, max }: DateLimits): [number, number] {
  const unit = units[column] ?? 'year';
  const above = units[column - 1];
  const atLimit = (limit?: Clock) => limit && (!above || limit.isSame(date, above)) && limit.get(unit);
  const first = [Math.min(thisYear() - YEARS_BACK, date.year()), 0, 1, 0, 0][column] ?? 0;
  const last = [Math.max(thisYear() + YEARS_AHEAD, date.year()), 11, date.daysInMonth(), 23, 59][column] ?? 0;
  const low = atLimit(min);
  const high = atLimit(max);
  return [typeof low === 'number' ? low : first, typeof high === 'number' ? high : last];
}

function option(column: number, value: number): Option {
  const number = column === 1 ? value + 1 : value;
  const text = column > 2 ? String(number).padStart(2, '0') : String(number);
  return { value, label: `${text}${marks[column]}` };
}

/** The wheels for a date within its limits. */
export const dateColumns = (date: Clock, mode: DateMode, limits: DateLimits): Option[][] =>
  units.slice(0, counts[mode]).map((_, column) => {
    const [low, high] = range(date, column, limits);
    return Array.from({ length: Math.max(high - low, 0) + 1 }, (_, index) => option(column, low + index));
  });

export const dateValues = (date: Clock): number[] => units.map((unit) => date.get(unit));

/** The date after a turn: a day that the month lacks becomes its last one. */
export function turnDate(date: Clock, values: readonly string[], limits: DateLimits): Clock {
  const now = dateValues(date);
  const [year = 0, month = 0, day = 1, hour = 0, minute = 0] = now.map((old, column) =>
    Number(values[column] ?? old),
  );
  const first = date.date(1).year(year).month(month);
  const turned = first.date(Math.min(day, first.daysInMonth())).hour(hour).minute(minute);
  return clampDate(turned, limits);
}
