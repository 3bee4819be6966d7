import { UNSURE } from 'app/components/form/openTries';
import { sendOnce } from 'app/components/form/sendOnce';
import { dispatch } from 'app/state/model';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { customers } from './customers';

/** Adds words to a customer's log, one after the other: each is written down once. */
export function createFollowing(id: number) {
  const getLog = () => dispatch(customers.getFollowRecords(id));
  const start = () =>
    sendOnce({
      send: (text: string) => dispatch(customers.follow({ id, text })),
      before: getLog,
      async find(text, known) {
        const added = (await getLog()).filter(
          (record) => record.followDesc === text && !known.some((old) => isDeepEqual(old, record)),
        );
        return added.length > 1 ? UNSURE : added[0];
      },
      stands() {
        send = start();
        return '刚才的跟进内容已经记录';
      },
    });

  let send = start();
  return async (text: string) => {
    await send(text);
    send = start();
  };
}
