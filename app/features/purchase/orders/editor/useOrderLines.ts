import type { ChangeLines } from 'app/features/goods/parts/ChosenLines';
import { useCallback, useRef, useState } from 'react';
import type { OrderLine } from '../../lines/purchaseLine';

/** The lines of the open editor. A day that was set for all of them holds for those that join later, too. */
export function useOrderLines(initial: readonly OrderLine[]) {
  const [lines, setLines] = useState(initial);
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
  return { lines, change, day, setDayOfAll };
}

export type OrderLines = ReturnType<typeof useOrderLines>;
