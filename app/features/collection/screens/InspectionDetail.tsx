/*
 * Shows one inspection record: its approval, who inspected and when, and the answers by section. A
 * record handed over in the params can show at once, while the loader finds it by id among the
 * store's records for the activity. The answers are unpacked from the record's text and shape both
 * the date row and the sections. Returning to the screen reloads the record, and the edit button
 * passes on the one shown.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { useReturn } from 'app/components/page/useReturn';
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { RecordSection } from 'app/components/record/RecordSection';
import { useHandedRecord } from 'app/components/record/useRecord';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment } from 'react';
import { Text } from 'react-native';
import { answersOf, shownSections } from '../inspection';
import { inspections } from '../records';
import type { CollectionRoutes } from '../routes';

/** How a store was found at an inspection, and what the head office says to it. */
export default function InspectionDetail({ params }: { params: CollectionRoutes['StoreInspectionDetail'] }) {
  // The activity's title isn't displayed here; it travels on to the form.
  const { id, activityId, title } = params;
  // `may` asks for the right to edit, a different key from the one that inspections carries for
  // filing.
  const { storeId, may } = useOpenedStore();
  // The loader needs activityId and storeId besides the id, since getRecord searches a whole
  // listing.
  const record = useHandedRecord(
    () => dispatch(inspections.getRecord({ id, activityId, storeId })),
    params.item,
  );
  // It may have been corrected: what showed before must not be corrected again.
  useReturn(record.reload);
  // Editing is offered while the record is pending (0) or rejected, and not once it is approved
  // (1). Section titles serve as React keys, so two shown sections mustn't share one; the same
  // goes for captions within a section.
  return (
    <DetailPage
      title="终端检查资料收集详情"
      record={record}
      headerRight={(item) =>
        may('store-data-edit') &&
        (item.status === 0 || inspections.isRejected(item)) && (
          <HeaderText onPress={() => router.push('StoreInspectionCreate', { activityId, title, item })}>
            编辑
          </HeaderText>
        )
      }
    >
      {(item) => {
        // Unpacked once for each shown record, so the date and the sections rest on the same
        // answers.
        const answers = answersOf(item.extraJson);
        // A status without a text of its own reads '--'.
        const { text = '--', color } = inspections.status(item.status);
        return (
          <>
            <RecordSection
              label="审批信息"
              rows={[
                { label: '审批状态', value: text, color },
                inspections.isRejected(item) && {
                  label: '驳回原因',
                  value: item.rejectReason || '--',
                  color: theme.red,
                },
              ]}
            />
            <RecordSection
              label="检查人员信息"
              rows={[
                { label: '检查人员', value: item.name || '--' },
                { label: '检查时间', value: answers.checkDate || '--' },
              ]}
            />
            {shownSections(answers).map(({ title: label, rows, photos }) => (
              <RecordSection key={label} label={label} rows={rows}>
                {photos.map(
                  ({ caption, list }) =>
                    list.length > 0 && (
                      <Fragment key={caption}>
                        {!!caption && <Text style={styles.caption}>{caption}</Text>}
                        <PhotoStrip photos={list} label={caption || label} alone />
                      </Fragment>
                    ),
                )}
              </RecordSection>
            ))}
          </>
        );
      }}
    </DetailPage>
  );
}

/**
 * The negative bottom margin draws the strip 4 units closer to its caption.
 */
const styles = createStyles({
  caption: {
    marginTop: theme.padding,
    marginBottom: -4,
    marginLeft: theme.padding,
    fontSize: 12,
    lineHeight: 18,
    color: theme.color_text_secondary,
  },
});
