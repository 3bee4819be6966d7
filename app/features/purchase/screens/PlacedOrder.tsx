/*
 * Opens a stored order so that its quantities can be changed. The params besides `orderSerial`
 * tell the case: if one of them is truthy, the order is edited as 'returned' and they reach the
 * form as `step`; otherwise it is edited as 'placed' and `step` stays undefined.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { dispatch } from 'app/state/model';
import { allParts } from '../orders/editor/orderWrites';
import { StoredOrderForm } from '../orders/editor/StoredOrderForm';
import { linesOfParts } from '../orders/editor/storedLines';
import { toEdit } from '../orders/orderActions';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface PlacedOrderProps {
  tenant: Tenant;
  params: TenantParams['placedOrder'];
}

/** Asks for other quantities of an order that was placed, or corrects such a change. */
export default function PlacedOrder({ tenant, params: { orderSerial, ...step } }: PlacedOrderProps) {
  // The values are tested and not the keys, so a param that is present but undefined makes no
  // correction.
  const isCorrection = Object.values(step).some(Boolean);
  const load = async () => {
    const found = await dispatch(tenant.editing.getOrderDetail(orderSerial));
    const order = toEdit(found, isCorrection ? 'returned' : 'placed');
    return { order, parts: allParts, lines: linesOfParts(order) };
  };
  return (
    <EditorPage title="变更采购订单" load={load}>
      {(loaded) => (
        <StoredOrderForm {...loaded} tenant={tenant} step={isCorrection ? step : undefined} isPlaced />
      )}
    </EditorPage>
  );
}
