import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

interface RowTextProps {
  children?: string;
  /** Stands in place of a value that is missing. */
  isHint?: boolean;
}

/** A value in a form row. Like a text input it has no line height of its own, so that both stand on one line. */
export const RowText = ({ children, isHint }: RowTextProps) => (
  <View style={styles.line}>
    <Text style={[styles.text, isHint && styles.hint]}>{children}</Text>
  </View>
);

const styles = createStyles({
  // Takes 20 of the row's height, however high the font.
  line: { minHeight: 24, marginVertical: -2, justifyContent: 'center' },
  text: { fontSize: 16, color: theme.color_text_base },
  hint: { color: theme.input_color_placeholder },
});
