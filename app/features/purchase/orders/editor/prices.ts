import { sum } from 'framework/core/decimal';
import { hasId, isSameId } from 'framework/core/ids';
import { feeOf, type OrderLine, withoutPrice } from '../../lines/purchaseLine';
import type { ItemPrice, PriceQueryLine } from '../purchaseOrderTypes';

export const priceQueryLines = (lines: readonly OrderLine[]): PriceQueryLine[] =>
  lines.map(({ isFree, itemCode, itemId, unit, quantity }) => ({
    free: isFree,
    itemCode,
    itemId,
    itemUnit: unit,
    quantity,
  }));

interface PricedOrder {
  /** Its prices also say what is free. */
  isPlaced?: boolean;
  /** Its prices may name the line and not the goods. */
  isPromotional?: boolean;
}

/** The lines at the backend's prices. One that it doesn't name has no price. */
export function applyPrices(
  lines: readonly OrderLine[],
  prices: readonly ItemPrice[],
  { isPlaced = false, isPromotional = false }: PricedOrder = {},
): OrderLine[] {
  const countOf = ({ itemId }: OrderLine) => lines.filter((other) => isSameId(other.itemId, itemId)).length;
  return lines.map((line) => {
    const ofGoods = prices.filter(({ itemId }) => isSameId(itemId, line.itemId));
    const ofLine = isPromotional ? prices.filter(({ id }) => hasId([line.itemId, line.key], id)) : [];
    const named = ofGoods.length ? ofGoods : ofLine;
    const found = named.find(({ free }) => !!free === line.isFree) ?? named[0];
    if (!found) return withoutPrice(line);
    const priced = {
      ...line,
      price: found.price,
      isFree: isPlaced ? (found.free ?? line.isFree) : line.isFree,
    };
    // An amount is of one line: the same goods can stand on two, within the plan and beyond it.
    const isAlone = !isPlaced && named.length === 1 && countOf(line) === 1;
    return { ...priced, fee: (isAlone ? found.fee : undefined) ?? feeOf(priced) };
  });
}

/** What the order comes to in yuan: free goods cost nothing. */
export const orderAmount = (lines: readonly OrderLine[]) =>
  sum(lines.filter(({ isFree }) => !isFree).map(({ fee }) => fee)).toNumber();
