import { storeOrders } from '../orderKind';
import { WorkOrderListPage } from '../parts/WorkOrderListPage';
import type { WorkOrderParams } from '../routes';

export default function WorkOrderList({ params }: { params: WorkOrderParams }) {
  return <WorkOrderListPage model={storeOrders.installs} params={params} />;
}
