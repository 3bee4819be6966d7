import { type Api, data } from '../api';
import { addApprovals } from './approvals';
import { addContracts } from './contracts';
import { addGoods } from './goods';
import { addOrders } from './orderCalls';
import { addPlans } from './planCalls';
import { addProgress } from './progress';
import { addShipments } from './shipments';

/** Dealers' purchases from the brand: one head office for both kinds of dealers. */
export function addPurchases(api: Api) {
  api.get('/api/admin/config/view_purchase_config', ({ state }) => data(state.purchase.config));
  addContracts(api);
  addGoods(api);
  addPlans(api);
  addOrders(api);
  addApprovals(api);
  addShipments(api);
  addProgress(api);
}
