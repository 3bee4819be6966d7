import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { OrderDraft, SalesOrder } from 'app/features/order/orderTypes';
import { decimal, sum } from 'framework/core/decimal';

export const comboOf = ({ groupItems }: ChosenCampaignCombo) => groupItems[0]?.comboItems[0];

type Terms = Pick<RetailOrderLine, 'retailPrice' | 'discount' | 'quantity'>;

export const lineFee = ({ retailPrice, discount, quantity }: Terms) =>
  decimal(retailPrice).minus(decimal(discount)).times(decimal(quantity)).round(2).toNumber();

/** What an order comes to, in yuan. */
export function orderFee({ items = [], gift = [], acts = [] }: OrderDraft): number {
  const combos = acts.map((act) => {
    const { comboPrice, comboCount } = comboOf(act) ?? {};
    return decimal(comboPrice).times(decimal(comboCount));
  });
  return sum([...items.map(lineFee), ...gift.map(lineFee), ...combos])
    .round(2)
    .toNumber();
}

const OPEN = 1;
const SENT = [10, 11, 16, 110];
const IN_STOCK = 18;

/** Wholesale goods are not installed, and have no count of it. */
const hasInstalls = ({ items = [] }: SalesOrder) =>
  items.some(({ quantity, canCreateWorkOrderQty = quantity }) => canCreateWorkOrderQty !== quantity);

/** Whether all of an order may be changed, or only what can still change on its way to the customer. */
export function changeable(order: SalesOrder): 'all' | 'late' | undefined {
  const { status, stkOutStat = IN_STOCK, isClosed, auditStatus } = order;
  if (isClosed) return undefined;
  if (SENT.includes(status) || stkOutStat !== IN_STOCK) return 'late';
  if (status !== OPEN) return undefined;
  return auditStatus || hasInstalls(order) ? 'late' : 'all';
}

export const canBeCancelled = (order: SalesOrder) => order.status === OPEN && !hasInstalls(order);
