/*
 * Lets the dealer tick case files and hands the ticked ones back to the caller. The end date
 * decides which files are requested, while the search text only filters those already loaded. The
 * choice is kept apart from both, so a file stays chosen, and counted, when another date or search
 * hides it. Confirming refreshes the chosen files from the loaded list, hands them over and pops
 * the screen.
 */
import { useHeldGuard } from 'app/components/form/useLeaveGuard';
import { RowList } from 'app/components/lists/RowList';
import { SearchField } from 'app/components/lists/SearchBar';
import { FootBar } from 'app/components/page/DetailPage';
import { handBack } from 'app/components/page/handBack';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { useToday } from 'app/components/page/useToday';
import { ModelPopupDatePicker } from 'app/components/pickers/ModelPopupDatePicker';
import { useLoaded } from 'app/components/record/useLoaded';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { PullRefresh } from 'framework/ui-kit/PullRefresh';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useCallback, useState } from 'react';
import { Text, View } from 'react-native';
import type { ChosenFile } from '../cost/application';
import { CaseFileCard } from '../cost/CaseFileCard';
import { isUsable } from '../cost/caseFile';
import { dealerCost } from '../cost/costs';
import { PickedText } from '../parts/PickedText';
import type { FinanceRoutes } from '../routes';

/** Chooses closed case files for an application. */
export default function DealerCostSearch({ params }: { params: FinanceRoutes['DealerCostSearch'] }) {
  const { id, type, callBack } = params;
  // Starts from the caller's choice; ticks stay in this state until confirm hands them over.
  const [chosen, setChosen] = useState(params.chosen ?? []);
  const now = useToday();
  // The state is undefined until a date is picked, so up to then `endDate` follows what useToday
  // returns.
  const [endDate = now, setEndDate] = useState<string>();
  const [picking, setPicking] = useState(false);
  const [text, setText] = useState('');
  const files = useLoaded(() => dispatch(dealerCost.getCaseFileList({ id, endDate })), [endDate]);

  // Sorted because unticking a file and ticking it again moves it to the end of `chosen`, which
  // would otherwise look like a change.
  useHeldGuard(chosen.map(({ order }) => order).sort());

  // The updater works on the latest choice, so the callback needs no dependencies and keeps its
  // identity.
  const toggle = useCallback(
    (file: ChosenFile) =>
      setChosen((now) => {
        // Files are matched by `order`, since a reload brings new objects. Of 3 chosen, 2 others
        // mean the file was among them and is now dropped; 3 others mean it was not and is added.
        const others = now.filter(({ order }) => order !== file.order);
        return others.length < now.length ? others : [...now, file];
      }),
    [],
  );
  // Depends on `chosen`, so RowList gets a new function after each tick even though its rows hold
  // the same files.
  const renderFile = useCallback(
    (file: ChosenFile) => (
      <CaseFileCard
        file={file}
        checked={chosen.some(({ order }) => order === file.order)}
        disabled={!isUsable(type, file)}
        onToggle={toggle}
      />
    ),
    [chosen, type],
  );

  // Loaded fields are spread last and win over the older ones. A chosen file that is not in the
  // loaded list finds undefined, which spreads to nothing, and keeps its values.
  const confirm = () => {
    // Balances may have changed since the files were chosen.
    handBack(
      callBack,
      chosen.map((file) => ({ ...file, ...files.record?.find(({ order }) => order === file.order) })),
    );
    router.pop();
  };

  // The rows are [] before there is a record as well, so the empty text is held back until one
  // exists. The list comes in one piece, hence `nomore`, and `loadMore` only serves to reload
  // after a failure.
  return (
    <View style={styles.page}>
      <PageNavBar
        rightContent={<PickedText label="结案日期截止" text={endDate} onPress={() => setPicking(true)} />}
      >
        结案文件列表
      </PageNavBar>
      <SearchField
        value={text}
        placeholder="请输入内部订单编号"
        onChangeText={setText}
        style={styles.search}
      />
      <RowList
        rows={(files.record ?? []).filter(({ order }) => order.includes(text.trim()))}
        renderItem={renderFile}
        keyOf={({ order }) => order}
        emptyText={files.record && '还没有结案文件的信息'}
        shape="facts"
        busy={files.busy}
        failed={files.failed}
        refusal={files.refusal}
        nomore
        loadMore={() => files.failed && files.reload()}
        refreshControl={<PullRefresh refreshing={false} onRefresh={files.refresh} />}
      />
      <FootBar>
        <Text style={styles.count}>
          已选择了结案文件 <Text style={styles.number}>{chosen.length}</Text> 个
        </Text>
        <Button onPress={confirm}>确 定</Button>
      </FootBar>
      <ModelPopupDatePicker
        visible={picking}
        defaultValue={endDate}
        maxDate={now}
        onClose={() => setPicking(false)}
        onOk={(date) => {
          setPicking(false);
          // The new `endDate` is the dependency of the file request, so the list is loaded again;
          // the choice is left alone.
          setEndDate(date);
        }}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  search: { marginHorizontal: theme.margin },
  count: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  number: { color: theme.brown, fontWeight: '600' },
});
