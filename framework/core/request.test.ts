/*
 * Pins down how the helpers of `request` read the backend's replies. `reply` turns a text into the
 * parts of an `AgentResponse` that they look at, so no network is involved. One table sends each
 * text through five readings of success, the next cases count the calls `allRows` makes, and the
 * last ones look for a record in its possible wrappings. Outcomes are told apart by the error: a
 * refusal carries a message for the user, while an `AgentError` means that no usable answer came.
 */
import type { AgentResponse } from 'framework/core/agent';
import { expect, it, vi } from 'vitest';
import {
  agreed,
  allRows,
  bodyOf,
  confirmedOf,
  given,
  type PageQuery,
  recordOf,
  replyOf,
  resultIfAny,
} from './request';

/** A reply as the agent hands it over. */
function reply(text: string) {
  // An empty text counts as JSON, and so does one that begins with a brace, a quote, a digit or
  // one of the three words. The space before `<html>` matches none of these.
  const isJson = !text || /^([{"\d]|true|false|null)/.test(text);
  // The empty text stops at `text &&` and becomes null, as `JSON.parse` would throw on it.
  const json = text && isJson ? JSON.parse(text) : null;
  // Only a "success" makes an envelope. `{"result":{"id":1}}` has none, so the whole object
  // becomes the body.
  const hasEnvelope = json?.success !== undefined;
  return Promise.resolve({
    text,
    isJson,
    envelope: hasEnvelope ? json : undefined,
    body: hasEnvelope ? json.data : json,
  } as AgentResponse);
}

/**
 * The keys must equal the table's column heads, which look them up. `given` and `words` differ in
 * what they judge: for `{"success":true}` the first sees the missing "data" and refuses, the
 * second sees the envelope itself and is content.
 */
const ways = {
  given: (text: string) => given(bodyOf(reply(text)), '失败'),
  confirmed: (text: string) => confirmedOf(reply(text), '失败'),
  words: (text: string) => given(replyOf(reply(text)), '失败'),
  agreed: (text: string) => agreed(reply(text)),
  any: (text: string) => replyOf(reply(text)),
};

// "unanswered": the reply says nothing of the call.
it.each`
  text                                    | given           | confirmed       | words           | agreed          | any
  ${'true'}                               | ${'done'}       | ${'失败'}       | ${'done'}       | ${'done'}       | ${'done'}
  ${'false'}                              | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${/操作失败/}   | ${'done'}
  ${'null'}                               | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${'done'}       | ${'done'}
  ${'0'}                                  | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${'done'}       | ${'done'}
  ${''}                                   | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${'done'}       | ${'done'}
  ${'{"success":true}'}                   | ${'失败'}       | ${'done'}       | ${'done'}       | ${'done'}       | ${'done'}
  ${'{"success":true,"data":7}'}          | ${'done'}       | ${'done'}       | ${'done'}       | ${'done'}       | ${'done'}
  ${'{"success":false}'}                  | ${/操作失败/}   | ${'失败'}       | ${/操作失败/}   | ${/操作失败/}   | ${/操作失败/}
  ${'{"success":false,"error":"没货了"}'} | ${'没货了'}     | ${'没货了'}     | ${'没货了'}     | ${'没货了'}     | ${'没货了'}
  ${'密码修改成功'}                       | ${'unanswered'} | ${'unanswered'} | ${'done'}       | ${'done'}       | ${'done'}
  ${' <html>登录网络</html>'}             | ${'unanswered'} | ${'unanswered'} | ${'unanswered'} | ${'unanswered'} | ${'unanswered'}
`('takes "$text" as each call means it', async ({ text, ...expected }) => {
  // What is left beside `text` are the five columns, so a new column needs an entry in `ways`. The
  // way is passed on as the message, to show which cell of a row failed.
  for (const [way, outcome] of Object.entries(expected)) {
    const sent = ways[way as keyof typeof ways](text);
    // Only the settling counts here, not the value: `any` yields false for `false` and is still
    // done. A `Refusal` keeps the name "Error", so the check for "AgentError" cannot mistake one
    // for the other.
    if (outcome === 'done') await expect(sent, way).resolves.not.toThrow();
    else if (outcome === 'unanswered') await expect(sent, way).rejects.toMatchObject({ name: 'AgentError' });
    else await expect(sent, way).rejects.toThrow(outcome);
  }
});

const clerks = Array.from({ length: 120 }, (_, id) => ({ id }));
/**
 * Pages count from 1. With 50 rows each, page 3 holds the ids 100 to 119 and page 4 is empty.
 */
const pageOf = ({ pageNo }: PageQuery, size: number) => clerks.slice((pageNo - 1) * size, pageNo * size);

// The number is the calls expected. With a total, 50 + 50 + 20 rows reach 120 after three; without
// one, a fourth call has to bring an empty page. A repeated page is known by its first row: id 0
// again on the second call, or id 100 again on the fourth.
it.each([
  ['what is asked for', 1, (page: PageQuery) => ({ data: pageOf(page, page.pageSize), total: 120 })],
  ['fewer rows at once', 3, (page: PageQuery) => ({ data: pageOf(page, 50), total: 120 })],
  ['pages without a total', 4, (page: PageQuery) => ({ data: pageOf(page, 50) })],
  ['all rows each time', 2, () => ({ data: clerks })],
  [
    'its last page for ever',
    4,
    (page: PageQuery) => ({ data: pageOf({ ...page, pageNo: Math.min(page.pageNo, 3) }, 50) }),
  ],
])('has all rows of a backend that hands out %s', async (_way, calls, answer) => {
  const fetch = vi.fn(async (page: PageQuery) => answer(page));
  // Equality with the whole list also rules out doubled rows and a changed order.
  expect(await allRows(fetch)).toEqual(clerks);
  expect(fetch).toHaveBeenCalledTimes(calls);
});

// The same record as "data", as "result" in an envelope, as "result" alone and bare.
it.each([
  '{"success":true,"data":{"id":1}}',
  '{"success":true,"result":{"id":1}}',
  '{"result":{"id":1}}',
  '{"id":1}',
])('finds the record in %s', async (text) => {
  expect(await recordOf(reply(text))).toEqual({ id: 1 });
});

// All three pass as replies and yield null or undefined, so the refusal comes from `given` and not
// from the envelope.
it.each(['null', '{"result":null}', '{"success":true,"data":null}'])(
  'says that %s is no record',
  async (text) => {
    await expect(recordOf(reply(text))).rejects.toThrow('没有找到该记录');
  },
);

it.each(['{"success":false,"error":"系统维护中"}', ' <html>登录网络</html>', 'null'])(
  'goes on without what %s would bring',
  async (text) => {
    // The content may be null or undefined, and `??` makes both the same word. A rejection would
    // fail the case, even for the refused reply.
    expect((await resultIfAny(reply(text))) ?? 'nothing').toBe('nothing');
  },
);
