import { type Ref, useEffect, useState } from 'react';
import { TextInput as PlainTextInput, type TextInputProps } from 'react-native';
import { selectOnFocus } from './selectOnFocus';

export type TextInput = PlainTextInput;

/**
 * The text input under all fields. What was typed stands until the owner has answered: in a portal that is a step later,
 * and the old text in between would move the caret, lose keys and end what an input method composes.
 */
export function TextInput({
  value = '',
  onChangeText,
  ...props
}: TextInputProps & { ref?: Ref<PlainTextInput> }) {
  const [typed, setTyped] = useState<string>();
  useEffect(() => setTyped((now) => (now === typed ? undefined : now)), [typed]);
  return (
    <PlainTextInput
      {...selectOnFocus(props)}
      value={typed ?? value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(text);
      }}
    />
  );
}
