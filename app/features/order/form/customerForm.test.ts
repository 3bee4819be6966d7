/*
 * Checks the customer part of the order form without rendering it: the rule for the second number,
 * whether a person is somebody else, and how typed values and a region become an order's receiver,
 * position and place. The cases share one set of `values` and one region `at`, and lay over them
 * only what they are about.
 */
import { expect, it } from 'vitest';
import {
  type CustomerValues,
  customerFields,
  isSomebodyElse,
  placeOf,
  positionOf,
  purchaserOf,
} from './customerForm';

const values: CustomerValues = {
  purchaserName: '王芳',
  purchaserContract: '13900000001',
  backupContract: '',
  address: '文三路1号',
  doorplate: '3幢',
};
const at = { province: '浙江省', city: '杭州市', region: '西湖区', provinceId: '330000' };

it.each([
  ['010-22223333', true],
  ['0755-1234567', true],
  ['13900000001', true],
  ['010-222233', false],
  ['01022223333', false],
  ['23900000001', false],
])('takes %s as a second number: %s', (number, expected) => {
  // Were the field gone, `every` on the empty list would be true and the rows that expect false
  // would fail.
  const rules = customerFields.find(({ name }) => name === 'backupContract')?.rules ?? [];
  expect(rules.every(({ pattern }) => pattern?.test(number))).toBe(expected);
});

// A typed number decides alone: 王小姐 with the customer's number is the same person, 王芳 with another
// number isn't. The name counts only without a number.
it.each([
  ['', '', false],
  ['王芳', '', false],
  ['李四', '', true],
  ['王小姐', '13900000001', false],
  ['王芳', '13900000002', true],
])(
  'finds that "%s" with the number "%s" is somebody else: %s',
  (purchaserName, purchaserContract, expected) => {
    const customer = { id: 1, name: '王芳', mobile: '13900000001' };
    expect(isSomebodyElse({ purchaserName, purchaserContract }, customer)).toBe(expected);
  },
);

it('replaces the whole receiver, by the customer unless somebody else is named', () => {
  expect(purchaserOf(values, at)).toMatchObject({
    receiverInfoType: 0,
    submittedReceiverInfoDto: { receiverName: '王芳', receiverProvince: '浙江省', receiverDoorplate: '3幢' },
  });
  // Passing a third argument is what makes the receiver somebody else. Without it the type is 0
  // and the customer's own data are used.
  const receiverAt = { ...at, region: '滨江区' };
  expect(purchaserOf({ ...values, receiverName: '李四' }, at, receiverAt)).toMatchObject({
    purchaserName: '王芳',
    region: '西湖区',
    receiverInfoType: 1,
    submittedReceiverInfoDto: { receiverName: '李四', receiverRegion: '滨江区' },
  });
});

const position = { adCode: '330106', longitude: 120.1, latitude: 30.2 };
// A town's `regionId` 44190001 is cut to its first six digits, 441900, the code of its city.
it.each([
  ['the same region', at, { region: '西湖区', regionId: '330106' }, position],
  ['another district', at, { region: '滨江区', regionId: '330108' }, { adCode: '330108' }],
  [
    'a town',
    at,
    { city: '东莞市', cityId: '441900', region: '东城街道', regionId: '44190001' },
    { adCode: '441900' },
  ],
  ['the first region', {}, { region: '西湖区', regionId: '330106' }, { adCode: '330106' }],
])('knows the position of %s', (_, before, chosen, expected) => {
  // `toEqual` ignores keys that are undefined, so the cleared longitude and latitude needn't be
  // listed.
  expect(positionOf({ ...before, ...position }, { ...at, ...chosen })).toEqual(expected);
});

it('reads the address of a potential customer', () => {
  const address = JSON.stringify({ ...at, address: '莫干山路' });
  const { address: street, ...place } = placeOf({ id: 1, address });
  expect([street, place.province]).toEqual(['莫干山路', '浙江省']);
  // Text that can't be parsed gives a place whose fields are all undefined, not an error.
  expect(placeOf({ id: 1, address: '{' })).toEqual({});
});
