/*
 * Checks that a customer's record survives the form: it is opened by `textsOf` and `choicesOf`,
 * passes `problemsOf`, and is packed again by `draftOf`. A second test opens a record whose JSON
 * is broken.
 */
import { expect, test } from 'vitest';
import type { PotentialCustomer } from '../resourceTypes';
import { type CustomerTexts, choicesOf, draftOf, problemsOf, textsOf } from './customerForm';

/**
 * The JSON fields are compared as plain strings, so the order of their keys counts too.
 */
const known = {
  name: '沈文洁',
  mobile: 'wx_shen',
  sex: '0',
  level: 'A',
  houseType: 0,
  bornDate: '1988-03-07T18:20:00.000Z',
  address:
    '{"provinceId":330000,"province":"浙江省","adCode":"330102","longitude":120.2,"address":"望江东路20号"}',
  demandCategory: '[{"id":3,"name":"燃气灶"}]',
  imagesInfoJson: '[{"name":"a.png","url":"http://files/a.png"}]',
};
const contact = { name: '许伟民', post: '设计师', mobile: '13710023757' };

// The ids come as number and as text and must keep their type. Medium 0 guards against treating 0
// as not chosen.
test.each([
  { channel: 0, subChannel: '', contractInfoDto: null },
  { channel: 2, subChannel: '{"name":"大禾家装","id":31002}', contractInfoDto: contact },
  { channel: 3, subChannel: '{"name":"暖阳地暖","id":"31003"}', contractInfoDto: null },
  { channel: 7, subChannel: '{"id":0,"name":"抖音"}', contractInfoDto: null },
  { channel: 7, subChannel: '{"id":2,"name":"业主论坛"}', contractInfoDto: null },
])('an opened customer is sent as he was known ($subChannel)', (origin) => {
  const customer = { ...known, ...origin, id: 7 } as Partial<PotentialCustomer>;
  const texts = textsOf(customer) as CustomerTexts;
  const choices = choicesOf(customer);
  expect(Object.values(problemsOf(choices)).filter(Boolean)).toEqual([]);
  expect(draftOf(texts, choices, { id: 7, storeId: 501 })).toMatchObject({ ...known, ...origin });
});

test('a damaged record opens with what can be read', () => {
  // '{' can't be parsed, so no id is found and the medium is asked for again.
  const choices = choicesOf({ channel: 7, subChannel: '{', address: 'null', demandCategory: '{}' });
  expect(choices).toMatchObject({ medium: undefined, region: {}, needs: [] });
  expect(problemsOf(choices)).toMatchObject({ source: false, medium: '第三方媒体：请选择第三方媒体' });
});
