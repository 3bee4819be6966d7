/*
 * Checks that editing a record keeps what a colleague has changed on the backend since the list
 * was loaded. The tests write into the practice state directly, behind the page's back, and then
 * open the editor. The first test runs for each entry of `opened` and looks at the record after
 * saving; the last looks at what the editor shows.
 */
import type { State } from 'backend/state';
import { button, expect, signIn, skipGuide, test, told } from './app';

interface Opened {
  tile: string;
  /** Finds the first row, and what its record is called. */
  row: RegExp;
  rows: (state: State) => readonly { name: string; remark?: string }[];
  field: string;
}

const opened: Opened[] = [
  { tile: '商机管理', row: /^(\S+)的商机$/, rows: ({ leads }) => leads, field: '楼栋/门牌号' },
  {
    tile: '意向客户管理',
    row: /^(\S+) \/ [\s\S]*产品需求/,
    rows: ({ resourceBook }) => resourceBook.customers,
    field: '装修进度',
  },
];

for (const { tile, row, rows, field } of opened)
  test(`${tile}: what a colleague has changed since the list was loaded stays`, async ({
    page,
    practice,
  }) => {
    await skipGuide(page);
    await signIn(page, '13800000002');
    await button(page, tile).click();
    const first = page.getByRole('button', { name: row }).first();
    const name = row.exec((await first.getAttribute('aria-label')) ?? (await first.innerText()))?.[1];
    const record = rows(practice.getState()).find((one) => one.name === name);
    // Without a record of that name this changes nothing, and the check at the end fails on
    // undefined.
    Object.assign(record ?? {}, { remark: '同事补充的情况' });
    await first.click();
    await button(page, '编辑').click();
    await page.getByRole('textbox', { name: field }).last().fill('三楼');
    await button(page, '保存').click();
    await told(page, /成功/);
    expect(record).toMatchObject({ remark: '同事补充的情况' });
  });

test('渠道资源管理: its editor begins with what a colleague has changed', async ({ page, practice }) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '渠道资源管理').click();
  const edit = button(page, '编辑').first();
  // The list must have loaded before the change, or it would already bring the new value.
  await edit.waitFor();
  // Changes every company of the group, as the test doesn't know which one the first row shows.
  for (const company of practice.getState().resourceBook.resources[2]) company.rebate = '返点8%';
  await edit.click();
  await expect(page.getByRole('textbox', { name: '带单返利' })).toHaveValue('返点8%');
});
