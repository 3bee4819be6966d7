import { HandledFailure, hasEnded, isUnanswered } from 'app/state/failure';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';

/** What a look-up yields when the backend can't tell whether a try arrived. */
export const UNSURE = Symbol('unsure');
/** What it yields for a try that has ended, and that the next one writes over. */
export const AGAIN = Symbol('again');

type LookUp<Sent, Found> = (sent: Sent) => Promise<Found | typeof UNSURE | typeof AGAIN | undefined>;
interface Seen<Sent, Found> {
  sent: Sent;
  found: Found;
}

/** So long after it was sent the backend may still be working on a try that got no answer. */
const UNDER_WAY_MS = 60_000;
/** So long it is looked for, again and again, before the user is asked. */
const PATIENCE_MS = 10_000;
const PAUSE_MS = 1000;

/**
 * What a form or a page has sent without getting an answer: each of these tries may have been done, and until its time is over
 * it may still take effect, whatever was sent after it.
 */
export function openTries<Sent>() {
  /** The newest first. `until` then it may take effect. */
  let open: { sent: Sent; until: number; isRisked?: boolean }[] = [];
  const isUnderWay = ({ until }: (typeof open)[number]) => Date.now() < until;

  /** What may still take effect. The others have ended, and are forgotten. */
  const underWay = () => {
    open = open.filter(isUnderWay);
    return open.map(({ sent }) => sent);
  };

  /** Looks for what the tries have done, and yields the first that is found. */
  async function look<Found>(
    find: LookUp<Sent, Found>,
  ): Promise<Seen<Sent, Found> | typeof UNSURE | undefined> {
    for (const one of open) {
      const found = await find(one.sent);
      if (found === UNSURE) return UNSURE;
      if (found !== undefined) open = open.filter((other) => other !== one);
      if (found !== undefined && found !== AGAIN) return { sent: one.sent, found: found as Found };
    }
    return undefined;
  }

  /**
   * The same before something else is sent. What isn't there yet may be on its way: it is looked for again for a while, and then
   * the user decides whether to take the `risk`.
   */
  async function settle<Found>(find: LookUp<Sent, Found>, risk: string) {
    let seen = await look(find);
    for (let waited = 0; !seen && waited < PATIENCE_MS && open.some(isUnderWay); waited += PAUSE_MS) {
      if (!waited) Toast.info('正在查找上次提交的结果，请稍候');
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      seen = await look(find);
    }
    if (seen && seen !== UNSURE) return seen;
    if (seen || open.some(isUnderWay)) {
      await askToGoOn(risk);
      open = open.map((one) => ({ ...one, isRisked: true }));
    }
    underWay();
    return undefined;
  }

  /** Runs a try, which stays open when no answer comes. Nobody waits for one that isn't `awaited`. */
  async function send<Reply>(sent: Sent, run: () => Promise<Reply>, isAwaited = true) {
    const until = Date.now() + UNDER_WAY_MS;
    try {
      const reply = await run();
      // The user has decided about them, and it went well.
      open = open.filter(({ isRisked }) => !isRisked);
      return reply;
    } catch (failure) {
      // A backend that says itself what went wrong has ended this try, and none before it.
      if (isUnanswered(failure))
        open = [{ sent, until: isAwaited && !hasEnded(failure) ? until : 0 }, ...open];
      throw failure;
    }
  }

  return { send, look, settle, underWay };
}

export type OpenTries<Sent> = ReturnType<typeof openTries<Sent>>;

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
async function askToGoOn(risk: string) {
  const goesOn = await ask('上次提交的结果无法确认', risk, '暂不提交', '重新提交');
  if (!goesOn) throw held('unsure');
}
