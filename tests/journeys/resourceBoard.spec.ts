/*
 * Checks the board of channel figures for two roles: an owner can compare channels and clerks,
 * while a clerk gets a single page of personal figures. Replies queued in practice make the first
 * reads fail, so the retry buttons are part of the path, and the recorded requests show which
 * period was asked for.
 */
import { expect, now, signIn, skipGuide, test } from './app';

const LEADS = '/api/parvenza/mobile/smartStore/aggregation/intentCus/total';
const SALES = '/api/lumetra/mobile/store/reports/order/source/rate';

test('an owner compares channels and clerks; a clerk sees the own figures alone', async ({
  page,
  practice,
  newPhone,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  // Nothing is sold until the figures are there.
  const month = page.getByText(/^本月成交\s(?!0\.00)[\d.]+ 万/).filter({ visible: true });
  const [sold = ''] = /[\d.]+/.exec((await month.textContent()) ?? '') ?? [];
  for (const path of [SALES, '/api/admin/mobile/clerk/view'])
    await practice.reply({ method: 'GET', path, status: 500 });
  await page.getByText('渠道资源看板').click();
  await expect(page.getByText('总线索数')).toBeVisible();
  await page.getByRole('tab', { name: '销售' }).click();
  await page.getByRole('button', { name: '加载失败，点击重试' }).click();
  await expect(page.getByText(sold, { exact: true }).first()).toBeVisible();

  await page.getByRole('tab', { name: '各店员统计' }).click();
  await expect(page.getByText('陈国华-总体销售情况')).toBeVisible();
  await page.getByRole('button', { name: /当前员工：\s?加载失败/ }).click();
  await expect(page.getByRole('button', { name: /当前员工：\s?陈国华/ })).toBeVisible();
  await page.getByRole('button', { name: /当前月份/ }).click();
  await page.getByRole('dialog').getByText('全年').click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByRole('button', { name: /全年/ })).toBeVisible();
  // The list is read once on opening and once for the whole year, so index 1 below is the yearly
  // request.
  await expect.poll(() => practice.requests('GET', `${LEADS}/list`)).toHaveLength(2);
  const year = now().getFullYear();
  expect((await practice.requests('GET', `${LEADS}/list`))[1]?.query).toEqual({
    storeId: '501',
    userId: '',
    createdAtStart: `${year}-01-01`,
    createdAtEnd: `${year}-12-31`,
  });

  const clerk = await newPhone();
  await skipGuide(clerk);
  await signIn(clerk, '13800000002');
  await clerk.getByText('渠道资源看板').click();
  await clerk.getByRole('tab', { name: '我的统计' }).click();
  await expect(clerk.getByText('林小燕-意向客户-总体情况')).toBeVisible();
  // An absent element proves little on an unfinished page, hence the clerk's own heading is
  // awaited first.
  await expect(clerk.getByText('当前员工')).toHaveCount(0);
});
