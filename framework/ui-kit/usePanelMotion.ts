import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

const MOVE_MS = 240;

/**
 * How a panel comes and goes. On its way it takes no touches: what moves under a finger isn't what was meant.
 * `onGone` runs when it has left the screen.
 */
export function usePanelMotion(visible: boolean, onGone?: () => void) {
  const still = useReducedMotion();
  const progress = useRef(new Animated.Value(0)).current;
  const [place, setPlace] = useState<'away' | 'moving' | 'there'>(visible ? 'moving' : 'away');
  const isPresent = place !== 'away';
  if (visible && !isPresent) setPlace('moving');

  useEffect(() => {
    if (!isPresent) return;
    const move = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: still ? 0 : MOVE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => {
      if (!finished) return;
      setPlace(visible ? 'there' : 'away');
      if (!visible) onGone?.();
    });
    return () => move.stop();
  }, [visible, isPresent]);

  return { progress, isPresent, isThere: visible && place === 'there' };
}
