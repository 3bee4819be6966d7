import type { CampaignCombo } from 'app/features/campaign/campaignService';
import type { ChosenCampaignCombo } from 'app/features/goods/goodsTypes';
import { decimal, sum } from 'framework/core/decimal';
import { seedCampaigns } from './campaigns';

/** A combo of fixed goods as an order carries it: they share its price, and the first takes the rest. */
function chosen({ comboName, activityPrice = 0, comboContent = [] }: CampaignCombo) {
  const whole = sum(comboContent.map(({ retailPrice }) => retailPrice));
  const shares = comboContent
    .slice(1)
    .map(({ retailPrice }) => decimal(retailPrice).times(decimal(activityPrice)).div(whole).round());
  const first = decimal(activityPrice).minus(sum(shares));
  const actItems = comboContent.map(({ id, specification, name, imageUrl }, place) => ({
    itemId: id,
    model: specification,
    name,
    quantity: 1,
    retailPrice: (place ? (shares[place - 1] ?? first) : first).toNumber(),
    image: imageUrl,
  }));
  return { comboName, comboCount: 1, comboPrice: activityPrice, actItems };
}

const isFixed = ({ comboContent = [] }: CampaignCombo) => comboContent.every(({ type }) => type === 'item');

/** What orders have been placed with: the fixed combos of the first two campaigns. */
export const combos = seedCampaigns()
  .slice(0, 2)
  .flatMap(({ activityId, activityTitle, itemGroups }) =>
    itemGroups.flatMap(({ groupName, details = [] }) =>
      details.filter(isFixed).map(
        (combo): ChosenCampaignCombo => ({
          activityId,
          activityTitle,
          groupItems: [{ groupName, comboItems: [chosen(combo)] }],
        }),
      ),
    ),
  );
