/*
 * Turns the replies to campaign requests into what screens can show. Drafts are dropped, missing
 * texts become an empty object, and combos nested in groups become offers that carry their
 * campaign's id, title and status. An offer can so travel from screen to screen without its
 * campaign.
 */
import { getCampaigns, type StoreBasic } from 'app/features/home/storeService';
import { withEffects } from 'app/state/model';
import {
  type Campaign,
  type CampaignCombo,
  type ComboSlot,
  checkActivityStates,
  getCampaignDetail,
  getPassBacks,
  postPassBack,
  searchCombos,
} from './campaignService';

const DRAFT = 1;
export const NOT_STARTED = 2;
export const RUNNING = 3;

/**
 * A status without an entry, a draft's included, reads as an empty text through `stateText`.
 */
const stateTexts: Record<number, string> = {
  [NOT_STARTED]: '未开始',
  [RUNNING]: '进行中',
  4: '已结束',
  5: '已终止',
};
export const stateText = (status: number) => stateTexts[status] ?? '';

/** A combo together with the campaign that offers it. */
export interface OfferedCombo
  extends CampaignCombo,
    Pick<Campaign, 'activityId' | 'activityTitle' | 'status'> {
  groupName: string;
  comboContent: ComboSlot[];
}

/**
 * Missing groups, details or contents become empty lists. The campaign's fields come after the
 * combo's own, so they win where names are equal.
 */
export const offersOf = ({ activityId, activityTitle, status, itemGroups }: Campaign) =>
  (itemGroups ?? []).map(({ groupName, details }) => ({
    groupName,
    combos: (details ?? []).map(
      (combo): OfferedCombo => ({
        ...combo,
        comboContent: combo.comboContent ?? [],
        groupName,
        activityId,
        activityTitle,
        status,
      }),
    ),
  }));

/** What a store can sell, and how it shows that. */
export const campaigns = withEffects(
  { namespace: 'campaigns' },
  {
    async getCampaigns({ id: storeId, type: storeType }: Partial<StoreBasic>) {
      const published = (await getCampaigns<Campaign>({ storeType, storeId })) ?? [];
      return published.filter(({ status }) => status !== DRAFT);
    },
    getCampaignDetail: async (activityId: number | string) => (await getCampaignDetail(activityId)) ?? {},
    async searchCombos(query: { activityId: number | string; searchWord: string }) {
      // The bare name is the imported request here, not this method; no match gives an empty list.
      const found = await searchCombos(query);
      return found ? offersOf(found).flatMap(({ combos }) => combos) : [];
    },
    /** How the campaigns with these ids stand now. */
    checkActivityStates,
    getPassBacks,
    postPassBack,
  },
);
