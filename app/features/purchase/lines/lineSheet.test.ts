import { expect, it } from 'vitest';
import type { Tenant } from '../tenant';
import { keyInCart, pickedLines } from './goodsLines';
import { type LineSheetOptions, quantityProblem, typingProblem } from './lineSheet';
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
  expect(typingProblem('5', planned, order(false))).toBeUndefined();
  expect(typingProblem('5.5', planned, order(false))).toBe('数量不能超过计划数量');
  expect(typingProblem('6', planned, order(true))).toBeUndefined();
  expect(typingProblem('6', ordered({}), order(false))).toBeUndefined();
});

it('keeps a placed order between what was shipped and what was ordered', () => {
  const line = ordered({ shippedQuantity: 3, oldQuantity: 10 });
  expect(['2', '3', '10', '11', ''].map((text) => quantityProblem(text, line))).toEqual([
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
  expect(keyInCart(goods, { [lineId(kept)]: kept })).toBe(lineId(kept));
  expect(keyInCart(goods, { [lineId(dropped)]: dropped })).toBe(lineId(goods));
  expect(pickedLines([kept, dropped], [kept, added])).toEqual([{ ...dropped, quantity: 0 }, added]);
});
