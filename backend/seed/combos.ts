import type { ChosenCampaignCombo } from 'app/features/goods/goodsTypes';
import { goodsById } from './catalogue';

/** A combo as an order carries it: its goods share the combo's price. */
const combo = (
  activityId: number,
  title: string,
  comboName: string,
  comboPrice: number,
  shares: [itemId: number, retailPrice: number][],
): ChosenCampaignCombo => ({
  activityId,
  title,
  groupItems: [
    {
      comboItems: [
        {
          comboName,
          comboPrice,
          comboCount: 1,
          actItems: shares.map(([itemId, retailPrice]) => {
            const { name = '', model, image, itemCode } = goodsById.get(itemId) ?? {};
            return { itemId, itemCode, name, model, image, retailPrice };
          }),
        },
      ],
    },
  ],
});

export const combos = [
  combo(61, '新居焕新季', '烟灶两件套', 4999, [
    [11010, 3299],
    [12008, 1700],
  ]),
  combo(61, '新居焕新季', '烟灶热三件套', 7599, [
    [11013, 3899],
    [12011, 1800],
    [21009, 1900],
  ]),
  combo(62, '厨房升级月', '洗碗机净水套餐', 8299, [
    [14012, 5399],
    [18009, 2900],
  ]),
];
