/*
 * Plays React Native's networking module on top of fetch and reports each reply to the app as a
 * row of device events. Sending and aborting share the map of open requests: an id that is no
 * longer in it gets no further events. On Android the app brings the id along, while on iOS the
 * module counts it and tells it.
 */
import type { Bridge } from './bridge';

type Request = [
  method: string,
  url: string,
  id: number,
  headers: [name: string, value: string][],
  data: { string?: string },
  responseType: string,
  inPieces: boolean,
];

/** The phone's connection. Whatever host the app asks, the practice backend at this address answers. */
export function createRequests(bridge: Bridge, backend: string) {
  const open = new Map<number, AbortController>();
  let lastId = 0;

  async function send(...[method, url, id, headers, { string: body }, , inPieces]: Request) {
    const stop = new AbortController();
    open.set(id, stop);
    const end = (problem: string | null) => {
      // Deleting succeeds once per id, so a request completes at most once, and not at all after
      // an abort.
      if (open.delete(id)) bridge.emit('didCompleteNetworkResponse', [id, problem, false]);
    };
    if (body && !headers.some(([name]) => name.toLowerCase() === 'content-type'))
      return end('Payload is set but no content-type header specified');
    try {
      const { pathname, search } = new URL(url);
      const { signal } = stop;
      const reply = await fetch(backend + pathname + search, {
        method,
        headers,
        body: body || undefined,
        signal,
      });
      const text = await reply.text();
      if (!open.has(id)) return;
      if (body) bridge.emit('didSendNetworkData', [id, body.length, body.length]);
      bridge.emit('didReceiveNetworkResponse', [id, reply.status, Object.fromEntries(reply.headers), url]);
      if (inPieces) bridge.emit('didReceiveNetworkIncrementalData', [id, text, text.length, text.length]);
      else bridge.emit('didReceiveNetworkData', [id, text]);
      end(null);
    } catch (error) {
      // An address that can't be parsed and a failed connection both end here with their text; an
      // aborted fetch does too, but its id is already deleted.
      end(String(error));
    }
  }

  const abortRequest = (id: number) => {
    open.get(id)?.abort();
    open.delete(id);
  };
  const android = { sendRequest: send, abortRequest };
  const ios = {
    sendRequest(
      request: { method: string; url: string; headers: object; data: object; incrementalUpdates: boolean },
      tellId: (id: number) => void,
    ) {
      const { method, url, headers, data, incrementalUpdates } = request;
      lastId += 1;
      // The id must be told before sending, since a body without a content type completes the
      // request within the call to send.
      tellId(lastId);
      send(method, url, lastId, Object.entries(headers), data, '', incrementalUpdates);
    },
    abortRequest,
  };
  return { module: bridge.system === 'ios' ? ios : android };
}
