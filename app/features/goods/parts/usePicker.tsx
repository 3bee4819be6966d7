import { router } from 'app/router/router';
import type { CartModel } from 'app/state/cart';
import { dispatch, useModel } from 'app/state/model';
import { type ComponentProps, memo, type ReactNode, useCallback, useLayoutEffect } from 'react';
import { CartBar } from './CartBar';

type CartLine = { name: string; quantity: number };

interface PickerOptions<Row, Line extends CartLine> {
  cart: CartModel<Line>;
  /** By which the cart knows the goods of a row. */
  keyOf: (row: Row, list: Readonly<Record<string, Line>>) => string | number;
  /** Draws goods; `line` is what the cart holds of them. Rows are drawn anew when this function changes. */
  renderRow: (row: Row, line: Line | undefined, isFirst: boolean) => ReactNode;
  /** The foot with the cart; none where the first tap is the choice. */
  bar?: Omit<ComponentProps<typeof CartBar<Line>>, 'cart' | 'onDone'>;
  /** Takes the cart's lines; the picker closes. */
  onDone: (lines: Line[]) => void;
  /** Of the picker beneath its search, which closes too. The search goes on with that picker's cart. */
  screenKey?: string;
  /** What the cart begins with. */
  lines?: readonly Line[];
}

/** What all goods pickers have in common: rows that know what the cart holds of them, and the cart at the foot. */
export function usePicker<Row, Line extends CartLine>({
  cart,
  keyOf,
  renderRow,
  bar,
  onDone,
  screenKey,
  lines = [],
}: PickerOptions<Row, Line>) {
  useLayoutEffect(() => {
    if (screenKey) return;
    // A notification may have led here from another picker, which goes on with what it has collected.
    const collected = Object.values(cart.getState().list);
    dispatch(cart.fill(lines));
    return () => void dispatch(cart.fill(collected));
  }, []);

  const renderItem = useCallback(
    (row: Row, index: number) => (
      <PickerRow cart={cart} row={row} keyOf={keyOf} isFirst={index === 0} render={renderRow} />
    ),
    [renderRow, cart, keyOf],
  );
  const foot = bar && (
    <CartBar
      {...bar}
      cart={cart}
      onDone={(lines) => {
        onDone(lines);
        leavePicker(screenKey);
      }}
    />
  );
  return { renderItem, foot };
}

export const leavePicker = (screenKey?: string) => (screenKey ? router.popPast(screenKey) : router.pop());

interface PickerRowProps<Row, Line extends CartLine>
  extends Pick<PickerOptions<Row, Line>, 'cart' | 'keyOf'> {
  row: Row;
  isFirst: boolean;
  render: (row: Row, line: Line | undefined, isFirst: boolean) => ReactNode;
}

const PickerRow = memo(function PickerRow<Row, Line extends CartLine>({
  cart,
  row,
  keyOf,
  isFirst,
  render,
}: PickerRowProps<Row, Line>) {
  return render(
    row,
    useModel(cart, ({ list }) => list[keyOf(row, list)]),
    isFirst,
  );
}) as <Row, Line extends CartLine>(props: PickerRowProps<Row, Line>) => ReactNode;
