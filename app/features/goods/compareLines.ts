import { isChanged } from 'app/components/record/isChanged';

/** What tells the lines of an order or a plan apart. */
interface ComparedLine {
  itemId: number;
  itemCode: string;
  quantity: number;
  posOrderSerial?: string;
  outOrderSerial?: string;
}

export type Lines<Line> = readonly Line[] | undefined;

const byItem = (lines: Lines<ComparedLine>) =>
  [...(lines ?? [])].sort((one, other) => one.itemId - other.itemId);

/** The line of the same goods in another record. */
export const sameGoods = <Line extends ComparedLine>(lines: Lines<Line>, line: ComparedLine) =>
  lines?.find(({ itemCode }) => itemCode === line.itemCode);

/** Whether other goods, another quantity or other numbers were agreed. */
export function areLinesChanged(from: Lines<ComparedLine>, to: Lines<ComparedLine>): boolean {
  const [before, after] = [byItem(from), byItem(to)];
  if (before.length !== after.length) return true;
  return before.some((line, place) => {
    const other = after[place]!;
    const same = sameGoods(to, line);
    return (
      line.itemId !== other.itemId ||
      line.quantity !== other.quantity ||
      (!!same && (isChanged(line, same, 'posOrderSerial') || isChanged(line, same, 'outOrderSerial')))
    );
  });
}
