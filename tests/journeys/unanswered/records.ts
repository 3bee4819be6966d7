/*
 * Builds the saves of a store's records for activities: photos, an inspection and a visit.
 * `record` supplies what they have in common and wraps the `fill` of each form: it opens a new
 * record, runs the form's own steps and then writes a name into the field that `changes` names.
 * That name is what the correction replaces and what is looked for in the state.
 */
import type { Page } from '@playwright/test';
import { addPhoto, button, expect } from '../app';
import type { Write } from './write';

const FILES = '/api/vorn/mobile/file';
/**
 * Exact, as a short label such as 姓名 would otherwise also match a longer one such as 业主姓名.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/**
 * `count` is the number of photos on the whole page, not of the tile, since each has a 删除 button
 * of the same name.
 */
async function add(page: Page, tile: string, count: number) {
  await addPhoto(page, tile);
  await expect(page.getByRole('button', { name: '删除', exact: true })).toHaveCount(count);
}

/** A store's record for an activity, which differs from the others only in its form. */
const record = (form: Pick<Write, 'kind' | 'start' | 'fill'> & { path: string; changes: string }): Write => ({
  ...form,
  phone: '13800000002',
  // Stands after the spread of `form` and so replaces its `fill`, which is called from within. The
  // rest parameter hands on the round and the practice.
  async fill(page, ...round) {
    await button(page, '新建').click();
    await form.fill(page, ...round);
    await field(page, form.changes).fill('司马清');
  },
  correct: (page) => field(page, form.changes).fill('欧阳明月'),
  save: '保存',
  call: { method: 'POST', path: `${FILES}/${form.path}/create` },
  done: '创建成功',
  // Lists records of every form; only the name in their text tells which were saved here.
  held: ({ collection }) => collection.records.map((one) => JSON.stringify(one)),
  filled: '司马清',
  corrected: '欧阳明月',
});

export const records = [
  record({
    kind: 'a record of photos',
    path: 'activity/common',
    changes: '姓名',
    async start(page) {
      await button(page, '常规资料收集').click();
      await page.getByText('双节促销门店布置照片').click();
    },
    fill: (page) => add(page, '上传照片', 1),
  }),
  record({
    kind: 'an inspection',
    path: 'activity/common',
    changes: '检查人员',
    start: (page) => button(page, '终端检查资料收集').click(),
    fill: (page) => page.getByRole('radio', { name: '关店' }).click(),
  }),
  record({
    kind: 'a visit',
    path: 'activityXf',
    changes: '业主姓名',
    start: (page) => button(page, '销服资料收集').click(),
    async fill(page) {
      await field(page, '业主手机').fill('13750812264');
      await button(page, '所在地区').click();
      await button(page, '确定').click();
      await field(page, '详细地址').fill('望江东路212号');
      await field(page, '楼栋/门牌号').fill('3幢802');
      await button(page, /^服务日期/).click();
      await button(page, '确定').click();
      // Two photos bring the count to 1 and 2, so the one for the next tile is the third.
      for (const count of [1, 2]) await add(page, '上传照片', count);
      await add(page, '上传合照', 3);
      await page.getByPlaceholder(/^备注信息/).fill('年后换新');
    },
  }),
];
