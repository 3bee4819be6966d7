import type { ChangeLines } from 'app/features/goods/parts/ChosenLines';
import { useCallback, useRef, useState } from 'react';
import { isPriced, type OrderLine } from '../../lines/purchaseLine';

interface OrderLinesStart {
  lines: readonly OrderLine[];
  /** The lines' prices are those of another day: they show, and have to be asked for anew. */
  isOutdated?: boolean;
}

/** The lines of the open editor. A day that was set for all of them holds for those that join later, too. */
export function useOrderLines(start: OrderLinesStart) {
  const [lines, setLines] = useState(start.lines);
  const [isOutdated, setOutdated] = useState(!!start.isOutdated);
  const [day, setDay] = useState<string>();
  const latest = useRef(day);

  const change: ChangeLines<OrderLine> = useCallback(
    (by) =>
      setLines((held) =>
        (typeof by === 'function' ? by(held) : by).map((line) =>
          line.deliveryDate || !latest.current ? line : { ...line, deliveryDate: latest.current },
        ),
      ),
    [],
  );
  const setDayOfAll = (deliveryDate: string) => {
    latest.current = deliveryDate;
    setDay(deliveryDate);
    setLines((held) => held.map((line) => ({ ...line, deliveryDate })));
  };
  /** Puts the lines as they were priced in place of `asked`. Those that have changed meanwhile are asked for again. */
  const price = (asked: readonly OrderLine[], priced: readonly OrderLine[]) => {
    setOutdated(false);
    change((held) => held.map((line) => priced[asked.indexOf(line)] ?? line));
  };
  const isMissingPrices = lines.length > 0 && (isOutdated || !lines.every(isPriced));
  // A plan that is used up brings its goods without any.
  const hasPieces = lines.some(({ quantity }) => quantity > 0);
  return { lines, change, day, setDayOfAll, price, isMissingPrices, hasPieces };
}

export type OrderLines = ReturnType<typeof useOrderLines>;
