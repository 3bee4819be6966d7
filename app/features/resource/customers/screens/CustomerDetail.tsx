/*
 * Shows a potential customer at once from the record handed over by the route, then works with
 * what findAgain brings. The sections, the edit button and the foot all read the same customer,
 * and changes from the foot or the edit form reach it through change. The follow records are a
 * second record, loaded by id, with a failure and a retry of their own.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { LoadFailed } from 'app/components/page/LoadFailed';
import { useReturn } from 'app/components/page/useReturn';
import { RecordSection } from 'app/components/record/RecordSection';
import { Timeline } from 'app/components/record/Timeline';
import { type PageRecord, useHandedRecord, useRecord } from 'app/components/record/useRecord';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import type { FollowRecord } from '../../resourceTypes';
import type { CustomerParams } from '../../routes';
import { customers, mayEdit } from '../customers';
import { CustomerFoot } from '../parts/CustomerFoot';
import { CustomerSections } from '../parts/CustomerSections';

/** A potential customer, who is followed until he buys or is given up. */
export default function CustomerDetail({ params: { item } }: { params: CustomerParams }) {
  const store = useOpenedStore();
  // When the customer is not found again, the record already held stays in place, so the page does
  // not go blank.
  const page = useHandedRecord(
    async (held = item) => (await dispatch(customers.findAgain({ customer: held, store }))) ?? held,
    item,
  );
  const { record: customer = item, change } = page;
  const log = useRecord(() => dispatch(customers.getFollowRecords(item.id)));

  // Reloads both records but returns only the customer's promise: the page does not wait for the
  // log, which shows its own failure.
  const refresh = () => {
    void log.refresh();
    return page.refresh();
  };
  // A change in the form may have been done although its answer was lost.
  useReturn(refresh);

  // The form calls refresh with the saved draft, so change puts the new values on this page.
  const edit = () => router.push('PotentialCustomerEdit', { data: customer, refresh: change });
  return (
    <DetailPage
      title="意向客户详情"
      record={{ ...page, reload: refresh, refresh }}
      headerRight={() => mayEdit(customer, store) && <HeaderText onPress={edit}>编辑</HeaderText>}
      foot={(_customer, act) => <CustomerFoot customer={customer} act={act} onChange={change} />}
    >
      {() => (
        <>
          <CustomerSections customer={customer} />
          <FollowLog log={log} />
        </>
      )}
    </DetailPage>
  );
}

/**
 * Keys count down from the length: three records get 3, 2, 1. One added at the front gets 4 and
 * the others keep theirs.
 */
function FollowLog({
  log: { record: follows = [], failed, refusal, reload },
}: {
  log: PageRecord<FollowRecord[]>;
}) {
  // While there are no records the section stays hidden, unless loading failed, because the retry
  // is inside it.
  if (!follows.length && !failed) return null;
  return (
    <RecordSection label="跟进记录">
      {failed ? (
        <LoadFailed refusal={refusal} onRetry={reload} />
      ) : (
        <Timeline
          entries={follows.map(({ followDesc, updatedBy, updatedAt }, place) => ({
            key: follows.length - place,
            title: momentOf(updatedAt),
            lines: [phrase`跟进人：${updatedBy}`, phrase`跟进内容：${followDesc}`],
          }))}
        />
      )}
    </RecordSection>
  );
}
