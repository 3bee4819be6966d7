import { Divider } from 'app/components/Divider';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import { type LineLook, OrderItem } from 'app/features/goods/parts/OrderItem';
import { sum } from 'framework/core/decimal';
import { Fragment, type ReactNode } from 'react';
import { type Lines, sameGoods } from '../compare';

/** What the lines come to, as the backend counted them. */
export const feeOf = (lines: Lines) => sum((lines ?? []).map(({ fee }) => fee)).toFixed(2);

interface OrderLinesProps extends LineLook {
  lines: Lines;
  /** In a comparison: the lines as they were. */
  was?: Lines;
  /** Stands below a line's picture. */
  renderAction?: (line: RetailOrderLine) => ReactNode;
}

export const OrderLines = ({ lines = [], was, renderAction, ...look }: OrderLinesProps) =>
  lines.map((line, index) => (
    <Fragment key={line.id ?? line.itemId}>
      {index > 0 && <Divider />}
      <OrderItem {...look} item={line} was={sameGoods(was, line)}>
        {renderAction?.(line)}
      </OrderItem>
    </Fragment>
  ));
