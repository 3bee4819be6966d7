/*
 * Wraps a single icon in a pressable square whose side is `theme.touch`, so the icon can be small
 * without shrinking the area that takes the press.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Svg, type SvgProps } from './Svg';
import { createStyles } from './styles';
import { theme } from './theme';

interface IconButtonProps extends Pick<SvgProps, 'size' | 'color'> {
  icon: SvgProps['type'];
  /** What it does, for screen readers. */
  label: string;
  /**
   * Blocks the press and keeps the icon at the half opacity that it otherwise has only while
   * pressed.
   */
  disabled?: boolean;
  onPress?: () => void;
  /**
   * Comes after the box's own style and can override it, but before the dimming, which wins over
   * an opacity given here.
   */
  style?: StyleProp<ViewStyle>;
}

/** An icon to press, in a box that a finger can hit. */
export const IconButton = ({
  icon,
  label,
  size = 20,
  color = theme.color_text_secondary,
  disabled,
  onPress,
  style,
}: IconButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.box, style, (pressed || disabled) && styles.dim]}
  >
    <Svg type={icon} size={size} color={color} />
  </Pressable>
);

const styles = createStyles({
  box: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  dim: { opacity: 0.5 },
});
