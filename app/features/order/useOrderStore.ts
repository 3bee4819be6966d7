import { useLoaded } from 'app/components/record/useLoaded';
import { linesOfStore } from 'app/features/goods/storeLines';
import { currentStore } from 'app/features/home/currentStore';
import { useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { managedStore } from './orderKind';
import type { OrderDraft } from './orderTypes';

/**
 * The store that took the order, what the user may do there, and what the lines of its orders tell. Dealers haven't
 * entered it, and a notification may open an order of another store. Wholesale orders have none.
 */
export function useOrderStore({ storeId }: Pick<OrderDraft, 'storeId'> = {}, storeOf = managedStore) {
  const entered = useModel(currentStore);
  const isEntered = isSameId(entered.detail.storeBasicDto.id, storeId);
  const other = useLoaded(
    async () => (isEntered || !storeId ? undefined : storeOf({ storeId })),
    [isEntered, storeId],
  );
  const access = isEntered ? entered : other.record;
  const record = access?.detail;
  return { ...other, access, record, lines: record ? linesOfStore(record) : {} };
}
