/*
 * Opens an order that the backend already has and sends it back, either corrected after a
 * rejection or as a request to change quantities. The lines sit in `useOrderLines` and the
 * delivery customer in local state, while `OrderEditor` draws both. On submit the form is
 * validated first, then a placed order is checked for real changes, and only then does `save` send
 * everything as one edit. `isPlaced` and `step` together decide which kind of sending and which
 * message apply.
 */
import { showFormError } from 'app/components/form/showFormError';
import { TextCard } from 'app/components/form/TextCard';
import { useSave } from 'app/components/form/useSave';
import { RecordSection } from 'app/components/record/RecordSection';
import { router } from 'app/router/router';
import { useForm } from 'framework/ui-kit/Form';
import { labelOf } from 'framework/ui-kit/option';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import { mergeLines, type OrderLine } from '../../lines/purchaseLine';
import type { Tenant } from '../../tenant';
import { DeliveryCustomer } from '../parts/DeliveryCustomer';
import { OrderInfo } from '../parts/OrderInfo';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';
import { customerOf } from './customerDelivery';
import { OrderEditor } from './OrderEditor';
import { goesByExpress, shipmentTypes, typeOf } from './orderTypes';
import type { CreatorStep, OrderPart } from './orderWrites';
import { reviseOrder } from './sendOrder';
import { changesNothing } from './storedLines';
import { useOrderLines } from './useOrderLines';

interface StoredOrderFormProps {
  tenant: Tenant;
  order: PurchaseOrderRecord;
  lines: readonly OrderLine[];
  /** Which of the order's goods can be changed. */
  parts: readonly OrderPart[];
  /** The lines of the order's plan. */
  planLines?: readonly OrderLine[];
  /**
   * Set when the order waits at its creator's step of an approval. Together with `isPlaced` it
   * means that a change was asked for before and is now being corrected.
   */
  step?: CreatorStep;
  /** A placed order's quantities change, for a reason; a rejected one's goods do. */
  isPlaced: boolean;
}

/** Corrects a rejected order, or asks for a change of one that was placed. */
export function StoredOrderForm({
  tenant,
  order,
  lines,
  parts,
  planLines = [],
  step,
  isPlaced,
}: StoredOrderFormProps) {
  const [planIn, planOut] = [parts.includes('planIn'), parts.includes('planOut')];
  // With `planIn` alone, goods come from the plan's own lines. With both parts, or only `planOut`,
  // they come from the page of all order goods, which gets the plan's lines only if `planIn` is
  // allowed and the order has a plan.
  const isWithinPlan = planIn && !planOut;
  const { company } = tenant;
  const isCorrectedChange = isPlaced && !!step;
  // The smart kitchen's corrected changes go on at the prices that they were asked for with.
  const goods = useOrderLines({ lines, isOutdated: !(isCorrectedChange && tenant.forCustomers) });
  // Copied once on opening, so a later render with a new `order` doesn't overwrite what the user
  // has typed.
  const [customer, setCustomer] = useState(() => customerOf(order));
  const form = useForm<{ reason?: string }>();
  // Made once for the life of the form, so a second try after a failure goes through the same
  // sender. A later change of `isPlaced` or `step` would not reach it.
  const [send] = useState(() => reviseOrder(tenant, isPlaced, step));
  const { save, isSaving } = useSave(() => router.pop());

  // Called by the picking page, possibly long after it was opened, so it merges into the lines
  // held at that moment.
  const getItem = (picked: OrderLine[]) => goods.change((held) => mergeLines(held, picked));
  const addGoods = () => {
    if (isWithinPlan) return router.push(tenant.routes.planLines, { planLines, lines: goods.lines, getItem });
    router.push(tenant.routes.orderGoods, {
      teamIds: order.prodTeamId,
      lines: goods.lines,
      getItem,
      orderType: typeOf(order)?.value ?? order.type,
      planLines: planIn && order.planId ? planLines : undefined,
    });
  };

  // `reason` falls back to an empty text because the field is drawn for placed orders only, and a
  // rejected order's form has no such value.
  const submit = () =>
    form.validateFields((errors, { reason = '' }) => {
      if (errors) return showFormError(errors);
      const { dealerId } = company;
      const edit = { order, lines: goods.lines, planLines, customer, dealerId, reason, step };
      // Only a placed order needs a difference. A rejected one may be sent again with the same
      // goods, since its delivery customer can be what was corrected.
      if (isPlaced && changesNothing(edit, tenant)) return Toast.info('请先修改商品数量');
      const { done } = tenant.writes;
      // Three cases: placed with a step takes `changeAgain`, placed without one takes `change`,
      // and a rejected order takes `resubmit`.
      save(() => send(edit), isPlaced ? (isCorrectedChange ? done.changeAgain : done.change) : done.resubmit);
    });

  // The rights in `show` count only if the order has a plan, so an order without `planId` shows
  // neither part. The customer's card needs express delivery, and a placed order without a
  // receiver's name leaves it out.
  return (
    <OrderEditor
      tenant={tenant}
      form={form}
      held={customer}
      goods={goods}
      priceHead={() => ({
        companyCode: order.purchaserCode,
        companyId: order.dealerId ?? company.dealerId ?? 0,
        orderType: order.type,
        receiverCode: order.receiverCode,
        subType: order.subType ?? '',
      })}
      show={{ planIn: planIn && !!order.planId, planOut: planOut && !!order.planId }}
      overPlan="输入的数量不能大于剩余采购数量"
      onAdd={isPlaced ? undefined : addGoods}
      onSubmit={submit}
      isSaving={isSaving}
      header={
        <>
          <OrderInfo order={order} />
          <RecordSection
            label="收货信息"
            rows={[
              { label: '送  达  方：', value: order.receiverInfo },
              tenant.forCustomers && {
                label: '发货方式：',
                value: labelOf(shipmentTypes, order.shipmentType) ?? '--',
              },
            ]}
          />
          {goesByExpress(order) && !(isPlaced && !customer.receiverName) && (
            <DeliveryCustomer customer={customer} onChange={setCustomer} />
          )}
        </>
      }
    >
      {isPlaced && (
        <TextCard
          label="变更原因"
          fieldProps={{ name: 'reason', rules: [{ required: true, message: '变更原因不能为空' }] }}
          placeholder="请务必输入变更原因(最多100个字)"
          maxLength={100}
        />
      )}
    </OrderEditor>
  );
}
