/*
 * Draws a text input, either bare or in a box with an error line, and picks the plain or the
 * number input by `type`. The boxed one gets its value, handlers and error from `useTextField` and
 * spreads them over the caller's props, so the bound handlers win; the caller's `onChangeText` and
 * `onFocus` are still called from inside them.
 */
import type { RefObject } from 'react';
import { type StyleProp, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { FieldError } from './FieldError';
import { type FieldProps, useTextField } from './Form';
import { IconButton } from './IconButton';
import { NumberInput, type NumberRules } from './NumberInput';
import { createStyles } from './styles';
import { TextInput } from './TextInput';
import { theme } from './theme';
import { type NumberType, numberKeyboards } from './typedNumber';

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'keyboardType'>, NumberRules {
  type?: 'text' | 'password' | NumberType;
  ref?: RefObject<TextInput | null>;
  style?: StyleProp<TextStyle>;
}

/** The bare text input, without a form. */
export function TextField({
  type = 'text',
  style,
  decimals,
  notNumber,
  problemOf,
  ...props
}: TextFieldProps) {
  // Defaults stand before `props`, so a caller can replace each of them, even with an explicit
  // undefined. `style` comes last because it is merged, not replaced.
  const input: TextInputProps & Pick<TextFieldProps, 'ref'> = {
    autoCapitalize: 'none',
    // Most forms are about a customer: the user's own address and number would be wrong there.
    autoComplete: 'off',
    returnKeyType: 'next',
    placeholderTextColor: theme.input_color_placeholder,
    underlineColorAndroid: 'transparent',
    ...props,
    style: [styles.text, style],
  };
  // The number rules were taken out of `props` above, so they have no effect on these two types
  // and don't reach the input.
  if (type === 'text' || type === 'password')
    return <TextInput secureTextEntry={type === 'password'} {...input} />;
  const rules = { type, decimals, notNumber, problemOf };
  return <NumberInput keyboardType={numberKeyboards[type]} {...input} {...rules} />;
}

interface InputItemProps extends Omit<TextFieldProps, 'onBlur' | 'style' | 'ref'> {
  fieldProps?: FieldProps;
  /** A button that empties the input. */
  clear?: boolean;
  /**
   * Gets the text instead of the event, and only if the field was focused or typed in since the
   * last call. A check of the form can trigger it before the blur does, and the blur then stays
   * silent.
   */
  onBlur?: (value: string) => void;
  /** Of the box around the input. */
  style?: StyleProp<ViewStyle>;
}

/** A text input in a box, bound to the form around it. */
export function InputItem({ fieldProps, clear, onBlur, style, ...props }: InputItemProps) {
  // `props` still holds `type`, which `useTextField` reads to mark password and amount fields.
  // `row` goes on the outermost view, so scrolling to a failed field aims at box and error
  // together.
  const { bound, row, error } = useTextField(fieldProps, props, onBlur);
  return (
    <View ref={row}>
      <View style={[styles.box, style]}>
        <TextField accessibilityLabel={props.placeholder} {...props} {...bound} style={styles.input} />
        {clear && !!bound.value && props.editable !== false && (
          <IconButton
            icon="antcloseCircle"
            label="清空"
            size={14}
            color={theme.lightgray}
            onPress={() => {
              // Takes the same path as typing: the form stores the empty text, the caller's
              // `onChangeText` hears of it, and the field counts as touched for `onBlur`.
              bound.onChangeText('');
              bound.ref.current?.focus();
            }}
            style={styles.clear}
          />
        )}
      </View>
      <FieldError>{error}</FieldError>
    </View>
  );
}

/**
 * The negative margin on `clear` takes 16 off the height its button claims in the row, so the
 * large press area doesn't stretch the box.
 */
const styles = createStyles({
  text: { fontSize: 16, color: theme.color_text_base, padding: 0 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
    backgroundColor: theme.fill_field,
  },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', fontSize: 14, paddingHorizontal: 12 },
  clear: { marginVertical: -8 },
});
