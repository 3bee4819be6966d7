/*
 * Fills the height its parent gives and insets its children by `theme.padding` at both sides.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** The body of a page, inset at both sides. */
export function PageContainer({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  // The caller's style comes last and can replace the padding or the flex.
  return <View style={[styles.page, style]}>{children}</View>;
}

const styles = createStyles({
  page: { flex: 1, paddingTop: 4, paddingHorizontal: theme.padding },
});
