/*
 * Draws a pressable label in four colour schemes and two heights. `type` and `size` serve as keys
 * into `styles` and `colors`, so a new variant needs an entry in each table it is looked up in.
 * Being disabled and loading come together in one flag that blocks presses, dims the button and
 * tells screen readers.
 */
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { createStyles } from './styles';
import { theme } from './theme';

interface ButtonProps {
  children: string;
  onPress?: () => void;
  type?: 'primary' | 'ghost' | 'warning' | 'default';
  size?: 'large' | 'small';
  disabled?: boolean;
  /** Shows a spinner and takes no presses. */
  loading?: boolean;
  /**
   * Comes last in the list, so it overrides the variant and even the dimming.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Can recolour the words but not the spinner, which keeps the colour of `type`.
   */
  textStyle?: StyleProp<TextStyle>;
}

export function Button({
  children,
  onPress,
  type = 'primary',
  size = 'large',
  disabled = false,
  loading = false,
  style,
  textStyle,
}: ButtonProps) {
  // Loading has to block presses too, or a second tap could start the same work again.
  const off = disabled || loading;
  // A small button is 30 high, and 8 more above and below let a finger hit 46, the height of a
  // large one.
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={off}
      disabled={off}
      onPress={onPress}
      hitSlop={size === 'small' ? 8 : 0}
      style={({ pressed }) => [
        styles.button,
        styles[size],
        styles[type],
        pressed && styles.pressed,
        off && styles.off,
        style,
      ]}
    >
      {size === 'small' && <View style={styles.reach} />}
      {loading && <ActivityIndicator size="small" color={colors[type]} />}
      <Text style={[styles.text, size === 'small' && styles.smallText, { color: colors[type] }, textStyle]}>
        {children}
      </Text>
    </Pressable>
  );
}

/**
 * Shared by the words and the spinner, so that both stand out from the background of the same
 * `type`.
 */
const colors = {
  primary: theme.color_text_on_primary,
  ghost: theme.brown,
  warning: theme.white,
  default: theme.dark,
};

const styles = createStyles({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: theme.radius,
    borderWidth: 1,
  },
  large: { minHeight: 46, paddingHorizontal: 16 },
  small: { minHeight: 30, paddingHorizontal: 12 },
  // What `hitSlop` does on a phone, a browser needs drawn.
  reach: { position: 'absolute', top: -8, right: 0, bottom: -8, left: 0 },
  primary: { backgroundColor: theme.brand_primary, borderColor: theme.brand_primary },
  ghost: { backgroundColor: theme.white, borderColor: theme.brand_primary },
  warning: { backgroundColor: theme.error, borderColor: theme.error },
  default: { backgroundColor: theme.white, borderColor: theme.border_color_base },
  pressed: { opacity: 0.75 },
  off: { opacity: 0.5 },
  text: { fontSize: 16, lineHeight: 22 },
  smallText: { fontSize: 14, lineHeight: 20 },
});
