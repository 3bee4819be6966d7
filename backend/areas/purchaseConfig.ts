import { type Api, data } from '../api';

export function addPurchaseConfig(api: Api) {
  // Plans may be made on every day, so that the practice works on each.
  api.get('/api/admin/config/view_purchase_config', () =>
    data({ purchasePlanDay: { endDay: 31, endDayHour: 24 } }),
  );
}
