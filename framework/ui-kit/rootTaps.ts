import type { GestureResponderEvent, ViewProps } from 'react-native';
import { isStray, remember, type Tap } from './secondTap';

/** A finger that has moved so far was dragging. */
const DRAG = 10;

let down: Tap | undefined;

const tapOf = ({ target, nativeEvent }: GestureResponderEvent): Tap => ({
  target: target as unknown as Element,
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
  at: nativeEvent.timestamp,
});

/** For the app's root view: drops the taps that were not meant for what they hit. */
export const rootTaps: ViewProps = {
  onStartShouldSetResponderCapture(event) {
    const tap = tapOf(event);
    const isDropped = isStray(tap);
    down = isDropped ? undefined : tap;
    return isDropped;
  },
  onTouchEnd(event) {
    const { x, y } = tapOf(event);
    if (down && Math.hypot(x - down.x, y - down.y) < DRAG) remember(down);
  },
};
