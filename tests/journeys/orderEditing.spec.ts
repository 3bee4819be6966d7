/*
 * Drives one purchase order through its whole life, once for each tenant: drafted, saved,
 * submitted, rejected, resubmitted, approved and finally changed. The page does the buyer's part,
 * while practice stands in for the backend: it plants replies, gives the office's verdicts and
 * hands back the requests it got. The steps build on one another, since a status looked for in the
 * list comes from the verdict just before it, and the id that the verdicts need is read from the
 * submission.
 */
import type { Page } from '@playwright/test';
import { button, expect, loseReply, signIn, tapTwice, test, text, told } from './app';

const TRADE = '/api/misc_trade_center/bps';

async function pick(page: Page, row: RegExp) {
  // The row opens a picker, and 确定 takes what the picker has preselected, so a picker without a
  // preset choice would break this.
  await button(page, row).click();
  await button(page, '确定').click();
}

/** Sets the quantity of the first goods in the editor. */
async function setQuantity(page: Page, quantity: string) {
  // Screens beneath stay in the page, so hidden goods have to be dropped before the first is
  // taken.
  await page
    .getByRole('button', { name: /商品编码/ })
    .filter({ visible: true })
    .first()
    .click();
  // The label is matched by its ending, which fits the plain quantity as well as 变更后数量.
  await page.getByRole('textbox', { name: /量$/ }).last().fill(quantity);
  await button(page, '确认').click();
}

/**
 * The last field, most, is the upper limit offered for a second change. The order is approved at 3
 * and then changed to 1: for the dealer the limit follows down to 1, for the smart kitchen it
 * stays at 3.
 */
const tenants = [
  {
    tenant: 'dealer',
    phone: '13800000004',
    account: '杭州晟和厨电有限公司',
    create: `${TRADE}/mobile/dealer/purchase_order/create`,
    resubmit: '变更',
    most: 1,
  },
  {
    tenant: 'smart kitchen',
    phone: '13800000006',
    account: '杭州途悦整体厨房有限公司',
    create: `${TRADE}/qx/dealer/purchase_order/create`,
    resubmit: '驳回提交',
    most: 3,
  },
];

for (const { tenant, phone, account, create, resubmit, most } of tenants)
  test(`${tenant}: an order is drawn up, corrected, placed and changed at the backend's prices`, async ({
    page,
    practice,
  }) => {
    await signIn(page, phone);
    await page.getByText(account).click();
    await button(page, '新增订单').click();
    await page.getByRole('radio', { name: '常规' }).click();
    await pick(page, /选择计划/);
    await pick(page, /送达方/);
    await pick(page, /一键设置收货日期/);
    await setQuantity(page, '2');
    await button(page, '保存草稿').click();
    await told(page, '请先获取订单价格');
    await button(page, '获取订单价格').click();
    await told(page, '获取价格成功');
    const save = { method: 'POST', path: create };
    await practice.reply({ ...save, body: { success: false, error: '额度不足' } });
    await button(page, '保存草稿').click();
    await told(page, '额度不足');
    await loseReply(page, `**${create}*`);
    await button(page, '保存草稿').click();
    await told(page, '当前网络异常，请稍后重试');
    await setQuantity(page, '1');
    await button(page, '获取订单价格').click();
    await told(page, '获取价格成功');
    await tapTwice(button(page, '保存草稿'));
    await told(page, '保存草稿成功');
    const saves = await practice.requests(save.method, save.path);
    // One save refused, one whose reply was lost and one double tap make three requests, so the
    // second tap sent nothing. The numeric id in the third shows that it refers to an order
    // already made.
    expect(saves).toHaveLength(3);
    expect(saves[2]?.body.id, 'the order was made once').toEqual(expect.any(Number));

    await button(page, '订单列表').click();
    // The latest order stands first.
    const ours = page.getByRole('button', { name: /^CG/ }).filter({ visible: true }).first();
    // Waiting for the status first keeps the click from landing on a row that still shows the
    // state before the verdict.
    const openAs = async (status: string) => {
      await expect(ours).toContainText(status);
      await ours.click();
    };
    await openAs('待提交');
    await button(page, '编辑').click();
    await expect(button(page, /送达方/)).toBeVisible();
    await button(page, '提交订单').click();
    await expect(text(page, '审核中')).toBeVisible();
    // Drafts and submissions go to the same path; check: true marks the submission. Its id is what
    // the office's verdicts below refer to.
    const sent = (await practice.requests(save.method, save.path)).at(-1)?.body;
    expect(sent).toMatchObject({ check: true });
    const id = Number(sent?.id);

    await practice.office({ kind: 'purchaseOrder', id, verdict: 'reject', reason: '数量请核对' });
    await button(page, '返回').click();
    await openAs('已驳回');
    await button(page, resubmit).click();
    await setQuantity(page, '3');
    await button(page, '获取订单价格').click();
    await told(page, '获取价格成功');
    await button(page, '提交订单').click();
    await expect(text(page, '审核中')).toBeVisible();

    await practice.office({ kind: 'purchaseOrder', id, verdict: 'approve' });
    await button(page, '返回').click();
    await openAs('待发货');
    await button(page, '变更').click();
    await setQuantity(page, '9');
    await told(page, '允许变更的数量范围是0 ~ 3');
    // The refused 9 leaves the editor open, so the field is filled again without opening the goods
    // anew.
    await page.getByRole('textbox', { name: '变更后数量' }).fill('3');
    await button(page, '确认').click();
    await page.getByRole('textbox', { name: '变更原因' }).fill('客户改了方案');
    await button(page, '提交订单').click();
    await told(page, '请先获取订单价格');
    await button(page, '获取订单价格').click();
    await told(page, '获取价格成功');
    await button(page, '提交订单').click();
    // Prices are asked for before the quantity is compared: 3 against the approved 3 is no change,
    // and it is refused only once prices are there.
    await told(page, '请先修改商品数量');
    // Two taps take the quantity from 3 to 1.
    await button(page, '减少').first().click();
    await button(page, '减少').first().click();
    await button(page, '提交订单').click();
    await expect(text(page, '变更审核中')).toBeVisible();
    await practice.office({ kind: 'purchaseChange', id, verdict: 'approve' });
    await button(page, '返回').click();
    await openAs('待发货');
    await expect(text(page, '客户改了方案')).toBeVisible();
    await button(page, '变更').click();
    await setQuantity(page, '9');
    await told(page, `允许变更的数量范围是0 ~ ${most}`);
  });
