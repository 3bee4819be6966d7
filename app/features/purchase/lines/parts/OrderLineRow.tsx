import { yuan } from 'app/components/formatMoney';
import { memo } from 'react';
import type { PlanRights } from '../../orders/editor/planOptions';
import { labelOfUse } from '../lineSheet';
import { isPriced, type OrderLine, splitByPlan } from '../purchaseLine';
import { EditableLine } from './EditableLine';
import { PartTags } from './PartTags';

interface OrderLineRowProps {
  line: OrderLine;
  /** What the order takes of its plan. */
  show?: PlanRights;
  /** Tells what the goods are for. */
  hasUse?: boolean;
  /** The order was placed: tells what was shipped of it, and what it was before the change. */
  isPlaced?: boolean;
  /** Between which its quantity can be stepped. */
  min?: number;
  max?: number;
  onPress: (line: OrderLine) => void;
  onStep?: (line: OrderLine, quantity: number) => void;
  onRemove?: (line: OrderLine) => void;
}

/** Goods on an order that is being written. */
export function OrderLineRow({ show, ...row }: OrderLineRowProps) {
  // Each line of a placed order is one part of its plan or the other.
  const { planIn = false, planOut = false } = (!row.isPlaced && show) || {};
  return <Row {...row} planIn={planIn} planOut={planOut} />;
}

const Row = memo(function Row({
  line,
  planIn,
  planOut,
  hasUse = false,
  isPlaced = false,
  min,
  max,
  onPress,
  onStep,
  onRemove,
}: Omit<OrderLineRowProps, 'show'> & PlanRights) {
  const { within = '-', beyond, left = '-' } = splitByPlan(line, planIn);
  return (
    <EditableLine
      line={line}
      price={yuan(isPlaced || isPriced(line) ? line.price : 0)}
      extra={
        isPlaced && (
          <PartTags
            planIn={line.part === 'planIn'}
            planOut={line.part === 'planOut'}
            isAccess={line.stored?.isAccess}
          />
        )
      }
      facts={[
        isPlaced && { label: '方数：', value: line.volume },
        { label: '免费配提：', value: line.isFree ? '是' : '否' },
        hasUse && { label: '用途：', value: labelOfUse(line) || '--', wide: true },
        isPlaced && { label: '已发货数量：', value: line.shippedQuantity },
        isPlaced && { label: '变更前数量：', value: line.oldQuantity },
        planIn && { label: '计划内数量：', value: within },
        planOut && { label: '计划外数量：', value: beyond },
        planIn && { label: '剩余采购量：', value: left },
      ]}
      min={min}
      max={max}
      onPress={() => onPress(line)}
      onStep={onStep && ((quantity) => onStep(line, quantity))}
      onRemove={onRemove && (() => onRemove(line))}
    />
  );
});
