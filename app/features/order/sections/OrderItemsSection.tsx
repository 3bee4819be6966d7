/*
 * Shows an order's goods lines followed by its combos, with the total taken from the goods lines.
 * In a comparison the earlier lines go along to OrderLines, and the remaining look props are
 * passed through to it untouched. Combos are drawn separately, one ComboItem each.
 */
import { Divider } from 'app/components/Divider';
import { RecordSection } from 'app/components/record/RecordSection';
import { areLinesChanged } from 'app/features/goods/compareLines';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import { ComboItem } from 'app/features/goods/parts/ComboItem';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import type { ReactNode } from 'react';
import { type RecordProps, readRecord } from './compare';
import { feeOf, OrderLines } from './OrderLines';

interface OrderItemsSectionProps extends RecordProps, LineLook {
  /** Opens the order's install work orders. */
  onWorkOrdersPress?: () => void;
  /** Stands below the picture of each line. */
  renderAction?: (line: RetailOrderLine) => ReactNode;
}

/** The goods and combos of an order. The total is the goods' alone. */
export function OrderItemsSection({ onWorkOrdersPress, from, to, isDiff, ...lines }: OrderItemsSectionProps) {
  const { shown, changed } = readRecord({ from, to, isDiff });
  // Missing lists become empty, so the length checks and the map below need no guards.
  const { items = [], acts = [] } = shown;
  // A divider goes before a combo unless nothing stands above it: with no goods and two combos
  // there is one, before the second; with goods and two combos there are two. Without a work order
  // handler, operations is undefined and no button is offered.
  return (
    <RecordSection
      label="商品信息"
      totalPrice={feeOf(items)}
      changed={changed('discount', 'fee') || (isDiff && areLinesChanged(from.items, to?.items))}
      operations={onWorkOrdersPress && [{ text: '查看报装工单', onPress: onWorkOrdersPress }]}
    >
      {items.length > 0 && <OrderLines {...lines} lines={items} was={isDiff ? from.items : undefined} />}
      {acts.map((combo, index) => [
        (items.length > 0 || index > 0) && <Divider key={`line ${index}`} />,
        <ComboItem key={index} data={combo} />,
      ])}
    </RecordSection>
  );
}
