import { FilterPick } from 'app/components/lists/FilterPick';
import { ScrollTabs } from 'app/components/lists/ScrollTabs';
import { RecordBody } from 'app/components/page/RecordBody';
import { ModelPopupDatePicker } from 'app/components/pickers/ModelPopupDatePicker';
import { SinglePickerModal } from 'app/components/pickers/SinglePickerModal';
import { useLoaded } from 'app/components/record/useLoaded';
import { storeDetail } from 'app/features/home/storeDetail';
import { useClerkOptions } from 'app/features/staff/useClerkOptions';
import { user } from 'app/features/user/user';
import { dispatch, useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { BoardPages } from './BoardPages';
import { board } from './board';
import { daysOf, monthOptions } from './boardPeriod';

const STORE = 0;

/** How many customers the store or a clerk won in a period and what they bought, by acquisition channel. */
export function ChannelResourceBoard() {
  const storeId = useModel(storeDetail, ({ detail }) => detail.storeBasicDto.id);
  const role = useModel(storeDetail, (state) => state.role);
  const me = useModel(user, ({ baseInfo }) => baseInfo.user?.userId);
  const [shown, setShown] = useState({ tab: STORE });
  const [year, setYear] = useState(() => new Date().getFullYear());
  const [month, setMonth] = useState(() => monthOptions[new Date().getMonth() + 1] ?? monthOptions[0]);
  const [choosing, setChoosing] = useState<'clerk' | 'year' | 'month'>();
  const close = () => setChoosing(undefined);

  const seesAll = role === 'shopower' || role === 'admin';
  const clerks = useClerkOptions(storeId, seesAll);
  const [chosen, setChosen] = useState<number>();
  const mine = clerks.filter(({ value }) => value === me);
  const options = [...mine, ...clerks.filter((clerk) => !mine.includes(clerk))];
  const clerk = options.find(({ value }) => value === chosen) ?? options[0];

  const record = useLoaded(() => {
    const query = { storeId, ...daysOf(year, month?.value ?? '') };
    return dispatch(shown.tab === STORE ? board.getOfStore(query) : board.getOfClerks(query));
  }, [shown, year, month]);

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
          <FilterPick label="当前员工" value={clerk?.label ?? ''} onPress={() => setChoosing('clerk')} />
        )}
        <FilterPick label="当前年份" value={`${year}年`} onPress={() => setChoosing('year')} />
        <FilterPick label="当前月份" value={month?.label ?? ''} onPress={() => setChoosing('month')} />
      </View>
      <View style={styles.body}>
        <RecordBody of={record}>
          {(held) => <BoardPages record={held} userId={seesAll ? clerk?.value : me} />}
        </RecordBody>
      </View>
      <SinglePickerModal
        title="请选择要查看的店员"
        visible={choosing === 'clerk'}
        data={options}
        defaultValue={clerk?.value}
        onClose={close}
        onOk={({ value }) => {
          close();
          setChosen(value);
        }}
      />
      <ModelPopupDatePicker
        title="请选择查看年份"
        visible={choosing === 'year'}
        dateMode="year"
        maxDate={String(new Date().getFullYear())}
        onClose={close}
        onOk={(date) => {
          close();
          setYear(date.getFullYear());
        }}
      />
      <SinglePickerModal
        title="请选择查看月份"
        visible={choosing === 'month'}
        data={monthOptions}
        defaultValue={month?.value}
        onClose={close}
        onOk={(option) => {
          close();
          setMonth(option);
        }}
      />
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
  body: { flex: 1 },
});
