/*
 * Draws a pie of the categories beside a legend of their names and percentages. Rows, shares,
 * slices and legend lines are matched by place, so `sharesOf` has to keep the rows' order: amounts
 * of 2, 4 and 0 read 33.33%, 66.67% and 0.00%. A tap in the web chart comes back as a slice's
 * index and leaves as that row's id.
 */
import { chartColors } from 'app/components/charts/chartKit';
import { WebChart } from 'app/components/charts/WebChart';
import type { Sales } from 'app/features/home/storeService';
import { phrase } from 'framework/core/phrase';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useMemo } from 'react';
import { Text, View } from 'react-native';
import { pieChart, sharesOf } from '../charts';

interface CategoryPieProps {
  rows: readonly Sales[];
  /** A slice was tapped. */
  onPress: (categoryId: number) => void;
}

/** The categories' shares in the turnover, with a legend that tells them. */
export function CategoryPie({ rows, onPress }: CategoryPieProps) {
  // As long as `rows` is the same array, the chart gets the same option object on a new render.
  const shares = useMemo(() => sharesOf(rows), [rows]);
  const chart = useMemo(() => pieChart(shares), [shares]);
  // Has to stay below the hooks, which must run on every render, with or without rows.
  if (!rows.length) return null;
  return (
    <View style={styles.row}>
      <WebChart
        option={chart}
        label="类目占比"
        style={styles.pie}
        onMessage={({ payload }) => {
          // The index comes from the web chart's message, so one that fits no current row is
          // ignored.
          const row = rows[payload.index];
          if (row) onPress(row.id);
        }}
      />
      <View style={styles.legend}>
        {rows.map(({ id, name }, place) => (
          <View key={id} style={styles.line}>
            <View style={[styles.dot, { backgroundColor: chartColors[place % chartColors.length] }]} />
            <Text style={styles.text}>{phrase`${name}: ${shares[place]?.toFixed(2)}%`}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: theme.padding },
  pie: { flex: 1, height: 250 },
  legend: { width: 145, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 16, height: 16, borderRadius: 8 },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: theme.color_text_base },
});
