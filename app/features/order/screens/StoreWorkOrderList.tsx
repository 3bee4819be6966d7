import { storeOrdersOfDealer } from '../dealer/dealerOrders';
import { WorkOrderListPage } from '../installs/WorkOrderListPage';
import type { WorkOrderParams } from '../routes';

/** The installs of a store's order, at the dealer. */
export default function StoreWorkOrderList({ params }: { params: WorkOrderParams }) {
  return <WorkOrderListPage model={storeOrdersOfDealer.installs} params={params} />;
}
