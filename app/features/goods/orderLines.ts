import Big from 'big.js';
import type { Amount } from 'framework/core/decimal';
import { decimal, sum } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import type { ChosenCampaignCombo, ComboItem, RetailOrderLine } from './goodsTypes';
import { isSameGoods, isSameLine } from './sameLine';

type Priced = Pick<RetailOrderLine, 'retailPrice' | 'discount'>;

/** What a piece costs after its discount. */
export const netPrice = ({ retailPrice, discount }: Priced): number =>
  decimal(retailPrice).minus(decimal(discount)).toNumber();

const lineSum = (line: Priced & { quantity: number }) =>
  decimal(netPrice(line)).times(decimal(line.quantity));

export const lineTotal = (line: Priced & { quantity: number }): string => lineSum(line).toFixed(2);

/** The line that picked goods join: that from their warehouse, where the goods come from several. */
function lineToJoin(held: readonly RetailOrderLine[], picked: RetailOrderLine) {
  const same = held.filter((line) => isSameGoods(line, picked));
  return same.find(({ warehouseCode }) => isSameId(warehouseCode, picked.warehouseCode)) ?? same[0];
}

/**
 * Puts picked lines in front of the held ones, the last picked first. One whose goods are held already is
 * joined with that line instead; `join` says how.
 */
const joinLines = (
  held: readonly RetailOrderLine[],
  picked: readonly RetailOrderLine[],
  join: (held: RetailOrderLine, picked: RetailOrderLine) => RetailOrderLine,
): RetailOrderLine[] =>
  picked.reduce<RetailOrderLine[]>(
    (lines, line) => {
      const same = lineToJoin(lines, line);
      return [same ? join(same, line) : line, ...lines.filter((other) => other !== same)];
    },
    [...held],
  );

/** Whether goods that are picked again cost less than the discount that their line has. */
export const isBelowDiscount = (held: readonly RetailOrderLine[], again: RetailOrderLine) => {
  const line = lineToJoin(held, again);
  return !!line && netPrice({ ...line, retailPrice: again.retailPrice }) < 0;
};

/**
 * Goods picked for an order: more pieces, at the latest price. Their discount stays, unless it is higher than that price:
 * then the one that was picked with it holds.
 */
export const joinGoods = (held: readonly RetailOrderLine[], picked: readonly RetailOrderLine[]) =>
  joinLines(held, picked, (line, again) => {
    const discount = isBelowDiscount([line], again) ? again.discount : line.discount;
    const joined = {
      ...line,
      quantity: line.quantity + again.quantity,
      retailPrice: again.retailPrice,
      discount,
    };
    return { ...joined, totalPrice: lineTotal(joined) };
  });

/** Gifts picked for an order: more pieces, at the latest price and discount, in the order of their numbers. */
export const joinGifts = (held: readonly RetailOrderLine[], picked: readonly RetailOrderLine[]) =>
  joinLines(held, picked, (line, { quantity, retailPrice, discount }) => {
    const joined = { ...line, quantity: line.quantity + quantity, retailPrice, discount };
    return { ...joined, totalPrice: decimal(retailPrice).eq(0) ? 0 : lineSum(joined).toNumber() };
  }).sort((one, other) => one.itemId - other.itemId);

/** After the line editor: the line stands first, or is gone when nothing is left of it. */
export const confirmLine = (lines: readonly RetailOrderLine[], line: RetailOrderLine): RetailOrderLine[] => {
  const others = lines.filter((other) => !isSameLine(other, line));
  return line.quantity > 0 ? [line, ...others] : others;
};

/** After a line's stepper: the line stays in its place, or is gone at 0. */
export const stepLine = (
  lines: readonly RetailOrderLine[],
  line: RetailOrderLine,
  quantity: number,
): RetailOrderLine[] => {
  if (quantity <= 0) return lines.filter((other) => !isSameLine(other, line));
  return lines.map((other) =>
    isSameLine(other, line) ? { ...other, quantity, totalPrice: lineTotal({ ...line, quantity }) } : other,
  );
};

/** The goods that were chosen of a campaign; a combo has one such choice. */
export const comboOf = (combo: ChosenCampaignCombo): ComboItem | undefined =>
  combo.groupItems?.[0]?.comboItems?.[0];

export function changeCombo(combo: ChosenCampaignCombo, change: Partial<ComboItem>): ChosenCampaignCombo {
  const [group, ...groups] = combo.groupItems;
  const [item, ...items] = group?.comboItems ?? [];
  if (!item) return combo;
  return { ...combo, groupItems: [{ ...group, comboItems: [{ ...item, ...change }, ...items] }, ...groups] };
}

/**
 * A combo's price spread over its goods by their old prices, which came to `whole`, or evenly where there were none; the
 * last takes the rest.
 */
export function shareOut(price: Amount, prices: readonly unknown[], whole: unknown): string[] {
  const [after, before] = [decimal(price), decimal(whole)];
  const shareOf = (one: unknown) =>
    before.eq(0) ? after.div(prices.length) : decimal(one).times(after).div(before);
  const shares = prices.slice(0, -1).map((one) => shareOf(one).toFixed(2));
  return [...shares, after.minus(sum(shares)).toFixed(2)];
}

/** A new price for a combo, spread over its goods as the old one was. */
export function repriceCombo(combo: ChosenCampaignCombo, price: Amount, count: number): ChosenCampaignCombo {
  const { comboPrice = 0, actItems = [] } = comboOf(combo) ?? {};
  const shares = shareOut(
    price,
    actItems.map(({ retailPrice }) => retailPrice),
    comboPrice,
  );
  const { actPrice: _, ...rest } = combo;
  return changeCombo(rest, {
    comboPrice: price,
    comboCount: count,
    actItems: actItems.map((item, place) => ({ ...item, retailPrice: shares[place] })),
  });
}

/** What an order comes to, in yuan; the goods include the combos. */
export function orderTotals(
  items: readonly RetailOrderLine[],
  combos: readonly ChosenCampaignCombo[],
  gifts: readonly RetailOrderLine[],
) {
  const goods = sum([
    ...items.map(lineSum),
    ...combos.map((combo) => {
      const { comboPrice, comboCount } = comboOf(combo) ?? {};
      return decimal(comboPrice).times(decimal(comboCount));
    }),
  ]);
  const given = sum(gifts.map(lineSum));
  const yuan = (amount: Big) => amount.round(2, Big.roundHalfUp).toNumber();
  return { goods: yuan(goods), gifts: yuan(given), total: Math.max(0, yuan(goods.plus(given))) };
}
