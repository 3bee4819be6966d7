import { QuantityStepper } from 'app/components/form/QuantityStepper';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { memo, useCallback } from 'react';
import type { GoodsRow, RetailOrderLine } from '../goodsTypes';
import { shopCart } from '../item';
import { netPrice } from '../orderLines';
import { CartBar } from './CartBar';
import type { LineRules } from './ItemModal';
import { ItemRow, type ItemRowLook } from './ItemRow';
import { useLineEditor } from './useLineEditor';

interface PickerOptions {
  look: ItemRowLook;
  editor: LineRules;
  /** Takes the cart's lines; the picker closes. */
  onDone: (lines: RetailOrderLine[]) => void;
  /** Takes the one row that is wanted, in place of a cart; the picker closes. */
  onRow?: (row: GoodsRow) => void;
  /** Of the picker beneath its search, which closes too. */
  screenKey?: string;
}

/** What the store's pickers have in common: rows that go into the cart by way of the line editor. */
export function usePicker({ look, editor: rules, onDone, onRow, screenKey }: PickerOptions) {
  const { open, editor } = useLineEditor(rules);
  const { showStock, showPrice, showOwner, largeSize } = look;

  const press = useCallback(
    (row: GoodsRow) => {
      if (!onRow) return open({ item: row, onOk: (line) => put(line as RetailOrderLine) });
      onRow(row);
      leave(screenKey);
    },
    [open, onRow, screenKey],
  );
  const renderRow = useCallback(
    (row: GoodsRow, index: number) => (
      <PickerRow
        {...{ showStock, showPrice, showOwner, largeSize }}
        row={row}
        isFirst={index === 0}
        onPress={press}
      />
    ),
    [press, showStock, showPrice, showOwner, largeSize],
  );

  const kind = rules.fromGift ? '赠品' : '商品';
  const foot = !onRow && (
    <>
      <CartBar
        cart={shopCart}
        title={`已选${kind}`}
        btnText={`添加${kind}`}
        priceOf={rules.fromGift ? undefined : netPrice}
        quantityOf={(line) => <LineStepper line={line} />}
        onLinePress={
          rules.fromGift
            ? undefined
            : (line) => open({ item: line, onOk: (edited) => put(edited, true), onWarehouse: put })
        }
        onDone={(lines) => {
          onDone(lines);
          leave(screenKey);
        }}
      />
      {editor}
    </>
  );
  return { renderRow, foot };
}

const leave = (screenKey?: string) => (screenKey ? router.popPast(screenKey) : router.pop());
const put = (line: RetailOrderLine, isChange = false) => dispatch(shopCart.add({ line, isChange }));

const LineStepper = ({ line }: { line: RetailOrderLine }) => (
  <QuantityStepper
    min={0}
    value={line.quantity}
    onChange={(quantity) => put({ ...line, quantity })}
    style={styles.stepper}
  />
);

interface PickerRowProps extends ItemRowLook {
  row: GoodsRow;
  isFirst: boolean;
  onPress: (row: GoodsRow) => void;
}

/** Goods that are in the cart have a stepper, and are no longer pressed. */
const PickerRow = memo(function PickerRow({ row, isFirst, onPress, ...look }: PickerRowProps) {
  const line = useModel(shopCart, ({ list }) => list[row.itemId]);
  return (
    <ItemRow
      {...look}
      item={row}
      onPress={line ? undefined : onPress}
      operation={line && <LineStepper line={line} />}
      style={[look.largeSize && styles.wide, isFirst ? styles.first : styles.ruled]}
    />
  );
});

const styles = createStyles({
  stepper: { width: 88, height: 24 },
  first: { borderTopLeftRadius: theme.radius, borderTopRightRadius: theme.radius },
  ruled: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
  // Rows on the page's own ground; those beside the categories lie in a white pane.
  wide: { paddingHorizontal: theme.padding },
});

export const keyOfGoods = ({ itemId }: GoodsRow) => itemId;
