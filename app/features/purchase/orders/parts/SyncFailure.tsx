/*
 * Shows a fixed request to contact the order clerk above the failure text passed as `children`.
 * The text is selectable so that users can copy it, and the `alert` role marks the box for screen
 * readers.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

/** Why the back office has not taken an order. */
export const SyncFailure = ({ children }: { children: string }) => (
  <View style={styles.box} role="alert">
    <Text style={styles.title}>订单同步失败，请联系订单员跟进</Text>
    <Text style={styles.text} selectable>
      {children}
    </Text>
  </View>
);

const styles = createStyles({
  box: {
    gap: 4,
    marginBottom: theme.margin,
    padding: theme.padding,
    borderWidth: 1,
    borderColor: '#ffa39e',
    borderRadius: theme.radius,
    backgroundColor: '#fff1f0',
  },
  title: { fontSize: 14, lineHeight: 20, color: theme.error },
  text: { fontSize: 12, lineHeight: 18, color: theme.color_text_primary },
});
