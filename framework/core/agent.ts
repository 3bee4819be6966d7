import { isOffline } from 'host/network';
import superagent, { type Response as Reply } from 'superagent';
import { isWeb } from './platform';

interface AgentConfig {
  /** API host without scheme. */
  domain: string;
  scheme: string;
  /** Sent with every request; a null value is not sent. */
  header: Record<string, string | null>;
}

type QueryValue = string | number | boolean | null | undefined | readonly (string | number)[];
export type Query = { [name: string]: QueryValue } | object;

export interface AgentResponse {
  status: number;
  text: string;
  /** Whether the reply can be the backend's: JSON, or nothing at all. A gateway's page is no answer. */
  isJson: boolean;
  /** The parsed JSON body; of a body with a "success" member its "data". */
  body: unknown;
  /** The whole body when it has a "success" member. */
  envelope?: { success: unknown; error?: unknown; result?: unknown; data?: unknown };
}

interface FailureReply {
  statusCode: number;
  body?: { code?: number; message?: string; error_description?: string; error?: string } | string | null;
  text?: string;
}

/** Why a request failed. Without `status` and `response` no reply came. */
export class AgentError extends Error {
  constructor(
    message: string,
    readonly status?: number,
    readonly response?: FailureReply,
    /** The phone had no connection when the request was made. */
    readonly neverLeft = false,
  ) {
    super(message);
    this.name = 'AgentError';
  }
}

/** The login under which a request was sent has ended: nobody is told and nothing is kept of its reply. */
export class SessionEnded extends Error {}

let config: AgentConfig = { domain: '', scheme: 'http', header: {} };
let session = 0;
let configured: () => void;
const ready = new Promise<void>((resolve) => {
  configured = resolve;
});

function pairs(query: Query): string {
  const search = new URLSearchParams();
  for (const [name, value] of Object.entries(query)) {
    const values = Array.isArray(value) ? value : [value];
    for (const one of values) if (one !== null && one !== undefined) search.append(name, String(one));
  }
  return search.toString();
}

/** So long a request waits for the first byte of its reply, and twice as long for the last. */
const LONGEST_WAIT_MS = 30_000;

const isComplete = (url: string) => /^[a-z][a-z\d+.-]*:/i.test(url);

/** One request. It goes out when it is awaited, with the configuration of that moment. */
class AgentRequest implements PromiseLike<AgentResponse> {
  private readonly queries: string[] = [];
  private readonly headers: Record<string, string> = {};
  private body?: object;
  private wait = LONGEST_WAIT_MS;
  private signal?: AbortSignal;
  private report?: (percent: number) => void;
  private isOpen = false;

  constructor(
    private readonly method: 'GET' | 'POST' | 'PUT' | 'DELETE',
    private readonly url: string,
  ) {}

  /** Adds to the query string; a list adds one pair per element, a missing value adds nothing. */
  query(query: Query): this {
    const text = pairs(query);
    if (text) this.queries.push(text);
    return this;
  }

  send(body: object): this {
    this.body = body;
    return this;
  }

  set(name: string, value: string): this {
    this.headers[name] = value;
    return this;
  }

  /** For what takes longer than most. */
  waitUpTo(wait: number): this {
    this.wait = wait;
    return this;
  }

  stopWith(signal?: AbortSignal): this {
    this.signal = signal;
    return this;
  }

  /** Hears how much of the body has been sent, of 100; the wait then begins anew each time. */
  onSent(report?: (percent: number) => void): this {
    this.report = report;
    return this;
  }

  /** The request belongs to no login: its reply counts whoever has signed in or out meanwhile. */
  open(): this {
    this.isOpen = true;
    return this;
  }

  // biome-ignore lint/suspicious/noThenProperty: a request is awaited like a promise.
  then<A = AgentResponse, B = never>(
    done?: ((response: AgentResponse) => A | PromiseLike<A>) | null,
    failed?: ((error: AgentError) => B | PromiseLike<B>) | null,
  ): Promise<A | B> {
    return this.run().then(done, failed);
  }

  catch<B>(failed: (error: AgentError) => B | PromiseLike<B>): Promise<AgentResponse | B> {
    return this.then(null, failed);
  }

  private async run(): Promise<AgentResponse> {
    await ready;
    const mine = session;
    const isOver = () => !this.isOpen && mine !== session;
    const url = isWeb || isComplete(this.url) ? this.url : `${config.scheme}://${config.domain}${this.url}`;
    const request = superagent(this.method, url).set(this.headers);
    for (const query of this.queries) request.query(query);
    for (const [name, value] of Object.entries(config.header)) if (value !== null) request.set(name, value);
    if (this.body) request.send(this.body);
    const { report, wait } = this;
    const stop = () => request.abort();
    let silence: ReturnType<typeof setTimeout> | undefined;
    if (report) {
      // However slow the line, a body that moves on is not given up.
      const hear = () => {
        clearTimeout(silence);
        silence = setTimeout(stop, wait);
      };
      hear();
      request.on('progress', ({ direction, percent = 0 }) => {
        hear();
        if (direction === 'upload') report(percent);
      });
    } else request.timeout({ response: wait, deadline: 2 * wait });
    this.signal?.addEventListener('abort', stop);

    const neverLeft = this.method !== 'GET' && (await isOffline().catch(() => false));
    let reply: Reply;
    try {
      reply = await request;
    } catch (error) {
      if (isOver()) throw new SessionEnded();
      const { rawResponse: text, statusCode: status = 0 } = error as Unread;
      // Plain words that are marked as JSON.
      if (text && status >= 200 && status < 300) return { status, text, isJson: false, body: undefined };
      throw failure(error as Error & { response?: Reply }, neverLeft);
    } finally {
      clearTimeout(silence);
      this.signal?.removeEventListener('abort', stop);
    }
    if (isOver()) throw new SessionEnded();
    return unwrap(reply);
  }
}

/** A reply that couldn't be parsed. */
interface Unread {
  rawResponse?: string | null;
  statusCode?: number;
}

function failure(error: Error & { response?: Reply }, neverLeft: boolean): AgentError {
  const { response } = error;
  if (!response) return new AgentError(error.message, undefined, undefined, neverLeft);
  const { status, body, text } = response;
  return new AgentError(text || error.message, status, { statusCode: status, body, text });
}

/** Not every reply in JSON is marked as such. */
function parsed({ text, type, body }: Reply): Pick<AgentResponse, 'body' | 'isJson'> {
  if (!text) return { body: null, isJson: true };
  if (type.includes('json')) return { body, isJson: true };
  try {
    return { body: JSON.parse(text), isJson: true };
  } catch {
    return { body: undefined, isJson: false };
  }
}

function unwrap(reply: Reply): AgentResponse {
  const { status, text } = reply;
  const { body, isJson } = parsed(reply);
  const hasEnvelope = typeof body === 'object' && body !== null && 'success' in body;
  const envelope = hasEnvelope ? (body as AgentResponse['envelope']) : undefined;
  return { status, text, isJson, body: envelope ? envelope.data : body, envelope };
}

/** The app's one way to the backend. */
export const agent = {
  init(settings: Partial<AgentConfig>) {
    config = {
      domain: settings.domain ?? '',
      scheme: settings.scheme ?? 'http',
      header: settings.header ?? {},
    };
    configured();
    return agent;
  },
  updateConfig(settings: Partial<AgentConfig>) {
    config = { ...config, ...settings };
    return agent;
  },
  session: () => session,
  /** Whatever is still on its way belongs to a login that is over. */
  endSession() {
    session += 1;
  },
  get: (url: string) => new AgentRequest('GET', url),
  post: (url: string) => new AgentRequest('POST', url),
  put: (url: string) => new AgentRequest('PUT', url),
  del: (url: string) => new AgentRequest('DELETE', url),
};

/** The headers of every request, with the login's when there is one. */
export function standingHeaders(oauth?: { token_type: string; access_token: string }) {
  return {
    'x-requested-with': 'XMLHttpRequest',
    Authorization: oauth ? `${oauth.token_type} ${oauth.access_token}` : null,
  };
}
