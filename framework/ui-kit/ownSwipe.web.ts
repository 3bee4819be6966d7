import type { View } from 'react-native';

/**
 * The ref of a view that is swiped sideways. A browser would take a quick swipe for one that scrolls, and the tap after it
 * for the end of that: it would press nothing.
 */
export function ownSwipe(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  let start: Touch | undefined;
  element?.addEventListener(
    'touchstart',
    ({ touches }) => {
      start = touches[0];
    },
    { passive: true },
  );
  element?.addEventListener(
    'touchmove',
    (event) => {
      const [now] = event.touches;
      if (!start || !now || !event.cancelable) return;
      const isSideways = Math.abs(now.clientX - start.clientX) > Math.abs(now.clientY - start.clientY);
      if (isSideways) event.preventDefault();
    },
    { passive: false },
  );
}
