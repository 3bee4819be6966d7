/*
 * Lays options out in a row and marks the one whose value matches the owner's. The choice isn't
 * kept here: a press hands the option's value to `onChange`, and the mark moves once a new `value`
 * comes back down. The whole option takes the press, both mark and text.
 */
import type { Option } from 'framework/ui-kit/option';
import { isSameValue } from 'framework/ui-kit/pickerColumns';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { RadioButton } from './RadioButton';
import { RowText } from './RowText';

export interface RadioGroupProps<Value> {
  label: string;
  /**
   * The labels serve as React keys, so they must differ within a group.
   */
  options: readonly Option<Value>[];
  value: Value | undefined;
  /** Without it the choice is only shown. */
  onChange?: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the group's own option style, so it can override the height or the gap.
   */
  optionStyle?: StyleProp<ViewStyle>;
}

/** A few options side by side, of which one is chosen. */
export const RadioGroup = <Value extends string | number | boolean>({
  label,
  options,
  value: chosen,
  onChange,
  style,
  optionStyle,
}: RadioGroupProps<Value>) => (
  <View style={[styles.options, style]} accessibilityRole="radiogroup" accessibilityLabel={label}>
    {options.map(({ value, label: text }) => (
      <Pressable
        key={text}
        accessibilityRole="radio"
        aria-checked={isSameValue(value, chosen)}
        disabled={!onChange}
        onPress={() => onChange?.(value)}
        style={[styles.option, optionStyle]}
      >
        <RadioButton checked={isSameValue(value, chosen)} disabled={!onChange} />
        <RowText>{text}</RowText>
      </Pressable>
    ))}
  </View>
);

const styles = createStyles({
  options: { flexDirection: 'row' },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, height: theme.touch },
});
