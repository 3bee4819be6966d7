import { clockAt } from 'framework/core/day';
import { sum } from 'framework/core/decimal';
import type { MergedSkuLine } from './purchaseOrderTypes';

/** Goods of an order with what their parts within and beyond the plan say together. */
export function foldParts(line: MergedSkuLine) {
  const { planIn, planOut } = line;
  const parts = [planIn, planOut].filter((part) => !!part);
  const dates = [line, ...parts].flatMap(({ deliveryDate }) => deliveryDate || []);
  const sapLines = parts.flatMap(({ sapCodeWithLine }) => sapCodeWithLine?.split('/')[1] ?? []);
  const isMix = parts.length === 2;
  return {
    isMix,
    deliveryDate: dates.sort((one, other) => clockAt(one).diff(clockAt(other)))[0],
    shipped: sum([line, ...parts].map((part) => part.sapPostingyQuantity)).toNumber(),
    isFree: !!((planIn ?? line).free || planOut?.free),
    sapLine: isMix ? sapLines.join(' | ') : line.sapLine,
  };
}

type Value = number | string | null | undefined;

/** What a value was before a change; nothing when it is the same, or one of the two isn't known. */
export const former = (was: Value, now: Value) =>
  now !== undefined && now !== null && was !== now ? (was ?? undefined) : undefined;
