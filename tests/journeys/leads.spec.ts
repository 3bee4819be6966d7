/*
 * Follows a sales lead from a campaign through sharing and editing to an order, and tests the
 * number boxes under keys and an input method. The first journey saves against a refusal and a
 * lost reply and then checks that just one lead exists. It goes on to turn this lead into an order
 * and ends with the dealer's view. The second compares what is typed, key by key, with what the
 * box shows and what is finally sent. Searches are checked through the request log as well.
 */
import type { Page } from '@playwright/test';
import {
  button,
  expect,
  inputMethod,
  loseReply,
  openNotice,
  signIn,
  skipGuide,
  tapTwice,
  test,
  told,
} from './app';

const LEADS = '/api/parvenza/mobile/businessOpportunities';

const field = (page: Page, name: string) => page.getByRole('textbox', { name }).last();

test('a lead comes from a campaign, is shared, becomes an order, and its dealer follows it', async ({
  page,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '活动管理').click();
  await page.getByText('新居焕新季').click();
  await page.getByRole('button', { name: '添加商机' }).first().click();
  await page.getByRole('radio', { name: /吸油烟机/ }).click();
  await page.getByRole('radio', { name: /燃气灶/ }).click();
  await button(page, '确认套餐').click();

  const level = (stars: number) => page.getByRole('radio', { name: `${stars}星` }).last();
  await expect(level(4)).toBeChecked();
  await field(page, '定金金额').fill('300');
  // The deposit alone lifts the rating from four stars to five.
  await expect(level(5)).toBeChecked();
  await button(page, /意向品类/).click();
  await page.getByRole('checkbox', { name: '吸油烟机' }).click();
  await button(page, '展开燃气灶').click();
  await page.getByRole('checkbox', { name: '聚能' }).click();
  await button(page, '保存').click();
  await expect(page.getByText('燃气灶 > 聚能')).toBeVisible();
  // The customer's name is still missing, so this first attempt is stopped with a message.
  await button(page, '保存').click();
  await told(page, '请输入客户姓名');
  await field(page, '客户姓名').fill('司马清');
  await field(page, '手机号').fill('13911113333');
  await button(page, /家庭住址/).click();
  await button(page, /^安康小区/).click();

  const create = { method: 'POST', path: `${LEADS}/create` };
  // Saving is tried three ways: the backend refuses, then the reply is lost, then the button is
  // tapped twice. The entries must survive the failures, and the list must hold one lead in the
  // end.
  await practice.reply({ ...create, body: { success: false, error: '客户已被登记' } });
  await button(page, '保存').click();
  await told(page, '客户已被登记');
  await loseReply(page, `**${create.path}`);
  await button(page, '保存').click();
  await told(page, '当前网络异常，请稍后重试');
  await tapTwice(button(page, '保存'));
  await told(page, '保存成功');
  await expect(page.getByText('活动套餐')).toBeVisible();
  await button(page, '返回').click();
  await expect(page.getByText('活动列表')).toBeVisible();
  await button(page, '返回').click();

  await button(page, '商机管理').click();
  const ours = page.getByRole('button', { name: '司马清的商机' });
  await expect(ours, 'made once').toHaveCount(1);
  // The choices must close by the Escape key as well as by the browser's back step, and the list
  // must stay open beneath, since each round starts from it.
  for (const leave of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await button(page, '全部').click();
    await expect(page.getByRole('radiogroup')).toBeVisible();
    await leave();
    await expect(page.getByRole('radiogroup')).toHaveCount(0);
  }
  await button(page, '选择').click();
  await button(page, '商机共享').click();
  // Sharing without a chosen lead is refused. The selection is then left, because only after that
  // does a press on the lead open it.
  await told(page, '请选择商机');
  await button(page, '取消').click();
  await ours.click();
  await button(page, '商机共享').click();
  await button(page, '添加共享人').click();
  await page.getByRole('checkbox', { name: '马晓东' }).click();
  await button(page, '保存').click();
  await expect(page.getByText('共享人：马晓东')).toBeVisible();
  await button(page, '返回').click();

  await button(page, '编辑').click();
  await field(page, '楼栋/门牌号').fill('2幢601室');
  await button(page, '保存').click();
  await expect(page.getByText('2幢601室').last()).toBeVisible();

  // The campaign is reported with a status that stops the conversion at first. The second press
  // gets the backend's own reply and opens the order form.
  await practice.reply({
    method: 'GET',
    path: '/api/vorn/dms/acts',
    body: { success: true, data: [{ id: 61, status: 4 }] },
  });
  await button(page, '商机转订单').click();
  await told(page, '烟灶两件套未开始或已结束');
  await button(page, '商机转订单').click();
  await expect(field(page, '服务凭证')).toBeVisible();
  for (const day of ['起始时间', '结束时间']) {
    await button(page, day).click();
    await button(page, '确定').click();
  }
  await button(page, '提交订单').click();
  await told(page, '商机转订单成功');
  const [order] = await practice.requests('POST', '/api/parvenza/mobile/order/new_order');
  // The order takes over what the lead held, including the house number that was changed after the
  // lead was saved.
  expect(order?.body).toMatchObject({
    deposit: '300',
    purchaserName: '司马清',
    regionId: '330102',
    doorplate: '2幢601室',
  });
  // Waiting for some other lead shows that the list has loaded. Without it, the count of 0 below
  // would also pass on an empty screen.
  await expect(page.getByRole('button', { name: /的商机$/ }).first()).toBeVisible();
  await expect(ours).toHaveCount(0);

  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await button(page, '商机').click();
  await page
    .getByRole('button', { name: /的商机$/ })
    .first()
    .click();
  await expect(page.getByText('东城店')).toBeVisible();
});

test('a number is what was typed, by keys or an input method, and the caret stays where a key is refused', async ({
  page,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000007');
  await openNotice(page, 'OpportunityCreate');
  // The first function shows each interim text while composing, and the second puts in the final
  // one.
  const { compose, choose } = await inputMethod(page);

  await field(page, '客户姓名').fill('司马清');
  const mobile = field(page, '手机号');
  // The country code, spaces and dashes go, which leaves the eleven digits 13800000001.
  await mobile.fill('+86 138-0000 0001');
  // The caret moves behind "13", and the 5 is refused because the number is full. Delete then
  // removes the 8 and the 9 takes its place, giving 13900000001. A caret that had jumped to the
  // end would give another number.
  for (const key of ['Home', 'ArrowRight', 'ArrowRight', '5']) await mobile.press(key);
  await told(page, '最多输入11位');
  for (const key of ['Delete', '9']) await mobile.press(key);
  await expect(mobile, 'the caret stood after the second digit').toHaveValue('13900000001');

  const deposit = field(page, '定金金额');
  await deposit.click();
  // The comma is refused, and the 9 behind it is not taken either, so 199 remains.
  await deposit.pressSequentially('199,9');
  await told(page, '只能输入数字');
  await told(page, /核对/);
  await expect(deposit).toHaveValue('199');
  await deposit.press('Backspace');
  // After the Backspace 19 is left. The full-width 3 stays as it is while it is being composed and
  // becomes a plain digit once chosen, so the two rounds lead to 1939.
  for (const digit of ['３', '９']) {
    await compose(digit);
    await expect(deposit, 'nothing is rewritten meanwhile').toHaveValue(new RegExp(`${digit}$`));
    await choose(digit);
  }
  // The second point is dropped, which makes 1939.50 in the box. It is saved as 1939.5.
  await deposit.pressSequentially('..50');
  await expect(deposit).toHaveValue('1939.50');
  await deposit.press('Home');
  await compose('w', 'wan');
  await choose('万');
  await told(page, '只能输入数字');
  await expect(deposit).toHaveValue('1939.50');
  await button(page, '保存').click();
  await told(page, '保存成功');
  const [saved] = await practice.requests('POST', `${LEADS}/create`);
  expect(saved?.body).toMatchObject({ mobile: '13900000001', deposit: '1939.5' });

  await openNotice(page, 'OpportunitySearch');
  await page.getByRole('textbox').last().click();
  await compose('s', 'si', 'si ma');
  // Gives a delayed search time to go out, so that one for the interim letters would show up in
  // the log.
  await page.waitForTimeout(500);
  await choose('司马');
  await expect(button(page, '司马清的商机')).toBeVisible();
  const searches = async () =>
    (await practice.requests('GET', `${LEADS}/view`)).map(({ query }) => query.searchContent ?? '');
  expect((await searches()).filter((asked) => /[a-z]/.test(asked))).toEqual([]);
  // Nothing is chosen after this, yet the search must go out with the letters as they stand.
  await compose('K', 'KL');
  await expect.poll(searches, 'a phone composes Latin words, too').toContain('司马KL');
});
