/*
 * Shows one wholesale order by binding the shared detail page to the wholesale kind. The foot
 * works on that same kind's model, so its actions and the page concern the same sort of order.
 */
import { DealerOrderFoot } from '../dealer/DealerOrderFoot';
import { wholesaleOrders } from '../dealer/dealerOrders';
import { OrderDetailPage } from '../parts/OrderDetailPage';
import type { OrderRoutes } from '../routes';

/** A sub-dealer's order. */
export default function DealerOrderDetail({
  params: { orderSerial },
}: {
  params: OrderRoutes['DealerOrderDetail'];
}) {
  return (
    <OrderDetailPage
      orderId={orderSerial}
      kind={wholesaleOrders}
      foot={(order, rights, act) => (
        <DealerOrderFoot model={wholesaleOrders.model} order={order} rights={rights} act={act} />
      )}
    />
  );
}
