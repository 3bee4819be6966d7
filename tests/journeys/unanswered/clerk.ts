import type { Page } from '@playwright/test';
import { addPhoto, button, expect } from '../app';
import type { Write } from './write';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const clerk: Write = {
  kind: 'a clerk',
  phone: '13800000001',
  async start(page) {
    await page.getByText('东城店').click();
    await button(page, '店员管理').click();
  },
  async fill(page, round) {
    await button(page, '新增店员').click();
    await field(page, '姓名').first().fill('沈一诺');
    await field(page, '手机号').fill(`1371111222${round}`);
    await field(page, '身份证号').fill(`33010619950607123${round}`);
    await field(page, '详细地址').fill('文三路9号');
    for (const side of ['身份证正面', '身份证背面']) {
      await addPhoto(page, side);
      await expect(button(page, `删除${side}`)).toBeVisible();
    }
  },
  correct: (page) => field(page, '详细地址').fill('学院路1号'),
  save: '保存',
  call: { method: 'POST', path: '/api/admin/mobile/clerk/create' },
  done: '保存成功',
  held: ({ users }) =>
    users.filter(({ realName }) => realName === '沈一诺').map((user) => JSON.stringify(user)),
  filled: '文三路9号',
  corrected: '学院路1号',
};
