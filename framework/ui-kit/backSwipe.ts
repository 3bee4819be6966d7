import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** So near the screen's left edge begins the swipe that leads a step back. */
export const EDGE = 24;

/** For what lies in a screen and over its content: meanwhile a phone's swipe doesn't take the screen away. */
export function useNoBackSwipe(isOpen: boolean) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!isOpen) return;
    navigation?.setOptions({ gestureResponseDistance: 0 });
    return () => navigation?.setOptions({ gestureResponseDistance: EDGE });
  }, [isOpen, navigation]);
}
