/*
 * Adds contacts up to 联系方式-4, taps 删除 twice in a row and expects 联系方式-3 to be left.
 */
import { signIn, test } from './phone';

test('a double tap takes away one person of several, whatever moves up under the finger', async ({
  phone,
}) => {
  await signIn(phone, '13800000002');
  await phone.tap('增加渠道资源');
  await phone.tap('家装/设计公司');
  for (const place of [2, 3, 4]) {
    await phone.tap('增加联系人信息');
    await phone.see(`联系方式-${place}`);
  }
  await phone.tapTwice('删除');
  await phone.see('联系方式-3');
});
