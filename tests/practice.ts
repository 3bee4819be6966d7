import { test as base, expect } from '@playwright/test';
import type { Decision } from 'backend/office';
import type { Prepared, Recorded } from 'backend/practice';
import { createServer } from 'backend/server';
import type { State } from 'backend/state';

interface Request extends Recorded {
  query: Record<string, string>;
  headers: Record<string, string>;
  body: Record<string, unknown>;
}

/** What a journey prepares in the backend, and reads of it. A path that ends in "*" stands for all that begin so. */
export interface Practice {
  reply(reply: Prepared): Promise<void>;
  requests(method: string, path: string): Promise<Request[]>;
  /** What the head office decides about a record that waits for it. */
  office(decision: Decision): Promise<void>;
  /** What the backend holds now. */
  getState(): State;
}

interface Worker {
  /** The folder of the built app that the backend serves, too. */
  site: string | undefined;
  backend: { address: string; getState: () => State };
}

/** Journeys begin on the same day whenever they run, a Friday. DAY tries another one, such as 2027-02-28T23:30+08:00. */
export const ahead = Date.parse(process.env.DAY ?? '2026-12-25T10:00+08:00') - Date.now();
export const now = () => new Date(Date.now() + ahead);

/** Each worker has a practice backend of its own, and each journey its first day. */
export const test = base.extend<{ practice: Practice }, Worker>({
  site: [undefined, { option: true, scope: 'worker' }],
  backend: [
    async ({ site }, use) => {
      const { server, getState } = createServer(site);
      await use({ address: await server.listen({ port: 0, host: '127.0.0.1' }), getState });
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ backend }, use) => use(backend.address),
  practice: [
    async ({ request, backend }, use) => {
      await request.post('/_practice/reset', { data: { now: now().getTime() } });
      await use({
        getState: backend.getState,
        async reply(reply) {
          await request.post('/_practice/reply', { data: reply });
        },
        async office(decision) {
          const reply = await request.post('/_practice/office', { data: decision });
          expect(await reply.json()).toMatchObject({ success: true });
        },
        async requests(method, path) {
          const all: Request[] = await (await request.get('/_practice/requests')).json();
          const isMeant = (asked: string) =>
            path.endsWith('*') ? asked.startsWith(path.slice(0, -1)) : asked === path;
          return all.filter((one) => one.method === method && isMeant(one.path));
        },
      });
    },
    { auto: true },
  ],
});

export { expect };
