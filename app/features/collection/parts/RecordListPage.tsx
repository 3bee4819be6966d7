/*
 * Lists the records of the activity held in the model and offers the ways to file, correct or open
 * one. `records` supplies the data and the rules on state and deadline, and the caller's `card`
 * supplies the look of each record. With `openRecord` a press on a card leads to the record's own
 * page; without it the card carries an edit button instead.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { CodeText } from 'app/components/record/codes';
import { FactGrid, type FactGridProps } from 'app/components/record/FactGrid';
import { hasStoreKey } from 'app/features/home/currentStore';
import { useModel } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback } from 'react';
import { View } from 'react-native';
import type { Activity, AnyDraft, AnyRecord } from '../collectionService';
import type { Records } from '../records';
import type { FormParams } from '../routes';

interface CardParts {
  title: string;
  facts: FactGridProps['facts'];
  /** Below the facts. */
  more?: ReactNode;
}

interface RecordListPageProps<Row> {
  title: string;
  /** Opens the form for a new record, or for the one to correct. */
  openForm: (params: FormParams<Row>) => void;
  /** Opens the record on a page of its own, from which it is corrected. */
  openRecord?: (record: Row, activity: Activity | undefined) => void;
  /** How a record looks. */
  card: (record: Row, activity: Activity | undefined) => CardParts;
}

/** The store's records for an activity, with the ways to file and to correct one. */
export function RecordListPage<Row extends AnyRecord, Draft extends AnyDraft>({
  title,
  records,
  openForm,
  openRecord,
  card,
}: RecordListPageProps<Row> & { records: Records<Row, Draft> }) {
  // May be undefined, so `form` and the callbacks that receive the activity have to cope with
  // that.
  const activity = useModel(records.activity, ({ held }) => held);
  const mayFile = hasStoreKey(records.key);
  // Does nothing without an activity. Called without an item it opens the form for a new record,
  // otherwise for the one to correct. `activityTitle` steps in when `title` is null or undefined,
  // but not when it is empty.
  const form = useCallback(
    (item?: Row) =>
      activity &&
      openForm({ activityId: activity.id, title: activity.title ?? activity.activityTitle, item }),
    [activity],
  );

  // Renewed when the activity or the right to file changes. Between such changes it keeps the
  // `card`, `openForm` and `openRecord` of an earlier render, so these shouldn't rely on other
  // values that change.
  const renderRecord = useCallback(
    (record: Row) => {
      const { title: name, facts, more } = card(record, activity);
      return (
        <ListCard
          title={name}
          extra={<CodeText of={records.status(record.status)} none="--" />}
          onPress={openRecord && (() => openRecord(record, activity))}
          footer={
            !openRecord &&
            mayFile &&
            records.isOpenFor(record, activity) && (
              <Button type="default" size="small" onPress={() => form(record)}>
                编辑
              </Button>
            )
          }
        >
          <FactGrid
            facts={[
              records.isRejected(record) && {
                label: '驳回原因：',
                value: record.rejectReason || '--',
                color: theme.red,
                wide: true,
              },
              ...facts,
            ]}
          />
          {more && <View style={styles.more}>{more}</View>}
        </ListCard>
      );
    },
    [activity, mayFile],
  );

  // A new record needs an open activity, whereas the edit button asks `isOpenFor` about the single
  // record. The arrow around `form()` keeps whatever a press passes along from being taken for a
  // record to correct.
  return (
    <ListPage
      title={title}
      list={records}
      headerRight={
        mayFile && records.isOpen(activity) && <HeaderText onPress={() => form()}>新建</HeaderText>
      }
      renderItem={renderRecord}
      emptyText="还没有开始收集资料"
    />
  );
}

const styles = createStyles({
  // Photos bring their own margins.
  more: { marginTop: -6, marginHorizontal: -theme.padding, marginBottom: -theme.padding },
});
