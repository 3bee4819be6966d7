import { useNavigation } from '@react-navigation/native';
import { router } from 'app/router/router';
import { Modal } from 'framework/ui-kit/Modal';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef } from 'react';

/** Asks before the user steps back from a screen on which something is filled in that would be lost. */
export function useLeaveGuard(isFilled: () => boolean) {
  const navigation = useNavigation();
  const latest = useRef(isFilled);
  latest.current = isFilled;
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!router.isStepBack() || !latest.current()) return;
        event.preventDefault();
        Modal.alert('离开后填写的内容将会丢失', '', [
          { text: '放弃填写', style: { color: theme.red }, onPress: () => router.pop() },
          { text: '继续填写', style: 'cancel' },
        ]);
      }),
    [navigation],
  );
}
