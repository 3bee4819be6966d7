/*
 * Draws a period's turnover total and its trend chart from one list of series. The entry without
 * an id holds the total, and the entries with one are counted as teams. The chosen form is kept
 * here: TrendForms changes it, and trendChart builds the chart's option from it.
 */
import { WebChart } from 'app/components/charts/WebChart';
import { isEmpty } from 'framework/core/isEmpty';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { type TrendForm, trendChart } from '../charts';
import type { SalesTrendSeries } from '../figuresService';
import { type Period, periodTitle } from '../periods';
import { TrendForms } from './TrendForms';

interface TrendCardProps {
  series: readonly SalesTrendSeries[];
  period: Period;
}

/** The turnover of a period, and how it went. */
export function TrendCard({ series, period }: TrendCardProps) {
  const [form, setForm] = useState<TrendForm>('line');
  // Rebuilt only when one of its three inputs changes, so other renders hand WebChart the same
  // option object.
  const chart = useMemo(() => trendChart(series, period.tab, form), [series, period, form]);
  // Sets the chart's height, 15 more for each team: three teams give 230 + 45 = 275. With no teams
  // the chart is left out and only the total stays.
  const teams = series.filter(({ id }) => id).length;
  const total = series.find(({ id }) => !id);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.caption}>
          {`${periodTitle(period)}累计交易额\n`}
          <Text style={styles.total}>{isEmpty(total?.count) ? '-' : `${total?.count} 万`}</Text>
        </Text>
        <TrendForms chosen={form} onChange={setForm} />
      </View>
      {teams > 0 && <WebChart option={chart} style={{ height: 230 + 15 * teams }} />}
    </View>
  );
}

const styles = createStyles({
  card: { paddingVertical: theme.padding, borderRadius: theme.radius, backgroundColor: theme.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.padding,
    paddingBottom: 8,
  },
  caption: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  total: { fontSize: 18, lineHeight: 26, color: theme.color_text_base },
});
