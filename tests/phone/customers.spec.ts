/*
 * Takes an owner from the form for a potential customer to the saved entry, and on to a follow-up
 * that must then be readable on the screen. The request that reached the practice backend is
 * looked at last.
 */
import { expect, signIn, test } from './phone';

const CUSTOMERS = '/api/parvenza/mobile/smartStore/intentCustomer';

test('an owner takes down a potential customer, and what was agreed with him', async ({
  phone,
  practice,
}) => {
  await signIn(phone, '13800000001');
  await phone.tap('东城店');
  await phone.tap('增加意向客户');
  await phone.type('客户姓名', '司马清');
  await phone.type('手机号/微信号', '13655550001');
  await phone.tap('女');
  await phone.tap('潜在客户');
  await phone.type('预算(单位：元)', '18000');
  await phone.tap(/^产品需求/);
  for (const need of ['吸油烟机', '燃气灶']) await phone.tap(need);
  await phone.tap('确定');
  await phone.tap(/^获客渠道/);
  await phone.turn('自然进店');
  await phone.tap('确定');
  await phone.type('小区名称', '江南里');
  await phone.tap('保存');

  await phone.tap('意向客户管理');
  await phone.tap(/^司马清/);
  await phone.tap('跟进客户');
  await phone.type('请填写本次跟进的内容(最多200个字)', '周六到店看样');
  await phone.tap('确定');
  await phone.see('跟进内容：周六到店看样');
  // Mobile number and budget are expected as the strings that were typed; `toMatchObject` lets the
  // body hold further fields.
  const [customer] = await practice.requests('POST', `${CUSTOMERS}/create`);
  expect(customer?.body).toMatchObject({ mobile: '13655550001', budget: '18000' });
});
