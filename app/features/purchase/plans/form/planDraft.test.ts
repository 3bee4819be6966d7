/*
 * Covers which months can be planned around the deadline, and how lines add up per product group.
 */
import { clockAt } from 'framework/core/day';
import { expect, it } from 'vitest';
import type { PurchaseLine } from '../../lines/purchaseLine';
import { groupPlans, planMonths } from './planDraft';

const deadline = { endDay: 25, endDayHour: 18 };

// The deadline hour itself is already too late: 17:59 still offers May, 18:00 doesn't. January 31
// must lead to February, not skip into March.
it.each([
  ['before the deadline', '2024-05-25T17:59', ['2024-05', '2024-06']],
  ['from its hour on', '2024-05-25T18:00', ['2024-06']],
  ['at the end of a year', '2024-12-26T09:00', ['2025-01']],
  ['from a long month to a short one', '2024-01-31T09:00', ['2024-02']],
])('offers months to plan %s', (_, now, months) => {
  expect(planMonths(deadline, clockAt(now))).toEqual(months);
});

it('offers no month without a deadline', () => {
  expect(planMonths({})).toEqual([]);
});

it('sets what each group plans beside its task, in units of 10,000 yuan', () => {
  const line = (productTeamId: number, price: string, quantity: number) =>
    ({ productTeamId, price, quantity }) as PurchaseLine;
  const groups = [
    { id: 1, name: '厨电' },
    { id: 2, name: '热水器' },
  ];
  // Group 1 comes to 12345.6 yuan, which is 1.23456 units and rounds to 1.2346. The line of group
  // 3 counts nowhere, as that group isn't passed in.
  const lines = [line(1, '1234.56', 10), line(2, '20000', 1), line(3, '9', 9)];
  const plans = groupPlans(groups, lines, { 1: '1.5' });
  expect(plans.map(({ amount, task }) => [amount.toFixed(4), task?.toFixed(2)])).toEqual([
    ['1.2346', '1.50'],
    ['2.0000', undefined],
  ]);
});
