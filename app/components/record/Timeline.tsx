/*
 * Draws entries from top to bottom in the order given, without sorting them, so the caller puts
 * the one to stand out first. Each entry has a track at its left with a dot and its own piece of
 * line; the pieces of neighbouring entries meet and look like one line.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TapArea } from '../TapArea';

export interface TimelineEntry {
  /**
   * The React key, which must differ between entries.
   */
  key: string | number;
  /** Stands out above the lines. */
  title?: string;
  /** Stands at the right of the title. */
  time?: string;
  /**
   * Each line's text is its own key, so the lines of one entry have to differ.
   */
  lines: readonly string[];
  /** Stands at the right of the lines. */
  right?: ReactNode;
  /** Stands below the lines. */
  below?: ReactNode;
  /**
   * Covers the whole entry, with `right` and `below` inside the area.
   */
  onPress?: () => void;
  /** Changes the look of the entry's dot. */
  dotStyle?: StyleProp<ViewStyle>;
}

/** What happened, one below the other. The first stands out, unless the dots have looks of their own. */
export function Timeline({ entries }: { entries: readonly TimelineEntry[] }) {
  // The line is drawn before the dot, which therefore covers it. The first entry's piece starts at
  // half height, so nothing sticks out above its dot. `dotStyle` comes last and wins over the
  // first dot's look. A time without a title isn't shown.
  return (
    <View style={styles.list}>
      {entries.map(({ key, title, time, lines, right, below, onPress, dotStyle }, index) => (
        <TapArea key={key} onPress={onPress} style={styles.entry}>
          <View style={styles.track}>
            <View style={[styles.line, index === 0 && styles.fromDot]} />
            <View style={[styles.dot, index === 0 && styles.latest, dotStyle]} />
          </View>
          <View style={styles.lines}>
            {!!title && (
              <View style={styles.head}>
                <Text style={[styles.text, styles.title]}>{title}</Text>
                {!!time && <Text style={styles.time}>{time}</Text>}
              </View>
            )}
            {lines.map((line) => (
              <Text key={line} style={styles.text}>
                {line}
              </Text>
            ))}
            {below}
          </View>
          {right}
        </TapArea>
      ))}
    </View>
  );
}

/**
 * The track stretches to the entry's height and the list sets no gap, or the line would break
 * between entries. Both dot sizes, 10 and 14, are centred in the track's 14, and a radius of 7
 * makes either one round.
 */
const styles = createStyles({
  list: { paddingHorizontal: theme.padding, paddingBottom: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 66 },
  track: { alignSelf: 'stretch', width: 14, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: theme.border_color_base },
  fromDot: { top: '50%' },
  dot: {
    width: 10,
    height: 10,
    borderRadius: 7,
    borderWidth: 1,
    borderColor: theme.gray,
    backgroundColor: theme.white,
  },
  latest: {
    width: 14,
    height: 14,
    borderColor: theme.color_primary,
    backgroundColor: '#E2D2B0',
  },
  lines: { flex: 1, gap: 2, paddingVertical: 8 },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { flexGrow: 1, fontWeight: '600' },
  time: { fontSize: 12, lineHeight: 20, color: theme.color_text_secondary },
});
