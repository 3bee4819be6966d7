import type { ChosenCampaignCombo } from 'app/features/goods/goodsTypes';
import { shareOut } from 'app/features/goods/orderLines';
import { type Amount, decimal, sum } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import type { ComboGoods, ComboSlot } from './campaignService';
import type { OfferedCombo } from './campaigns';

/** Goods and the name of the slot that they were chosen for. */
export interface Choice {
  slot: string;
  goods: ComboGoods;
}

/** The goods of which one goes into the slot. */
export function choicesOf(slot: ComboSlot): readonly ComboGoods[] {
  if (slot.type === 'item') return [slot];
  return slot.type === 'category' ? (slot.items ?? []) : [];
}

export const isChosen = (choices: readonly Choice[], { slot, goods }: Choice) =>
  choices.some((choice) => choice.slot === slot && isSameId(choice.goods.id, goods.id));

/** After a tap on goods: they are the slot's latest choice, or no longer its choice. */
export const choose = (choices: readonly Choice[], tapped: Choice): readonly Choice[] => {
  const others = choices.filter(({ slot }) => slot !== tapped.slot);
  return isChosen(choices, tapped) ? others : [...others, tapped];
};

/** Whether every slot has its goods. */
export const isComplete = (choices: readonly Choice[], { comboContent }: OfferedCombo) =>
  choices.length > 0 && choices.length === comboContent.length;

/** Says when a new price lies too far from the one in force; `float` is a share of it, 0 allows any. */
export function floatProblem(price: Amount, inForce: Amount, float: number): string | undefined {
  const [wanted, base, share] = [decimal(price), decimal(inForce), decimal(float)];
  const isNear = wanted.minus(base).abs().lte(base.times(share));
  if (share.eq(0) || base.eq(0) || isNear) return undefined;
  return `价格上下浮动率不能超出${share.times(100).toFixed(2)}%`;
}

/** The combo as orders and leads carry it: its goods share its price by what they cost on their own. */
export function chosenCombo(
  { activityId, activityTitle, groupName, comboName }: OfferedCombo,
  choices: readonly Choice[],
  comboPrice: Amount,
  comboCount: number,
): ChosenCampaignCombo {
  const prices = choices.map(({ goods }) => goods.retailPrice);
  const shares = shareOut(comboPrice, prices, sum(prices));
  const actItems = choices.map(({ goods: { id, specification, name, imageUrl } }, place) => ({
    itemId: id,
    model: specification,
    name,
    quantity: 1,
    retailPrice: shares[place],
    image: imageUrl,
  }));
  return {
    activityId,
    activityTitle,
    groupItems: [{ comboItems: [{ comboName, comboCount, comboPrice, actItems }], groupName }],
  };
}
