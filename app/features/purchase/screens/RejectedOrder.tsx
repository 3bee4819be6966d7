/*
 * Opens a rejected order in the stored-order form once everything the form needs has been loaded.
 * The load turns the order's detail into an editable order, derives the parts from the route's
 * step, fetches the matching plan lines and merges them with the order's own lines. The result is
 * spread into the form as props, next to the tenant and the step.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import type { OrderPart } from '../orders/editor/orderWrites';
import { linesOfPlan } from '../orders/editor/planOptions';
import { StoredOrderForm } from '../orders/editor/StoredOrderForm';
import { linesOfParts, withPlan } from '../orders/editor/storedLines';
import { toEdit } from '../orders/orderActions';
import type { PurchaseOrderRecord } from '../orders/purchaseOrderTypes';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface RejectedOrderProps {
  tenant: Tenant;
  params: TenantParams['rejectedOrder'];
}

/** What the order's plan still has of its goods. Beyond the plan nobody asks for it. */
async function planLinesOf(
  { plans, forCustomers }: Tenant,
  { planId, dealerId }: PurchaseOrderRecord,
  parts: readonly OrderPart[],
) {
  if (!planId) return [];
  if (forCustomers) {
    const open = await dispatch(plans.getPlanItemForOrder(dealerId));
    // The reply is asked for by dealer and can hold several plans, so the order's own is picked by
    // id. If it isn't among them, `linesOfPlan` gets undefined.
    const own = open.find(({ dravellPurchasePlanVo: { id } }) => isSameId(id, planId));
    return linesOfPlan(own?.dravellPurchasePlanItemVoList);
  }
  // With `planIn` alone the plan is asked. With `planOut` as well, or without `planIn`, no request
  // goes out and the result is empty.
  const isWithinPlan = parts.includes('planIn') && !parts.includes('planOut');
  return isWithinPlan ? linesOfPlan(await dispatch(plans.getPlanItemByPurchaseId(planId))) : [];
}

/** Corrects an order that was rejected, and hands it back to its approval. */
export default function RejectedOrder({ tenant, params: { orderSerial, ...step } }: RejectedOrderProps) {
  const load = async () => {
    const order = toEdit(await dispatch(tenant.editing.getOrderDetail(orderSerial)), 'returned');
    const parts = tenant.writes.partsOf(step);
    const planLines = await planLinesOf(tenant, order, parts);
    return { order, parts, planLines, lines: withPlan(linesOfParts(order, parts), planLines) };
  };
  return (
    <EditorPage title={tenant.forCustomers ? '修改采购订单' : '变更采购订单'} load={load}>
      {(loaded) => <StoredOrderForm {...loaded} tenant={tenant} step={step} isPlaced={false} />}
    </EditorPage>
  );
}
