import { isRefused } from 'app/state/failure';
import { dispatch } from 'app/state/model';
import type { FollowRecord } from '../resourceTypes';
import { customers } from './customers';

type Log = readonly FollowRecord[];

const timesIn = (log: Log, text: string) => log.filter(({ followDesc }) => followDesc === text).length;

/**
 * Adds words to a customer's log, of which the user sees `shown`. The backend would write them down again each
 * time: where only its answer was lost, the log tells that they have arrived.
 */
export function createFollowing(id: number) {
  let unsure: { text: string; timesBefore: number } | undefined;
  return async (text: string, shown: Log | undefined) => {
    if (unsure?.text === text) {
      const log = await dispatch(customers.getFollowRecords(id));
      if (timesIn(log, text) > unsure.timesBefore) {
        unsure = undefined;
        return;
      }
    } else {
      unsure = { text, timesBefore: shown ? timesIn(shown, text) : Number.POSITIVE_INFINITY };
    }
    try {
      await dispatch(customers.follow({ id, text }));
      unsure = undefined;
    } catch (failure) {
      if (isRefused(failure)) unsure = undefined;
      throw failure;
    }
  };
}
