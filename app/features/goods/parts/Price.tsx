import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

/** What goods cost: after their name the first thing one looks for. */
export const Price = ({ style, children }: { style?: StyleProp<TextStyle>; children: ReactNode }) => (
  <Text style={[styles.price, style]}>{children}</Text>
);

const styles = createStyles({
  price: { fontSize: 16, lineHeight: 20, fontWeight: '600', color: theme.brown },
});
