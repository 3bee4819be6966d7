import { Pressable, StyleSheet } from 'react-native';
import { EmptyPage } from './EmptyPage';

/** Stands in place of what did not arrive; a press asks for it again. */
export const LoadFailed = ({ onRetry, ...placed }: { onRetry: () => void }) => (
  <Pressable {...placed} accessibilityRole="button" onPress={onRetry} style={styles.page}>
    <EmptyPage text="加载失败，点击重试" />
  </Pressable>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
