import type { StoreId } from 'app/features/home/storeService';
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { getWarehouseList, type StoreWarehouse } from './warehouseService';

const initial: { warehouseList: readonly StoreWarehouse[] } = { warehouseList: [] };

const base = defineModel('warehouse', initial, {
  setWarehouseList: (_state, warehouseList: StoreWarehouse[]) => ({ warehouseList }),
});

/** The warehouses that a store delivers from. */
export const warehouse = withEffects(base, {
  async getWarehouseList(storeId?: StoreId) {
    dispatch(base.setWarehouseList([]));
    const list = (await getWarehouseList(storeId)) ?? [];
    dispatch(base.setWarehouseList(list));
    return list;
  },
});
