/*
 * Saves how a new product is shown in a store, with a photo in each slot and a remark that is
 * corrected later.
 */
import { addPhoto, button, expect } from '../app';
import type { Write } from './write';

export const sample: Write = {
  kind: 'how a new product is shown',
  phone: '13800000002',
  start: (page) => button(page, '新品上样').click(),
  async fill(page) {
    await button(page, '新增').click();
    await button(page, '添加商品').click();
    await button(page, /CXW-260-K102/).click();
    // Each slot has a 删除 button with its own name, which is awaited before the next photo is
    // added.
    for (const slot of ['店内全景', '展区全景', '正面', '左侧45°', '右侧45°']) {
      await addPhoto(page, slot);
      await expect(button(page, `删除${slot}`)).toBeVisible();
    }
    await page.getByPlaceholder(/^备注信息/).fill('样机未通电');
  },
  correct: (page) => page.getByPlaceholder(/^备注信息/).fill('样机已通电'),
  save: '保存',
  call: { method: 'POST', path: '/api/vorn/dms/arrival' },
  done: '创建成功',
  held: ({ samples }) => samples.map((one) => JSON.stringify(one)),
  filled: '样机未通电',
  corrected: '样机已通电',
};
