/*
 * Checks the text formatters, the form rules, the picture addresses and the product code. Most
 * cases are pairs of a computed and an expected value in one table, so a new case is one more row.
 * The picture rows expect quality,q_50, which formatCdn adds as long as the connection isn't known
 * to be wifi or ethernet.
 */
import { mobileRule, phoneRule, priceRule, taxNumRule, telephoneRule } from 'framework/ui-kit/rules';
import { getPcode, setAppType } from 'host/productCode';
import { expect, test } from 'vitest';
import { formatCdn } from './formatCdn';
import {
  couponAnalytics,
  formatDate,
  formatPrice,
  formatToSafeName,
  formatWeekDay,
  fromNow,
  serializeData,
} from './formatters';

const now = Date.now();
/**
 * As digits in a text this is far above 10,000 and so read as milliseconds, while '2026-02-03'
 * parses to 2026 and stays a date.
 */
const noon = Date.parse('2026-02-03T12:05:09+08:00');
/**
 * Returns the texts that the rule accepts, so a row's refused samples are those absent from its
 * expected list.
 */
const passing = (rule: RegExp, ...texts: string[]) => texts.filter((text) => rule.test(text));
/**
 * On a picture 200 wide, 25 percent makes the w_50 of the watermark row; the host is cut off
 * before the encoding.
 */
const mark = { image: 'https://a.com/b/logo.png', percent: 25, offset: { x: 12, y: 12 } };

// The left values are computed while the table is built, before its tests run, so one that throws
// stops the whole file and not just its row.
test.each<[unknown, unknown]>([
  [formatDate(noon), '2026-02-03 12:05:09'],
  [formatDate(String(noon), 'Y年M月D日'), '2026年02月03日'],
  [formatDate('2026-02-03', 'M/D h'), '02/03 00'],
  [fromNow(now), formatDate(now, 'h:m')],
  [fromNow(now - 24 * 3_600_000), '昨天'],
  [fromNow(Date.parse('2020-01-02T00:00+08:00')), '2020年01月02日'],
  [formatWeekDay('2026-02-03'), '2026-02-03 (周二)'],
  [formatPrice(123456), '1234.56'],
  [formatPrice(0), 0],
  [couponAnalytics({ per: 10000, conditionFee: 5 }), '每满100元可用'],
  [couponAnalytics({ conditionQuantity: 3 }), '满3件可用'],
  [['', '张', '张三', '欧阳明月'].map(formatToSafeName), ['', '*', '张*', '欧**月']],
  [serializeData({ a: 1, b: { c: '月' } }), 'a=1&b={"c":"月"}'],

  [
    passing(mobileRule, '13800000001', '98123456789', '12800000001', '1380000000'),
    ['13800000001', '98123456789'],
  ],
  [passing(phoneRule, '0571-1234567', '10 12345678', '1234567'), ['0571-1234567', '10 12345678']],
  [passing(telephoneRule, '13800000001', '0571-1234567', '0571-123'), ['13800000001', '0571-1234567']],
  [passing(taxNumRule, 'a'.repeat(15), 'A1'.repeat(9), '1'.repeat(16)), ['a'.repeat(15), 'A1'.repeat(9)]],
  [passing(priceRule, '0', '0.5', '12.', '12.34', '012', '1.234'), ['0', '0.5', '12.', '12.34']],

  [
    formatCdn('https://a.com/b.jpg', 200, 100),
    'https://a.com/b.jpg?x-oss-process=image/resize,m_fixed,limit_0,w_200,h_100/quality,q_50',
  ],
  [
    formatCdn('//a.com/b.png', 5000, undefined, {}, { resizeM: 'lfit' }),
    'http://a.com/b.png?x-oss-process=image/resize,m_lfit,limit_0,w_4096/format,png/quality,q_50',
  ],
  [
    formatCdn('/b.jpg', 200, undefined, { mark }).split('/').at(-1),
    `watermark,image_${Buffer.from('b/logo.png?x-oss-process=image/resize,w_50').toString('base64url')},g_nw,x_12,y_12`,
  ],
  [formatCdn('data:image/png;base64,AA', 80), 'data:image/png;base64,AA'],
  [formatCdn(undefined, 80), 'https://static.korlo.example/no-picture.png'],
])('%j is %j', (computed, expected) => expect(computed).toEqual(expected));

// The app type is state that stays set, so the starting code has to be read before setAppType.
test('the product code follows the kind of app', () => {
  expect(getPcode()).toBe('01000000');
  setAppType('02', '门店app');
  expect(getPcode()).toBe('02000000');
});
