/*
 * Pins down the limits on a line's quantity, both while an order is written and after it was
 * placed, and how a picker matches goods with a cart and hands back its changes. The functions
 * under test work on plain values alone, so the tests only build lines and compare results.
 */
import { expect, it } from 'vitest';
import type { Tenant } from '../tenant';
import { keyInCart, pickedLines } from './goodsLines';
import { changeRange, type LineSheetOptions, quantityProblem, typingProblem } from './lineSheet';
import { lineId, type OrderLine } from './purchaseLine';

const ordered = (part: Partial<OrderLine>): OrderLine => ({
  key: 1,
  itemId: 1,
  itemCode: 'G1',
  name: '商品',
  model: '',
  productTeamId: 3,
  quantity: 4,
  price: 0,
  isFree: false,
  ...part,
});

it('lets nobody order more than the plan has where the plan is all there is', () => {
  const order = (planOut: boolean): LineSheetOptions => ({
    tenant: {} as Tenant,
    show: { planIn: true, planOut },
  });
  const planned = ordered({ openQuantity: 5 });
  // The bound itself is allowed: 5 of 5 passes, and 5.5 is already too much.
  expect(typingProblem('5', planned, order(false))).toBeUndefined();
  expect(typingProblem('5.5', planned, order(false))).toBe('数量不能超过计划数量');
  // Ordering beyond the plan lifts the bound, and so does a line that tells no open quantity.
  expect(typingProblem('6', planned, order(true))).toBeUndefined();
  expect(typingProblem('6', ordered({}), order(false))).toBeUndefined();
});

it('keeps a placed order between what was shipped and what was ordered', () => {
  const stored = { sapPostingyQuantity: 3, oldQuantity: 12 };
  const line = ordered({ oldQuantity: 10, stored });
  const range = (changesCanBeUndone: boolean, one = line) => changeRange(one, { changesCanBeUndone });
  // With undo the stored 12 wins over the line's own 10. The 3 is the posted quantity, as no
  // shipped one is stored.
  expect(range(true)).toEqual({ min: 3, max: 12 });
  // A shipped quantity goes before the posted one, hence 5 and not 3.
  expect(range(true, ordered({ stored: { ...stored, sapShipmentQuantity: 5 } }))).toEqual({
    min: 5,
    max: 12,
  });
  // With nothing stored and no old quantity, the range runs from 0 to the line's present 4.
  expect(range(true, ordered({}))).toEqual({ min: 0, max: 4 });
  // Without undo the line's 10 is the most. Both ends count as inside.
  expect(['2', '3', '10', '11', ''].map((text) => quantityProblem(text, range(false)))).toEqual([
    '允许变更的数量范围是3 ~ 10',
    undefined,
    undefined,
    '允许变更的数量范围是3 ~ 10',
    '允许变更的数量范围是3 ~ 10',
  ]);
});

it('knows goods by a line of another number, and hands back only what was changed or dropped', () => {
  const kept = ordered({ key: 71, itemId: 1 });
  const dropped = ordered({ key: 2, itemId: 2 });
  const added = ordered({ key: 3, itemId: 3 });
  const goods = { key: 1, itemId: 1 };
  // The cart holds item 1 under key 71, so the match is by item; without one the goods keep their
  // own id.
  expect(keyInCart(goods, { [lineId(kept)]: kept })).toBe(lineId(kept));
  expect(keyInCart(goods, { [lineId(dropped)]: dropped })).toBe(lineId(goods));
  // `kept` is the same object on both sides and therefore counts as unchanged; a copy of it would
  // be handed back.
  expect(pickedLines([kept, dropped], [kept, added])).toEqual([{ ...dropped, quantity: 0 }, added]);
});
