import { linesOfStore } from 'app/features/goods/storeLines';
import { storeDetail } from 'app/features/home/storeDetail';
import { useModel } from 'app/state/model';
import { storeOrdersOfDealer } from '../dealer/dealerOrders';
import { OrderFormPage } from '../form/OrderFormPage';
import type { OrderRoutes } from '../routes';

/** Changes a store's order at the dealer. */
export default function StoreOrderEdit({ params }: { params: OrderRoutes['StoreOrderEdit'] }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
  return (
    <OrderFormPage
      kind={storeOrdersOfDealer}
      origin={params}
      lines={{ ...linesOfStore(store), isKAStore: false }}
      refusal={params.orderId ? undefined : '请从订单列表打开订单'}
    />
  );
}
