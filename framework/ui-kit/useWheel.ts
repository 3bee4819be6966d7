import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no mouse wheel. */
export const useWheel = (
  _view: RefObject<View | null>,
  _onTurn: (distance: number, pageX: number, pageY: number) => void,
) => {};
