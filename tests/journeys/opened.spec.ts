import type { Page } from '@playwright/test';
import { button, expect, hold, openNotice, type Practice, signIn, skipGuide, test, told } from './app';
import { clerks } from './unanswered/clerk';
import { leads } from './unanswered/lead';
import { passBack } from './unanswered/passBack';
import { records } from './unanswered/records';
import { sample } from './unanswered/sample';

const OWNER = '13800000001';

/** By a notification the user is on the way into 西城店, and goes back to the form before it has opened. */
async function enterOther(page: Page, practice: Practice) {
  const path = '/api/admin/mobile/user/view_current_user';
  await practice.reply({ method: 'GET', path, body: { role: 'shopower', needSkip: true, skipStoreId: 502 } });
  await openNotice(page, 'FuncList');
  const entering = await hold(page, '**/user/502/change');
  await button(page, /^门店管理/).click();
  await entering.arrived;
  await page.goBack();
  await entering.release();
  await expect(page.getByText('西城店', { exact: true })).not.toHaveCount(0);
}

const forms = [clerks[0], leads[0], passBack, ...records, sample].filter((write) => !!write);
for (const write of forms)
  test(`${write.kind} goes to the store that the form was opened for`, async ({ page, practice }) => {
    await skipGuide(page);
    await signIn(page, OWNER);
    if (write.phone !== OWNER) await page.getByText('东城店').click();
    await write.start(page);
    await write.fill(page, 0, practice);
    await enterOther(page, practice);
    await (typeof write.save === 'string' ? button(page, write.save) : write.save(page)).click();
    await told(page, write.done);
    const [sent] = await practice.requests(write.call.method, write.call.path);
    expect(sent?.body).toMatchObject({ storeId: 501 });
  });
