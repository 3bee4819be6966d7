import { isDeepEqual } from '../../models/isDeepEqual';
import type { OrderDraft, RetailOrderLine } from '../../services/orderTypes';

/** Every section of an order shows `from`; in a comparison it shows `to` and marks what has changed. */
export interface RecordProps {
  from: OrderDraft;
  to?: OrderDraft;
  isDiff?: boolean;
}

/** A field that was never filled in is the same as one that was emptied. */
const filled = (value: unknown) => (value === null || value === '' ? undefined : value);

export const isChanged = <Row extends object>(from: Row, to: Row, field: keyof Row) =>
  !isDeepEqual(filled(from[field]), filled(to[field]));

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
