/*
 * Builds the function that sends follow-up words for one customer. Before sending it remembers the
 * log, and after an unanswered request it compares the log again to learn whether the words
 * arrived.
 */
import { UNSURE } from 'app/components/form/openTries';
import { sendOnce } from 'app/components/form/sendOnce';
import { isUnanswered, lookQuietly } from 'app/state/failure';
import { dispatch } from 'app/state/model';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import type { FollowRecord } from '../resourceTypes';
import { customers } from './customers';

/** Adds words to a customer's log, one after the other: each is written down once. */
export function createFollowing(id: number) {
  /** The log before the words that were sent last. */
  let known: FollowRecord[] | undefined;
  const getLog = () => dispatch(customers.getFollowRecords(id));
  const find = async (text: string, before: FollowRecord[]) => {
    // Equal words from earlier don't count: a record that was in the log before is dropped.
    const added = (await getLog()).filter(
      (record) => record.followDesc === text && !before.some((old) => isDeepEqual(old, record)),
    );
    return added.length > 1 ? UNSURE : added[0];
  };
  const start = () =>
    sendOnce({
      send: (text: string) => dispatch(customers.follow({ id, text })),
      before: async () => {
        known = await getLog();
        return known;
      },
      find,
      stands() {
        send = start();
        return '刚才的跟进内容已经记录';
      },
    });

  let send = start();
  return async (text: string) => {
    // Cleared so that a failure before the log is read isn't judged by an older log.
    known = undefined;
    try {
      await send(text);
    } catch (failure) {
      const before = known;
      const found = isUnanswered(failure) && before && (await lookQuietly(() => find(text, before)));
      // Without one clear match the failure goes on, and `send` stays the same for the next try.
      if (!found || found === UNSURE) throw failure;
    }
    send = start();
  };
}
