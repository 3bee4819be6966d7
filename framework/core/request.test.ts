import type { AgentResponse } from 'framework/core/agent';
import { expect, it } from 'vitest';
import { bodyOf, confirmedOf, given, recordOf, replyOf } from './request';

/** A reply as the agent hands it over. */
function reply(text: string) {
  const isJson = !text || /^([{"\d]|true|false|null)/.test(text);
  const json = text && isJson ? JSON.parse(text) : null;
  const hasEnvelope = json?.success !== undefined;
  return Promise.resolve({
    text,
    isJson,
    envelope: hasEnvelope ? json : undefined,
    body: hasEnvelope ? json.data : json,
  } as AgentResponse);
}

const ways = {
  given: (text: string) => given(bodyOf(reply(text)), '失败'),
  confirmed: (text: string) => confirmedOf(reply(text), '失败'),
  words: (text: string) => given(replyOf(reply(text)), '失败'),
  any: (text: string) => replyOf(reply(text)),
};

// "unanswered": the reply says nothing of the call.
it.each`
  text                                    | given           | confirmed       | words           | any
  ${'true'}                               | ${'done'}       | ${'失败'}       | ${'done'}       | ${'done'}
  ${'false'}                              | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${'done'}
  ${'null'}                               | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${'done'}
  ${'0'}                                  | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${'done'}
  ${''}                                   | ${'失败'}       | ${'失败'}       | ${'失败'}       | ${'done'}
  ${'{"success":true}'}                   | ${'失败'}       | ${'done'}       | ${'done'}       | ${'done'}
  ${'{"success":true,"data":7}'}          | ${'done'}       | ${'done'}       | ${'done'}       | ${'done'}
  ${'{"success":false}'}                  | ${/操作失败/}   | ${'失败'}       | ${/操作失败/}   | ${/操作失败/}
  ${'{"success":false,"error":"没货了"}'} | ${'没货了'}     | ${'没货了'}     | ${'没货了'}     | ${'没货了'}
  ${'密码修改成功'}                       | ${'unanswered'} | ${'unanswered'} | ${'done'}       | ${'done'}
  ${' <html>登录网络</html>'}             | ${'unanswered'} | ${'unanswered'} | ${'unanswered'} | ${'unanswered'}
`('takes "$text" as each call means it', async ({ text, ...expected }) => {
  for (const [way, outcome] of Object.entries(expected)) {
    const sent = ways[way as keyof typeof ways](text);
    if (outcome === 'done') await expect(sent, way).resolves.not.toThrow();
    else if (outcome === 'unanswered') await expect(sent, way).rejects.toMatchObject({ name: 'AgentError' });
    else await expect(sent, way).rejects.toThrow(outcome);
  }
});

it.each([
  '{"success":true,"data":{"id":1}}',
  '{"success":true,"result":{"id":1}}',
  '{"result":{"id":1}}',
  '{"id":1}',
])('finds the record in %s', async (text) => {
  expect(await recordOf(reply(text))).toEqual({ id: 1 });
});

it.each(['null', '{"result":null}', '{"success":true,"data":null}'])(
  'says that %s is no record',
  async (text) => {
    await expect(recordOf(reply(text))).rejects.toThrow('没有找到该记录');
  },
);
