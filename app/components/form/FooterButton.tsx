/*
 * Draws a page's foot button, whose look is put together from its flags. It keeps no state, and a
 * disabled button also ignores presses.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text } from 'react-native';

interface FooterButtonProps {
  title?: string;
  disabled?: boolean;
  onPress?: () => void;
  /** Stands beside another one. */
  narrow?: boolean;
  /** Stands back behind the other one. */
  isSecond?: boolean;
}

/** The button that fills the right end of a page's foot. */
export const FooterButton = ({
  title = '确认',
  disabled = false,
  onPress,
  narrow,
  isSecond,
}: FooterButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-disabled={disabled}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, narrow && styles.narrow, isSecond && styles.second, disabled && styles.off]}
  >
    <Text numberOfLines={1} style={[styles.text, isSecond && styles.secondText, disabled && styles.offText]}>
      {title}
    </Text>
  </Pressable>
);

/**
 * Later entries win where the button combines these. A disabled second button takes its background
 * from `off` rather than `second` and its text colour from `offText` rather than `secondText`,
 * while `narrow` changes only the width, from 126 to 92.
 */
const styles = createStyles({
  button: {
    width: 126,
    flexShrink: 1,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.color_primary,
  },
  narrow: { width: 92 },
  second: { backgroundColor: theme.fill_field },
  off: { backgroundColor: theme.border_color_base },
  text: { fontSize: 16, lineHeight: 22, color: theme.color_text_on_primary },
  secondText: { color: theme.brown },
  // Still readable on its grey.
  offText: { color: theme.color_text_caption },
});
