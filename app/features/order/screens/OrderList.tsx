/*
 * Lists the store's orders as picture cards, with a search button in the header that leads to the
 * search screen. Pressing a card goes through openOrder, the same handler the search results use.
 */
import { ListPage } from 'app/components/lists/ListPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { router } from 'app/router/router';
import type { RetailOrder } from '../orderTypes';
import { OrderCard } from '../parts/OrderCard';
import { openOrder } from '../store/openOrder';
import { orderList } from '../store/orderList';

/**
 * Re-exported from the list object, so the hook and the page work on the same list.
 */
export const { onEnter } = orderList;

const renderOrder = (order: RetailOrder) => <OrderCard order={order} onPress={openOrder} />;

export default function OrderList() {
  return (
    <ListPage
      title="订单列表"
      list={orderList}
      headerRight={
        <HeaderIcon icon="antkeluoic_sousuo" label="搜索" onPress={() => router.push('OrderSearch')} />
      }
      renderItem={renderOrder}
      shape="pictures"
      emptyText="还没有订单"
      endText="-------- 数据已到底了 --------"
    />
  );
}
