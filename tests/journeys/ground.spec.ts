/*
 * Covers the ground that all screens stand on: steps back, notifications, the loss of a login,
 * late replies and screens that fail to load. Notifications are sent through a hook in the page,
 * and the tests use them both to open screens and to feed the app broken input. Replies are
 * counted, replaced or held back, so that a test decides when each one arrives. Several tests end
 * by checking that something did not happen, after first waiting for a sign that the app has moved
 * on.
 */
import type { Page } from '@playwright/test';
import type { PushNotice } from 'host/push';
import { expect, hold, messages, now, signIn, skipGuide, tapTwice, test, told } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * The redirect is of unknown type on purpose of the tests below, which also pass broken text, an
 * object or nothing at all.
 */
const notify = (page: Page, redirect: unknown) =>
  page.evaluate((notice: PushNotice) => window.practice?.notify(notice), { redirect });
/**
 * An extra that is left out vanishes in the JSON, so the notice then holds only the url.
 */
const push = (page: Page, url: string, extra?: object) => notify(page, JSON.stringify({ url, extra }));

test('a double tap takes one step, and the steps of the browser’s back button follow each other', async ({
  page,
}) => {
  await signIn(page, '13800000007');
  await page.getByRole('tab', { name: '我' }).click();
  await button(page, '账户信息').click();
  await button(page, '编辑').click();
  await expect(button(page, '保存')).toBeVisible();

  // The second tap must not leave the account screen as well: its edit button has to be there
  // still.
  await tapTwice(button(page, '返回'));
  await expect(button(page, '编辑')).toBeVisible();
  await button(page, '编辑').click();
  await expect(button(page, '保存')).toBeVisible();
  // The second step back does not wait for the first to finish, and both must count: from the form
  // to the account screen, and on to the tab.
  await page.goBack();
  await page.goBack();
  await expect(button(page, '退出当前账号')).toBeVisible();
  // The second press comes in time however slow the machine is.
  await page.clock.setFixedTime(now());
  await page.goBack();
  await told(page, '再按一次退出应用');
  await expect(button(page, '退出当前账号')).toBeVisible();
  // The clock stands still since before the first press, so no time has passed between the two.
  // This one leaves the app for the blank page the browser started from.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('what lies beneath loads anew after the arrow, and stays after a step back', async ({
  page,
  practice,
}) => {
  const figures = async () =>
    (await practice.requests('GET', '/api/parvenza/mobile/order/aggregation/group')).length;
  await signIn(page, '13800000007');
  await expect.poll(figures).toBe(1);

  await push(page, 'CommonSetting');
  await expect(page.getByText('当前版本号')).toBeVisible();
  await page.goBack();
  // The screen must be gone before the count is read, or a request set off by the step back could
  // come too late to be noticed.
  await expect(page.getByText('当前版本号')).toHaveCount(0);
  expect(await figures()).toBe(1);
  await push(page, 'CommonSetting');
  await button(page, '返回').click();
  // Left by the arrow, the same screen makes the home fetch its figures a second time.
  await expect.poll(figures).toBe(2);
});

test('a notification opens only a screen that exists', async ({ page }) => {
  const letter = { msgId: 1, isPush: true, title: '仓库今日盘点', content: '下午三点恢复发货' };
  await signIn(page, '13800000004');
  // One text is cut off, one is valid JSON without an object in it, and one is an object where
  // text is expected. None may open a screen or break the app.
  for (const redirect of ['{"url"', 'null', { url: 'Setting' }]) await notify(page, redirect);
  // 'constructor' is inherited by every plain object, so a lookup of screens that does not ask for
  // own keys would find something under it.
  for (const url of ['Nowhere', 'constructor', 'Login', 'HomeNavigatorStore', 'StoreDetail'])
    await push(page, url);
  await expect(page.getByText('户头列表')).toBeVisible();
  await expect(page.getByText(letter.title)).toHaveCount(0);

  await push(page, 'MessageDetail', letter);
  await expect(page.getByText(letter.title)).toBeVisible();
  await button(page, '删除').click();
  // The question about deleting is still open when the next notification arrives, and it must not
  // stay on top of the new screen.
  await push(page, 'CommonSetting');
  await expect(page.getByText('当前版本号')).toBeVisible();
  await expect(page.getByText('确定删除该消息吗')).toHaveCount(0);
});

test('several calls that lose the login lead back to it once, with every question gone', async ({
  page,
  practice,
}) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await page.getByRole('tab', { name: '消息' }).click();
  await button(page, /^未读/).first().click();
  await button(page, '删除').click();

  const path = '/api/notice/station-letter/user/statistics';
  // There are as many 401 replies as notifications sent below, so that each call can lose the
  // login.
  await practice.reply({ method: 'GET', path, status: 401, times: 3 });
  for (let call = 0; call < 3; call++) await notify(page, undefined);
  await told(page, '请登录');
  await expect(button(page, '登录')).toBeVisible();
  await expect(page.getByText('确定删除该消息吗')).toHaveCount(0);
  // The request to sign in was told once, and no second one may be waiting behind it.
  expect(await messages(page)).toEqual([]);
  await signIn(page, '13800000004');
});

test('late replies to the last user reach nobody', async ({ page }) => {
  const path = '/api/notice/station-letter/user';
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  const letter = {
    id: 1,
    title: '赵建平的合同',
    content: '',
    businessType: '合同',
    createdAt: '',
    isRead: true,
  };
  // Both replies belong to the first user: a letter that must not be shown to the next one, and a
  // 401 that must not end the next login.
  const late = [
    await hold(page, `**${path}?*`, { json: { data: [letter] } }),
    await hold(page, `**${path}/statistics*`, { status: 401, body: '' }),
  ];
  await page.getByRole('tab', { name: '消息' }).click();
  // The requests must have been sent before the sign-out, or they would not belong to the first
  // user.
  for (const { arrived } of late) await arrived;
  await page.getByRole('tab', { name: '我' }).click();
  await button(page, '退出当前账号').click();

  await page.getByRole('textbox', { name: '登录手机号' }).fill('13800000006');
  await page.getByRole('textbox', { name: '密码' }).fill('korlo123');
  await button(page, '登录').click();
  await page.getByText('杭州途悦整体厨房有限公司').click();
  // Let go only after the second user is in, which is when they could do harm.
  for (const { release } of late) await release();
  await page.getByRole('tab', { name: '消息' }).click();
  await expect(button(page, /^未读/).first()).toBeVisible();
  await expect(page.getByText(letter.title)).toHaveCount(0);
  expect(await messages(page)).toEqual([]);
});

test('a screen that could not be fetched opens with its rows once the network is back', async ({ page }) => {
  await skipGuide(page);
  // Makes every request for a screens file fail, as if the network were gone, while the rest of
  // the app loads. The same pattern is needed to lift this again.
  await page.route('**/screens-*', (route) => route.abort());
  await signIn(page, '13800000001');
  await expect(page.getByText('页面没有打开，请检查网络')).toBeVisible();
  await page.unroute('**/screens-*');
  await button(page, '重试').click();
  await expect(page.getByText('西城店')).toBeVisible();
});
