import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

const reachable = 'input, textarea, select, button, a[href], [tabindex]:not([tabindex="-1"])';

/** The open dialogs; the last one lies on top. */
const open: HTMLElement[] = [];

/** Leads the focus into an open dialog and back, keeps Tab inside and lets Escape close it. */
export function useDialogKeys(layer: RefObject<View | null>, isOpen: boolean, onEscape: () => void) {
  const leave = useRef(onEscape);
  leave.current = onEscape;

  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    const before = document.activeElement as HTMLElement | null;
    element.tabIndex = -1;
    element.style.outline = 'none';
    if (!element.contains(before)) element.focus({ preventScroll: true });

    open.push(element);

    const onKeyDown = (event: KeyboardEvent) => {
      if (open.at(-1) !== element) return;
      if (event.key === 'Escape') leave.current();
      if (event.key === 'Tab') keepInside(element, event);
    };
    // What had the focus may have gone from the dialog since: the keys are heard wherever they are sent.
    // Text fields keep their keys to themselves, so they are caught on the way down.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      open.splice(open.indexOf(element), 1);
      const now = document.activeElement;
      // A text field would open the keyboard again, or the very picker that was closed.
      const isFree = now === document.body || element.contains(now);
      if (isFree && !before?.matches('input, textarea')) before?.focus({ preventScroll: true });
    };
  }, [layer, isOpen]);
}

function keepInside(element: HTMLElement, event: KeyboardEvent) {
  const all = [...element.querySelectorAll<HTMLElement>(reachable)].filter((item) => item.offsetParent);
  const [first, last] = event.shiftKey ? [all.at(-1), all[0]] : [all[0], all.at(-1)];
  const now = document.activeElement;
  if (now !== last && now !== element && element.contains(now)) return;
  event.preventDefault();
  first?.focus();
}
