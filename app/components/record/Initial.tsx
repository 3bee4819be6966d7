/*
 * Draws the first character of a name in a circle, or "-" when the name is missing or empty.
 * Spreading the text splits it by code points, so a character stored as two units stays whole.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

/** A person's first character in a circle, in place of a picture. */
export const Initial = ({ name }: { name?: string | null }) => (
  <View style={styles.circle}>
    <Text style={styles.text}>{[...(name || '-')][0]}</Text>
  </View>
);

const styles = createStyles({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.color_secondary,
  },
  text: { fontSize: 16, lineHeight: 22, color: theme.color_text_on_primary },
});
