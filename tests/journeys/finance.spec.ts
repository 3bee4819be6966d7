/*
 * A dealer applies for costs that offset each other, and settles a month's accounts with finance.
 * Both tests enter through the same helper and work through the forms, including entries that must
 * be refused. They then read the backend's request log to see what was really sent, and how often.
 * In the second test the practice office plays the finance side between two rounds of answers.
 */
import type { Page } from '@playwright/test';
import { addPhoto, button, expect, loseReply, signIn, tapTwice, test, told } from './app';

/**
 * Takes the last visible match of the whole text, as the same words can stand in several places.
 */
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).last();
const back = (page: Page) => button(page, '返回').click();

const enter = async (page: Page, tile: string) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await button(page, tile).click();
};

test('a dealer applies for its costs once, also when the reply is lost', async ({ page, practice }) => {
  await enter(page, '费用兑现');
  await button(page, '新增').click();
  await button(page, '添加').click();
  await told(page, '请先选择申请类型');
  await page.getByRole('radio', { name: '票折申请' }).click();
  await button(page, '添加').click();
  const files = page.getByRole('checkbox').filter({ visible: true });
  await expect(files.nth(2), 'a balance below 0 gives no discount').toBeDisabled();
  await back(page);

  await page.getByRole('radio', { name: '费用抵消' }).click();
  await button(page, '添加').click();
  for (const place of [0, 1, 2]) await files.nth(place).click();
  await button(page, '确 定').click();
  const amounts = page.getByRole('textbox', { name: /^申请金额/ });
  for (const [place, amount] of ['0.1', '0.2', '0.31'].entries()) await amounts.nth(place).fill(amount);
  // Choosing the type that is already chosen must not clear the list of files.
  await page.getByRole('radio', { name: '费用抵消' }).click();
  await expect(amounts, 'the type stays, and so do the files').toHaveCount(3);
  await page.getByRole('textbox', { name: /申请原因/ }).fill('返利差额相抵');
  await addPhoto(page, '上传照片');
  await expect(page.getByRole('button', { name: '删除', exact: true })).toBeVisible();
  await button(page, '确 定').click();
  // The third amount counts as negative: 0.1 + 0.2 - 0.31 is -0.01 and not 0, so the form refuses
  // to send.
  await told(page, '费用抵消申请金额合计要为0');
  // Each bad entry leaves the last good amount in the box. '1e5' is among them because JavaScript
  // would read it as a number.
  for (const refused of ['-5', 'abc', '1e5']) {
    await amounts.nth(2).fill(refused);
    await told(page, '请输入正值');
    await expect(amounts.nth(2)).toHaveValue('0.31');
  }
  // Now the sum is 0, though in plain floating point 0.1 + 0.2 - 0.3 leaves a tiny remainder. The
  // check must not stumble over that.
  await amounts.nth(2).fill('0.3');

  const path = '/api/admin/mobile/accountCheck/get/offSet';
  await loseReply(page, `**${path}`);
  // A double tap whose reply is lost and one more press afterwards may leave only a single
  // application in the backend's log.
  await tapTwice(button(page, '确 定'));
  await told(page, '当前网络异常，请稍后重试');
  await button(page, '确 定').click();
  await told(page, '申请成功');
  expect(await practice.requests('POST', path)).toHaveLength(1);

  await button(page, /返利差额相抵/).click();
  await expect(text(page, '-￥0.30')).toBeVisible();
  await button(page, '附件1').click();
});

test('a dealer disputes a month, finance corrects it, and the dealer confirms it', async ({
  page,
  practice,
}) => {
  await enter(page, '财务对帐');
  const open = button(page, /^\d{4}-\d\d 未对帐/);
  // The month, such as "2026-11", is kept now because the words after it on the button change
  // later, and the button is found again by it.
  const month = (await open.textContent())?.slice(0, 7);
  await open.click();
  await button(page, '对帐').click();
  // The position among the visible answers picks the question: 0, 1 and 2 stand for the three that
  // have to be answered.
  const answers = (name: string) => page.getByRole('radio', { name, exact: true }).filter({ visible: true });
  await answers('有误').first().click();
  await page.getByRole('textbox', { name: /备注信息/ }).fill('退货没有冲减');
  await answers('无误').nth(1).click();
  await button(page, '确定提交').click();
  // The third question is still open, so nothing may be sent yet.
  await told(page, '请确认该月的往来帐是否正确');
  await answers('无误').nth(2).click();
  await button(page, '确定提交').click();
  await expect(text(page, '对帐有误')).toBeVisible();
  await button(page, '重新对帐').click();
  await told(page, '等柯洛的财务人员核实更新后，才可以操作');

  const [sent] = await practice.requests('POST', '/api/admin/mobile/debtCheck/create/detail');
  // In what is sent, 2 stands for a disputed item and 1 for a correct one. The remark goes along
  // with the item it belongs to.
  expect(sent?.body, 'what is owed to banks is nowhere written down').toMatchObject({
    payableStatus: 2,
    payableRemark: '退货没有冲减',
    depositStatus: 1,
    extraMap: '***',
  });
  // The number of the reconciliation is taken from the dealer's own request, so finance answers
  // the very one that was disputed.
  await practice.office({ kind: 'reconciliation', id: Number(sent?.body.debtCheckId), verdict: 'approve' });
  await back(page);
  await button(page, new RegExp(`^${month} 财务已核对更新`)).click();
  await button(page, '重新对帐').click();
  for (const place of [0, 1, 2]) await answers('无误').nth(place).click();
  await button(page, '确定提交').click();
  await expect(text(page, '已对帐')).toBeVisible();

  // Both rounds stay on record. The last entry is the first round, as it holds the remark of the
  // dispute.
  await expect(button(page, '查看详情')).toHaveCount(2);
  await button(page, '查看详情').last().click();
  await expect(text(page, '退货没有冲减')).toBeVisible();
});
