import { EditorPage } from 'app/components/page/EditorPage';
import { dispatch } from 'app/state/model';
import { linesOfPlan } from '../orders/editor/planOptions';
import { StoredOrderForm } from '../orders/editor/StoredOrderForm';
import { linesOfParts, withPlan } from '../orders/editor/storedLines';
import { toEdit } from '../orders/orderActions';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface RejectedOrderProps {
  tenant: Tenant;
  params: TenantParams['rejectedOrder'];
}

/** Corrects an order that was rejected, and hands it back to its approval. */
export default function RejectedOrder({ tenant, params: { orderSerial, ...step } }: RejectedOrderProps) {
  const load = async () => {
    const order = toEdit(await dispatch(tenant.editing.getOrderDetail(orderSerial)), 'returned');
    const parts = tenant.writes.partsOf(step);
    const planLines = order.planId
      ? linesOfPlan(await dispatch(tenant.plans.getPlanItemByPurchaseId(order.planId)))
      : [];
    return { order, parts, planLines, lines: withPlan(linesOfParts(order, parts), planLines) };
  };
  return (
    <EditorPage title={tenant.forCustomers ? '修改采购订单' : '变更采购订单'} load={load}>
      {(loaded) => <StoredOrderForm {...loaded} tenant={tenant} step={step} isPlaced={false} />}
    </EditorPage>
  );
}
