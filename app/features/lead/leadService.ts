import { readCombo } from 'app/features/goods/readCombo';
import { agent } from 'framework/core/agent';
import type { Id } from 'framework/core/ids';
import { readRows, withLists } from 'framework/core/lists';
import { agreed, bodyOf, given, type Page, type PageQuery, path, replyOf } from 'framework/core/request';
import type { Lead, LeadMember, LeadPayload, ShareRecord } from './leadTypes';

const LEADS = '/api/parvenza/mobile/businessOpportunities';

type Order = 'asc' | 'desc';

export interface LeadQuery {
  storeId?: Id;
  /** "0" all, "1" of this month, "3" of the last three months. */
  range: string;
  orderByTime: Order;
  orderByLevel: Order;
}

interface LeadSearchQuery {
  storeId?: Id;
  searchContent: string;
}

/** A lead as it comes, with all of its lists. One that doesn't say whose it is belongs to the store that was asked for. */
export function readLead(reply: Lead, storeId?: Id): Lead {
  const lead = withLists(reply, 'opportunityCategories', 'items', 'acts');
  return { ...lead, storeId: lead.storeId ?? storeId, acts: lead.acts.map(readCombo) };
}

const pageOf = async (request: Parameters<typeof bodyOf>[0], storeId?: Id) =>
  readRows(await bodyOf<Page<Lead> | null>(request), (lead) => readLead(lead, storeId));

export const getLeads = (query: (LeadQuery | LeadSearchQuery) & PageQuery) =>
  pageOf(agent.get(`${LEADS}/view`).query(query), query.storeId);

/** The leads of all stores of the dealer. */
export const getDealerLeads = (query: PageQuery) =>
  pageOf(agent.get('/api/parvenza/pc/businessOpportunity/paging').query(query));

/** Without an id the lead is new. */
export const saveLead = (lead: LeadPayload & { operateCode: string }) =>
  given(
    bodyOf(
      (lead.id ? agent.put(`${LEADS}${path`/${lead.id}/update`}`) : agent.post(`${LEADS}/create`)).send(lead),
    ),
  );
export const cancelLeads = (ids: readonly Id[]) => replyOf(agent.put(`${LEADS}/cancel`).send(ids));

const listOf = async <Row>(request: Parameters<typeof bodyOf>[0]) =>
  (await bodyOf<Row[] | null>(request)) ?? [];

export const getLeadMembers = (storeId: Id | undefined, leadId: Id) =>
  listOf<LeadMember>(agent.get(`${LEADS}${path`/${storeId}/${leadId}/view_share_list`}`));
export const getShareRecords = (leadId: Id) =>
  listOf<ShareRecord>(agent.get(`${LEADS}${path`/${leadId}/view_bos_record`}`));

/** Shares the lead with these clerks and nobody else. */
export const shareLead = (leadId: Id, members: readonly LeadMember[]) =>
  given(bodyOf(agent.put(`${LEADS}${path`/${leadId}/share_list`}`).send(members)));
/** Shares each of the leads with these clerks, too. */
export const shareLeads = (opportunityIds: readonly string[], shares: readonly LeadMember[]) =>
  replyOf(agent.put(`${LEADS}/share_list`).send({ opportunityIds, shares }));
export const unshareLead = (leadId: Id, clerkId: Id) =>
  replyOf(agent.del(`${LEADS}${path`/${leadId}/${clerkId}/delete_share`}`));

/** Whether the store shares all its leads with all its clerks. */
export const getSharesAll = (storeId?: Id) =>
  bodyOf<boolean>(agent.get(`${LEADS}${path`/${storeId}/view_share_status`}`));
export const setSharesAll = (storeId: Id | undefined, share: boolean) =>
  agreed(agent.put(`${LEADS}${path`/${storeId}/share_all`}`).send({ share }));
