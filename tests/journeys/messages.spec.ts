/*
 * Follows the messages of one dealer: the unread count, loading page by page, searching, deleting,
 * and opening a message from a notification. Every test starts signed in with an account open.
 * Answers are made to fail, get lost or come late, and the tests then check both what the user
 * reads and which screen shows. Tests that hold a delete act on the page in between, so the
 * release has to come after those steps.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, hold, openNotice, signIn, test, told } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const badge = (page: Page) => page.getByRole('tab', { name: '消息' });
const LETTERS = '/api/notice/station-letter/user';

// The message tab belongs to the screens of an opened account, so signing in alone would not be
// enough.
test.beforeEach(async ({ page }) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
});

test('messages come page by page, also after one that failed, and are read, found and deleted', async ({
  page,
  practice,
}) => {
  await badge(page).click();
  const first = button(page, /^未读，采购订单审批通过/).first();
  await expect(first).toBeVisible();
  await expect(badge(page)).toContainText('7');
  await first.click();
  await expect(page.getByText('消息详情')).toBeVisible();
  await button(page, '返回').click();
  // The count falls from 7 to 6 because one message was opened, without the list being reloaded by
  // the user.
  await expect(badge(page)).toContainText('6');

  await practice.reply({ method: 'GET', path: LETTERS, status: 500, body: { message: '读取超时' } });
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
  // before any scrolling.
  await page.mouse.move(180, 400);
  // Each page that arrives makes the list longer, so one scroll does not reach the end. The block
  // is repeated until the wanted element shows, with a short timeout so that the next turn of the
  // wheel comes soon.
  const scrollTo = (end: Locator) =>
    expect(async () => {
      await page.mouse.wheel(0, 20_000);
      await expect(end).toBeVisible({ timeout: 300 });
    }).toPass();
  await scrollTo(button(page, '点击重试'));
  await button(page, '点击重试').click();
  await scrollTo(page.getByText('没有更多消息了'));
  // Had page 2 been the one that failed, this would read 1, 2, 2, 3, 4, 5: five different numbers
  // in six requests. The first check finds skipped pages, the second finds pages asked for too
  // often.
  const pages = (await practice.requests('GET', LETTERS)).map(({ query }) => query.pageNo);
  expect([...new Set(pages)]).toEqual(['1', '2', '3', '4', '5']);
  expect(pages, 'the one that failed was asked for again').toHaveLength(6);

  await button(page, '请输入您要查找的信息关键字').click();
  await page.getByRole('textbox', { name: '请输入' }).fill('培训');
  const found = button(page, /新品培训邀请/);
  await found.first().click();
  await practice.reply({ method: 'PUT', path: `${LETTERS}/delete`, lost: 'after' });
  // The answer to the first delete is lost, so the user reads of a network fault and tries again.
  // The second attempt has to end as deleted and not complain about a message that is no longer
  // there.
  for (const words of ['当前网络异常，请稍后重试', '消息已删除']) {
    await button(page, '删除').click();
    await button(page, '删除消息').click();
    await told(page, words);
  }
  await expect(page.getByRole('textbox', { name: '请输入' })).toHaveCount(0);
  // The end marker shows that the list is still loaded to its last page after the search has
  // closed.
  await expect(page.getByText('没有更多消息了')).toBeVisible();
});

test('a delete that is slow leaves alone what the user has gone on to', async ({ page }) => {
  await badge(page).click();
  await button(page, /^未读/).first().click();
  const late = await hold(page, `**${LETTERS}/delete*`);
  await button(page, '删除').click();
  await button(page, '删除消息').click();
  await button(page, '返回').click();
  await late.release();
  await told(page, '消息已删除');
  // The user had already gone back when the delete ended. A further step back at that point would
  // leave the list, so the tab has to be still selected.
  await expect(badge(page)).toHaveAttribute('aria-selected', 'true');
});

test('a delete that ends under another screen leads on when its own shows again', async ({ page }) => {
  await badge(page).click();
  await button(page, /^未读/).first().click();
  const late = await hold(page, `**${LETTERS}/delete*`);
  await button(page, '删除').click();
  await button(page, '删除消息').click();
  // Puts another screen on top while the delete is held, so the message being deleted is covered
  // when the answer comes.
  await page.evaluate(() => window.practice?.push({ url: 'CommonSetting' }));
  await expect(page.getByText('当前版本号')).toBeVisible();
  await late.release();
  await told(page, '消息已删除');
  // One step back uncovers the deleted message, which must give way to the list by itself. Without
  // that the user would be left on a message that is gone.
  await button(page, '返回').click();
  await expect(badge(page)).toBeVisible();
});

test('a notification finds a message however old it is, and tells a failed search from one that is gone', async ({
  page,
  practice,
}) => {
  const { userId } = practice.getState().users.find(({ phone }) => phone === '13800000004')!;
  // findLast takes the last matching record, which is the oldest as long as the letters are kept
  // newest first. Such a message lies beyond the first page of the list, so finding it takes more
  // than one request.
  const oldest = practice.getState().letters.findLast((letter) => letter.userId === userId)!;
  await practice.reply({ method: 'GET', path: LETTERS, lost: 'before' });
  await openNotice(page, 'MessageDetail', { msgId: oldest.id });
  await button(page, '加载失败，点击重试').click();
  await expect(page.getByText(oldest.content)).toBeVisible();

  // This search gets its answers and simply finds nothing, so the screen has to say that the
  // message is gone and offer no retry text.
  await openNotice(page, 'MessageDetail', { msgId: 'none' });
  await expect(page.getByText('该消息不存在或已删除')).toBeVisible();
});
