import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Hears the mouse wheel, and the pinch of a touch pad, in place of the page. */
export function useWheel(
  view: RefObject<View | null>,
  onTurn: (distance: number, pageX: number, pageY: number) => void,
) {
  const latest = useRef(onTurn);
  latest.current = onTurn;
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const turn = (event: WheelEvent) => {
      event.preventDefault();
      latest.current(event.deltaY * (event.ctrlKey ? 6 : 1), event.clientX, event.clientY);
    };
    element?.addEventListener('wheel', turn, { passive: false });
    return () => element?.removeEventListener('wheel', turn);
  }, []);
}
