/*
 * Checks the region lookups against the real division data, which is loaded once and shared by all
 * the tests here. Names are looked up first, then the codes are checked throughout the table, and
 * last that lookups hand out copies where they differ from the table.
 */
import { expect, test } from 'vitest';
import {
  getAddressByLevel,
  getChainByAdCode,
  getChainByName,
  getChildrenByName,
  getCityListByAdCode,
  regionTable,
} from './regionData';

const names = async (code: string) => {
  const { province, city, region } = await getChainByAdCode(code);
  return [province.name, city.name, region.name];
};

test('the codes of the table lead to their names', async () => {
  expect(await names('330100')).toEqual(['浙江省', '杭州市', '上城区']);
  expect(await names('330106')).toEqual(['浙江省', '杭州市', '西湖区']);
  expect(await names('110105')).toEqual(['北京市', '北京市', '朝阳区']);
  // A county-level city directly under its province, and a city without districts: towns follow.
  expect(await names('429004')).toEqual(['湖北省', '仙桃市', '沙嘴街道']);
  expect(await names('44190001')).toEqual(['广东省', '东莞市', '东城街道']);
  // The first two digits find the province even where no city or district has the code; the rest
  // stays empty.
  expect(await names('339999')).toEqual(['浙江省', '', '']);
  expect(await names('990000')).toEqual(['', '', '']);
  expect(await getChainByName('浙江省', '宁波市')).toMatchObject({
    city: { id: '330200' },
    region: { id: '330203' },
  });
});

test('every region has a code of its own under that of its province', async () => {
  const codes = new Set<string>();
  for (const province of await regionTable())
    for (const city of province.children) {
      // A city's own code is answered with its first district, so a city without any would yield
      // an empty region.
      expect(city.children, city.name).not.toHaveLength(0);
      for (const { value } of [city, ...city.children]) {
        // A lookup stops at the first match, so a repeated code would hide the later region.
        expect(codes.has(value), value).toBe(false);
        expect(value.slice(0, 2)).toBe(province.value.slice(0, 2));
        codes.add(value);
      }
    }
});

test('lookups leave the table whole', async () => {
  expect((await getChildrenByName('北京市'))?.[0]).toMatchObject({ name: '北京市', children: null });
  // Still 16 districts, although the call before returned the same city with null children.
  expect((await getCityListByAdCode(110101))?.[0]?.children).toHaveLength(16);
  const [province] = await regionTable();
  const [copy] = await getAddressByLevel(2);
  expect(copy).toEqual(province);
  expect(copy).not.toBe(province);
  // Level 2 copies only the provinces; the cities below are still the table's own nodes.
  expect(copy?.children[0]).toBe(province?.children[0]);
});
