import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageContainer } from './PageContainer';

/** The body of a home, whose header lies on the page's own background. */
export function BackgroundPage({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return (
    <View style={styles.page}>
      <PageContainer style={style}>{children}</PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.fill_grey } });
