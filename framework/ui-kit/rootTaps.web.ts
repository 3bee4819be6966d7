import { isStray, remember } from './secondTap';

/** Drops the taps that were not meant for what they hit. */
window.addEventListener(
  'click',
  (event) => {
    const { target, clientX: x, clientY: y, timeStamp: at, pointerType, detail } = event as PointerEvent;
    const hit = target as Element;
    const tap = { target: hit.closest('[tabindex]') ?? hit, x, y, at };
    // A mouse says itself which click is a second one.
    const isFirst = pointerType === 'mouse' && detail < 2;
    if (!isFirst && isStray(tap)) event.stopPropagation();
    else remember(tap);
  },
  true,
);
