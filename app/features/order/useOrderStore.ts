import { useLoaded } from 'app/components/record/useLoaded';
import { linesOfStore } from 'app/features/goods/storeLines';
import { currentStore, currentStoreId } from 'app/features/home/currentStore';
import { useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { useState } from 'react';
import { managedStore } from './orderKind';
import type { OrderDraft } from './orderTypes';

/**
 * The store that took the order, what the user may do there, and what the lines of its orders tell. Dealers haven't
 * entered it, and a notification may open an order of another store; one that doesn't say is of the store that it was
 * asked for in. Wholesale orders have none.
 */
export function useOrderStore(order?: Pick<OrderDraft, 'storeId'>, storeOf = managedStore) {
  const entered = useModel(currentStore);
  const [openedIn] = useState(currentStoreId);
  const storeId = order && (order.storeId ?? openedIn);
  const isEntered = isSameId(entered.detail.storeBasicDto.id, storeId);
  const other = useLoaded(
    async () => (isEntered || !storeId ? undefined : storeOf({ storeId })),
    [isEntered, storeId],
  );
  const access = isEntered ? entered : other.record;
  const record = access?.detail;
  return {
    ...other,
    isKnown: !!order && (!storeId || !!access),
    access,
    record,
    lines: record ? linesOfStore(record) : {},
  };
}
