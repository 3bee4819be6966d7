/*
 * Shows a text and an arrow in one pressable area that dims while held; it keeps no state, so the
 * caller opens the picker and passes the new text back in.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text } from 'react-native';

/** A date in a header, with the arrow that says it can be changed. */
export const PickedText = ({
  label,
  text,
  onPress,
}: {
  /**
   * Read out by a screen reader ahead of the text, but not drawn.
   */
  label: string;
  text: string;
  onPress: () => void;
}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label} ${text}`}
    onPress={onPress}
    style={({ pressed }) => [styles.area, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{text}</Text>
    <Svg type="antkeluoic_xiala" size={12} color={theme.gray} />
  </Pressable>
);

const styles = createStyles({
  area: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: theme.touch },
  pressed: { opacity: 0.5 },
  text: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
