import { decimal, sum } from 'framework/core/decimal';
import { type OrderLine, withoutPrice } from '../purchaseLine';
import type { ItemPrice, PriceQueryLine } from '../purchaseOrderTypes';

/** By which the backend is asked for a line's price, and names it in its answer. */
export type PriceKey = 'key' | 'itemId';

export const priceQueryLines = (lines: readonly OrderLine[], by: PriceKey): PriceQueryLine[] =>
  lines.map((line) => ({
    free: line.isFree,
    itemCode: line.itemCode,
    itemId: line[by],
    itemUnit: line.unit,
    quantity: line.quantity,
  }));

/** The lines at the backend's prices. One that it doesn't name has no price. */
export const applyPrices = (
  lines: readonly OrderLine[],
  prices: readonly ItemPrice[],
  by: PriceKey,
): OrderLine[] =>
  lines.map((line) => {
    const named = prices.filter(({ itemId }) => String(itemId) === String(line[by]));
    const found = named.find(({ free }) => !!free === line.isFree) ?? named[0];
    if (!found) return withoutPrice(line);
    // Two lines of the same goods share an answer, and with it an amount that is neither's.
    const fee =
      named.length === 1 && by === 'key' ? found.fee : decimal(found.price).times(line.quantity).toFixed(2);
    return { ...line, price: found.price, fee };
  });

/** What the order comes to in yuan: free goods cost nothing. */
export const orderAmount = (lines: readonly OrderLine[]) =>
  sum(lines.filter(({ isFree }) => !isFree).map(({ fee }) => fee)).toNumber();
