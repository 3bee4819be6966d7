/*
 * Hands the store's order model to the shared work order page.
 */
import { storeOrders } from '../../components/order/orderSource';
import { WorkOrderListPage } from '../../components/order/WorkOrderListPage';

export default function WorkOrderList() {
  return <WorkOrderListPage model={storeOrders.model} />;
}
