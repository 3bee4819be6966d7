import { defineList } from 'app/components/lists/defineList';
import { currentStoreId } from 'app/features/home/currentStore';
import type { StoreId } from 'app/features/home/storeService';
import { withEffects } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { allRows, type PageQuery } from 'framework/core/request';
import {
  cancelLeads,
  getDealerLeads,
  getLeadMembers,
  getLeads,
  getShareRecords,
  getSharesAll,
  type LeadQuery,
  saveLead,
  setSharesAll,
  shareLead,
  shareLeads,
  unshareLead,
} from './leadService';
import type { Lead, LeadMember, LeadPayload } from './leadTypes';

const orders = [
  { value: 'desc', label: '从高到低' },
  { value: 'asc', label: '从低到高' },
];

const newest = { range: '0', orderByTime: 'desc', orderByLevel: 'desc' } as const;

/** The leads of the store that was entered. */
export const leadList = defineList<Lead, LeadQuery>({
  namespace: 'opportunity',
  pageSize: 10,
  keyOf: ({ id }) => id,
  fetch: getLeads,
  always: () => ({ ...newest, storeId: currentStoreId() }),
  tabs: [
    { text: '全部', query: { range: '0' } },
    { text: '当月', query: { range: '1' } },
    { text: '近三个月', query: { range: '3' } },
  ],
  filters: [
    { kind: 'radio', key: 'orderByTime', label: '更新时间', options: orders },
    { kind: 'radio', key: 'orderByLevel', label: '意向等级', options: orders },
  ],
});

/** The leads of the dealer's stores. */
export const dealerLeadList = defineList<Lead, object>({
  namespace: 'storeOpportunity',
  pageSize: 10,
  keyOf: ({ id }) => id,
  fetch: getDealerLeads,
});

export const leads = withEffects(
  { namespace: 'leads' },
  {
    search: ({ text, ...query }: PageQuery & { text: string; storeId: StoreId | undefined }) =>
      getLeads({ ...query, searchContent: text }),
    /** The leads of a store about customers with this number. */
    findByMobile: ({ mobile, storeId }: LeadPayload) =>
      allRows((page) => getLeads({ searchContent: mobile, storeId, ...page })),
    /** The lead as it is now, unless it was cancelled: most often still under its number. */
    async findAgain({ id, mobile, storeId }: Lead) {
      for (const asked of [{ searchContent: mobile }, newest]) {
        const alike = await allRows((page) => getLeads({ ...asked, storeId, ...page }));
        const found = alike.find((lead) => isSameId(lead.id, id));
        if (found) return found;
      }
      return undefined;
    },
    save: saveLead,
    cancel: (ids: readonly (number | string)[]) => cancelLeads(ids),
    /** Whom a lead is shared with. */
    getMembers: async ({ leadId, storeId }: { leadId: number | string; storeId: StoreId | undefined }) =>
      (await getLeadMembers(storeId, leadId)).filter(({ share }) => share),
    getShareRecords,
    /** With several leads the clerks join those who share them already; with one they take their place. */
    share: ({ leadIds, members }: { leadIds: readonly (number | string)[]; members: LeadMember[] }) =>
      shareLeads(leadIds.map(String), members),
    shareOne: ({ leadId, members }: { leadId: number; members: LeadMember[] }) => shareLead(leadId, members),
    unshare: ({ leadId, clerkId }: { leadId: number; clerkId: number }) => unshareLead(leadId, clerkId),
    getSharesAll,
    setSharesAll: ({ storeId, share }: { storeId: StoreId | undefined; share: boolean }) =>
      setSharesAll(storeId, share),
  },
);
