import { isChanged } from 'app/components/record/isChanged';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { OrderDraft } from './orderTypes';

/** Every section of an order shows `from`; in a comparison it shows `to` and marks what has changed. */
export interface RecordProps {
  from: OrderDraft;
  to?: OrderDraft;
  isDiff?: boolean;
}

export function readRecord({ from, to = {}, isDiff = false }: RecordProps) {
  return {
    shown: isDiff ? to : from,
    changed: (...fields: (keyof OrderDraft)[]) =>
      isDiff && fields.some((field) => isChanged(from, to, field)),
  };
}

export type Lines = readonly RetailOrderLine[] | undefined;

const byItem = (lines: Lines) => [...(lines ?? [])].sort((one, other) => one.itemId - other.itemId);

/** The line of the same goods in another record. */
export const sameGoods = (lines: Lines, line: RetailOrderLine) =>
  lines?.find(({ itemCode }) => itemCode === line.itemCode);

/** Whether other goods, another quantity or other numbers were agreed. */
export function areLinesChanged(from: Lines, to: Lines): boolean {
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
