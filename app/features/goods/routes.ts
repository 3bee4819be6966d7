import type { StoreDetailRecord, StoreId } from 'app/features/home/storeService';
import type { Screens } from 'app/router/screen';
import type { GoodsRow, RetailOrderLine } from './goodsTypes';
import type { StoreWarehouse } from './warehouseService';

export interface GoodsRoutes {
  ItemCategory: ItemCategoryParams;
  ItemSearch: ItemSearchParams;
  ItemGift: ItemGiftParams;
  ItemGiftSearch: ItemGiftParams & FromPicker;
  WarehouseList: WarehouseListParams;
}

interface FromStore {
  /** The store that sells; without it the one that was entered. */
  store?: StoreDetailRecord;
}

export interface ItemCategoryParams extends FromStore {
  /** Takes what was put into the cart. */
  getItem?: (lines: RetailOrderLine[]) => void;
  /** Takes the one row that is wanted: the first tap is the choice, without a cart and prices. */
  getRow?: (row: GoodsRow) => void;
  /** The goods that a lead is interested in: nothing but price and quantity is asked for. */
  fromOpportunity?: boolean;
}

interface FromPicker {
  /** The picker's own route, which is left together with its search. */
  screenKey?: string;
}

export type ItemSearchParams = ItemCategoryParams & FromPicker;

export interface ItemGiftParams extends FromStore {
  /** Takes what was put into the cart. */
  getGift?: (lines: RetailOrderLine[]) => void;
}

export interface WarehouseListParams {
  /** Without it the warehouses are those of the store that was entered. */
  storeId?: StoreId;
  /** Takes the warehouse, or none when the goods shall not come from a certain one. */
  onSelected?: (warehouse?: StoreWarehouse) => void;
}

declare module 'app/router/routes' {
  interface Routes extends GoodsRoutes {}
}

export const goodsScreens: Screens<GoodsRoutes> = {
  ItemCategory: () => import('./screens/ItemCategory'),
  ItemSearch: () => import('./screens/ItemSearch'),
  ItemGift: () => import('./screens/ItemGift'),
  ItemGiftSearch: () => import('./screens/ItemGiftSearch'),
  WarehouseList: () => import('./screens/WarehouseList'),
};
