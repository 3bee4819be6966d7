/*
 * Takes an owner through managing clerks: hiring, correcting a profile, freezing and deleting.
 * Filling in goes through field, saving through local helpers that also wait for the message, and
 * practice both supplies failures and records what was sent. Common to both tests is the question
 * of what happened when an answer is lost: the clerk may already exist, or may still be there, and
 * the page has to find out.
 */
import type { Page } from '@playwright/test';
import {
  addPhoto,
  button,
  expect,
  loseReply,
  openNotice,
  signIn,
  skipGuide,
  tapTwice,
  test,
  told,
} from './app';

const CLERK = '/api/admin/mobile/clerk';
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

test('an owner takes on a clerk once, corrects the profile and freezes the clerk', async ({
  page,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  await button(page, '店员管理').click();
  await button(page, '新增店员').click();

  // A phone's keyboard takes half of the window.
  await field(page, '详细地址').focus();
  await page.setViewportSize({ width: 375, height: 400 });
  await expect(field(page, '详细地址')).toBeInViewport({ ratio: 1 });
  // Tab moves to another field called 姓名 further down, hence last(). A ratio of 1 demands that it
  // is scrolled fully into the smaller window.
  await page.keyboard.press('Tab');
  await expect(field(page, '姓名').last()).toBeFocused();
  await expect(field(page, '姓名').last()).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 375, height: 740 });

  const refusedWith = async (reason: string) => {
    await button(page, '保存').click();
    await told(page, reason);
  };
  await refusedWith('请输入员工姓名');
  await field(page, '姓名').first().fill('沈一诺');
  await field(page, '手机号').fill('13711112222');
  // The digits after the first six give 30 February, a day that does not exist. The corrected
  // number carries 7 June, and the form derives the birthday shown below from it.
  await field(page, '身份证号').fill('330106199502301239');
  await refusedWith('员工身份证号格式错误');
  await field(page, '身份证号').fill('330106199506071239');
  await field(page, '联系方式').fill('0571-12345678');
  await expect(page.getByText('1995-06-07')).toBeVisible();
  await refusedWith('请上传身份证照片');
  for (const side of ['身份证正面', '身份证背面']) {
    await addPhoto(page, side);
    await expect(button(page, `删除${side}`)).toBeVisible();
  }

  // The clerk is taken on, and only the reply is lost.
  await loseReply(page, `**${CLERK}/create`);
  await refusedWith('当前网络异常，请稍后重试');
  await tapTwice(button(page, '保存'));
  await told(page, '保存成功');
  await expect(button(page, /沈一诺/)).toContainText('正常');
  await expect(page.getByText('沈一诺')).toHaveCount(1);
  // The clerk was created by the attempt whose reply was lost. Saving again, even with a double
  // tap, has to notice that and not send a second creation.
  expect(await practice.requests('POST', `${CLERK}/create`)).toHaveLength(1);

  await button(page, /沈一诺/).click();
  await expect(page.getByText('0571-12345678')).toBeVisible();
  await button(page, '编辑').click();
  await field(page, '详细地址').fill('文三路9号');
  await button(page, '保存').click();
  await expect(page.getByText('文三路9号').last()).toBeVisible();
  const [change] = (await practice.requests('PUT', `${CLERK}/*`)).slice(-1);
  // Masked values go back as the mask itself, and provinceId is left out altogether because it was
  // not changed.
  expect(change?.body).toMatchObject({ name: '沈一诺', idNumber: '***', idCopyFront: '***' });
  expect(change?.body).not.toHaveProperty('provinceId');

  await button(page, '冻结店员').click();
  await practice.reply({ method: 'PUT', path: `${CLERK}/*`, body: { success: false, error: '请稍后再试' } });
  await button(page, '确认').click();
  await told(page, '请稍后再试');
  await button(page, '冻结店员').click();
  await button(page, '确认').click();
  await expect(button(page, /沈一诺/)).toContainText('冻结');
  await button(page, /沈一诺/).click();
  await expect(button(page, '解冻店员')).toBeVisible();
  await expect(page.getByRole('button', { name: '编辑' })).toHaveCount(0);
});

test('the last clerk of a big store is there until deleted', async ({ page, practice }) => {
  const { users } = practice.getState();
  const [clerk] = users.filter(({ realName }) => realName === '马晓东');
  // The copies get the ids 5000 to 5119, and the clerk to be deleted is appended behind them, so a
  // look at the beginning of the list would not find that entry.
  const more = Array.from({ length: 120 }, (_, place) => ({ ...clerk!, userId: 5000 + place }));
  users.push(...more, { ...clerk!, userId: 6000, realName: '沈一诺' });
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  await button(page, '店员管理').click();
  await openNotice(page, 'StaffDetail', { userInfo: { id: 6000, name: '沈一诺' } });
  const remove = async () => {
    await button(page, '删除店员').click();
    await button(page.getByRole('dialog'), '删除店员').click();
  };
  // This request is lost before it takes effect, so the clerk still exists. The page must not
  // report success and has to send the deletion a second time.
  await practice.reply({ method: 'DELETE', path: `${CLERK}/*`, lost: 'before' });
  await remove();
  await told(page, '当前网络异常，请稍后重试');
  await remove();
  await told(page, '删除成功');
  expect(await practice.requests('DELETE', `${CLERK}/*`), 'was not taken for deleted').toHaveLength(2);
});
