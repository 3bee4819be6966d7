import { useNavigation } from '@react-navigation/native';
import { router } from 'app/router/router';
import { Modal } from 'framework/ui-kit/Modal';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef } from 'react';

const words = {
  filling: { title: '离开后填写的内容将会丢失', leave: '放弃填写', stay: '继续填写' },
  // It may still be refused.
  saving: { title: '正在提交，现在离开可能会丢失填写的内容', leave: '仍然离开', stay: '继续等待' },
};

const guards = new Set<() => boolean>();

/** Whether anything is filled in that would be lost, also beneath the screen that shows. */
export const isAnythingFilled = () => [...guards].some((isFilled) => isFilled());

/** Asks before the user steps back from a screen on which something is filled in that would be lost. */
export function useLeaveGuard(isFilled: () => boolean, stage: keyof typeof words = 'filling') {
  const navigation = useNavigation();
  const latest = useRef(isFilled);
  latest.current = isFilled;
  useEffect(() => {
    const guard = () => latest.current();
    guards.add(guard);
    return () => void guards.delete(guard);
  }, []);
  useEffect(() => {
    let close = () => {};
    const stop = navigation.addListener('beforeRemove', (event) => {
      if (!router.isStepBack() || !latest.current()) return;
      event.preventDefault();
      const { title, leave, stay } = words[stage];
      close = Modal.alert(title, '', [
        { text: leave, style: { color: theme.red }, onPress: () => router.pop() },
        { text: stay, style: 'cancel' },
      ]);
    });
    return () => {
      stop();
      // The save has led on meanwhile.
      close();
    };
  }, [navigation, stage]);
}
