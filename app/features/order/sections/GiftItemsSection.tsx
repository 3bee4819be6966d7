/*
 * Shows the gift lines of an order with their total, and marks the section when they differ in a
 * comparison.
 */
import { RecordSection } from 'app/components/record/RecordSection';
import { areLinesChanged } from 'app/features/goods/compareLines';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import { type RecordProps, readRecord } from './compare';
import { feeOf, OrderLines } from './OrderLines';

/** What the customer gets on top of the goods. */
export function GiftItemsSection({ from, to, isDiff, ...look }: RecordProps & LineLook) {
  const { shown, changed } = readRecord({ from, to, isDiff });
  // The lines of both orders are compared only under isDiff. The section itself remains when there
  // are no gifts; just the list inside is left out.
  return (
    <RecordSection
      label="促销信息"
      totalPrice={feeOf(shown.gift)}
      changed={changed('discount', 'fee') || (isDiff && areLinesChanged(from.gift, to?.gift))}
    >
      {!!shown.gift?.length && (
        <OrderLines {...look} lines={shown.gift} was={isDiff ? from.gift : undefined} />
      )}
    </RecordSection>
  );
}
