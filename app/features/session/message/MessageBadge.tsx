import { useForeground } from 'app/components/page/useForeground';
import { dispatch, useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { PushEventEmitter } from 'host/push';
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { msg } from './msg';

const refresh = () => {
  dispatch(msg.getUnread());
};

/** The count of unread messages on the tab's icon. It is asked for anew with each push and on return to the app. */
export function MessageBadge() {
  const unread = useModel(msg, (state) => state.unread);
  useForeground(refresh);
  useEffect(() => {
    refresh();
    return PushEventEmitter.notification(refresh);
  }, []);

  if (!unread) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.text}>{Math.min(unread, 99)}</Text>
    </View>
  );
}

const styles = createStyles({
  badge: {
    position: 'absolute',
    left: 13,
    top: -5,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '#FAAD14',
  },
  text: { fontSize: 10, lineHeight: 12, color: theme.color_text_on_primary },
});
