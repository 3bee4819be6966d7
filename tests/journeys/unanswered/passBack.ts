/*
 * Uploads one photo to each of two groups of a campaign and saves them, with a third photo as the
 * correction.
 */
import type { Page } from '@playwright/test';
import { addPhoto, button, expect } from '../app';
import type { Write } from './write';

/**
 * The label ends in the photo's number within its group, so `其他2` stands for the second one there.
 */
async function add(page: Page, group: string, count = 1) {
  await addPhoto(page, group);
  await expect(page.getByLabel(`${group}${count}`)).toBeVisible();
}

export const passBack: Write = {
  kind: 'photos of a campaign',
  phone: '13800000002',
  async start(page) {
    await button(page, /^活动管理/).click();
    await page.getByRole('button', { name: '回传' }).first().click();
  },
  async fill(page) {
    await button(page, '回传').click();
    for (const group of ['门店全景', '其他']) await add(page, group);
  },
  correct: (page) => add(page, '其他', 2),
  save: '保存',
  call: { method: 'POST', path: '/api/vorn/activities/back' },
  done: '保存成功',
  stands: '已回传2张照片，之后的修改没有提交',
  // One photo in each group gives `2张`, and the correction `3张`.
  held: ({ passBacks }) => passBacks.map(({ backDate, images }) => `${backDate}: ${images.length}张`),
  filled: '2张',
  corrected: '3张',
};
