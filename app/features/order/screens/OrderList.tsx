import { StatusListPage } from 'app/components/lists/StatusListPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { currentStoreId } from 'app/features/home/storeDetail';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { openOrder } from '../openOrder';
import { orderList } from '../orderList';
import type { RetailOrder } from '../orderTypes';
import { OrderCard } from '../parts/OrderCard';

const tabs = [
  { text: '全部', status: '' },
  { text: '待发货', status: 1 },
  { text: '已发货', status: '10,11,16,110' },
  { text: '已取消', status: -17 },
  { text: '已关闭', status: -2 },
];

const queryOf = (tab: number) => ({
  storeId: currentStoreId(),
  status: tabs[tab]?.status,
});

export const onEnter = () => {
  const { status, ...store } = queryOf(orderList.getState().selectedIndex);
  dispatch(orderList.load(status ? { ...store, status } : store));
};

const renderOrder = (order: RetailOrder) => <OrderCard order={order} onPress={openOrder} />;

export default function OrderList() {
  return (
    <StatusListPage
      title="订单列表"
      headerRight={
        <HeaderIcon icon="antkeluoic_sousuo" label="搜索" onPress={() => router.push('OrderSearch')} />
      }
      model={orderList}
      tabs={tabs.map(({ text }) => text)}
      queryOf={queryOf}
      renderItem={renderOrder}
      keyOf={({ id }) => id}
      emptyText="还没有订单"
      endText="-------- 数据已到底了 --------"
    />
  );
}
