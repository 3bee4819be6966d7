/*
 * Proves that a lost answer leads neither to a double record nor to a lost correction. Each
 * `Write` describes one form: how to reach, fill and correct it, which call it makes, and how to
 * read its records from the practice state. The first loop takes every write through the rounds
 * that apply to it, within one session, and compares the records before and after each round. The
 * second loop saves a changed record three times and checks that the last text wins.
 */
import { button, expect, messages, openNotice, outwait, signIn, skipGuide, test, told } from './app';
import { clerks } from './unanswered/clerk';
import { corrections, follow } from './unanswered/corrections';
import { costs } from './unanswered/costs';
import { customers } from './unanswered/customers';
import { employee } from './unanswered/employee';
import { leads } from './unanswered/lead';
import { orders } from './unanswered/order';
import { orderSteps } from './unanswered/orderSteps';
import { passBack } from './unanswered/passBack';
import { plans } from './unanswered/plan';
import { purchaseOrders } from './unanswered/purchaseOrder';
import { reconciliation } from './unanswered/reconciliation';
import { records } from './unanswered/records';
import { resources } from './unanswered/resources';
import { sample } from './unanswered/sample';
import type { Write } from './unanswered/write';

/**
 * An entry here is all a write needs to get its own test; modules with several writes export an
 * array.
 */
const writes: Write[] = [
  ...clerks,
  costs,
  ...customers,
  employee,
  ...orders,
  ...orderSteps,
  ...plans,
  ...purchaseOrders,
  reconciliation,
  ...resources,
  ...leads,
  passBack,
  ...records,
  sample,
];

/** The records of the rounds before stand by: each looks like the one that is sought. */
const rounds = [
  { lost: 'before', delay: 0, corrects: false },
  { lost: 'after', delay: 0, corrects: false },
  // The connection breaks at once, and the backend is still at work when the user taps again.
  { lost: 'late', delay: 3000, corrects: true },
  { lost: 'after', delay: 0, corrects: true },
] as const;

for (const write of writes)
  test(`${write.kind} is saved once, as the form shows it, when the answer is lost`, async ({
    page,
    practice,
  }) => {
    // Reads the state anew at each call, so a snapshot must be taken before the form is sent.
    const held = () => write.held(practice.getState());
    await skipGuide(page);
    await signIn(page, write.phone);
    await write.start(page);
    // A write names its button, or finds it by a function when the name alone would be ambiguous,
    // as in a dialog.
    const save = () => (typeof write.save === 'string' ? button(page, write.save) : write.save(page)).click();
    for (const [round, { lost, delay, corrects }] of rounds.entries()) {
      const waits = lost === 'late' && write.isOnce;
      // Without a correction only the first two rounds run, unless the write is marked `isOnce`,
      // which keeps the late round.
      if (corrects && !write.correct && !waits) continue;
      await test.step(`${lost} it was done, ${corrects ? 'corrected' : 'sent again'}`, async () => {
        const older = held();
        await write.fill(page, round, practice);
        // Prepared after filling and just before saving, so that the loss hits this very request.
        await practice.reply({ ...write.call, lost, delay });
        await save();
        await told(page, '当前网络异常，请稍后重试');
        if (lost === 'before') await outwait(page);
        // After a save that was done, the page recognises the record by itself if the form can't
        // be corrected or if the write has a message for it. Otherwise the user has to save again.
        const isFound = lost === 'after' && (!write.correct || !!write.found);
        const isCorrected = corrects && !isFound;
        // Writes with `stands` keep the first version: a correction sent after it isn't taken, and
        // the page says so.
        const stands = isCorrected && write.stands;
        if (isFound) {
          // The page has looked by itself, and says nothing else.
          await expect.poll(() => messages(page)).toEqual([write.found ?? '已更新到最新状态，请核对']);
        } else {
          // Only for writes whose dialog closes with the failure; other forms are still open.
          await write.reopen?.(page);
          if (isCorrected) await write.correct?.(page);
          await save();
          // A write marked `isOnce` whose first request is still being worked on gets the
          // up-to-date message instead of its usual success.
          if (!stands) await told(page, waits ? '已更新到最新状态，请核对' : write.done);
        }
        if (stands) {
          await expect(page.getByText(stands)).toBeVisible();
          if (!write.reopen) {
            // A notification takes the answer away, and the form can be sent again.
            await openNotice(page, 'VersionInfo');
            await expect(page.getByRole('heading', { name: '版本信息' })).toBeVisible();
            await button(page, '返回').click();
            await save();
            await expect(page.getByText(stands)).toBeVisible();
          }
          await button(page, '知道了').click();
          // The form is still open with the refused correction, and the next round has to start
          // from outside it.
          if (!write.reopen) {
            await button(page, '返回').click();
            await button(page, '放弃填写').click();
          }
        }
        // Takes one match away for each older record, so equal records are counted: [a] before and
        // [a, a] after leaves one added.
        const added = [...held()];
        for (const record of older) {
          expect(added, 'an older record has changed').toContain(record);
          added.splice(added.indexOf(record), 1);
        }
        // None would mean the write was lost, two that it was done twice.
        expect(added).toHaveLength(1);
        expect(added[0]).toContain(isCorrected && write.correct && !stands ? write.corrected : write.filled);
      });
    }
  });

for (const { kind, phone, way, field, call } of corrections)
  test(`${kind}: a correction comes last, after a change without an answer and one that failed`, async ({
    page,
    practice,
  }) => {
    await skipGuide(page);
    await signIn(page, phone);
    await follow(page, way);
    // The last match is the form's field if a page behind it holds one of the same name.
    const save = async (text: string) => {
      await page.getByRole('textbox', { name: field }).last().fill(text);
      await button(page, '保存').click();
    };
    // This change is carried out late, possibly after the newer ones have been sent, and must
    // still not overwrite them.
    await practice.reply({ ...call, lost: 'late', delay: 4000 });
    await save('学院路一号');
    await told(page, '当前网络异常，请稍后重试');
    await practice.reply({ ...call, status: 500, body: { message: '系统出错了' } });
    await save('学院路一号');
    await told(page, '系统出错了');
    await save('学院路九号');
    await told(page, /成功/);
    // Searching the whole state finds the outdated text wherever it might have stayed.
    const state = JSON.stringify(practice.getState());
    expect(state).toContain('学院路九号');
    expect(state).not.toContain('学院路一号');
    // One request for each press on save: the page repeats none by itself.
    expect(await practice.requests(call.method, call.path)).toHaveLength(3);
  });
