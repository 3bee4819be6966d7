/*
 * Keeps the leads of stores in `state.leads` and decides who may see, change, share or cancel
 * them. Handlers that name a lead by its id fetch it through leadFor, which throws before anything
 * is written if the user or the lead's condition rules the action out. Lists show open leads only.
 * Whether a lead is open is worked out from `state.orders` at each request, so a lead comes back
 * by itself when its order is cancelled.
 */
import type { Lead, LeadDraft, LeadMember, ShareRecord } from 'app/features/lead/leadTypes';
import dayjs from 'dayjs';
import { hasId } from 'framework/core/ids';
import { type Api, data, once, refuse, refused, type User } from '../api';
import { now } from '../clock';
import { nextId, page } from '../rows';
import type { State } from '../state';
import { dealerStores, needPermission } from './companies';
import { roleIn, storeFor } from './stores';
import { jobsOf } from './users';

const LEADS = '/api/parvenza/mobile/businessOpportunities';

export interface LeadRecord extends Lead {
  storeId: number;
  createById: number;
  updatedAt: number;
  /** The clerks who may work with it besides the one who brought it. */
  sharedWith: number[];
  /** The latest first. */
  shareRecords: ShareRecord[];
  /**
   * Cancelling only sets this flag; the record stays in `state.leads`, and leadFor and isOpen turn
   * it away.
   */
  isCancelled?: boolean;
  /** The order that it became, unless that was cancelled. */
  orderId?: number;
}

type Sent = LeadDraft & { id?: number; storeId?: number; operateCode?: string };

/**
 * The only fields taken from a request body. The id, store, creator and sharing aren't among them,
 * so an update can't move a lead or change its owner.
 */
const written = [
  'name',
  'mobile',
  'sex',
  'province',
  'city',
  'region',
  'address',
  'doorplate',
  'adCode',
  'longitude',
  'latitude',
  'deposit',
  'purposeLevel',
  'opportunityCategories',
  'items',
  'acts',
  'introducer',
  'introducerMobile',
  'remark',
] as const satisfies (keyof LeadDraft)[];

/**
 * Copies just the fields that were sent: one left out of an update keeps its old value, while one
 * sent empty overwrites it.
 */
const contentOf = (sent: LeadDraft) =>
  Object.fromEntries(written.filter((field) => field in sent).map((field) => [field, sent[field]]));

/** Whether the lead waits for somebody: it wasn't cancelled, and is no order yet. */
const isOpen = (state: State, { isCancelled, orderId }: LeadRecord) =>
  !isCancelled && !state.orders.some(({ id, status }) => id === orderId && status > 0);

/**
 * The sharing, the order and the time of the last update stay out of what the app receives.
 */
const shown = (lead: LeadRecord) =>
  Object.fromEntries(
    (['id', 'storeId', 'createBy', 'createById', 'createdAt', ...written] as const).map((member) => [
      member,
      lead[member],
    ]),
  );

/** Clerks see what they brought and what is shared with them; the others see all of the store. */
const isSeenBy = (state: State, user: User, { storeId, createById, sharedWith }: LeadRecord) => {
  // Without a role in the store the lead is hidden. A clerk needs one of three grounds: having
  // brought it, being on its list, or a store that shares all its leads.
  const role = roleIn(user, storeId);
  if (role !== 'clerk') return !!role;
  return (
    createById === user.userId || sharedWith.includes(user.userId) || state.storesThatShareLeads.has(storeId)
  );
};

/** A lead that the user may work with; `own` only for those who may also give it away. */
function leadFor(state: State, user: User, id: unknown, own?: 'own') {
  // Ids are compared as text, since those from a path are strings and those in a body may be
  // numbers.
  const lead = state.leads.find((one) => String(one.id) === String(id));
  // Missing, cancelled and unseen leads get the same answer, so the reply doesn't tell them apart.
  if (!lead || lead.isCancelled || !isSeenBy(state, user, lead)) throw refused('商机不存在或已取消');
  storeFor(state, user, lead.storeId, 'opportunity_edit');
  if (own && roleIn(user, lead.storeId) === 'clerk' && lead.createById !== user.userId)
    throw refused('只能操作自己创建的商机');
  // Checked last, so only those who may work with the lead learn that it became an order.
  if (!isOpen(state, lead)) throw refused('该商机已转为订单');
  return lead;
}

/**
 * Gives the first reason against the content, or undefined when it can be taken.
 */
const refusalOf = ({ name, mobile = '', deposit, purposeLevel }: Sent) => {
  if (!name) return '请输入客户姓名';
  if (!/^1\d{10}$/.test(mobile)) return '请输入以1开头11位手机号码';
  // Up to six digits and two decimals: 123456.5 passes, 1234567 and 1.234 don't. An empty deposit
  // or a 0 isn't checked.
  if (deposit && !/^\d{1,6}(\.\d{0,2})?$/.test(String(deposit))) return '定金格式不正确';
  return [1, 2, 3, 4, 5].includes(Number(purposeLevel)) ? undefined : '请选择购买意向';
};

function create(state: State, user: User, sent: Sent) {
  // Throws unless the user may edit leads in this store, so it has to come before the content is
  // looked at.
  const { id: storeId = 0 } = storeFor(state, user, sent.storeId, 'opportunity_edit').storeBasicDto;
  const refusal = refusalOf(sent);
  if (refusal) return refuse(refusal);
  const id = nextId(state.leads);
  state.leads.push({
    ...(contentOf(sent) as unknown as Lead),
    id,
    storeId: Number(storeId),
    createBy: user.realName,
    createById: user.userId,
    createdAt: now(),
    updatedAt: now(),
    sharedWith: [],
    shareRecords: [],
  });
  return data({ id });
}

/**
 * The whole content is checked again, so an update must carry name, mobile and level even if only
 * the remark changes.
 */
function update(state: State, user: User, id: unknown, sent: Sent) {
  const lead = leadFor(state, user, id);
  const refusal = refusalOf(sent);
  if (refusal) return refuse(refusal);
  Object.assign(lead, contentOf(sent), { updatedAt: now() });
  return data(true);
}

/** Those who work in the lead's store and didn't bring it. */
const clerksOf = (state: State, { storeId, createById }: LeadRecord) =>
  state.users.filter(
    (one) => one.userId !== createById && jobsOf(one).some((job) => String(job.storeId) === String(storeId)),
  );

/**
 * Replaces the list of sharers: `ids` is the complete wanted list, and callers add or remove by
 * passing the current one enlarged or reduced. Ids of people who don't work in the store, or of
 * the creator, drop out silently. A record is written even when nobody is left.
 */
function share(state: State, user: User, lead: LeadRecord, ids: readonly number[]) {
  const sharers = clerksOf(state, lead).filter(({ userId }) => hasId(ids, userId));
  lead.sharedWith = sharers.map(({ userId }) => userId);
  lead.shareRecords.unshift({
    createdAt: now(),
    boCreatorName: lead.createBy ?? '',
    sharedNames: sharers.map(({ realName }) => realName).join('、') || '无',
    shareOpertationName: user.realName,
  });
}

/** The lead of an order that is being placed. */
export const leadToOrder = (state: State, user: User, id: unknown) =>
  id ? leadFor(state, user, id) : undefined;

/**
 * The earliest creation time for each range. On 15 May, 1 begins on 1 May at midnight and 3 begins
 * on 15 February at the present time of day.
 */
const since: Record<string, () => number> = {
  0: () => 0,
  1: () => dayjs(now()).startOf('month').valueOf(),
  3: () => dayjs(now()).subtract(3, 'month').valueOf(),
};

function found(state: State, user: User, query: Record<string, string>) {
  const storeId = storeFor(state, user, query.storeId).storeBasicDto.id;
  const { range = '0', searchContent = '', orderByTime, orderByLevel } = query;
  // An unknown range falls back to 0, which lets leads of any age through.
  const from = (since[range] ?? since[0])?.() ?? 0;
  // Anything but 'asc' sorts downwards. By default the highest level comes first, a missing level
  // counts as 3, and equal levels are ordered by the latest update.
  const way = (order?: string) => (order === 'asc' ? 1 : -1);
  return state.leads
    .filter((lead) => lead.storeId === storeId && isOpen(state, lead) && isSeenBy(state, user, lead))
    .filter(({ createdAt }) => Number(createdAt) >= from)
    .filter(({ name, mobile }) => [name, mobile].some((known) => known.includes(searchContent.trim())))
    .sort(
      (one, other) =>
        way(orderByLevel) * ((one.purposeLevel ?? 3) - (other.purposeLevel ?? 3)) ||
        way(orderByTime) * (one.updatedAt - other.updatedAt),
    );
}

export function addLeads(api: Api) {
  api.get(`${LEADS}/view`, ({ state, user, query }) => page(found(state, user, query), query, shown));
  api.get('/api/parvenza/pc/businessOpportunity/paging', ({ state, user, query }) => {
    needPermission(user, 'opportunity-list');
    // The map serves twice: its keys limit the leads to the dealer's stores, and its values name
    // the store in each row.
    const names = new Map(dealerStores(state, user).map(({ storeBasicDto: { id, name } }) => [id, name]));
    const leads = state.leads
      .filter((lead) => isOpen(state, lead) && names.has(lead.storeId))
      .sort((one, other) => other.updatedAt - one.updatedAt);
    return page(leads, query, (lead) => ({ ...shown(lead), storeName: names.get(lead.storeId) }));
  });

  api.post<Sent>(`${LEADS}/create`, ({ state, user, body }) =>
    once(state, body.operateCode, () => create(state, user, body)),
  );
  api.put<Sent>(`${LEADS}/:id/update`, ({ state, user, params, body }) =>
    once(state, body.operateCode, () => update(state, user, params.id, body)),
  );
  api.put<unknown[]>(`${LEADS}/cancel`, ({ state, user, body }) => {
    // All of them or none.
    const leads = body.map((id) => leadFor(state, user, id, 'own'));
    for (const lead of leads) lead.isCancelled = true;
    return data(true);
  });

  api.get(`${LEADS}/:storeId/:id/view_share_list`, ({ state, user, params }) => {
    const lead = leadFor(state, user, params.id, 'own');
    return data(
      clerksOf(state, lead).map(({ userId, realName, phone }) => ({
        id: userId,
        name: realName,
        mobile: phone,
        share: lead.sharedWith.includes(userId),
      })),
    );
  });
  api.get(`${LEADS}/:id/view_bos_record`, ({ state, user, params }) =>
    data(leadFor(state, user, params.id, 'own').shareRecords),
  );
  // The body is the full list for this one lead: clerks who are left out lose it.
  api.put<LeadMember[]>(`${LEADS}/:id/share_list`, ({ state, user, params, body }) => {
    const ids = body.map(({ id }) => id);
    share(state, user, leadFor(state, user, params.id, 'own'), ids);
    return data(true);
  });
  api.put<{ opportunityIds: string[]; shares: LeadMember[] }>(
    `${LEADS}/share_list`,
    ({ state, user, body }) => {
      // Every lead is fetched before any is shared, so one refusal leaves them all unchanged.
      const leads = body.opportunityIds.map((id) => leadFor(state, user, id, 'own'));
      const ids = body.shares.map(({ id }) => id);
      // Here the ids are added to those each lead already has. Duplicates do no harm, because
      // share picks from the store's people and meets each of them once.
      for (const lead of leads) share(state, user, lead, [...lead.sharedWith, ...ids]);
      return data(true);
    },
  );
  api.delete(`${LEADS}/:id/:clerkId/delete_share`, ({ state, user, params }) => {
    const lead = leadFor(state, user, params.id, 'own');
    share(
      state,
      user,
      lead,
      lead.sharedWith.filter((id) => String(id) !== params.clerkId),
    );
    return data(true);
  });

  api.get(`${LEADS}/:storeId/view_share_status`, ({ state, user, params }) =>
    data(
      state.storesThatShareLeads.has(
        Number(storeFor(state, user, params.storeId, 'opportunity_share').storeBasicDto.id),
      ),
    ),
  );
  api.put<{ share: boolean }>(`${LEADS}/:storeId/share_all`, ({ state, user, params, body }) => {
    // The set must hold numbers: isSeenBy looks up the lead's numeric storeId, and a text '7'
    // would not match 7.
    const id = Number(storeFor(state, user, params.storeId, 'opportunity_share').storeBasicDto.id);
    // Ending this leaves the `sharedWith` of single leads alone, so clerks named there still see
    // them.
    if (body.share) state.storesThatShareLeads.add(id);
    else state.storesThatShareLeads.delete(id);
    return data(true);
  });
}
