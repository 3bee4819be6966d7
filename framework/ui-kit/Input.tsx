import { type Ref, useEffect, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

interface InputProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/**
 * The text input under all fields. What was typed stands until the owner has answered: in a portal that is a step later,
 * and the old text in between would move the caret, lose keys and end what an input method composes.
 */
export function Input({ value = '', onChangeText, ...props }: InputProps) {
  const [typed, setTyped] = useState<string>();
  useEffect(() => setTyped((now) => (now === typed ? undefined : now)), [typed]);
  return (
    <TextInput
      {...props}
      value={typed ?? value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(text);
      }}
    />
  );
}
