/*
 * Describes an application for costs whose answer is lost. Once the first version has arrived it
 * stands: the page names the recorded amount and doesn't submit a correction.
 */
import type { Page } from '@playwright/test';
import { button } from '../app';
import type { Write } from './write';

const amount = (page: Page) => page.getByRole('textbox', { name: /^申请金额/ });

export const costs: Write = {
  kind: 'an application for costs',
  phone: '13800000004',
  async start(page) {
    await page.getByText('杭州晟和厨电有限公司').click();
    await button(page, '费用兑现').click();
  },
  // Begins with 新增, so each round fills a new form from the list.
  async fill(page) {
    await button(page, '新增').click();
    await page.getByRole('radio', { name: '冲红金额' }).click();
    await button(page, '添加').click();
    await page.getByRole('checkbox').filter({ visible: true }).first().click();
    await button(page, '确 定').click();
    // One decimal on purpose: the page writes it as ￥100.10, while the state holds 100.1.
    await amount(page).fill('100.1');
    await page.getByRole('textbox', { name: /申请原因/ }).fill('发票开错税率');
  },
  correct: (page) => amount(page).fill('200'),
  save: '确 定',
  call: { method: 'POST', path: '/api/admin/mobile/accountCheck/get/offSet' },
  done: '申请成功',
  stands: '￥100.10，之后的修改没有提交',
  // Returns all applications, since the caller subtracts the older ones. The comma in `filled`
  // keeps 100.1 from matching a longer number such as 100.15.
  held: ({ finance }) => finance.costs.applications.map((application) => JSON.stringify(application)),
  filled: '"total":100.1,',
  corrected: '"total":200,',
};
