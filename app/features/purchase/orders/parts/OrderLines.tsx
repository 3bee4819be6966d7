/*
 * Lists the goods of an order with their total, and beside changed figures what they were.
 * `foldParts` merges the parts of a line within and beyond the plan, and `former` decides whether
 * an old value is worth showing. `OrderLine` then picks the rows that suit a line with one part or
 * with two.
 */
import { Divider } from 'app/components/Divider';
import { yuan } from 'app/components/formatMoney';
import { Fact } from 'app/components/record/Fact';
import { RecordSection } from 'app/components/record/RecordSection';
import { GoodsLine } from 'app/features/goods/parts/GoodsLine';
import { dayOf } from 'framework/core/day';
import { theme } from 'framework/ui-kit/theme';
import { Fragment } from 'react';
import { labelOfUse } from '../../lines/lineSheet';
import { PartTags } from '../../lines/parts/PartTags';
import { foldParts, former } from '../orderParts';
import type { MergedSkuLine, OrderLinePart, PurchaseOrderRecord } from '../purchaseOrderTypes';

/**
 * Compares with `undefined` instead of testing for truth, because an old quantity of 0 is a real
 * change: 0 to 3 gives 0. A missing part has no known quantity and so counts as unchanged.
 */
const hasOtherPieces = (part?: Partial<OrderLinePart> | null) =>
  former(part?.oldQuantity, part?.quantity) !== undefined;

/** Whether a change has altered how much is ordered, be it only within the plan or beyond it. */
export const hasOtherLines = ({ purchaseOrderMergeSkuVoList }: PurchaseOrderRecord) =>
  purchaseOrderMergeSkuVoList.some((line) => [line, line.planIn, line.planOut].some(hasOtherPieces));

interface OrderLinesProps {
  order: PurchaseOrderRecord;
  /** The order is shown as a change left it: what differs stands beside what it was. */
  isChange?: boolean;
}

/** The goods of an order and what they come to. */
export function OrderLines({ order, isChange = false }: OrderLinesProps) {
  const { fee, oldFee, purchaseOrderMergeSkuVoList: lines } = order;
  // Stays undefined outside the change view, or when the fee is the same. An old fee of 0 is kept,
  // which is why the total below tests for `undefined`.
  const oldAmount = isChange ? former(oldFee, fee) : undefined;
  return (
    <RecordSection label="采购商品" changed={isChange && lines.some(hasOtherPieces)}>
      {lines.map((line, place) => (
        <Fragment key={place}>
          {place > 0 && <Divider />}
          <OrderLine line={line} isChange={isChange} />
        </Fragment>
      ))}
      <Fact label="订单金额" color={theme.brown} was={oldAmount === undefined ? undefined : yuan(oldAmount)}>
        {yuan(fee)}
      </Fact>
    </RecordSection>
  );
}

function OrderLine({ line, isChange }: { line: MergedSkuLine; isChange: boolean }) {
  const { planIn, planOut, expressCodeList: parcels } = line;
  const { isMix, deliveryDate, shipped, isFree, sapLine } = foldParts(line);
  // Builds a quantity row for a part or for the line itself. In the change view a part that went
  // from 5 to 3 shows 3, with 5 as `was`.
  const pieces = (label: string, part?: Partial<OrderLinePart> | null) => ({
    label,
    value: part?.quantity,
    was: isChange ? former(part?.oldQuantity, part?.quantity) : undefined,
  });
  // With two parts each gets its own quantity row; otherwise one row reads the line, or its part
  // when the line has no quantity. The change view shows the line's own `sapLine`, while the
  // normal view shows the folded one, such as "10 | 20" for two parts.
  return (
    <GoodsLine
      name={line.itemName || '-'}
      image={line.itemImg}
      price={yuan(line.price)}
      extra={<PartTags planIn={!!planIn} planOut={!!planOut} isAccess={planIn?.isAccess} />}
      facts={[
        { label: '商品型号：', value: line.itemModel, wide: true },
        { label: '商品编码：', value: line.itemCode, wide: true },
        !!line.useWay && { label: '用途：', value: labelOfUse(line), wide: true },
        { label: '体         积：', value: line.volume ?? '-' },
        { label: 'SAP行号：', value: (isChange ? line.sapLine : sapLine) || '-' },
        { label: '交货日期：', value: dayOf(deliveryDate), wide: true },
        isMix && pieces('计划内数量：', planIn),
        isMix && pieces('计划外数量：', planOut),
        // Goods with one part may leave their pieces to it.
        !isMix && pieces('采购数量：', line.quantity == null ? (planIn ?? planOut) : line),
        { label: '发货数量：', value: shipped },
        { label: '免费配提：', value: isFree ? '是' : '否' },
        parcels.length > 0 && { label: '快递单号：', value: parcels.join(', '), wide: true },
      ]}
    />
  );
}
