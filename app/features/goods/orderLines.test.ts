/*
 * Checks how picked goods and gifts join an order's lines, how edits replace them, how a combo's
 * price is spread, and what orders and the cart add up to. The cart is the real `shopCart`, driven
 * through `dispatch`, so its state outlives a single test.
 */
import { expect, it, vi } from 'vitest';
import type { ChosenCampaignCombo, RetailOrderLine } from './goodsTypes';

vi.mock('react-native', () => ({ Platform: { OS: 'web' } }));
vi.mock('framework/ui-kit/Toast', () => ({ Toast: {} }));
// vitest throws when code reads an export that a mock's factory leaves out, so code under test
// that starts to use storage needs it added here.
vi.mock('framework/core/storage', () => ({}));

const { dispatch } = await import('app/state/model');
const { shopCart } = await import('./item');
const { comboOf, confirmLine, joinGifts, joinGoods, orderTotals, repriceCombo, stepLine } = await import(
  './orderLines'
);

const line = (itemId: number, quantity: number, more: Partial<RetailOrderLine> = {}): RetailOrderLine => ({
  itemId,
  quantity,
  itemCode: `G${itemId}`,
  name: `goods ${itemId}`,
  model: '',
  ...more,
});

const combo = (comboPrice: number | string, shares: number[], comboCount = 1): ChosenCampaignCombo => ({
  activityId: 1,
  activityTitle: '',
  groupItems: [
    {
      comboItems: [
        {
          comboName: '',
          comboPrice,
          comboCount,
          actItems: shares.map((retailPrice) => ({ name: '', retailPrice })),
        },
      ],
    },
  ],
});

// The lines are taken in turn, each moving to the front. Goods 2 keep their discount of 10 at the
// new price: (90 − 10) × 5 = 400. Goods 4 are picked twice and end as one line of 3 pieces.
it('joins picked goods with the chosen ones: pieces added, latest price, newest first', () => {
  const held = [line(1, 1), line(2, 2, { retailPrice: 100, discount: 10 })];
  const picked = [line(3, 1), line(2, 3, { retailPrice: 90, discount: 0 }), line(4, 1), line(4, 2)];
  expect(joinGoods(held, picked)).toEqual([
    line(4, 3, { totalPrice: '0.00' }),
    line(2, 5, { retailPrice: 90, discount: 10, totalPrice: '400.00' }),
    line(3, 1),
    line(1, 1),
  ]);
});

it('never gives a higher discount than goods cost that are picked again', () => {
  const held = [line(1, 1, { retailPrice: 1999, discount: 1500 })];
  const [joined] = joinGoods(held, [line(1, 1, { retailPrice: 1300, discount: '100' })]);
  // The held discount of 1500 exceeds the new price of 1300, so the picked 100 applies: (1300 −
  // 100) × 2 = 2400.
  expect(joined).toMatchObject({ quantity: 2, retailPrice: 1300, discount: '100', totalPrice: '2400.00' });
});

it('changes one of two placed lines of the same goods, and joins goods picked anew with one', () => {
  const east = line(1, 2, { id: 11, warehouseCode: 'E' });
  const west = line(1, 5, { id: 12, warehouseCode: 'W' });
  const placed = [east, west];
  const pieces = (lines: RetailOrderLine[]) => lines.map(({ id, quantity }) => [id, quantity]);
  expect(pieces(stepLine(placed, west, 6))).toEqual([
    [11, 2],
    [12, 6],
  ]);
  expect(stepLine(placed, west, 0)).toEqual([east]);
  expect(pieces(confirmLine(placed, { ...west, quantity: 7 }))).toEqual([
    [12, 7],
    [11, 2],
  ]);
  // Without a matching warehouse the first line of the same goods takes the pieces; with "W",
  // below, the second does.
  expect(pieces(joinGoods(placed, [line(1, 1)]))).toEqual([
    [11, 3],
    [12, 5],
  ]);
  expect(pieces(joinGoods(placed, [line(1, 1, { warehouseCode: 'W' })]))).toEqual([
    [12, 6],
    [11, 2],
  ]);
  // The new gift is put in front at first; sorting by `itemId` then moves it behind, and the
  // stable sort keeps 11 before 12.
  expect(pieces(joinGifts(placed, [line(2, 1)]))).toEqual([
    [11, 2],
    [12, 5],
    [undefined, 1],
  ]);
});

it('joins gifts in the order of their numbers, at the latest price and discount', () => {
  const gifts = joinGifts(
    [line(7, 1, { retailPrice: 80 }), line(3, 1)],
    [line(7, 2, { retailPrice: '50', discount: 10 })],
  );
  // (50 − 10) × 3 = 120. A gift's joined total is a number, whereas that of goods is a string.
  expect(gifts).toEqual([line(3, 1), line(7, 3, { retailPrice: '50', discount: 10, totalPrice: 120 })]);
});

// The last of the goods takes what rounding leaves: 100 over three gives 33.33 twice and 33.34. An
// old price of 0 gives no proportions, so the split is even.
it.each([
  [1000, [600, 400], 900, ['540.00', '360.00']],
  [300, [100, 100, 100], 100, ['33.33', '33.33', '33.34']],
  [0, [0, 0, 0], 100, ['33.33', '33.33', '33.34']],
  [500, [500], '450.5', ['450.50']],
])('spreads a combo of %d over its goods %j when it costs %s', (before, shares, after, expected) => {
  const changed = comboOf(repriceCombo(combo(before, shares), after, 2));
  expect(changed).toMatchObject({ comboPrice: after, comboCount: 2 });
  expect(changed?.actItems.map(({ retailPrice }) => retailPrice)).toEqual(expected);
});

it('adds up an order to the cent', () => {
  const goods = [line(1, 3, { retailPrice: '0.1' }), line(2, 1, { retailPrice: 1000, discount: '0.05' })];
  const totals = orderTotals(goods, [combo('199.9', [], 3)], [line(3, 2, { retailPrice: 5 })]);
  // Goods: 0.1 × 3 + (1000 − 0.05) + 199.9 × 3 = 0.30 + 999.95 + 599.70 = 1599.95. The combo
  // counts by its own price, even with no goods in it.
  expect(totals).toEqual({ goods: 1599.95, gifts: 10, total: 1609.95 });
});

it('keeps one cart line for each of the goods, and its price unless it was opened to change it', () => {
  const cart = () => shopCart.getState();
  // Empties the shared cart, so that the sizes and totals below start from nothing.
  dispatch(shopCart.fill([]));
  dispatch(shopCart.add({ line: line(9, 2, { retailPrice: 100, discount: 10 }) }));
  dispatch(shopCart.add({ line: line(2, 1) }));
  expect(cart()).toMatchObject({ size: 3, total: 180 });
  // JavaScript lists integer-like keys in ascending order, so 2 comes before 9 although it was
  // added later.
  expect(Object.keys(cart().list)).toEqual(['2', '9']);

  const again = line(9, 3, { retailPrice: 80, discount: 0 });
  dispatch(shopCart.add({ line: again }));
  // The quantity is replaced, not added: 3 pieces and 1 make 4. The discount becomes 0 but the
  // price stays 100, hence 300; only `isChange` brings in the price of 80, for 240.
  expect(cart()).toMatchObject({ size: 4, total: 300 });
  dispatch(shopCart.add({ line: again, isChange: true }));
  expect(cart().total).toBe(240);

  // Adding a line with quantity 0 removes it from the cart.
  dispatch(shopCart.add({ line: line(2, 0) }));
  dispatch(shopCart.add({ line: { ...again, quantity: 0 } }));
  expect(cart()).toEqual({ list: {}, size: 0, total: 0 });
});
