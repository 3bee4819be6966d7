import { QuantityStepper } from 'app/components/form/QuantityStepper';
import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import { dispatch } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useCallback } from 'react';
import type { GoodsRow, RetailOrderLine } from '../goodsTypes';
import { keyOfGoods, shopCart } from '../item';
import { netPrice } from '../orderLines';
import type { LineRules } from './ItemModal';
import { ItemRow, type ItemRowLook } from './ItemRow';
import { useLineEditor } from './useLineEditor';
import { leavePicker, usePicker } from './usePicker';

interface StorePickerOptions {
  look: ItemRowLook;
  editor: LineRules;
  /** Takes the cart's lines; the picker closes. */
  onDone: (lines: RetailOrderLine[]) => void;
  /** Takes the one row that is wanted, in place of a cart; the picker closes. */
  onRow?: (row: GoodsRow) => void;
  /** Of the picker beneath its search, which closes too. */
  screenKey?: string;
}

/** The store's pickers: goods go into the cart by way of the line editor, and have a stepper from then on. */
export function useStorePicker({ look, editor: rules, onDone, onRow, screenKey }: StorePickerOptions) {
  const { open, editor } = useLineEditor(rules);
  // The search goes back to the picker, which keeps the cart.
  useLeaveGuard(() => !screenKey && shopCart.getState().size > 0);
  const { showStock, showPrice, showOwner, largeSize } = look;

  const press = useCallback(
    (row: GoodsRow) => {
      if (!onRow) return open({ item: row, onOk: (line) => put(line as RetailOrderLine) });
      onRow(row);
      leavePicker(screenKey);
    },
    [open, onRow, screenKey],
  );
  const renderRow = useCallback(
    (row: GoodsRow, line: RetailOrderLine | undefined, isFirst: boolean) => (
      <ItemRow
        showStock={showStock}
        showPrice={showPrice}
        showOwner={showOwner}
        largeSize={largeSize}
        item={row}
        onPress={line ? undefined : press}
        operation={line && <LineStepper line={line} />}
        style={[largeSize && styles.wide, isFirst ? styles.first : styles.ruled]}
      />
    ),
    [press, showStock, showPrice, showOwner, largeSize],
  );

  const kind = rules.fromGift ? '赠品' : '商品';
  const { renderItem, foot } = usePicker({
    cart: shopCart,
    keyOf: keyOfGoods,
    renderRow,
    bar: onRow
      ? undefined
      : {
          title: `已选${kind}`,
          btnText: `添加${kind}`,
          priceOf: rules.fromGift ? undefined : netPrice,
          quantityOf: (line) => <LineStepper line={line} />,
          onLinePress: rules.fromGift
            ? undefined
            : (line) => open({ item: line, onOk: (edited) => put(edited, true), onWarehouse: put }),
        },
    onDone,
    screenKey,
  });
  return {
    renderItem,
    foot: (
      <>
        {foot}
        {editor}
      </>
    ),
  };
}

const put = (line: RetailOrderLine, isChange = false) => dispatch(shopCart.add({ line, isChange }));

const LineStepper = ({ line }: { line: RetailOrderLine }) => (
  <QuantityStepper
    min={0}
    value={line.quantity}
    onChange={(quantity) => put({ ...line, quantity })}
    style={styles.stepper}
  />
);

const styles = createStyles({
  stepper: { width: 88, height: 24 },
  first: { borderTopLeftRadius: theme.radius, borderTopRightRadius: theme.radius },
  ruled: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
  // Rows on the page's own ground; those beside the categories lie in a white pane.
  wide: { paddingHorizontal: theme.padding },
});
