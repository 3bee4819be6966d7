import { type RefObject, useLayoutEffect } from 'react';
import { Keyboard, type View } from 'react-native';

/**
 * Phones lead the screen reader into a dialog themselves, and have no Escape and Tab. A keyboard that is up would stay
 * over what opens.
 */
export function useDialogKeys(_layer: RefObject<View | null>, isOpen: boolean, _onEscape: () => void) {
  useLayoutEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);
}
