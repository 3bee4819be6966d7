import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { RecordSection } from 'app/components/record/RecordSection';
import { Timeline } from 'app/components/record/Timeline';
import { useRecord } from 'app/components/record/useRecord';
import { storeDetail } from 'app/features/home/storeDetail';
import { currentUserId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { useState } from 'react';
import type { FollowRecord, PotentialCustomer } from '../../resourceTypes';
import type { CustomerParams } from '../../routes';
import { GIVEN_UP } from '../customerStatus';
import { customers } from '../customers';
import { CustomerFoot } from '../parts/CustomerFoot';
import { CustomerSections } from '../parts/CustomerSections';

/** A potential customer, who is followed until he buys or is given up. */
export default function CustomerDetail({ params: { item } }: { params: CustomerParams }) {
  const [customer, setCustomer] = useState(item);
  const change = (changes: Partial<PotentialCustomer>) => setCustomer((now) => ({ ...now, ...changes }));
  const { record: follows, ...log } = useRecord(() => dispatch(customers.getFollowRecords(item.id)));
  const mayEdit =
    customer.followStatus !== GIVEN_UP &&
    (storeDetail.getState().role === 'shopower' || customer.userId === currentUserId());

  /** Somebody else has changed the customer, or only the answer to a change was lost. */
  const refresh = async () => {
    log.refresh();
    const now = await dispatch(customers.findAgain(customer));
    if (now) setCustomer(now);
  };

  const edit = () => router.push('PotentialCustomerEdit', { data: customer, refresh: change });
  return (
    <DetailPage
      title="意向客户详情"
      record={{ ...log, refresh, record: customer, busy: false, failed: false }}
      headerRight={() => mayEdit && <HeaderText onPress={edit}>编辑</HeaderText>}
      foot={(_customer, act) => (
        <CustomerFoot customer={customer} follows={follows} act={act} onChange={change} />
      )}
    >
      {() => (
        <>
          <CustomerSections customer={customer} />
          {!!follows?.length && <FollowLog records={follows} />}
        </>
      )}
    </DetailPage>
  );
}

const FollowLog = ({ records }: { records: readonly FollowRecord[] }) => (
  <RecordSection label="跟进记录">
    <Timeline
      entries={records.map(({ followDesc, updatedBy, updatedAt }, place) => ({
        key: records.length - place,
        title: momentOf(updatedAt),
        lines: [`跟进人：${updatedBy}`, `跟进内容：${followDesc}`],
      }))}
    />
  </RecordSection>
);
