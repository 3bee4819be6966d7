/*
 * Disputes a month's statement in the dealer's account and saves the answer, with the remark as
 * the text that is corrected. All rounds use the same month, so from the second on `fill` first
 * lets finance settle the check that the round before left.
 */
import type { Page } from '@playwright/test';
import { button } from '../app';
import type { Write } from './write';

const remark = (page: Page) => page.getByRole('textbox', { name: /备注信息/ });

/** The same month each time: what the dealer disputes comes back from finance. */
export const reconciliation: Write = {
  kind: "what a dealer says of a month's statement",
  phone: '13800000004',
  async start(page) {
    await page.getByText('杭州晟和厨电有限公司').click();
    await button(page, '财务对帐').click();
  },
  async fill(page, round, practice) {
    // Takes the first check in the state, which is none before anything was submitted.
    const [latest] = practice.getState().finance.debtChecks;
    if (latest && round) {
      await practice.office({ kind: 'reconciliation', id: latest.id, verdict: 'approve' });
      // What the round before could not correct was left for the list.
      if (round < 3) await button(page, '返回').click();
    }
    await page
      .getByRole('button', { name: /^\d{4}-\d\d/ })
      .first()
      .click();
    // 重新 may or may not stand before the name, and the anchors keep 财务对帐 from matching.
    await button(page, /^(重新)?对帐$/).click();
    await page.getByRole('radio', { name: '有误' }).first().click();
    // Positions count from 0: the first question is answered 有误, the second and third 无误.
    for (const place of [1, 2]) await page.getByRole('radio', { name: '无误' }).nth(place).click();
    await remark(page).fill('退货没有冲减');
  },
  correct: (page) => remark(page).fill('返利没有冲减'),
  save: '确定提交',
  call: { method: 'POST', path: '/api/admin/mobile/debtCheck/create/detail' },
  done: '提交成功',
  stands: '应收贷款有误（退货没有冲减），保证金无误',
  // One text for each log entry, so repeated submissions to the same check are listed one by one.
  held: ({ finance }) => finance.debtChecks.flatMap(({ log }) => log.map((entry) => JSON.stringify(entry))),
  filled: '退货没有冲减',
  corrected: '返利没有冲减',
};
