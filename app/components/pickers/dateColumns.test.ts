/*
 * Checks the date wheels' helpers without drawing anything: turns, the options offered and the
 * reading of text. Dates go in and come out as text to the minute, so a failure shows a readable
 * date.
 */
import { type Clock, clockAt } from 'framework/core/day';
import { expect, test } from 'vitest';
import { clampDate, dateColumns, readDate, turnDate } from './dateColumns';

const date = (text: string) => clockAt(text);
const text = (value?: Clock) => value?.format('YYYY-MM-DD HH:mm');

test('a turn leads to a day that exists and lies within the limits', () => {
  const turn = (from: string, values: number[], limits = {}) =>
    text(turnDate(date(from), values.map(String), limits));
  // Months count from 0, so 1 is February; 2021 gives it 28 days and 29 is cut to 28.
  expect(turn('2020-02-29', [2021, 1, 29])).toBe('2021-02-28 00:00');
  // Values left out keep the old ones: day 31 is cut to 29, and 08:30 stays.
  expect(turn('2024-01-31 08:30', [2024, 1])).toBe('2024-02-29 08:30');
  expect(turn('2024-06-20', [2024, 2, 20], { min: date('2024-03-25') })).toBe('2024-03-25 00:00');
  // 8 is September, and the kept day 20 lies past the 10th, so the limit itself comes back.
  expect(turn('2024-06-20', [2024, 8], { max: date('2024-09-10') })).toBe('2024-09-10 00:00');
});

test('the wheels end at the limits', () => {
  const limits = { min: date('2019-11-05'), max: date('2020-02-10 09:20') };
  const ends = (day: string) =>
    dateColumns(date(day), 'datetime', limits).map(
      (options) => `${options[0]?.label}-${options.at(-1)?.label}`,
    );
  expect(ends('2019-11-20')).toEqual(['2019年-2020年', '11月-12月', '5日-30日', '00时-23时', '00分-59分']);
  // A limit binds a unit only while all units before it match: on the last day hours stop at 09,
  // and within that hour minutes stop at 20.
  expect(ends('2020-02-10 09:00')).toEqual([
    '2019年-2020年',
    '1月-2月',
    '1日-10日',
    '00时-09时',
    '00分-20分',
  ]);
  expect(dateColumns(date('2020-02-10'), 'month', {})).toHaveLength(2);
});

test('dates are read as they stand, and what is none is left out', () => {
  expect(text(readDate('2019'))).toBe('2019-01-01 00:00');
  expect(text(readDate('2020-02-29'))).toBe('2020-02-29 00:00');
  expect(readDate('')).toBeUndefined();
  // Text that isn't empty does reach `clockAt`; the validity check then drops it.
  expect(readDate('无')).toBeUndefined();
  expect(text(clampDate(date('2018-05-01'), { min: readDate('2019') }))).toBe('2019-01-01 00:00');
});
