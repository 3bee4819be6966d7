import { closedText, currentStore, hasStoreKey } from 'app/features/home/currentStore';
import { useState } from 'react';
import { OrderFormPage } from '../form/OrderFormPage';
import { storeOrders } from '../orderKind';
import type { OrderCreateParams } from '../routes';

const refusalOfNew = () =>
  hasStoreKey('order_create') ? closedText(currentStore.getState().detail) : '您没有新增订单的权限';

/** Takes down a customer's order, or changes one. */
export default function OrderCreate({ params }: { params: OrderCreateParams }) {
  // It belongs to the store that was the current one when it opened.
  const [refusal] = useState(() => (params.orderId ? undefined : refusalOfNew()));
  return <OrderFormPage kind={storeOrders} origin={params} start={params.start} refusal={refusal} />;
}
