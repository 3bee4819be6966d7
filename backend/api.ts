import type { IncomingHttpHeaders } from 'node:http';
import type { FastifyInstance, FastifyReply } from 'fastify';
import type { State } from './state';

/** A person who signed in, as the handlers see them. */
export type User = State['users'][number];

export interface Call<Body = Record<string, unknown>> {
  state: State;
  user: User;
  params: Record<string, string>;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: Body;
}

/** Ends a call at once with a reply of its own. */
export class Stop extends Error {
  constructor(
    readonly status: number,
    readonly reply: object | string,
  ) {
    super(`stopped with ${status}`);
  }
}

/** The backend's envelopes. A refused call still answers with 200. */
export const ok = (result: unknown = null) => ({ success: true, result });
export const refuse = (error: string) => ({ success: false, error });
/** Ends a call that is refused deep inside. */
export const refused = (error: string) => new Stop(200, refuse(error));
/** For the calls whose reply the app reads as the body: it arrives as the envelope's "data". */
export const data = (content: unknown) => ({ success: true, data: content });

/** A reply that is a bare text and no JSON. */
export class PlainText {
  constructor(readonly text: string) {}
}

type Handler<Body> = (call: Call<Body>) => unknown;
type Method = 'get' | 'post' | 'put' | 'delete';

/** Registers an area's calls; the handler's result is the reply's JSON body. */
export type Api = Record<
  Method,
  <Body = Record<string, unknown>>(path: string, handler: Handler<Body>, options?: { open?: boolean }) => void
>;

export function createApi(server: FastifyInstance, getState: () => State): Api {
  const register =
    (method: Method): Api[Method] =>
    (path, handler, { open = false } = {}) => {
      server[method](path, (request, reply: FastifyReply) => {
        const state = getState();
        const user = open ? undefined : signedIn(state, request.headers.authorization);
        const result = handler({
          state,
          user: user as User,
          params: request.params as Record<string, string>,
          query: request.query as Record<string, string>,
          headers: request.headers,
          body: (request.body ?? {}) as never,
        });
        if (result instanceof PlainText) {
          reply.type('text/plain; charset=utf-8').send(result.text);
          return;
        }
        reply.type('application/json').send(JSON.stringify(result ?? null));
      });
    };
  return { get: register('get'), post: register('post'), put: register('put'), delete: register('delete') };
}

function signedIn(state: State, authorization = ''): User {
  const session = state.sessions.find(({ token }) => authorization === `Bearer ${token}`);
  if (!session) throw new Stop(401, { message: '请登录' });
  if (session.ended) throw new Stop(423, { code: session.ended, message: '您的账号已在其它设备登录' });
  return state.users.find(({ userId }) => userId === session.userId) as User;
}

/** An address that holds the drawn picture itself. */
export const pictureUrl = (svg: string) => `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;

/** Runs a change once for each request id: a repeated one gets the first reply. A refused one may come again. */
export function once(state: State, operateCode: unknown, change: () => unknown): unknown {
  if (typeof operateCode !== 'string' || !operateCode) return change();
  const known = state.operations.get(operateCode);
  if (known) return known;
  const reply = change();
  if ((reply as { success?: boolean } | null)?.success !== false) state.operations.set(operateCode, reply);
  return reply;
}
