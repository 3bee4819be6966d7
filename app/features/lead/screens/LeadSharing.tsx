/*
 * Shows with whom a lead is shared and the history of that sharing, and lets the user add or
 * remove clerks. Members and history are two separate records: the members carry the page, and the
 * history is shown below them. The reload and refresh given to the page and to the clerk picker
 * cover both, as each change of the members can also add to the history.
 */
import { DashSection } from 'app/components/DashSection';
import { DetailPage } from 'app/components/page/DetailPage';
import { LoadFailed } from 'app/components/page/LoadFailed';
import { Fact, Facts } from 'app/components/record/Fact';
import { SectionCard } from 'app/components/record/SectionCard';
import { useRecord } from 'app/components/record/useRecord';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { currentProfileId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { phrase } from 'framework/core/phrase';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { View } from 'react-native';
import { leads } from '../leads';
import { ShareRecords } from '../parts/ShareRecords';
import type { LeadParams } from '../routes';

/** The clerks with whom a lead is shared, and how that came. */
export default function LeadSharing({ params: { opportunity: lead } }: { params: LeadParams }) {
  const { storeId } = useOpenedStore();
  const sharing = useRecord(() => dispatch(leads.getMembers({ leadId: lead.id, storeId })));
  const log = useRecord(() => dispatch(leads.getShareRecords(lead.id)));
  // Builds a handler that starts both records at once. Only the promise of the members is
  // returned, so the caller doesn't wait for the history.
  const both = (ask: 'reload' | 'refresh') => () => {
    void log[ask]();
    return sharing[ask]();
  };
  // The two functions come after the spread and so replace those of the members' record; in the
  // other order the history would go stale.
  return (
    <DetailPage title="商机共享" record={{ ...sharing, reload: both('reload'), refresh: both('refresh') }}>
      {(members, act) => {
        // The current user is left out of the rows but stays in members. If nobody else has the
        // lead, the dashed box for adding is shown instead of the card.
        const others = members.filter(({ id }) => !isSameId(id, currentProfileId()));
        // Passes the full list, not just the others: the picker leaves out the current user and
        // sends on whoever it was given but can't offer.
        const add = () =>
          router.push('OpportunityShareUser', {
            oppoId: lead.id,
            shareUserList: members,
            onSaveCallBack: both('reload'),
          });
        // A failed history shows its own retry below the members, who stay usable. While it is
        // loading or empty, nothing is drawn there.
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
                            label={phrase`删除${name}`}
                            onPress={() =>
                              act({
                                // Names one clerk and one lead, so the other members needn't be
                                // sent again.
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
            {log.failed ? (
              <LoadFailed refusal={log.refusal} onRetry={log.reload} />
            ) : (
              !!log.record?.length && <ShareRecords records={log.record} />
            )}
          </>
        );
      }}
    </DetailPage>
  );
}

const styles = createStyles({
  // The finger's area reaches into the row's own margins.
  delete: { marginVertical: -12, marginRight: -12 },
});
