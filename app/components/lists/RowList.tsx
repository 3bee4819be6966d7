import { createStyles, rem } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import {
  memo,
  type ReactElement,
  type ReactNode,
  useCallback,
  useDeferredValue,
  useEffect,
  useRef,
} from 'react';
import {
  ActivityIndicator,
  type FlatListProps,
  Pressable,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { EmptyPage } from '../page/EmptyPage';
import { LoadFailed } from '../page/LoadFailed';
import { LoadingMark } from '../page/LoadingMark';
import { Skeleton, type SkeletonShape } from '../page/Skeleton';
import { Rows } from './Rows';
import { useNearEnd } from './useNearEnd';

const RETRY_MS = 1500;
const none: readonly never[] = [];
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

/** How a list looks, wherever its rows come from. */
export interface RowListLook<Row> {
  /** Rows are drawn anew when this function changes: keep it the same while it draws the same. */
  renderItem: (row: Row, index: number) => ReactNode;
  /** Stands below the last row of the last page. */
  endText?: string;
  header?: ReactElement;
  /** Between two rows. */
  gap?: number;
  /** What the rows look like until they are there. */
  shape?: SkeletonShape;
  style?: StyleProp<ViewStyle>;
}

interface RowListProps<Row> extends RowListLook<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => string | number;
  /** Shown in place of rows; missing until the first page is there. */
  emptyText?: string;
  /** A page is on its way: the next one, or the first. */
  busy: boolean;
  /** The next page did not arrive: the user may ask for it again. */
  failed: boolean;
  /** Why it can't be had: then there is nothing to ask for again. */
  refusal?: string;
  nomore: boolean;
  /** Does nothing while a page is on its way and after the last one. */
  loadMore: () => void;
  refreshControl?: FlatListProps<Row>['refreshControl'];
}

/** The scrolling rows of a list that arrives page by page. */
export function RowList<Row>({
  rows,
  renderItem,
  keyOf,
  emptyText,
  endText,
  header,
  gap = theme.margin,
  shape = 'pictures',
  style,
  busy,
  failed,
  refusal,
  nomore,
  loadMore,
  refreshControl,
}: RowListProps<Row>) {
  const renderRow = useCallback(
    ({ item, index }: { item: Row; index: number }) => (
      <ListRow row={item} index={index} gap={gap} render={renderItem} />
    ),
    [renderItem, gap],
  );

  // The page around the rows shows first, and a tap doesn't wait for rows to be drawn.
  const drawn = useDeferredValue<readonly Row[]>(rows, none);

  // A page that failed is asked for again when the user scrolls on, though not at once.
  const failedAt = useRef(0);
  useEffect(() => {
    if (failed) failedAt.current = Date.now();
  }, [failed]);
  // Before the first rows are drawn nobody knows whether they fill the screen, and more of them would hold that up.
  const counted = drawn.length > 0 ? rows : none;
  const scrolling = useNearEnd(counted, () => {
    const isTooSoon = failed && Date.now() - failedAt.current < RETRY_MS;
    if (counted.length > 0 && !isTooSoon) loadMore();
  });

  const state = { busy, failed, refusal, onRetry: loadMore };
  return (
    <>
      <Rows
        {...scrolling}
        style={[styles.list, style]}
        contentContainerStyle={[styles.content, rows.length === 0 && styles.full]}
        data={drawn}
        renderItem={renderRow}
        keyExtractor={(row) => String(keyOf(row))}
        refreshControl={refreshControl}
        // Rows that come above those in sight don't move them; browsers do this by themselves.
        maintainVisibleContentPosition={keepPlace}
        initialNumToRender={4}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        ListHeaderComponent={header}
        ListEmptyComponent={rows.length > 0 ? null : <NoRows {...state} text={emptyText} shape={shape} />}
        ListFooterComponent={
          drawn.length > 0 ? <Foot {...state} text={nomore ? endText : undefined} /> : null
        }
      />
      <LoadingMark visible={busy && emptyText === undefined && rows.length > 0} />
    </>
  );
}

interface ListRowProps<Row> {
  row: Row;
  index: number;
  gap: number;
  render: (row: Row, index: number) => ReactNode;
}

const ListRow = memo(function ListRow<Row>({ row, index, gap, render }: ListRowProps<Row>) {
  return <View style={{ paddingBottom: rem(gap) }}>{render(row, index)}</View>;
}) as <Row>(props: ListRowProps<Row>) => ReactNode;

interface StateProps extends Pick<RowListProps<never>, 'busy' | 'failed' | 'refusal'> {
  text?: string;
  onRetry: () => void;
}

function NoRows({ busy, failed, text, shape, ...asked }: StateProps & { shape: SkeletonShape }) {
  if (failed && !busy) return <LoadFailed {...asked} />;
  if (text !== undefined) return <EmptyPage text={text} />;
  return busy ? <Skeleton shape={shape} /> : null;
}

function Foot({ busy, failed, refusal, text, onRetry }: StateProps) {
  if (failed && !busy && !refusal)
    return (
      <Pressable style={styles.foot} accessibilityRole="button" onPress={onRetry}>
        <Text style={styles.retry}>点击重试</Text>
      </Pressable>
    );
  return (
    <View style={styles.foot}>
      {busy ? (
        <ActivityIndicator color={theme.brand_primary} />
      ) : (
        <Text style={styles.end}>{failed ? refusal : text}</Text>
      )}
    </View>
  );
}

const styles = createStyles({
  list: { flex: 1 },
  full: { flexGrow: 1 },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
  foot: { height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  retry: { fontSize: 14, color: theme.brown },
  end: { fontSize: 12, color: theme.gray },
});
