/*
 * Draws a ranking table: a header row, then a list ordered by `bestFirst`, where a row's place is
 * its index plus one. The caller says how an amount reads, what stands in for an empty list and
 * whether rows can be pressed. It keeps no state, so new rows are ranked afresh on the next
 * render.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { FlatList } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactElement } from 'react';
import { Pressable, Text, View } from 'react-native';
import { bestFirst } from '../amounts';
import type { Sales } from '../storeService';

interface SalesRankingProps {
  /** What the rows are. */
  heading: string;
  /**
   * May come in whatever order, as the sorting is done here. The ids must differ, since they are
   * the list's keys.
   */
  rows: readonly Sales[];
  /**
   * Gets a row's `monthlyCount`.
   */
  amountOf: (yuan: number) => string;
  /** Stands in place of the rows when there are none. */
  empty: ReactElement;
  /**
   * Without it the rows are disabled, have no button role and show no arrow. With it the header
   * gets an empty box of the arrow's width, so that the headings stay above their columns.
   */
  onPress?: (row: Sales) => void;
}

/** What sold this month, the best first. */
export function SalesRanking({ heading, rows, amountOf, empty, onPress }: SalesRankingProps) {
  // Indexes 0 to 2 pick the pictures `antpaiming1` to `antpaiming3`; from index 3 on the place is
  // written as a number, beginning with 4. Rows with equal amounts still get different places.
  return (
    <>
      <View style={[styles.row, styles.header]}>
        <Text style={[styles.head, styles.place]}>排名</Text>
        <Text style={[styles.head, styles.name]}>{heading}</Text>
        <Text style={[styles.head, styles.times]}>数量</Text>
        <Text style={[styles.head, styles.amount]}>本月成交</Text>
        {onPress && <View style={styles.arrow} />}
      </View>
      <FlatList
        data={bestFirst(rows)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <Pressable
            accessibilityRole={onPress && 'button'}
            disabled={!onPress}
            onPress={() => onPress?.(item)}
            style={({ pressed }) => [styles.row, styles.line, pressed && styles.pressed]}
          >
            <View style={styles.place}>
              {index < 3 ? (
                <Svg type={`antpaiming${index + 1}`} size={22} />
              ) : (
                <Text style={styles.text}>{index + 1}</Text>
              )}
            </View>
            <Text style={[styles.text, styles.name]} numberOfLines={2}>
              {item.name}
            </Text>
            <Text style={[styles.text, styles.times]}>{item.times}</Text>
            <Text style={[styles.text, styles.amount]}>{amountOf(item.monthlyCount)}</Text>
            {onPress && (
              <View style={styles.arrow}>
                <Svg type="antright" size={16} color={theme.gray} />
              </View>
            )}
          </Pressable>
        )}
        ListEmptyComponent={empty}
      />
    </>
  );
}

/**
 * Header and rows share the column styles `place`, `name`, `times` and `amount`. Three of these
 * have fixed widths and the name takes what is left, so a width changed here moves heading and
 * figures together.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 4,
    paddingHorizontal: theme.padding,
  },
  header: { minHeight: 36, backgroundColor: theme.fill_grey },
  head: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  line: { borderBottomWidth: theme.border_width_md, borderBottomColor: theme.border_color_base },
  pressed: { backgroundColor: theme.fill_field },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  place: { width: 32, alignItems: 'center', textAlign: 'center' },
  name: { flex: 1 },
  times: { width: 52, textAlign: 'right' },
  amount: { width: 84, textAlign: 'right' },
  arrow: { width: 14 },
});
