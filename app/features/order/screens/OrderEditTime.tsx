import { EditTimePage } from '../form/EditTimePage';
import { storeOrders } from '../orderKind';
import type { OrderRoutes } from '../routes';

/** Changes an order of the store that is on its way. */
export default function OrderEditTime({ params }: { params: OrderRoutes['OrderEditTime'] }) {
  return <EditTimePage kind={storeOrders} orderId={params.orderId} />;
}
