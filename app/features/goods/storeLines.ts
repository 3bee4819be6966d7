/*
 * Reduces a store's record to what its order lines need. Codes are compared as numbers, so "2"
 * equals 2; a missing one gives false.
 */
import type { StoreDetailRecord } from 'app/features/home/storeService';
import type { LineLook } from './parts/OrderItem';

const CHAIN = 2;

/** What the lines of the store's orders tell. */
export const linesOfStore = ({ storeBasicDto, selectWarehouseOnApp }: StoreDetailRecord): LineLook => ({
  storeId: storeBasicDto.id,
  isKAStore: Number(storeBasicDto.channelType) === CHAIN,
  selectWarehouseOnApp: Number(selectWarehouseOnApp) === 1,
});
