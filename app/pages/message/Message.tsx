/*
 * Draws a paged list of station letters beneath a header and a search entry. Mounting dispatches a
 * load into the `msgList` model, and the list draws from that same model.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { PagedList } from '../../components/lists/PagedList';
import { SearchEntry } from '../../components/lists/SearchEntry';
import { HomeHeader } from '../../components/page/HomeHeader';
import { dispatch } from '../../models/model';
import { msgList } from '../../models/msg';
import { router } from '../../router/router';
import type { StationLetter } from '../../services/messageService';
import { MessageRow } from './MessageRow';

/**
 * Passes just the id, unlike the search, which hands over the whole message.
 */
const openMessage = ({ id }: StationLetter) => router.push('MessageDetail', { msgId: id });
const renderMessage = (message: StationLetter) => <MessageRow message={message} onPress={openMessage} />;

export default function Message() {
  useEffect(() => {
    // The empty filter loads the list without conditions; the empty dependency array limits this
    // to once per mount.
    dispatch(msgList.load({}));
  }, []);
  return (
    <View style={{ flex: 1 }}>
      <HomeHeader title="消息" />
      <SearchEntry placeholder="请输入您要查找的信息关键字" onPress={() => router.push('MessageSearch')} />
      <PagedList
        model={msgList}
        renderItem={renderMessage}
        keyOf={({ id }) => id}
        emptyText="还没有消息"
        endText="没有更多消息了"
      />
    </View>
  );
}
