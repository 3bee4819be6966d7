/*
 * Runs the models against the one real store, with only the toast, the platform and `__DEV__`
 * replaced, and checks what reaches the state and what the user is told. Most tests hold replies
 * back in promises of their own and settle them in a chosen order, so overlapping runs play out
 * the same way each time. Models stay registered for the whole run, so each test that defines a
 * list needs a namespace of its own; the state is forgotten before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';

/**
 * `vi.mock` is lifted above the other statements, so its factory can use only what is hoisted with
 * it.
 */
const toast = vi.hoisted(() => ({ info: vi.fn(), message: vi.fn() }));
vi.mock('react-native', () => ({ Platform: { OS: 'web' } }));
vi.mock('framework/ui-kit/Toast', () => ({ Toast: toast }));
vi.stubGlobal('__DEV__', false);

/**
 * Awaited here, the modules load after `__DEV__` is stubbed; static imports would run before it.
 */
const { AgentError } = await import('framework/core/agent');
const { Refusal } = await import('framework/core/request');
const { HandledFailure, lookQuietly, onLostLogin } = await import('./failure');
const { defineModel, dispatch, withEffects } = await import('./model');
const { definePagedModel } = await import('./pagedModel');
const { forgetUser, store } = await import('./store');

/**
 * A promise that the test settles from outside, so it decides which of several calls is answered
 * first.
 */
function later<T>() {
  let resolve!: (value: T) => void;
  let reject!: (failure: Error) => void;
  const promise = new Promise<T>((done, failed) => {
    resolve = done;
    reject = failed;
  });
  return { promise, resolve, reject };
}
const base = defineModel('counter', { value: 0 }, { set: (_state, value: number) => ({ value }) });
const counter = withEffects(base, {
  async take(from: Promise<number>) {
    dispatch(base.set(await from));
    return 'done';
  },
});
const running = () => store.getState().loading['counter/take'];

// The variables inside failure.ts aren't reset here: `leaving` keeps the session that was lost.
beforeEach(() => {
  vi.clearAllMocks();
  forgetUser();
});

it('marks the runs of an effect until the last has ended', async () => {
  const [first, second] = [later<number>(), later<number>()];
  // Both runs start before either is answered, so the count goes 2, 1, 0; a plain flag would be
  // cleared by the first to end.
  const runs = [dispatch(counter.take(first.promise)), dispatch(counter.take(second.promise))];
  first.resolve(1);
  expect(await runs[0]).toBe('done');
  expect(running()).toBe(1);
  second.resolve(2);
  await runs[1];
  expect(running()).toBe(0);
  expect(counter.getState().value).toBe(2);
});

it('refuses a second model of a namespace, and a second effect of a name', () => {
  expect(() => defineModel('counter', {}, {})).toThrow('"counter" is defined twice');
  expect(() => withEffects(base, { take: async () => {} })).toThrow('"counter/take" is defined twice');
});

const failed = (status: number, body: object | string | null, text = '') =>
  new AgentError('x', status, { statusCode: status, body: body as never, text });

// A message in the body wins, then a readable text, then the text for the status. '{"code":7}' and
// the HTML page are passed over for their first character. Status 423 means a lost login only with
// code 1002 or 1003, so 1001 shows its own message.
it.each([
  [failed(500, { message: '库存不足' }), '库存不足'],
  [failed(500, null, '网关超时'), '网关超时'],
  [failed(500, null), '当前网络异常，请稍后重试'],
  [failed(502, null, '<html><h1>Bad Gateway</h1></html>'), '当前网络异常，请稍后重试'],
  [failed(403, null), '您没有该操作的权限'],
  [failed(500, { code: 7 }, '{"code":7}'), '当前网络异常，请稍后重试'],
  [failed(423, { code: 1001, message: '请修改密码' }), '请修改密码'],
  [new AgentError('connection refused'), '当前网络异常，请稍后重试'],
  [new Refusal('订单已关闭'), '订单已关闭'],
])('tells the user once why an effect failed, and frees the screen that waits', async (failure, text) => {
  await expect(dispatch(counter.take(Promise.reject(failure)))).rejects.toBeInstanceOf(HandledFailure);
  expect(toast.info.mock.calls).toEqual([[text]]);
  expect(running()).toBe(0);
});

it('a look-up hears a refusal quietly, and only its own', async () => {
  const [sought, other] = [later<number>(), later<number>()];
  const runs = [
    lookQuietly(() => dispatch(counter.take(sought.promise))),
    dispatch(counter.take(other.promise)),
  ];
  // Fails while the look-up is still waiting: quiet belongs to the run that `look` started, not to
  // the time it takes.
  other.reject(new Refusal('订单已关闭'));
  await Promise.allSettled([runs[1]]);
  sought.reject(new Refusal('没有找到该记录'));
  await Promise.allSettled(runs);
  expect(toast.info.mock.calls).toEqual([['订单已关闭']]);
});

// The first failure notes the session in `leaving`, and the other two find it there and stay
// silent. Another test that loses the same session would see no message.
it('leads back to the login once when several calls lose it', async () => {
  const leave = vi.fn();
  onLostLogin(() => ({ go: leave }));
  const lost = [failed(401, null), failed(423, { code: 1002 }), failed(401, null)];
  await Promise.allSettled(lost.map((failure) => dispatch(counter.take(Promise.reject(failure)))));
  expect(toast.message).toHaveBeenCalledTimes(1);
  // The mocked toast never ends by itself, so its closing callback is called by hand.
  toast.message.mock.calls[0]?.[2]();
  expect(leave).toHaveBeenCalledTimes(1);
});

const itself = (row: number) => row;

it('keeps the rows of one query, and asks for a failed page again', async () => {
  const asked: {
    query: { status: string; pageNo: number; pageSize: number };
    reply: ReturnType<typeof later<number[]>>;
  }[] = [];
  const list = definePagedModel<number, { status: string }>(
    'numbers',
    2,
    (query) => {
      const reply = later<number[]>();
      asked.push({ query, reply });
      return reply.promise;
    },
    itself,
  );
  const old = dispatch(list.load({ status: 'a' }));
  const shown = dispatch(list.load({ status: 'b' }));
  asked[1]?.reply.resolve([1, 2]);
  // The overtaken query answers last, and its rows 8 and 9 are dropped.
  asked[0]?.reply.resolve([8, 9]);
  await Promise.all([old, shown]);
  expect(list.getState()).toMatchObject({ list: [1, 2], nomore: false, loading: false });

  const next = dispatch(list.loadMore());
  // Sends nothing, since page 2 is still on its way.
  dispatch(list.loadMore());
  asked[2]?.reply.reject(new Error('offline'));
  await next.catch(() => {});
  const again = dispatch(list.loadMore());
  asked[3]?.reply.resolve([3, 4]);
  await again;
  // Removing a row makes the list stale, so the next `loadMore` asks for pages 1 and 2 anew
  // instead of page 3.
  dispatch(list.removeRow((row: number) => row === 1));
  const refilled = dispatch(list.loadMore());
  asked[4]?.reply.resolve([2, 3]);
  asked[5]?.reply.resolve([4]);
  await refilled;
  // Page 1 for each query, page 2 failed and repeated, then both pages after the removal.
  expect(asked.map(({ query }) => query.pageNo)).toEqual([1, 1, 2, 2, 1, 2]);
  expect(list.getState()).toMatchObject({ list: [2, 3, 4], nomore: true });

  forgetUser();
  expect(list.getState().list).toEqual([]);
});

it('keeps the rows in their place until all of them have come anew', async () => {
  const pages: Record<number, number[]> = { 1: [1, 2], 2: [3, 4], 3: [5, 6] };
  const fetch = vi.fn(async ({ pageNo }: { pageNo: number }) => pages[pageNo]);
  const list = definePagedModel<number, object>('kept', 2, fetch, itself);
  const rows = () => list.getState().list;
  await dispatch(list.load({}));
  await dispatch(list.loadMore());

  const late = later<number[]>();
  // The two replies serve pages 1 and 2 in the order they are asked for; page 1 arrives while page
  // 2 hangs.
  fetch.mockResolvedValueOnce([0, 1]).mockReturnValueOnce(late.promise);
  const refreshed = dispatch(list.refresh());
  await Promise.resolve();
  expect(rows()).toEqual([1, 2, 3, 4]);
  late.resolve([2, 3]);
  await refreshed;
  expect(rows()).toEqual([0, 1, 2, 3]);

  fetch.mockRejectedValueOnce(new Error('offline'));
  await dispatch(list.refresh()).catch(() => {});
  expect(list.getState()).toMatchObject({ list: [0, 1, 2, 3], failed: true });
  // The failed refresh left the rows stale, so this repeats pages 1 and 2; only the call after it
  // brings page 3.
  await dispatch(list.loadMore());
  expect(rows()).toEqual([1, 2, 3, 4]);
  await dispatch(list.loadMore());
  expect(rows()).toEqual([1, 2, 3, 4, 5, 6]);

  // Opened anew, the list starts with its first page.
  const opened = dispatch(list.load({}));
  expect(rows()).toEqual([1, 2]);
  await opened;

  const refreshing = dispatch(list.refresh());
  // The refresh has already taken the old page 1. The removal changes the list under it, so that
  // reply is discarded and the page fetched again.
  pages[1] = [2, 3];
  dispatch(list.removeRow((row: number) => row === 1));
  await refreshing;
  expect(rows(), 'what was removed meanwhile stays away').toEqual([2, 3]);
});

it('goes on after a short page where only an empty one is the end', async () => {
  const pages = [[1, 2], [3], [4], []];
  const list = definePagedModel<number, object>(
    'gaps',
    2,
    async ({ pageNo }) => {
      const data = pages[pageNo - 1] ?? [];
      // A given `empty` switches off the rule that a short page is the last. The end is then the
      // page that adds no new row, here the fourth.
      return { data, empty: !data.length };
    },
    itself,
  );
  await dispatch(list.load({}));
  while (!list.getState().nomore) await dispatch(list.loadMore());
  await dispatch(list.refresh());
  expect(list.getState()).toMatchObject({ list: [1, 2, 3, 4], pageNo: 4, nomore: true });
});
