import { defineModel, dispatch, withEffects } from 'app/state/model';
import { definePagedModel } from 'app/state/pagedModel';
import {
  delMsg,
  getUnreadNum,
  type MessageQuery,
  paging,
  type StationLetter,
  setHasRead,
} from './messageService';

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

export const msgList = definePagedModel<StationLetter, object>('msgList', 10, async (query) => {
  if (query.pageNo === 1) dispatch(msg.getUnread());
  return (await paging(query))?.data;
});

export const msg = withEffects(base, {
  async getUnread() {
    dispatch(base.setUnread((await getUnreadNum())?.unRead ?? 0));
  },
  async getFuzzyQueryList(query: MessageQuery) {
    return (await paging(query))?.data ?? [];
  },
  async setHasRead({ id, isRead }: Pick<StationLetter, 'id' | 'isRead'>) {
    if (isRead || base.getState().read.includes(id)) return;
    await setHasRead(id);
    dispatch(base.setRead(id));
  },
  async delMsg(id: Id) {
    await delMsg(id);
    dispatch(msgList.removeRow((row: StationLetter) => row.id === id));
  },
});
