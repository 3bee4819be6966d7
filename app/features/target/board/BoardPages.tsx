/*
 * Draws the leads and the sales as two swipeable pages, each with a total table above a detail
 * table. A BoardKind holds what differs between them, and Page does the rest for both. Page first
 * settles whose figures to show, the store's or one clerk's, then blanks them while others load,
 * and lets boardRows turn them into rows. Each page has its own RecordBody, so one can fail or
 * load without the other.
 */
import { RecordBody } from 'app/components/page/RecordBody';
import type { PageRecord } from 'app/components/record/useRecord';
import { isSameId } from 'framework/core/ids';
import { Carousel } from 'framework/ui-kit/Carousel';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { StatTable } from '../parts/StatTable';
import type { BoardRecord } from './board';
import { boardRows, leadBoard, salesBoard } from './boardRows';
import type { ClerkFigures } from './boardService';

/**
 * These heads stand over the rows that boardRows makes from leadBoard, so a change in the number
 * or order of columns concerns both.
 */
const leadColumns = [
  { head: '名称', width: 1.3 },
  { head: '数量', width: 1 },
  { head: '占比', width: 1 },
];
const salesColumns = [
  { head: '名称', width: 1.35 },
  { head: '业绩\n(单位：万元)', width: 1.32 },
  { head: '订单数量', width: 0.93 },
  { head: '客单值\n(单位：元)', width: 1.17 },
  { head: '占比', width: 0.83 },
];

/** A page's two tables, of all customers and of those whom the store went out to win. */
interface BoardKind {
  /**
   * Taken from boardRows itself, so that the type follows its first parameter.
   */
  board: Parameters<typeof boardRows>[0];
  columns: typeof leadColumns;
  total: string;
  /**
   * Page picks a title with record.of, so the keys have to be the values that it can take.
   */
  detail: { store: string; clerks: string };
  /** Whose figures show where the clerk has none. */
  without?: (clerks: readonly ClerkFigures[]) => Partial<ClerkFigures>;
}

const leadPage: BoardKind = {
  board: leadBoard,
  columns: leadColumns,
  total: '意向客户-总体情况',
  detail: { store: '意向客户-主动引流明细', clerks: '意向客户-主动引流分布明细' },
  // Falls back to the first clerk, or to an empty object when there are none, so the tables still
  // appear. The sales page has no fallback and then shows no tables.
  without: ([first = {}]) => first,
};
const salesPage: BoardKind = {
  board: salesBoard,
  columns: salesColumns,
  total: '总体销售情况',
  detail: { store: '主动营销销售明细', clerks: '主动营销销售情况明细' },
};

interface BoardPagesProps {
  leads: PageRecord<BoardRecord>;
  sales: PageRecord<BoardRecord>;
  /** The clerk whose figures show among those of the clerks. */
  userId?: number | '';
}

/** Two pages to swipe: the potential customers, and the sales. Neither waits for the other. */
export const BoardPages = ({ leads, sales, userId }: BoardPagesProps) => (
  <Carousel names={['意向客户', '销售']} style={styles.pages}>
    <View style={styles.pages}>
      <RecordBody of={leads}>
        {(record) => <Page kind={leadPage} record={record} busy={leads.busy} userId={userId} />}
      </RecordBody>
    </View>
    <View style={styles.pages}>
      <RecordBody of={sales}>
        {(record) => <Page kind={salesPage} record={record} busy={sales.busy} userId={userId} />}
      </RecordBody>
    </View>
  </Carousel>
);

interface PageProps {
  kind: BoardKind;
  record: BoardRecord;
  /** Another period's figures are on their way: dashes stand in their place. */
  busy: boolean;
  userId: BoardPagesProps['userId'];
}

/** Other figures are read from their top. */
function Page({ kind: { board, columns, total, detail, without }, record, busy, userId }: PageProps) {
  const view = useRef<ScrollView>(null);
  // Depends on record alone: a change of busy leaves the scroll position as it is, and a new
  // record brings it back to the top.
  useEffect(() => view.current?.scrollTo({ y: 0, animated: true }), [record]);

  // With clerks 3 and 5 in the figures, userId 5 picks the second. An unmatched 9 gives clerk 3 on
  // the leads page and undefined on the sales page.
  const clerk =
    record.of === 'clerks'
      ? (record.figures.find((one) => isSameId(one.userId, userId)) ?? without?.(record.figures))
      : undefined;
  const held = record.of === 'store' ? record.figures : clerk;
  // An empty object keeps the tables in place without the old numbers. With nothing held the
  // result stays undefined, so busy alone doesn't bring up tables.
  const figures = held && busy ? {} : held;
  // Reads the name from clerk and not from figures, so it stays in the title while the figures are
  // blanked.
  const titled = (title: string) => (record.of === 'store' ? title : `${clerk?.name ?? ''}-${title}`);
  return (
    <ScrollView ref={view} contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      {figures && (
        <>
          <StatTable title={titled(total)} columns={columns} rows={boardRows(board, 'total', figures)} />
          <StatTable
            title={titled(detail[record.of])}
            columns={columns}
            rows={boardRows(board, 'detail', figures)}
          />
        </>
      )}
    </ScrollView>
  );
}

const styles = createStyles({
  pages: { flex: 1 },
  page: { paddingHorizontal: theme.padding },
});
