import { clockAt } from 'framework/core/day';

/** The months as a picker offers them, after the whole year. */
export const monthOptions = [
  { label: '全年', value: '' },
  ...Array.from({ length: 12 }, (_, place) => ({
    label: `${place + 1}月`,
    value: String(place + 1).padStart(2, '0'),
  })),
];

/** The first and the last day of a month, or of the year without one. */
export function daysOf(year: number, month: string) {
  const first = clockAt(`${year}-${month || '01'}-01`);
  return {
    first: first.format('YYYY-MM-DD'),
    last: first.endOf(month ? 'month' : 'year').format('YYYY-MM-DD'),
  };
}
