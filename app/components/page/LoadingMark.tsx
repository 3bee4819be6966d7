import { isDoneSince } from 'app/state/failure';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useLate } from './useLate';

/** A spinner over the middle of its parent; the page below stays readable and usable. */
export function LoadingMark({ visible, text = '正在加载...' }: { visible: boolean; text?: string }) {
  // A form that was saved at once is only about to go.
  if (!useLate(visible, isDoneSince)) return null;
  return (
    <View style={styles.layer} aria-live="polite">
      <View style={styles.mark}>
        <ActivityIndicator color={theme.white} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

const styles = createStyles({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mark: {
    alignItems: 'center',
    gap: 10,
    minWidth: 112,
    paddingVertical: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: 'rgba(30, 30, 30, 0.75)',
  },
  text: { fontSize: 14, lineHeight: 20, color: theme.white },
});
