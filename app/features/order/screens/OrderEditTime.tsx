import { linesOfStore } from 'app/features/goods/storeLines';
import { storeDetail } from 'app/features/home/storeDetail';
import { useModel } from 'app/state/model';
import { EditTimePage } from '../form/EditTimePage';
import { storeOrders } from '../orderKind';
import type { OrderRoutes } from '../routes';

/** Changes an order of the store that is on its way. */
export default function OrderEditTime({ params }: { params: OrderRoutes['OrderEditTime'] }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
  return <EditTimePage kind={storeOrders} orderId={params.orderId} lines={linesOfStore(store)} />;
}
