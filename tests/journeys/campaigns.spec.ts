/*
 * Plays a store user's work with campaigns: one journey takes a combo at a changed price into an
 * order and swaps it for another campaign's combo, the other passes photos of a campaign back.
 * Both enter through `openCampaigns`. `practice.reply` prepares the backend's answer to a call and
 * comes before the tap that makes the call; `practice.requests` reads afterwards what the app has
 * sent. `told` uses up the messages as far as the one it finds, so its calls must keep the order
 * in which the app speaks.
 */
import type { Page } from '@playwright/test';
import { addPhoto, button, expect, signIn, skipGuide, tapTwice, test, told } from './app';

async function openCampaigns(page: Page) {
  await skipGuide(page);
  await signIn(page, '13800000002');
  // As many are running.
  await expect(button(page, '活动管理')).toContainText('2');
  await button(page, '活动管理').click();
}

async function chooseAll(page: Page, ...goods: string[]) {
  for (const name of goods) await page.getByRole('radio', { name }).click();
}

test('a combo goes from its campaign into an order and is exchanged there', async ({ page, practice }) => {
  await openCampaigns(page);
  await button(page, /新居焕新季/).click();
  // The script and the broken picture would each set `ran` on the top window if the frame let
  // them; the check below looks for it there, once the text has shown that the markup was drawn.
  const activityDetail = '<b>满五套有奖</b><script>top.ran = 1</script><img src="x" onerror="top.ran = 1">';
  await practice.reply({ method: 'GET', path: '/api/vorn/item/activities/61', body: { activityDetail } });
  await button(page, '活动详情').click();
  await expect(page.frameLocator('iframe').getByText('满五套有奖')).toBeVisible();
  expect(await page.evaluate(() => 'ran' in window)).toBe(false);
  await button(page, '返回').click();

  await button(page, '请输入搜索内容').click();
  await page.getByPlaceholder('请输入').last().fill('变频烟灶');
  const float = { method: 'GET', path: '/api/admin/mobile/config/app_config_sale_float' };
  await practice.reply({ ...float, lost: 'before' });
  await button(page, '下单').click();
  await told(page, '当前网络异常，请稍后重试');

  // The combo has opened although the call failed, and it can't be confirmed while nothing is
  // chosen.
  await expect(button(page, '确认套餐')).toBeDisabled();
  await chooseAll(page, '双腔吸油烟机 雅黑', '燃气灶 天然气');
  // How far the price may move isn't known yet.
  await practice.reply({ ...float, lost: 'before' });
  await button(page, /活动价/).click();
  await told(page, '当前网络异常，请稍后重试');
  // This tap asks for the setting again, now with success, so the price form opens.
  await button(page, /活动价/).click();
  await page.getByRole('textbox', { name: '套餐价' }).fill('');
  await button(page, '确认').click();
  await told(page, /^请输入商品金额$/);
  await page.getByRole('textbox', { name: '套餐价' }).fill('9000');
  await button(page, '确认').click();
  // The combo costs 6299, so 20% up ends at 7558.80 and 9000 is too much. The 5999.99 typed later
  // is less than 5% down and passes.
  await told(page, '价格上下浮动率不能超出20.00%');
  await button(page, '关闭').click();
  await button(page, /活动价/).click();
  await expect(page.getByRole('textbox', { name: '套餐价' }), 'what was not confirmed is gone').toHaveValue(
    '6299',
  );
  await page.getByRole('textbox', { name: '套餐价' }).fill('5999.99');
  await button(page, '增加').click();
  await button(page, '确认').click();
  await button(page, '确认套餐').click();
  // Two combos at 5999.99 make 11,999.98, and the screen shows that sum in two places.
  await expect(page.getByText('￥11,999.98')).toHaveCount(2);
  await button(page, /^变频烟灶/).click();
  // The order's row is edited by the price of one combo, not by the sum of both.
  await expect(page.getByRole('textbox', { name: '商品价格' })).toHaveValue('5999.99');
  await expect(page.getByRole('textbox', { name: '优惠金额' })).toHaveCount(0);
  await button(page, '确认').click();

  await button(page, '添加客户').click();
  const customer = {
    客户姓名: '欧阳明月',
    客户手机: '13911112222',
    详细地址: '文三路1号',
    '楼栋/门牌号': '1幢',
  };
  for (const [name, text] of Object.entries(customer)) await page.getByRole('textbox', { name }).fill(text);
  await button(page, /所在地区/).click();
  await button(page, '确定').click();
  await button(page, '保存').click();

  await button(page, '更换套餐').click();
  await expect(page.getByRole('button', { name: /新春蒸烤节/ })).toHaveCount(0);
  await button(page, /厨房升级月/).click();
  await button(page, /洗碗机净水套餐/).click();
  await chooseAll(page, '洗碗机', '净水器');
  await button(page, '确认套餐').click();
  // The exchange replaces the goods and keeps the customer who was added before.
  await expect(button(page, /欧阳明月/)).toBeVisible();
  for (const row of ['起始时间', '结束时间']) {
    await button(page, row).click();
    await button(page, '确定').click();
  }
  await button(page, '提交订单').click();
  await told(page, '创建成功');

  const [order] = await practice.requests('POST', '/api/parvenza/mobile/order/new_order');
  // An array must match in length too, so this also proves that the first campaign's combo has
  // left the order. The price is the new combo's 8299, not the 5999.99 typed for the old one.
  expect(order?.body.acts).toMatchObject([
    { activityId: 62, activityTitle: '厨房升级月', groupItems: [{ comboItems: [{ comboPrice: 8299 }] }] },
  ]);
});

test('photos of a campaign are passed back once, the whole store first', async ({ page, practice }) => {
  const send = { method: 'POST', path: '/api/vorn/activities/back' };
  const add = async (group: string) => {
    await addPhoto(page, group);
    // Waits until the photo shows under its group's name and number, such as 其他1, so that a save
    // can't come before it.
    await expect(page.getByLabel(`${group}1`)).toBeVisible();
  };
  await openCampaigns(page);
  await page.getByRole('button', { name: '回传' }).first().click();
  await expect(page.getByText('陈国华')).toBeVisible();
  await button(page, '回传').click();

  await add('其他');
  await button(page, '保存').click();
  await told(page, '门店全景或其他至少上传一张');
  await add('门店全景');
  // The call itself succeeds, but its body is false, and the app must report that as a failure.
  await practice.reply({ ...send, body: false });
  await button(page, '保存').click();
  await told(page, '上传活动照片失败');
  await tapTwice(button(page, '保存'));
  await told(page, '保存成功');
  await expect(page.getByText('暂无回传信息')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /林小燕/ })).toHaveCount(2);

  const sent = await practice.requests(send.method, send.path);
  // One is the refused call and one comes from the two quick taps; a third would mean that the
  // second tap was sent as well.
  expect(sent).toHaveLength(2);
  // 其他 was added before 门店全景, yet `full` must come first: the order is that of the groups, not of
  // the uploads.
  expect(sent[1]?.body).toMatchObject({
    backBy: '林小燕',
    storeName: '东城店',
    images: [{ type: 'full' }, { type: 'other' }],
  });
});
