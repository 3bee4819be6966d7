import { isChanged } from 'app/components/record/isChanged';
import { isSameId } from 'framework/core/ids';

/** What tells the lines of an order or a plan apart. */
interface ComparedLine {
  id?: number;
  itemId: number;
  itemCode: string;
  quantity: number;
  posOrderSerial?: string;
  outOrderSerial?: string;
}

export type Lines<Line> = readonly Line[] | undefined;

const byItem = (lines: Lines<ComparedLine>) =>
  [...(lines ?? [])].sort((one, other) => one.itemId - other.itemId || (one.id ?? 0) - (other.id ?? 0));

/** The same line in another record, or at least one of the same goods. */
export const sameGoods = <Line extends ComparedLine>(lines: Lines<Line>, line: ComparedLine) =>
  lines?.find(({ id }) => !!id && isSameId(id, line.id)) ??
  lines?.find(({ itemCode }) => isSameId(itemCode, line.itemCode));

/** Whether other goods, another quantity or other numbers were agreed. */
export function areLinesChanged(from: Lines<ComparedLine>, to: Lines<ComparedLine>): boolean {
  const [before, after] = [byItem(from), byItem(to)];
  if (before.length !== after.length) return true;
  return before.some((line, place) => {
    const other = after[place]!;
    return (
      !isSameId(line.itemId, other.itemId) ||
      line.quantity !== other.quantity ||
      isChanged(line, other, 'posOrderSerial') ||
      isChanged(line, other, 'outOrderSerial')
    );
  });
}
