import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** A moment in epoch milliseconds, or a date as text; one that names no zone is the business's time. */
export type Moment = number | string;

/** What a clock shows: see `clockAt`. */
export type Clock = Dayjs;

const HOUR = 3_600_000;

/**
 * Between these hours (in UTC) China's clocks were one ahead. A birthday is stored as the moment at which it began, so
 * without them it would move. Not every phone knows the past of a zone that isn't its own.
 */
const summers = [
  ['1940-05-31T16', '1940-10-12T15'],
  ['1941-03-14T16', '1941-11-01T15'],
  ['1942-01-30T16', '1945-09-01T15'],
  ['1946-05-14T16', '1946-09-30T15'],
  ['1947-04-14T16', '1947-10-31T15'],
  ['1948-04-30T16', '1948-09-30T15'],
  ['1949-04-30T16', '1949-05-27T15'],
  ['1986-05-03T18', '1986-09-13T17'],
  ['1987-04-11T18', '1987-09-12T17'],
  ['1988-04-16T18', '1988-09-10T17'],
  ['1989-04-15T18', '1989-09-16T17'],
  ['1990-04-14T18', '1990-09-15T17'],
  ['1991-04-13T18', '1991-09-14T17'],
].map((ends) => ends.map((end) => Date.parse(`${end}:00:00Z`)) as [number, number]);

const isSummer = (time: number) => summers.some(([start, end]) => start <= time && time < end);

const namesZone = (text: string) => /:.*(Z|[+-]\d\d:?\d\d)$/i.test(text);

/**
 * What the clocks of the business show at a moment, or now, whatever zone the phone is in: to compute with days and to
 * write them. Compare it with its like only; the moment itself is `epochOf`.
 */
export function clockAt(moment: Moment = Date.now()): Clock {
  const read = dayjs.utc(moment);
  if (typeof moment === 'string' && !namesZone(moment)) return read;
  return read.add(isSummer(read.valueOf()) ? 9 : 8, 'hour');
}

/** The moment at which the clocks of the business show this, in epoch milliseconds. */
export function epochOf(clock: Clock): number {
  const inSummer = clock.valueOf() - 9 * HOUR;
  return isSummer(inSummer) ? inSummer : inSummer + HOUR;
}

/** Nothing for what is no moment: a notification may bring anything. */
function write(moment: Moment | null | undefined, format: string): string | undefined {
  const clock = moment ? clockAt(moment) : undefined;
  return clock?.isValid() ? clock.format(format) : undefined;
}

/** The day of a moment, as "YYYY-MM-DD". */
export const dayOf = (moment: Moment | null | undefined) => write(moment, 'YYYY-MM-DD');

/** A moment with its hour and minute: "YYYY-MM-DD HH:mm". */
export const minuteOf = (moment: Moment | null | undefined) => write(moment, 'YYYY-MM-DD HH:mm');

/** A moment with its time: "YYYY-MM-DD HH:mm:ss". */
export const momentOf = (moment: Moment | null | undefined) => write(moment, 'YYYY-MM-DD HH:mm:ss');

/** "YYYY-MM-DD" */
export const today = () => clockAt().format('YYYY-MM-DD');

/** A moment as the backend takes it, of a day "YYYY-MM-DD" the one at which it begins. Empty without one. */
export const isoOf = (moment: Moment | null | undefined) =>
  moment && dayOf(moment) ? new Date(epochOf(clockAt(moment))).toISOString() : '';
