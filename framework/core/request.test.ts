import type { AgentResponse } from 'framework/core/agent';
import { expect, it } from 'vitest';
import { bodyOf, confirmedOf, recordOf, replyOf } from './request';

/** A reply as the agent hands it over. */
const reply = (json: { success?: unknown; data?: unknown; result?: unknown } | null) =>
  Promise.resolve(
    json && 'success' in json
      ? { isJson: true, envelope: json, body: json.data }
      : { isJson: true, body: json },
  ) as Promise<AgentResponse>;

it('takes a refusal with status 200 as a failure that the user reads', async () => {
  const refusal = { success: false, error: '库存不足' };
  await expect(bodyOf(reply(refusal))).rejects.toThrow('库存不足');
  await expect(replyOf(reply(refusal))).rejects.toThrow('库存不足');
  await expect(confirmedOf(reply(refusal), '失败')).rejects.toThrow('库存不足');
});

it.each([null, {}, { error: '' }, { success: false }])('takes %j as no confirmation', async (json) => {
  await expect(confirmedOf(reply(json), '失败')).rejects.toThrow('失败');
});

it('tells an empty reply from a bare yes', async () => {
  expect(await replyOf(reply({ success: true }))).toEqual({ success: true });
  expect(await replyOf(reply(null))).toBeNull();
});

it.each([
  { success: true, data: { id: 1 } },
  { success: true, result: { id: 1 } },
  { result: { id: 1 } },
  { id: 1 },
])('finds the record in %j', async (json) => {
  expect(await recordOf(reply(json))).toEqual({ id: 1 });
});

it.each([null, { result: null }, { success: true, data: null }])(
  'says that %j is no record',
  async (json) => {
    await expect(recordOf(reply(json))).rejects.toThrow('没有找到该记录');
  },
);
