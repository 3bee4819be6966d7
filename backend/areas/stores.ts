/*
 * Decides who may reach a store and what they may do there, for the routes below and for other
 * areas. `roleIn` reads the role from the user's jobs, `storeFor` holds it against the table of
 * rights, and `storeInView` tries the dealer's side first and falls back on `storeFor`. A refusal
 * is thrown as a 403, so callers can use the returned store without testing it.
 */
import type { StoreAddress } from 'app/features/home/storeService';
import { type Api, data, PlainText, Stop, type User } from '../api';
import type { State } from '../state';
import { hasPermission, seesStore } from './companies';
import { jobsOf } from './users';

/** Who may do what in a store. */
const rights = {
  order_create: ['shopower', 'clerk'],
  order_edit: ['shopower', 'clerk'],
  order_cancel: ['shopower'],
  store_address: ['shopower'],
  opportunity_edit: ['shopower', 'clerk'],
  opportunity_share: ['shopower'],
  staff_list: ['shopower', 'admin'],
  staff_edit: ['shopower'],
  sample: ['shopower', 'clerk'],
  campaign_list: ['shopower', 'clerk'],
  channel_resources_create: ['shopower', 'clerk'],
  intended_customer_create: ['shopower', 'clerk'],
  follow_new_customer: ['shopower', 'clerk'],
  audit_smart_store: ['shopower'],
  personal_target_create: ['shopower', 'clerk'],
  members_target: ['shopower'],
  collection: ['shopower', 'clerk'],
};

/**
 * Ids may come as numbers from the state or as texts from a path, hence the comparison as text.
 * Frozen jobs are not in `jobsOf`, so they count as no job at all.
 */
export const roleIn = (user: User, storeId: unknown) =>
  jobsOf(user).find((job) => String(job.storeId) === String(storeId))?.role ?? '';

/** The store, for those who work there; with `right` only for those whose role has it. */
export function storeFor(state: State, user: User, storeId: unknown, right?: keyof typeof rights) {
  const role = roleIn(user, storeId);
  const store = state.stores.find(({ storeBasicDto }) => String(storeBasicDto.id) === String(storeId));
  // An unknown store and one where the user has no job get the same answer.
  if (!store || !role) throw new Stop(403, { message: '您不是该门店的成员' });
  if (right && !rights[right].includes(role)) throw new Stop(403, { message: '您没有该操作的权限' });
  return store;
}

/** The store, for those who work there and for the dealer's people who handle its orders. */
export function storeInView(state: State, user: User, storeId: unknown, right?: keyof typeof rights) {
  const store = state.stores.find(({ storeBasicDto }) => String(storeBasicDto.id) === String(storeId));
  // The dealer's people need both, sight of this store and the permission for its orders. `right`
  // is not asked of them; it counts only on the way through `storeFor`.
  const isDealers = seesStore(user, store?.dealerId, storeId) && hasPermission(user, 'store-order-list');
  return store && isDealers ? store : storeFor(state, user, storeId, right);
}

export const storesOf = (state: State, user: User) =>
  state.stores.filter(({ storeBasicDto }) => roleIn(user, storeBasicDto.id));

export function addStores(api: Api) {
  api.put('/api/admin/mobile/user/:id/change', ({ user, params }) => new PlainText(roleIn(user, params.id)));

  api.get('/api/admin/mobile/store/:id/detail', ({ state, user, params }) => {
    const { dealerId: _, ...store } = storeInView(state, user, params.id);
    return data(store);
  });

  api.post<Partial<StoreAddress>>('/api/admin/store/:id/address', ({ state, user, params, body }) => {
    // `id` is written last and from the path, so an id in the body can't renumber the store.
    Object.assign(storeFor(state, user, params.id, 'store_address').storeBasicDto, body, {
      id: Number(params.id),
    });
    return data(true);
  });
}
