/*
 * A dealer handles retail and wholesale orders here, in part while a clerk has the same order open
 * on another phone. The helpers bring a page to a known place, and each test goes on from there
 * through editing, audit, closing and cancelling. What one side does is checked on the other by
 * opening the order again. The backend is also made to refuse an audit or lose a reply, and its
 * request log shows which calls a wholesale order used.
 */
import type { Page } from '@playwright/test';
import { button, dialog, expect, openNotice, signIn, skipGuide, tapTwice, test, text, told } from './app';

const DEALER = '/api/parvenza/mobile/backDealer';

/**
 * Several boxes can carry the same name at once, so the last visible one is taken.
 */
const field = (page: Page, name: string | RegExp) =>
  page.getByRole('textbox', { name }).filter({ visible: true }).last();
const stamp = (page: Page, name: string) => page.getByLabel(name).filter({ visible: true }).last();

async function openAccount(page: Page, tile: string) {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await button(page, tile).click();
}

/**
 * The customer's name typed here is how lookAgain and the tests find the order later, so it has to
 * stay the same in all of them.
 */
async function takeOrder(page: Page) {
  await button(page, '新增订单').click();
  await button(page, '添加客户').click();
  await field(page, '客户姓名').fill('欧阳明月');
  await field(page, '客户手机').fill('13911112222');
  await field(page, '详细地址').fill('文三路1号');
  await field(page, '楼栋/门牌号').fill('1幢301室');
  // The order of the names is the order of the steps. '添加商品' is pressed twice: before an article
  // is picked, and again after it was confirmed.
  for (const name of [/所在地区/, '确定', '保存', '添加商品', /CXW-260-K101/, '确认', '添加商品'])
    await button(page, name).click();
  // Each '确定' confirms the time that was opened just before it.
  for (const name of ['起始时间', '确定', '结束时间', '确定', '提交订单']) await button(page, name).click();
  await told(page, '创建成功');
}

/** The clerk looks at the order anew. */
async function lookAgain(page: Page, answer?: string) {
  // The page has to be on the order or its form, with the list to return to. An answer is needed
  // where leaving a form with unsaved entries raises a question.
  await button(page, '返回').click();
  if (answer) await button(page, answer).click();
  await button(page, '欧阳明月的订单').click();
  await expect(text(page, '创单时间:')).toBeVisible();
}

async function cancelOrder(page: Page) {
  await button(page, '取消订单').click();
  // The box is ticked before the reason for it, the confirmation, is pressed. A second question
  // follows, and its button is looked up within the dialog because the order's own button has the
  // same name.
  await page.getByRole('checkbox', { name: '我已阅读' }).click();
  await button(page, '确定').click();
  await button(dialog(page, '确定取消该订单吗？'), '取消订单').click();
  await told(page, '订单已取消');
}

test('what a clerk sells the dealer corrects, audits, closes and cancels, and the clerk sees it', async ({
  page: clerk,
  newPhone,
  practice,
}) => {
  // Triples the time allowed, as two users take turns through a long journey.
  test.slow();
  await skipGuide(clerk);
  await signIn(clerk, '13800000002');
  await takeOrder(clerk);
  await button(clerk, '订单管理').click();
  await button(clerk, '欧阳明月的订单').click();

  // The dealer gets a page of its own, so both stay signed in and keep their screens open side by
  // side.
  const dealer = await newPhone();
  await openAccount(dealer, '零售订单');
  await button(dealer, '筛选').click();
  await field(dealer, '客户姓名').fill('欧阳');
  await button(dealer, '确定').click();
  const card = dealer.getByRole('button', { name: /订单号/ }).filter({ visible: true });
  // Exactly one card may be left by the filter, as the click below needs a single match.
  await expect(card).toHaveCount(1);
  await expect(card).toContainText('未审批');
  await card.click();

  // Both change it at the same time, and both changes stay.
  await button(dealer, '编辑').click();
  await button(dealer, '增加').click();
  // The dealer's form is open already, with the quantity raised but not saved, when the clerk adds
  // a remark. The dealer saves last, and still both x2 and the remark must show. A save that wrote
  // back the whole order as first loaded would wipe out the remark.
  await button(clerk, '编辑').click();
  await field(clerk, '备注信息').fill('送货走北门');
  await button(clerk, '提交订单').click();
  await told(clerk, '保存成功');
  await button(dealer, '提交订单').click();
  await told(dealer, '修改成功');
  await expect(text(dealer, 'x2')).toBeVisible();
  await expect(text(dealer, '送货走北门')).toBeVisible();

  // The clerk has the form open when the order is audited.
  await lookAgain(clerk);
  await button(clerk, '编辑').click();
  await field(clerk, '备注信息').fill('改走南门');
  const audit = { method: 'POST', path: `${DEALER}/storeOrder/audit` };
  // The prepared refusal meets the first attempt, and the second goes through. The same presses
  // therefore run twice and differ only in the outcome.
  await practice.reply({ ...audit, body: { success: false, error: '客户资料待核实' } });
  for (const outcome of ['客户资料待核实', '订单已审批通过']) {
    await button(dealer, '审 批').click();
    await button(dealer, '审批通过').click();
    await told(dealer, outcome);
  }
  await expect(stamp(dealer, '已审核')).toBeVisible();
  await expect(button(dealer, '编辑')).toHaveCount(0);
  // The clerk's form dates from before the audit and can still be submitted, so the refusal has to
  // come at this point.
  await button(clerk, '提交订单').click();
  await told(clerk, '该订单现在不能修改');
  await lookAgain(clerk, '放弃填写');
  await expect(stamp(clerk, '已审核')).toBeVisible();
  // The remark about the south gate was refused and then given up, so the last saved one is still
  // there.
  await expect(text(clerk, '送货走北门')).toBeVisible();

  await button(dealer, '关闭订单').click();
  await button(dialog(dealer, '确定关闭该订单？'), '关闭订单').click();
  await expect(stamp(dealer, '已关闭')).toBeVisible();
  await lookAgain(clerk);
  await expect(stamp(clerk, '已关闭')).toBeVisible();
  // The way back goes step by step: the order is opened again, then its audit is withdrawn, and
  // only then is it cancelled.
  await button(dealer, '开启订单').click();
  await button(dialog(dealer, '重新开启该订单？'), '开启订单').click();
  await button(dealer, '取消审批').click();
  await button(dealer, '确定弃审').click();
  await expect(stamp(dealer, '未审核')).toBeVisible();
  await cancelOrder(dealer);
  await lookAgain(clerk);
  await expect(stamp(clerk, '已取消')).toBeVisible();
});

test("a chain's order tells the chain's numbers at the dealer, whichever store was looked at last", async ({
  page,
  practice,
}) => {
  const { orders, stores } = practice.getState();
  // Takes an order that is not audited yet, then its store, and changes both in place before the
  // app loads them. If none were found, the changes would go to an empty object and the number
  // checked at the end would not appear.
  const order = orders.find(({ status, auditStatus }) => status === 1 && !auditStatus);
  const store = stores.find(({ storeBasicDto }) => storeBasicDto.id === order?.storeId);
  Object.assign(store?.storeBasicDto ?? {}, { channelType: 2 });
  Object.assign(order ?? {}, { stkOutStat: 17, outOrderSerial: 'XS-0099' });
  await openAccount(page, '零售订单');
  // The store's details get lost on the way at first. The screen must open all the same, and the
  // order's outside number appears after the retry.
  await practice.reply({
    method: 'GET',
    path: `/api/admin/mobile/store/${order?.storeId}/detail`,
    lost: 'before',
  });
  await openNotice(page, 'StoreOrderEditTime', { orderId: order?.id });
  await expect(text(page, '其他信息(可修改送货时间)')).toBeVisible();
  await button(page, '重试').click();
  await expect(text(page, 'XS-0099')).toBeVisible();
});

test('a wholesale order goes its way by calls of its own', async ({ page, practice }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openAccount(page, '批发订单');
  await expect(button(page, /下级经销商：/).first()).toBeVisible();
  await button(page, '筛选').click();
  // A trial click waits until the button could be pressed but does not press it. That way the
  // drawer is in place before the double click beside it.
  await button(page, '确定').click({ trial: true });
  // Beside the drawer, where an order lies beneath.
  await page.mouse.dblclick(20, 300);
  // This press works only if the second click of the pair did not open the order beneath the
  // closing drawer.
  await button(page, '筛选').click();
  await button(page, /^下级经销商/).click();
  // The drawer has a '确定' of its own under the dialog. The second tap must not reach it, since the
  // next step still needs the drawer open.
  await tapTwice(button(dialog(page, '选择经销商'), '确定'));
  await page.getByRole('checkbox', { name: '未审批' }).click();
  await button(page, '确定').click();
  await page.getByRole('tab', { name: '待发货' }).click();
  await page
    .getByRole('button', { name: /下级经销商：/ })
    .filter({ visible: true })
    .first()
    .click();

  await button(page, '编辑').click();
  await expect(button(page, '商品')).toHaveCount(0);
  // Its last goods stay: there are none to choose from.
  for (let step = 0; step < 3; step += 1) await button(page, '减少').click();
  await expect(button(page, '减少')).toBeDisabled();
  // Three presses took the quantity from 4 down to 1, where the button is disabled. Four more
  // bring it to 5, which is the x5 expected after saving.
  for (let step = 0; step < 4; step += 1) await button(page, '增加').click();
  await button(page, '提交订单').click();
  await told(page, '修改成功');
  await expect(text(page, 'x5')).toBeVisible();
  await button(page, '审 批').click();
  await button(page, '审批通过').click();
  await expect(stamp(page, '已审核')).toBeVisible();
  await cancelOrder(page);
  await expect(stamp(page, '已取消')).toBeVisible();
  // No request of the whole journey may have gone to the paths for retail or work orders. The path
  // is passed as the message, so a failure names the one that was called.
  for (const method of ['GET', 'POST', 'PUT'])
    for (const path of [`${DEALER}/storeOrder*`, `${DEALER}/workOrder*`, '/api/parvenza/mobile/order*'])
      expect(await practice.requests(method, path), path).toEqual([]);
});
