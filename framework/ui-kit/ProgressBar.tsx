/*
 * Draws a bar filled from the left to a rounded percentage and tells screen readers the same
 * number.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from './styles';
import { theme } from './theme';

interface ProgressBarProps {
  /** Of 100; what lies beyond either end is drawn as the end. */
  percent: number;
  color?: string;
  /** Its height is 12 unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export function ProgressBar({
  percent,
  color = theme.brand_primary,
  style,
  accessibilityLabel,
}: ProgressBarProps) {
  // A percent that is not a number counts as 0, so the width stays valid. 66.6 gives 67, -5 gives
  // 0 and 130 gives 100.
  const shown = Math.round(Math.min(Math.max(percent || 0, 0), 100));
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={shown}
      accessibilityLabel={accessibilityLabel}
      style={[styles.track, style]}
    >
      <View style={[styles.bar, { width: `${shown}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = createStyles({
  track: { height: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: '#f0f0f0' },
  bar: { height: '100%', borderRadius: 8 },
});
