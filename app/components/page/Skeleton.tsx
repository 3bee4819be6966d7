/*
 * Shows grey placeholder cards while content loads, but only after the delay of `useLate`, so a
 * quick load never flashes them. `Skeleton` decides when, `Shapes` draws the cards from the
 * `widths` table and fades them in and out. The fade begins when `Shapes` mounts and ends when it
 * unmounts.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useReducedMotion } from 'framework/ui-kit/useReducedMotion';
import { useEffect, useRef } from 'react';
import { Animated, type DimensionValue, Platform, Text, View } from 'react-native';
import { useLate } from './useLate';

/** Rows with a picture, rows of small facts, or the sections of one record. */
export type SkeletonShape = 'pictures' | 'facts' | 'record';

/**
 * Each pair is one line of a card: a bar at the left and one at the right. `['30%', '20%']` leaves
 * half of the line empty between them, and a width of 0 shows no bar.
 */
const widths: Record<SkeletonShape, readonly [left: DimensionValue, right: DimensionValue][]> = {
  pictures: [
    ['70%', 0],
    ['45%', 0],
    ['30%', '20%'],
  ],
  facts: [
    ['60%', 0],
    ['35%', '35%'],
    ['30%', '40%'],
  ],
  record: [
    ['20%', '35%'],
    ['25%', '20%'],
    ['20%', '45%'],
    ['25%', '30%'],
  ],
};

/** The shapes of what is on its way, once that takes a while. */
export function Skeleton({ shape }: { shape: SkeletonShape }) {
  // Becomes true 250 ms after mounting. If the content arrives earlier, unmounting clears the
  // timer and nothing is drawn.
  const late = useLate(true);
  return late ? <Shapes shape={shape} /> : null;
}

/**
 * Cards that don't fit are clipped, since `page` may shrink and hides its overflow.
 */
const CARDS = 6;
const BREATH_MS = 800;

function Shapes({ shape }: { shape: SkeletonShape }) {
  // Kept in a ref so that a new render goes on with the same value and doesn't restart the fade.
  const opacity = useRef(new Animated.Value(1)).current;
  const still = useReducedMotion();
  useEffect(() => {
    // With reduced motion the cards stand still; the effect runs again when that setting changes.
    if (still) return;
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: BREATH_MS,
        useNativeDriver: Platform.OS !== 'web',
        // Lists draw no further rows during one.
        isInteraction: false,
      });
    // One breath takes 1600 ms: 800 down to half opacity and 800 back. It ends at 1, where the
    // next one starts, so the loop has no jump.
    const breath = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    breath.start();
    // A loop has no end of its own and would go on after the cards are gone.
    return () => breath.stop();
  }, [still]);
  return (
    <Animated.View style={[styles.page, { opacity }]} aria-live="polite">
      <Text style={styles.text}>正在加载...</Text>
      {Array.from({ length: CARDS }, (_, card) => (
        <View key={card} style={styles.card}>
          {shape === 'pictures' && <View style={styles.picture} />}
          <View style={styles.lines}>
            {widths[shape].map(([left, right], line) => (
              <View key={line} style={styles.line}>
                <View style={[styles.bar, { width: left }]} />
                <View style={[styles.bar, { width: right }]} />
              </View>
            ))}
          </View>
        </View>
      ))}
    </Animated.View>
  );
}

const styles = createStyles({
  page: { flexShrink: 1, gap: theme.margin, overflow: 'hidden', pointerEvents: 'none' },
  // For screen readers.
  text: { position: 'absolute', color: theme.transparent },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: theme.padding,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  picture: { width: 60, height: 60, borderRadius: theme.radius, backgroundColor: theme.color_border },
  lines: { flex: 1, gap: 14, paddingVertical: 4 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  bar: { height: 10, borderRadius: theme.radius, backgroundColor: theme.color_border },
});
