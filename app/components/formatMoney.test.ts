/*
 * Checks `formatMoney` against a table: grouped thousands, noise of fractions, exponents, negative
 * zero, and "0" for what is no amount.
 */
import { expect, it } from 'vitest';
import { formatMoney } from './formatMoney';

it.each([
  [1234567.891, '1,234,567.891'],
  [0.1 + 0.2, '0.3'],
  [-1234.5, '-1,234.5'],
  [-123, '-123'],
  ['1000', '1,000'],
  ['100.00', '100'],
  [12.345678, '12.345678'],
  [1e21, '1,000,000,000,000,000,000,000'],
  [0.0000001, '0.0000001'],
  [-0, '0'],
  ['', '0'],
  ['未知', '0'],
  [undefined, '0'],
  [Number.NaN, '0'],
])('writes %j as %s', (amount, text) => {
  expect(formatMoney(amount)).toBe(text);
});
