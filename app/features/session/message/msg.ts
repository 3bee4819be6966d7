/*
 * Keeps the unread count and the ids read since loading, next to a paged list of the messages. The
 * effects call the backend first and change this state afterwards, so a failed call leaves the
 * list and the count as they were.
 */
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { newest } from 'app/state/newest';
import { definePagedModel } from 'app/state/pagedModel';
import { hasId, isSameId } from 'framework/core/ids';
import { delMsg, getMessage, getUnreadNum, paging, type StationLetter, setHasRead } from './messageService';

type Id = StationLetter['id'];

const base = defineModel(
  'msg',
  { unread: 0, read: [] as Id[] },
  {
    setUnread: (_state, unread: number) => ({ unread }),
    /** Messages read since they were loaded; lists and searches draw them so. */
    setRead: ({ read, unread }, id: Id) => ({ read: [...read, id], unread: Math.max(unread - 1, 0) }),
  },
);

export const msgList = definePagedModel<StationLetter, object>(
  'msgList',
  10,
  async (query) => {
    // Loading the first page also refreshes the unread count, without waiting for it; later pages
    // leave it alone.
    if (query.pageNo === 1) dispatch(msg.getUnread());
    return paging(query);
  },
  ({ id }) => id,
);

const forget = (id: Id) => dispatch(msgList.removeRow((row: StationLetter) => isSameId(row.id, id)));

export const msg = withEffects(base, {
  getUnread: newest(getUnreadNum, (unread) => dispatch(base.setUnread(unread))),
  getFuzzyQueryList: paging,
  async setHasRead({ id, isRead }: Pick<StationLetter, 'id' | 'isRead'>) {
    // Without this check, opening the same message twice would take two off the unread count.
    if (isRead || hasId(base.getState().read, id)) return;
    // This is the imported service function, not the method around it.
    await setHasRead(id);
    dispatch(base.setRead(id));
  },
  async delMsg({ id }: StationLetter) {
    await delMsg(id);
    forget(id);
  },
  getMessage,
  /** Whether the backend no longer has the message; the list forgets it then. */
  async isDeleted({ id }: StationLetter) {
    // A failed search throws here, so the row is dropped only when the search really ended without
    // the message.
    if (await getMessage(id)) return false;
    forget(id);
    return true;
  },
});
