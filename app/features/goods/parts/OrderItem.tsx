/*
 * Draws one line of an order: picture, name, model, price and quantity, with further details
 * switched on by the kind of store. Given an earlier state of the line, it compares field by field
 * and colours what differs. The quantity is either plain text beside the price or a stepper below
 * the line. The component holds no state, so a press or a step is only reported to the caller,
 * which has to pass in a new `item` for the change to be seen.
 */
import { QuantityStepper } from 'app/components/form/QuantityStepper';
import { yuan } from 'app/components/formatMoney';
import { FactGrid } from 'app/components/record/FactGrid';
import { isChanged } from 'app/components/record/isChanged';
import { TapArea } from 'app/components/TapArea';
import type { StoreId } from 'app/features/home/storeService';
import { phrase } from 'framework/core/phrase';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { RetailOrderLine } from '../goodsTypes';
import { netPrice } from '../orderLines';
import { GoodsPicture } from './GoodsPicture';
import { Price } from './Price';

/** What the store's lines tell besides goods, price and quantity. */
export interface LineLook {
  /** Stands before the model. */
  modelLabel?: string;
  /** Whose warehouses can be chosen; without it those of the store that was entered. */
  storeId?: StoreId;
  /**
   * Shows the warehouse, provided the line names one. In a comparison the row also appears when
   * the name was taken away, so that the marked, empty row tells of the removal.
   */
  selectWarehouseOnApp?: boolean;
  /** Lines of a chain carry the chain's own numbers. */
  isKAStore?: boolean;
  /** Wholesale lines tell how much was sent, left the warehouse and came back. */
  isWholesale?: boolean;
}

interface OrderItemProps extends LineLook {
  item: RetailOrderLine;
  /** In a comparison: the line as it was. What differs is marked. */
  was?: RetailOrderLine;
  /**
   * Gray recolours only the texts drawn here; the picture, the wholesale facts and the stepper
   * look the same in both.
   */
  theme?: 'normal' | 'gray';
  /** Without it the line can't be pressed. */
  onPress?: (item: RetailOrderLine) => void;
  /** Puts a stepper in place of the quantity. */
  showOperate?: boolean;
  /** The lowest quantity that the stepper reaches. */
  min?: number;
  /**
   * `item` is the line as it was drawn, so it still carries the old quantity: a step from 2 to 3
   * arrives with `item.quantity` 2 and `quantity` 3.
   */
  onChange?: (item: RetailOrderLine, quantity: number, change: 'add' | 'del') => void;
  /** Stands below the picture. */
  children?: ReactNode;
}

/** Goods or a gift on an order. */
export function OrderItem({
  item,
  was,
  theme: look = 'normal',
  onPress,
  showOperate,
  min = 0,
  onChange,
  selectWarehouseOnApp,
  isKAStore,
  isWholesale,
  modelLabel = isWholesale ? '型号: ' : '',
  children,
}: OrderItemProps) {
  // The install counts are drawn unless `canCreateWorkOrderQty` is undefined; null passes that
  // check. Zero and missing counts both read as a dash: 3 reported and 0 left gives '已报装数量：3' and
  // '可报装数量：-'.
  const { retailPrice, quantity, createWorkOrderQty, canCreateWorkOrderQty } = item;
  // A missing discount becomes NaN or 0, and neither is above 0, so the struck retail price is
  // left out. With '12.50' it is drawn above the net price.
  const hasDiscount = Number(item.discount) > 0;
  // Gives the style for a field that differs from `was`, otherwise something falsy, which a style
  // array ignores. It has to stand after `dim` in those arrays, since the later colour wins and a
  // change must show on a gray line too. The warehouse row also uses the result as a plain yes or
  // no.
  const mark = (field: keyof RetailOrderLine) => was && isChanged(was, item, field) && styles.changed;
  const dim = look === 'gray' && styles.dim;

  // The stepper is a sibling of the tap area, not a child, so stepping the quantity doesn't also
  // press the line. Without `onPress` the area gets undefined instead of a wrapper that would do
  // nothing.
  return (
    <View>
      <TapArea onPress={onPress && (() => onPress(item))} style={styles.columns}>
        {children ? (
          <View style={styles.left}>
            <GoodsPicture image={item.image} />
            {children}
          </View>
        ) : (
          <GoodsPicture image={item.image} />
        )}
        <View style={styles.texts}>
          <View style={styles.head}>
            <View style={styles.title}>
              <Text style={[styles.name, dim]}>{item.name}</Text>
              <Text style={[styles.info, dim]}>{`${modelLabel}${item.model ?? ''}`}</Text>
            </View>
            <View style={styles.prices}>
              {hasDiscount && (
                <Text style={[styles.info, styles.struck, dim, mark('retailPrice')]}>
                  {yuan(retailPrice)}
                </Text>
              )}
              <Price style={[dim, mark(hasDiscount ? 'discount' : 'retailPrice')]}>
                {yuan(netPrice(item))}
              </Price>
              {!showOperate && (
                <Text style={[styles.info, dim, mark('quantity')]}>{phrase`x${quantity}`}</Text>
              )}
            </View>
          </View>
          {selectWarehouseOnApp && (!!item.warehouseName || !!mark('warehouseName')) && (
            <Text
              style={[styles.info, dim, mark('warehouseName')]}
            >{`仓库：${item.warehouseName ?? ''}`}</Text>
          )}
          {isKAStore &&
            serials.map(([label, field]) =>
              item[field] ? (
                <Text key={field} style={[styles.info, dim, mark(field)]}>{`${label}:${item[field]}`}</Text>
              ) : null,
            )}
          {isWholesale && <FactGrid facts={wholesaleFacts(item)} />}
          {/* A line that was never placed has nothing to say of its installs. */}
          {canCreateWorkOrderQty !== undefined && (
            <View style={styles.counts}>
              <Text
                style={[styles.info, dim, mark('createWorkOrderQty')]}
              >{`已报装数量：${createWorkOrderQty || '-'}`}</Text>
              <Text
                style={[styles.info, dim, mark('canCreateWorkOrderQty')]}
              >{`可报装数量：${canCreateWorkOrderQty || '-'}`}</Text>
            </View>
          )}
        </View>
      </TapArea>
      {showOperate && (
        <QuantityStepper
          value={quantity}
          min={min}
          onChange={(next, change) => onChange?.(item, next, change)}
          style={styles.stepper}
        />
      )}
    </View>
  );
}

/**
 * Quantities sent, out of stock and returned fall back to 0 when null or undefined, so a new order
 * shows zeros there; the item code, warehouse and ordered quantity are handed on as they are.
 */
const wholesaleFacts = (line: RetailOrderLine) => [
  { label: '商品编码:', value: line.itemCode, wide: true },
  { label: '仓库：', value: line.warehouseName, wide: true },
  { label: '订单数量：', value: line.quantity },
  { label: '已发货数量：', value: line.outboundQuantity ?? 0 },
  { label: '已出库数量：', value: line.stockOutedQuantity ?? 0 },
  { label: '已退货数量：', value: line.returnItemQuantity ?? 0 },
];

/**
 * Label and field of each number shown for a chain's lines, in the order drawn. `as const` keeps
 * the field names literal, so they can index the line and be passed to `mark`. They serve as React
 * keys as well and must stay distinct.
 */
const serials = [
  ['POS单号', 'posOrderSerial'],
  ['销售单号', 'outOrderSerial'],
  ['验证码', 'verificationCode'],
] as const;

/**
 * `dim` matters for the name and the price, as `info` is gray already.
 */
const styles = createStyles({
  columns: { flexDirection: 'row', gap: 12, padding: theme.padding },
  left: { width: 80, alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', gap: 8 },
  title: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  info: { fontSize: 12, lineHeight: 18, color: theme.gray },
  dim: { color: theme.gray },
  prices: { minWidth: 60, maxWidth: '50%', alignItems: 'flex-end', gap: 2 },
  struck: { textDecorationLine: 'line-through' },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  changed: { color: theme.error },
  stepper: {
    alignSelf: 'flex-end',
    width: 96,
    height: 28,
    marginRight: theme.margin,
    marginBottom: theme.margin,
  },
});
