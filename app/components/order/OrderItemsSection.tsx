/*
 * Puts an order's goods and its combos into one section, goods first. In a comparison the later
 * record is shown, and the earlier goods go along so that each line can be marked.
 */
import type { ReactNode } from 'react';
import type { RetailOrderLine } from '../../services/orderTypes';
import { Divider } from '../Divider';
import { ComboItem } from './ComboItem';
import { areLinesChanged, type RecordProps, readRecord } from './compare';
import type { LineLook } from './OrderItem';
import { feeOf, OrderLines } from './OrderLines';
import { RecordSection } from './RecordSection';

interface OrderItemsSectionProps extends RecordProps, LineLook {
  /** Opens the order's install work orders. */
  onWorkOrdersPress?: () => void;
  /** Stands below the picture of each line. */
  renderAction?: (line: RetailOrderLine) => ReactNode;
}

/** The goods and combos of an order. The total is the goods' alone. */
export function OrderItemsSection({ onWorkOrdersPress, from, to, isDiff, ...lines }: OrderItemsSectionProps) {
  // `changed` is false outside a comparison, so an ordinary order gets no mark.
  const { shown, changed } = readRecord({ from, to, isDiff });
  const { items = [], acts = [] } = shown;
  // A divider stands between neighbours but not on top: with goods above, each combo gets one;
  // without goods, the first combo has none. The link to the work orders appears only when its
  // handler is given.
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
