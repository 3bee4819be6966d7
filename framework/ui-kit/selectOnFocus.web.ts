import type { TextInputProps } from 'react-native';

/** The tap that brings the focus places the caret after it. */
function select(field: HTMLInputElement) {
  const selectAll = () => field.selectionStart === field.selectionEnd && field.select();
  if (field.matches(':active')) field.addEventListener('click', selectAll, { once: true });
  else selectAll();
}

/** React Native's own selects by a timer: a busy browser runs it late, and the second key writes over the first. */
export const selectOnFocus = ({ selectTextOnFocus, onFocus, ...props }: TextInputProps): TextInputProps => ({
  ...props,
  onFocus(event) {
    onFocus?.(event);
    if (selectTextOnFocus) select(event.target as unknown as HTMLInputElement);
  },
});
