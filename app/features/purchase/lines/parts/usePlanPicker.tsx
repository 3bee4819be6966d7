/*
 * Gives a screen that picks goods for a plan its rows, its foot and the query that finds the
 * goods. `useLinePicker` keeps the cart and the sheet; what is set here is how goods become a
 * line, how it is drawn and how the total is shown.
 */
import { configCenter } from 'app/features/config/configCenter';
import { useModel } from 'app/state/model';
import { useCallback } from 'react';
import type { FromPicker, GoodsParams } from '../../routes';
import type { Tenant } from '../../tenant';
import { keyOfGoods, lineOfGoods, planPrice } from '../goodsLines';
import { planCart } from '../purchaseItem';
import type { DealerGoods } from '../purchaseItemService';
import type { PurchaseLine } from '../purchaseLine';
import { PlanLineRow } from './PlanLineRow';
import { type LineActs, useLinePicker } from './useLinePicker';

/** Only these are planned for the smart kitchen. */
const KITCHEN_GOODS = 4;

/**
 * Needs nothing from the hook, so it stays the same function on each render, as `useLinePicker`
 * requires.
 */
const renderLine = (line: PurchaseLine, acts: LineActs<PurchaseLine>) => (
  <PlanLineRow line={line} {...acts} />
);

/** Picks goods for a plan. */
export function usePlanPicker(tenant: Tenant, params: GoodsParams<PurchaseLine> & FromPicker) {
  const { company } = tenant;
  const units = useModel(configCenter, ({ itemBasicUnit }) => itemBasicUnit);
  // The price is put into the line at once, for reference, so no `priceOf` is passed on as orders
  // do.
  const lineOf = useCallback(
    (goods: DealerGoods) => lineOfGoods(goods, planPrice(goods, company), units),
    [company, units],
  );
  // `isPlan` also takes the upper limit off the cart's stepper.
  const picker = useLinePicker({
    params,
    cart: planCart,
    keyOf: keyOfGoods,
    lineOf,
    renderLine,
    inPane: !params.screenKey,
    sheet: { isPlan: true },
    total: params.screenKey ? 'yuan' : 'wan',
  });
  const query = {
    dealerId: company.dealerId ?? 0,
    statuses: 1,
    productGroups: params.teamIds ?? [],
    type: tenant.forCustomers ? KITCHEN_GOODS : undefined,
  };
  return { ...picker, query };
}
