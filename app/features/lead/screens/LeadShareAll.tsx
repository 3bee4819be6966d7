/*
 * Lets the shop owner switch on or off that the store's leads are shared with all its clerks. The
 * screen first looks at the role in the opened store; Setting then loads the current value and
 * sends each change of the switch through the page's act.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { useRecord } from 'app/components/record/useRecord';
import { type OpenedStore, useOpenedStore } from 'app/features/home/useOpenedStore';
import { dispatch } from 'app/state/model';
import { Switch } from 'framework/ui-kit/Switch';
import { leads } from '../leads';

const TITLE = '商机共享';

/** Whether all clerks of the store see all its leads. */
export default function LeadShareAll() {
  const { role, storeId } = useOpenedStore();
  // Setting is mounted only for the owner, so for other roles its request isn't even made and a
  // refusal is shown.
  return role === 'shopower' ? (
    <Setting storeId={storeId} />
  ) : (
    <EditorFrame title={TITLE} refusal="只有店主可以设置商机共享" />
  );
}

function Setting({ storeId }: Pick<OpenedStore, 'storeId'>) {
  // Turned into a real boolean, so an empty answer shows as a switch that is off.
  const record = useRecord(async () => !!(await dispatch(leads.getSharesAll(storeId))));
  return (
    <DetailPage title={TITLE} record={record}>
      {(shares, act) => (
        <InfoList>
          <Fact
            label={TITLE}
            extra={
              <Switch
                accessibilityLabel={TITLE}
                value={shares}
                onValueChange={(share) =>
                  act({ send: () => dispatch(leads.setSharesAll({ storeId, share })), isOnce: true })
                }
              />
            }
          />
        </InfoList>
      )}
    </DetailPage>
  );
}
