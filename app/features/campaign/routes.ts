import type { ChosenCampaignCombo } from 'app/features/goods/goodsTypes';
import type { StoreBasic } from 'app/features/home/storeService';
import type { Screens } from 'app/router/screen';
import type { Campaign, PassBackPhoto } from './campaignService';
import type { OfferedCombo } from './campaigns';

/** Takes the combo once its goods, its price and its number are chosen. */
type OnCombo = (combo: ChosenCampaignCombo) => void;

export interface CampaignRoutes {
  CampaignList: undefined;
  /** A notification knows the campaign's id alone. */
  CampaignDetail: { campaign?: Campaign; activityId?: number | string };
  CampaignContent: { activityId: number | string };
  /**
   * Has a combo chosen for the form that opens it. `onSelected` gets it, and the form shows again. An order
   * takes combos of campaigns that run, a lead also of those that begin later. `store` is as in `CampaignCards`.
   */
  SelectCampainList: { store?: Partial<StoreBasic>; isCreateOrder?: boolean; onSelected?: OnCombo };
  CampaignSelectDetail: { campaign: Campaign; onDone: OnCombo };
  SelectCampainCheck: { offer: OfferedCombo; onDone: OnCombo };
  /** Without `onDone` a combo that is found begins a new order or lead. */
  SeachCampaignPager: { activityId: number | string; onDone?: OnCombo };
  PassBackListPager: { activityId: number | string };
  PassBackDetail: { images?: readonly PassBackPhoto[] };
  CampaignPassBack: { activityId: number | string };
}

declare module 'app/router/routes' {
  interface Routes extends CampaignRoutes {}
}

export const campaignScreens: Screens<CampaignRoutes> = {
  CampaignList: () => import('./screens/CampaignList'),
  CampaignDetail: () => import('./screens/CampaignDetail'),
  CampaignContent: () => import('./screens/CampaignContent'),
  SelectCampainList: () => import('./screens/CampaignChoice'),
  CampaignSelectDetail: () => import('./screens/ComboChoice'),
  SelectCampainCheck: () => import('./screens/ComboSetup'),
  SeachCampaignPager: () => import('./screens/ComboSearch'),
  PassBackListPager: () => import('./screens/PassBackList'),
  PassBackDetail: () => import('./screens/PassBackDetail'),
  CampaignPassBack: () => import('./screens/PassBackForm'),
};
