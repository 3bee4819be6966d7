import { HandledFailure } from 'app/state/failure';
import { AgentError } from 'framework/core/agent';
import { Refusal } from 'framework/core/request';
import { Modal } from 'framework/ui-kit/Modal';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { sendChange } from './sendChange';
import { amongNew, sendOnce } from './sendOnce';

/** Presses the first button of a dialog. */
const confirm: typeof Modal.alert = (_title, _text, buttons) => {
  buttons?.[0]?.onPress?.();
  return () => {};
};

const goOn: typeof Modal.alert = (_title, _text, buttons) => {
  buttons?.at(-1)?.onPress?.();
  return () => {};
};

vi.mock('framework/ui-kit/Modal', () => ({ Modal: { alert: vi.fn() } }));
vi.mock('framework/ui-kit/Toast', () => ({ Toast: { info: vi.fn() } }));

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterAll(() => vi.useRealTimers());

interface Note {
  id?: number;
  text: string;
}

/** A backend with an older record that says the same, whose next reply gets lost. */
function notes(lost: 'before' | 'after' | 'late' | 'never', isFixed = false) {
  const rows: Required<Note>[] = [{ id: 1, text: '送货' }];
  let loss = lost;
  const send = async (note: Note) => {
    const [now, id] = [loss, rows.length + 1];
    loss = 'never';
    const take = () => void rows.push({ ...note, id });
    if (now === 'late') setTimeout(take, 6000);
    else if (now !== 'before') take();
    if (now !== 'never') throw new HandledFailure(new AgentError('broken off'));
    return 'sent';
  };
  const save = sendOnce({
    send,
    ...amongNew(
      async () => rows,
      (row, sent: Note) => row.text === sent.text,
    ),
    change: isFixed
      ? undefined
      : async ({ id }, { text }) => {
          rows[id - 1] = { id, text };
          return 'changed';
        },
  });
  return { save, texts: () => rows.map(({ text }) => text).join() };
}

it.each([
  ['before', '送货', 'sent', '送货,送货'],
  ['before', '自提', 'sent', '送货,自提'],
  ['after', '送货', undefined, '送货,送货'],
  ['after', '自提', 'changed', '送货,自提'],
  ['late', '送货', undefined, '送货,送货'],
  ['late', '自提', 'changed', '送货,自提'],
] as const)('lost %s it was done, then "%s": %s', async (lost, next, reply, texts) => {
  const backend = notes(lost);
  await expect(backend.save({ text: '送货' })).rejects.toThrow();
  // After two minutes nothing is on its way any more.
  if (lost === 'before') vi.setSystemTime(Date.now() + 120_000);
  const saved = backend.save({ text: next });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await saved).toBe(reply);
  expect(backend.texts()).toBe(texts);
});

it('what may still be on its way is not sent again without a question', async () => {
  const backend = notes('before');
  await expect(backend.save({ text: '送货' })).rejects.toThrow();
  vi.mocked(Modal.alert).mockImplementation(confirm);
  const saved = expect(backend.save({ text: '送货' })).rejects.toThrow(HandledFailure);
  await vi.advanceTimersByTimeAsync(10_000);
  await saved;
  expect(Modal.alert).toHaveBeenCalledTimes(1);
  expect(backend.texts()).toBe('送货');
});

it('what the backend itself said went wrong is sent again at once', async () => {
  const send = vi.fn(async (text: string) => text);
  send.mockRejectedValueOnce(new HandledFailure(new AgentError('系统出错了', 500)));
  const save = sendOnce({ send, find: async () => undefined });
  await expect(save('送货')).rejects.toThrow();
  expect(await save('送货')).toBe('送货');
});

it('a correction waits for the change before it, which would overwrite it', async () => {
  let record = '送货';
  const send = vi.fn(async (text: string) => {
    if (send.mock.calls.length > 1) {
      record = text;
      return;
    }
    setTimeout(() => {
      record = text;
    }, 3000);
    throw new HandledFailure(new AgentError('broken off'));
  });
  const change = sendChange({ send, isIn: async (sent) => record === sent });
  await expect(change('自提')).rejects.toThrow();
  const changed = change('快递');
  await vi.advanceTimersByTimeAsync(10_000);
  await changed;
  expect(record).toBe('快递');
});

it('of several unanswered changes any may come last: a correction is asked about, also after a refusal', async () => {
  const lost = () => new HandledFailure(new AgentError('broken off'));
  const send = vi.fn().mockRejectedValueOnce(lost()).mockRejectedValueOnce(lost()).mockResolvedValue('sent');
  const change = sendChange({ send, isIn: async () => true });
  await expect(change('自提')).rejects.toThrow();
  await expect(change('自提')).rejects.toThrow();
  vi.mocked(Modal.alert).mockImplementation(confirm);
  await expect(change('快递')).rejects.toThrow(HandledFailure);
  expect(send).toHaveBeenCalledTimes(2);
  vi.mocked(Modal.alert).mockImplementation(goOn);
  send.mockRejectedValueOnce(new HandledFailure(new Refusal('不行')));
  await expect(change('快递')).rejects.toThrow();
  expect(await change('送货')).toBe('sent');
  expect(Modal.alert).toHaveBeenCalledTimes(3);
});

it('says what stands when it can no longer be changed, each time', async () => {
  const backend = notes('after', true);
  vi.mocked(Modal.alert).mockImplementation(confirm);
  await expect(backend.save({ text: '送货' })).rejects.toThrow();
  for (const time of [1, 2]) {
    await expect(backend.save({ text: '自提' })).rejects.toThrow(HandledFailure);
    expect(Modal.alert).toHaveBeenCalledTimes(time);
  }
  expect(backend.texts()).toBe('送货,送货');
});

it('who may not see the records is asked before anything is sent again', async () => {
  const send = vi.fn().mockRejectedValueOnce(new HandledFailure(new AgentError('broken off')));
  const save = sendOnce({
    send,
    ...amongNew(
      async () => undefined,
      () => true,
    ),
  });
  await expect(save('a')).rejects.toThrow();
  vi.mocked(Modal.alert).mockImplementation(confirm);
  await expect(save('a')).rejects.toThrow(HandledFailure);
  expect(send).toHaveBeenCalledTimes(1);
});

it('what was refused is sent anew, without a question', async () => {
  const find = vi.fn();
  const send = vi
    .fn()
    .mockRejectedValueOnce(new HandledFailure(new Refusal('不行')))
    .mockResolvedValue('sent');
  const save = sendOnce({ send, find });
  await expect(save('a')).rejects.toThrow();
  expect(await save('a')).toBe('sent');
  expect(find).not.toHaveBeenCalled();
});
