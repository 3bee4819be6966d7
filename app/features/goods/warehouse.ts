import type { StoreId } from 'app/features/home/storeService';
import { withEffects } from 'app/state/model';
import { getWarehouseList } from './warehouseService';

/** The warehouses that a store delivers from. */
export const warehouse = withEffects(
  { namespace: 'warehouse' },
  { getWarehouseList: async (storeId?: StoreId) => (await getWarehouseList(storeId)) ?? [] },
);
