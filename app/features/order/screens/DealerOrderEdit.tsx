/*
 * Opens the shared order form on an existing wholesale order, passing the route's orderSerial as
 * the form's orderId.
 */
import { wholesaleOrders } from '../dealer/dealerOrders';
import { OrderFormPage } from '../form/OrderFormPage';
import type { OrderRoutes } from '../routes';

/** Changes a sub-dealer's order. */
export default function DealerOrderEdit({ params }: { params: OrderRoutes['DealerOrderEdit'] }) {
  return <OrderFormPage kind={wholesaleOrders} origin={{ orderId: params.orderSerial }} />;
}
