/*
 * Walks through the store screens as owner, manager and clerk: comparing figures, the menu of each
 * role, entering a store, and editing an address. Each test signs in by phone number, and that
 * number decides which stores and entries it finds. Replies prepared through `practice` replace
 * the backend's answer to a given method and path, so they have to be set before the step that
 * sends the request. Lost, slow and failing requests are staged the same way, and the test then
 * checks which store and which values the page ends up with.
 */
import type { Page } from '@playwright/test';
import { expect, hold, openNotice, type Practice, signIn, skipGuide, tapTwice, test, told } from './app';

/**
 * `exact` counts for string names only; a regular expression is matched as it is written.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const ROWS = '/api/parvenza/mobile/order/aggregation/group';

async function open(page: Page, phone: string) {
  await skipGuide(page);
  await signIn(page, phone);
}

/**
 * Deliberately not in the order the page shows. The amounts cover the formats: 56789 / 10000 reads
 * 5.68万, 1280.5 reads ￥1,280.50 and 0 reads "-". Type 9 has no label of its own and comes out as
 * "none".
 */
const stores = [
  { id: 501, name: '东城店', type: 1, dailyCount: 0, monthlyCount: 56789 },
  { id: 502, name: '西城店', type: 3, dailyCount: 1280.5, monthlyCount: 1234567 },
  { id: 503, name: '城北店', type: 9, dailyCount: 0, monthlyCount: 0 },
];
/**
 * Wraps the data in the envelope of a successful answer. Await it before the page asks, or the
 * request gets the backend's ordinary data.
 */
const answer = (practice: Practice, path: string, data: unknown) =>
  practice.reply({ method: 'GET', path, body: { success: true, data } });

test('an owner compares the stores and categories', async ({ page, practice }) => {
  await answer(practice, ROWS, stores);
  // The month's total is the sum of the stores: 56789 + 1234567 + 0 = 1291356, shown as 129.14 万.
  await answer(practice, ROWS.replace('group', 'sum'), {
    dailyCount: 1280.5,
    monthlyCount: 1291356,
    groups: [
      { id: 2, name: '热水器', dailyCount: 0, monthlyCount: 300000 },
      { id: 1, name: '厨电', dailyCount: 1280.5, monthlyCount: 600000 },
    ],
  });
  await open(page, '13800000001');

  const rows = button(page, /今日成交 .*本月成交/);
  // The largest comes first: 西城店 leads although the reply puts 东城店 before it.
  await expect(rows).toHaveText([
    '家装西城店今日成交 ￥1,280.50本月成交 123.46万',
    '专卖店东城店今日成交 -本月成交 5.68万',
    'none城北店今日成交 -本月成交 -',
  ]);
  // The same amount stands in three places of the prepared data: the total, 西城店 and the category
  // 厨电.
  await expect(page.getByText('￥1,280.50')).toHaveCount(3);
  await expect(page.getByText('本月成交 129.14 万')).toBeVisible();
  // Shares are taken of the categories' own sum, 600000 / 900000 = 66.67%, not of the total
  // 1291356. The larger share comes first, though the reply lists it last.
  await expect(page.getByText('厨电 66.67%  |  热水器 33.33%')).toBeVisible();

  // Sorting by month starts with the smallest, so the store with 0 moves to the top.
  await button(page, /^月成交/).click();
  await expect(rows.first()).toContainText('城北店');
  const search = page.getByRole('textbox', { name: '搜索门店名称' });
  await search.fill('东城');
  await expect(rows).toHaveCount(1);
  await search.fill('南');
  await expect(page.getByText('无对应门店')).toBeVisible();

  await page.getByRole('tab', { name: '类目排名' }).click();
  await expect(button(page, /洗碗机/)).toBeInViewport();
  // Drags to the right from the category tab, which must lead back to the stores. The steps
  // produce moves in between, as a real drag does, instead of one jump.
  await page.mouse.move(60, 400);
  await page.mouse.down();
  await page.mouse.move(320, 400, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByRole('tab', { name: '门店' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: '类目排名' }).click();
  await button(page, /洗碗机/).click();
  await expect(page.getByText(/^WQP-/).first()).toBeVisible();
});

/**
 * `grey` entries are shown but disabled, `hidden` ones are absent. An entry in neither list must
 * be there and enabled.
 */
const menus = [
  { who: 'a clerk', phone: '13800000002', grey: ['店员管理'], hidden: ['目标审核'] },
  {
    who: 'a manager',
    phone: '13800000003',
    grey: ['新增订单', '活动管理', '新品上样'],
    hidden: ['增加渠道资源', '增加意向客户', '设置目标', '目标审核'],
  },
  { who: 'the owner of one store', phone: '13800000007', grey: [], hidden: [] },
];
const entries = [
  ...[
    '新增订单',
    '订单管理',
    '商机管理',
    '活动管理',
    '增加渠道资源',
    '渠道资源管理',
    '增加意向客户',
    '意向客户管理',
  ],
  ...['设置目标', '目标看版', '目标审核', '渠道资源看板'],
  ...['店员管理', '新品上样', '常规资料收集', '销服资料收集', '终端检查资料收集'],
];
for (const { who, phone, grey, hidden } of menus)
  test(`${who} is taken into the store and finds the menu of the role`, async ({ page }) => {
    await open(page, phone);
    // Waits for the menu to be drawn; before that, a count of 0 for a hidden entry would pass
    // without proving anything.
    await expect(button(page, '订单管理')).toBeVisible();
    for (const entry of entries) {
      // For the clerk, 目标审核 must be found 0 times, while 店员管理 is found once and is disabled. The
      // second argument names the entry in a failure.
      await expect(button(page, entry), entry).toHaveCount(hidden.includes(entry) ? 0 : 1);
      if (!hidden.includes(entry))
        await expect(button(page, entry), entry).toBeEnabled({ enabled: !grey.includes(entry) });
    }
  });

test('the store that was pressed last opens, however slowly the one before is entered', async ({ page }) => {
  await open(page, '13800000001');
  const entering = await hold(page, '**/user/502/change');
  await page.getByText('西城店').click();
  // The first store's request must be under way before the second is pressed, and is released only
  // afterwards, so that its answer comes late and could overwrite the newer choice.
  await entering.arrived;
  await page.getByText('东城店').click();
  await entering.release();
  await expect(button(page, '东城店')).toBeVisible();
});

test('a closed store without an address asks for it, then takes no orders', async ({ page }) => {
  await open(page, '13800000001');
  await page.getByText('西城店').click();
  await button(page, '填写地址').click();
  await button(page, /所在地区/).click();
  // Accepts the region at which the picker opens.
  await button(page, '确定').click();
  await page.getByRole('textbox', { name: '详细地址' }).fill('文三路9号');
  await button(page, '保存').click();

  await button(page, '新增订单').click();
  await told(page, '门店为非营业状态，不可进行录单操作');
  await button(page, '西城店').click();
  await expect(page.getByText(/文三路9号$/)).toBeVisible();
  await expect(page.getByText('13800000001')).toBeVisible();
  // Pressing the address again closes the store's details, which frees the way to the button for
  // changing stores.
  await page.getByText(/文三路9号$/).click();
  await expect(page.getByText(/文三路9号$/)).toHaveCount(0);
  await button(page, '切换门店').click();
  await expect(page.getByText('东城店')).toBeVisible();
});

for (const [where, path] of [
  ['账户信息', '/api/admin/mobile/clerk/*'],
  ['门店地址', '/api/admin/store/*'],
] as const)
  test(`${where}: what was saved without an answer is there to be edited`, async ({ page, practice }) => {
    const street = page.getByRole('textbox', { name: '详细地址' });
    await open(page, '13800000007');
    await page.getByRole('tab', { name: '我' }).click();
    await button(page, where).click();
    await button(page, '编辑').click();
    await street.fill('文三路9号');
    // The backend carries the change out and only the answer is lost, so the page reports a
    // network error for something that was saved.
    await practice.reply({ method: where === '账户信息' ? 'PUT' : 'POST', path, lost: 'after' });
    await button(page, '保存').click();
    await told(page, '当前网络异常，请稍后重试');
    await button(page, '返回').click();
    // To the form the input is still unsaved, so leaving it asks for confirmation.
    await button(page, '放弃填写').click();

    // The address page has to be opened again after leaving the form; the account page is already
    // in view.
    if (where === '门店地址') await button(page, where).click();
    await expect(page.getByText(/文三路9号$/).last()).toBeVisible();
    await button(page, '编辑').click();
    await expect(street).toHaveValue('文三路9号');
  });

test('figures follow the store, and a store that fails to open can be tried again', async ({
  page,
  practice,
}) => {
  const detail = '/api/admin/mobile/store/501/detail';
  await open(page, '13800000001');
  // Holds for one request only: the next attempt to open the store gets the ordinary answer.
  await practice.reply({ method: 'GET', path: detail, status: 500, body: { message: '门店读取失败' } });
  await page.getByText('东城店').click();
  await told(page, '门店读取失败');

  // Edge values: 1e8 / 10000 needs a thousands separator, and 50 / 10000 = 0.005 is rounded up to
  // 0.01.
  await answer(practice, ROWS, [{ dailyCount: 5, monthlyCount: 1e8, thisYearCount: 0, lastMonthCount: 50 }]);
  await tapTwice(page.getByText('东城店'));
  await expect(page.getByText('今日成交 ￥5')).toBeVisible();
  await expect(page.getByText('本月成交 10,000.00 万')).toBeVisible();
  await expect(page.getByText('上月成交 0.01 万')).toBeVisible();
  // One request for the failed attempt and one for the double tap, whose second tap must not send
  // another.
  expect(await practice.requests('GET', detail)).toHaveLength(2);

  // Coming back from the orders shows what they brought.
  await button(page, '订单管理').click();
  await expect(button(page, '订单管理')).toHaveCount(0);
  await page.goBack();
  // The prepared figures were used up by the first request, so ￥5 disappears only if the page asks
  // again on return.
  await expect(page.getByText('今日成交 ￥5')).toHaveCount(0);

  // Who didn't get into another store isn't in the former one either.
  await button(page, '切换门店').click();
  await practice.reply({ method: 'GET', path: detail.replace('501', '502'), lost: 'before' });
  await page.getByText('西城店').click();
  await told(page, '当前网络异常，请稍后重试');
  // The notice leads to a page that needs a store. Being refused shows that 东城店 was given up
  // although 西城店 was never entered.
  await openNotice(page, 'OrderCreate');
  await told(page, '请先进入门店或户头');
});
