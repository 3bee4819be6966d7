import type { PersonProfile } from 'app/features/user/userService';
import { agent } from 'framework/core/agent';
import { bodyOf, given, type Page, type PageQuery, path } from 'framework/core/request';

const CLERKS = '/api/admin/mobile/clerk';

/** The profile comes only to those who look after the store's staff. */
export interface StoreClerk extends Omit<PersonProfile, 'longitude' | 'latitude' | 'adCode'> {
  id: number;
  /** By which the clerk signs in, and owns records. */
  userId: number;
  name: string;
  mobile: string;
  headUrl?: string;
  /** Whether the clerk is active; a frozen one can't work. */
  status?: boolean;
  /** "YYYY-MM-DD" */
  joinDate?: string;
}

type StoreId = number | string | undefined;

/** What the form sends; without an id a new clerk is taken on. */
export interface ClerkDraft extends PersonProfile, Pick<StoreClerk, 'name' | 'mobile' | 'joinDate'> {
  id?: number;
  storeId: StoreId;
}

export interface ClerkQuery {
  storeId?: StoreId;
  /** 1: only those who can work now. */
  status?: 1;
  /** Roles: 10 clerks, 20 managers, 30 owners. */
  types?: readonly number[];
}

export const getClerks = (query: PageQuery & ClerkQuery) =>
  bodyOf<Page<StoreClerk> | null>(agent.get(`${CLERKS}/view`).query(query));

export const getStaffByMobile = (mobile: string) =>
  bodyOf<StoreClerk>(agent.get(path`/api/admin/mobile/clerk/${mobile}/detail_by_mobile`));

export const saveClerk = (clerk: ClerkDraft) =>
  given(
    bodyOf(
      (clerk.id
        ? agent.put(path`/api/admin/mobile/clerk/${clerk.id}/update`)
        : agent.post(`${CLERKS}/create`)
      ).send(clerk),
    ),
  );

/** Freezes a clerk, or lets one work again. */
export const freezeClerk = (id: number, storeId: StoreId, freeze: boolean) =>
  given(bodyOf(agent.put(path`/api/admin/mobile/clerk/${id}/${storeId}/change`).query({ freeze })));

export const deleteClerk = (id: number, storeId: StoreId) =>
  given(bodyOf(agent.del(path`/api/admin/mobile/clerk/${id}/delete`).query({ storeId })));
