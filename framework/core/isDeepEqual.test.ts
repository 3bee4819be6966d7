/*
 * Checks that values count as equal when their JSON is the same, apart from the order of members.
 */
import Big from 'big.js';
import { expect, it } from 'vitest';
import { isDeepEqual } from './isDeepEqual';

// JSON drops an undefined member but writes null, and a Big writes itself as the text "1.5".
it.each<[string, unknown, unknown, boolean]>([
  ['members in another order', { a: 1, b: [{ c: 2, d: 3 }] }, { b: [{ d: 3, c: 2 }], a: 1 }, true],
  ['a member that is undefined, and none', { a: 1, b: undefined }, { a: 1 }, true],
  ['a decimal and its text', { a: new Big('1.5') }, { a: '1.5' }, true],
  ['null and nothing', { a: null }, {}, false],
  ['rows in another order', [1, 2], [2, 1], false],
  ['nothing at all', undefined, undefined, true],
])('compares what would be sent: %s', (_case, one, other, expected) => {
  expect(isDeepEqual(one, other)).toBe(expected);
});
