import type { RefObject } from 'react';
import type { ScrollView, ViewStyle } from 'react-native';

export interface WheelHandlers {
  /** The user has taken hold of the wheel. */
  onGrab: () => void;
  /** Turn on by a number of rows. */
  onStep: (rows: number) => void;
  /** Let go, and rolling on to about this offset. */
  onRelease: (offset: number) => void;
}

/** Phones turn and snap the scroll view by themselves. */
export const useWheelInput = (_scroller: RefObject<ScrollView | null>, _handlers: WheelHandlers) => {};

export const snapping: ViewStyle = {};
