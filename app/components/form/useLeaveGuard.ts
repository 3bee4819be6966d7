import { useNavigation } from '@react-navigation/native';
import { router } from 'app/router/router';
import { isDeepEqual } from 'framework/core/isDeepEqual';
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

/**
 * Whatever holds something filled in that would be lost says so here. The user is asked before he steps back from its
 * screen, and a lost login keeps it.
 */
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
      // Of several the first asks for all.
      if (event.defaultPrevented || !router.isStepBack() || !latest.current()) return;
      event.preventDefault();
      const { title, leave, stay } = words[stage];
      // A slow phone tells of one swipe twice.
      close();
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

/** The same for what begins with something: it counts once it has changed. */
export function useHeldGuard(held: unknown, isSaving = false) {
  const first = useRef(held);
  useLeaveGuard(() => !isSaving && !isDeepEqual(first.current, held));
}
