import { withLists } from 'framework/core/lists';
import type { ChosenCampaignCombo } from './goodsTypes';

/** A chosen combo as a reply brings it, with all of its lists: one that is missing or null is empty. */
export const readCombo = (combo: ChosenCampaignCombo): ChosenCampaignCombo => ({
  ...combo,
  groupItems: withLists(combo, 'groupItems').groupItems.map((group) => ({
    ...group,
    comboItems: withLists(group, 'comboItems').comboItems.map((item) => withLists(item, 'actItems')),
  })),
});
