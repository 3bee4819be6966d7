import { button } from '../app';
import type { Write } from './write';

export const lead: Write = {
  kind: 'a lead',
  phone: '13800000002',
  async start(page) {
    await button(page, /^活动管理/).click();
    await page.getByText('新居焕新季').click();
  },
  async fill(page) {
    await page.getByRole('button', { name: '添加商机' }).first().click();
    for (const goods of [/吸油烟机/, /燃气灶/]) await page.getByRole('radio', { name: goods }).click();
    await button(page, '确认套餐').click();
    await page.getByRole('textbox', { name: '客户姓名' }).fill('司马清');
    await page.getByRole('textbox', { name: '手机号' }).fill('13911113333');
    await page.getByRole('textbox', { name: '楼栋/门牌号' }).fill('2幢601室');
  },
  correct: (page) => page.getByRole('textbox', { name: '楼栋/门牌号' }).fill('3幢801室'),
  save: '保存',
  call: { method: 'POST', path: '/api/parvenza/mobile/businessOpportunities/create' },
  done: '保存成功',
  held: ({ leads }) => leads.filter(({ name }) => name === '司马清').map((one) => JSON.stringify(one)),
  filled: '2幢601室',
  corrected: '3幢801室',
};
