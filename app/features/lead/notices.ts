/*
 * Turns the loose extras of a notification into the parameters of the lead screens. Each entry
 * checks what its screen needs and answers with `missing` when the lead, or the ids to share,
 * can't be made out.
 */
import { type Extra, idIn, listIn, missing, type Notices, numberIn, recordIn } from 'app/router/noticeParams';
import { readLead } from './leadService';
import type { Lead, LeadMember } from './leadTypes';
import type { LeadRoutes } from './routes';

/** Leads can't be asked for by themselves: the notification brings the whole. */
function leadIn(value: unknown) {
  const lead = recordIn<Lead>(value, { items: [], acts: [], opportunityCategories: [] });
  // An id of 0 or an empty name counts as missing. No store is handed to `readLead`, so a lead
  // that doesn't name its store stays without one.
  return lead?.id && lead.name ? readLead(lead) : missing('商机');
}

const known = ({ opportunity }: Extra) => ({ opportunity: leadIn(opportunity) });

/** "11,12" */
const idsIn = (value: unknown) =>
  String(value ?? '')
    .split(',')
    .filter((id) => idIn(id));

export const leadNotices: Notices<LeadRoutes> = {
  OpportunityDetail: known,
  OpportunityEdit: known,
  ItemCategories: () => missing('商机'),
  OpportunityShare: known,
  OpportunityShareUser({ oppoId, oppoIds, shareUserList }) {
    const [one, several] = [numberIn(oppoId), idsIn(oppoIds)];
    // Either form is enough: a single id, or at least one usable id in the list.
    if (!one && !several.length) return missing('商机');
    return { oppoId: one, oppoIds: several, shareUserList: listIn<LeadMember>(shareUserList) };
  },
  OpportunityShareLog: known,
  StoreOpportunityDetail: known,
};
