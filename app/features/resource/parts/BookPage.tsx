import type { List } from 'app/components/lists/defineList';
import { PagedList } from 'app/components/lists/PagedList';
import { SearchBar } from 'app/components/lists/SearchBar';
import { Selectable, SelectedCount, useSelection } from 'app/components/lists/selection';
import { useListAct } from 'app/components/lists/useListAct';
import { useListText } from 'app/components/lists/useListText';
import { FootBar } from 'app/components/page/DetailPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import type { Act } from 'app/components/page/useAct';
import { currentStore, currentStoreId } from 'app/features/home/currentStore';
import { ClerkFilter } from 'app/features/staff/parts/ClerkFilter';
import { useClerkOptions } from 'app/features/staff/useClerkOptions';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback } from 'react';
import { View } from 'react-native';
import { type Assignment, seesAllClerks } from '../book';
import { nameOf } from '../resourceFacts';
import type { Resource } from '../resourceService';
import type { PotentialCustomer } from '../resourceTypes';

interface BookPageProps<Row, Query extends object> {
  /** Its filter "userId" is the clerk who is chosen here. */
  list: List<Row, Query>;
  /** Keep it the same while it draws the same. `act` runs what changes a row; it is missing while rows are being ticked. */
  renderRow: (row: Row, act: Act | undefined) => ReactNode;
  /** The header, where a search by the list's one field isn't enough. */
  header?: ReactNode;
  /** Stand beside the clerk. */
  filters?: ReactNode;
  /** Lets the store's owner hand rows over to a clerk. */
  assign?: {
    /** What the rows are. */
    what: string;
    send: (assignment: Assignment) => Promise<unknown>;
    /** The rows of one tab can't go together with those of another. */
    byTab?: boolean;
  };
  /** Lies over the page. */
  children?: ReactNode;
}

/** A list of the store's book. The screen's file exports the list's `onEnter` too. */
export function BookPage<Row extends Resource | PotentialCustomer, Query extends object>({
  list,
  renderRow,
  header,
  filters,
  assign,
  children,
}: BookPageProps<Row, Query>) {
  const { choice, total, pageNo, list: rows } = useModel(list);
  const clerks = useClerkOptions(currentStoreId(), seesAllClerks());
  const isOwner = useModel(currentStore, ({ role }) => role === 'shopower');
  const { selection, ids } = useSelection(rows);
  const { act, busy } = useListAct(list);
  const typing = useListText(choice.text, (text) => void dispatch(list.choose({ text })));
  const isSelecting = !!ids;
  const renderItem = useCallback(
    (row: Row) => (
      <Selectable selection={selection} id={row.id} name={nameOf(row)}>
        {renderRow(row, isSelecting ? undefined : act)}
      </Selectable>
    ),
    [renderRow, selection, isSelecting, act],
  );

  const chooseTab = (tab: number) => {
    if (assign?.byTab) selection.stop();
    dispatch(list.choose({ tab }));
  };
  const chooseClerk = () => {
    if (!assign) return;
    if (!ids?.length) return Toast.info('请至少选择一条资源');
    const onSubmit = async (assignment: Assignment) => {
      await assign.send(assignment);
      selection.stop();
    };
    router.push('ChannelResourceShareList', { ids, what: assign.what, onSubmit });
  };

  return (
    <View style={styles.page}>
      {header ?? (
        <SearchBar {...typing} placeholder={list.search?.placeholder} onLeftPress={() => router.leave()} />
      )}
      <View style={styles.filters}>
        {seesAllClerks() && (
          <ClerkFilter
            clerks={clerks}
            title="请选择查看的人员"
            options={[{ label: '全部', value: '' }, ...(clerks.record ?? [])]}
            value={choice.filters.userId}
            onChange={(userId) => dispatch(list.choose({ filters: { ...choice.filters, userId } }))}
          />
        )}
        {filters}
      </View>
      <SegmentedControl
        values={list.tabs.map(({ text }, tab) =>
          tab === choice.tab && pageNo > 0 && total !== undefined ? `(${total})${text}` : text,
        )}
        selectedIndex={choice.tab}
        onValueChange={(_text, tab) => chooseTab(tab)}
        style={styles.tabs}
      />
      <PagedList
        key={choice.tab}
        model={list}
        renderItem={renderItem}
        shape="facts"
        emptyText="还没有相关数据产生"
        endText="-------- 数据已到底了 --------"
      />
      {assign && isOwner && (
        <FootBar>
          {ids ? (
            <>
              <SelectedCount ids={ids} />
              <Button type="default" size="small" onPress={selection.stop}>
                取消
              </Button>
              <Button size="small" onPress={chooseClerk}>
                分配
              </Button>
            </>
          ) : (
            <Button size="small" onPress={selection.start}>
              资源分配
            </Button>
          )}
        </FootBar>
      )}
      <LoadingMark visible={busy} text="正在提交..." />
      {children}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: theme.padding,
  },
  tabs: { marginHorizontal: theme.margin },
});
