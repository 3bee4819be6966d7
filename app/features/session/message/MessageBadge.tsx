import { NewsBadge } from 'app/components/NewsBadge';
import { dispatch, useModel } from 'app/state/model';
import { msg } from './msg';

/** The count of unread messages on the tab's icon. */
export function MessageBadge() {
  const unread = useModel(msg, (state) => state.unread);
  return <NewsBadge count={unread} onNews={() => dispatch(msg.getUnread())} style={{ left: 13, top: -5 }} />;
}
