import { DashSection } from 'app/components/DashSection';
import { DetailPage } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { Fact, Facts } from 'app/components/record/Fact';
import { SectionCard } from 'app/components/record/SectionCard';
import { Timeline } from 'app/components/record/Timeline';
import { useRecord } from 'app/components/record/useRecord';
import { currentProfileId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { View } from 'react-native';
import { leads } from '../leads';
import type { Lead, ShareRecord } from '../leadTypes';
import type { LeadParams } from '../routes';

const TITLE = '商机共享';

export default function LeadSharing({ params: { opportunity } }: { params: LeadParams }) {
  if (!opportunity) return <EditorFrame title={TITLE} refusal="请从商机列表打开商机" />;
  return <Sharing lead={opportunity} />;
}

/** The clerks with whom a lead is shared, and how that came. */
function Sharing({ lead }: { lead: Lead }) {
  const record = useRecord(() => dispatch(leads.getSharing(lead.id)));
  return (
    <DetailPage title={TITLE} record={record}>
      {({ members, records }, act) => {
        const others = members.filter(({ id }) => id !== currentProfileId());
        const add = () =>
          router.push('OpportunityShareUser', {
            oppoId: lead.id,
            shareUserList: members,
            onSaveCallBack: record.reload,
          });
        return (
          <>
            {others.length > 0 ? (
              <SectionCard label="共享人员" operations={[{ text: '添加', icon: 'antplus', onPress: add }]}>
                <Facts>
                  {others.map(({ id, name }) => (
                    <Fact
                      key={id}
                      label={name}
                      extra={
                        <View style={styles.delete}>
                          <IconButton
                            icon="antdelete"
                            label={`删除${name}`}
                            onPress={() =>
                              act({
                                send: () => dispatch(leads.unshare({ leadId: lead.id, clerkId: id })),
                                done: '删除成功',
                              })
                            }
                          />
                        </View>
                      }
                    />
                  ))}
                </Facts>
              </SectionCard>
            ) : (
              <DashSection title="添加共享人" onPress={add} />
            )}
            {records.length > 0 && (
              <SectionCard label="共享记录">
                <Timeline entries={records.map(entryOf)} />
              </SectionCard>
            )}
          </>
        );
      }}
    </DetailPage>
  );
}

const entryOf = (change: ShareRecord, place: number) => ({
  key: place,
  lines: [
    `修改时间：${momentOf(change.createdAt)}`,
    `创建人：${change.boCreatorName}`,
    `共享人：${change.sharedNames}`,
    `操作人：${change.shareOpertationName}`,
  ],
});

const styles = createStyles({
  // The finger's area reaches into the row's own margins.
  delete: { marginVertical: -12, marginRight: -12 },
});
