/*
 * Checks that ids match by their text, and that a missing id matches nothing, not even another
 * missing one.
 */
import { expect, it } from 'vitest';
import { hasId, type Id, isSameId, toggledId } from './ids';

it.each([
  [5, '5', true],
  ['5', 5, true],
  [0, '0', true],
  [5, 6, false],
  [0, '', false],
  [undefined, undefined, false],
  [null, 'null', false],
])('%j and %j are the same id: %s', (one, other, isSame) => {
  expect(isSameId(one, other)).toBe(isSame);
  // The extra 1 must never match; null becomes undefined because the list's type has no null.
  expect(hasId([1, one ?? undefined], other)).toBe(isSame);
});

it('ticks and unticks an id however it is written, and keeps the type that came', () => {
  expect(toggledId<Id>([1, '2'], 3)).toEqual([1, '2', 3]);
  expect(toggledId<Id>([1, '2', '3'], 3)).toEqual([1, '2']);
});
