import { useSave } from 'app/components/form/useSave';
import { RecordSection } from 'app/components/record/RecordSection';
import { SectionCard } from 'app/components/record/SectionCard';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { TextField } from 'framework/ui-kit/InputItem';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useRef, useState } from 'react';
import { mergeLines, type OrderLine } from '../../lines/purchaseLine';
import type { Tenant } from '../../tenant';
import { DeliveryCustomer } from '../parts/DeliveryCustomer';
import { OrderInfo } from '../parts/OrderInfo';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';
import { customerOf } from './customerDelivery';
import { OrderEditor } from './OrderEditor';
import { linesProblem, priceProblem } from './orderHead';
import { BY_EXPRESS, shipmentTypes, typeOf } from './orderTypes';
import type { CreatorStep, OrderPart } from './orderWrites';
import { useOrderLines } from './useOrderLines';

interface StoredOrderFormProps {
  tenant: Tenant;
  order: PurchaseOrderRecord;
  lines: readonly OrderLine[];
  /** Which of the order's goods can be changed. */
  parts: readonly OrderPart[];
  /** The lines of the order's plan. */
  planLines?: readonly OrderLine[];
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
  const isWithinPlan = planIn && !planOut;
  const company = useModel(tenant.company, ({ detail }) => detail);
  const goods = useOrderLines(lines);
  const [customer, setCustomer] = useState(() => customerOf(order));
  // Nothing shows it but the field itself: typing draws no goods anew.
  const reason = useRef('');
  const { save, isSaving } = useSave(() => router.pop());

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

  const changeProblem = (held: readonly OrderLine[]) => {
    const problems = [reason.current.trim() ? undefined : '变更原因不能为空', priceProblem(held)];
    return (tenant.forCustomers ? problems.reverse() : problems).find(Boolean);
  };
  const submit = () => {
    const { lines: held } = goods;
    const problem = isPlaced ? changeProblem(held) : linesProblem(held);
    if (problem) return Toast.info(problem);
    const edit = { order, lines: held, planLines, customer, reason: reason.current, step };
    save(
      () => dispatch(isPlaced ? tenant.editing.change(edit) : tenant.editing.resubmit(edit)),
      (done) => done,
    );
  };

  return (
    <OrderEditor
      tenant={tenant}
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
                value: shipmentTypes.find(({ value }) => value === order.shipmentType)?.text ?? '--',
              },
            ]}
          />
          {order.shipmentType === BY_EXPRESS && !(isPlaced && !customer.receiverName) && (
            <DeliveryCustomer customer={customer} onChange={setCustomer} />
          )}
        </>
      }
    >
      {isPlaced && (
        <SectionCard label="变更原因">
          <TextField
            multiline
            maxLength={100}
            onChangeText={(text) => {
              reason.current = text;
            }}
            accessibilityLabel="变更原因"
            placeholder="请务必输入变更原因(最多100个字)"
            style={styles.reason}
          />
        </SectionCard>
      )}
    </OrderEditor>
  );
}

const styles = createStyles({
  reason: { height: 114, padding: theme.padding, fontSize: 14, lineHeight: 20, textAlignVertical: 'top' },
});
