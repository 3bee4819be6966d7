import { sum } from 'framework/core/decimal';
import { Fragment, type ReactNode } from 'react';
import type { RetailOrderLine } from '../../services/orderTypes';
import { Divider } from '../Divider';
import { isChanged } from './compare';
import { type LineLook, OrderItem } from './OrderItem';

type Lines = readonly RetailOrderLine[] | undefined;

/** What the lines come to, as the backend counted them. */
export const feeOf = (lines: Lines) => sum((lines ?? []).map(({ fee }) => fee)).toFixed(2);

const byItem = (lines: Lines) => [...(lines ?? [])].sort((one, other) => one.itemId - other.itemId);
const sameGoods = (lines: Lines, line: RetailOrderLine) =>
  lines?.find(({ itemCode }) => itemCode === line.itemCode);

/** Whether other goods, another quantity or other numbers were agreed. */
export function areLinesChanged(from: Lines, to: Lines): boolean {
  const [before, after] = [byItem(from), byItem(to)];
  if (before.length !== after.length) return true;
  return before.some((line, place) => {
    const other = after[place]!;
    const same = sameGoods(to, line);
    return (
      line.itemId !== other.itemId ||
      line.quantity !== other.quantity ||
      (!!same && (isChanged(line, same, 'posOrderSerial') || isChanged(line, same, 'outOrderSerial')))
    );
  });
}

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
