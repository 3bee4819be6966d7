/*
 * Draws an empty view whose only visible part is its top border; the caller's style comes last and
 * can override margin, width or colour.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** A hairline between rows. */
export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.line, style]} />;

const styles = createStyles({
  line: {
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    marginHorizontal: theme.margin,
  },
});
