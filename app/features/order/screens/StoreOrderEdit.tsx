import { storeOrdersOfDealer } from '../dealer/dealerOrders';
import { OrderFormPage } from '../form/OrderFormPage';
import type { OrderRoutes } from '../routes';

/** Changes a store's order at the dealer. */
export default function StoreOrderEdit({ params }: { params: OrderRoutes['StoreOrderEdit'] }) {
  return <OrderFormPage kind={storeOrdersOfDealer} origin={params} />;
}
