/*
 * A clerk enters a new customer, picks a product at a changed price, sets both times and submits;
 * the order must reach the backend with that name and price.
 */
import { expect, signIn, test } from './phone';

test('a clerk takes an order', async ({ phone, practice }) => {
  await signIn(phone, '13800000002');
  await phone.tap('新增订单');

  await phone.tap('添加客户');
  await phone.type('客户姓名', '王小明');
  await phone.type('客户手机', '13800000000');
  await phone.tap(/^所在地区/);
  await phone.turn('宁波市');
  await phone.tap('确定');
  await phone.type('详细地址', '文三路1号');
  await phone.type('楼栋/门牌号', '1幢301');
  await phone.tap('保存');

  await phone.tap('添加商品');
  await phone.tap(/CXW-260-K101/);
  await phone.type('商品价格', '1999.9');
  await phone.tap('确认');
  await phone.tap('添加商品');
  // Each picker is confirmed as it opens, without turning it.
  for (const row of ['起始时间', '结束时间']) {
    await phone.tap(row);
    await phone.tap('确定');
  }
  await phone.tap('提交订单');
  await phone.see('订单管理');
  const [order] = await practice.requests('POST', '/api/parvenza/mobile/order/new_order');
  // The price stays the string "1999.9", so no rounding slips in.
  expect(order?.body).toMatchObject({ purchaserName: '王小明', items: [{ retailPrice: '1999.9' }] });
});
