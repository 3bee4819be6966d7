import { storeOrdersOfDealer } from '../dealer/dealerOrders';
import { EditTimePage } from '../form/EditTimePage';
import type { OrderRoutes } from '../routes';

/** Changes a store's order that is on its way, at the dealer. */
export default function StoreOrderEditTime({ params }: { params: OrderRoutes['StoreOrderEditTime'] }) {
  return <EditTimePage kind={storeOrdersOfDealer} orderId={params.orderId} />;
}
