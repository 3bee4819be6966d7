import { type Amount, decimal } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import type { StoredLine } from '../orders/purchaseOrderTypes';

/** Goods that are being planned or ordered, wherever they come from: the catalogue, a plan or an order. */
export interface PurchaseLine {
  /** By which a form and its pickers know the line: the goods' id, or that of the plan's or the order's own line. */
  key: number;
  itemId: number;
  itemCode: string;
  name: string;
  model: string;
  image?: string;
  productTeamId: number;
  productTeamName?: string;
  unit?: string;
  /** As the user reads it, where the goods name their unit by a code. */
  unitName?: string;
  quantity: number;
  /** Yuan a piece: in a plan for reference; in an order what the backend said, and 0 until it has. */
  price: Amount;
}

/** Goods on an order that is being written. */
export interface OrderLine extends PurchaseLine {
  /** "YYYY-MM-DD" */
  deliveryDate?: string;
  isFree: boolean;
  /** What all pieces come to, as the backend priced them; missing where it has to be asked for. */
  fee?: Amount;
  /** Whether the line is ordered within the plan or beyond it. */
  part?: 'planIn' | 'planOut';
  planItemId?: number | null;
  /** Pieces that may still be ordered under the plan. */
  openQuantity?: number;
  /** What the smart kitchen's goods are for. */
  useWay?: string | null;
  useWayDesc?: string | null;
  /** Of an order that was placed: pieces before the change, and pieces that have been shipped. */
  oldQuantity?: number;
  shippedQuantity?: number;
  /** Cubic metres. */
  volume?: number;
  /** The line as the order has it. */
  stored?: Partial<StoredLine>;
}

/** Whether the backend's price still holds for all of the line. */
export const isPriced = ({ fee }: Partial<OrderLine>) => fee !== undefined;

export const withoutPrice = <Line extends PurchaseLine>(line: Line): Line => ({
  ...line,
  price: 0,
  fee: undefined,
});

/**
 * Goods are numbered apart from the lines of plans and orders: a line is the same when both numbers are. The parts of an
 * order's line may share them.
 */
export const lineId = ({
  key,
  itemId,
  part,
}: Pick<PurchaseLine, 'key' | 'itemId'> & Pick<OrderLine, 'part'>) =>
  [...(isSameId(key, itemId) ? [key] : [itemId, key]), ...(part ? [part] : [])].join('-');

/** What the user sets of a line. */
export type LineTerms = Partial<
  Pick<OrderLine, 'quantity' | 'deliveryDate' | 'isFree' | 'useWay' | 'useWayDesc'>
>;

/** The line with other terms. The price of a piece stays, unless it begins or ends to be free. */
export function changeLine<Line extends PurchaseLine & Partial<OrderLine>>(
  line: Line,
  terms: LineTerms,
): Line {
  const changed = { ...line, ...terms };
  if (!isPriced(line)) return changed;
  if (!changed.isFree !== !line.isFree) return withoutPrice(changed);
  return changed.quantity === line.quantity ? changed : { ...changed, fee: feeOf(changed) };
}

export const feeOf = ({ price, quantity }: Pick<PurchaseLine, 'price' | 'quantity'>) =>
  decimal(price).times(quantity).toFixed(2);

/** The lines with other pieces of one of them, which keeps its place. */
export const stepLine = <Line extends PurchaseLine>(
  lines: readonly Line[],
  line: Line,
  quantity: number,
): Line[] => lines.map((other) => (lineId(other) === lineId(line) ? changeLine(other, { quantity }) : other));

/** Puts the line first, in place of the one that it was; without any pieces it is gone. */
export function putLine<Line extends PurchaseLine>(lines: readonly Line[], line: Line): Line[] {
  const others = lines.filter((other) => lineId(other) !== lineId(line));
  return line.quantity > 0 ? [line, ...others] : others;
}

const termsOf = ({ quantity, deliveryDate, isFree, useWay, useWayDesc }: PurchaseLine & LineTerms) =>
  Object.fromEntries(
    Object.entries({ quantity, deliveryDate, isFree, useWay, useWayDesc }).filter(
      ([_name, value]) => value !== undefined,
    ),
  ) as LineTerms;

/**
 * Takes the lines of a picker into a form: the last one picked stands first. A line that the form holds takes
 * over the new terms, and the new price unless the backend had given it one.
 */
export const mergeLines = <Line extends PurchaseLine>(
  held: readonly Line[],
  picked: readonly Line[],
): Line[] =>
  picked.reduce<readonly Line[]>((lines, line) => {
    const same = lines.find((other) => lineId(other) === lineId(line));
    if (!same) return putLine(lines, line);
    const price = isPriced(same) ? same.price : line.price;
    return putLine(lines, changeLine({ ...same, price }, termsOf(line)));
  }, held) as Line[];

/**
 * How much of a line the plan covers, how much goes beyond it, and what the plan has left then. `planIn`: the
 * order may take goods within the plan.
 */
export function splitByPlan({ quantity, openQuantity, part }: OrderLine, planIn: boolean) {
  if (!planIn) return { beyond: quantity };
  if (openQuantity === undefined)
    return part === 'planIn' ? { within: quantity, beyond: 0 } : { beyond: quantity };
  const within = Math.min(quantity, openQuantity);
  return {
    within,
    beyond: decimal(quantity).minus(within).toNumber(),
    left: decimal(openQuantity).minus(within).toNumber(),
  };
}
