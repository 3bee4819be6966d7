import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, View } from 'react-native';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RadioButton } from './RadioButton';
import { RowText } from './RowText';

interface ChoiceRowProps<Value> {
  label: string;
  options: readonly { value: Value; text: string }[];
  value: Value | undefined;
  onChange: (value: Value) => void;
}

/** A form row with a few options side by side, of which one is chosen. */
export function ChoiceRow<Value extends string | number>({
  label,
  options,
  value: chosen,
  onChange,
}: ChoiceRowProps<Value>) {
  return (
    <FloatingLabelInput
      holderText={label}
      customContent={
        <View style={styles.options} accessibilityRole="radiogroup" accessibilityLabel={label}>
          {options.map(({ value, text }) => (
            <Pressable
              key={value}
              accessibilityRole="radio"
              aria-checked={value === chosen}
              onPress={() => onChange(value)}
              style={styles.option}
            >
              <RadioButton checked={value === chosen} />
              <RowText>{text}</RowText>
            </Pressable>
          ))}
        </View>
      }
    />
  );
}

const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  options: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -12 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, minWidth: '33%', height: theme.touch },
});
