/*
 * These journeys move time on while the app stays signed in, and check which month or year a
 * screen holds afterwards. The helper turnTo shifts the practice backend and the page together and
 * then plays a return to the app. The tests use it between filling in a form and saving it, and
 * compare what is shown with the plans in the backend's state. The middle test first shifts the
 * clocks without such a return, so that the form meets the new year unprepared.
 */
import type { Page } from '@playwright/test';
import { button, expect, openNotice, signIn, skipGuide, test, text, told } from './app';

/** The phone and the backend live on at another time, and the user comes back to the app. */
async function turnTo(page: Page, moment: string) {
  // The backend's clock goes first and the return to the app comes last, so whatever the app
  // fetches on its return is answered for the new moment.
  await page.request.post('/_practice/clock', { data: { now: moment } });
  await page.clock.setSystemTime(moment);
  await page.evaluate(() => {
    // Both states are needed to play a full trip to the background and back. The property is made
    // configurable because the second pass redefines it with another value, which would throw
    // otherwise.
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}

test('targets belong to the month that they were filled in for, whatever the day on which they are saved', async ({
  page,
  practice,
}) => {
  // Reads the state anew at each call, so it can be compared before and after a save. An entry
  // looks like "2026-12-01 77": the first day of the month, then the amount.
  const amounts = () =>
    practice
      .getState()
      .targetPlans.filter(({ storeId, type, span }) => storeId === 501 && type === 1 && span === 'month')
      .map(({ start, planDetailDto }) => `${start} ${planDetailDto.amount}`);
  const amount = page.getByRole('textbox', { name: '完成业绩' });
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  await turnTo(page, '2026-12-31T23:50+08:00');
  await expect(page.getByText('12月31日 周四')).toBeVisible();
  await openNotice(page, 'StoreMonthTargetCreate');
  await button(page, '编辑').click();
  await amount.fill('77');

  // The 77 was typed ten minutes before midnight and is not saved yet. A form with entries must
  // stay on December, or the amount would land in January.
  await turnTo(page, '2027-01-01T08:00+08:00');
  await expect(text(page, '2026-12')).toBeVisible();
  await button(page, '保 存 目 标').click();
  await told(page, '更新成功');
  expect(amounts()).toContain('2026-12-01 77');

  // Once saved, the form moves on to January and is empty. As nothing is typed there, the next
  // shift may carry it on to February.
  await expect(text(page, '2027-01')).toBeVisible();
  await expect(amount).toHaveValue('');
  await turnTo(page, '2027-02-01T08:00+08:00');
  await expect(text(page, '2027-02')).toBeVisible();
  // all() takes the boxes that are there at that moment and does not wait, so the month has to be
  // on the screen first.
  for (const field of await page.getByRole('textbox').filter({ visible: true }).all()) await field.fill('5');
  await button(page, '保 存 目 标').click();
  await told(page, '创建成功');
  await expect(button(page, '编辑')).toBeVisible();
  expect(amounts()).toContain('2027-02-01 5');
  // January was shown but never saved. Joined into one string, the entries are searched for a part
  // of their text, whereas an array would be compared entry by entry.
  expect(amounts().join()).not.toContain('2027-01');

  await button(page, '返回').click();
  await expect(page.getByText('2月1日 周一')).toBeVisible();
});

test('a dealer who stayed signed in over New Year plans for the months to come', async ({ page }) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await expect(button(page, '新增月计划')).toBeVisible();
  // Only the clocks move here, and no visibility event tells the app. The wheels must take the
  // year from the clock when they are opened.
  await page.request.post('/_practice/clock', { data: { now: '2027-01-02T09:00+08:00' } });
  await page.clock.setSystemTime('2027-01-02T09:00+08:00');
  await button(page, '新增月计划').click();
  await button(page, /计划月份/).click();
  const wheels = page.getByRole('dialog');
  await expect(wheels.getByText('2027年')).toBeVisible();
  await expect(wheels.getByText('2026年')).toHaveCount(0);
  await expect(wheels.getByText('2028年')).toHaveCount(0);
  await button(page, '确定').click();

  // The form stays open until the month is over.
  await expect(text(page, '2027-01')).toBeVisible();
  // The form was opened for January, which ended the day before, so submitting it has to be
  // refused.
  await turnTo(page, '2027-02-01T09:00+08:00');
  await button(page, '提交订单').click();
  await expect(text(page, '该月份已结束，请重新选择计划月份')).toBeVisible();
});

test('a plan keeps its goods in December, until the dealer agrees to a year that has no contract yet', async ({
  page,
  practice,
}) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await turnTo(page, '2026-12-20T09:00+08:00');
  const contract = '/api/misc_trade_center/mobile/dealer/purchase_plan/get_product_team/from/contract';
  await button(page, '新增月计划').click();
  await button(page, /计划月份/).click();
  await button(page, '确定').click();
  await page.getByRole('checkbox', { name: '厨电' }).click();
  await button(page, '添加商品').click();
  await button(page, /KL11001/).click();
  await page.getByRole('textbox', { name: /量$/ }).last().fill('20');
  await button(page, '确认').click();
  await button(page, '添加商品').click();
  const goods = page.getByText('KL11001').filter({ visible: true });

  // Both rounds take the same steps up to the question. The checks at the start of the second
  // round show that the first answer left December and the goods in place, and only the second
  // answer drops them.
  for (const answer of ['保留原月份', '更换月份']) {
    await expect(goods).toHaveCount(1);
    await expect(text(page, '2026-12')).toBeVisible();
    await practice.reply({ method: 'GET', path: contract, body: [] });
    await button(page, /计划月份/).click();
    await page.getByRole('dialog').getByText('2027年').click();
    await button(page, '确定').click();
    await expect(page.getByText('2027年的合同不包含厨电')).toBeVisible();
    await button(page, answer).click();
  }
  await expect(text(page, '2027年还没有有效的合同，不能制定计划')).toBeVisible();
  await expect(goods).toHaveCount(0);
});
