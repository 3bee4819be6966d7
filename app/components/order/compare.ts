import { isDeepEqual } from '../../models/isDeepEqual';
import type { OrderDraft } from '../../services/orderTypes';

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
