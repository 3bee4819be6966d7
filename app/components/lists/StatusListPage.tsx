import { dispatch, useModel } from 'app/state/model';
import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { PageNavBar } from '../page/PageNavBar';
import { PagedList } from './PagedList';

interface StatusListPageProps<Row, Query extends object>
  extends ComponentProps<typeof PagedList<Row, Query>> {
  title: string;
  tabs: readonly string[];
  /** What a tab asks for, with the filters as they stand. */
  queryOf: (tab: number) => Query;
  /** An icon in the header: opens a search, or the filters. */
  headerRight?: ReactNode;
  /** Lies over the page, like a drawer with filters. */
  children?: ReactNode;
}

/**
 * A list with a tab for each status. The screen loads the first page in its `onEnter`; the model keeps the
 * tab until the screen is left.
 */
export function StatusListPage<Row, Query extends object>({
  title,
  tabs,
  queryOf,
  headerRight,
  children,
  ...list
}: StatusListPageProps<Row, Query>) {
  const { model } = list;
  const selected = useModel(model, ({ selectedIndex }) => selectedIndex);

  useEffect(() => () => void dispatch(model.setSelectedIndex(0)), [model]);

  const select = (tab: number) => {
    dispatch(model.setSelectedIndex(tab));
    dispatch(model.load(queryOf(tab)));
  };

  return (
    <View style={styles.page}>
      <PageNavBar rightContent={headerRight}>{title}</PageNavBar>
      <SegmentedControl
        values={tabs}
        selectedIndex={selected}
        onValueChange={(_text, tab) => select(tab)}
        style={styles.tabs}
      />
      {/* Every tab starts at its top. */}
      <PagedList key={selected} {...list} />
      {children}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  tabs: { marginHorizontal: theme.margin },
});
