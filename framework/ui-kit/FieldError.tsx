/*
 * Renders the error of an input as an alert for screen readers, and nothing at all when the text
 * is undefined or empty.
 */
import { Text } from 'react-native';
import { createStyles } from './styles';
import { theme } from './theme';

/** What is wrong with a field, beneath it. */
export const FieldError = ({ children }: { children: string | undefined }) =>
  children ? (
    <Text accessibilityRole="alert" style={styles.text}>
      {children}
    </Text>
  ) : null;

const styles = createStyles({
  text: { paddingHorizontal: 12, paddingBottom: 8, fontSize: 14, lineHeight: 20, color: theme.error },
});
