/*
 * Fetches a store's warehouses from the backend. The result may be null, which the effect in
 * warehouse.ts turns into an empty list for the screens.
 */
import type { StoreId } from 'app/features/home/storeService';
import { agent } from 'framework/core/agent';
import { resultOf } from 'framework/core/request';

export interface StoreWarehouse {
  warehouseCode: string;
  name: string;
  /** The name of its type in the dictionary "warehouseType". */
  type: string;
}

export const getWarehouseList = (storeId?: StoreId) =>
  resultOf<StoreWarehouse[] | null>(
    agent.get('/api/inventory/mobile/warehouse/queryByStoreId').query({ storeId }),
  );
