/*
 * Describes the creation of an employee whose answer is lost, including a correction of the
 * address. The start leads into the administration of one department, and each round adds another
 * person from there.
 */
import type { Page } from '@playwright/test';
import { button } from '../app';
import type { Write } from './write';

/**
 * Exact, so that a short label such as 手机 can't match a longer one.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const employee: Write = {
  kind: 'an employee',
  phone: '13800000004',
  async start(page) {
    await page.getByText('杭州晟和厨电有限公司').click();
    await button(page, '组织架构').click();
    await button(page, '采购部').click();
    await button(page, '管理').click();
  },
  async fill(page, round) {
    await button(page, '添加员工').click();
    await field(page, '姓名').fill('钱小军');
    // The round is the last digit, 13711113330 to 13711113333. Everything else repeats, so former
    // employees look like the one being sought.
    await field(page, '手机').fill(`1371111333${round}`);
    await field(page, '家庭地址').fill('文一路8号');
    await page.getByRole('radio', { name: '是' }).click();
    await field(page, '密码').fill('korlo123');
  },
  correct: (page) => field(page, '家庭地址').fill('学院路1号'),
  save: '创建员工',
  call: { method: 'POST', path: '/api/tarnwex_dealer/mobile/employee/create_new' },
  done: '创建成功',
  // All employees, including those who were there before; the caller takes those away.
  held: ({ organisation }) => organisation.employees.map((one) => JSON.stringify(one)),
  filled: '文一路8号',
  corrected: '学院路1号',
};
