/*
 * Draws a short text in a bordered box, with fill, border and text colour taken together from one
 * table entry.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

/**
 * Taken from the table's keys, so a new entry there becomes an allowed colour at once.
 */
type TagColor = keyof typeof colors;

/** A small label in a box. */
export function Tag({ color, children }: { color: TagColor; children: string }) {
  const [fill, border, text] = colors[color];
  return (
    <View style={[styles.box, { backgroundColor: fill, borderColor: border }]}>
      <Text style={[styles.text, { color: text }]}>{children}</Text>
    </View>
  );
}

/**
 * The order is fill, border, text, as `Tag` unpacks it by position.
 */
const colors = {
  blue: ['#e6f7ff', '#91d5ff', theme.blue],
  red: ['#fff1f0', '#ffa39e', theme.red],
  yellow: ['#fff7e6', '#ffd591', theme.orange],
} as const;

const styles = createStyles({
  box: { maxWidth: '100%', paddingHorizontal: 4, borderWidth: 1, borderRadius: 2 },
  text: { fontSize: 12, lineHeight: 18 },
});
