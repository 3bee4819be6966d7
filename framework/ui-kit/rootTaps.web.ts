import { isStray, remember, type Tap } from './secondTap';

function tapOf({ target, clientX: x, clientY: y, timeStamp: at }: MouseEvent): Tap {
  const hit = target as Element;
  return { target: hit.closest('[tabindex]') ?? hit, x, y, at };
}

/** Drops the taps that were not meant for what they hit. */
window.addEventListener(
  'click',
  (event) => {
    const { pointerType, detail } = event as PointerEvent;
    const tap = tapOf(event);
    // A mouse says itself which click is a second one.
    const isFirst = pointerType === 'mouse' && detail < 2;
    if (!isFirst && isStray(tap)) event.stopPropagation();
    else remember(tap);
  },
  true,
);

/** Nor do they take the focus from the field that has just opened. */
window.addEventListener(
  'mousedown',
  (event) => {
    if (event.detail > 1 && isStray(tapOf(event))) event.preventDefault();
  },
  true,
);
