/*
 * Binds a multi-line input to a field of the surrounding form and shows the field's error beneath
 * it. The form hook supplies the text, the change handler and both refs, so no text is kept here.
 */
import { FieldError } from 'framework/ui-kit/FieldError';
import { type FieldProps, useTextField } from 'framework/ui-kit/Form';
import { TextField } from 'framework/ui-kit/InputItem';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

interface TextAreaProps {
  fieldProps: FieldProps;
  placeholder: string;
  maxLength: number;
  /**
   * Covers the input and the count together: of the default 114, the input gets 88 when the count
   * is shown. An error adds to it.
   */
  height?: number;
  /** Counts the characters in the lower right corner. */
  showCount?: boolean;
}

/**
 * Taken off the input's height and given to the count's line, so both uses must stay equal for the
 * total to hold.
 */
const COUNT_HEIGHT = 26;

/** An input for several lines, bound to the form around it. */
export function TextArea({ fieldProps, placeholder, maxLength, height = 114, showCount }: TextAreaProps) {
  // `row` belongs on the outer view, and the `ref` in `bound` on the input itself.
  const { bound, row, error } = useTextField(fieldProps, {});
  const { ref, value, onChangeText } = bound;
  return (
    <View ref={row} style={styles.area}>
      <TextField
        ref={ref}
        value={value}
        onChangeText={onChangeText}
        multiline
        returnKeyType="default"
        maxLength={maxLength}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        style={[styles.input, { height: showCount ? height - COUNT_HEIGHT : height }]}
      />
      {showCount && <Text style={styles.count}>{`${value.length}/${maxLength}`}</Text>}
      <FieldError>{error}</FieldError>
    </View>
  );
}

const styles = createStyles({
  area: { borderRadius: theme.radius, backgroundColor: theme.white },
  input: {
    padding: theme.padding,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
  count: {
    height: COUNT_HEIGHT,
    paddingHorizontal: theme.padding,
    textAlign: 'right',
    fontSize: 12,
    lineHeight: 18,
    color: theme.gray,
  },
});
