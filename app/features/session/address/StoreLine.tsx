/*
 * Sets an icon beside a line of text.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

/** A fact about the store behind its icon. */
export const StoreLine = ({ icon, children }: { icon: string; children?: string }) => (
  <View style={styles.line}>
    <Svg type={icon} size={18} color={theme.brand_primary} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

/**
 * The text takes the width that the icon leaves, so a long one wraps beside it; with 15 above and
 * below, a single line is 50 high.
 */
const styles = createStyles({
  line: { flexDirection: 'row', gap: 10, paddingVertical: 15, paddingHorizontal: theme.padding },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_base },
});
