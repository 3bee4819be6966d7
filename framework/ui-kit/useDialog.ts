import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from 'react';
import { BackHandler, type View } from 'react-native';
import { useDialogKeys } from './dialogKeys';

/** Whether the screen around is the one that shows. What belongs to no screen always may. */
export function useOnTop(): boolean {
  const navigation = useContext(NavigationContext);
  const follow = useCallback(
    (changed: () => void) => {
      const stops = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}

/**
 * For whatever opens over a screen: while it is open, the back button and Escape ask it to close, and the focus stays
 * in it. Yields the ref for its outermost view.
 */
export function useDialog(open: boolean, onClose?: () => void) {
  const layer = useRef<View>(null);
  const close = useRef(onClose);
  close.current = onClose;
  const isOpen = useOnTop() && open;

  useDialogKeys(layer, isOpen, () => close.current?.());
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      close.current?.();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
  return layer;
}
