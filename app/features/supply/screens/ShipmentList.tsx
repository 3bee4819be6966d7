/*
 * Lists shipments as cards from the shipments model, which does the fetching, tabs and filters. A
 * card passes only its orderSerial on, and ShipmentDetail reads the rest itself, since it shows
 * goods that the card doesn't have to carry.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { CodeText, statusColor } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import { momentOf } from 'framework/core/day';
import { theme } from 'framework/ui-kit/theme';
import type { ShipmentRecord } from '../shipmentService';
import { shipmentStatusTable, shipments } from '../shipments';

/**
 * Exported beside the component, so that the route's module carries both.
 */
export const { onEnter } = shipments;

/**
 * isClosed is a number: 0 gives 未关闭 in green, and another value 已关闭 in red. The status colour is
 * looked up by statusName, the same text that the card shows.
 */
const renderShipment = (shipment: ShipmentRecord) => {
  const { orderSerial, statusName } = shipment;
  return (
    <ListCard
      title={orderSerial}
      extra={<CodeText of={{ text: statusName, color: statusColor(shipmentStatusTable, statusName) }} />}
      onPress={() => router.push('ShipmentDetail', { orderSerial })}
    >
      <FactGrid
        facts={[
          { label: '经销商：', value: shipment.purchaserName, wide: true },
          { label: '发货数：', value: shipment.quantity },
          { label: '入库数：', value: shipment.stockedQuantity },
          {
            label: '关闭状态：',
            value: shipment.isClosed ? '已关闭' : '未关闭',
            color: shipment.isClosed ? theme.red : theme.green,
          },
          { label: '发货时间：', value: momentOf(shipment.createdAt), wide: true },
        ]}
      />
    </ListCard>
  );
};

/** What the brand has shipped to the dealer. */
export default function ShipmentList() {
  return (
    <ListPage title="发货单管理" list={shipments} renderItem={renderShipment} emptyText="还没有发货单" />
  );
}
