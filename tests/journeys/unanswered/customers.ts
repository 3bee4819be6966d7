/*
 * Describes the writes around customers: creating one, adding words to the log, ending the
 * follow-up, and the owner's approvals. The helpers for opening a list and a customer are shared,
 * and approvals differ only in list, call and records. Each `held` narrows the practice state to
 * records this write can have made, as text, so that the caller can count them and search them for
 * the words filled in.
 */
import type { Page } from '@playwright/test';
import { button } from '../app';
import type { Write } from './write';

const BOOK = '/api/parvenza/mobile/smartStore';
/**
 * The last match is taken, as a form opened on top comes later in the page than what lies behind
 * it.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
const openList = async (page: Page, list: string) => {
  await page.getByText('东城店').click();
  await button(page, list).click();
};
/** The newest that is in such a state. */
const openCustomer = async (page: Page, state: string) => {
  // From the second round on, the details of the former customer may still be open. `isVisible`
  // answers at once without waiting, so the first round isn't held up.
  if (await page.getByText('意向客户详情').isVisible()) await button(page, '返回').click();
  await page.getByRole('tab', { name: state }).click();
  await page
    .getByRole('button', { name: /产品需求/ })
    .first()
    .click();
};

const customer: Write = {
  kind: 'a potential customer',
  phone: '13800000002',
  // Nothing to do, because the clerk's first screen already has the entry.
  start: async () => {},
  async fill(page, round) {
    await button(page, '增加意向客户').click();
    await field(page, '手机号/微信号').fill('13655550001');
    await field(page, '客户姓名').fill('司马清');
    // The phone number is the same in each round, so from the second on the page reports the
    // customer it already knows, and that has to be closed before going on.
    if (round) await button(page, '关闭').click();
    await page.getByRole('radio', { name: '女' }).click();
    await page.getByRole('radio', { name: '潜在客户' }).click();
    await button(page, '获客渠道').click();
    await button(page, '确定').click();
    await field(page, '小区名称').fill('江南里');
  },
  correct: (page) => field(page, '小区名称').fill('翡翠苑'),
  save: '保存',
  call: { method: 'POST', path: `${BOOK}/intentCustomer/create` },
  done: '新建成功！',
  held: ({ resourceBook }) =>
    resourceBook.customers.filter(({ name }) => name === '司马清').map((one) => JSON.stringify(one)),
  filled: '江南里',
  corrected: '翡翠苑',
};

/** Words in a customer's log. */
const following: Write = {
  kind: 'a follow-up',
  phone: '13800000001',
  // Opens the customer once; all rounds then add to the same log.
  async start(page) {
    await openList(page, '意向客户管理');
    await openCustomer(page, '跟进中');
  },
  async fill(page) {
    await button(page, '跟进客户').click();
    await field(page, '请填写本次跟进的内容(最多200个字)').fill('周六到店看样');
  },
  // The failure closes the dialog, so it is opened again before correcting or resending.
  reopen: (page) => button(page, '跟进客户').click(),
  correct: (page) => field(page, '请填写本次跟进的内容(最多200个字)').fill('周日到店看样'),
  save: '确定',
  call: { method: 'POST', path: `${BOOK}/intentCustomer/follow` },
  done: '成功添加跟进内容',
  found: '成功添加跟进内容',
  stands: '刚才的跟进内容已经记录，之后的修改没有提交',
  // The common ending catches both 周六到店看样 and 周日到店看样, so a correction stored beside the original
  // would be counted as a second record.
  held: ({ resourceBook }) =>
    resourceBook.follows
      .filter(({ followDesc }) => followDesc.endsWith('到店看样'))
      .map((one) => JSON.stringify(one)),
  filled: '周六',
  corrected: '周日',
};

const ending: Write = {
  kind: 'the end of following a customer',
  phone: '13800000001',
  start: (page) => openList(page, '意向客户管理'),
  async fill(page) {
    // Opened anew in each round, since the customer of the round before is no longer being
    // followed.
    await openCustomer(page, '跟进中');
    await button(page, '结束跟进').click();
    await field(page, '请填写结束跟进的原因(最多200个字)').fill('装修推迟两年');
  },
  reopen: (page) => button(page, '结束跟进').click(),
  save: '确定',
  call: { method: 'POST', path: `${BOOK}/intentCustomer/update/followStatus` },
  done: '操作成功',
  // A negative status marks the end of following; the record also holds the reason that `filled`
  // looks for.
  held: ({ resourceBook }) =>
    resourceBook.customers.filter(({ followStatus }) => followStatus < 0).map((one) => JSON.stringify(one)),
  filled: '装修推迟两年',
};

/** The owner approves what waits. */
const approval = (
  kind: string,
  list: string,
  write: Pick<Write, 'call' | 'done' | 'held'> & Partial<Pick<Write, 'fill'>>,
): Write => ({
  kind: `the approval of ${kind}`,
  phone: '13800000001',
  start: (page) => openList(page, list),
  // The list has the approval buttons itself. Only the approval of a customer replaces this, as it
  // has to open one first.
  fill: async () => {},
  // The exact name leaves out longer labels that contain 审批. An approved entry loses its button,
  // so the first one belongs to another entry in the next round.
  save: (page) => page.getByRole('button', { name: '审批', exact: true }).first(),
  filled: '"auditStatus":1',
  ...write,
});
/**
 * Approved rows only, so one approval adds exactly one, whatever else is waiting.
 */
const approved = (rows: readonly { auditStatus: number }[]) =>
  rows.filter(({ auditStatus }) => auditStatus === 1).map((row) => JSON.stringify(row));

const approvals = [
  approval('a customer', '意向客户管理', {
    fill: (page) => openCustomer(page, '待审'),
    call: { method: 'POST', path: `${BOOK}/intentCustomer/audit` },
    done: '审批成功',
    held: ({ resourceBook }) => approved(resourceBook.customers),
  }),
  approval('a resource', '渠道资源管理', {
    call: { method: 'POST', path: `${BOOK}/resource/audit` },
    done: '审批成功',
    held: ({ resourceBook }) => approved(resourceBook.resources[2]),
  }),
  approval('somebody’s targets', '目标审核', {
    call: { method: 'POST', path: `${BOOK}/plan/month/audit` },
    done: '操作成功',
    held: ({ targetPlans }) => approved(targetPlans),
  }),
];

export const customers = [customer, following, ending, ...approvals];
