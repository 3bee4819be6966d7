/*
 * Frames the form for a record: `FormPage` with the activity's name on top and, for an existing
 * record, its state and any reason for rejection, followed by the caller's sections.
 */
import { FormPage } from 'app/components/page/FormPage';
import { RecordSection } from 'app/components/record/RecordSection';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';
import type { AnyDraft, AnyRecord } from '../collectionService';
import type { Records } from '../records';
import type { FormParams } from '../routes';

/**
 * `refusal` is taken out because the page works it out itself from the rights for `records.key`.
 * The other props of `FormPage` pass through unchanged.
 */
interface RecordFormPageProps<Row extends AnyRecord, Draft extends AnyDraft>
  extends Omit<ComponentProps<typeof FormPage>, 'refusal'> {
  records: Records<Row, Draft>;
  params: FormParams<Row>;
}

/** A form for an activity's record: what it is for and how the record was judged, then its sections. */
export function RecordFormPage<Row extends AnyRecord, Draft extends AnyDraft>({
  records,
  params: { title, item },
  children,
  ...page
}: RecordFormPageProps<Row, Draft>) {
  const { may } = useOpenedStore();
  // Without an item the record is new, and the rows for state and rejection are left out.
  const status = item && records.status(item.status);
  return (
    <FormPage {...page} refusal={!may(records.key) && '您没有填报资料的权限'}>
      <RecordSection
        label="活动信息"
        rows={[
          { label: '活动名称', value: title || '--' },
          !!status && { label: '状态', value: status.text ?? '--', color: status.color },
          !!item &&
            records.isRejected(item) && {
              label: '驳回原因',
              value: item.rejectReason || '--',
              color: theme.red,
            },
        ]}
      />
      {children}
    </FormPage>
  );
}
