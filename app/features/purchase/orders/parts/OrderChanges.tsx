/*
 * Turns the changes of an order into a timeline, in the order they are passed. The texts come from
 * `changeRows`, and the button hands the whole change to `onOpen`, so the caller decides where its
 * details are shown. An empty list gives `false`, which React renders as nothing.
 */
import { SectionCard } from 'app/components/record/SectionCard';
import { Timeline } from 'app/components/record/Timeline';
import { phrase } from 'framework/core/phrase';
import { Button } from 'framework/ui-kit/Button';
import { changeRows } from '../orderTexts';
import type { PurchaseOrderChange } from '../purchaseOrderTypes';

interface OrderChangesProps {
  changes: readonly PurchaseOrderChange[];
  onOpen: (change: PurchaseOrderChange) => void;
}

/** Who changed an order, when and why. */
export const OrderChanges = ({ changes, onOpen }: OrderChangesProps) =>
  changes.length > 0 && (
    <SectionCard label="变更记录">
      <Timeline
        entries={changes.map((change) => ({
          key: change.id,
          lines: changeRows(change).map(({ label, value }) => phrase`${label}${value}`),
          right: (
            <Button type="ghost" size="small" onPress={() => onOpen(change)}>
              查看详情
            </Button>
          ),
        }))}
      />
    </SectionCard>
  );
