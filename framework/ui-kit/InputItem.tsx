import { type Ref, useRef } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FieldError } from './FieldError';
import { type FieldProps, useTextField } from './Form';
import { IconButton } from './IconButton';
import { createStyles } from './styles';
import { Toast } from './Toast';
import { theme } from './theme';

const keyboards = {
  text: 'default',
  password: 'default',
  number: 'numeric',
  money: 'decimal-pad',
  phone: 'phone-pad',
} as const;

type InputType = keyof typeof keyboards;

export interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  type?: InputType;
  /** What was typed or pasted is no number, and was not taken; without it the user reads so. */
  onRefused?: () => void;
  ref?: Ref<TextInput>;
  style?: StyleProp<TextStyle>;
}

/** A number as it comes from a Chinese keyboard or out of another text: "１，９９９", "+86 138-0000-0001". */
const plainNumber = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/[\s,¥元\u200b-\u202e]/g, '')
    .replace(/^(?:\+86)?(1\d\d)-?(\d{4})-?(\d{4})$/, '$1$2$3');

/** Keyboards that offer digits and no other sign than the point. */
const digitsOnly = ['numeric', 'number-pad', 'decimal-pad'];

const hasOther = (text: string) => /[^\d.]/.test(text);
/** Of an older value that has such signs, they can be deleted one by one. */
const isShortened = (text: string, value = '') => hasOther(value) && text.length < value.length;

/** Keys that follow each other so soon are one number, in milliseconds. */
const PAUSE = 1000;

const refuse = () => Toast.info('只能输入数字');

/** The bare text input, without a form. */
export function TextField({
  type = 'text',
  style,
  onChangeText,
  onRefused = refuse,
  maxLength,
  ...props
}: TextFieldProps) {
  const { keyboardType = keyboards[type] } = props;
  const isNumber = keyboardType !== 'default';
  const refusedAt = useRef(-PAUSE);
  const take = (typed: string) => {
    const text = plainNumber(typed);
    const { length } = props.value ?? '';
    // Of "-5" and "1e5" one key is refused, and the others alone would be another number.
    const goesOn = text.length === length + 1 && performance.now() - refusedAt.current < PAUSE;
    // A keyboard of keys, or a text that is pasted, has signs that the phone's doesn't offer.
    if (
      digitsOnly.includes(keyboardType) &&
      (goesOn || (hasOther(text) && !isShortened(text, props.value)))
    ) {
      // What is pasted is refused as a whole.
      if (text.length <= length + 1) refusedAt.current = performance.now();
      return onRefused();
    }
    onChangeText?.(text.slice(0, maxLength));
  };
  return (
    <TextInput
      keyboardType={keyboardType}
      // A number is shortened once it is plain, or its last digits would make room for its blanks.
      maxLength={isNumber ? undefined : maxLength}
      onChangeText={isNumber ? take : onChangeText}
      secureTextEntry={type === 'password'}
      autoCapitalize="none"
      // Most forms are about a customer: the user's own address and number would be wrong there.
      autoComplete="off"
      returnKeyType="next"
      placeholderTextColor={theme.input_color_placeholder}
      underlineColorAndroid="transparent"
      {...props}
      style={[styles.text, style]}
    />
  );
}

interface InputItemProps extends Omit<TextFieldProps, 'onBlur' | 'style' | 'ref'> {
  fieldProps?: FieldProps;
  /** A button that empties the input. */
  clear?: boolean;
  onBlur?: (value: string) => void;
  /** Of the box around the input. */
  style?: StyleProp<ViewStyle>;
}

/** A text input in a box, bound to the form around it. */
export function InputItem({ fieldProps, clear, onBlur, style, ...props }: InputItemProps) {
  const { bound, row, error } = useTextField(fieldProps, props);
  return (
    <View ref={row}>
      <View style={[styles.box, style]}>
        <TextField
          accessibilityLabel={props.placeholder}
          {...props}
          {...bound}
          onBlur={() => onBlur?.(bound.value)}
          style={styles.input}
        />
        {clear && !!bound.value && props.editable !== false && (
          <IconButton
            icon="antcloseCircle"
            label="清空"
            size={14}
            color={theme.lightgray}
            onPress={() => {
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
