import { EditorFrame } from 'app/components/page/EditorFrame';
import { PageContainer } from 'app/components/page/PageContainer';
import { RecordBody } from 'app/components/page/RecordBody';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { useRecord } from 'app/components/record/useRecord';
import { useOneRun } from 'app/components/useOneRun';
import { storeDetail } from 'app/features/home/storeDetail';
import { dispatch } from 'app/state/model';
import { Switch } from 'framework/ui-kit/Switch';
import { useState } from 'react';
import { leads } from '../leads';

/** Whether all clerks of the store see all its leads. */
export default function LeadShareAll() {
  const isOwner = storeDetail.getState().role === 'shopower';
  return (
    <EditorFrame title="商机共享" refusal={!isOwner && '只有店主可以设置商机共享'}>
      <Setting />
    </EditorFrame>
  );
}

function Setting() {
  const record = useRecord(async () => !!(await dispatch(leads.getSharesAll())));
  return <RecordBody of={record}>{(shares) => <ShareSwitch initial={shares} />}</RecordBody>;
}

function ShareSwitch({ initial }: { initial: boolean }) {
  const [shares, setShares] = useState(initial);
  const { run, busy } = useOneRun(async (share: boolean) => {
    await dispatch(leads.setSharesAll(share));
    setShares(share);
  });
  return (
    <PageContainer>
      <InfoList>
        <Fact
          label="商机共享"
          extra={
            <Switch
              accessibilityLabel="商机共享"
              value={shares}
              disabled={busy}
              onValueChange={(share) => void run(share)}
            />
          }
        />
      </InfoList>
    </PageContainer>
  );
}
