/*
 * Builds a whole list screen around one list model. The chosen tab, search text and filters live
 * in the model's state as `choice`; the search field, the tabs and the drawer change it by
 * dispatching `list.choose`, or `list.reset` from the drawer, and the page draws itself from it
 * again. `PagedList` reads its rows from the same model, so it needs nothing but the model and the
 * look. Only whether the drawer is open is kept here.
 */
import { dispatch, useModel } from 'app/state/model';
import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { EditorFrame } from '../page/EditorFrame';
import { HeaderIcon } from '../page/HeaderIcon';
import { PageNavBar } from '../page/PageNavBar';
import type { List } from './defineList';
import { FilterDrawer } from './FilterDrawer';
import { filterQuery } from './filters';
import { noHits } from './noHits';
import { PagedList } from './PagedList';
import type { RowListLook } from './RowList';
import { SearchField } from './SearchBar';
import { useListText } from './useListText';

/**
 * The look is handed on to `PagedList` after the page's own settings, so a `shape` from the caller
 * replaces 'facts'.
 */
interface ListPageProps<Row, Query extends object> extends RowListLook<Row> {
  title: string;
  list: List<Row, Query>;
  emptyText: string;
  /** Puts the number of all rows behind the title. */
  showTotal?: boolean;
  /** Stands in the header, before the filters. */
  headerRight?: ReactNode;
  /** Lies over the page or below the rows. */
  children?: ReactNode;
}

/** A list with its tabs, filters and search field. The screen's file exports the list's `onEnter` too. */
export function ListPage<Row, Query extends object>({
  title,
  list,
  emptyText,
  showTotal,
  headerRight,
  children,
  ...rows
}: ListPageProps<Row, Query>) {
  const { tabs, filters, search } = list;
  const choice = useModel(list, (state) => state.choice);
  // While it is null or undefined the title stands alone; a total of 0 is still shown, as `(0)`.
  const total = useModel(list, (state) => state.total);
  const [filtering, setFiltering] = useState(false);
  // Judged by the query the filters yield, not by the raw values: a choice that adds no key to it
  // lights no mark and leaves the empty text as it is.
  const isFiltered = Object.keys(filterQuery(filters, choice.filters)).length > 0;
  // Filters go before search text, and text before the plain message. With a filter set and the
  // text 'abc', an empty list blames the filters; with 'abc' alone it shows `noHits('abc')`.
  const noRows = isFiltered ? '没有搜索到符合条件的信息' : choice.text ? noHits(choice.text) : emptyText;

  // Has to stay below the hooks: a refusal may come or go between renders, and React needs the
  // same hooks to run in each of them.
  const refusal = list.refusal?.();
  if (refusal) return <EditorFrame title={title} refusal={refusal} />;
  return (
    <View style={styles.page}>
      <PageNavBar
        rightContent={
          (headerRight || filters.length > 0) && (
            <>
              {headerRight}
              {filters.length > 0 && (
                <View>
                  <HeaderIcon icon="korlo_shaixuan1" label="筛选" onPress={() => setFiltering(true)} />
                  {isFiltered && <View style={styles.mark} />}
                </View>
              )}
            </>
          )
        }
      >
        {showTotal && total != null ? `${title}(${total})` : title}
      </PageNavBar>
      {search && (
        <ListSearch
          placeholder={search.placeholder}
          text={choice.text}
          onSearch={(text) => dispatch(list.choose({ text }))}
        />
      )}
      {tabs.length > 0 && (
        <SegmentedControl
          values={tabs.map(({ text }) => text)}
          selectedIndex={choice.tab}
          onValueChange={(_text, tab) => dispatch(list.choose({ tab }))}
          style={styles.tabs}
        />
      )}
      {/* Every tab starts at its top. */}
      <PagedList key={choice.tab} model={list} emptyText={noRows} shape="facts" {...rows} />
      {children}
      {filters.length > 0 && (
        <FilterDrawer
          visible={filtering}
          filters={filters}
          values={choice.filters}
          onClose={() => setFiltering(false)}
          onOk={(values) => dispatch(list.choose({ filters: values }))}
          onReset={(left) => dispatch(list.reset(left))}
        />
      )}
    </View>
  );
}

interface ListSearchProps {
  placeholder: string;
  text: string;
  onSearch: (text: string) => void;
}

/**
 * A component of its own, so that `useListText` runs just for lists that have a search, without a
 * hook behind a condition in `ListPage`.
 */
const ListSearch = ({ placeholder, text, onSearch }: ListSearchProps) => (
  <SearchField {...useListText(text, onSearch)} placeholder={placeholder} style={styles.search} />
);

/**
 * `mark` lets touches through, so a press on the red dot still reaches the filter icon below it.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  tabs: { marginHorizontal: theme.margin },
  search: { marginHorizontal: theme.margin },
  mark: {
    position: 'absolute',
    top: 10,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.red,
    pointerEvents: 'none',
  },
});
