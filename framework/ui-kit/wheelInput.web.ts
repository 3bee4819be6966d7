/*
 * Turns a scroll view's element by mouse and keys and reports to the handlers, which are read
 * through a ref so that the listeners needn't be attached again. A drag starts on the element, is
 * followed on the window and moves the scroll position itself; wheel notches and keys only ask for
 * steps. Snapping is off during a drag and comes back some time after it.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView, ViewStyle } from 'react-native';
import { dropClick } from './dropClick';
import type { WheelHandlers } from './wheelInput';

/** Mouse wheels report a notch as a jump of at least this much, touch pads many small moves. */
const NOTCH = 50;
const DRAG_START = 4;
/** How far a released wheel rolls on, in milliseconds of its speed. */
const ROLL_MS = 180;
const SNAP_AGAIN_MS = 500;

/**
 * Home and End pass on infinite steps, so whoever receives `onStep` has to stop at the first or
 * last row.
 */
const steps: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** Each row is a place where the browser's own scrolling comes to rest. */
export const snapping = { scrollSnapAlign: 'center' } as ViewStyle;

/** Turns a wheel by mouse drag, mouse wheel and keys; touches scroll it by themselves. */
export function useWheelInput(scroller: RefObject<ScrollView | null>, handlers: WheelHandlers) {
  const latest = useRef(handlers);
  latest.current = handlers;

  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return;
    // Mandatory snapping would pull each scroll position set by a drag back to a row.
    const snap = (on: boolean) => {
      element.style.scrollSnapType = on ? 'y mandatory' : 'none';
    };
    snap(true);
    element.style.cursor = 'grab';

    let snapTimer = 0;
    let drag: { from: number; top: number; y: number; at: number; speed: number; moved: boolean } | undefined;

    const onDown = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return;
      const y = event.clientY;
      drag = { from: y, top: element.scrollTop, y, at: event.timeStamp, speed: 0, moved: false };
    };
    const onMove = (event: PointerEvent) => {
      if (!drag) return;
      if (!drag.moved) {
        // Until the mouse has gone 4 pixels the press stays a plain click, and no handler hears of
        // it.
        if (Math.abs(event.clientY - drag.from) < DRAG_START) return;
        drag.moved = true;
        clearTimeout(snapTimer);
        snap(false);
        latest.current.onGrab();
      }
      // Two events may carry the same time; at least 1 ms keeps the division finite.
      const passed = Math.max(event.timeStamp - drag.at, 1);
      // Pixels per millisecond, smoothed so that one uneven event doesn't decide the roll. Two
      // moves of 10 pixels up in 10 ms each give 0.6, then 0.6 + 0.24 = 0.84.
      drag.speed = 0.6 * ((drag.y - event.clientY) / passed) + 0.4 * drag.speed;
      drag.y = event.clientY;
      drag.at = event.timeStamp;
      // Counted from the start of the drag, so rounding doesn't add up: top 200, pressed at 300
      // and now at 260 gives 240.
      element.scrollTop = drag.top + drag.from - event.clientY;
    };
    const onUp = (event: PointerEvent) => {
      if (!drag) return;
      const { moved, at, speed } = drag;
      drag = undefined;
      if (!moved) return;
      dropClick();
      // A mouse that rested for 60 ms before the release doesn't roll on. Otherwise a speed of 0.5
      // adds 90 pixels.
      const roll = event.timeStamp - at < 60 ? speed * ROLL_MS : 0;
      latest.current.onRelease(element.scrollTop + roll);
      // The wait leaves time for scrolling that `onRelease` may start. A new drag clears the
      // timer, or snapping would return in the middle of it.
      snapTimer = window.setTimeout(snap, SNAP_AGAIN_MS, true);
    };
    const onWheel = (event: WheelEvent) => {
      // Small pixel moves are left to the browser's own scrolling; anything else becomes one row
      // per event, whatever its size.
      if (event.deltaMode === 0 && Math.abs(event.deltaY) < NOTCH) {
        latest.current.onGrab();
        return;
      }
      event.preventDefault();
      latest.current.onStep(Math.sign(event.deltaY));
    };
    const onKey = (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      latest.current.onStep(step);
    };

    element.addEventListener('pointerdown', onDown);
    // On the window, so that a drag goes on and ends outside of the element too.
    window.addEventListener('pointermove', onMove);
    window.addEventListener('pointerup', onUp);
    // In a passive listener `preventDefault` would have no effect, and the browser would scroll
    // besides the step.
    element.addEventListener('wheel', onWheel, { passive: false });
    element.addEventListener('keydown', onKey);
    return () => {
      clearTimeout(snapTimer);
      element.removeEventListener('pointerdown', onDown);
      window.removeEventListener('pointermove', onMove);
      window.removeEventListener('pointerup', onUp);
      element.removeEventListener('wheel', onWheel);
      element.removeEventListener('keydown', onKey);
    };
  }, [scroller]);
}
