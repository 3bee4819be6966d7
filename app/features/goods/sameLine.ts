import { isSameId } from 'framework/core/ids';

/** Known to the app alone: it never goes out with the line. */
const PLACE = Symbol('place');

interface NumberedLine {
  id?: number;
  skuOrderId?: number;
  itemId: number;
  [PLACE]?: string;
}

/** Lines that were placed have a number of their own: the same goods may come from two warehouses. */
const numberOf = ({ id, skuOrderId, [PLACE]: place }: NumberedLine) => place ?? id ?? skuOrderId;

/** By which a line is known among those of its order. */
export const lineKey = (line: NumberedLine) => String(numberOf(line) ?? `goods ${line.itemId}`);

export const isSameGoods = (one: NumberedLine, other: NumberedLine) => isSameId(one.itemId, other.itemId);

/** Whether both are one line. One that was picked and not placed yet is known by its goods. */
export function isSameLine(one: NumberedLine, other: NumberedLine) {
  const [mine, theirs] = [numberOf(one), numberOf(other)];
  return mine && theirs ? isSameId(mine, theirs) : isSameGoods(one, other);
}

/** The lines of an order; two of the same goods that have no number are told apart by their places. */
export const toldApart = <Line extends NumberedLine>(lines: readonly Line[]): Line[] =>
  lines.map((line, place) =>
    lines.some((other) => other !== line && isSameLine(other, line))
      ? { ...line, [PLACE]: `place ${place}` }
      : line,
  );

/** Whether the line would be another one in an order whose lines stand in another row. */
export const isKnownByPlace = (line: NumberedLine) => !!line[PLACE];
