import { HandledFailure } from 'app/state/failure';
import { AgentError } from 'framework/core/agent';
import { Refusal } from 'framework/core/request';
import { Modal } from 'framework/ui-kit/Modal';
import { expect, it, vi } from 'vitest';
import { amongNew, sendOnce } from './sendOnce';

/** Presses the first button of a dialog. */
const confirm: typeof Modal.alert = (_title, _text, buttons) => {
  buttons?.[0]?.onPress?.();
  return () => {};
};

vi.mock('framework/ui-kit/Modal', () => ({ Modal: { alert: vi.fn() } }));
vi.mock('framework/ui-kit/Toast', () => ({ Toast: {} }));

interface Note {
  id?: number;
  text: string;
}

/** A backend with an older record that says the same, whose next reply gets lost. */
function notes(lost: 'before' | 'after' | 'never', isFixed = false) {
  const rows: Required<Note>[] = [{ id: 1, text: '送货' }];
  let loss = lost;
  const send = async (note: Note) => {
    const [now, id] = [loss, rows.length + 1];
    loss = 'never';
    if (now !== 'before') rows.push({ ...note, id });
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
] as const)('lost %s it was done, then "%s": %s', async (lost, next, reply, texts) => {
  const backend = notes(lost);
  await expect(backend.save({ text: '送货' })).rejects.toThrow();
  expect(await backend.save({ text: next })).toBe(reply);
  expect(backend.texts()).toBe(texts);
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
