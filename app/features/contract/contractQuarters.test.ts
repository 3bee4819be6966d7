/*
 * Checks `quartersOf` with seven months, of which the first three would add up to
 * 0.6000000000000001 in plain floating point.
 */
import { expect, it } from 'vitest';
import { quartersOf } from './contractQuarters';

it('puts the tasks of the months into quarters, also of a year that is not planned to its end', () => {
  expect(
    quartersOf('[0.1, 0.2, 0.3, 20, 20, 20, 5]').map(({ total, months }) => [total, months.length]),
  ).toEqual([
    [0.6, 3],
    [60, 3],
    [5, 1],
    [0, 0],
  ]);
});
