/*
 * Shows one line of a plan and hands that line to the caller's handlers as their first argument.
 * The row is memoized, so it skips rendering only while the caller passes the same line and the
 * same handlers.
 */
import { yuan } from 'app/components/formatMoney';
import { decimal } from 'framework/core/decimal';
import { Toast } from 'framework/ui-kit/Toast';
import { memo } from 'react';
import type { PurchaseLine } from '../purchaseLine';
import { EditableLine } from './EditableLine';

interface PlanLineRowProps {
  line: PurchaseLine;
  onPress: (line: PurchaseLine) => void;
  onStep?: (line: PurchaseLine, quantity: number) => void;
  /**
   * Also raises the stepper's minimum to 1: a line with a delete button isn't stepped down to
   * nothing.
   */
  onRemove?: (line: PurchaseLine) => void;
}

/** Goods on a plan that is being written, or that can be planned: not those without a price. */
export const PlanLineRow = memo(function PlanLineRow({ line, onPress, onStep, onRemove }: PlanLineRowProps) {
  // Rounds to cents first, so 0.004 counts as no price: the row shows "--" and a press only brings
  // the toast.
  const hasPrice = decimal(line.price).round(2).gt(0);
  return (
    <EditableLine
      line={line}
      price={hasPrice ? yuan(line.price) : '--'}
      onPress={() => (hasPrice ? onPress(line) : Toast.info('该商品没有维护价格，请联系订单员维护'))}
      min={onRemove && 1}
      onStep={onStep && ((quantity) => onStep(line, quantity))}
      onRemove={onRemove && (() => onRemove(line))}
    />
  );
});
