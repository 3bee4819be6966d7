/*
 * Draws a picture with a centred text below it on a white card, for pages and lists that have
 * nothing to show.
 */
import { EmptyPicture } from 'app/images/EmptyPicture';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';

/** Stands in place of a list without rows. */
export function EmptyPage({ text, style }: { text?: string; style?: StyleProp<ViewStyle> }) {
  // The caller's style comes after the card's own, so it wins wherever both set the same property,
  // the margin for example.
  return (
    <View style={[styles.card, style]}>
      <EmptyPicture />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = createStyles({
  card: {
    flex: 1,
    alignItems: 'center',
    marginBottom: theme.margin,
    paddingTop: 56,
    paddingBottom: 24,
    paddingHorizontal: 24,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: theme.gray, textAlign: 'center' },
});
