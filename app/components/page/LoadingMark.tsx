import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

const APPEAR_MS = 250;
const LINGER_MS = 100;

/** A spinner over the middle of its parent; the page below stays readable and usable. */
export function LoadingMark({ visible, text = '正在加载...' }: { visible: boolean; text?: string }) {
  const [shown, setShown] = useState(false);
  // Quick loads show no mark, and loads that follow each other show one.
  useEffect(() => {
    const timer = setTimeout(() => setShown(visible), visible ? APPEAR_MS : LINGER_MS);
    return () => clearTimeout(timer);
  }, [visible]);

  if (!shown) return null;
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
