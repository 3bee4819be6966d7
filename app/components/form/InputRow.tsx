/*
 * Binds a one-line text field to a form through `useTextField` and lays it out between its label
 * and an optional unit. The hook supplies the field's props, the ref of the whole row and the
 * error shown beneath it.
 */
import { FieldError } from 'framework/ui-kit/FieldError';
import { type FieldProps, useTextField } from 'framework/ui-kit/Form';
import { TextField, type TextFieldProps } from 'framework/ui-kit/InputItem';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { isAmount } from 'framework/ui-kit/typedNumber';
import { Text, View } from 'react-native';
import { isRequired, starred } from './starred';

interface InputRowProps extends Omit<TextFieldProps, 'onBlur' | 'style' | 'ref'> {
  label: string;
  fieldProps?: FieldProps;
  /** Stands after the input. */
  unit?: string;
  onBlur?: () => void;
}

/** A form row with its label at the left and its text at the right. */
export function InputRow({ label, fieldProps, unit, onBlur, ...input }: InputRowProps) {
  // `onBlur` goes through the hook instead of straight to the field. Below, `bound` is spread
  // after `input`, so the form's props win over the caller's, while `selectTextOnFocus` comes
  // before both and can be overridden.
  const { bound, row, error } = useTextField(fieldProps, input, onBlur);
  return (
    <View ref={row}>
      <View style={styles.row}>
        <Text style={styles.label}>{starred(label, isRequired(fieldProps))}</Text>
        <TextField
          accessibilityLabel={label}
          selectTextOnFocus={isAmount(input.type)}
          {...input}
          {...bound}
          style={styles.input}
        />
        {!!unit && <Text style={styles.label}>{unit}</Text>}
      </View>
      <FieldError>{error}</FieldError>
    </View>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: theme.padding,
  },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', textAlign: 'right' },
});
