import { wholesaleOrders } from '../dealer/dealerOrders';
import { EditTimePage } from '../form/EditTimePage';
import type { OrderRoutes } from '../routes';

/** Changes a sub-dealer's order that is on its way. */
export default function DealerOrderEditTime({ params }: { params: OrderRoutes['DealerOrderEditTime'] }) {
  return <EditTimePage kind={wholesaleOrders} orderId={params.orderSerial} />;
}
