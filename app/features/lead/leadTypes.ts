import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { StoreClerk } from 'app/features/staff/staffService';
import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import type { Id } from 'framework/core/ids';

export interface InterestCategory {
  id: number;
  /** Of a second-level category with its parent's name before it. */
  name: string;
}

/** Where the customer lives, as the map gives it. */
export interface LeadPlace {
  province?: string;
  city?: string;
  region?: string;
  address?: string;
  longitude?: number | string;
  latitude?: number | string;
  adCode?: string;
}

/** What the form of a lead fills in. */
export interface LeadDraft extends LeadPlace {
  name: string;
  mobile: string;
  /** 1 male, 0 female; sent as text. */
  sex?: number | string | null;
  doorplate?: string;
  /** Paid already, in yuan. */
  deposit?: Amount | null;
  /** How likely the customer buys, in stars: 1 to 5. */
  purposeLevel?: number;
  opportunityCategories?: InterestCategory[];
  items?: RetailOrderLine[];
  acts?: ChosenCampaignCombo[];
  introducer?: string;
  introducerMobile?: string;
  remark?: string;
}

/** A customer who showed an interest, and in what. */
export interface Lead extends LeadDraft {
  id: number;
  opportunityCategories: InterestCategory[];
  items: RetailOrderLine[];
  acts: ChosenCampaignCombo[];
  storeId?: Id;
  /** Where a dealer reads of it. */
  storeName?: string;
  createBy?: string;
  createById?: number;
  createdAt?: Moment;
}

export type LeadPayload = LeadDraft & {
  id?: number;
  storeId?: Id;
  /** Always empty: `opportunityCategories` has taken its place. */
  category: '';
};

/** A clerk of the store, and whether the lead is shared with him. */
export type LeadMember = StoreClerk & { share?: boolean };

/** A change of whom a lead is shared with. */
export interface ShareRecord {
  createdAt: Moment;
  boCreatorName: string;
  sharedNames: string;
  shareOpertationName: string;
}
