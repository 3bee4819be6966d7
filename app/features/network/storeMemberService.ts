/*
 * Reads store members from the backend, as pages for the list and as a full file for one person.
 * The list query is sent together with the paging fields, and its answer passes through bodyOf and
 * listed. A failed request rejects and is not caught here.
 */
import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { bodyOf, listed, type Page, type PageQuery, path } from 'framework/core/request';

type Code = number | string | null;

/** Somebody who works in a store, as the dealer's list shows them. */
export interface StoreMember {
  id: number;
  name: string;
  gender?: Code;
  mobile?: string;
  /** The names of the roles. */
  types?: string[] | null;
  storeName?: string;
  storeCode?: string;
  storeType?: string;
  createdAt?: Moment;
  statusDesc?: string;
}

export interface StoreMemberQuery {
  mobile?: string;
  fuzzyStoreName?: string;
  fuzzyMemberName?: string;
  storeCode?: string;
  types?: readonly number[];
  type?: string;
}

export interface StoreMemberFile {
  name?: string;
  gender?: Code;
  mobile?: string;
  idNumber?: string;
  birthday?: Moment;
  province?: string;
  city?: string;
  region?: string;
  address?: string;
  idCopyFront?: { url?: string } | null;
  idCopyBack?: { url?: string } | null;
  // The backend spells them so.
  emergencyContct?: string;
  emergencyContctMobile?: string;
  emergencyContctType?: Code;
  roleWithStoreInfos: { memberTypeCode: Code; stores?: { storeName: string }[] | null }[];
}

export const getStoreMemberList = (query: StoreMemberQuery & PageQuery) =>
  listed(bodyOf<Page<StoreMember>>(agent.get('/api/admin/dealer/store_member/paging').query(query)));

export async function getStoreMemberFile(id: number | string): Promise<StoreMemberFile> {
  const file = await bodyOf<Partial<StoreMemberFile> | null>(
    agent.get(path`/api/admin/dealer/store_member/${id}`),
  );
  // Spreading null adds nothing, so an empty answer becomes a file with no roles. The default
  // stands after the spread on purpose: placed before it, a null from the backend would overwrite
  // the empty array that the type promises.
  return { ...file, roleWithStoreInfos: file?.roleWithStoreInfos ?? [] };
}
