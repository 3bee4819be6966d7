import { useLayoutEffect, useRef, useState } from 'react';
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
  if (visible ? !isPresent : place === 'there') setPlace('moving');

  // A busy phone would leave it waiting outside of the screen.
  useLayoutEffect(() => {
    if (!isPresent) return;
    const move = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: MOVE_MS,
      // Without movement it stands at the end at once, and still outlasts the second tap of a double tap.
      easing: still ? Easing.step0 : Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => {
      if (!finished) return;
      setPlace(visible ? 'there' : 'away');
      if (!visible) onGone?.();
    });
    return () => move.stop();
  }, [visible, isPresent]);

  return { progress, isPresent, isThere: place === 'there' };
}
