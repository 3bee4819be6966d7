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

/** What else is typed is ignored. */
export const isQuantity = (text: string) => /^\d*\.?\d*$/.test(text);

/** What keeps a quantity from being typed. */
export function typingProblem(quantity: string, { openQuantity }: SheetLine, options: LineSheetOptions) {
  if (options.isPlan || options.isPlaced || !options.show?.planIn || options.show.planOut) return undefined;
  const isOver = openQuantity !== undefined && decimal(quantity).gt(openQuantity);
  return isOver ? (options.overPlan ?? '数量不能超过计划数量') : undefined;
}

/** What keeps a quantity from being taken: a placed order's lines keep what was shipped, and don't grow. */
export function quantityProblem(quantity: string, line: SheetLine) {
  const { shippedQuantity = 0, oldQuantity = line.quantity } = line;
  const wanted = decimal(quantity);
  const fits = wanted.gte(shippedQuantity) && wanted.lte(oldQuantity);
  return fits ? undefined : `允许变更的数量范围是${shippedQuantity} ~ ${oldQuantity}`;
}

/** What a piece costs as far as is known; `catalogue` is the price of goods that the backend has not priced yet. */
export const shownPrice = (line: SheetLine, options: LineSheetOptions, catalogue: Amount = 0) =>
  options.isPlan || options.isPlaced || isPriced(line) ? line.price : catalogue;

/** What goods are for, as the user reads it. */
export const labelOfUse = ({ useWay, useWayDesc }: Pick<LineTerms, 'useWay' | 'useWayDesc'>) =>
  useWay ? `[${useWay}] ${useWayDesc ?? ''}` : '';
