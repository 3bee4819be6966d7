/*
 * Compares the turnover on a store's home with the yearly total on its data tab, then taps the pie
 * to narrow the list of goods to one category. The amount is read from the home before the tab is
 * changed, and both amounts pass through the same parser.
 */
import { expect, signIn, skipGuide, test } from './app';

/**
 * Takes the number before " 万", so "12.30 万" becomes 12.3. A text without such a number gives NaN.
 */
const wan = (text: string | null) => Number(/([\d.]+) 万/.exec(text ?? '')?.[1]);

test('a store’s figures agree with its home, and a tap on the pie shows that category’s goods', async ({
  page,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  const year = page.getByText(/^本年成交/);
  // Waits for a turnover other than zero, since the text is read only once below.
  await expect(year).not.toContainText(' 0.00 万');
  const sold = wan(await year.textContent());
  await page.getByRole('tab', { name: '数据' }).click();
  await expect(page.getByText(/近30天累计交易额/)).toBeVisible();

  await page.getByRole('tab', { name: /年$/ }).last().click();
  await page.getByRole('button', { name: '确定' }).click();
  const total = page.getByText(/^\d{4}年累计交易额/);
  await expect(total).toBeVisible();
  expect(wan(await total.textContent())).toBe(sold);
  await expect(page.getByRole('img', { name: /月：总额 [\d.]+万/ })).toBeVisible();

  await page.getByRole('tab', { name: '半年' }).click();
  await expect(page.getByText(/^近半年累计交易额/)).toBeVisible();
  const items = '/api/parvenza/mobile/order/aggregation/group/item';
  const pie = page.getByRole('img', { name: '类目占比' });
  // Right above the middle the first category begins. A tap gets lost while the pie is drawn anew for the period.
  await expect(async () => {
    // Each attempt taps again and gives the category one second to appear, so a lost tap costs
    // little before the next try.
    await pie.click({ position: { x: 120, y: 90 } });
    await expect(page.getByRole('button', { name: '吸油烟机' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  // The period and the category must both reach the backend: the half year goes out as range 3,
  // and the tapped slice as category 11.
  await expect
    .poll(async () => (await practice.requests('GET', items)).at(-1)?.query)
    .toMatchObject({ range: '3', categoryId: '11' });
  await expect(page.getByText('No.1')).toBeVisible();
  // A dishwasher in the list would mean that the goods were not narrowed to the category.
  await expect(page.getByText(/洗碗机 \d+套/)).toHaveCount(0);
});
