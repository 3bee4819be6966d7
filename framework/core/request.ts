import { AgentError, type AgentResponse } from 'framework/core/agent';

/** The backend understood the call and said no; the message is its own and meant for the user. */
export class Refusal extends Error {}

/**
 * What a paged call takes, and what it answers with: `totalPage` where the backend counts the pages, `empty` where
 * only a page without any rows is the end.
 */
export interface PageQuery {
  pageNo: number;
  pageSize: number;
}
export interface Page<Row> {
  data?: Row[] | null;
  total?: number;
  totalPage?: number;
  empty?: boolean;
}

const AT_ONCE = 50;

/** The rows of all pages. */
export async function allRows<Row>(fetch: (page: PageQuery) => Promise<Page<Row> | null>): Promise<Row[]> {
  const rows: Row[] = [];
  for (let pageNo = 1; ; pageNo++) {
    const { data, totalPage = Infinity } = (await fetch({ pageNo, pageSize: AT_ONCE })) ?? {};
    rows.push(...(data ?? []));
    if (!data?.length || pageNo >= totalPage) return rows;
  }
}

function checked(response: AgentResponse): AgentResponse {
  const { envelope } = response;
  if (envelope && (envelope.success === false || envelope.error))
    throw new Refusal(String(envelope.error || '操作失败，请稍后重试'));
  return response;
}

/** What came in place of the backend's reply says nothing of the call. */
const noAnswer = ({ text }: AgentResponse) => new AgentError(text);

async function answerTo(request: PromiseLike<AgentResponse>): Promise<AgentResponse> {
  const response = await request;
  if (!response.isJson) throw noAnswer(response);
  return response;
}

const accepted = async (request: PromiseLike<AgentResponse>) => checked(await answerTo(request));

/** What a call yields; nothing where the backend refuses to show it to the user. */
export const ifShown = <T>(reply: Promise<T>): Promise<T | undefined> =>
  reply.catch((failure) => {
    if (failure instanceof Refusal || (failure instanceof AgentError && failure.status === 403))
      return undefined;
    throw failure;
  });

/** The reply's body, of an enveloped one its "data". */
export async function bodyOf<T>(request: PromiseLike<AgentResponse>): Promise<T> {
  return (await accepted(request)).body as T;
}

const hasResult = (body: unknown): body is { result: unknown } =>
  typeof body === 'object' && body !== null && 'result' in body;

/** The "result" of a {"success", "result", "error"} reply, or the body of a plain one. */
export async function resultOf<T>(request: PromiseLike<AgentResponse>): Promise<T> {
  const { envelope, body } = await accepted(request);
  if (envelope) return envelope.result as T;
  // Some documents come with a result and nothing around it.
  return (hasResult(body) ? body.result : body) as T;
}

/** A record that comes as the reply's "data", as its "result" or alone. */
export async function recordOf<T>(request: PromiseLike<AgentResponse>): Promise<T> {
  const { envelope, body } = await accepted(request);
  const alone = !envelope && hasResult(body) ? body.result : body;
  const record = alone ?? envelope?.result;
  if (!record) throw new Refusal('没有找到该记录');
  return record as T;
}

/**
 * The "result" of a call that is done only when its reply says so. `refused` is what the user reads when the
 * backend gives no reason.
 */
export async function confirmedOf<T>(request: PromiseLike<AgentResponse>, refused: string): Promise<T> {
  const { envelope, body } = await answerTo(request);
  const { success, error, result } = (envelope ?? body ?? {}) as NonNullable<typeof envelope>;
  if (success !== true || error) throw new Refusal(String(error || refused));
  return result as T;
}

/** The whole reply, its envelope included. */
export async function replyOf<T>(request: PromiseLike<AgentResponse>): Promise<T> {
  const { envelope, body } = await accepted(request);
  return (envelope ?? body) as T;
}

/** For the calls that answer with a bare word, or with none. */
export async function wordOf(request: PromiseLike<AgentResponse>): Promise<string> {
  const response = checked(await request);
  if (!/^\w*$/.test(response.text)) throw noAnswer(response);
  return response.text;
}

/**
 * A path with ids in it, written as path`/api/orders/${id}`. An id never leaves its place: whatever it holds
 * is encoded, and dots alone, which would climb up, are dropped.
 */
export const path = (parts: TemplateStringsArray, ...ids: (string | number | undefined)[]) =>
  String.raw({ raw: parts }, ...ids.map((id) => encodeURIComponent(String(id ?? '').replace(/^\.+$/, ''))));
