/*
 * Connects the shared time-editing page to the store's order source. Only the order id comes from
 * the route; the product lines come from the store detail model.
 */
import { EditTimePage } from '../../components/order/form/EditTimePage';
import { storeOrders } from '../../components/order/orderSource';
import { linesOfStore } from '../../components/order/storeTerms';
import { useModel } from '../../models/model';
import { storeDetail } from '../../models/storeDetail';
import type { OrderRoutes } from './routes';

/** Changes an order of the store that is on its way. */
export default function OrderEditTime({ params }: { params: OrderRoutes['OrderEditTime'] }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
  // The lines are derived anew at each render, so they follow the store held in the model.
  return <EditTimePage source={storeOrders} orderId={params.orderId} lines={linesOfStore(store)} />;
}
