import type { Screens } from 'app/router/screen';
import type { LeadStart } from './leadForm';
import type { InterestCategory, Lead, LeadDraft, LeadMember } from './leadTypes';

export interface LeadParams {
  opportunity: Lead;
  reloadBack?: boolean;
}

export interface LeadFormParams {
  /** Without it a new lead is made. */
  opportunity?: Lead;
  /** What a new lead begins with: the combo of a campaign. */
  start?: LeadStart;
  /** Takes what was saved of a lead that was there before. */
  refresh?: (saved: LeadDraft) => void;
  reloadBack?: boolean;
}

export interface CategoryParams {
  chosen: readonly InterestCategory[];
  onSave: (chosen: InterestCategory[]) => void;
}

export interface ShareParams {
  /** One lead, whose sharing is set anew; or several, which are shared with more clerks. */
  oppoId?: number;
  oppoIds?: readonly (number | string)[];
  /** Those who share the one lead already. */
  shareUserList?: readonly LeadMember[];
  onSaveCallBack?: () => void;
}

export interface LeadRoutes {
  OpportunityList: undefined;
  OpportunitySearch: undefined;
  OpportunityDetail: LeadParams;
  OpportunityCreate: LeadFormParams | undefined;
  OpportunityEdit: LeadFormParams;
  ItemCategories: CategoryParams;
  OpportunityShareAll: undefined;
  OpportunityShare: LeadParams;
  OpportunityShareUser: ShareParams;
  OpportunityShareLog: LeadParams;
  StoreOpportunityList: undefined;
  StoreOpportunityDetail: LeadParams;
}

declare module 'app/router/routes' {
  interface Routes extends LeadRoutes {}
}

export const leadScreens: Screens<LeadRoutes> = {
  OpportunityList: () => import('./screens/LeadList'),
  OpportunitySearch: () => import('./screens/LeadSearch'),
  OpportunityDetail: () => import('./screens/LeadDetail'),
  OpportunityCreate: () => import('./screens/LeadForm'),
  OpportunityEdit: () => import('./screens/LeadForm'),
  ItemCategories: () => import('./screens/LeadCategories'),
  OpportunityShareAll: () => import('./screens/LeadShareAll'),
  OpportunityShare: () => import('./screens/LeadSharing'),
  OpportunityShareUser: () => import('./screens/LeadShareUsers'),
  OpportunityShareLog: () => import('./screens/LeadShareLog'),
  StoreOpportunityList: () => import('./screens/DealerLeadList'),
  StoreOpportunityDetail: () => import('./screens/DealerLeadDetail'),
};
