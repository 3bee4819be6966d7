import { useLoaded } from 'app/components/record/useLoaded';
import { linesOfStore } from 'app/features/goods/storeLines';
import { storeDetail } from 'app/features/home/storeDetail';
import { dispatch, useModel } from 'app/state/model';
import type { OrderDraft } from './orderTypes';

/**
 * The store that took the order, and what the lines of its orders tell. Dealers haven't entered it, and a
 * notification may open an order of another store. Wholesale orders have none.
 */
export function useOrderStore({ storeId }: Pick<OrderDraft, 'storeId'> = {}) {
  const entered = useModel(storeDetail, ({ detail }) => detail);
  const isEntered = !!storeId && String(entered.storeBasicDto.id) === String(storeId);
  const other = useLoaded(
    async () =>
      isEntered || !storeId ? undefined : dispatch(storeDetail.getStoreDetailForOrderManager(storeId)),
    [isEntered, storeId],
  );
  const record = isEntered ? entered : other.record;
  return { ...other, record, lines: record ? linesOfStore(record) : {} };
}
