import dayjs from 'dayjs';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { setClock } from './clock';

/** A call as it was answered, without its secrets. */
export interface Recorded {
  method: string;
  path: string;
  query: unknown;
  headers: unknown;
  body: unknown;
  status: number;
}

/** The reply that the next matching calls get. */
export interface Prepared {
  method: string;
  path: string;
  status?: number;
  body?: unknown;
  delay?: number;
  times?: number;
  /** Breaks the connection, before the call takes effect or after it; "late": at once, and the call takes effect `delay` later. */
  lost?: 'before' | 'after' | 'late';
}

/** Also what identifies a person, the photos of it, and what somebody has at banks. */
const secrets =
  /password|^pwd$|captcha_answer|authorization|access_token|cookie|^idNumber$|^idCopy|bank|^extraMap$|^invoiceAccount$/i;
const passwordPath = /(\/changOwnPassword\/).*/i;

function masked(record: unknown): unknown {
  if (Array.isArray(record)) return record.map(masked);
  if (!record || typeof record !== 'object') return record;
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, secrets.test(name) ? '***' : masked(value)]),
  );
}

/** A picture may be that of an identity card: neither it nor its address is kept. */
const maskedUpload = (body: unknown) => ({ ossPath: (body as { ossPath?: string } | null)?.ossPath });

const matches = ({ method, path }: Prepared, wanted: string, asked: string) =>
  method.toUpperCase() === wanted &&
  (path.endsWith('*') ? asked.startsWith(path.slice(0, -1)) : asked === path);

/** Ends a reply that has begun: without its first line browsers would send the call once more by themselves. */
function breakOff({ raw }: FastifyReply) {
  raw.flushHeaders();
  raw.destroy();
}

/** Has the call done that nobody waits for any more. */
function repeat(server: FastifyInstance, { method, url, headers, body }: FastifyRequest) {
  const { 'content-length': _length, ...others } = headers;
  server
    .inject({ method: method as 'POST', url, headers: others, payload: body as object })
    .catch(console.error);
}

function nowIn(body: unknown) {
  const { now } = (body ?? {}) as { now?: string | number };
  return now === undefined ? undefined : dayjs(now);
}

/** For tests and demonstrations: the record of calls, prepared replies and the way back to the seed. */
export function addPractice(server: FastifyInstance, reset: () => void) {
  let requests: Recorded[] = [];
  let prepared: Prepared[] = [];

  const record = (request: FastifyRequest, reply: FastifyReply) => {
    const path = request.url.split('?')[0] as string;
    if (!path.startsWith('/api/')) return;
    requests.push({
      method: request.method,
      path: path.replace(passwordPath, '$1***'),
      query: masked(request.query),
      headers: masked(request.headers),
      body: path.startsWith('/api/upload/') ? maskedUpload(request.body) : masked(request.body),
      status: reply.statusCode,
    });
  };

  server.addHook('preHandler', async (request, reply) => {
    const path = request.url.split('?')[0] as string;
    if (path.startsWith('/_practice')) {
      if (!['127.0.0.1', '::1', '::ffff:127.0.0.1'].includes(request.ip)) reply.code(403).send();
      return;
    }
    if (!path.startsWith('/api/')) return;
    const next = prepared.find((one) => matches(one, request.method, path));
    if (!next) return;
    next.times = (next.times ?? 1) - 1;
    if (next.times <= 0) prepared = prepared.filter((one) => one !== next);
    if (next.lost === 'late') {
      reply.hijack();
      reply.raw.setHeader('content-length', 1);
      breakOff(reply);
      setTimeout(() => repeat(server, request), next.delay);
      return;
    }
    if (next.delay) await new Promise((resolve) => setTimeout(resolve, next.delay));
    if (next.lost === 'before') {
      reply.hijack();
      reply.raw.setHeader('content-length', 1);
      breakOff(reply);
      return record(request, reply);
    }
    if (next.lost) {
      reply.raw.end = () => {
        breakOff(reply);
        record(request, reply);
        return reply.raw;
      };
    }
    if (next.status === undefined && next.body === undefined) return;
    const { status = 200, body = '' } = next;
    reply
      .code(status)
      .type(typeof body === 'string' ? 'text/plain' : 'application/json')
      .send(typeof body === 'string' ? body : JSON.stringify(body));
    return reply;
  });

  server.addHook('onResponse', async (request, reply) => record(request, reply));

  // The day's records are made for now, or for the time that "now" names.
  server.post('/_practice/reset', async (request) => {
    const moment = nowIn(request.body);
    setClock(moment?.isValid() ? moment.valueOf() : undefined);
    reset();
    requests = [];
    prepared = [];
    return { success: true };
  });
  server.post('/_practice/clock', async (request) => {
    const moment = nowIn(request.body);
    if (!moment?.isValid()) return { success: false, error: '"now" is no date and time' };
    setClock(moment.valueOf());
    return { success: true };
  });
  server.get('/_practice/requests', async () => requests);
  server.post('/_practice/reply', async (request) => {
    prepared.push(request.body as Prepared);
    return { success: true };
  });
}
