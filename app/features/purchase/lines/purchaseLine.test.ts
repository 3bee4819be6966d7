/*
 * Checks the rules by which picked lines enter a form, when the backend's price survives a change,
 * and how pieces divide between a plan and what goes beyond it. Two builders make lines with fixed
 * defaults, so that each case names just what matters to it.
 */
import { expect, it } from 'vitest';
import { isPriced, mergeLines, type OrderLine, type PurchaseLine, splitByPlan } from './purchaseLine';

/**
 * `key` and `itemId` are equal here, as for goods from the catalogue, so `lineId` is the bare
 * number.
 */
const goods = (key: number, part: Partial<PurchaseLine> = {}): PurchaseLine => ({
  key,
  itemId: key,
  itemCode: `G${key}`,
  name: `商品${key}`,
  model: '',
  productTeamId: 3,
  quantity: 1,
  price: 10,
  ...part,
});
const ordered = (key: number, part: Partial<OrderLine> = {}): OrderLine => ({
  ...goods(key),
  isFree: false,
  ...part,
});

// Each picked line goes to the front in turn: 4 gives 4, 1, 2, 3; then 2 gives 2, 4, 1, 3; then 3
// has no pieces and drops out.
it('takes picked lines into a form: the last first, in place of their own, and none without pieces', () => {
  const held = [goods(1), goods(2), goods(3)];
  const merged = mergeLines(held, [
    goods(4),
    goods(2, { quantity: 3, price: 12 }),
    goods(3, { quantity: 0 }),
  ]);
  expect(merged.map(({ key, quantity, price }) => [key, quantity, price])).toEqual([
    [2, 3, 12],
    [4, 1, 10],
    [1, 1, 10],
  ]);
});

// The ids are "900-7" and "7", so neither line replaces the other.
it("keeps a plan's line apart from goods that happen to have its number", () => {
  expect(mergeLines([ordered(7, { itemId: 900 })], [ordered(7)])).toHaveLength(2);
});

it("keeps the backend's price of a piece until the free supply changes", () => {
  const held = [ordered(1, { price: 80, fee: 80 })];
  // The picked line has price 0, which must not overwrite the 80 of the held one: its `fee` marks
  // it as priced.
  const merge = (part: Partial<OrderLine>) => mergeLines(held, [ordered(1, { price: 0, ...part })])[0]!;
  const dated = merge({ deliveryDate: '2027-01-04', useWay: 'A1' });
  expect(dated).toMatchObject({ price: 80, fee: 80, deliveryDate: '2027-01-04', useWay: 'A1' });
  // The fee is worked out anew as 80 times 2, and is a text because `feeOf` fixes two decimals.
  expect(merge({ quantity: 2 })).toMatchObject({ price: 80, fee: '160.00' });
  expect(isPriced(merge({ isFree: true }))).toBe(false);
});

// Of 7 pieces with 5 open, 5 are within, 2 beyond and none is left. Without an open quantity, or
// where the order may not use the plan, all 7 go beyond and no `left` is given.
it.each([
  { quantity: 3, openQuantity: 5, planIn: true, split: { within: 3, beyond: 0, left: 2 } },
  { quantity: 7, openQuantity: 5, planIn: true, split: { within: 5, beyond: 2, left: 0 } },
  { quantity: 7, openQuantity: undefined, planIn: true, split: { beyond: 7 } },
  { quantity: 7, openQuantity: 5, planIn: false, split: { beyond: 7 } },
])('splits $quantity pieces by $openQuantity open ones', ({ planIn, split, ...line }) => {
  expect(splitByPlan(ordered(1, line), planIn)).toEqual(split);
});
