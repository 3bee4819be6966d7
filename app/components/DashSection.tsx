/*
 * Draws one pressable row with a plus sign and a text in it, and reports presses to its owner
 * without keeping any state.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text } from 'react-native';

interface DashSectionProps {
  /**
   * The default applies only when the title is left out.
   */
  title?: string;
  /** What it opens adds nothing. */
  plain?: boolean;
  onPress: () => void;
}

/** A dashed box to press, as a rule to add something. */
export function DashSection({ title = '添加', plain, onPress }: DashSectionProps) {
  // `style` is a function because `Pressable` calls it with the press state, which dims the box
  // while it is held. `plain` drops the plus sign only; the press works the same.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      {!plain && <Svg type="antplus" size={16} color={theme.brown} />}
      <Text style={styles.text}>{title}</Text>
    </Pressable>
  );
}

/**
 * The height is fixed, so a title that wraps doesn't make the box taller.
 */
const styles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: theme.touch,
    marginBottom: theme.margin,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  pressed: { opacity: 0.8 },
  text: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
