import { AgentError, type AgentResponse } from 'framework/core/agent';
import { isDeepEqual } from './isDeepEqual';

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

/** The page of a call that always brings its list: a reply without one says nothing. */
export async function listed<Row>(reply: Promise<Page<Row> | null>) {
  const page = await reply;
  if (!page?.data) throw new AgentError('no list');
  return { ...page, data: page.data };
}

/** More than most lists hold. */
const AT_ONCE = 500;

/** The rows of all pages, also of a backend that hands out fewer at once, the whole list
 * whatever page is asked for, or its last page for ever. */
export async function allRows<Row>(fetch: (page: PageQuery) => Promise<Page<Row> | null>): Promise<Row[]> {
  const rows: Row[] = [];
  let last: readonly Row[] = [];
  for (let pageNo = 1; ; pageNo++) {
    const { data, total } = (await fetch({ pageNo, pageSize: AT_ONCE })) ?? {};
    if (!data?.length || isDeepEqual(data[0], last[0])) return rows;
    rows.push(...data);
    last = data;
    if (total && rows.length >= total) return rows;
  }
}

const REFUSED = '操作失败，请稍后重试';

function checked(response: AgentResponse): AgentResponse {
  const { envelope } = response;
  if (envelope && (envelope.success === false || envelope.error))
    throw new Refusal(String(envelope.error || REFUSED));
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

/** What a reply brings as its "data", as its "result" or alone. Some documents come with a result and nothing around it. */
const contentOf = ({ envelope, body }: AgentResponse) => {
  if (envelope) return body ?? envelope.result;
  return hasResult(body) ? body.result : body;
};

export const resultOf = async <T>(request: PromiseLike<AgentResponse>) =>
  contentOf(await accepted(request)) as T;

/** The same of a call without which the user goes on: one that is refused brings nothing. */
export const resultIfAny = async <T>(request: PromiseLike<AgentResponse>) =>
  contentOf(await request) as T | null | undefined;

/** One record, which has to be there. */
export const recordOf = async <T>(request: PromiseLike<AgentResponse>): Promise<T> =>
  given(await resultOf<T>(request), '没有找到该记录');

// When is a change done? Each call has its own way to say so, and one of these knows it.

/**
 * Done when the call yields something: `false`, 0, an empty text and nothing at all are a no. `refused` is what the
 * user reads then.
 */
export async function given<T>(reply: T | Promise<T>, refused = REFUSED): Promise<NonNullable<T>> {
  const yielded = await reply;
  if (!yielded) throw new Refusal(refused);
  return yielded;
}

/** Done when the reply says "success"; yields its "result". `refused` is read where the backend gives no reason. */
export async function confirmedOf<T>(request: PromiseLike<AgentResponse>, refused: string): Promise<T> {
  const { envelope, body } = await answerTo(request);
  const { success, error, result } = (envelope ?? body ?? {}) as NonNullable<typeof envelope>;
  if (success !== true || error) throw new Refusal(String(error || refused));
  return result as T;
}

/**
 * Done whatever the backend answers, if only it doesn't refuse. Yields the whole reply, its envelope included, or the
 * plain words that it consists of.
 */
export async function replyOf<T>(request: PromiseLike<AgentResponse>): Promise<T> {
  const response = checked(await request);
  const { isJson, envelope, body, text } = response;
  if (isJson) return (envelope ?? body) as T;
  if (/^\s*[<{[]/.test(text)) throw noAnswer(response);
  return text as T;
}

/** Done unless the reply is a plain `false`: a backend that has nothing to say has done it as well. */
export async function agreed(request: PromiseLike<AgentResponse>) {
  if ((await replyOf(request)) === false) throw new Refusal(REFUSED);
}

/**
 * A path with ids in it, written as path`/api/orders/${id}`. An id never leaves its place: whatever it holds
 * is encoded, and dots alone, which would climb up, are dropped.
 */
export const path = (parts: TemplateStringsArray, ...ids: (string | number | undefined)[]) =>
  String.raw({ raw: parts }, ...ids.map((id) => encodeURIComponent(String(id ?? '').replace(/^\.+$/, ''))));
