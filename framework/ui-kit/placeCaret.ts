/*
 * Collapses the selection to one point; a null field is skipped.
 */
import type { TextInput } from 'react-native';

export const placeCaret = (field: TextInput | null, place: number) => field?.setSelection(place, place);
