/*
 * Answers with the seeded warehouses if the store's `selectWarehouseOnApp` is 1, else with an
 * empty list, once `storeInView` admits the user.
 */
import { type Api, ok } from '../api';
import { warehouses } from '../seed/catalogue';
import { storeInView } from './stores';

export function addWarehouses(api: Api) {
  api.get('/api/inventory/mobile/warehouse/queryByStoreId', ({ state, user, query }) => {
    const { selectWarehouseOnApp } = storeInView(state, user, query.storeId);
    return ok(selectWarehouseOnApp === 1 ? warehouses : []);
  });
}
