import { Divider } from 'app/components/Divider';
import { type Lines, sameGoods } from 'app/features/goods/compareLines';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import { type LineLook, OrderItem } from 'app/features/goods/parts/OrderItem';
import { lineKey } from 'app/features/goods/sameLine';
import { sum } from 'framework/core/decimal';
import { Fragment, type ReactNode } from 'react';

/** What the lines come to, as the backend counted them. */
export const feeOf = (lines: Lines<RetailOrderLine>) => sum((lines ?? []).map(({ fee }) => fee)).toFixed(2);

interface OrderLinesProps extends LineLook {
  lines: Lines<RetailOrderLine>;
  /** In a comparison: the lines as they were. */
  was?: Lines<RetailOrderLine>;
  /** Stands below a line's picture. */
  renderAction?: (line: RetailOrderLine) => ReactNode;
}

export const OrderLines = ({ lines = [], was, renderAction, ...look }: OrderLinesProps) =>
  lines.map((line, index) => (
    <Fragment key={lineKey(line)}>
      {index > 0 && <Divider />}
      <OrderItem {...look} item={line} was={sameGoods(was, line)}>
        {renderAction?.(line)}
      </OrderItem>
    </Fragment>
  ));
