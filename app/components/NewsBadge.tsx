import { Badge } from 'framework/ui-kit/Badge';
import { PushEventEmitter } from 'host/push';
import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import { useForeground } from './page/useForeground';

interface NewsBadgeProps {
  count: number;
  /** Asks for the count: at first, with each push and on return to the app. */
  onNews: () => void;
  /** Where it stands on what it belongs to. */
  style: Pick<ViewStyle, 'left' | 'top'>;
}

/** A count that changes while the user does something else. */
export function NewsBadge({ count, onNews, style }: NewsBadgeProps) {
  useForeground(onNews);
  useEffect(() => {
    onNews();
    return PushEventEmitter.notification(onNews);
  }, []);
  return <Badge text={Math.min(count, 99)} style={[{ position: 'absolute' }, style]} />;
}
