/*
 * Does it through the DOM input's own method, hence the cast.
 */
import type { TextInput } from 'react-native';

export const placeCaret = (field: TextInput | null, place: number) =>
  (field as unknown as HTMLInputElement | null)?.setSelectionRange(place, place);
