/*
 * Pins down how loosely values match, what the wheels show for chosen values and what a turn
 * reports, mostly on one small tree.
 */
import { expect, test } from 'vitest';
import { isSameValue, shownOptions, turnedValues } from './pickerColumns';

const option = (value: string | number, children?: object[]) =>
  ({ value, label: `${value}`, children }) as never;
const tree = [option(1, [option('1-1'), option('1-2')]), option(2, []), option(3, [option('3-1')])];

test.each([
  [1, '1', true],
  ['01', 1, true],
  ['01', '1', false],
  [['1'], 1, true],
  [0, '', false],
  [undefined, '', false],
])('%j and %j are the same value: %s', (a, b, same) => expect(isSameValue(a, b)).toBe(same));

test('what the wheels show is chosen', () => {
  const shown = (values: unknown[]) => shownOptions(tree, 2, values).map(({ value }) => value);
  expect(shown(['', ''])).toEqual([1, '1-1']);
  expect(shown(['1', '1-2'])).toEqual([1, '1-2']);
  // No child of 1 matches 'gone', so that wheel falls back to index 0.
  expect(shown(['1', 'gone'])).toEqual([1, '1-1']);
  // Option 2 has no children: its second column is empty and drops out.
  expect(shown([2])).toEqual([2]);
  expect(shownOptions([], 2, ['1'])).toEqual([]);
});

test('a turn reports texts; in a tree the later wheels begin anew, in lists they stay', () => {
  // Index 2 of the first wheel is 3; '1-2' is cut off, so '3-1' comes first.
  expect(turnedValues(tree, 2, ['1', '1-2'], 0, 2)).toEqual(['3', '3-1']);
  const list = [option(1), option(2)];
  expect(turnedValues([list, list], 1, [1, 2], 0, 1)).toEqual(['2', '2']);
});
