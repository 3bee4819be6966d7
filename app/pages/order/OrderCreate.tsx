import { OrderFormPage } from '../../components/order/form/OrderFormPage';
import { storeOrders } from '../../components/order/orderSource';
import { linesOfStore } from '../../components/order/storeTerms';
import { useModel } from '../../models/model';
import { hasStoreKey, storeDetail } from '../../models/storeDetail';
import type { OrderCreateParams } from './routes';

const OPEN = 2;

/** Takes down a customer's order, or changes one. */
export default function OrderCreate({ params }: { params: OrderCreateParams }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
  const { id, status } = store.storeBasicDto;
  const refusalOfNew = () => {
    if (!hasStoreKey('order_create')) return '您没有新增订单的权限';
    return Number(status) === OPEN ? undefined : '门店为非营业状态，不可进行录单操作';
  };
  return (
    <OrderFormPage
      source={storeOrders}
      origin={params}
      keepCombos={params.createFromAct}
      refusal={params.orderId ? undefined : refusalOfNew()}
      storeId={id}
      lines={linesOfStore(store)}
    />
  );
}
