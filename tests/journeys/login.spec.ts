/*
 * Walks through signing in and everything that can get in its way: where each user lands, the
 * guide, captcha, password changes, failing answers, a login taken over elsewhere, and a forced
 * update. The page is driven as a user would drive it, while the practice backend is told
 * beforehand which requests to answer badly and is asked afterwards what it received. So a reply
 * or a hold has to be set up before the press that causes its request. The tests inside the
 * describe block share one helper that brings a form to the moment its login is lost, and differ
 * in who signs in next.
 */
import type { APIRequestContext, Page } from '@playwright/test';
import { addPhoto, expect, hold, openNotice, outwait, signIn, skipGuide, test, text, told } from './app';

/**
 * Exact matching matters here, since 密码 is also part of 新密码 and 确认密码, and 验证码 is part of 短信验证码.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/**
 * Only types into the form. Agreeing to the terms and pressing 登录 stay with the caller, because
 * several tests check what happens between those steps.
 */
async function fillLogin(page: Page, phone: string, password: string) {
  await field(page, '登录手机号').fill(phone);
  await field(page, '密码').fill(password);
}

const landings = [
  { phone: '13800000004', who: 'a dealer', sees: '户头列表' },
  { phone: '13800000005', who: 'someone with two businesses', sees: '选择功能模块' },
  { phone: '13800000006', who: 'a smart-kitchen dealer', sees: '杭州途悦整体厨房有限公司' },
  { phone: '13800000007', who: 'the owner of one store', sees: '南城店' },
];
// Each row becomes a test of its own, so one wrong landing does not hide the others. The text in
// sees has to belong to that landing alone, or the test would pass on another screen.
for (const { phone, who, sees } of landings)
  test(`${who} lands where the work is`, async ({ page }) => {
    await signIn(page, phone);
    await expect(page.getByText(sees).first()).toBeVisible();
  });

// The guide has three steps, so two presses of 下一步 are followed by one of 开始使用. The second sign-in
// happens in the same browser context and presses nothing, so it reaches the stores only if the
// device has kept the note that the guide was seen.
test('a store owner sees the guide once on a device, before the stores', async ({ page }) => {
  await signIn(page, '13800000001');
  await button(page, '下一步').click();
  await button(page, '下一步').click();
  await button(page, '开始使用').click();
  await expect(page.getByText('东城店')).toBeVisible();

  await signIn(page, '13800000001');
  await expect(page.getByText('东城店')).toBeVisible();
});

test('wrong passwords ask for a captcha, and the account is remembered', async ({ page, practice }) => {
  await page.goto('/');
  // This press must not reach the backend. The loop below proves it: after its first press it
  // expects exactly one login request, and a request sent from here would make that two.
  await button(page, '登录').click();
  await told(page, '请先同意服务协议和隐私政策，再登录');
  await page.getByRole('checkbox', { name: /同意/ }).click();
  // The box is ticked by keyboard here and by mouse in the next test, so both ways of working it
  // are covered.
  await page.getByRole('checkbox', { name: '记住密码' }).press('Space');

  await fillLogin(page, '13800000004', 'wrong1');
  for (let tries = 1; tries <= 4; tries++) {
    await button(page, '登录').click();
    // Waiting for the count to reach tries makes each press a separate request. Without it the
    // four presses could run into each other, and the captcha might not have been asked for when
    // it is filled in.
    await expect.poll(async () => (await practice.requests('GET', '/api/login')).length).toBe(tries);
  }
  // This fifth try still carries the wrong password, so it cannot succeed whatever the captcha.
  // The emptied field is the sign that its answer has come, and only then are the right password
  // and a new code typed; typed earlier, the code could be wiped by that answer.
  await field(page, '验证码').fill('1357');
  await button(page, '登录').click();
  await expect(field(page, '验证码')).toHaveValue('');
  await field(page, '密码').fill('korlo123');
  await field(page, '验证码').fill('2468');
  await button(page, '登录').click();
  await expect(page.getByText('户头列表')).toBeVisible();
  // Takes the oldest of the recorded requests, from before a captcha was wanted. The comparison
  // covers the whole query, so a captcha sent too early would fail it. The record shows the
  // password masked.
  const [first] = await practice.requests('GET', '/api/login');
  expect(first?.query).toEqual({ username: '13800000004', password: '***' });

  await page.reload();
  await expect(field(page, '登录手机号')).toHaveValue('13800000004');
  await expect(field(page, '密码')).toHaveValue('korlo123');
  // After the reload nobody ticks the agreement again, so this press also shows that the consent
  // is remembered along with the account.
  await button(page, '登录').click();
  await expect(page.getByText('户头列表')).toBeVisible();

  await page.reload();
  await expect(field(page, '密码')).toHaveValue('korlo123');
  // The remembered password belongs to one number. As soon as another number is typed it has to
  // go, or it would be sent for the wrong account.
  await field(page, '登录手机号').fill('13800000006');
  await expect(field(page, '密码')).toHaveValue('');
});

test('a first password has to be replaced before anything else', async ({ page, practice }) => {
  await page.goto('/');
  await page.getByRole('checkbox', { name: /同意/ }).click();
  // Remembering is switched on so that the empty password field near the end means something: the
  // replaced password must not come back from the device.
  await page.getByRole('checkbox', { name: '记住密码' }).click();
  await fillLogin(page, '13800000009', 'korlo123');
  await button(page, '登录').click();

  await expect(page.getByText('修改密码')).toBeVisible();
  await expect(page.getByText('13800000009')).toBeVisible();
  // The backend may answer in plain words.
  await practice.reply({ method: 'POST', path: '/api/user/forget-password/send-sms-code', body: 'ok' });
  await button(page, '获取验证码').click();
  await told(page, '验证码已发送');
  await field(page, '短信验证码').fill('246810');
  const check = '/api/user/forget-password/check-sms-code';
  // The hold has to be in place before the first Enter. It keeps the check unanswered while the
  // second Enter is pressed, which is the moment a double submit could happen.
  const late = await hold(page, `**${check}`);
  for (let press = 1; press <= 2; press++) await field(page, '短信验证码').press('Enter');
  await late.arrived;
  await late.release();
  // This field belongs to the step after the check, so filling it waits until the answer has been
  // dealt with. Counting the requests before that could miss a late second one.
  await field(page, '新密码').fill('korlo_456');
  expect(await practice.requests('POST', check)).toHaveLength(1);
  // The last two digits are swapped, 465 for 456, so the two entries have the same length and
  // differ only in content. The form stays open after the complaint, and only the confirmation is
  // typed again.
  await field(page, '确认密码').fill('korlo_465');
  await button(page, '保存').click();
  await told(page, '两次密码输入不一致');
  await field(page, '确认密码').fill('korlo_456');
  await button(page, '保存').click();

  await expect(field(page, '登录手机号')).toHaveValue('13800000009');
  await expect(field(page, '密码')).toHaveValue('');
  await signIn(page, '13800000009', 'korlo_456');
  // The first button of the guide shows that the new password has let the user in, and that no
  // further change of password is asked for.
  await expect(button(page, '下一步')).toBeVisible();
});

test('a new password whose answer was lost counts once it signs in, and the old one is forgotten', async ({
  page,
  practice,
}) => {
  await page.goto('/');
  // This has to be ticked while the login form is still showing. It puts the old password on the
  // device, which the end of the test expects to be gone.
  await page.getByRole('checkbox', { name: '记住密码' }).click();
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await page.getByRole('tab', { name: '我' }).click();
  await button(page, '修改密码').click();
  await field(page, '短信验证码').fill('246810');
  await button(page, '下一步').click();
  await field(page, '原始密码').fill('korlo123');
  for (const name of ['新密码', '确认密码']) await field(page, name).fill('korlo_456');
  // The same save is lost twice, once with 'before' and once with 'after', and the user reads the
  // same message both times. The form is not refilled in between, so the third press sends the old
  // password as the original one again and still has to end in 修改成功.
  for (const lost of ['before', 'after'] as const) {
    const path = '/api/velmor/usercenter/changOwnPassword/*';
    await practice.reply({ method: 'PUT', path, lost });
    await button(page, '保存').click();
    await told(page, '当前网络异常，请稍后重试');
    // Both rounds expect the same words, so the message of the first round must not be taken for
    // that of the second. After the second round other words follow, and no wait is needed.
    if (lost === 'before') await outwait(page);
  }
  await button(page, '保存').click();
  await told(page, '修改成功');
  await expect(field(page, '登录手机号')).toHaveValue('13800000004');
  await expect(field(page, '密码')).toHaveValue('');
  // Signing in with the new password is the real proof of the change, as the message alone would
  // not show which password now counts.
  await signIn(page, '13800000004', 'korlo_456');
});

// The failures follow the path of a sign-in: first the login request is refused, then the list of
// businesses fails, then the login gets no answer at all, and last the list is empty. Nothing is
// typed again between the presses, so every retry also shows that the form has kept its entries.
test('a sign-in that fails says why and can be tried again', async ({ page, practice }) => {
  const business = '/api/tarnwex/mobile/role/business/list';
  await page.goto('/');
  await page.getByRole('checkbox', { name: /同意/ }).click();
  await fillLogin(page, '13800000004', 'korlo123');

  await practice.reply({ method: 'GET', path: '/api/login', status: 502, body: { message: '系统升级中' } });
  await button(page, '登录').click();
  await told(page, '系统升级中');

  await practice.reply({ method: 'GET', path: business, status: 500, body: { message: '查询超时' } });
  await button(page, '登录').click();
  await told(page, '查询超时');

  // Aborting in the browser gives the app no response and so no message to quote, which is why its
  // own network message is expected. With times set to 1 the route is gone for the next press.
  await page.route('**/api/login?*', (route) => route.abort(), { times: 1 });
  await button(page, '登录').click();
  await told(page, '当前网络异常，请稍后重试');

  await practice.reply({ method: 'GET', path: business, body: [] });
  await button(page, '登录').click();
  await told(page, /您没有使用该APP的功能权限/);

  await button(page, '登录').click();
  await expect(page.getByText('户头列表')).toBeVisible();
});

test('a login taken over elsewhere ends, and the next user starts afresh', async ({ page, request }) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await expect(page.getByText('采购管理')).toBeVisible();
  // A locator is looked up anew at each use, so this one serves for the list of the first user
  // and, at the end, for its absence from the list of the second.
  const other = page.getByText('宁波晟和电器商行');
  await button(page, '切换户头').click();
  await expect(other).toBeVisible();

  // The request fixture has its own cookies, apart from the page, and so plays the other device.
  // The page learns of the takeover only with its next request, which the click below sets off.
  await request.get('/api/login', { params: { username: '13800000004', password: 'korlo123' } });
  await other.click();
  await told(page, '您的账号已在其它设备登录');
  await expect(field(page, '登录手机号')).toHaveValue('13800000004');

  await fillLogin(page, '13800000006', 'korlo123');
  await button(page, '登录').click();
  await expect(page.getByText('杭州途悦整体厨房有限公司')).toBeVisible();
  // The accounts of the first user must not linger in the list of the second. The line before
  // waits for the new list, so this is not checked too early.
  await expect(other).toHaveCount(0);
});

test.describe('a login that ends in the middle of a form', () => {
  const create = '/api/admin/mobile/clerk/create';
  const name = (page: Page) => field(page, '姓名').first();

  /** A clerk's form that is all filled in, and whose save finds the login taken over elsewhere. */
  async function loseLogin(page: Page, request: APIRequestContext) {
    // The guide has to be out of the way before the sign-in, or it would stand between the user
    // and the stores.
    await skipGuide(page);
    await signIn(page, '13800000001');
    await page.getByText('东城店').click();
    await button(page, '店员管理').click();
    await button(page, '新增店员').click();
    await name(page).fill('沈一诺');
    await field(page, '手机号').fill('13711112222');
    await field(page, '身份证号').fill('330106199506071239');
    for (const side of ['身份证正面', '身份证背面']) {
      await addPhoto(page, side);
      // The delete button stands for a finished photo. Waiting for it keeps the two uploads apart
      // and makes sure the form is complete before the login is taken over.
      await expect(button(page, `删除${side}`)).toBeVisible();
    }
    // The takeover comes after the last entry and right before 保存, so it is the save that runs
    // into it.
    await request.get('/api/login', { params: { username: '13800000001', password: 'korlo123' } });
    await button(page, '保存').click();
    await told(page, '填写的内容已保留，登录后可继续');
    await expect(field(page, '登录手机号')).toHaveValue('13800000001');
  }

  test('the same user goes on with all that was typed, and saves once', async ({
    page,
    practice,
    request,
  }) => {
    await loseLogin(page, request);
    // The listener is set before the reload that opens the dialog and awaited only afterwards.
    // Awaiting it here would block for ever, and with no listener Playwright would close the
    // dialog by itself.
    const question = page.waitForEvent('dialog');
    // The timeout lets evaluate return before the reload starts. Called directly, the reload would
    // hold up evaluate behind the question whether to leave the page.
    await page.evaluate(() => void setTimeout(() => location.reload()));
    // Dismissing means staying, so the page and the entries it holds survive.
    await (await question).dismiss();
    await openNotice(page, 'UserAgreement');
    await page.goBack();
    // From the login form, going back first gives a warning and does not leave, so a single step
    // back cannot cost the user the entries.
    await told(page, '再按一次退出应用');
    // The password is changed on the way, so the entries have to survive a visit to other forms
    // and must depend on the user and not on the old password.
    await page.getByRole('link', { name: '忘记密码' }).click();
    await field(page, '登录手机号').fill('13800000001');
    await button(page, '获取验证码').click();
    await field(page, '短信验证码').fill('246810');
    await button(page, '下一步').click();
    for (const again of ['新密码', '确认密码']) await field(page, again).fill('korlo_456');
    await button(page, '保存').click();
    await told(page, '修改成功');

    await fillLogin(page, '13800000001', 'korlo_456');
    await button(page, '登录').click();
    // The notice opened while signed out lies on top after the sign-in, with the form one step
    // back beneath it.
    await expect(page.getByText('掌上柯洛用户协议')).toBeVisible();
    await page.goBack();
    await expect(name(page)).toHaveValue('沈一诺');
    await button(page, '保存').click();
    await told(page, '保存成功');
    await expect(button(page, /沈一诺/)).toBeVisible();
    // 保存 was pressed twice in all, once into the lost login and once now, yet a single create
    // request may be on record.
    expect(await practice.requests('POST', create)).toHaveLength(1);
  });

  test('goods that are being picked for an empty order are still there', async ({ page, request }) => {
    await skipGuide(page);
    await signIn(page, '13800000002');
    await button(page, '新增订单').click();
    await button(page, '添加商品').click();
    await button(page, /CXW-260-K101/).click();
    await field(page, '商品价格').fill('1234');
    await request.get('/api/login', { params: { username: '13800000002', password: 'korlo123' } });
    // This press is the one that meets the lost login. After signing in again the warehouse is
    // chosen without pressing it a second time.
    await button(page, /^仓/).click();
    await told(page, '填写的内容已保留，登录后可继续');
    await fillLogin(page, '13800000002', 'korlo123');
    await button(page, '登录').click();
    await button(page, /东城.*仓/)
      .first()
      .click();
    // The price was typed but not yet confirmed when the login was lost, so it existed only in the
    // open screen.
    await expect(field(page, '商品价格')).toHaveValue('1234');
    await button(page, '确认').click();
    await button(page, '添加商品').click();
    await expect(text(page, /1,234/)).toBeVisible();
  });

  test('another user finds nothing of it', async ({ page, request }) => {
    await loseLogin(page, request);
    await fillLogin(page, '13800000002', 'korlo123');
    await button(page, '登录').click();
    await expect(text(page, '东城店')).toBeVisible();
    // Hidden fields are counted too, because a form kept out of sight would still hold the
    // personal data of the first user.
    await expect(page.getByRole('textbox', { name: '姓名', includeHidden: true })).toHaveCount(0);
    await page.goBack();
    // Stepping back must not bring the new user to the login form again.
    await expect(button(page, '登录')).toHaveCount(0);
  });
});

test('a switch of business that fails or is left keeps the open account', async ({ page, practice }) => {
  const businesses = { method: 'GET', path: '/api/tarnwex/mobile/role/business/list' };
  const accounts = { method: 'GET', path: '/api/lumetra/mobile/dealer/taskProgress' };
  // Gives the path of the latest request that set the current account, or undefined if there was
  // none, in which case toMatch fails. A path ending in 302 means the account opened first is
  // still the one in force.
  const actsFor = async () =>
    (await practice.requests('PUT', '/api/velmor/mobile/usercenter/current_company/*')).at(-1)?.path;
  // The same two functions are offered for three requests, so the choice also appears when the
  // user comes back to it through 切换功能模块.
  await practice.reply({ ...businesses, body: ['store', 'purchase'], times: 3 });
  await signIn(page, '13800000004');
  await button(page, /^运营管理/).click();
  await page.getByText('宁波晟和电器商行').click();
  await page.getByRole('tab', { name: '我' }).click();
  await button(page, '切换功能模块').click();

  await practice.reply({ ...accounts, status: 500, body: { message: '查询超时' } });
  await button(page, /^运营管理/).click();
  await told(page, '查询超时');
  expect(await actsFor()).toMatch(/302$/);

  const late = await hold(page, `**${accounts.path}`);
  await button(page, /^运营管理/).click();
  await late.arrived;
  // The user leaves for another screen while the accounts are still being fetched. The half-typed
  // number then shows whether the late answer takes over: had it led on to the accounts, the field
  // and its 138 would be gone.
  await page.evaluate(() => window.practice?.push({ url: 'ForgetPassword' }));
  await field(page, '登录手机号').fill('138');
  await late.release();
  await expect(field(page, '登录手机号')).toHaveValue('138');
  expect(await actsFor()).toMatch(/302$/);
});

test('a version that must be installed leaves no way around it', async ({ page, practice }) => {
  const path = '/api/admin/mobile/user/check_version';
  const body = { clientVersion: '2', forceUpdate: true, downloadUrl: 'about:blank' };
  await practice.reply({ method: 'GET', path, body });
  // The replies are used up in the order they were given: the forced update answers the first
  // check, the optional one the check after the reload. Spreading body first and then setting
  // forceUpdate keeps the other values the same.
  await practice.reply({ method: 'GET', path, body: { ...body, forceUpdate: false } });
  // Holding the check lets the sign-in finish first, so the dialog has to appear over a screen
  // that is already in use.
  const late = await hold(page, `**${path}*`);
  await signIn(page, '13800000004');
  await late.release();
  await expect(button(page, '更新')).toBeVisible();
  await expect(button(page, '取消')).toHaveCount(0);

  await page.reload();
  // Pressing 取消 is possible only because this update is optional, which shows that its absence
  // above came from forceUpdate.
  await button(page, '取消').click();
  await expect(page.getByText('检测到新版本，请更新')).toHaveCount(0);
});
