/*
 * Searches messages by title, page by page, and opens the one that is tapped. SearchList supplies
 * the text and paging, and rows get the same keys as in the main list.
 */
import { SearchList } from 'app/components/lists/SearchList';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { MessageRow } from '../message/MessageRow';
import type { StationLetter } from '../message/messageService';
import { msg, msgList } from '../message/msg';

/**
 * The whole message goes along without a msgId, since msgList may not hold it. The key of the
 * current screen lets the detail page go back past the search after a deletion.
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
      keyOf={msgList.keyOf}
      search={({ text, pageNo, pageSize }) =>
        dispatch(msg.getFuzzyQueryList({ title: text, pageNo, pageSize }))
      }
      renderRow={(message: StationLetter) => <MessageRow message={message} onPress={openFound} />}
    />
  );
}
