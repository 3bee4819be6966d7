/*
 * Loads one change of an order and shows the order as it stands after it, with former values where
 * they differ. The rows about the change itself come from the params, the rest from the record.
 * Whether the receiver has a former value settles two marks: that of its own section and, together
 * with the lines, that of the express receiver.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { RecordSection } from 'app/components/record/RecordSection';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { former } from '../orders/orderParts';
import { changeRows } from '../orders/orderTexts';
import { OrderInfo } from '../orders/parts/OrderInfo';
import { hasOtherLines, OrderLines } from '../orders/parts/OrderLines';
import { ExpressReceiver } from '../orders/parts/OrderReceiver';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface PurchaseOrderChangeProps {
  tenant: Tenant;
  params: TenantParams['orderChange'];
}

/** An order as a change left it; what was changed stands beside what it was. */
export default function PurchaseOrderChange({ tenant: { orders }, params }: PurchaseOrderChangeProps) {
  const record = useRecord(() => dispatch(orders.getChangeDetail(params.id)));
  return (
    <DetailPage title="采购单变更详情" record={record}>
      {(order) => {
        // `||` makes an empty text count as no receiver before the two are compared. A defined
        // result is shown as the former value and marks the section.
        const oldReceiver = former(order.oldReceiverInfo || undefined, order.receiverInfo || undefined);
        // With a former receiver the first section is marked and the express receiver isn't,
        // whatever the lines say. With neither a former receiver nor other lines, only the express
        // receiver is marked.
        return (
          <>
            <RecordSection label="变更信息" rows={changeRows(params)} />
            <OrderInfo order={order} />
            <RecordSection
              label="收货信息"
              changed={oldReceiver !== undefined}
              rows={[{ label: '送  达  方：', value: order.receiverInfo, was: oldReceiver }]}
            />
            {/* The record doesn't say who it was before: where nothing else has changed, the customer has. */}
            <ExpressReceiver order={order} changed={oldReceiver === undefined && !hasOtherLines(order)} />
            <OrderLines order={order} isChange />
          </>
        );
      }}
    </DetailPage>
  );
}
