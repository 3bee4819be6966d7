import { closedText, hasStoreKey, storeDetail } from 'app/features/home/storeDetail';
import { useModel } from 'app/state/model';
import { OrderFormPage } from '../form/OrderFormPage';
import { storeOrders } from '../orderKind';
import type { OrderCreateParams } from '../routes';

/** Takes down a customer's order, or changes one. */
export default function OrderCreate({ params }: { params: OrderCreateParams }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
  const refusalOfNew = () => (hasStoreKey('order_create') ? closedText(store) : '您没有新增订单的权限');
  return (
    <OrderFormPage
      kind={storeOrders}
      origin={params}
      start={params.start}
      refusal={params.orderId ? undefined : refusalOfNew()}
    />
  );
}
