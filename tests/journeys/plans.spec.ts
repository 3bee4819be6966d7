/*
 * Takes a monthly purchase plan from the month's task through refusals, a rejection, an approval
 * and a change, once for each tenant, and checks separately that a rejected change can be
 * withdrawn. The table of tenants holds the labels and paths that differ, so one test body serves
 * both. The page acts as the buyer and practice as the office, whose verdicts need the plan's id;
 * that id is taken from the request that opened the plan.
 */
import type { Page } from '@playwright/test';
import { button, dialog, expect, loseReply, now, signIn, tapTwice, test, text, told } from './app';

const TRADE = '/api/misc_trade_center/bps';

/** Sets the quantity of goods, in a picker or in the form. */
async function setQuantity(page: Page, goods: RegExp, quantity: string) {
  await button(page, goods).click();
  await page.getByRole('textbox', { name: /量$/ }).last().fill(quantity);
  await button(page, '确认').click();
}

const months = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'];

/** Opens this month's latest plan in a status from the board. */
async function openPlan(page: Page, status: string) {
  // getMonth counts from 0, which fits the array. The anchor matters: without it, 一月 would also be
  // found in 十一月.
  await button(page, new RegExp(`^${months[now().getMonth()]}月`)).click();
  // Only blanks may stand before the status, so 已驳回 doesn't match a plan with 变更已驳回. The latest
  // plan is the last match.
  await button(page, new RegExp(`采购计划\\s*${status}`))
    .last()
    .click();
  await expect(text(page, `计划状态: ${status}`)).toBeVisible();
}

/**
 * Two fields are optional. handIn is there where making a plan and submitting it are separate
 * requests, and reason where a change has to be explained.
 */
const tenants = [
  {
    tenant: 'dealer',
    phone: '13800000004',
    account: '杭州晟和厨电有限公司',
    group: '厨电',
    goods: /KL11001/,
    task: '36.00',
    approved: '已创建',
    reads: '/api/misc_trade_center/mobile/dealer/purchase_plan',
    create: `${TRADE}/mobile/dealer/purchase_plan/create`,
    created: '成功',
    resubmit: '编辑',
    resubmitted: '成功提交订单',
    change: '编辑',
  },
  {
    tenant: 'smart kitchen',
    phone: '13800000006',
    account: '杭州途悦整体厨房有限公司',
    group: '集成产品',
    goods: /KL31001/,
    task: '差额',
    approved: '已审核',
    reads: `${TRADE}/dealer/purchase_plan/v2`,
    create: `${TRADE}/dealer/purchase_plan/v2/create`,
    handIn: `${TRADE}/qx/dealer/purchase_plan/submit`,
    created: '新建计划成功',
    resubmit: '重新编辑提交',
    resubmitted: '已成功提交',
    change: '变更',
    reason: '旺季备货',
  },
];

for (const one of tenants)
  test(`${one.tenant}: a plan is made from the month's task, corrected, approved and changed`, async ({
    page,
    practice,
  }) => {
    await signIn(page, one.phone);
    await page.getByText(one.account).click();
    await button(page, '新增月计划').click();
    await button(page, /计划月份/).click();
    await button(page, '确定').click();
    await page.getByRole('checkbox', { name: one.group }).click();
    await button(page, '添加商品').click();
    await setQuantity(page, one.goods, '20');
    // The same label opens the picker and, pressed again, brings the chosen goods into the form.
    await button(page, '添加商品').click();
    await expect(text(page, '当月任务额')).toBeVisible();
    await expect(text(page, one.task)).toBeVisible();

    // Without handIn both failures hit the one create path. With it, the second failure strikes
    // after the plan was already made, so the next attempts must submit that plan and not make
    // another.
    const { create, handIn = create } = one;
    await practice.reply({ method: 'POST', path: create, body: { success: false, error: '额度不足' } });
    await button(page, '提交订单').click();
    await told(page, '额度不足');
    await practice.reply({ method: 'POST', path: handIn, body: { success: false, error: '流程繁忙' } });
    await button(page, '提交订单').click();
    await told(page, '流程繁忙');
    await loseReply(page, `**${handIn}*`);
    await button(page, '提交订单').click();
    await told(page, '当前网络异常，请稍后重试');
    // The plan may already be submitted by the request whose reply was lost, yet this attempt must
    // end in success and not in a second plan.
    await tapTwice(button(page, '提交订单'));
    await told(page, one.created);

    await button(page, '月计划管理').click();
    await openPlan(page, '审核中');
    const read = await practice.requests('GET', `${one.reads}/view_plan_with_item_list`);
    // The id comes from the latest request for a plan's details, which openPlan has just caused.
    const plan = { kind: 'plan', id: read.at(-1)?.query.id ?? '' };
    await practice.office({ ...plan, verdict: 'reject', reason: '数量偏低' });
    await button(page, '返回').click();
    // Seeing the rejected plan first proves that the board is up to date; only then does finding
    // none under review show that there is no duplicate.
    await expect(button(page, /采购计划\s*已驳回/)).toBeVisible();
    await expect(button(page, /采购计划\s*审核中/), 'the plan was made once').toHaveCount(0);
    await button(page, /采购计划\s*已驳回/).click();
    await expect(text(page, '原 因：数量偏低')).toBeVisible();
    await button(page, one.resubmit).click();
    await setQuantity(page, one.goods, '30');
    await button(page, '提交订单').click();
    await told(page, one.resubmitted);

    await practice.office({ ...plan, verdict: 'approve' });
    await openPlan(page, one.approved);
    await button(page, one.change).click();
    await setQuantity(page, one.goods, '45');
    // Where a reason is required, submitting without one is refused and the new quantity stays in
    // the form.
    if (one.reason) {
      await button(page, '提交订单').click();
      await told(page, '请输入变更原因');
      await page.getByRole('textbox', { name: /变更原因/ }).fill(one.reason);
    }
    await tapTwice(button(page, '提交订单'));
    await told(page, '变更计划内容已提交审批');
    // A change is approved under the same kind and id as the plan itself.
    await practice.office({ ...plan, verdict: 'approve' });

    await openPlan(page, one.approved);
    await expect(text(page, /^数量：45/)).toBeVisible();
    await button(page, '返回').click();
    await page.getByRole('tab', { name: '变更记录' }).click();
    // A record is listed under the reason given, or under a fixed title where none is asked for.
    await page
      .getByRole('button', { name: one.reason ?? '调整计划商品' })
      .first()
      .click();
    // The record opens on the state before the change: 30, the quantity approved earlier. The
    // other tab shows the 45.
    await expect(text(page, /^数量：30/)).toBeVisible();
    await page.getByRole('tab', { name: '变更后' }).click();
    await expect(text(page, '信息有变更')).toBeVisible();
    await expect(text(page, /^数量：45/)).toBeVisible();
  });

test('a rejected change can be taken back', async ({ page, practice }) => {
  await signIn(page, '13800000006');
  await page.getByText('杭州途悦整体厨房有限公司').click();
  await button(page, '月计划管理').click();
  await openPlan(page, '变更已驳回');
  const path = `${TRADE}/dealer/purchase_plan/v2/cancel/change`;
  await practice.reply({ method: 'POST', path, body: { success: false, error: '流程繁忙' } });
  // The planted refusal answers the first round and the backend the second, so the button must
  // still work after a failure.
  for (const answer of ['流程繁忙', '成功取消变更']) {
    await button(page, '取消变更').click();
    await button(dialog(page, '确定取消该订单吗？'), '取消变更').click();
    await told(page, answer);
  }
  // Withdrawing returns the plan to its approved state, from which it can be changed again.
  await expect(text(page, '计划状态: 已审核')).toBeVisible();
  await expect(button(page, '变更')).toBeVisible();
});
