import { isChanged } from 'app/components/record/isChanged';
import { dayOf } from 'framework/core/day';
import { decimal } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import type { OrderLine } from '../../lines/purchaseLine';
import type { ProductTeam } from '../../plans/planTypes';
import type { Tenant } from '../../tenant';
import type { MergedSkuLine, OrderLinePart, PurchaseOrderRecord } from '../purchaseOrderTypes';
import { customerOf } from './customerDelivery';
import { allParts, type OrderEdit, type OrderPart } from './orderWrites';

const lineOf = (sku: MergedSkuLine, stored: Partial<OrderLinePart>, key: number): OrderLine => ({
  key,
  itemId: sku.itemId,
  itemCode: sku.itemCode,
  name: sku.itemName,
  model: sku.itemModel,
  image: sku.itemImg,
  productTeamId: 0,
  productTeamName: sku.productTeamName,
  unit: sku.unit,
  quantity: stored.quantity ?? 0,
  oldQuantity: stored.quantity ?? 0,
  shippedQuantity: stored.sapPostingyQuantity ?? 0,
  price: stored.price ?? sku.price,
  fee:
    stored.amount ??
    decimal(stored.price ?? sku.price)
      .times(stored.quantity ?? 0)
      .toFixed(2),
  isFree: !!stored.free,
  deliveryDate: dayOf(stored.deliveryDate),
  planItemId: stored.planItemId,
  useWay: stored.useWay ?? sku.useWay,
  useWayDesc: sku.useWayDesc,
  volume: sku.volume,
  stored: { ...stored, sapLine: stored.sapCodeWithLine?.split('/')[1] ?? sku.sapLine },
});

/** A change that was kept or rejected: the order shows what it asks for. */
const ASKS_FOR_CHANGE = [11, 22];

/** The lines of an order that was placed: one for each part, within the plan first. */
export function linesOfParts(
  { status, purchaseOrderMergeSkuVoList: skus }: PurchaseOrderRecord,
  parts: readonly OrderPart[] = allParts,
): OrderLine[] {
  const placedLine = (sku: MergedSkuLine, stored: Partial<OrderLinePart>, key: number) => {
    const line = lineOf(sku, stored, key);
    return ASKS_FOR_CHANGE.includes(status)
      ? { ...line, oldQuantity: stored.oldQuantity || line.quantity }
      : line;
  };
  return skus.flatMap((sku) => {
    if (!sku.planIn && !sku.planOut) return [placedLine(sku, sku, sku.id ?? sku.itemId)];
    return parts.flatMap((part) => {
      const stored = sku[part];
      return stored ? [{ ...placedLine(sku, stored, stored.id), part }] : [];
    });
  });
}

/** Whether a change asks for the order as it is, as far as the app can tell. */
export function changesNothing(
  { order, lines, customer }: Pick<OrderEdit, 'order' | 'lines' | 'customer'>,
  { changesCanBeUndone }: Pick<Tenant, 'changesCanBeUndone'>,
) {
  // Such an order knows its first quantities and what was asked for, and not what holds now.
  if (changesCanBeUndone && ASKS_FOR_CHANGE.includes(order.status)) return false;
  const before = customerOf(order);
  const fields = Object.keys(before) as (keyof typeof before)[];
  return (
    lines.every(({ quantity, oldQuantity }) => quantity === oldQuantity) &&
    !fields.some((field) => isChanged(before, customer, field))
  );
}

/** The lines with what their plan still has of the goods. */
export const withPlan = (lines: readonly OrderLine[], planLines: readonly OrderLine[]) =>
  lines.map((line) => {
    const planned = line.part !== 'planOut' && planLines.find(({ itemId }) => isSameId(itemId, line.itemId));
    if (!planned) return line;
    const { openQuantity, planItemId } = planned;
    return { ...line, openQuantity, planItemId: line.planItemId ?? planItemId };
  });

/** The lines of a draft: one for each of its goods, with what is open under the plan. */
export const linesOfDraft = (
  { purchaseOrderMergeSkuVoList: skus }: PurchaseOrderRecord,
  planLines: readonly OrderLine[] = [],
  teams: readonly ProductTeam[] = [],
): OrderLine[] =>
  skus.map((sku, place) => {
    const part = sku.planIn ?? sku.planOut ?? sku;
    const quantity = sku.quantity ?? (sku.planIn?.quantity ?? 0) + (sku.planOut?.quantity ?? 0);
    const planLine = planLines.find(({ itemCode }) => isSameId(itemCode, sku.itemCode));
    const whole = { ...part, quantity, price: sku.price, amount: sku.amount };
    // What is picked anew joins the first line of its goods; free pieces may stand on another.
    const isFirst = skus.findIndex(({ itemId }) => isSameId(itemId, sku.itemId)) === place;
    return {
      ...lineOf(sku, whole, isFirst ? (planLine?.key ?? sku.itemId) : (part.id ?? place)),
      productTeamId: teams.find(({ name }) => name === sku.productTeamName)?.id ?? 0,
      oldQuantity: part.oldQuantity ?? 0,
      planItemId: part.planItemId ?? planLine?.planItemId,
      openQuantity: planLine?.openQuantity,
    };
  });
