/*
 * Lets the user choose clerks and shares one lead or several with them. With oppoId the chosen
 * members become that lead's whole list; with oppoIds they are added to each lead. The sender made
 * by sharingOf can look up whether the wanted sharing is already in place.
 */
import { sendOnce } from 'app/components/form/sendOnce';
import { type OpenedStore, useOpenedStore } from 'app/features/home/useOpenedStore';
import { ClerkPicker } from 'app/features/staff/parts/ClerkPicker';
import { currentProfileId } from 'app/features/user/user';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { useState } from 'react';
import { leads } from '../leads';
import type { LeadMember } from '../leadTypes';
import type { ShareParams } from '../routes';

/** Sets anew whom one lead is shared with, or shares several with more clerks. */
function sharingOf({ oppoId, oppoIds = [] }: ShareParams, storeId: OpenedStore['storeId']) {
  const send = (members: LeadMember[]) =>
    dispatch(
      oppoId ? leads.shareOne({ leadId: oppoId, members }) : leads.share({ leadIds: oppoIds, members }),
    );
  return sendOnce({
    send,
    // Every wanted clerk must be a member of every lead. For a single lead the number must agree
    // too: with A and B wanted and A, B and C found, one lead isn't done yet, while several leads
    // are.
    async find(members) {
      const all = await Promise.all(
        (oppoId ? [oppoId] : oppoIds).map((leadId) => dispatch(leads.getMembers({ leadId, storeId }))),
      );
      const isShared = all.every(
        (now) =>
          members.every(({ id }) => now.some((member) => isSameId(member.id, id))) &&
          (!oppoId || now.length === members.length),
      );
      // Gives undefined, not false, when the sharing wasn't found.
      return isShared || undefined;
    },
    change: (_shared, members) => send(members),
    stands: (_shared, members) =>
      oppoId ? undefined : `商机已共享给${members.map(({ name }) => name).join('、')}`,
  });
}

/** Chooses the clerks with whom leads are shared. */
export default function LeadShareUsers({ params }: { params: ShareParams }) {
  const { shareUserList = [], onSaveCallBack } = params;
  const { storeId } = useOpenedStore();
  // Built once and kept, so a second attempt goes through the same sender as the first.
  const [shareOnce] = useState(() => sharingOf(params, storeId));
  const share = async (chosen: readonly LeadMember[], offered: readonly LeadMember[]) => {
    // Whoever has the lead and can't be chosen here keeps it.
    const hidden = shareUserList.filter(({ id }) => !offered.some((clerk) => isSameId(clerk.id, id)));
    // If A and B have the lead but only A is offered, unticking A sends B alone; without the
    // hidden ones B would silently lose the lead.
    const members = [...chosen, ...hidden].map((member) => ({ ...member, share: true }));
    // A failed share throws here, so the opener isn't told to reload or to end its selection.
    await shareOnce(members);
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
