import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { bodyOf, listed, type Page, type PageQuery } from 'framework/core/request';

const STORES = '/api/dealer_admin/store';

type Code = number | string | null;

/** A store as the dealer's list shows it. */
export interface DealerStore {
  id: number;
  name: string;
  code?: string;
  statusName?: string;
  storeKeeperDto?: { name?: string | null; mobile?: string | null } | null;
  fullAddress?: string;
  companyName?: string;
  createdAt?: Moment;
}

export interface DealerStoreQuery {
  /** Always sent; empty for stores of any status. */
  status: string | readonly number[];
  nameFuzzy?: string;
  name?: string;
  storeCode?: string;
  dealerName?: string;
  type?: string;
  channelType?: string;
  authorizeStatus?: readonly number[];
  yearApproveStatus?: readonly number[];
  businessCategoryList?: readonly number[];
  createStartAt?: string;
  createEndAt?: string;
}

/** Everything that is on file about a store. Coded members are values of the store dictionaries. */
export interface StoreFile {
  storeBasicDto?: {
    orgName?: string;
    companyName?: string;
    name?: string;
    code?: string;
    /** The store's code in the office system. */
    originCode?: string;
    keyAccountChannel?: Code;
    status?: number;
    authorizeStatus?: number;
    authorizeAt?: Moment | null;
    yearApproveStatus?: number;
    /** 1: first level */
    level?: number;
    category?: { categoryId: number; categoryName: string; areaName?: string }[] | null;
    province?: string;
    city?: string;
    region?: string;
    address?: string;
    storeAuditInfo?: {
      storeArea1?: number;
      storeArea2?: number;
      storeArea3?: number;
      storeArea4?: number;
      storeSubsidyStandard?: number;
      decorationSubsidyAmount?: number;
      accessoriesReimbursementAmount?: number;
      totalWriteOffFee?: number;
    } | null;
  } | null;
  storeDetailDto?: {
    storeArea?: number;
    marketHierarchy?: Code;
    storeFrontType?: Code;
    /** 1: the store is on record. */
    positionType?: number;
    decorateMap?: { feature?: Code; name?: string; phone?: string } | null;
    storeApplierDto?: {
      applierName?: string;
      extraMap?: { gender?: Code; phone?: string; email?: string } | null;
    } | null;
    extraMap?: { sideBrandName?: string } | null;
  } | null;
}

export const getDealerStoreList = (query: DealerStoreQuery & PageQuery) =>
  listed(bodyOf<Page<DealerStore>>(agent.get(`${STORES}/paging`).query(query)));

/** The store as its latest rebuilding left it. */
export async function getStoreFile(storeId: number | string): Promise<StoreFile> {
  const log = await bodyOf<StoreFile[] | null>(agent.get(`${STORES}/rebuild/log`).query({ storeId }));
  return (Array.isArray(log) && log[0]) || {};
}
