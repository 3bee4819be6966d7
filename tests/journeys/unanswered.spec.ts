import { button, expect, signIn, skipGuide, test, told } from './app';
import { clerk } from './unanswered/clerk';
import { costs } from './unanswered/costs';
import { employee } from './unanswered/employee';
import { orders } from './unanswered/order';
import { reconciliation } from './unanswered/reconciliation';
import type { Write } from './unanswered/write';

const writes: Write[] = [clerk, costs, employee, ...orders, reconciliation];

/** The records of the rounds before stand by: each looks like the one that is sought. */
const rounds = [
  { lost: 'before', corrects: false },
  { lost: 'after', corrects: false },
  { lost: 'before', corrects: true },
  { lost: 'after', corrects: true },
] as const;

for (const write of writes)
  test(`${write.kind} is saved once, as the form shows it, when the answer is lost`, async ({
    page,
    practice,
  }) => {
    const held = () => write.held(practice.getState());
    await skipGuide(page);
    await signIn(page, write.phone);
    await write.start(page);
    for (const [round, { lost, corrects }] of rounds.entries())
      await test.step(`${lost} it was done, ${corrects ? 'corrected' : 'sent again'}`, async () => {
        const older = held();
        await write.fill(page, round, practice);
        await practice.reply({ ...write.call, lost });
        await button(page, write.save).click();
        await told(page, '当前网络异常，请稍后重试');
        if (corrects) await write.correct(page);
        await button(page, write.save).click();

        const stands = lost === 'after' && corrects ? write.stands : undefined;
        if (stands) {
          await expect(page.getByText(stands)).toBeVisible();
          await button(page, '知道了').click();
          await button(page, '返回').click();
          await button(page, '放弃填写').click();
        } else await told(page, write.done);
        const added = [...held()];
        for (const record of older) {
          expect(added, 'an older record has changed').toContain(record);
          added.splice(added.indexOf(record), 1);
        }
        expect(added).toHaveLength(1);
        expect(added[0]).toContain(corrects && !stands ? write.corrected : write.filled);
      });
  });
