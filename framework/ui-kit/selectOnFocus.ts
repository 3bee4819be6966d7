import type { TextInputProps } from 'react-native';

/** Phones select by themselves. */
export const selectOnFocus = (props: TextInputProps) => props;
