/*
 * Turns the goods that a request sends into the lines of an order, and checks each against the
 * catalogue and the current price. linesOf serves orders that are being written: it splits
 * quantities into what the plan still covers and what lies beyond. changedLines serves placed
 * orders, where only quantities may move, and only within limits. Lines keep their ids wherever
 * possible, because shipments and later changes refer to them. Both return new lines and leave it
 * to the caller to store them.
 */
import type { NewPurchaseItem, PurchaseOrderRecord } from 'app/features/purchase/orders/purchaseOrderTypes';
import { dayOf } from 'framework/core/day';
import { decimal, sum } from 'framework/core/decimal';
import { accountOf, type Company, type Desk } from '../account';
import { refused } from '../api';
import { dealerGoods } from '../seed/dealerGoods';
import { priceOf } from './goods';
import { type Order, type OrderRow, SOLD_OFF, shippedOf } from './orderRecord';
import { companyOf, orderedUnder } from './planRecord';
import { isKitchen } from './plans';
import { nextId, type PurchaseRecords } from './records';

export const ORDER_CREATE = 'dealers-order-create';

/**
 * Either "planIn" or "planOut", or nothing for an order without a plan.
 */
export type Part = OrderRow['part'];

/** What the ways of writing an order send, all in all. */
export type OrderSent = Partial<Omit<PurchaseOrderRecord, 'planType'>> & {
  check?: boolean;
  newPurchaseItems?: NewPurchaseItem[];
  onlyPlanOut?: boolean;
  changeLog?: string;
  processInstId?: number | string;
  workItemId?: number | string;
};

/** A line of an order at the brand's own price, before it is known how much of it the plan covers. */
function goodsOf(company: Company, order: Order, sent: NewPurchaseItem, needsPrice: boolean) {
  const item = dealerGoods.find(({ code, id }) =>
    sent.itemCode ? code === sent.itemCode : id === sent.itemId,
  );
  // Ordinary orders take only goods of status 1, and orders of sold-off goods only the others.
  if (!item || (item.status === 1) === (order.subType === SOLD_OFF)) throw refused('商品不存在或已下架');
  if (!order.prodTeamId.includes(item.productGroup)) throw refused(`${item.name}不属于所选产品组`);
  const price = priceOf(company, item);
  if (!price) throw refused(`${item.name}没有维护价格，请联系订单员维护`);
  // A missing price is let through only if the caller says so. A price that was sent is always
  // compared, except for free goods.
  const isUnpriced = (sent.price ?? '') === '' && !needsPrice;
  // Compared as numbers, so "12.50" equals 12.5. The line then stores the price worked out here,
  // not the one sent.
  if (!sent.free && !isUnpriced && !decimal(sent.price).eq(price))
    throw refused(`${item.name}的价格有变化，请重新获取订单价格`);
  const deliveryDate = dayOf(sent.deliveryDate);
  if (!deliveryDate) throw refused('请设置收货日期');
  return {
    itemId: item.id,
    name: item.name,
    price: price.toNumber(),
    free: !!sent.free,
    deliveryDate,
    projectType: sent.projectType,
    useWay: sent.useWay ?? null,
    useWayDesc: sent.useWayDesc ?? null,
  };
}

/** The order's lines as they were sent: the plan covers what is open under it, the rest lies beyond. Goods keep their line. */
export function linesOf(
  desk: Desk,
  order: Order,
  items: readonly NewPurchaseItem[] = [],
  { planIn, planOut, needsPrice = true } = order as Pick<Order, 'planIn' | 'planOut'> & {
    needsPrice?: boolean;
  },
): OrderRow[] {
  const records = desk.state.purchase;
  const company = accountOf(desk, ORDER_CREATE);
  const plan = records.plans.find(({ id }) => id === order.planId);
  const ordered = plan ? orderedUnder(records, plan.id, order.id) : new Map<number, number>();
  const rows: OrderRow[] = [];
  // A copy, since each old line is taken out once its id is reused.
  const before = [...order.lines];

  const add = (goods: ReturnType<typeof goodsOf>, quantity: number, part?: Part, planItemId?: number) => {
    // A quantity of zero leaves no line, also when the plan covers everything or nothing of what
    // was sent.
    if (quantity <= 0) return;
    const { name: _, ...row } = goods;
    // Lines merge only in an order under a plan: without a part, the last condition fails and each
    // line sent stays separate.
    const same = rows.find(
      (one) =>
        one.itemId === row.itemId &&
        one.part === part &&
        one.free === row.free &&
        one.deliveryDate === row.deliveryDate &&
        part,
    );
    if (same) same.quantity = sum([same.quantity, quantity]).toNumber();
    else {
      // Two lines of the same goods and part take the ids of two old lines in turn; only when none
      // is left is a new id drawn.
      const place = before.findIndex((one) => one.itemId === row.itemId && one.part === part);
      const [known] = place < 0 ? [] : before.splice(place, 1);
      rows.push({ id: known?.id ?? nextId(records), ...row, quantity, part, planItemId });
    }
  };

  for (const sent of items) {
    const quantity = Number(sent.quantity);
    if (!Number.isFinite(quantity) || quantity < 0) throw refused('商品数量有误');
    const goods = goodsOf(company, order, sent, needsPrice);
    if (!plan) {
      add(goods, quantity);
      continue;
    }
    const planned = plan.lines.find(({ itemId }) => itemId === goods.itemId);
    const taken = planned ? (ordered.get(planned.id) ?? 0) : 0;
    // With 100 planned, 70 taken and 50 sent, 30 are open: 30 go within the plan and 20 beyond. If
    // the order may not go beyond it, the request is refused and names the 30. Goods that aren't
    // in the plan have nothing open.
    const open = planned ? Math.max(0, decimal(planned.quantity).minus(taken).toNumber()) : 0;
    const within = planIn ? Math.min(open, quantity) : 0;
    const beyond = decimal(quantity).minus(within).toNumber();
    if (beyond > 0 && !planOut)
      throw refused(planIn ? `${goods.name}的计划内剩余采购量为${open}` : '该计划现在不能下单');
    // Counts what this line took, so a second line of the same goods can't use the same open
    // quantity again.
    if (planned) ordered.set(planned.id, sum([taken, within]).toNumber());
    add(goods, within, 'planIn', planned?.id);
    add(goods, beyond, 'planOut');
  }
  return rows;
}

/**
 * The lines after a change: between what was shipped and what is ordered of each, or for the smart kitchen what was
 * ordered first.
 */
export function changedLines(records: PurchaseRecords, order: Order, items: readonly NewPurchaseItem[] = []) {
  const shipped = shippedOf(records, order.id);
  // A change can't add goods: each line sent must already be in the order.
  if (items.some(({ id }) => !order.lines.some((row) => row.id === Number(id))))
    throw refused('订单商品有误');
  return order.lines.map((row) => {
    const sent = items.find(({ id }) => Number(id) === row.id);
    // Lines that weren't sent stay as they are, so a change can't remove one by omission.
    if (!sent) return row;
    const { firstQuantity = row.quantity } = row;
    const [least, quantity] = [shipped.get(row.id) ?? 0, Number(sent.quantity)];
    // For a line first ordered at 10, now at 6 and with 4 shipped, the smart kitchen may choose 4
    // to 10 and other dealers 4 to 6.
    const most = isKitchen(companyOf(order)) ? firstQuantity : row.quantity;
    // Put as a negation so that NaN is refused too.
    if (!(quantity >= least && quantity <= most)) throw refused(`允许变更的数量范围是${least} ~ ${most}`);
    // Measured against the price stored in the line, not today's.
    if (!row.free && !decimal(sent.price).eq(row.price)) throw refused('商品价格有变化，请重新获取订单价格');
    return { ...row, quantity, firstQuantity };
  });
}
