/*
 * Shows one message, marks it as read and lets the user delete it. The message can come from the
 * route's params, from the loaded msgList or, failing both, from the server through load. The
 * effect and the delete button work on the record that useRecord holds, so they wait until there
 * is one. After a deletion the way back depends on whether the user came from the search page.
 */
import { sendOnce } from 'app/components/form/sendOnce';
import { useSave } from 'app/components/form/useSave';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { minuteOf } from 'framework/core/day';
import { isSameId } from 'framework/core/ids';
import { photosIn } from 'framework/core/unpacked';
import { Image } from 'framework/ui-kit/Image';
import { Modal } from 'framework/ui-kit/Modal';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import type { StationLetter } from '../message/messageService';
import { msg, msgList } from '../message/msg';
import type { MessageDetailParams } from '../routes';

/**
 * Finds what can be shown without a request. A search result comes whole in detail and has no
 * msgId; a push carries its fields in the params; otherwise the message is looked up in the list
 * by its id.
 */
function messageOf({ msgId, isPush, detail, ...fields }: MessageDetailParams): StationLetter | undefined {
  // Compared with undefined, so an id of 0 would still count as an id.
  if (msgId === undefined) return detail;
  if (isPush)
    return { title: '', content: '', businessType: '', createdAt: '', isRead: true, ...fields, id: msgId };
  // Gives undefined when the list doesn't hold the message, which sends load on to its next
  // source.
  return msgList.getState().list.find(({ id }) => isSameId(id, msgId));
}

/** A notification can name a message before the list was ever loaded, or one that the list hasn't come to. */
async function load(params: MessageDetailParams): Promise<StationLetter | null> {
  // Without an id there is nothing to ask for, and null leads to the empty page.
  if (params.msgId === undefined) return null;
  // The list has to be reloaded before messageOf looks again, since the lookup reads the model's
  // state. Just when that finds nothing is the single message requested.
  await dispatch(msgList.reload({}));
  return messageOf(params) ?? dispatch(msg.getMessage(params.msgId));
}

/**
 * Pairs the deletion with a check whether it has already happened. A false answer becomes
 * undefined, so that it doesn't pass for a found result.
 */
const removal = () =>
  sendOnce({
    send: (message: StationLetter) => dispatch(msg.delMsg(message)),
    find: async (message) => (await dispatch(msg.isDeleted(message))) || undefined,
  });

export default function MessageDetail({ params }: { params: MessageDetailParams }) {
  // What the params already give is the starting value, and load is the way to fetch the rest.
  const record = useRecord(() => load(params), messageOf(params));
  const message = record.record;
  const { isPush, from, screenKey } = params;
  // The function itself is passed, not its result, so React calls it once and the same sender
  // serves every attempt on this screen.
  const [removeOnce] = useState(removal);
  // From the search page the key names the screen to go back past; without a key, or from
  // elsewhere, it is one step back.
  const { save: remove, isSaving: isDeleting } = useSave(() =>
    from === 'search' && screenKey ? router.popPast(screenKey) : router.pop(),
  );

  useEffect(() => {
    // A push message is left out, as it was put together from params with isRead already true by
    // default.
    if (message && !isPush) dispatch(msg.setHasRead(message));
  }, [message, isPush]);

  const askToRemove = () => {
    // The button is hidden without a message; this also narrows the type for the code below.
    if (!message) return;
    Modal.alert('确定删除该消息吗', message.title, [
      { text: '取消' },
      {
        text: '删除消息',
        style: 'destructive',
        onPress: () => remove(() => removeOnce(message), '消息已删除'),
      },
    ]);
  };

  return (
    <View style={styles.page}>
      <PageNavBar
        rightContent={
          message && (
            <HeaderIcon icon="antkeluoic_shanchu" label="删除" disabled={isDeleting} onPress={askToRemove} />
          )
        }
      >
        消息详情
      </PageNavBar>
      <RecordBody of={record}>
        {(shown) =>
          shown ? <Letter message={shown} /> : <EmptyPage text="该消息不存在或已删除" style={styles.empty} />
        }
      </RecordBody>
    </View>
  );
}

/**
 * The photo keys include the index, because the same address may occur twice in one message.
 */
const Letter = ({ message }: { message: StationLetter }) => (
  <ScrollView contentContainerStyle={styles.body}>
    <View style={styles.card}>
      <Text style={styles.title} selectable>
        {message.title}
      </Text>
      <Text style={styles.time}>{minuteOf(message.createdAt)}</Text>
      <Text style={styles.content} selectable>
        {message.content}
      </Text>
      {photosIn(message.extraInfo?.extra?.photos).map(({ url }, index) => (
        <Image key={`${index} ${url}`} source={{ uri: url }} style={styles.photo} resizeMode="cover" />
      ))}
    </View>
  </ScrollView>
);

const styles = createStyles({
  page: { flex: 1 },
  body: { paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: 24 },
  card: { gap: 8, padding: theme.padding, borderRadius: theme.radius, backgroundColor: theme.white },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: theme.dark },
  time: { fontSize: 12, lineHeight: 16, color: theme.gray },
  content: { fontSize: 16, lineHeight: 24, color: theme.dark },
  photo: { width: '100%', height: 208, marginTop: 4, borderRadius: theme.radius },
  empty: { marginTop: 4, marginHorizontal: theme.margin },
});
