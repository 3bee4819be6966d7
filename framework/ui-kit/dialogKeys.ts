import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones lead the screen reader into a dialog themselves, and have no Escape and Tab. */
export const useDialogKeys = (_layer: RefObject<View | null>, _open: boolean, _onEscape: () => void) => {};
