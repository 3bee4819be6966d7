/*
 * Shows the history of how one lead was shared, loaded by the lead's id when the screen opens.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { leads } from '../leads';
import { ShareRecords } from '../parts/ShareRecords';
import type { LeadParams } from '../routes';

export default function LeadShareLog({ params: { opportunity } }: { params: LeadParams }) {
  // An empty list is a valid answer here and gets its own text instead of a blank page.
  const record = useRecord(() => dispatch(leads.getShareRecords(opportunity.id)));
  return (
    <DetailPage title="商机共享" record={record}>
      {(records) =>
        records.length > 0 ? <ShareRecords records={records} /> : <EmptyPage text="还没有共享记录" />
      }
    </DetailPage>
  );
}
