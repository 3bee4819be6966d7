/*
 * Shows where an order is sent and by what means, followed by the end customer when it goes by
 * express. `goesByExpress` governs both the courier rows and the second section. `ExpressReceiver`
 * asks it again for itself, so it can also be used alone without the caller checking first.
 */
import { addressLine } from 'app/components/record/address';
import { RecordSection } from 'app/components/record/RecordSection';
import { goesByExpress } from '../editor/orderTypes';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';

/**
 * The number in `shipmentType` finds its entry because object keys are text: 2 reads the entry for
 * express. A type that is missing or not listed here is shown as "--".
 */
const shipmentTypes: Record<string, string> = { 1: '物流配送', 2: '快递配送' };

interface OrderReceiverProps {
  order: PurchaseOrderRecord;
  /** The order can go by lorry or by express. */
  hasShipmentType: boolean;
}

/** Where an order goes, and how. */
export function OrderReceiver({ order, hasShipmentType }: OrderReceiverProps) {
  const isExpress = goesByExpress(order);
  return (
    <>
      <RecordSection
        label="收货信息"
        rows={[
          { label: '送  达  方：', value: order.receiverInfo },
          hasShipmentType && { label: '发货方式：', value: shipmentTypes[order.shipmentType ?? ''] ?? '--' },
          isExpress && { label: '快递公司：', value: order.logisticsName || '--' },
          isExpress && { label: 'WMS订单编号：', value: order.wmsOrderSerial || '--' },
        ]}
      />
      <ExpressReceiver order={order} />
    </>
  );
}

/**
 * `changed` is handed on to the section unaltered; `OrderReceiver` leaves it out, so a caller that
 * compares two states of an order has to set it.
 */
interface ExpressReceiverProps {
  order: PurchaseOrderRecord;
  /** A change has put somebody else or another address here. */
  changed?: boolean;
}

/** The end customer, of an order that goes there by express. */
export const ExpressReceiver = ({ order, changed }: ExpressReceiverProps) =>
  goesByExpress(order) && (
    <RecordSection
      label="收货人信息"
      changed={changed}
      rows={[
        { label: '姓名：', value: order.receiverName },
        { label: '电话：', value: order.receiverMobile },
        !!order.receiverBackupMobile && { label: '备用电话：', value: order.receiverBackupMobile },
        {
          label: '收货地址：',
          value: addressLine({
            province: order.receiverProvince,
            city: order.receiverCity,
            region: order.receiverRegion,
            address: order.receiverDetailAddress,
          }),
        },
        { label: '备注：', value: order.remark },
      ]}
    />
  );
