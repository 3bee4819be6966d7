import { decimal, sum } from 'framework/core/decimal';
import { type OrderLine, withoutPrice } from '../../lines/purchaseLine';
import type { ItemPrice, PriceQueryLine } from '../purchaseOrderTypes';

export const priceQueryLines = (lines: readonly OrderLine[]): PriceQueryLine[] =>
  lines.map(({ isFree, itemCode, itemId, unit, quantity }) => ({
    free: isFree,
    itemCode,
    itemId,
    itemUnit: unit,
    quantity,
  }));

/**
 * The lines at the backend's prices. One that it doesn't name has no price. Of an order that was placed it also says
 * what is free.
 */
export const applyPrices = (
  lines: readonly OrderLine[],
  prices: readonly ItemPrice[],
  isPlaced = false,
): OrderLine[] =>
  lines.map((line) => {
    const named = prices.filter(({ itemId }) => String(itemId) === String(line.itemId));
    const found = named.find(({ free }) => !!free === line.isFree) ?? named[0];
    if (!found) return withoutPrice(line);
    // Goods that are ordered within the plan and beyond it have two lines; an amount is of one of them.
    const fee = named.length === 1 ? found.fee : decimal(found.price).times(line.quantity).toFixed(2);
    return { ...line, price: found.price, fee, isFree: isPlaced ? !!found.free : line.isFree };
  });

/** What the order comes to in yuan: free goods cost nothing. */
export const orderAmount = (lines: readonly OrderLine[]) =>
  sum(lines.filter(({ isFree }) => !isFree).map(({ fee }) => fee)).toNumber();
