/*
 * Checks the rules for the files of an application and the signed amounts that are sent.
 */
import { expect, test } from 'vitest';
import { type ChosenFile, filesProblem, isApplied, requestOf } from './application';

const account = { id: 1, companyName: '晟和' };
/**
 * The order number is the sum as text, and the service fees are 0, so a file passes as free of
 * them unless a case overrides one.
 */
const file = (sum: number, amount?: string, more?: Partial<ChosenFile>): ChosenFile => ({
  order: `${sum}`,
  sum,
  amount,
  costAz: 0,
  costWx: 0,
  costQt: 0,
  ...more,
});
const toZero = '费用抵消申请金额合计要为0';
const missing = '申请费用不能为空';

// The first case adds 0.1 + 0.2 - 0.3, which isn't quite 0 in binary fractions. An undefined fee
// counts as a fee, since only 0 is taken as none.
test.each([
  ['exact to the last decimal', 1, [file(5, '0.1'), file(6, '0.2'), file(-9, '0.3')], undefined],
  ['a cent too much', 1, [file(5, '0.1'), file(6, '0.21'), file(-9, '0.3')], toZero],
  ['nothing typed', 1, [file(5, '5'), file(-5)], missing],
  ['nothing to draw on', 1, [file(0, '5')], missing],
  ['more than the balance', 2, [file(100, '150')], undefined],
  ['a discount from a negative balance', 2, [file(-5, '5')], '票折申请不能使用带有负值的结案文件'],
  [
    'a discount for repairs',
    2,
    [file(5, '5', { costWx: undefined })],
    '安装费/维修费/其他费用/不能用来票折申请',
  ],
  ['a reversal for repairs', 3, [file(5, '5', { costWx: 5 })], undefined],
  ['a reversal of a negative balance', 3, [file(-5, '5')], '冲红金额不能使用带有负值的结案文件'],
])('an application: %s', (_name, type, files, problem) => {
  // The problem of the whole list goes first, then a file without an amount. False means neither
  // was found.
  expect(filesProblem({ type, files }) || (!files.every(isApplied) && missing)).toBe(problem ?? false);
});

test('amounts are sent with the sign of their balance, without the noise of binary fractions', () => {
  // 0.1 - 30 makes -29.9, and the rests are 0.3 - 0.1 = 0.2 and -80 + 30 = -50.
  const files = [file(0.3, '0.1'), file(-80, '30')];
  const { items, total } = requestOf({ account, type: 1, files, photos: [] }, '理由');
  expect(total).toBe(-29.9);
  expect(items).toMatchObject([
    { apply: 0.1, offsetBalance: 0.2, costDx: 0.1, costSqpz: 0, costCh: 0 },
    { apply: -30, offsetBalance: -50, costDx: -30 },
  ]);
});
