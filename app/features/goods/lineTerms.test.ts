/*
 * Checks the line editor's rules: what blocks a line, what only brings a warning, and how the
 * total is settled. Items pass through `draftOf` first, so the rules see the text that the editor
 * would open on.
 */
import { expect, it } from 'vitest';
import { draftOf, type EditedItem, lineProblem, lineWarning, termsOf } from './lineTerms';

const band = { priceDown: 100, priceUp: 200 };

// Each row changes an item priced at 150; the optional third value marks it as a gift. Limits are
// inclusive: 100,000 passes and 100,000.01 doesn't, and a discount of 150 equals the price and
// passes. An enforced range with no `priceUp` lets 250 through.
it.each<[string | undefined, Partial<EditedItem>, boolean?]>([
  ['请输入商品金额', { retailPrice: 0 }],
  [undefined, { retailPrice: 0 }, true],
  [undefined, { retailPrice: 100_000 }],
  ['商品单价不能超过10万元', { retailPrice: 100_000.01 }],
  ['请输入正确的优惠金额', { discount: '.' }],
  [undefined, { discount: 150 }],
  ['优惠金额不能大于商品价格', { discount: 150.01 }],
  ['POS订单号格式为20位以内字母数字组合', { posOrderSerial: 'A-1' }],
  [undefined, { verificationCode: 'A-1 号' }],
  ['后台强制执行定价规则，商品的单价不能超出(100 ~ 200)范围', { retailPrice: 250, executeFlag: 1, ...band }],
  [undefined, { retailPrice: 250, executeFlag: 1, priceDown: 100 }],
  [undefined, { retailPrice: 250, executeFlag: 1, ...band }, true],
  [undefined, { retailPrice: 250, ...band }],
])('says %s', (problem, change, fromGift) => {
  const item = { name: '', retailPrice: 150, ...change };
  expect(lineProblem(draftOf(item), item, fromGift)?.text).toBe(problem);
});

it('only warns of a price beyond a range that is not enforced', () => {
  const item = { name: '', retailPrice: 99, ...band };
  expect(lineWarning(draftOf(item), item)).toBe(
    '商品的单价已超出后台的定价范围(100 ~ 200),请确认操作的可行性',
  );
});

it('settles a line to the cent', () => {
  // (0.3 − 0.1) × 3 must give exactly 0.60, which plain floating-point subtraction would miss.
  const draft = draftOf({ name: '', quantity: 3, retailPrice: 0.3, discount: 0.1 });
  expect(termsOf({ ...draft, retailPrice: '0.3' })).toMatchObject({ quantity: 3, totalPrice: '0.60' });
  expect(termsOf({ ...draft, retailPrice: '12', discount: '' })).toMatchObject({
    discount: '0',
    totalPrice: '36.00',
  });
});
