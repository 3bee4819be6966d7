import { storeOrders } from '../orderSource';
import { WorkOrderListPage } from '../parts/WorkOrderListPage';

export default function WorkOrderList() {
  return <WorkOrderListPage model={storeOrders.model} />;
}
