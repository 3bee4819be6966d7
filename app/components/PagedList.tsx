/*
 * Shows the state of a paged model in a `FlatList` and turns gestures into its actions: a pull
 * dispatches `refresh`, nearing the end or pressing a retry dispatches `loadMore`. Rows, page
 * number and failure live in the model; only the pull's spinner is local. A failure shows in one
 * of two places: over the whole list when there are no rows, in the foot when there are some.
 */
import { PullRefresh } from 'framework/ui-kit/PullRefresh';
import { createStyles, rem } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { memo, type ReactElement, type ReactNode, useCallback, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  Pressable,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { useLoading } from '../models/loading';
import { dispatch, useModel } from '../models/model';
import type { PagedModel } from '../models/pagedModel';
import { EmptyPage } from './EmptyPage';

interface PagedListProps<Row, Query extends object> {
  model: PagedModel<Row, Query>;
  /** Rows are drawn anew when this function changes: keep it the same while it draws the same. */
  renderItem: (row: Row, index: number) => ReactNode;
  /**
   * Has to be unique across all loaded pages, not just within one, since `FlatList` uses it as the
   * React key.
   */
  keyOf: (row: Row) => string | number;
  emptyText: string;
  /** Stands below the last row of the last page. */
  endText?: string;
  header?: ReactElement;
  /** Between two rows. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
}

/** The rows of a paged model: pulling refreshes them, and the next page comes before the end is reached. */
export function PagedList<Row, Query extends object>({
  model,
  renderItem,
  keyOf,
  emptyText,
  endText,
  header,
  gap = theme.margin,
  style,
}: PagedListProps<Row, Query>) {
  const { list, pageNo, nomore, failed, loading } = useModel(model);
  // Kept apart from the model's `loading`, so the pull spinner turns for a user's pull and not for
  // other loads.
  const [pulled, setPulled] = useState(false);
  const more = useLoading(`${model.namespace}/loadMore`);

  const refresh = async () => {
    setPulled(true);
    // The rejection is swallowed so that the next line runs and the spinner stops after a failed
    // refresh too.
    await dispatch(model.refresh()).catch(() => {});
    setPulled(false);
  };
  const loadMore = () => {
    dispatch(model.loadMore());
  };
  // A new function here would make `FlatList` draw its rows again, hence the callback. The cast is
  // needed because `memo` fixes the row type of `ListRow` to `unknown`.
  const renderRow = useCallback(
    ({ item, index }: { item: Row; index: number }) => (
      <ListRow
        row={item}
        index={index}
        gap={gap}
        render={renderItem as (row: unknown, index: number) => ReactNode}
      />
    ),
    [renderItem, gap],
  );

  // With no rows, page 0 and no request running, this is true but `empty` is false, so the list
  // stays blank: "no data" is claimed only once a page number above 0 shows that something was
  // loaded.
  const nothing = list.length === 0 && !loading && !more;
  const empty = failed ? (
    <Pressable style={styles.fill} accessibilityRole="button" onPress={loadMore}>
      <EmptyPage text="加载失败，点击重试" />
    </Pressable>
  ) : (
    pageNo > 0 && <EmptyPage text={emptyText} />
  );
  // `onEndReached` does nothing before the first page, and nothing after a failure, so a broken
  // connection isn't asked again with each scroll; only a press retries. A threshold of 1 asks
  // when the end is one list height away.
  return (
    <FlatList
      style={[styles.list, style]}
      contentContainerStyle={styles.content}
      data={list}
      renderItem={renderRow}
      keyExtractor={(row) => String(keyOf(row))}
      refreshControl={<PullRefresh refreshing={pulled} onRefresh={refresh} />}
      onEndReached={() => pageNo > 0 && !failed && loadMore()}
      onEndReachedThreshold={1}
      initialNumToRender={10}
      windowSize={9}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListEmptyComponent={nothing && empty ? empty : null}
      ListFooterComponent={
        <ListFoot
          busy={more}
          failed={failed && list.length > 0}
          onRetry={loadMore}
          text={nomore && list.length > 0 ? endText : undefined}
        />
      }
    />
  );
}

interface ListRowProps {
  row: unknown;
  index: number;
  gap: number;
  render: (row: unknown, index: number) => ReactNode;
}

/**
 * `memo` compares props shallowly: when a page is appended, earlier rows are skipped as long as
 * their row objects and `render` are the same ones.
 */
const ListRow = memo(function ListRow({ row, index, gap, render }: ListRowProps) {
  return <View style={{ paddingBottom: rem(gap) }}>{render(row, index)}</View>;
});

interface ListFootProps {
  busy: boolean;
  failed: boolean;
  onRetry: () => void;
  text?: string;
}

/** Says below the last row how the next page is getting on. */
export function ListFoot({ busy, failed, onRetry, text }: ListFootProps) {
  // Comes before `failed`, so a retry shows the spinner even if the old failure is still set. Each
  // outcome uses the same fixed-height style, so the list's length doesn't jump.
  if (busy)
    return (
      <View style={styles.foot}>
        <ActivityIndicator size="small" color={theme.brand_primary} />
      </View>
    );
  if (failed)
    return (
      <Pressable style={styles.foot} accessibilityRole="button" onPress={onRetry}>
        <Text style={styles.retry}>点击重试</Text>
      </Pressable>
    );
  return <View style={styles.foot}>{text && <Text style={styles.end}>{text}</Text>}</View>;
}

const styles = createStyles({
  list: { flex: 1 },
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 4, paddingHorizontal: theme.padding },
  foot: { height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  retry: { fontSize: 14, color: theme.brand_primary },
  end: { fontSize: 12, color: theme.gray },
});
