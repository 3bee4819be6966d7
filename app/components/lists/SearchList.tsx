/*
 * Joins a search bar to a list that loads page by page. Typed text goes through `useSearchText` to
 * `pages.start`, the answers come back as `state`, and `RowList` asks for further pages through
 * `pages.more`. Nothing is asked for until the user types.
 */
import { router } from 'app/router/router';
import type { Found } from 'app/state/pages';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReturn } from '../page/useReturn';
import { noHits } from './noHits';
import type { SearchQuery } from './pagedSearch';
import { RowList } from './RowList';
import { SearchBar } from './SearchBar';
import { usePagedSearch } from './usePagedSearch';
import { useSearchText } from './useSearchText';

/**
 * Counted anew from each change of the text; Enter doesn't wait for it.
 */
const PAUSE_MS = 200;

interface SearchListProps<Row> {
  /** One page of what matches the text. It reports its own failures. */
  search: (query: SearchQuery) => Promise<Found<Row>>;
  renderRow: (row: Row, index: number) => ReactNode;
  keyOf: (row: Row) => string | number;
  placeholder?: string;
  autoFocus?: boolean;
  /** Between two rows. */
  gap?: number;
}

/** A whole search screen: searches while the user types. */
export function SearchList<Row>({
  search,
  renderRow,
  keyOf,
  placeholder = '请输入',
  autoFocus = true,
  gap,
}: SearchListProps<Row>) {
  // The newest `search` is used for each call, but `keyOf` is kept from the first render for
  // paging, so it must not depend on later props.
  const { state, pages } = usePagedSearch(search, keyOf);
  const typing = useSearchText(PAUSE_MS, pages.start);
  // A row that was opened may have been changed there.
  useReturn(() => void pages.refresh());

  // `text` stays undefined until page one is answered, which holds back the empty text while a new
  // search runs.
  const { text, list, ...found } = state;
  return (
    <View style={styles.page}>
      <SearchBar
        {...typing}
        autoFocus={autoFocus}
        placeholder={placeholder}
        onLeftPress={() => router.leave()}
      />
      <RowList
        {...found}
        rows={list}
        renderItem={renderRow}
        keyOf={keyOf}
        gap={gap}
        emptyText={text === undefined ? undefined : noHits(text)}
        loadMore={pages.more}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.fill_grey } });
