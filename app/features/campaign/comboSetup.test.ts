/*
 * Checks the rules for setting up a combo: how its price is spread over the goods, when every slot
 * counts as filled, and how far a new price may lie from the one in force.
 */
import { expect, it, test } from 'vitest';
import type { OfferedCombo } from './campaigns';
import { type Choice, choose, chosenCombo, floatProblem, isComplete } from './comboSetup';

const choice = (slot: string, id: number, retailPrice?: number): Choice => ({
  slot,
  goods: { id, name: `${slot}${id}`, retailPrice },
});
const offer = (...slots: string[]): OfferedCombo => ({
  activityId: 1,
  activityTitle: '新居焕新季',
  status: 3,
  groupName: '烟灶套餐',
  comboName: '两件套',
  comboContent: slots.map((name, id) => ({ type: 'item', id, name })),
});

// Three equal goods at 100 get 33.33 twice, and the last takes the remaining 33.34, so the shares
// still add up. Without any prices to weigh by, the split is even.
it.each([
  [100, [30, 30, 30], ['33.33', '33.33', '33.34']],
  ['1000', [600, 300, 100], ['600.00', '300.00', '100.00']],
  [100, [0, undefined, 0], ['33.33', '33.33', '33.34']],
])('spreads %s over goods at %j', (price, prices, shares) => {
  const choices = prices.map((one, place) => choice('烟机', place, one));
  const { activityTitle, groupItems } = chosenCombo(offer(), choices, price, 2);
  const { comboPrice, comboCount, actItems } = groupItems[0]!.comboItems[0]!;
  expect([activityTitle, comboPrice, comboCount]).toEqual(['新居焕新季', price, 2]);
  expect(actItems.map(({ retailPrice }) => retailPrice)).toEqual(shares);
});

// Tapping 烟机 2 removes 烟机 1 and goes to the end, behind 灶具 5. Tapping 灶具 5 again leaves one choice
// for two slots.
test('every slot needs its one choice; the latest stands last, and a second tap takes it back', () => {
  const taps = [choice('烟机', 1), choice('灶具', 5), choice('烟机', 2)];
  const chosen = taps.reduce<readonly Choice[]>(choose, []);
  expect(chosen).toEqual([taps[1], taps[2]]);
  expect(isComplete(chosen, offer('烟机', '灶具'))).toBe(true);
  expect(isComplete(choose(chosen, choice('灶具', 5)), offer('烟机', '灶具'))).toBe(false);
  expect(isComplete([], offer())).toBe(false);
});

// The limit itself is allowed: 0.1 of 200 is 20, so 220 passes and 220.01 fails.
it.each([
  ['220', 200, 0.1, true],
  ['180', 200, 0.1, true],
  ['220.01', 200, 0.1, false],
  ['179.99', 200, 0.1, false],
  ['242', '220', 0.1, true],
  ['1', 200, 0, true],
  ['400', 200, 1, true],
])('a price of %s in place of %s, by %s at most: %s', (price, inForce, float, isTaken) => {
  const problem = `价格上下浮动率不能超出${(float * 100).toFixed(2)}%`;
  expect(floatProblem(price, inForce, float)).toBe(isTaken ? undefined : problem);
});
