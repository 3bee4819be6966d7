import { router } from 'app/router/router';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pagedSearch, type SearchQuery, type SearchState } from './pagedSearch';
import { RowList } from './RowList';
import { SearchBar } from './SearchBar';

const PAUSE_MS = 200;

interface SearchListProps<Row> {
  /** One page of what matches the text. It reports its own failures. */
  search: (query: SearchQuery) => Promise<readonly Row[] | null | undefined>;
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
  const latest = useRef(search);
  latest.current = search;
  const [state, setState] = useState<SearchState<Row>>({
    rows: [],
    busy: false,
    failed: false,
    nomore: true,
  });
  const [pages] = useState(() => pagedSearch<Row>((query) => latest.current(query), setState));

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const type = (text: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => pages.start(text), PAUSE_MS);
  };

  const { text, ...found } = state;
  return (
    <View style={styles.page}>
      <SearchBar
        autoFocus={autoFocus}
        placeholder={placeholder}
        onLeftPress={() => router.pop()}
        onChangeText={type}
      />
      <RowList
        {...found}
        renderItem={renderRow}
        keyOf={keyOf}
        gap={gap}
        emptyText={text === undefined ? undefined : `没有搜索到“${text}"的信息`}
        loadMore={pages.more}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.fill_grey } });
