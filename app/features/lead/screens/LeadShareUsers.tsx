import { ClerkPicker } from 'app/features/staff/parts/ClerkPicker';
import { currentProfileId } from 'app/features/user/user';
import { dispatch } from 'app/state/model';
import { leads } from '../leads';
import type { LeadMember } from '../leadTypes';
import type { ShareParams } from '../routes';

/** Chooses the clerks with whom leads are shared. */
export default function LeadShareUsers({ params }: { params: ShareParams }) {
  const { oppoId, oppoIds = [], shareUserList = [], onSaveCallBack } = params;
  const share = async (chosen: readonly LeadMember[], offered: readonly LeadMember[]) => {
    // Whoever has the lead and can't be chosen here keeps it.
    const hidden = shareUserList.filter(({ id }) => !offered.some((clerk) => clerk.id === id));
    const members = [...chosen, ...hidden].map((member) => ({ ...member, share: true }));
    await dispatch(
      oppoId ? leads.shareOne({ leadId: oppoId, members }) : leads.share({ leadIds: oppoIds, members }),
    );
    onSaveCallBack?.();
  };
  return (
    <ClerkPicker
      title="选择共享人"
      role="checkbox"
      start={shareUserList.map(({ id }) => id)}
      without={currentProfileId()}
      emptyText="没有可以共享的店员"
      savingText="正在提交..."
      send={share}
      done={() => '共享成功'}
    />
  );
}
