/*
 * Shows the message tab: a header, an entry to the search page and the paged list of messages. The
 * list is loaded into the shared msgList model when the screen mounts, and PagedList draws from
 * that model. A tap on a row passes on just the id, and the detail page finds the message in the
 * same model.
 */
import { PagedList } from 'app/components/lists/PagedList';
import { SearchEntry } from 'app/components/lists/SearchEntry';
import { HomeHeader } from 'app/components/page/HomeHeader';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useEffect } from 'react';
import { View } from 'react-native';
import { MessageRow } from '../message/MessageRow';
import type { StationLetter } from '../message/messageService';
import { msgList } from '../message/msg';

const openMessage = ({ id }: StationLetter) => router.push('MessageDetail', { msgId: id });
/**
 * Defined outside the component, so the list gets the same function at each drawing.
 */
const renderMessage = (message: StationLetter) => <MessageRow message={message} onPress={openMessage} />;

export default function Message() {
  useEffect(() => {
    dispatch(msgList.load({}));
  }, []);
  return (
    <View style={{ flex: 1 }}>
      <HomeHeader title="消息" />
      <SearchEntry placeholder="请输入您要查找的信息关键字" onPress={() => router.push('MessageSearch')} />
      <PagedList model={msgList} renderItem={renderMessage} emptyText="还没有消息" endText="没有更多消息了" />
    </View>
  );
}
