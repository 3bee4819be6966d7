/*
 * Keeps the handlers for notices in a set and calls them in turn. On a local address
 * window.practice lets a script send notices, while the alias calls do nothing.
 */
import type { PushNotice } from './push';

export type { PushNotice };

declare global {
  interface Window {
    practice?: { push(redirect: { url: string; extra?: object }): void; notify(notice: PushNotice): void };
  }
}

const handlers = new Set<(notice: PushNotice) => void>();
const notify = (notice: PushNotice) => {
  for (const handler of handlers) handler(notice);
};

if (['localhost', '127.0.0.1', '[::1]'].includes(window.location.hostname)) {
  window.practice = {
    notify,
    // The route becomes JSON text, the form in which handlers get it from a host.
    push: (redirect) => notify({ redirect: JSON.stringify(redirect) }),
  };
}

export const PushEventManager = {
  addAliasPromise: async (_alias: { aliasName: string }) => {},
  deleteAllAliasPromise: async () => {},
};

export const PushEventEmitter = {
  notification(handler: (notice: PushNotice) => void) {
    handlers.add(handler);
    return () => {
      handlers.delete(handler);
    };
  },
};
