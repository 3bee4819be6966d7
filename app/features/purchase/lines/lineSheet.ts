import { type Amount, decimal } from 'framework/core/decimal';
import type { PlanRights } from '../orders/editor/planOptions';
import type { Tenant } from '../tenant';
import { isPriced, type LineTerms, type OrderLine, type PurchaseLine } from './purchaseLine';

export type SheetLine = PurchaseLine & Partial<OrderLine>;

/** What is being set: goods of a plan by their quantity, goods of an order also by day, free supply and use. */
export type LineSheetOptions =
  | { isPlan: true }
  | {
      isPlan?: false;
      tenant: Tenant;
      /** The order was placed: its quantities can go down to what was shipped, and all else stays. */
      isPlaced?: boolean;
      /** What the order takes of its plan. Within the plan alone there is no more than the plan still has. */
      show?: PlanRights;
      /** Says so to who wants more. */
      overPlan?: string;
      /** Tells price and total only where the catalogue's price is given. */
      noPrice?: boolean;
    };

/** A plan begins with one piece of the goods. */
export const firstQuantity = ({ quantity }: SheetLine, { isPlan }: LineSheetOptions) =>
  String(quantity || (isPlan ? 1 : 0));

/** The most that can be taken of some goods, where the plan is all there is. */
export const mostOf = ({ openQuantity }: SheetLine, { planIn, planOut }: Partial<PlanRights> = {}) =>
  planIn && !planOut ? openQuantity : undefined;

/** What keeps a quantity from being typed. */
export function typingProblem(quantity: string, line: SheetLine, options: LineSheetOptions) {
  if (options.isPlan || options.isPlaced) return undefined;
  const most = mostOf(line, options.show);
  const isOver = most !== undefined && decimal(quantity).gt(most);
  return isOver ? (options.overPlan ?? '数量不能超过计划数量') : undefined;
}

/** Between what a placed order's line can change: it keeps what was shipped, and doesn't grow. */
export function changeRange(
  { quantity, oldQuantity = quantity, stored = {} }: SheetLine,
  { changesCanBeUndone }: Pick<Tenant, 'changesCanBeUndone'>,
) {
  const min = stored.sapShipmentQuantity ?? stored.sapPostingyQuantity ?? 0;
  return { min, max: (changesCanBeUndone && stored.oldQuantity) || oldQuantity };
}

/** What keeps a quantity from being taken. */
export function quantityProblem(quantity: string, { min, max }: ReturnType<typeof changeRange>) {
  const wanted = decimal(quantity);
  return wanted.gte(min) && wanted.lte(max) ? undefined : `允许变更的数量范围是${min} ~ ${max}`;
}

/** What a piece costs as far as is known; `catalogue` is the price of goods that the backend has not priced yet. */
export const shownPrice = (line: SheetLine, options: LineSheetOptions, catalogue: Amount = 0) =>
  options.isPlan || options.isPlaced || isPriced(line) ? line.price : catalogue;

/** What goods are for, as the user reads it. */
export const labelOfUse = ({ useWay, useWayDesc }: Pick<LineTerms, 'useWay' | 'useWayDesc'>) =>
  useWay ? `[${useWay}] ${useWayDesc ?? ''}` : '';
