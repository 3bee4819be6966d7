/*
 * Wires the shared order form to the store's own orders. One screen serves both creating and
 * changing, and `orderId` decides which.
 */
import { OrderFormPage } from '../../components/order/form/OrderFormPage';
import { storeOrders } from '../../components/order/orderSource';
import { closedText, linesOfStore } from '../../components/order/storeTerms';
import { useModel } from '../../models/model';
import { hasStoreKey, storeDetail } from '../../models/storeDetail';
import type { OrderCreateParams } from './routes';

/** Takes down a customer's order, or changes one. */
export default function OrderCreate({ params }: { params: OrderCreateParams }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
  // The missing permission is reported first; `closedText` is asked only of users who hold it. A
  // change skips both checks, while an `orderId` of null or 0 counts as new.
  const refusalOfNew = () => (hasStoreKey('order_create') ? closedText(store) : '您没有新增订单的权限');
  return (
    <OrderFormPage
      source={storeOrders}
      origin={params}
      keepCombos={params.createFromAct}
      refusal={params.orderId ? undefined : refusalOfNew()}
      storeId={store.storeBasicDto.id}
      lines={linesOfStore(store)}
    />
  );
}
