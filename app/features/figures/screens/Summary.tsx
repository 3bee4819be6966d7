/*
 * Loads the sales trend of the current store for the chosen tab and shows it in two cards. A
 * change of store or period loads it again, and so does a change of the refresh value in the
 * summary model. TrendCard gets the whole series, while TeamCard gets only the entries with an id,
 * along with the query.
 */
import { YearTabs } from 'app/components/lists/YearTabs';
import { HomeHeader } from 'app/components/page/HomeHeader';
import { RecordBody } from 'app/components/page/RecordBody';
import { useForeground } from 'app/components/page/useForeground';
import { useLoaded } from 'app/components/record/useLoaded';
import { currentStore } from 'app/features/home/currentStore';
import { summary } from 'app/features/home/summary';
import { dispatch, useModel } from 'app/state/model';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { figures } from '../figures';
import { TeamCard } from '../parts/TeamCard';
import { TrendCard } from '../parts/TrendCard';
import { type Period, periodQuery, periodTabs } from '../periods';

/**
 * Goes through the shared summary model rather than straight to the trend, so this screen reloads
 * by noticing the changed value below.
 */
export const onEnter = () => {
  dispatch(summary.setRefresh());
};

/** The tab "数据" of a store: what it sold in a period, by product team, category and article. */
export default function Summary() {
  const storeId = useModel(currentStore, ({ detail }) => detail.storeBasicDto.id);
  const refresh = useModel(summary, (state) => state.refresh);
  const [period, setPeriod] = useState<Period>({ tab: 0 });
  // The period and query travel with the series they produced. The cards read them from the result
  // and not from the state, so a newly picked tab can't put its title over the old figures.
  const trend = useLoaded(async () => {
    const query = periodQuery(storeId, period);
    return { period, query, series: await dispatch(figures.getSalesTrend(query)) };
  }, [storeId, period]);

  useForeground(onEnter);
  // Starts at the present value, so the effect does nothing on mount, when the trend is being
  // loaded anyway. Only a later change reloads.
  const seen = useRef(refresh);
  useEffect(() => {
    if (seen.current !== refresh) trend.refresh();
    seen.current = refresh;
  }, [refresh]);

  return (
    <View style={styles.page}>
      <HomeHeader title="数据" />
      <YearTabs tabs={periodTabs} style={styles.tabs} onChange={(tab, year) => setPeriod({ tab, year })} />
      <View style={styles.body}>
        <RecordBody of={trend}>
          {({ query, series, ...loaded }) => (
            <ScrollView contentContainerStyle={styles.cards} showsVerticalScrollIndicator={false}>
              <TrendCard series={series} period={loaded.period} />
              <TeamCard query={query} teams={series.filter(({ id }) => id)} />
            </ScrollView>
          )}
        </RecordBody>
      </View>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  tabs: { backgroundColor: theme.white },
  body: { flex: 1 },
  cards: { padding: theme.padding, gap: theme.margin },
});
