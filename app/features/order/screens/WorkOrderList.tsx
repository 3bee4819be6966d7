/*
 * Shows the install work orders of a store order by giving the shared page the store's install
 * model.
 */
import { WorkOrderListPage } from '../installs/WorkOrderListPage';
import { storeOrders } from '../orderKind';
import type { WorkOrderParams } from '../routes';

export default function WorkOrderList({ params }: { params: WorkOrderParams }) {
  return <WorkOrderListPage model={storeOrders.installs} params={params} />;
}
