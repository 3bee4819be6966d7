import { isChanged } from 'app/components/record/isChanged';
import type { OrderDraft } from '../orderTypes';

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
