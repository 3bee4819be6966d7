import type { Amount } from 'framework/core/decimal';
import { useCallback, useState } from 'react';
import type { LineSheetOptions, SheetLine } from '../lineSheet';
import { changeLine, type LineTerms, type PurchaseLine } from '../purchaseLine';
import { PurchaseLineSheet } from './PurchaseLineSheet';

interface Open {
  line: SheetLine;
  price?: Amount;
  settle: (terms: LineTerms) => void;
  /** Every opening starts from the line's own values. */
  opening: number;
  visible: boolean;
}

/**
 * The sheet of a screen that sets lines: draw `sheet` once and `open` it on a line. `onOk` gets the line as it
 * was set; without any pieces it is not wanted any more.
 */
export function useLineSheet(options: LineSheetOptions) {
  const [edit, setEdit] = useState<Open>();

  const open = useCallback(
    /** `price` is the catalogue's, for goods that the backend has not priced yet. */
    <Line extends PurchaseLine>(line: Line, onOk: (line: Line) => void, price?: Amount) =>
      setEdit((last) => ({
        line,
        price,
        settle: (terms) => onOk(changeLine(line, terms)),
        opening: (last?.opening ?? 0) + 1,
        visible: true,
      })),
    [],
  );
  const close = () => setEdit((last) => last && { ...last, visible: false });

  const sheet = edit && (
    <PurchaseLineSheet
      key={edit.opening}
      options={options}
      line={edit.line}
      price={edit.price}
      visible={edit.visible}
      onOk={(terms) => {
        close();
        edit.settle(terms);
      }}
      onClose={close}
    />
  );
  return { open, sheet };
}
