/*
 * Puts the square mark beside a label and, if there is an `onChange`, makes the whole row the
 * control. It holds no state: a press reports the opposite of `checked`, and the mark changes when
 * the owner passes the new value.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CheckedButton } from './CheckedButton';
import { createStyles } from './styles';
import { theme } from './theme';

interface CheckboxProps {
  checked?: boolean;
  disabled?: boolean;
  /** Without it the box only shows its state, for rows that are pressable themselves. */
  onChange?: (checked: boolean) => void;
  /**
   * Used only when the row takes presses.
   */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A tick box and its label. */
export function Checkbox({
  checked = false,
  disabled,
  onChange,
  accessibilityLabel,
  style,
  children,
}: CheckboxProps) {
  // A single string gets its own `Text`, since React Native allows no bare words in a `View`.
  // Other children are placed as they are.
  const content = (
    <>
      <CheckedButton checked={checked} disable={disabled} />
      {typeof children === 'string' ? <Text style={styles.label}>{children}</Text> : children}
    </>
  );
  // A plain `View` leaves the touch to the row around it and adds no second checkbox for screen
  // readers.
  if (!onChange) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => onChange(!checked)}
      style={[styles.row, styles.pressable, style]}
    >
      {content}
    </Pressable>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressable: { minHeight: 44, minWidth: 44 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
});
