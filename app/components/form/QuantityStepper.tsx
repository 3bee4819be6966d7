/*
 * Draws a minus button, a number and a plus button, and turns each press into a proposal for a new
 * number. It keeps no state: the number on screen is the `value` prop, so a press changes nothing
 * until the owner hands down a new one. The bounds only decide whether a button can be pressed.
 */
import { decimal } from 'framework/core/decimal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';

interface QuantityStepperProps {
  value?: number;
  min?: number;
  max?: number;
  /**
   * Expected to be positive, as the minus button negates it.
   */
  step?: number;
  /** Asks for the new value, which may lie beyond a bound when `step` does. */
  onChange?: (value: number, change: 'add' | 'del') => void;
  style?: StyleProp<ViewStyle>;
}

/** Minus, quantity, plus. It shows what its owner gives it. */
export function QuantityStepper({
  value = 0,
  min = -Infinity,
  max = Infinity,
  step = 1,
  onChange,
  style,
}: QuantityStepperProps) {
  // Adds in decimals, since plain `+` would turn 0.1 + 0.2 into 0.30000000000000004. The result
  // isn't clamped: at value 9 with max 10 and step 5, plus is still enabled and asks for 14.
  const add = (change: number) => decimal(value).plus(change).toNumber();
  return (
    <View style={[styles.box, style]}>
      <Sign label="减少" enabled={value > min} onPress={() => onChange?.(add(-step), 'del')} sign="-" />
      <View style={styles.value}>
        <Text numberOfLines={1} style={[styles.text, value > 9999 && styles.long]}>
          {value}
        </Text>
      </View>
      <Sign label="增加" enabled={value < max} onPress={() => onChange?.(add(step), 'add')} sign="+" />
    </View>
  );
}

interface SignProps {
  label: string;
  enabled: boolean;
  onPress: () => void;
  sign: '-' | '+';
}

const Sign = ({ label, enabled, onPress, sign }: SignProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    aria-disabled={!enabled}
    disabled={!enabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.sign,
      sign === '-' ? styles.minus : styles.plus,
      pressed && styles.pressed,
    ]}
  >
    <Text style={[styles.text, !enabled && styles.off]}>{sign}</Text>
  </Pressable>
);

/**
 * A button is 44 wide, but its side margins of -10 and -9 leave it 25 of the row. Equal paddings
 * keep the sign centred in those 25, and `zIndex` keeps the overlapping minus above the value
 * drawn after it.
 */
const styles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    borderWidth: theme.border_width_md,
    borderColor: theme.lightgray,
    borderRadius: 2,
    backgroundColor: theme.white,
  },
  // A finger's room: the buttons reach beyond the box and over the value's sides.
  sign: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  minus: { marginLeft: -10, paddingLeft: 10, marginRight: -9, paddingRight: 9 },
  plus: { marginRight: -10, paddingRight: 10, marginLeft: -9, paddingLeft: 9 },
  pressed: { opacity: 0.5 },
  value: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: theme.border_width_md,
    borderRightWidth: theme.border_width_md,
    borderColor: theme.lightgray,
  },
  text: { fontSize: 14, lineHeight: 20, color: theme.dark },
  long: { fontSize: 10 },
  off: { color: theme.lightgray },
});
