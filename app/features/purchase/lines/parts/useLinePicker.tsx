import { usePicker } from 'app/features/goods/parts/usePicker';
import type { CartModel } from 'app/state/cart';
import { dispatch } from 'app/state/model';
import type { Amount } from 'framework/core/decimal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback } from 'react';
import { Text, View } from 'react-native';
import type { FromPicker, PickerParams } from '../../routes';
import { pickedLines } from '../goodsLines';
import type { LineSheetOptions } from '../lineSheet';
import type { PurchaseLine } from '../purchaseLine';
import { useLineSheet } from './useLineSheet';

interface LinePickerOptions<Row, Line extends PurchaseLine> {
  params: PickerParams<Line> & FromPicker;
  cart: CartModel<Line>;
  keyOf: (row: Row, list: Readonly<Record<string, Line>>) => string | number;
  /** The row as a line, when the cart holds none of it. */
  lineOf: (row: Row) => Line;
  /** The catalogue's, for goods that the backend has not priced yet. */
  priceOf?: (row: Row) => Amount;
  renderLine: (line: Line, onPress: (line: Line) => void) => ReactNode;
  sheet: LineSheetOptions;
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
  total = 'none',
}: LinePickerOptions<Row, Line>) {
  const { open, sheet } = useLineSheet(options);

  const edit = useCallback(
    (line: Line, price?: Amount) => open(line, (set) => dispatch(cart.add({ line: set })), price),
    [open, cart],
  );
  const renderRow = useCallback(
    (row: Row, line: Line | undefined, isFirst: boolean) => (
      <View style={[styles.row, !isFirst && styles.ruled]}>
        {renderLine(line ?? lineOf(row), (pressed) => edit(pressed, priceOf?.(row)))}
      </View>
    ),
    [renderLine, lineOf, priceOf, edit],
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
      quantityOf: ({ quantity }) => <Text style={styles.quantity}>{`x ${quantity}`}</Text>,
      onLinePress: (line) => edit(line),
    },
    onDone: (picked) => getItem?.(pickedLines(lines, picked)),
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
  // Rows bring their own margins.
  row: { marginHorizontal: -theme.padding, backgroundColor: theme.white },
  ruled: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
  quantity: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
