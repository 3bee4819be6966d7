/*
 * Turns touches and wheel turns on a picture into calls to a pager and a zoom. When a touch
 * begins, the picture's size decides whether one finger turns pages or moves the picture. Each
 * move is compared with the touch before it, and a release settles the pager before it is checked
 * for a tap. Both helpers are read through a ref, because the responder is built once and would
 * otherwise keep those of the first render.
 */
import { type RefObject, useMemo, useRef } from 'react';
import { type GestureResponderEvent, PanResponder, type View } from 'react-native';
import type { usePager } from './usePager';
import { useWheel } from './useWheel';
import type { Point, useZoom } from './useZoom';

const DOUBLE_TAP_MS = 300;
const STILL = 8;

interface Touch extends Point {
  /** Between two fingers; 0 with one. */
  spread: number;
}

/**
 * Fingers at (0, 0) and (6, 8) give the point (3, 4) and a spread of 10. Without listed touches
 * the event's own position is used.
 */
function touchOf({ nativeEvent }: GestureResponderEvent): Touch {
  const [a = nativeEvent, b] = nativeEvent.touches;
  if (!b) return { x: a.pageX, y: a.pageY, spread: 0 };
  return {
    x: (a.pageX + b.pageX) / 2,
    y: (a.pageY + b.pageY) / 2,
    spread: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY),
  };
}

/** Two fingers, a double tap and the wheel enlarge; one finger moves a large picture and turns past a small one. */
export function usePictureGestures(
  view: RefObject<View | null>,
  pager: ReturnType<typeof usePager>,
  zoom: ReturnType<typeof useZoom>,
) {
  const latest = useRef({ pager, zoom });
  latest.current = { pager, zoom };

  // The measuring answers through a callback, so `act` gets its point from there. For a view 300
  // wide at x 20, pageX 200 becomes 200 - 20 - 150 = 30.
  const around = (pageX: number, pageY: number, act: (point: Point) => void) =>
    view.current?.measureInWindow((x, y, width, height) =>
      act({ x: pageX - x - width / 2, y: pageY - y - height / 2 }),
    );

  // The exponent lets opposite turns cancel out: -400 enlarges about 2.72 times, and 400 shrinks
  // by the same factor.
  useWheel(view, (distance, pageX, pageY) =>
    around(pageX, pageY, (point) => latest.current.zoom.zoom(Math.exp(-distance / 400), point)),
  );

  return useMemo(() => {
    let last: Touch = { x: 0, y: 0, spread: 0 };
    let turning = false;
    let tapped = Number.NEGATIVE_INFINITY;

    // Clearing `turning` makes a later call do nothing, so a release after a change of fingers
    // can't turn a second page.
    const settle = (speed: number) => {
      const { pager } = latest.current;
      if (turning) pager.show(pager.target(speed));
      turning = false;
    };

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant(event) {
        last = touchOf(event);
        turning = !latest.current.zoom.isLarge();
        if (turning) latest.current.pager.hold();
      },
      onPanResponderMove(event, { dx }) {
        const { pager, zoom } = latest.current;
        const touch = touchOf(event);
        const before = last;
        last = touch;
        // A finger came or went: the next move starts from here.
        if (!touch.spread !== !before.spread) {
          settle(0);
          return;
        }
        if (touch.spread) {
          const factor = touch.spread / before.spread;
          around(touch.x, touch.y, (point) => zoom.zoom(factor, point));
        }
        // The pager adds the whole way since the touch began to the place it held; the zoom adds
        // only the step since the last touch.
        if (turning) pager.drag(dx);
        else zoom.move(touch.x - before.x, touch.y - before.y);
      },
      onPanResponderRelease(_event, { dx, dy, vx, numberActiveTouches }) {
        settle(vx);
        if (Math.hypot(dx, dy) > STILL || numberActiveTouches > 1 || last.spread) return;
        const now = Date.now();
        const twice = now - tapped < DOUBLE_TAP_MS;
        // Forgetting the time after a double tap makes a third quick tap the first of a new pair.
        tapped = twice ? Number.NEGATIVE_INFINITY : now;
        if (twice) around(last.x, last.y, latest.current.zoom.toggle);
      },
      onPanResponderTerminate: () => settle(0),
    }).panHandlers;
  }, []);
}
