/*
 * Lists the tenant's orders as cards and opens the detail of the one pressed. The screen keeps no
 * state: the tenant's `orders` is both the source of the list and what the entry is passed to. A
 * card is drawn from its record alone, without a further request.
 */
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { CodeText, statusColor } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import type { Entry } from 'app/router/screen';
import { dayOf } from 'framework/core/day';
import { decimal } from 'framework/core/decimal';
import { theme } from 'framework/ui-kit/theme';
import { useCallback } from 'react';
import { purchaseOrderStatusTable } from '../orders/orderStatus';
import { isPlanned, orderTypeName, syncState } from '../orders/orderTexts';
import type { PurchaseOrderRecord } from '../orders/purchaseOrderTypes';
import type { Tenant } from '../tenant';

/**
 * Passes the entry to the `orders` of the same tenant whose list the screen shows, so the two
 * can't get out of step.
 */
export const onEnter = (entry: Entry, { orders }: Tenant) => orders.onEnter(entry);

/** The dealer's orders at the brand. */
export default function PurchaseOrderList({ tenant: { orders, routes } }: { tenant: Tenant }) {
  // Stays the same function as long as the routes do, which spares the list a new renderer on each
  // render.
  const renderOrder = useCallback(
    (order: PurchaseOrderRecord) => (
      <OrderCard
        order={order}
        onPress={() => router.push(routes.orderDetail, { orderSerial: order.orderSerial, reloadBack: true })}
      />
    ),
    [routes],
  );
  return <ListPage title="采购订单管理" list={orders} renderItem={renderOrder} emptyText="还没有采购单" />;
}

/**
 * A planned order gets a row for its plan's month; for others that entry is false and the order
 * type takes the full width instead.
 */
function OrderCard({ order, onPress }: { order: PurchaseOrderRecord; onPress: () => void }) {
  const { statusName } = order;
  const sync = syncState(order);
  // The progress is stored as a fraction: 0.125 times 100, to two places, shows as 12.50%. Without
  // an SAP number a dash is shown.
  return (
    <ListCard
      title={order.orderSerial}
      extra={<CodeText of={{ text: statusName, color: statusColor(purchaseOrderStatusTable, statusName) }} />}
      onPress={onPress}
    >
      <FactGrid
        facts={[
          { label: '送  达  方：', value: order.receiverInfo, wide: true },
          { label: '订单类型：', value: orderTypeName(order), wide: !isPlanned(order) },
          isPlanned(order) && { label: '计划月份：', value: order.planName },
          { label: '产  品  组：', value: order.prodTeam },
          { label: 'SAP编号：', value: order.sapOrderSerial || '-' },
          { label: '同步状态：', value: sync.text, color: sync.color },
          { label: '发货进度：', value: `${decimal(order.completionRate).times(100).toFixed(2)}%` },
          { label: '下单日期：', value: dayOf(order.createdAt) },
          { label: '总金额：', value: yuan(order.fee), color: theme.brown },
        ]}
      />
    </ListCard>
  );
}
