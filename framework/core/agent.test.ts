/*
 * Runs the agent against a real HTTP server on this machine, so that addresses, headers, parsing
 * and timeouts are tested as they go over the wire. Each test sets `reply` before it asks; the
 * server answers with it and records the request in `asked`. The agent keeps its configuration and
 * login count at module level, so the tests share these.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';

vi.mock('react-native', () => ({ Platform: { OS: 'android' } }));

/**
 * Imported only here, after the mock is in place. With Android as the platform the agent puts
 * scheme and host before relative addresses.
 */
const { agent, AgentError, SessionEnded } = await import('./agent');
const { resultOf } = await import('./request');

let server: Server;
let asked: IncomingMessage[];
let reply: { status?: number; type?: string; text: string; never?: boolean };

beforeAll(async () => {
  server = createServer((request, response) => {
    asked.push(request);
    const { status = 200, type = 'application/json', text } = reply;
    if (!reply.never) response.writeHead(status, { 'content-type': type }).end(text);
  });
  // Port 0 lets the system choose a free one, which `init` then gets to know.
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  // Requests wait until `init` has been called; without it each test would hang. The null header
  // is there to be left out.
  agent.init({ domain: `127.0.0.1:${port}`, header: { Authorization: 'Bearer 1', other: null } });
});
afterAll(() => server.close());
beforeEach(() => {
  asked = [];
  reply = { text: '{}' };
});

it('puts host, headers and query on a relative address, also one that holds "http"', async () => {
  await agent
    .get('/api/search?text=http')
    .query({ codes: ['A', 'B&C'], none: undefined, nil: null, zero: 0 })
    .set('clientId', 'store');
  // A list gives one pair for each element, `&` is escaped, and null and undefined vanish while 0
  // stays.
  expect(asked[0]?.url).toBe('/api/search?text=http&codes=A&codes=B%26C&zero=0');
  // Node lists incoming header names in lower case, hence `clientid`.
  expect(asked[0]?.headers).toMatchObject({ authorization: 'Bearer 1', clientid: 'store' });
  expect(asked[0]?.headers).not.toHaveProperty('other');
});

it.each([
  ['{"success":true,"data":[1]}', [1], true],
  ['{"success":false,"error":"不行"}', undefined, false],
  ['{"list":[1]}', { list: [1] }, undefined],
  ['null', null, undefined],
])('unwraps %s', async (text, body, success) => {
  reply = { text };
  const response = await agent.get('/api/x');
  expect(response.body).toEqual(body);
  expect(response.envelope?.success).toBe(success);
  expect(response.text).toBe(text);
});

it('fails with the status and the text of the reply', async () => {
  reply = { status: 423, text: '{"code":1002,"message":"别处登录"}' };
  const error = await agent.get('/api/x').catch((failure) => failure);
  expect(error).toBeInstanceOf(AgentError);
  expect(error).toMatchObject({ status: 423, message: reply.text, response: { body: { code: 1002 } } });

  // With an empty body the error can't take its message from the text, but the status must still
  // arrive.
  reply = { status: 500, text: '' };
  expect(await agent.get('/api/x').catch((failure) => failure)).toMatchObject({ status: 500 });
});

it('keeps replies of an ended login away from the next one, and those that belong to none', async () => {
  // A request goes out only when `then` or `catch` is called, so both are started here without
  // being awaited.
  const late = agent.get('/api/x').catch((failure) => failure);
  const open = agent.get('/api/version').open().then();
  // Gives both requests the turn in which they note the current login. If the session ended before
  // that, the first would count as part of the next login and succeed.
  await Promise.resolve();
  agent.endSession();
  expect(await late).toBeInstanceOf(SessionEnded);
  await expect(open).resolves.toMatchObject({ status: 200 });
  await expect(agent.get('/api/x')).resolves.toMatchObject({ status: 200 });
});

it('gives up on a reply that does not come', async () => {
  reply = { text: '', never: true };
  await expect(agent.get('/api/x').waitUpTo(20)).rejects.toMatchObject({ status: undefined });
  // With `onSent` the agent uses its own timer in place of superagent's timeouts, so giving up is
  // tested for both ways.
  const photo = agent.post('/api/x').send({ data: '' }).waitUpTo(20);
  await expect(photo.onSent(() => {})).rejects.toMatchObject({ status: undefined });
});

it.each([
  ['<html>登录网络</html>', 'text/html', /html/],
  ['{"success":true,"result":7}', 'text/plain', 7],
  ['', 'text/plain', null],
  ['修改成功', 'application/json', /修改成功/],
])('takes "%s" as %s for an answer only in the form of the backend', async (text, type, result) => {
  reply = { text, type };
  const answer = resultOf(agent.get('/api/x'));
  // A pattern in the last column only marks a row that must fail. The missing status shows that
  // such a page counts as no reply, although the server sent 200.
  if (result instanceof RegExp) await expect(answer).rejects.toMatchObject({ status: undefined });
  else expect(await answer).toBe(result);
});
