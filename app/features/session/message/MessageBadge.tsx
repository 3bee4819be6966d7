import { useForeground } from 'app/components/page/useForeground';
import { dispatch, useModel } from 'app/state/model';
import { Badge } from 'framework/ui-kit/Badge';
import { createStyles } from 'framework/ui-kit/styles';
import { PushEventEmitter } from 'host/push';
import { useEffect } from 'react';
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

  return <Badge text={Math.min(unread, 99)} style={styles.onIcon} />;
}

const styles = createStyles({ onIcon: { position: 'absolute', left: 13, top: -5 } });
