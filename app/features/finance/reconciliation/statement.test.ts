/*
 * Checks how loans are grouped and summed, which of them a confirmation carries and where the
 * periods end, on plain objects and without requests.
 */
import { expect, test } from 'vitest';
import { currentTables, endDateOf, lastDayOf, loansOf, loansToConfirm } from './statement';

test('loans stand under their names with their sum; of two with one bank the later counts', () => {
  // Item 1 has 甲 twice: 0.1 replaces 5 but keeps its place before 乙, so the sum is 0.1 + 0.2.
  const figures = {
    payable: 9,
    depositEmpower: 0.1,
    depositSalesman: 0.2,
    dealerFeeInfoDetailList: [
      { loanItem: 1, bank: '甲', debt: 5 },
      { loanItem: 2, bank: '甲', debt: 1 },
      { loanItem: 1, bank: '乙', debt: 0.2 },
      { loanItem: 1, bank: '甲', debt: 0.1 },
    ],
  };
  const [payable, deposit] = currentTables(figures, loansOf(figures, { 1: '信用贷款', 2: '抵押贷款' }));
  expect(payable?.rows.map(({ title, value }) => [title, Number(value)])).toEqual([
    ['应付货款', 9],
    ['-应付柯洛货款', 0],
    ['-应还信用贷款', 0.3],
    ['--甲', 0.1],
    ['--乙', 0.2],
    ['-应还抵押贷款', 1],
    ['--甲', 1],
  ]);
  // Floats would give 0.30000000000000004; the two deposits left out add nothing.
  expect(deposit?.rows[0]).toEqual({ title: '保证金', value: '0.3' });
});

test('without a list of fees the loans that came with the figures count; an empty list confirms none', () => {
  const extraJson = { 信用贷款: { 甲: 5 } };
  // loansOf returns `extraJson` for null and for [] alike; only loansToConfirm tells them apart.
  const [none, empty] = [null, []].map((dealerFeeInfoDetailList) => {
    const figures = { extraJson, dealerFeeInfoDetailList };
    return loansToConfirm(figures, loansOf(figures, {}));
  });
  expect([none, empty]).toEqual([extraJson, {}]);
});

test('a statement ends with its month, and its figures with the month before it was drawn up', () => {
  // 2028 is a leap year, so February has 29 days.
  expect(lastDayOf('202802')).toBe('2028-02-29');
  expect(endDateOf('2028-03-31T10:00')).toBe('2028-02-29');
  expect(endDateOf('2027-01-02T10:00')).toBe('2026-12-31');
});
