/*
 * Draws a button of fixed width that turns grey, ignores presses and is announced as disabled when
 * `disabled` is set.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text } from 'react-native';

interface FooterButtonProps {
  title?: string;
  disabled?: boolean;
  /**
   * Not called while `disabled` is set, as `Pressable` then drops the press.
   */
  onPress?: () => void;
}

/** The button that fills the right end of a page's foot. */
export const FooterButton = ({ title = '确认', disabled = false, onPress }: FooterButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-disabled={disabled}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.off]}
  >
    <Text style={[styles.text, disabled && styles.offText]}>{title}</Text>
  </Pressable>
);

/**
 * The disabled styles change colours alone, so the foot keeps its layout when the button is
 * switched on or off.
 */
const styles = createStyles({
  button: {
    width: 126,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.color_primary,
  },
  off: { backgroundColor: theme.border_color_base },
  text: { fontSize: 16, lineHeight: 22, color: theme.color_text_on_primary },
  // Still readable on its grey.
  offText: { color: theme.color_text_caption },
});
