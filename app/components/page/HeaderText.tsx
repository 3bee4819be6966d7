/*
 * Draws a word that acts as a button, with a touch area at least `theme.touch` wide and high
 * however short the word is, dimmed for as long as it is held.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text } from 'react-native';

/** A word to press at the right end of a header. */
export const HeaderText = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.area, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{children}</Text>
  </Pressable>
);

/**
 * `flex-end` keeps a word narrower than the area against the right edge, so the spare touch width
 * lies to its left.
 */
const styles = createStyles({
  area: { minWidth: theme.touch, minHeight: theme.touch, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  text: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
