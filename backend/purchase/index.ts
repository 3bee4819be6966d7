import { type Api, data } from '../api';
import { addContracts } from './contracts';
import { addGoods } from './goods';

/** Dealers' purchases from the brand: one head office for both kinds of dealers. */
export function addPurchases(api: Api) {
  api.get('/api/admin/config/view_purchase_config', ({ state }) => data(state.purchase.config));
  addContracts(api);
  addGoods(api);
}
