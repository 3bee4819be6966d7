import { sum } from 'framework/core/decimal';
import { Fragment, type ReactNode } from 'react';
import type { RetailOrderLine } from '../../services/orderTypes';
import { Divider } from '../Divider';
import { type Lines, sameGoods } from './compare';
import { type LineLook, OrderItem } from './OrderItem';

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
