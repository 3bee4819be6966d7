import { AgentError, agent, SessionEnded } from 'framework/core/agent';
import { Refusal } from 'framework/core/request';
import { Toast } from 'framework/ui-kit/Toast';

const NETWORK_TEXT = '当前网络异常，请稍后重试';
const NO_RIGHT = '您没有该操作的权限';

/** What a dispatch rejects with when its effect failed: the user has been told, nothing is left to report. */
export class HandledFailure extends Error {
  constructor(readonly reason: unknown) {
    super('handled');
    this.name = 'HandledFailure';
  }
}

/** The user has chosen something else meanwhile: nobody is told, and nothing goes on from there. */
export class Overtaken extends Error {}

export const isHandled = (failure: unknown) =>
  failure instanceof HandledFailure || failure instanceof SessionEnded || failure instanceof Overtaken;

const isNo = (reason: unknown) =>
  reason instanceof Refusal || (reason instanceof AgentError && reason.status === 404);

/** The backend said no, or that there is no such thing; another try won't change that. */
export const isRefused = (failure: unknown) => failure instanceof HandledFailure && isNo(failure.reason);

/** No answer came, or one that says nothing of the call: it may have been done. */
export function isUnanswered(failure: unknown) {
  const reason = failure instanceof HandledFailure ? failure.reason : failure;
  if (reason instanceof SessionEnded) return true;
  if (!(reason instanceof AgentError) || reason.neverLeft) return false;
  return reason.status === undefined || reason.status >= 500;
}

/** The backend itself says that the call went wrong: it isn't working on it any more. */
export function hasEnded(failure: unknown) {
  const reason = failure instanceof HandledFailure ? failure.reason : failure;
  return reason instanceof AgentError && reason.status === 500;
}

/** The text to show for a failure; the reply's own message when it has one. */
export function failureText(failure: unknown): string {
  if (failure instanceof Refusal) return failure.message;
  if (!(failure instanceof AgentError) || !failure.response) return NETWORK_TEXT;
  const unsaid = failure.status === 403 ? NO_RIGHT : NETWORK_TEXT;
  const { body, text = '' } = failure.response;
  const said = typeof body === 'object' ? body?.message || body?.error_description || body?.error : body;
  if (typeof said === 'string' && said) return said;
  return isForPeople(text) ? text : unsaid;
}

/** Why what was asked for can't be had, however often the user tries; nothing when another try may bring it. */
export function refusalText(failure: unknown): string | undefined {
  const reason = failure instanceof HandledFailure ? failure.reason : failure;
  const isRefusal =
    reason instanceof Refusal || (reason instanceof AgentError && [403, 404].includes(reason.status ?? 0));
  const text = isRefusal ? failureText(reason) : undefined;
  return text && !/稍后(重|再)试/.test(text) ? text : undefined;
}

/** A proxy's error page or a record without a message is nothing to read. */
const isForPeople = (text: string) => /^[^<{[]/.test(text.trimStart());

function lostLogin(failure: unknown): string | undefined {
  if (!(failure instanceof AgentError) || !failure.response) return undefined;
  const { statusCode, body } = failure.response;
  if (statusCode === 401) return '请登录';
  const code = typeof body === 'object' ? body?.code : undefined;
  const taken = statusCode === 423 && (code === 1002 || code === 1003);
  return taken ? '您的账号已在其它设备登录，\n请确认账号安全' : undefined;
}

interface WayBack {
  /** What the user reads besides. */
  note?: string;
  go: () => void;
}

let backToLogin = (): WayBack => ({ go() {} });
/** The login that is being left. */
let leaving: number | undefined;

/** The app root says how the way back to the login goes, from where the user is when he reads of it. */
export const onLostLogin = (way: typeof backToLogin) => {
  backToLogin = way;
};

const TOLD_MS = 2000;
let told = { text: '', at: 0 };

/** Tells the user that a change is done. A failure right after it stands beneath, and doesn't hide it. */
export function reportDone(text: string) {
  told = { text, at: Date.now() };
  Toast.info(text);
}

/** Whether the user was told after that moment that a change is done. */
export const isDoneSince = (moment: number) => told.at > moment;

/** Set only while a look-up starts its effects. */
let startsLookUp = false;

/** Looks what became of a change. A refusal of what `look` starts is the answer then, and no news for the user. */
export function lookQuietly<News>(look: () => Promise<News>): Promise<News> {
  startsLookUp = true;
  try {
    return look();
  } finally {
    startsLookUp = false;
  }
}

/** How the failure of an effect that starts now reaches the user. */
export const reporter = () => {
  const isLookUp = startsLookUp;
  return (failure: unknown) => {
    if (!isLookUp || !isNo(failure)) reportFailure(failure);
  };
};

/** The one place where failures of effects reach the user. */
export function reportFailure(failure: unknown) {
  if (__DEV__ && !isHandled(failure)) console.warn(failure);
  if (isHandled(failure)) return;
  const lost = lostLogin(failure);
  if (!lost) {
    const text = failureText(failure);
    Toast.info(told.text && Date.now() - told.at < TOLD_MS ? `${told.text}\n${text}` : text);
    return;
  }
  const session = agent.session();
  if (leaving === session) return;
  leaving = session;
  // Whoever has signed in again by the end of the message keeps the new login.
  const { note, go } = backToLogin();
  const text = [lost, note].filter(Boolean).join('\n');
  Toast.message(text, 2, () => session === agent.session() && go());
}
