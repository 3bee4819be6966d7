import type { StoreId } from 'app/features/home/storeService';
import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import { bodyOf, given, path } from 'framework/core/request';
import type { UploadedPhoto } from 'framework/core/upload';

export interface ComboGoods {
  id: number;
  name: string;
  imageUrl?: string;
  /** What the goods cost on their own. */
  retailPrice?: Amount;
  /** The model. */
  specification?: string;
}

/** A place in a combo: fixed goods ("item"), or one of several ("category"). */
export interface ComboSlot extends ComboGoods {
  type: 'item' | 'category';
  items?: ComboGoods[];
}

/** A set of goods that a campaign sells at a price of its own. */
export interface CampaignCombo {
  comboName: string;
  retailPrice?: Amount;
  activityPrice?: Amount;
  comboContent?: ComboSlot[];
}

export interface Campaign {
  activityId: number;
  activityTitle?: string;
  actStart: Moment;
  actEnd: Moment;
  status: number;
  itemGroups?: { groupName: string; details?: CampaignCombo[] }[] | null;
}

export interface CampaignTexts {
  activityTitle?: string;
  activitySubject?: string;
  activityBackground?: string;
  /** HTML. */
  activityDetail?: string;
}

/** "full" shows the whole store. */
export interface PassBackPhoto extends UploadedPhoto {
  type: 'full' | 'other';
}

/** Photos that show how a store carries out a campaign. */
export interface PassBack {
  backBy: string;
  backDate: Moment;
  images: PassBackPhoto[];
}

export interface PassBackDraft {
  activityId: number | string;
  backBy?: string;
  images: PassBackPhoto[];
  storeName?: string;
  storeId?: StoreId;
}

interface PassBackQuery {
  storeId?: StoreId;
  activityId: number | string;
}

export const getCampaignDetail = (activityId: number | string) =>
  bodyOf<CampaignTexts | null>(agent.get(path`/api/vorn/item/activities/${activityId}`));

/** The campaign with those of its combos that match; nothing when none does. */
export const searchCombos = (query: { activityId: number | string; searchWord: string }) =>
  bodyOf<Campaign | null>(agent.get('/api/vorn/dms/acts/search').query(query));

export const checkActivityStates = (ids: readonly number[]) =>
  given(
    bodyOf<{ id: number; status: number }[] | null>(agent.get('/api/vorn/dms/acts').query({ ids })),
    '服务错误',
  );

export async function getPassBacks(query: PassBackQuery): Promise<PassBack[]> {
  const all = await bodyOf<PassBack[] | null>(agent.get('/api/vorn/activities/back/content').query(query));
  return (all ?? []).map((passBack) => ({ ...passBack, images: passBack.images ?? [] }));
}

export const postPassBack = (draft: PassBackDraft) =>
  given(bodyOf(agent.post('/api/vorn/activities/back').send(draft)), '上传活动照片失败');
