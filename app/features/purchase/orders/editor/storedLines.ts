import { isChanged } from 'app/components/record/isChanged';
import { dayOf } from 'framework/core/day';
import { sum } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import { feeOf, type OrderLine } from '../../lines/purchaseLine';
import type { ProductTeam } from '../../plans/planTypes';
import type { Tenant } from '../../tenant';
import type { MergedSkuLine, PurchaseOrderRecord, StoredLine } from '../purchaseOrderTypes';
import { customerOf } from './customerDelivery';
import { allParts, type OrderEdit, type OrderPart } from './orderWrites';

/** A line of an order as one of its parts has it: what the part says lies over what the line does. */
function partOf(sku: MergedSkuLine, part?: OrderPart | null): StoredLine {
  const { planIn: _in, planOut: _out, projectTypes, amount, ...line } = sku;
  const own = part && sku[part];
  const said = Object.fromEntries(Object.entries(own ?? {}).filter(([, value]) => value !== null));
  // An amount is of the pieces that it stands beside.
  return {
    ...line,
    projectType: line.projectType ?? projectTypes,
    amount: own ? own.amount : amount,
    ...said,
  };
}

const lineOf = (stored: StoredLine, key: number): OrderLine => {
  const { price, amount, sapCodeWithLine, sapLine } = stored;
  const quantity = stored.quantity ?? 0;
  return {
    key,
    itemId: stored.itemId,
    itemCode: stored.itemCode,
    name: stored.itemName,
    model: stored.itemModel,
    image: stored.itemImg,
    productTeamId: 0,
    productTeamName: stored.productTeamName,
    unit: stored.unit,
    quantity,
    oldQuantity: quantity,
    shippedQuantity: stored.sapPostingyQuantity ?? 0,
    price,
    fee: amount ?? feeOf({ price, quantity }),
    isFree: !!stored.free,
    deliveryDate: dayOf(stored.deliveryDate),
    planItemId: stored.planItemId,
    useWay: stored.useWay,
    useWayDesc: stored.useWayDesc,
    volume: stored.volume,
    stored: { ...stored, sapLine: sapCodeWithLine?.split('/')[1] ?? sapLine },
  };
};

/** A change that was kept or rejected: the order shows what it asks for. */
const ASKS_FOR_CHANGE = [11, 22];

/** The lines of an order that was placed: one for each part, within the plan first. */
export function linesOfParts(
  { status, purchaseOrderMergeSkuVoList: skus }: PurchaseOrderRecord,
  parts: readonly OrderPart[] = allParts,
): OrderLine[] {
  const placedLine = (sku: MergedSkuLine, part?: OrderPart) => {
    const stored = partOf(sku, part);
    const line = { ...lineOf(stored, stored.id ?? stored.itemId), part };
    return ASKS_FOR_CHANGE.includes(status)
      ? { ...line, oldQuantity: stored.oldQuantity || line.quantity }
      : line;
  };
  return skus.flatMap((sku) =>
    sku.planIn || sku.planOut
      ? parts.filter((part) => sku[part]).map((part) => placedLine(sku, part))
      : placedLine(sku),
  );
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
    const { planIn, planOut } = sku;
    const part = partOf(sku, (planIn && 'planIn') || (planOut && 'planOut'));
    const planLine = planLines.find(({ itemCode }) => isSameId(itemCode, sku.itemCode));
    // What its parts tell apart is one again, but for the day and the free supply.
    const whole = {
      ...part,
      quantity: sku.quantity ?? sum([planIn?.quantity, planOut?.quantity]).toNumber(),
      oldQuantity: sku.oldQuantity ?? part.oldQuantity,
      price: sku.price ?? part.price,
      amount: sku.amount,
    };
    // What is picked anew joins the first line of its goods; free pieces may stand on another.
    const isFirst = skus.findIndex(({ itemId }) => isSameId(itemId, sku.itemId)) === place;
    return {
      ...lineOf(whole, isFirst ? (planLine?.key ?? sku.itemId) : (part.id ?? place)),
      productTeamId: teams.find(({ name }) => name === sku.productTeamName)?.id ?? 0,
      oldQuantity: whole.oldQuantity ?? 0,
      planItemId: part.planItemId ?? planLine?.planItemId,
      openQuantity: planLine?.openQuantity,
    };
  });
