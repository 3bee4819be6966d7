import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable } from 'react-native';

interface HeaderIconProps {
  icon: string;
  /** What it does, for screen readers. */
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** An icon to press at the right of a `PageNavBar`. */
export const HeaderIcon = ({ icon, label, disabled, onPress }: HeaderIconProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.button, (pressed || disabled) && styles.pressed]}
  >
    <Svg type={icon} size={20} color={theme.color_text_secondary} />
  </Pressable>
);

const styles = createStyles({
  button: {
    width: theme.touch,
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    // The icon itself lines up with the page's content.
    marginRight: -theme.padding,
  },
  pressed: { opacity: 0.5 },
});
