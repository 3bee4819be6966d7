/*
 * Describes what the owner does about clerks when the answer is lost: adding, freezing and
 * removing one. All three start from the store's list of clerks. Adding fills a form that can be
 * corrected, while the other two confirm a dialog and are built by a shared function that supplies
 * the common steps.
 */
import type { Page } from '@playwright/test';
import { addPhoto, button, expect } from '../app';
import type { Write } from './write';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const owner: Pick<Write, 'phone' | 'start'> = {
  phone: '13800000001',
  async start(page) {
    await page.getByText('东城店').click();
    await button(page, '店员管理').click();
  },
};

const clerk: Write = {
  ...owner,
  kind: 'a clerk',
  // The round is the last digit of both numbers, so 13711112220 is followed by 13711112221. The
  // name stays the same, so earlier clerks also match in `held`.
  async fill(page, round) {
    await button(page, '新增店员').click();
    await field(page, '姓名').first().fill('沈一诺');
    await field(page, '手机号').fill(`1371111222${round}`);
    await field(page, '身份证号').fill(`33010619950607123${round}`);
    await field(page, '详细地址').fill('文三路9号');
    for (const side of ['身份证正面', '身份证背面']) {
      await addPhoto(page, side);
      // The delete button shows that the photo has been taken in; saving must wait for both.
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

/** What the owner does about a clerk; each round another one. */
const step = (
  text: string,
  yes: string,
  write: Pick<Write, 'kind' | 'call' | 'done' | 'found' | 'held'>,
): Write => ({
  ...owner,
  // Without a correction only rounds 0 and 1 run, so two clerks are enough.
  async fill(page, round) {
    await button(page, round ? /林小燕/ : /马晓东/).click();
    await button(page, text).click();
  },
  async reopen(page) {
    // The dialog must be gone first, or the press could meet the one that is closing.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await button(page, text).click();
  },
  // Looked up inside the dialog, because the button on the page can bear the same name, as with
  // 删除店员.
  save: (page) => button(page.getByRole('dialog'), yes),
  filled: '',
  ...write,
});
const CLERK = '/api/admin/mobile/clerk/*';

export const clerks = [
  clerk,
  step('冻结店员', '确认', {
    kind: 'the freezing of a clerk',
    call: { method: 'PUT', path: CLERK },
    done: '操作成功',
    // Phone numbers are enough to tell who is frozen; `filled` is empty, so only the number of new
    // entries is tested.
    held: ({ users }) =>
      users.filter(({ jobs }) => jobs.some(({ isFrozen }) => isFrozen)).map(({ phone }) => phone),
  }),
  step('删除店员', '删除店员', {
    kind: 'the removal of a clerk',
    call: { method: 'DELETE', path: CLERK },
    done: '删除成功',
    found: '删除成功',
    // A removed clerk remains among the users and only loses the jobs.
    held: ({ users }) => users.filter(({ jobs }) => !jobs.length).map(({ phone }) => phone),
  }),
];
