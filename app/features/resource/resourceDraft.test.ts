/*
 * Sends records with absent, null or zero members through the form without an edit: choicesIn and
 * textsIn read the record, draftOf builds the draft, and that is compared with `sent`, or with the
 * record itself where a case has no `sent`.
 */
import { expect, test } from 'vitest';
import { choicesIn, draftOf, textsIn } from './resourceDraft';
import { resourceForms } from './resourceForms';
import type { Resource } from './resourceService';
import type { ResourceKind } from './resourceTypes';

/**
 * The second case expects this very string back from draftOf, so the order of the members counts
 * too.
 */
const address = '{"provinceId":330000,"province":"浙江省","adCode":"330102","address":"望江东路20号"}';
const person = { name: '许伟民', post: '店长', mobile: '13710023757', wechat: 'xu' };

test.each<{ kind: ResourceKind; record: object; sent?: object }>([
  {
    kind: 1,
    record: { name: '沈文洁', sex: 0, level: 0, buyDate: '2021-05-17T08:30:00.000Z', houseType: 0, address },
    sent: { customerOrderInfoDto: { specificationList: [], attachmentList: '[]' } },
  },
  {
    kind: 1,
    record: { address, customerOrderInfoDto: { orderId: '7', amount: '8000', specificationList: ['Q9'] } },
  },
  {
    kind: 2,
    record: { companyName: '大禾家装', coopPeerBrand: 0, peerBrandName: '他牌', isVip: null, mobile: null },
    sent: { companyName: '大禾家装', peerBrandName: '他牌', isVip: null, contractInfoDtoList: [{}] },
  },
  {
    kind: 2,
    record: { customerOrderInfoDto: null, companyName: '大禾家装', contractInfoDtoList: [person] },
    sent: { contractInfoDtoList: [person] },
  },
  {
    kind: 4,
    record: { name: '裘师傅', jobs: '木工', contractInfoDtoList: null },
    sent: { contractInfoDtoList: [] },
  },
])('a resource of kind $kind is sent as it came, whatever it lacks: $record', ({ kind, record, sent }) => {
  const form = resourceForms[kind];
  const resource = { ...record, kind } as Resource;
  const choices = choicesIn(form, resource);
  // textsIn covers only the form's own text rows. The people's texts are added under the names
  // that contactField gives, such as `name-0`; without them draftOf would send '' for each of the
  // three in a form with contacts.
  const people = choices.contacts.flatMap(({ key, name = '', post = '', mobile = '' }) => [
    [`name-${key}`, name],
    [`post-${key}`, post],
    [`mobile-${key}`, mobile],
  ]);
  const draft = draftOf(form, choices, { ...textsIn(form, resource), ...Object.fromEntries(people) });
  // toMatchObject passes over members that only the draft has, but an array must have the expected
  // length: `[{}]` asks for exactly one person.
  expect(draft).toMatchObject(sent ?? record);
});
