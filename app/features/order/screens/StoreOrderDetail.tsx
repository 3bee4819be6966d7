/*
 * Shows one store order to the dealer, with the shared detail page and the dealer's foot bound to
 * the same order kind.
 */
import { DealerOrderFoot } from '../dealer/DealerOrderFoot';
import { storeOrdersOfDealer } from '../dealer/dealerOrders';
import { OrderDetailPage } from '../parts/OrderDetailPage';
import type { OrderRoutes } from '../routes';

/** A store's order at the dealer. */
export default function StoreOrderDetail({
  params: { orderId },
}: {
  params: OrderRoutes['StoreOrderDetail'];
}) {
  // The service flag goes through Number, so 1 and '1' both ask for service, while a missing flag
  // becomes NaN and does not.
  return (
    <OrderDetailPage
      orderId={orderId}
      kind={storeOrdersOfDealer}
      installOf={({ canChooseServiceRequire }) => ({
        title: '温馨提示',
        asksForService: Number(canChooseServiceRequire) === 1,
      })}
      foot={(order, rights, act) => (
        <DealerOrderFoot model={storeOrdersOfDealer.model} order={order} rights={rights} act={act} />
      )}
    />
  );
}
