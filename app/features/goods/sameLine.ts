import { isSameId } from 'framework/core/ids';

interface NumberedLine {
  id?: number;
  skuOrderId?: number;
  itemId: number;
}

/** Lines that were placed have a number of their own: the same goods may come from two warehouses. */
const numberOf = ({ id, skuOrderId }: NumberedLine) => id ?? skuOrderId;

/** By which a line is known among those of its order. */
export const lineKey = (line: NumberedLine) => String(numberOf(line) ?? `goods ${line.itemId}`);

export const isSameGoods = (one: NumberedLine, other: NumberedLine) => isSameId(one.itemId, other.itemId);

/** Whether both are one line. One that was picked and not placed yet is known by its goods. */
export function isSameLine(one: NumberedLine, other: NumberedLine) {
  const [mine, theirs] = [numberOf(one), numberOf(other)];
  return mine && theirs ? isSameId(mine, theirs) : isSameGoods(one, other);
}
