import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** What becomes of a change: the text that stands then, or nothing when the field stays as it was. */
export type Take = (old: string, typed: string) => string | undefined;

/** Phones tell of a change when it has been made, and put back by themselves what was not taken. */
export const useKeys = (_field: RefObject<TextInput | null>, _take?: Take): string | undefined => undefined;
