/*
 * Checks when a form's save keeps its id and when it gets a new one.
 */
import { expect, it } from 'vitest';
import { operateCodes } from './operateCode';

it('keeps the id of a repeated save and gives a corrected one its own', () => {
  const codeOf = operateCodes();
  const first = codeOf({ remark: 'a', fee: 1 });
  // 13 digits of milliseconds, then 19 random characters.
  expect(first).toMatch(/^\d{13}[0-9a-zA-Z]{19}$/);
  expect(codeOf({ fee: 1, remark: 'a' })).toBe(first);
  expect(codeOf({ remark: 'b' })).not.toBe(first);

  const placing = operateCodes();
  expect(placing()).toBe(placing());
});
