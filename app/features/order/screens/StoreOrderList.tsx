/*
 * Lists retail orders for the dealer and opens the dealer's own detail screen for the one pressed.
 * Cards take their facts from storeOrderFacts.
 */
import { ListPage } from 'app/components/lists/ListPage';
import { router } from 'app/router/router';
import { storeOrderList } from '../dealer/dealerOrderLists';
import { storeOrderFacts } from '../dealer/orderFacts';
import type { RetailOrder } from '../orderTypes';
import { OrderCard } from '../parts/OrderCard';

export const { onEnter } = storeOrderList;

/**
 * Goes to StoreOrderDetail rather than through openOrder, which the store's own list uses.
 */
const open = ({ id }: RetailOrder) => router.push('StoreOrderDetail', { orderId: id });
const renderOrder = (order: RetailOrder) => (
  <OrderCard order={order} onPress={open} factsOf={storeOrderFacts} />
);

/** The orders of all the dealer's stores. */
export default function StoreOrderList() {
  return (
    <ListPage title="零售订单列表" list={storeOrderList} renderItem={renderOrder} emptyText="还没有订单" />
  );
}
