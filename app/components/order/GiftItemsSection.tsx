/*
 * Lists an order's gifts with their total. In a comparison it shows the later gifts, hands the
 * earlier ones on for marking each line, and marks the section when the lines or the order's
 * discount or fee differ.
 */
import { areLinesChanged, type RecordProps, readRecord } from './compare';
import type { LineLook } from './OrderItem';
import { feeOf, OrderLines } from './OrderLines';
import { RecordSection } from './RecordSection';

/** What the customer gets on top of the goods. */
export function GiftItemsSection({ from, to, isDiff, ...look }: RecordProps & LineLook) {
  const { shown, changed } = readRecord({ from, to, isDiff });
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
