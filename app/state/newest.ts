import { Overtaken } from './failure';

/**
 * An effect that keeps what it loads. Only the reply that was asked for last is kept: what the user has overtaken
 * meanwhile sets nothing, however late it comes. Every run yields its own reply.
 */
export function newest<Payload = undefined, Reply = unknown>(
  load: (payload: Payload) => Promise<Reply>,
  keep: (reply: Reply, payload: Payload) => void,
) {
  let asked = 0;
  return async (payload: Payload): Promise<Reply> => {
    asked += 1;
    const mine = asked;
    const reply = await load(payload);
    if (mine === asked) keep(reply, payload);
    return reply;
  };
}

/**
 * For what the backend holds one of, such as the account that it works for: a change waits for the answer to the one
 * before, and is dropped when another has followed by then. So the backend ends where the user does, and whoever awaits
 * an overtaken change doesn't go on. `drop` overtakes without a change.
 */
export function inTurn<Payload, Reply>(change: (payload: Payload) => Promise<Reply>) {
  let asked = 0;
  let last: Promise<unknown> = Promise.resolve();
  const run = (payload: Payload): Promise<Reply> => {
    asked += 1;
    const mine = asked;
    const only = <T>(value: T) => {
      if (mine !== asked) throw new Overtaken();
      return value;
    };
    const done = last.then(() => change(only(payload))).then(only);
    last = done.catch(() => {});
    return done;
  };
  const drop = () => {
    asked += 1;
  };
  return Object.assign(run, { drop });
}
