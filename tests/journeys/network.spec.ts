/*
 * Takes a dealer through the lists of its network and into the files behind them: stores, clerks,
 * sub-dealers and accounts. It is one long walk, and each part ends with steps back to the desk,
 * because the next part starts from the buttons there. Along the way it checks a filter, a search
 * and a file that cannot be read at first.
 */
import type { Page } from '@playwright/test';
import { button, expect, signIn, test, told } from './app';

/**
 * Covered screens may hold the same words, so only visible matches count, and of those the last.
 */
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).last();
const back = (page: Page) => button(page, '返回').click();

test('a dealer finds its stores, their people, its sub-dealers and its accounts, and reads their files', async ({
  page,
  practice,
}) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();

  await button(page, '门店').click();
  await expect(text(page, '门店列表(18)')).toBeVisible();
  await button(page, '筛选').click();
  for (const status of ['已关闭', '建设中']) await page.getByRole('checkbox', { name: status }).click();
  await button(page, '确定').click();
  await expect(text(page, '门店列表(4)')).toBeVisible();
  const stores = await practice.requests('GET', '/api/dealer_admin/store/paging');
  // The last request is the one sent after the filter was confirmed. The comparison is partial, so
  // paging values in the query do not matter, but both ticked statuses have to arrive in one list.
  expect(stores.at(-1)?.query).toMatchObject({ status: ['1', '3'] });
  await button(page, /^西城店/).click();
  await expect(text(page, '陈国华')).toBeVisible();
  await page.getByRole('tab', { name: '设计信息' }).click();
  await expect(text(page, '总核销费用:')).toBeVisible();
  // The first step back leaves the file of the store, the second leaves the list.
  await back(page);
  await back(page);

  await button(page, '店员').click();
  await page.getByRole('textbox', { name: '请输入店员手机号' }).fill('13800000001');
  // Waits until the other clerk has gone, which shows that the search has taken effect before a
  // result is pressed.
  await expect(button(page, /^林小燕/)).toHaveCount(0);
  await button(page, /^陈国华/).click();
  // A clerk of two stores has both names in one text, joined by a comma.
  await expect(text(page, '东城店,西城店')).toBeVisible();
  await back(page);
  await back(page);

  await button(page, '下级经销商').click();
  await button(page, /^富阳恒泰/).click();
  // The dot stands for any single character, so the test does not depend on the separator between
  // city and district.
  await expect(text(page, /杭州市.富阳区/)).toBeVisible();
  await back(page);
  const path = '/api/dealer_admin/dealer/detail';
  // The refusal comes in the body, with no error status, so the app has to look at success and not
  // only at the status code.
  await practice.reply({ method: 'GET', path, body: { success: false, error: '档案维护中' } });
  await button(page, /^临安百盛/).click();
  await told(page, '档案维护中');
  // A file was opened just before, and its district must not show under the name of the dealer
  // whose file failed.
  await expect(text(page, /富阳区/), 'nothing of the file before').toHaveCount(0);
  await back(page);
  // The prepared refusal has been used up, so opening the same file again gets the real answer and
  // shows that the failure was not kept.
  await button(page, /^临安百盛/).click();
  await expect(text(page, '临安百盛厨卫有限公司')).toBeVisible();
  await back(page);
  await back(page);

  await button(page, '户头管理').click();
  await button(page, /^主/).click();
  await expect(text(page, '开户账号:')).toBeVisible();
  await page.getByRole('tab', { name: '年审记录' }).click();
  await expect(text(page, '年审中')).toBeVisible();
});
