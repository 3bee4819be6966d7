/*
 * Lists the plan's lines that came with the params and picks quantities of them into `orderCart`.
 * `useLinePicker` joins rows, cart and sheet, and gives back the row renderer and the foot.
 * Nothing is fetched here, so the list is told that it is neither busy nor failed and has no more
 * to load.
 */
import { RowList } from 'app/components/lists/RowList';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useCallback } from 'react';
import { View } from 'react-native';
import { keyInCart } from '../lines/goodsLines';
import { mostOf } from '../lines/lineSheet';
import { OrderLineRow } from '../lines/parts/OrderLineRow';
import { type LineActs, useLinePicker } from '../lines/parts/useLinePicker';
import { orderCart } from '../lines/purchaseItem';
import { lineId, type OrderLine } from '../lines/purchaseLine';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

/**
 * Shared by the row, its ceiling from `mostOf` and the sheet; they must agree, or a row would
 * allow what the sheet refuses.
 */
const withinPlan = { planIn: true, planOut: false };

/**
 * A line begins at 0 in the picker, whatever quantity it brings from the plan.
 */
const lineOf = (line: OrderLine) => ({ ...line, quantity: 0 });

/**
 * An undefined `openQuantity` sets no limit: 0 and -2 are used up, 5 and undefined are not. A
 * press on a used-up line tells so instead of going on to the picker.
 */
const isUsedUp = ({ openQuantity }: OrderLine) => openQuantity !== undefined && openQuantity <= 0;

/** Picks goods for an order that its plan alone may fill. */
export default function PlanLines({ tenant, params }: { tenant: Tenant; params: TenantParams['planLines'] }) {
  const { forCustomers: hasUse } = tenant;
  const renderLine = useCallback(
    (line: OrderLine, { onPress, onStep }: LineActs<OrderLine>) => (
      <OrderLineRow
        line={line}
        show={withinPlan}
        hasUse={hasUse}
        max={mostOf(line, withinPlan)}
        onStep={onStep}
        onPress={() =>
          isUsedUp(line) ? Toast.info('该商品计划内的剩余采购量为0，不能下单了') : onPress(line)
        }
      />
    ),
    [hasUse],
  );
  // For tenants with `forCustomers` the sheet gets no text for going over the plan.
  const { renderItem, foot } = useLinePicker({
    params,
    cart: orderCart,
    keyOf: keyInCart,
    lineOf,
    renderLine,
    sheet: {
      tenant,
      show: withinPlan,
      overPlan: hasUse ? undefined : '输入的数量不能大于剩余采购数量',
    },
    total: 'yuan',
  });
  return (
    <View style={styles.page}>
      <PageNavBar>添加计划内的商品</PageNavBar>
      <RowList
        rows={params.planLines ?? []}
        renderItem={renderItem}
        keyOf={lineId}
        gap={0}
        emptyText="计划内没有商品"
        busy={false}
        failed={false}
        nomore
        loadMore={() => {}}
      />
      {foot}
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: theme.fill_grey } });
