import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

const reachable = 'input, textarea, select, button, a[href], [tabindex]:not([tabindex="-1"])';

/** Leads the focus into an open dialog and back, keeps Tab inside and lets Escape close it. */
export function useDialogKeys(layer: RefObject<View | null>, open: boolean, onEscape: () => void) {
  const leave = useRef(onEscape);
  leave.current = onEscape;

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!open || !element) return;
    const before = document.activeElement as HTMLElement | null;
    element.tabIndex = -1;
    element.style.outline = 'none';
    if (!element.contains(before)) element.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape') {
        event.stopPropagation();
        leave.current();
      }
      if (event.key === 'Tab') keepInside(element, event);
    };
    element.addEventListener('keydown', onKeyDown);
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      // A text field would open the keyboard again, or the very picker that was closed.
      if (element.contains(document.activeElement) && !before?.matches('input, textarea'))
        before?.focus({ preventScroll: true });
    };
  }, [layer, open]);
}

function keepInside(element: HTMLElement, event: KeyboardEvent) {
  const all = [...element.querySelectorAll<HTMLElement>(reachable)].filter((item) => item.offsetParent);
  const [first, last] = event.shiftKey ? [all.at(-1), all[0]] : [all[0], all.at(-1)];
  if (document.activeElement !== last && document.activeElement !== element) return;
  event.preventDefault();
  first?.focus();
}
