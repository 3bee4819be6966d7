/*
 * Searches station letters by title and opens a found one. `SearchList` supplies the text and the
 * page, and its rows come from the dispatched query and not from the `msgList` model.
 */
import { SearchList } from '../../components/lists/SearchList';
import { dispatch } from '../../models/model';
import { msg } from '../../models/msg';
import { router } from '../../router/router';
import type { StationLetter } from '../../services/messageService';
import { MessageRow } from './MessageRow';

/**
 * A found letter may be absent from the loaded list, so it travels whole as `detail`.
 */
const openFound = (message: StationLetter) =>
  router.push('MessageDetail', {
    detail: message,
    from: 'search',
    screenKey: router.current()?.key,
  });

export default function MessageSearch() {
  return (
    <SearchList
      gap={8}
      keyOf={({ id }) => id}
      search={({ text, pageNo, pageSize }) =>
        dispatch(msg.getFuzzyQueryList({ title: text, pageNo, pageSize }))
      }
      renderRow={(message: StationLetter) => <MessageRow message={message} onPress={openFound} />}
    />
  );
}
