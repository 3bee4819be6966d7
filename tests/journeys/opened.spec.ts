/*
 * Makes sure that a form writes to the store or account it was opened for, even when the user has
 * begun to enter another one in the meantime. The writes come from shared lists, each with its own
 * start, fill and save, so the tests here add only the disturbance between filling and saving. For
 * stores the sent body is checked, for accounts the records that the backend holds afterwards.
 * Store 501 and account 301 are the ones opened first, 502 and 302 the ones that must not receive
 * anything.
 */
import type { Page } from '@playwright/test';
import { button, expect, hold, openNotice, type Practice, signIn, skipGuide, test, told } from './app';
import { clerks } from './unanswered/clerk';
import { employee } from './unanswered/employee';
import { leads } from './unanswered/lead';
import { passBack } from './unanswered/passBack';
import { plans } from './unanswered/plan';
import { purchaseOrders } from './unanswered/purchaseOrder';
import { records } from './unanswered/records';
import { sample } from './unanswered/sample';
import type { Write } from './unanswered/write';

const OWNER = '13800000001';

/** By a notification the user is on the way into 西城店, and goes back to the form before it has opened. */
async function enterOther(page: Page, practice: Practice) {
  const path = '/api/admin/mobile/user/view_current_user';
  await practice.reply({ method: 'GET', path, body: { role: 'shopower', needSkip: true, skipStoreId: 502 } });
  await openNotice(page, 'FuncList');
  // The hold is set before the press and released only after the step back, so the answer for
  // store 502 arrives while the form is showing again. Released earlier, it would lead into the
  // other store.
  const entering = await hold(page, '**/user/502/change');
  await button(page, /^门店管理/).click();
  await entering.arrived;
  await page.goBack();
  await entering.release();
}

async function save(page: Page, write: Write) {
  // A write names its save button by text, or brings a function that finds it when the text alone
  // does not do.
  await (typeof write.save === 'string' ? button(page, write.save) : write.save(page)).click();
  await told(page, write.done);
}

const forms = [clerks[0]!, leads[0]!, passBack, ...records, sample];
for (const write of forms)
  test(`${write.kind} goes to the store that the form was opened for`, async ({ page, practice }) => {
    await skipGuide(page);
    await signIn(page, OWNER);
    // Everything here runs as the owner. A write meant for another user begins inside a store, so
    // the owner has to enter one first.
    if (write.phone !== OWNER) await page.getByText('东城店').click();
    await write.start(page);
    await write.fill(page, 0, practice);
    await enterOther(page, practice);
    await save(page, write);
    const [sent] = await practice.requests(write.call.method, write.call.path);
    // The comparison is partial, so only the store counts. A value of 502 would mean that the form
    // had read the current store at the time of saving. If nothing was sent, sent is undefined and
    // the test fails too.
    expect(sent?.body).toMatchObject({ storeId: 501 });
  });

test('what a page leads on to is about the store that the page was opened in', async ({ page, practice }) => {
  await skipGuide(page);
  await signIn(page, OWNER);
  await page.getByText('东城店').click();
  await button(page, '店员管理').click();
  await button(page, /林小燕/).click();
  // The disturbance comes while the clerk's page is open and before 编辑 is pressed. The form is
  // therefore opened after it, and has to take its store from the page that leads to it.
  await enterOther(page, practice);
  await button(page, '编辑').click();
  await button(page, '保存').click();
  await told(page, '保存成功');
  const [sent] = await practice.requests('PUT', '/api/admin/mobile/clerk/*');
  expect(sent?.body).toMatchObject({ storeId: 501 });
});

const ofAccounts = [
  { write: purchaseOrders[0]! },
  { write: plans[0]! },
  // Its call names no account.
  { write: employee, account: '"companyId":301' },
];
// For accounts, the way back has to set the current one to 301 again.
for (const { write, account = '' } of ofAccounts)
  test(`${write.kind} goes to the account that the form was opened for`, async ({ page, practice }) => {
    await signIn(page, write.phone);
    await write.start(page);
    await write.fill(page, 0, practice);
    await openNotice(page, 'FuncList', { dealerId: 302 });
    const entering = await hold(page, '**/mobile/dealer/taskProgress');
    await button(page, /^运营管理/).click();
    await entering.arrived;
    const path = '/api/velmor/mobile/usercenter/current_company/301';
    // Prepared only now, after the switch to 302 is under way, so that it strikes the request that
    // stepping back sends. With that request lost, the save cannot rely on the account having been
    // restored.
    await practice.reply({ method: 'PUT', path, lost: 'before' });
    await page.goBack();
    await told(page, '当前网络异常，请稍后重试');
    await entering.release();
    await save(page, write);
    // The held records are compared as texts, and those containing the value typed by fill are the
    // ones made here. Exactly one may exist, so a save that was repeated on the way would fail the
    // test.
    const made = write.held(practice.getState()).filter((record) => record.includes(write.filled));
    expect(made.join()).toContain(account);
    expect(made).toHaveLength(1);
  });
