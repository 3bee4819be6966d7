/*
 * Checks that rounded shares still total 100, that unsold rows stay at 0, and that no turnover
 * gives zeros.
 */
import { expect, it } from 'vitest';
import { sharesOf } from './charts';

it.each([
  [
    [1, 1, 1],
    [33.33, 33.33, 33.34],
  ],
  [
    [2, 4, 0],
    [33.33, 66.67, 0],
  ],
  [
    [0, 0],
    [0, 0],
  ],
])('%j share 100 percent as %j', (amounts, shares) => {
  expect(sharesOf(amounts.map((monthlyCount, id) => ({ id, name: '', times: 1, monthlyCount })))).toEqual(
    shares,
  );
});
