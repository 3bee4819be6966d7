/*
 * Gives a screen that picks goods for an order its rows, its foot and the query that finds the
 * goods. Goods that the cart lacks become a line through `lineOf`, which takes over the number and
 * open pieces of the plan's line where there is one. `useLinePicker` does the rest: sheet, cart
 * and the way back to the form.
 */
import { configCenter } from 'app/features/config/configCenter';
import { useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { useCallback } from 'react';
import type { FromPicker, OrderGoodsParams } from '../../routes';
import type { Tenant } from '../../tenant';
import { cataloguePrice, keyOfGoods, lineOfGoods } from '../goodsLines';
import { orderCart } from '../purchaseItem';
import type { DealerGoods } from '../purchaseItemService';
import type { OrderLine } from '../purchaseLine';
import { EditableLine } from './EditableLine';
import { type LineActs, useLinePicker } from './useLinePicker';

/** The type of orders for goods that are sold off, and how the catalogue marks those and all others. */
const SOLD_OFF = 30;
const statuses = { onSale: 1, soldOff: -2 };

/**
 * Stands outside the hook because `useLinePicker` needs the same function on each render. `onStep`
 * stays undefined for goods that the cart lacks.
 */
const renderLine = (line: OrderLine, { onPress, onStep }: LineActs<OrderLine>) => (
  <EditableLine
    line={line}
    onPress={() => onPress(line)}
    onStep={onStep && ((quantity) => onStep(line, quantity))}
  />
);

/** Picks goods for an order. The plan's own lines are taken where it has the goods. */
export function useOrderPicker(tenant: Tenant, params: OrderGoodsParams & FromPicker) {
  const { teamIds = [], orderType, type, planLines, screenKey } = params;
  const { company } = tenant;
  const units = useModel(configCenter, ({ itemBasicUnit }) => itemBasicUnit);
  const lineOf = useCallback(
    (goods: DealerGoods): OrderLine => {
      // Starts at price 0 because the backend has not priced it; the catalogue's price reaches the
      // sheet separately, through `priceOf`.
      const line = { ...lineOfGoods(goods, 0, units), isFree: false };
      const planned = planLines?.find(({ itemId }) => isSameId(itemId, goods.id));
      if (!planned) return line;
      const { key, planItemId, openQuantity } = planned;
      return { ...line, key, planItemId, openQuantity };
    },
    [planLines, units],
  );
  const priceOf = useCallback((goods: DealerGoods) => cataloguePrice(goods, company), [company]);
  const picker = useLinePicker({
    params,
    cart: orderCart,
    keyOf: keyOfGoods,
    lineOf,
    priceOf: screenKey ? priceOf : undefined,
    renderLine,
    inPane: !screenKey,
    sheet: { tenant, show: { planIn: !!planLines, planOut: true }, noPrice: true },
  });
  // Any order type but 30, a missing one included, asks for goods on sale.
  const query = {
    dealerId: company.dealerId ?? 0,
    statuses: orderType === SOLD_OFF ? statuses.soldOff : statuses.onSale,
    productGroups: teamIds,
    type,
  };
  return { ...picker, query };
}
