import { useRef } from 'react';
import { Animated } from 'react-native';

/** A place measured from the middle of the picture's box. */
export interface Point {
  x: number;
  y: number;
}

const LARGEST = 5;
const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** Enlarges a box around a point and moves it, never past its own edges. */
export function useZoom(width: number, height: number) {
  const drawn = useRef({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }).current;
  const now = useRef({ scale: 1, x: 0, y: 0 }).current;

  const place = (scale: number, x: number, y: number, smooth = false) => {
    const reach = (side: number) => ((scale - 1) * side) / 2;
    now.scale = scale;
    now.x = clamp(x, -reach(width), reach(width));
    now.y = clamp(y, -reach(height), reach(height));
    for (const name of ['scale', 'x', 'y'] as const) {
      const toValue = now[name];
      if (smooth) Animated.timing(drawn[name], { toValue, duration: 220, useNativeDriver: false }).start();
      else drawn[name].setValue(toValue);
    }
  };
  const zoom = (factor: number, { x, y }: Point, smooth = false) => {
    const scale = clamp(now.scale * factor, 1, LARGEST);
    const ratio = scale / now.scale;
    place(scale, x - (x - now.x) * ratio, y - (y - now.y) * ratio, smooth);
  };

  return {
    transform: [{ translateX: drawn.x }, { translateY: drawn.y }, { scale: drawn.scale }],
    isLarge: () => now.scale > 1.01,
    /** Makes the picture so many times larger; what lies under the point stays there. */
    zoom,
    move: (x: number, y: number) => place(now.scale, now.x + x, now.y + y),
    toggle: (point: Point) => zoom(now.scale > 1.01 ? 0 : 2.5, point, true),
    reset: () => place(1, 0, 0),
  };
}
