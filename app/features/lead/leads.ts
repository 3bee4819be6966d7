import { defineList } from 'app/components/lists/defineList';
import { currentStore, currentStoreId, hasStoreKey } from 'app/features/home/currentStore';
import { currentProfileId } from 'app/features/user/user';
import { withEffects } from 'app/state/model';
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
  fetch: getDealerLeads,
});

export const leads = withEffects(
  { namespace: 'leads' },
  {
    async search({ text, ...page }: PageQuery & { text: string }) {
      const found = await getLeads({ ...page, searchContent: text, storeId: currentStoreId() });
      return found.data ?? [];
    },
    /** The leads of a store about customers with this number. */
    findByMobile: ({ mobile, storeId }: LeadPayload) =>
      allRows((page) => getLeads({ searchContent: mobile, storeId, ...page })),
    /** The lead as it is now, unless it was cancelled. */
    findAgain: async ({ id, storeId }: Lead) =>
      (await allRows((page) => getLeads({ ...newest, storeId, ...page }))).find((lead) => lead.id === id),
    save: saveLead,
    cancel: (ids: readonly (number | string)[]) => cancelLeads(ids),
    /** Whom a lead is shared with. */
    getMembers: async (leadId: number | string) =>
      (await getLeadMembers(currentStoreId(), leadId)).filter(({ share }) => share),
    getShareRecords,
    /** With several leads the clerks join those who share them already; with one they take their place. */
    share: ({ leadIds, members }: { leadIds: readonly (number | string)[]; members: LeadMember[] }) =>
      shareLeads(leadIds.map(String), members),
    shareOne: ({ leadId, members }: { leadId: number; members: LeadMember[] }) => shareLead(leadId, members),
    unshare: ({ leadId, clerkId }: { leadId: number; clerkId: number }) => unshareLead(leadId, clerkId),
    getSharesAll: () => getSharesAll(currentStoreId()),
    setSharesAll: (share: boolean) => setSharesAll(currentStoreId(), share),
  },
);

/** Clerks cancel and share only the leads that they brought. */
export const isOwnLead = ({ createById }: Lead) =>
  currentStore.getState().role !== 'clerk' || (!!createById && createById === currentProfileId());

/** Whether the lead can be worked with: in its own store, and until it has become an order. */
export const isWorkable = ({ storeId, orderSerial }: Lead) =>
  !orderSerial && String(storeId) === String(currentStoreId()) && hasStoreKey('opportunity_edit');
