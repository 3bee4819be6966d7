/*
 * Shows one store's leads and sales for a year or a month, either for the store as a whole or
 * clerk by clerk. The tab and the two date filters make up one query, both loads send it through
 * the board model, and BoardPages draws the two results. The clerk picked is no part of the query:
 * the clerks' figures arrive together, and the pick only tells BoardPages whose to show. A user
 * who does not see all clerks gets no clerk filter and is shown under their own id.
 */
import { DateFilter } from 'app/components/lists/DateFilter';
import { PickFilter } from 'app/components/lists/PickFilter';
import { ScrollTabs } from 'app/components/lists/ScrollTabs';
import { useToday } from 'app/components/page/useToday';
import { useLoaded } from 'app/components/record/useLoaded';
import { currentStore } from 'app/features/home/currentStore';
import { seesAllClerks } from 'app/features/resource/book';
import { ClerkFilter } from 'app/features/staff/parts/ClerkFilter';
import { useClerkOptions } from 'app/features/staff/useClerkOptions';
import { user } from 'app/features/user/user';
import { dispatch, useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { BoardPages } from './BoardPages';
import { board } from './board';
import { daysOf, monthOptions } from './boardPeriod';

/**
 * Index of the store's tab, which must therefore stay first in the tabs below.
 */
const STORE = 0;

/** How many customers the store or a clerk won in a period and what they bought, by acquisition channel. */
export function ChannelResourceBoard() {
  const storeId = useModel(currentStore, ({ detail }) => detail.storeBasicDto.id);
  const me = useModel(user, ({ baseInfo }) => baseInfo.user?.userId);
  // Kept in an object so that each press of a tab makes a new reference: the loads below depend on
  // it, and a bare number would stay equal when the same tab is pressed again.
  const [shown, setShown] = useState({ tab: STORE });
  const now = useToday();
  const [picked, setPicked] = useState<{ year: number; month: string }>();
  // Until a filter is used the period follows today: "2024-03-15" gives year 2024 and month "03".
  // An empty month is a choice of its own, the whole year, and must not fall back to today's.
  const { year, month } = picked ?? { year: Number(now.slice(0, 4)), month: now.slice(5, 7) };

  const seesAll = useModel(currentStore, seesAllClerks);
  const clerks = useClerkOptions(storeId, seesAll);
  const [chosen, setChosen] = useState<number | ''>();
  const all = clerks.record ?? [];
  const options = [
    ...all.filter(({ value }) => isSameId(value, me)),
    ...all.filter(({ value }) => !isSameId(value, me)),
  ];
  // The user's own entry leads the options, so without a match for the chosen id the user comes
  // first, or the first clerk where the user is not listed. With no options it is undefined, and
  // the user's id is passed on instead.
  const clerk = options.find(({ value }) => isSameId(value, chosen)) ?? options[0];

  const query = { storeId, isStore: shown.tab === STORE, ...daysOf(year, month) };
  const period = `${year}-${month}`;
  const leads = useLoaded(() => dispatch(board.getLeads(query)), [shown], period);
  const sales = useLoaded(() => dispatch(board.getSales(query)), [shown], period);

  return (
    <View style={styles.board}>
      <ScrollTabs
        tabs={[{ title: '门店统计' }, { title: seesAll ? '各店员统计' : '我的统计' }]}
        selectedIndex={shown.tab}
        // The chosen tab, pressed again, loads anew.
        onChange={(tab) => setShown({ tab })}
        style={styles.tabs}
      />
      <View style={styles.filters}>
        {seesAll && shown.tab !== STORE && (
          <ClerkFilter
            clerks={clerks}
            title="请选择要查看的店员"
            options={options}
            value={chosen}
            onChange={setChosen}
          />
        )}
        <DateFilter
          label="当前年份"
          text={`${year}年`}
          title="请选择查看年份"
          dateMode="year"
          maxDate={now.slice(0, 4)}
          onChange={(date) => setPicked({ year: Number(date), month })}
        />
        <PickFilter
          label="当前月份"
          title="请选择查看月份"
          options={monthOptions}
          value={month}
          onChange={(chosen) => setPicked({ year, month: chosen })}
        />
      </View>
      <BoardPages leads={leads} sales={sales} userId={seesAll ? (clerk?.value ?? me) : me} />
    </View>
  );
}

const styles = createStyles({
  board: { flex: 1 },
  tabs: { backgroundColor: theme.white },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
});
