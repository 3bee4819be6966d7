import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { placeCaret } from './placeCaret';
import { TextInput } from './TextInput';
import { Toast } from './Toast';
import { type NumberField, shortest, typeNumber } from './typedNumber';
import { useKeys } from './useKeys';

export interface NumberRules extends Pick<NumberField, 'decimals' | 'notNumber'> {
  /** What else keeps a number from being typed. */
  problemOf?: (number: string) => string | undefined;
}

interface NumberInputProps extends Omit<TextInputProps, 'ref'>, NumberField, NumberRules {
  ref?: RefObject<TextInput | null>;
}

const correcting = /^(Backspace|Delete|Home|End|Arrow.*)$/;

/** Shows a number as it is typed, and tells of its shortest form; a key that is no part of it is refused aloud. */
export function NumberInput({
  ref,
  type,
  maxLength,
  decimals,
  notNumber,
  problemOf,
  value = '',
  onChangeText,
  onKeyPress,
  onBlur,
  ...props
}: NumberInputProps) {
  const own = useRef<TextInput>(null);
  const field = ref ?? own;
  /** As it was typed, for as long as the owner has the number that was told. */
  const [typed, setTyped] = useState<{ text: string; number: string }>();
  const text = typed?.number === value ? typed.text : value;
  const isAstray = useRef(false);
  const correct = () => {
    isAstray.current = false;
  };
  const isTapped = useRef(false);
  const tap = () => {
    isTapped.current = true;
    correct();
  };

  const take = (old: string, next: string) => {
    const { text: taken, ...refused } = typeNumber(
      old,
      next,
      { type, maxLength, decimals, notNumber },
      isAstray.current,
    );
    const problem = taken === undefined ? refused.problem : problemOf?.(shortest(taken, type));
    isAstray.current = taken === undefined && (refused.isAstray || isAstray.current);
    if (problem === undefined) return taken;
    Toast.info(problem);
    return undefined;
  };
  const composing = useKeys(field, take);

  return (
    <TextInput
      {...props}
      ref={field}
      value={composing ?? text}
      onChangeText={(next) => {
        const taken = take(text, next);
        if (taken === undefined) return;
        const number = shortest(taken, type);
        setTyped({ text: taken, number });
        onChangeText?.(number);
      }}
      onKeyPress={(event) => {
        if (correcting.test(event.nativeEvent.key)) correct();
        onKeyPress?.(event);
      }}
      onSelectionChange={({ nativeEvent: { selection } }) => {
        if (selection.start !== selection.end) correct();
        // A finger beside a number at the right edge doesn't mean the place before it.
        const isBefore = isTapped.current && selection.end === 0;
        isTapped.current = false;
        if (isBefore && StyleSheet.flatten(props.style)?.textAlign === 'right')
          placeCaret(field.current, text.length);
      }}
      onPressIn={tap}
      onPointerDown={tap}
      onBlur={(event) => {
        correct();
        setTyped(undefined);
        onBlur?.(event);
      }}
    />
  );
}
