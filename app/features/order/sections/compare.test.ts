/*
 * Pins down what counts as a change when two versions of an order are compared, first field by
 * field and then line by line, and how the times of the after-sale system are turned into text.
 */
import { areLinesChanged } from 'app/features/goods/compareLines';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import { expect, it } from 'vitest';
import { crmTimeText } from '../installs/workOrderTimes';
import type { OrderDraft } from '../orderTypes';
import { readRecord } from './compare';

/**
 * Builds the smallest valid line, so that a case spells out only what matters to it.
 */
const line = (itemId: number, change: Partial<RetailOrderLine> = {}): RetailOrderLine => ({
  itemId,
  itemCode: `G${itemId}`,
  name: '',
  model: '',
  quantity: 1,
  ...change,
});

it('marks what differs after a change, and nothing on the side before it', () => {
  const from: OrderDraft = { remark: '旧', deliveryEndAt: null, attachmentList: [{ name: 'a', url: 'u' }] };
  const to: OrderDraft = { remark: '新', serverCode: '', attachmentList: [{ name: 'a', url: 'u' }] };
  const after = readRecord({ from, to, isDiff: true });
  expect(after.shown).toBe(to);
  expect(after.changed('remark')).toBe(true);
  // Null against missing and missing against an empty text are no change, and attachment lists are
  // compared by content, as these are two separate arrays.
  expect(after.changed('deliveryEndAt', 'serverCode', 'attachmentList')).toBe(false);
  expect(readRecord({ from, to }).changed('remark')).toBe(false);
});

// Order doesn't matter, but count, goods, quantity and serial do.
it.each<[string, RetailOrderLine[] | undefined, RetailOrderLine[] | undefined, boolean]>([
  ['no lines on either side', undefined, [], false],
  ['the same goods in another order', [line(1), line(2)], [line(2), line(1)], false],
  ['a line less', [line(1), line(2)], [line(1)], true],
  ['other goods', [line(1)], [line(2)], true],
  ['another quantity', [line(1)], [line(1, { quantity: 2 })], true],
  ['the first of two serials', [line(1), line(2)], [line(1, { posOrderSerial: 'P1' }), line(2)], true],
])('compares lines: %s', (_, from, to, changed) => {
  expect(areLinesChanged(from, to)).toBe(changed);
});

it('reads the times of the after-sale system, some of them in UTC', () => {
  // The second argument is the hours to add: 01:30 and 8 give 09:30, while without it the time is
  // only formatted.
  expect(crmTimeText('20240501013000', 8)).toBe('2024-05-01 09:30:00');
  expect(crmTimeText('20240501013000')).toBe('2024-05-01 01:30:00');
  expect([crmTimeText('0'), crmTimeText(undefined)]).toEqual(['--', '--']);
});
