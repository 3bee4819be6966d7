import { type RefObject, useLayoutEffect } from 'react';
import { Keyboard, type View } from 'react-native';

/**
 * Phones lead the screen reader into a dialog themselves, and have no Escape and Tab. A keyboard that is up would stay
 * over what opens, and one that was opened there in the way of the page until the dialog has gone.
 */
export function useDialogKeys(_layer: RefObject<View | null>, isOpen: boolean, _onEscape: () => void) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    Keyboard.dismiss();
    return Keyboard.dismiss;
  }, [isOpen]);
}
