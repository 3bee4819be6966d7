/*
 * Walks through purchase orders in the browser: finding, deleting, cancelling, changing and
 * creating them, and following a shipment to its stock notes. The tests sign in by phone number,
 * pick an account and work by visible labels, starting either from a tile through open or from a
 * notice through openNotice. practice plays the server: a reply must be queued there before the
 * tap that uses it up, its state supplies fitting orders, and the requests it recorded are read
 * afterwards. The tests inside the loop run once for each entry of tenants.
 */
import type { Page } from '@playwright/test';
import { button, dialog, expect, hold, openNotice, signIn, tapTwice, test, text, told } from './app';

const CANCEL = '/api/misc_trade_center/bps/mobile/dealer/purchase_order/cancelOrder';
const CANCEL_CHANGE = '/api/misc_trade_center/bps/mobile/dealer/purchase_order/cancelChange';

/**
 * A locator that matches several elements makes a click throw, so first() settles on one tile;
 * exact keeps a tile with a longer name from matching.
 */
async function open(page: Page, phone: string, account: string, tile: string) {
  await signIn(page, phone);
  await page.getByText(account).click();
  await page.getByRole('button', { name: tile, exact: true }).first().click();
}

/**
 * Amounts are kept as the page prints them, with currency sign and thousands separator, because
 * they are compared as text. promotion belongs to the one card the filter leaves, changed to the
 * details of the rejected change.
 */
const tenants = [
  {
    tenant: 'dealer',
    phone: '13800000004',
    account: '杭州晟和厨电有限公司',
    promotion: '￥3,457.54',
    changed: ['￥23,748.31', '￥10,945.89'],
  },
  {
    tenant: 'smart kitchen',
    phone: '13800000006',
    account: '杭州途悦整体厨房有限公司',
    promotion: '￥3,368.06',
    changed: ['￥33,624.66', '￥23,135.42'],
  },
];

for (const { tenant, phone, account, promotion, changed } of tenants) {
  test(`${tenant}: tabs and filters find orders together`, async ({ page }) => {
    await open(page, phone, account, '订单列表');
    // A locator is evaluated anew at each use, so this one follows the list through all filters
    // and tabs below.
    const cards = page.getByRole('button', { name: /^CG/ });
    // nth counts from 0, so at least six orders must be there first. Only then does the later
    // count of 1 prove that the filter removed something.
    await expect(cards.nth(5)).toBeVisible();

    await button(page, '筛选').click();
    await page.getByRole('radio', { name: '广宣品' }).click();
    await page.getByRole('checkbox', { name: '广宣物料' }).click();
    await button(page, '确定').click();
    // The filter was confirmed before the tab changes. One card here and none on the next tab show
    // that both conditions apply at once.
    await page.getByRole('tab', { name: '审核中' }).click();
    await expect(cards).toHaveCount(1);
    await expect(cards).toContainText(promotion);
    await page.getByRole('tab', { name: '待发货' }).click();
    await expect(page.getByText('没有搜索到符合条件的信息')).toBeVisible();

    await button(page, '筛选').click();
    // Resetting takes effect without a confirming tap and also returns the tab to 全部.
    await button(page, '重置').click();
    await expect(page.getByRole('tab', { name: '全部', selected: true })).toBeVisible();
    await expect(cards.nth(5)).toBeVisible();
  });

  test(`${tenant}: an order shows where it stands and takes what it offers once`, async ({
    page,
    practice,
  }) => {
    await open(page, phone, account, '订单列表');
    await page.getByRole('tab', { name: '待发货' }).click();
    await button(page, /^CG.*待发货.*失败/).click();
    await expect(text(page, /在销售组织 1010 中未维护/)).toBeVisible();
    // A count of 0 would pass on a page that is still loading, which is why the reason of the
    // failure is awaited first.
    await expect(page.getByRole('button', { name: '变更' })).toHaveCount(0);
    await button(page, '返回').click();

    await page.getByRole('tab', { name: '待提交' }).click();
    const drafts = page.getByRole('button', { name: /^CG.*待提交/ });
    await drafts.last().scrollIntoViewIfNeeded();
    // \w does not match Chinese characters, so the match ends where the serial ends. The serial is
    // kept to check that this very draft is gone while others may remain.
    const [draft = ''] = /^CG\w+/.exec((await drafts.last().textContent()) ?? '') ?? [];
    await drafts.last().click();
    await expect(button(page, '编辑')).toBeVisible();
    await button(page, '删除').click();
    // The page behind has a 删除 button too, so the search is limited to the dialog.
    await button(dialog(page, '确定删除该订单吗？'), '删除').click();
    await expect(page.getByRole('button', { name: draft })).toHaveCount(0);

    await page.getByRole('tab', { name: '全部', exact: true }).click();
    await button(page, /^CG.*已驳回/)
      .last()
      .click();
    // The refusal stands in the body as success: false. Its text must reach the user, the dialog
    // must close, and the order must still offer to be cancelled.
    await practice.reply({ method: 'POST', path: CANCEL, body: { success: false, error: '订单正在处理' } });
    await button(page, '取消').click();
    await button(page, '取消订单').click();
    await told(page, '订单正在处理');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await button(page, '取消').click();
    await tapTwice(button(page, '取消订单'));
    await expect(text(page, '已取消')).toBeVisible();
    await expect(page.getByRole('button', { name: '取消' })).toHaveCount(0);
    // One refused request plus one from the double tap makes 2; a third would mean that both taps
    // were sent.
    expect(await practice.requests('POST', CANCEL)).toHaveLength(2);
  });

  test(`${tenant}: a rejected change is compared and given up`, async ({ page, practice }) => {
    await open(page, phone, account, '订单列表');
    // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
    // before scrolling.
    await page.mouse.move(180, 400);
    const rejected = page.getByRole('button', { name: /^CG.*变更驳回/ });
    // Each round scrolls 900 pixels and looks for 200 ms. With the normal timeout a round that
    // finds nothing would wait far longer before scrolling on.
    await expect(async () => {
      await page.mouse.wheel(0, 900);
      await expect(rejected).toBeVisible({ timeout: 200 });
    }).toPass();
    await rejected.click();
    await button(page, '查看详情').click();
    await expect(text(page, '采购商品')).toBeVisible();
    await expect(page.getByText('信息有变更')).toHaveCount(1);
    // Both quantities, 3 and 1, have to stand side by side for the comparison.
    await expect(text(page, /采购数量：3\s+1$/)).toBeVisible();
    for (const amount of changed) await expect(text(page, amount)).toBeVisible();
    await button(page, '返回').click();

    // These characters have a meaning in a query string: unencoded, & would start a new parameter,
    // # would cut off the rest and + would be read as a space. The reason travels in the query
    // although the request is a POST, so it is compared in full at the end.
    const reason = '仓库已腾空 & 改期=#2+1 100%';
    await button(page, '取消变更').click();
    await expect(button(page, '提交')).toBeDisabled();
    await page.getByRole('textbox', { name: '请输入取消变更原因' }).fill(reason);
    await button(page, '提交').click();
    const question = dialog(page, '确定取消变更吗？');
    await button(question, '暂不取消').click();
    // What was given up, or sent, holds nobody back.
    await button(page, '返回').click();
    await rejected.click();
    await button(page, '取消变更').click();
    await page.getByRole('textbox', { name: '请输入取消变更原因' }).fill(reason);
    await button(page, '提交').click();
    // The confirming button bears the same name as the one that opened the form, hence the search
    // inside the dialog.
    await button(question, '取消变更').click();
    await expect(text(page, '待发货')).toBeVisible();
    const [sent] = await practice.requests('POST', CANCEL_CHANGE);
    expect(sent?.query.cancelLog).toBe(reason);
    await button(page, '返回').click();
    await expect(button(page, '筛选')).toBeVisible();
  });
}

test('an order without its lists shows, and an express draft keeps its customer', async ({
  page,
  practice,
}) => {
  // None of the order's lists is filled: the goods are null in the reply and other lists are
  // absent, yet the page must still draw its headings.
  const order = { id: 1, orderSerial: 'CG1', status: 10, statusName: '待提交', type: 10, shipmentType: '2' };
  await practice.reply({
    method: 'GET',
    path: '/api/misc_trade_center/bps/mobile/dealer/purchase_order/view_merge_detail',
    body: { success: true, data: { ...order, receiverName: '欧阳明月', purchaseOrderMergeSkuVoList: null } },
    times: 2,
  });
  await signIn(page, '13800000006');
  await page.getByText('杭州途悦整体厨房有限公司').click();
  await openNotice(page, 'QXPurchaseOrderDetail', { orderSerial: 'CG1' });
  await expect(text(page, '采购商品')).toBeVisible();
  await button(page, '编辑').click();
  await expect(button(page, /收货信息.*欧阳明月/)).toBeVisible();
});

test('the record of a change names the customer whom the order goes to now', async ({ page, practice }) => {
  // The order is picked by its properties, not by a fixed serial. Here shipmentType is a number,
  // whereas the reply in the test above carries it as a string.
  const order = practice
    .getState()
    .purchase.orders.find((one) => one.status === 40 && one.shipmentType === 2);
  await signIn(page, '13800000006');
  await page.getByText('杭州途悦整体厨房有限公司').click();
  await openNotice(page, 'QXPurchaseOrderDetail', { orderSerial: order?.orderSerial });
  await button(page, '变更').click();
  await button(page, /收货信息.*郑晓岚/).click();
  await page.getByRole('textbox', { name: /详细地址/ }).fill('学院路1号');
  await button(page, '保存').click();
  await page.getByRole('textbox', { name: '变更原因' }).fill('客户搬家');
  await button(page, '获取订单价格').click();
  // Submitting waits for this message, so the order is not sent before its new price is there.
  await told(page, '获取价格成功');
  await button(page, '提交订单').click();
  // The count makes sure that the new record is listed before first() picks the one to open.
  await expect(button(page, '查看详情')).toHaveCount(2);
  await button(page, '查看详情').first().click();
  await expect(text(page, /学院路1号/)).toBeVisible();
  // Only the address was edited, so just one section may be marked as changed.
  await expect(page.getByText('信息有变更')).toHaveCount(1);
});

test('who may order and not see the orders still orders, and is asked when an answer was lost', async ({
  page,
  practice,
}) => {
  // The state is edited in place and before signing in, so the session starts without the right to
  // see the list.
  for (const { accounts } of practice.getState().users)
    for (const account of accounts)
      account.rights = account.rights.filter((right) => right !== 'dealers-order-list');
  await open(page, '13800000004', '杭州晟和厨电有限公司', '新增订单');
  await page.getByRole('radio', { name: '广宣品' }).click();
  await page.getByRole('checkbox', { name: '广宣物料' }).click();
  await button(page, /送达方/).click();
  await button(page, '确定').click();
  // The type that is chosen already: everything stays.
  await page.getByRole('radio', { name: '广宣品' }).click();
  // A draft may do without goods.
  await button(page, '提交订单').click();
  await told(page, '请选择最少一件商品');
  const path = '/api/misc_trade_center/bps/mobile/dealer/purchase_order/create';
  await practice.reply({ method: 'POST', path, lost: 'before' });
  await button(page, '保存草稿').click();
  await told(page, '当前网络异常，请稍后重试');
  // After a lost answer the page cannot know whether the order exists. The second tap must
  // therefore ask before it sends again, and the reply queued meanwhile is meant for that
  // confirmed attempt.
  await button(page, '保存草稿').click();
  // Whatever comes back, the order is there.
  await practice.reply({ method: 'POST', path, body: { success: true, result: 5 } });
  await button(dialog(page, '上次提交的结果无法确认'), '重新提交').click();
  await told(page, '保存草稿成功');
});

test('who leaves while a change is being sent sees the order as it is then', async ({ page, practice }) => {
  const order = practice
    .getState()
    .purchase.orders.find((one) => one.companyId === 301 && one.status === 40 && one.synStatus === '01');
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await openNotice(page, 'PurchaseOrderDetail', { orderSerial: order?.orderSerial });
  await button(page, '变更').click();
  await page.getByRole('textbox', { name: /变更原因/ }).fill('客户减少订货');
  await button(page, '减少').first().click();
  await button(page, '获取订单价格').click();
  await told(page, '获取价格成功');
  // The executor of a Promise runs at once, so send is the real resolver by the time the route
  // below waits for left. The empty function only gives the variable a value until then.
  let send = () => {};
  const left = new Promise<void>((resolve) => {
    send = resolve;
  });
  // The route has to be in place before the order is submitted; it holds the request back until
  // send is called.
  await page.route('**/dealer/purchase_order/change', async (route) => {
    await left;
    await route.continue();
  });
  await button(page, '提交订单').click();
  await button(page, '返回').click();
  await button(page, '仍然离开').click();
  // The change has not reached the server yet, so the order still offers 变更. Once the request is
  // let through, the open page must show the new status without being reloaded.
  await expect(button(page, '变更')).toBeVisible();
  send();
  await expect(text(page, '变更审核中')).toBeVisible();
});

test('a shipment leads to the notes of its stock', async ({ page }) => {
  await open(page, '13800000004', '杭州晟和厨电有限公司', '发货单');
  await page.getByRole('tab', { name: '部分入库' }).click();
  await button(page, /^FH/).last().click();
  const note = button(page, /^入库单号：/).last();
  // The number is cut free of its label and read before the tap, since it has to be found again on
  // the page that opens.
  const stockNo = ((await note.textContent()) ?? '').replace(/^入库单号：\s*/, '');
  await note.click();
  await expect(text(page, '发货商品')).toBeVisible();
  await expect(text(page, stockNo)).toBeVisible();
  await expect(text(page, /数量: \d+/)).toBeVisible();
});

test('an account never shows the orders of another one', async ({ page, practice }) => {
  const path = '/api/misc_trade_center/mobile/dealer/purchase_order/view';
  await open(page, '13800000004', '杭州晟和厨电有限公司', '订单列表');
  await expect(button(page, /^CG/).first()).toBeVisible();
  await openNotice(page, 'FuncList', { dealerId: 302 });
  // Entering the other account is stopped halfway: its request has arrived but gets no answer
  // until release. Going back in the meantime must leave the first account's orders usable.
  const entering = await hold(page, '**/mobile/dealer/taskProgress');
  await button(page, /^运营管理/).click();
  await entering.arrived;
  await page.goBack();
  await page.getByRole('tab', { name: '待发货' }).click();
  await expect(button(page, /^CG/).first()).toBeVisible();
  await entering.release();
  await button(page, '返回').click();
  await button(page, '切换户头').click();
  await page.getByText('宁波晟和电器商行').click();
  // The first read for the new account fails on purpose. Orders left over from the previous
  // account would show up here in place of the retry button, and after the retry the list must be
  // empty.
  await practice.reply({ method: 'GET', path, status: 500, body: { message: '订单读取失败' } });
  await button(page, '订单列表').click();
  await button(page, '加载失败，点击重试').click();
  await expect(page.getByText('还没有采购单')).toBeVisible();
});
