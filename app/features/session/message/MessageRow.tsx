/*
 * Draws one message as a pressable row with its kind in a round mark, its title, content and time.
 * Whether it looks read depends on two sources, the loaded message and the ids in the msg model,
 * so a row can change its look without the list being loaded again. The press is left to the
 * parent, which gets the whole message.
 */
import { useModel } from 'app/state/model';
import { minuteOf } from 'framework/core/day';
import { hasId } from 'framework/core/ids';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import type { StationLetter } from './messageService';
import { msg } from './msg';

interface MessageRowProps {
  message: StationLetter;
  /**
   * Receives the message as it was loaded: its isRead may still be false although the row is
   * already drawn as read.
   */
  onPress: (message: StationLetter) => void;
}

export function MessageRow({ message, onPress }: MessageRowProps) {
  const { id, title, content, businessType, createdAt } = message;
  // The loaded object isn't changed when the user reads the message; its id goes into read
  // instead. A message loaded with isRead false and id 7 is therefore drawn as read as soon as
  // read contains 7.
  const isRead = useModel(msg, ({ read }) => message.isRead || hasId(read, id));
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={`${isRead ? '' : '未读，'}${title ?? ''}`}
      onPress={() => onPress(message)}
    >
      <View style={[styles.mark, isRead && styles.readMark]}>
        <Text style={[styles.markText, isRead && styles.readMarkText]} numberOfLines={1}>
          {businessType}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, isRead && styles.read]} numberOfLines={1}>
          {title}
        </Text>
        <Text style={[styles.content, isRead && styles.read]} numberOfLines={2}>
          {content}
        </Text>
        <Text style={styles.time}>{minuteOf(createdAt)}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The read variants hold only what differs and stand last in the style arrays, where later entries
 * win.
 */
const styles = createStyles({
  row: {
    minHeight: 106,
    flexDirection: 'row',
    gap: 12,
    padding: theme.padding,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  pressed: { backgroundColor: theme.fill_field },
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.fill_gold,
  },
  readMark: { backgroundColor: '#f5f5f5' },
  markText: { fontSize: 12, fontWeight: '600', color: theme.brown },
  readMarkText: { fontWeight: '400', color: theme.gray },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: theme.dark },
  content: { fontSize: 14, lineHeight: 20, color: theme.darkgray },
  read: { fontWeight: '400', color: theme.gray },
  time: { marginTop: 'auto', fontSize: 12, lineHeight: 16, color: theme.gray },
});
