import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import { handBack } from 'app/components/page/handBack';
import { usePicker } from 'app/features/goods/parts/usePicker';
import type { CartModel } from 'app/state/cart';
import { dispatch } from 'app/state/model';
import type { Amount } from 'framework/core/decimal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback } from 'react';
import { View } from 'react-native';
import type { FromPicker, PickerParams } from '../../routes';
import { pickedLines } from '../goodsLines';
import { type LineSheetOptions, mostOf } from '../lineSheet';
import { changeLine, type PurchaseLine } from '../purchaseLine';
import { LineStepper } from './LineStepper';
import { useLineSheet } from './useLineSheet';

/** What can be done with a line; its pieces are stepped through once the cart holds some. */
export interface LineActs<Line> {
  onPress: (line: Line) => void;
  onStep?: (line: Line, quantity: number) => void;
}

interface LinePickerOptions<Row, Line extends PurchaseLine> {
  params: PickerParams<Line> & FromPicker;
  cart: CartModel<Line>;
  keyOf: (row: Row, list: Readonly<Record<string, Line>>) => string | number;
  /** The row as a line, when the cart holds none of it. */
  lineOf: (row: Row) => Line;
  /** The catalogue's, for goods that the backend has not priced yet. */
  priceOf?: (row: Row) => Amount;
  renderLine: (line: Line, acts: LineActs<Line>) => ReactNode;
  sheet: LineSheetOptions;
  /** The rows stand in a white pane that has margins of its own; others lie on the page's ground. */
  inPane?: boolean;
  /** What the cart shows of prices. */
  total?: 'none' | 'yuan' | 'wan';
}

/**
 * The pickers of plans and orders: goods go into the cart by way of the line sheet. `lineOf`, `priceOf` and
 * `renderLine` have to stay the same while they do the same.
 */
export function useLinePicker<Row, Line extends PurchaseLine>({
  params: { lines = [], getItem, screenKey },
  cart,
  keyOf,
  lineOf,
  priceOf,
  renderLine,
  sheet: options,
  inPane = false,
  total = 'none',
}: LinePickerOptions<Row, Line>) {
  const { open, sheet } = useLineSheet(options);
  // The search goes back to the picker, which keeps the cart.
  useLeaveGuard(() => !screenKey && pickedLines(lines, Object.values(cart.getState().list)).length > 0);

  const edit = useCallback(
    (line: Line, price?: Amount) => open(line, (set) => dispatch(cart.add({ line: set })), price),
    [open, cart],
  );
  const step = useCallback(
    (line: Line, quantity: number) => void dispatch(cart.add({ line: changeLine(line, { quantity }) })),
    [cart],
  );
  const renderRow = useCallback(
    (row: Row, line: Line | undefined, isFirst: boolean) => (
      <View style={[inPane ? styles.inPane : styles.row, isFirst ? styles.first : styles.ruled]}>
        {renderLine(line ?? lineOf(row), {
          onPress: (pressed) => edit(pressed, priceOf?.(row)),
          onStep: line && step,
        })}
      </View>
    ),
    [renderLine, lineOf, priceOf, edit, step, inPane],
  );

  const { renderItem, foot } = usePicker({
    cart,
    keyOf,
    renderRow,
    bar: {
      title: '已选商品',
      btnText: '添加商品',
      priceOf: total === 'none' ? undefined : ({ price }) => price,
      inWan: total === 'wan',
      quantityOf: (line) => (
        <LineStepper
          quantity={line.quantity}
          max={options.isPlan ? undefined : mostOf(line, options.show)}
          onStep={(quantity) => step(line, quantity)}
        />
      ),
      onLinePress: (line) => edit(line),
    },
    onDone: (picked) => handBack(getItem, pickedLines(lines, picked)),
    screenKey,
    lines,
  });
  return {
    renderItem,
    foot: (
      <>
        {foot}
        {sheet}
      </>
    ),
  };
}

const styles = createStyles({
  row: { backgroundColor: theme.white },
  // Rows bring their own margins.
  inPane: { marginHorizontal: -theme.padding },
  first: { borderTopLeftRadius: theme.radius, borderTopRightRadius: theme.radius },
  ruled: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
});
