/*
 * Lists wholesale orders as cards and opens the detail screen of the one pressed. The list object
 * supplies both the page's data and the onEnter hook exported with the screen.
 */
import { ListPage } from 'app/components/lists/ListPage';
import { router } from 'app/router/router';
import { dealerOrderList } from '../dealer/dealerOrderLists';
import { wholesaleFacts } from '../dealer/orderFacts';
import type { WholesaleOrder } from '../orderTypes';
import { OrderCard } from '../parts/OrderCard';

export const { onEnter } = dealerOrderList;

/**
 * Wholesale orders are addressed by orderSerial here, not by id.
 */
const open = ({ orderSerial }: WholesaleOrder) => router.push('DealerOrderDetail', { orderSerial });
const renderOrder = (order: WholesaleOrder) => (
  <OrderCard order={order} onPress={open} factsOf={wholesaleFacts} isWholesale />
);

/** The orders of the dealer's sub-dealers. */
export default function DealerOrderList() {
  return (
    <ListPage title="批发订单列表" list={dealerOrderList} renderItem={renderOrder} emptyText="还没有订单" />
  );
}
