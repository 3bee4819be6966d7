/*
 * Sends users to screens by notification and checks that the app copes: with missing or damaged
 * parameters, with screens the user has no right to, and with notices that come before anyone is
 * at work. The list of screens is read from the app itself, so a new screen is covered without a
 * change here. Notices are opened one after another on the same page, with a step back after each,
 * so every round relies on the one before having left cleanly.
 */
import type { Page, Request } from '@playwright/test';
import { entrances, homes } from 'app/router/homes';
import { screens } from 'app/screens';
import { button, expect, hold, openNotice, signIn, skipGuide, test, text, told } from './app';

// These open by the sign-in alone.
const closed = new Set<string>([...entrances, ...Object.values(homes).map(([work]) => work)]);

/** What has changed by now shows, and has asked for what it needs. */
const drawn = (page: Page) =>
  page.evaluate(async () => {
    // The callbacks of a frame run before it is painted, so only the second frame shows that the
    // first is done.
    for (let frame = 0; frame < 2; frame += 1) await new Promise(requestAnimationFrame);
  });

/** Texts in place of records and lists. */
const damaged = Object.fromEntries(
  [
    ...[
      'data',
      'detail',
      'item',
      'opportunity',
      'shareUserList',
      'images',
      'log',
      'userInfo',
      'staffInfo',
      'plan',
    ],
    ...[
      'planDetail',
      'otherParam',
      'task',
      'teamIds',
      'department',
      'roles',
      'ids',
      'extraInfo',
      'getItem',
      'onSave',
    ],
  ].map((name) => [name, '坏']),
);

// The clerk's notices carry no parameters at all, while the dealer's carry texts where records and
// lists belong. The identifiers look valid so that screens get past their first check, and a
// longitude of 1e15 is a number but lies far outside the possible range of -180 to 180.
for (const [who, phone, company, extra] of [
  ['clerk', '13800000002', '', {}],
  [
    'dealer',
    '13800000006',
    '杭州途悦整体厨房有限公司',
    { ...damaged, id: 1, activityId: 1, orderSerial: '1', longitude: 1e15, latitude: 30 },
  ],
] as const) {
  test(`a notification can send a ${who} to any screen, whatever it tells or forgets`, async ({ page }) => {
    // Triples the time allowed, since a single test visits every screen that is not closed.
    test.slow();
    const faults: string[] = [];
    const underWay = new Set<Request>();
    // The listeners are set before the sign-in, so no request can end without having been counted
    // at its start.
    page.on('request', (request) => underWay.add(request));
    // The cast only satisfies the overloads of page.on, which do not take a union of names. At run
    // time each of the two events gets its own listener. Both are needed, or a failed request
    // would stay in the set and the poll below would never reach zero.
    for (const end of ['requestfinished', 'requestfailed'] as const)
      page.on(end as 'requestfinished', (request) => underWay.delete(request));
    await skipGuide(page);
    await signIn(page, phone);
    if (company) await page.getByText(company).click();
    for (const name of Object.keys(screens).filter((screen) => !closed.has(screen))) {
      await openNotice(page, name, extra);
      // The order matters. The first wait lets the screen send its requests, as the set could
      // otherwise be empty only because nothing has started; the poll waits for the answers, and
      // the second wait lets them be drawn.
      await drawn(page);
      await expect.poll(() => underWay.size).toBe(0);
      await drawn(page);
      // count does not wait, so it is used only once the screen has settled. Faults are collected
      // by name, and one run reports every broken screen.
      if (await text(page, /页面无法显示|^加载失败/).count()) faults.push(name);
      // The browser steps back for a user who touches the page now and then.
      await page.keyboard.press('Shift');
      await page.goBack();
    }
    expect(faults).toEqual([]);
  });
}

test('a notification that leads to what its user may not have says why', async ({ page }) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  for (const [name, why, extra] of [
    ['PurchaseOrderDetail', '您没有该操作的权限', { orderSerial: 'CG1' }],
    ['StoreOrderList', '您没有该操作的权限'],
    ['PlanItem', '您没有该操作的权限'],
    ['StaffList', '您没有查看店员的权限'],
    ['DealerCostCreate', '您现在没有费用兑现的权限'],
    ['CreatePurChaseOrder', '您现在没有新增订单的权限'],
    ['AddressEdit', '只有店主可以设置门店地址'],
  ] as const) {
    await openNotice(page, name, extra);
    // A message that says it too stands outside the root.
    const reason = page.locator('#root').getByText(why);
    await expect(reason).toBeVisible();
    // A retry or a submit button would be pointless here, since trying again cannot give the user
    // the right.
    await expect(page.getByRole('button', { name: /重试|保存|提交|确 定/ })).toHaveCount(0);
    await page.goBack();
    // Several screens give the same reason. It has to disappear before the next round, or that
    // round could pass on the text of the one before.
    await expect(reason).toHaveCount(0);
  }
});

test('a notification opens its page once its user is at work, and for nobody else', async ({
  page,
  request,
}) => {
  const contracts = page.getByRole('heading', { name: '合同列表' });
  // Signs in on the form that is already showing and goes on into a company, which is when a
  // waiting notice may open.
  const work = async (phone: string, company: string) => {
    await page.getByRole('textbox', { name: '登录手机号' }).fill(phone);
    await page.getByRole('textbox', { name: '密码' }).fill('korlo123');
    await page.getByRole('button', { name: '登录' }).click();
    await page.getByText(company).click();
  };
  await signIn(page, '13800000004');
  await openNotice(page, 'ContractList');
  // The user is signed in but has not entered an account, so the notice waits. Entering one opens
  // it with no further press.
  await told(page, '请先进入门店或户头');
  await page.getByText('杭州晟和厨电有限公司').click();
  await expect(contracts).toBeVisible();

  await page.goto('/');
  await openNotice(page, 'ContractList');
  // The notice came when the dealer of the first part was the last one signed in. Another user now
  // goes to work, so it has to be dropped.
  await work('13800000006', '杭州途悦整体厨房有限公司');
  await expect(page.getByRole('tab', { name: '工作台' })).toBeVisible();
  // An absence can be true merely because nothing has been drawn yet, so the page gets time to
  // open the list before it is looked for.
  await drawn(page);
  await expect(contracts).toHaveCount(0);

  await page.goto('/');
  await openNotice(page, 'ContractList');
  // The same steps as before, but now the last user and the next one are the same, and the notice
  // opens.
  await work('13800000006', '杭州途悦整体厨房有限公司');
  await expect(contracts).toBeVisible();

  await request.get('/api/login', { params: { username: '13800000006', password: 'korlo123' } });
  // Here the notice itself discovers that the login was taken over. It has to wait through the new
  // sign-in and open after it.
  await openNotice(page, 'ContractList');
  await told(page, '您的账号已在其它设备登录');
  await work('13800000006', '杭州途悦整体厨房有限公司');
  await expect(contracts).toBeVisible();
});

test('a notification waits for the store that is being entered', async ({ page, practice }) => {
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  await openNotice(page, 'FuncList');
  const path = '/api/admin/mobile/user/view_current_user';
  // This answer sends the owner on into store 502 when 门店管理 is pressed, although another store is
  // open.
  await practice.reply({ method: 'GET', path, body: { role: 'shopower', needSkip: true, skipStoreId: 502 } });
  const entering = await hold(page, '**/user/502/change');
  await button(page, /^门店管理/).click();
  await entering.arrived;
  // The entry into the store is still held, so the form may not open yet. It appears after the
  // release, without being asked for again.
  await openNotice(page, 'StaffCreate');
  await told(page, '请先进入门店或户头');
  await entering.release();
  await expect(button(page, '保存')).toBeVisible();
});
