import { HandledFailure, hasEnded } from 'app/state/failure';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';

/** What a look-up yields when the backend can't tell whether a try arrived. */
export const UNSURE = Symbol('unsure');
/** What it yields for a try that has ended, and that the next one writes over. */
export const AGAIN = Symbol('again');

/** So long after it was sent the backend may still be working on a try that got no answer. */
const UNDER_WAY_MS = 60_000;
/** So long it is looked for, again and again, before the user is asked. */
const PATIENCE_MS = 10_000;
const PAUSE_MS = 1000;

/** When a try that failed so was sent; long ago where it can't take effect any more. */
export const lostAt = (sentAt: number, failure: unknown) => (hasEnded(failure) ? 0 : sentAt);

/** Whether what was sent then, and got no answer, may still take effect. */
export const isUnderWay = (sentAt: number) => Date.now() - sentAt < UNDER_WAY_MS;

/**
 * What became of a try without an answer. What isn't there yet may be on its way: it is looked for again for a while, and
 * unsure after that.
 */
export async function lookFor<Found>(sentAt: number, find: () => Promise<Found | typeof UNSURE | undefined>) {
  let found = await find();
  if (found !== undefined || !isUnderWay(sentAt)) return found;
  Toast.info('正在查找上次提交的结果，请稍候');
  for (let waited = 0; waited < PATIENCE_MS; waited += PAUSE_MS) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    found = await find();
    if (found !== undefined) return found;
  }
  return UNSURE;
}

/** A dialog's answer; the back button says no. */
export const ask = (title: string, text: string, no: string, yes?: string) =>
  new Promise<boolean>((resolve) => {
    Modal.alert(title, text, [
      { text: no, style: 'cancel', onPress: () => resolve(false) },
      ...(yes ? [{ text: yes, onPress: () => resolve(true) }] : []),
    ]);
  });

/** The user has read why the form was not sent. */
export const held = (reason: string) => new HandledFailure(new Error(reason));

/** Asks whether to send again though nobody knows what became of the last try. */
export async function askToGoOn(risk: string) {
  const goesOn = await ask('上次提交的结果无法确认', risk, '暂不提交', '重新提交');
  if (!goesOn) throw held('unsure');
}
