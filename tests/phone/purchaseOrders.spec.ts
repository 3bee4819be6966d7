/*
 * Plays two journeys with purchase orders, a new one and a change, and then checks what the
 * practice backend has recorded. Both fetch the price before they submit, and wait for the screen
 * that follows before they read the requests.
 */
import { expect, signIn, test } from './phone';

const BPS = '/api/misc_trade_center/bps';

test('a dealer orders goods', async ({ phone, practice }) => {
  await signIn(phone, '13800000004');
  await phone.tap('杭州晟和厨电有限公司');
  await phone.tap('新增订单');
  await phone.tap('广宣品');
  await phone.tap('广宣物料');
  for (const row of [/^送达方/, /^一键设置收货日期/]) {
    await phone.tap(row);
    await phone.tap('确定');
  }
  await phone.tap('添加商品');
  await phone.tap(/^商品编码/);
  await phone.type(/量$/, '37');
  await phone.tap('确认');
  await phone.tap('添加商品');
  await phone.tap('获取订单价格');
  await phone.told('获取价格成功');
  await phone.tap('提交订单');
  await phone.see('订单列表');
  const [order] = await practice.requests('POST', `${BPS}/mobile/dealer/purchase_order/create`);
  // The body is searched as JSON text, so the nesting doesn't matter, but the quantity must be a
  // number: "37" in quotes would not match. Without a recorded request there is no text, and the
  // check fails.
  expect(JSON.stringify(order?.body)).toContain('"quantity":37');
});

test('a smart kitchen changes an order that waits to be sent', async ({ phone, practice }) => {
  await signIn(phone, '13800000006');
  await phone.tap('杭州途悦整体厨房有限公司');
  await phone.tap('订单列表');
  await phone.tap('待发货');
  await phone.tap(/^CG/);
  await phone.tap('变更');
  await phone.type(/变更原因/, '客户减少订货');
  await phone.tap('减少');
  await phone.tap('获取订单价格');
  await phone.told('获取价格成功');
  await phone.tap('提交订单');
  await phone.see(/变更审核中/);
  const [change] = await practice.requests('POST', `${BPS}/qx/dealer/purchase_order/change`);
  expect(JSON.stringify(change?.body)).toContain('客户减少订货');
});
