/*
 * Runs `sendOnce` against small fake backends that lose, delay or refuse what they are sent, and
 * checks the records left behind, the replies and the number of questions asked. Dialogs are
 * mocked, and a test picks the user's answer by giving the mock an implementation. Time is faked
 * as well: where a save has to wait, the test starts it, moves the clock and only then awaits the
 * outcome.
 */
import { HandledFailure } from 'app/state/failure';
import { AgentError } from 'framework/core/agent';
import { Refusal } from 'framework/core/request';
import { Modal } from 'framework/ui-kit/Modal';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { amongNew, sendOnce } from './sendOnce';

/** Presses the first button of a dialog. */
const confirm: typeof Modal.alert = (_title, _text, buttons) => {
  buttons?.[0]?.onPress?.();
  return () => {};
};

/**
 * Presses the last button, which in a dialog of two is the one that agrees.
 */
const goOn: typeof Modal.alert = (_title, _text, buttons) => {
  buttons?.at(-1)?.onPress?.();
  return () => {};
};

// Vitest lifts these calls above the imports, so the modules under test get the mocks. The bare
// `alert` presses no button.
vi.mock('framework/ui-kit/Modal', () => ({ Modal: { alert: vi.fn() } }));
vi.mock('framework/ui-kit/Toast', () => ({ Toast: { info: vi.fn() } }));

/**
 * The three ways a send fails here: no answer at all, an error the backend reports with a status,
 * and a refusal.
 */
const failures = {
  late: new AgentError('broken off'),
  broken: new AgentError('系统出错了', 500),
  refused: new Refusal('不行'),
};

beforeEach(() => {
  vi.useFakeTimers();
  // Clears the recorded calls, on which the counts of questions rest. Answers set with
  // `mockImplementation` stay until another test replaces them.
  vi.clearAllMocks();
});
afterAll(() => vi.useRealTimers());

interface Note {
  id?: number;
  text: string;
}

/** A backend with an older record that says the same, whose next reply gets lost. */
function notes(lost: 'before' | 'after' | 'late' | 'never', isFixed = false) {
  // Says the same as the first try on purpose: a look-up by text alone would take this old row for
  // the new one.
  const rows: Required<Note>[] = [{ id: 1, text: '送货' }];
  let loss = lost;
  const send = async (note: Note) => {
    // Reads the loss before resetting it, so only the first send loses its reply. The id is fixed
    // here too, even if the row is added later.
    const [now, id] = [loss, rows.length + 1];
    loss = 'never';
    const take = () => void rows.push({ ...note, id });
    // Six seconds fall within the ten that the tests let pass.
    if (now === 'late') setTimeout(take, 6000);
    else if (now !== 'before') take();
    if (now !== 'never') throw new HandledFailure(failures.late);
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
          // Ids count from 1 in the order of the rows, so id 2 sits at index 1.
          rows[id - 1] = { id, text };
          return 'changed';
        },
  });
  return { save, texts: () => rows.map(({ text }) => text).join() };
}

// With "after" and a changed text, the first try has left row 2 as 送货; the second save finds it
// and turns it into 自提, so no third row appears. With the same text there is nothing left to do,
// and the reply is undefined.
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
  // Not awaited yet, because the save may be waiting on timers that move only with the next line.
  const saved = backend.save({ text: next });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await saved).toBe(reply);
  expect(backend.texts()).toBe(texts);
});

it('what may still be on its way is not sent again without a question', async () => {
  const backend = notes('before');
  await expect(backend.save({ text: '送货' })).rejects.toThrow();
  vi.mocked(Modal.alert).mockImplementation(confirm);
  // The expectation is attached before the clock moves, so the rejection is already handled when
  // it comes.
  const saved = expect(backend.save({ text: '送货' })).rejects.toThrow(HandledFailure);
  await vi.advanceTimersByTimeAsync(10_000);
  await saved;
  expect(Modal.alert).toHaveBeenCalledTimes(1);
  expect(backend.texts()).toBe('送货');
});

it('what the backend itself said went wrong is sent again at once', async () => {
  const send = vi.fn(async (text: string) => text);
  send.mockRejectedValueOnce(new HandledFailure(failures.broken));
  const save = sendOnce({ send, find: async () => undefined });
  await expect(save('送货')).rejects.toThrow();
  // The clock isn't moved here, so a save that waited on a timer would never settle.
  expect(await save('送货')).toBe('送货');
});

/** How the tries before a correction end. Each "late" one gets no answer, and takes effect three seconds after it. */
type Ends = ('late' | 'broken' | 'refused')[];

// A single late try needs no question while the record can be loaded, but two late ones need one
// even then.
it.each<[Ends, questions: number, canLook?: boolean]>([
  [['broken'], 0, false],
  [['refused'], 0, false],
  [['late'], 0],
  [['late'], 1, false],
  [['late', 'broken'], 0],
  [['late', 'refused'], 0],
  [['late', 'broken', 'broken'], 1, false],
  [['late', 'late'], 1],
  [['late', 'late', 'refused'], 1],
])('a change that ended so: %j, then a correction: %i questions', async (ends, questions, canLook = true) => {
  let record = { text: '送货', floor: 1 };
  const send = vi.fn(async (sent: typeof record) => {
    const take = () => {
      record = sent;
    };
    // The first call ends as the first entry says, and so on. Past the last entry `end` is
    // undefined, and the send takes effect at once.
    const end = ends[send.mock.calls.length - 1];
    if (end === 'late') setTimeout(take, 3000);
    if (end) throw new HandledFailure(failures[end]);
    take();
  });
  const load = canLook ? async () => record : undefined;
  const change = sendOnce({
    opened: record,
    send,
    find: async () => undefined,
    // Goes through the same spy as `send`, so the call count fits `ends` whichever way is taken.
    change: (_record, sent) => send(sent),
    load,
  });
  // The clock stands still between these tries, so the late ones are all still out when the
  // correction starts.
  for (const _ of ends) await expect(change({ text: '自提', floor: 1 })).rejects.toThrow();
  vi.mocked(Modal.alert).mockImplementation(goOn);
  const changed = change({ text: '快递', floor: 1 });
  await vi.advanceTimersByTimeAsync(20_000);
  await changed;
  await change({ text: '快递', floor: 2 });
  expect(Modal.alert, 'what was settled is not asked again').toHaveBeenCalledTimes(questions);
  if (!questions) expect(record.text).toBe('快递');
});

it('a try that came after the question is found, whatever was sent since', async () => {
  const rows: Required<Note>[] = [];
  const send = vi.fn(async ({ text }: Note) => {
    if (send.mock.calls.length > 1) throw new HandledFailure(failures.broken);
    // The second save's ten seconds end before this row lands at 15; the correction runs from 10
    // to 20 and meets it.
    setTimeout(() => rows.push({ id: 1, text }), 15_000);
    throw new HandledFailure(failures.late);
  });
  const save = sendOnce({
    send,
    ...amongNew(
      async () => rows,
      (row, sent: Note) => row.text === sent.text,
    ),
    change: async (row, { text }) => {
      rows[0] = { ...row, text };
    },
  });
  await expect(save({ text: '送货' })).rejects.toThrow();
  vi.mocked(Modal.alert).mockImplementation(goOn);
  const again = expect(save({ text: '自提' })).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(10_000);
  await again;
  const corrected = save({ text: '快递' });
  await vi.advanceTimersByTimeAsync(10_000);
  await corrected;
  expect(rows).toEqual([{ id: 1, text: '快递' }]);
  // The correction went through `change`, so the count stays at the lost try and the broken one.
  expect(send).toHaveBeenCalledTimes(2);
});

it('says what stands when it can no longer be changed, each time', async () => {
  const backend = notes('after', true);
  vi.mocked(Modal.alert).mockImplementation(confirm);
  await expect(backend.save({ text: '送货' })).rejects.toThrow();
  // The second round shows that the stored try is still remembered after the first correction was
  // turned down.
  for (const time of [1, 2]) {
    await expect(backend.save({ text: '自提' })).rejects.toThrow(HandledFailure);
    expect(Modal.alert).toHaveBeenCalledTimes(time);
  }
  expect(backend.texts()).toBe('送货,送货');
});

it('who may not see the records is asked before anything is sent again', async () => {
  // Only the first call fails. A second would succeed, so it is the call count below that proves
  // nothing was sent again.
  const send = vi.fn().mockRejectedValueOnce(new HandledFailure(failures.late));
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
  const send = vi.fn().mockRejectedValueOnce(new HandledFailure(failures.refused)).mockResolvedValue('sent');
  const save = sendOnce({ send, find });
  await expect(save('a')).rejects.toThrow();
  expect(await save('a')).toBe('sent');
  expect(find).not.toHaveBeenCalled();
});
