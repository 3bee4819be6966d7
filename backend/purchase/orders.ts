import type {
  CustomerDeliveryInfo,
  NewPurchaseItem,
  PurchaseOrderRecord,
} from 'app/features/purchase/purchaseOrderTypes';
import dayjs from 'dayjs';
import { dayOf } from 'framework/core/day';
import { decimal, sum } from 'framework/core/decimal';
import { refused } from '../api';
import { now } from '../clock';
import { dealerGoods, shipToParties } from '../seed/dealerGoods';
import type { State } from '../state';
import { accountOf, type Company, type Desk, ownOf } from './account';
import {
  approvalsOf,
  askOffice,
  creatorsApproval,
  endApproval,
  judge,
  openWorkItems,
  passOn,
  startApproval,
  waitsForCreator,
  waitsForOffice,
} from './approvals';
import { teamsUnderContract } from './contracts';
import { priceOf, teamNames, teamsOfType } from './goods';
import { type Order, type OrderRow, OrderStatus, orderRecord, SOLD_OFF, shippedOf } from './orderRecord';
import { planRights } from './orderWindows';
import { openMonths, orderedUnder, type Plan, PlanStatus, planRecord } from './planRecord';
import { isKitchen } from './plans';
import { nextId, type PurchaseRecords } from './records';
import { placedStatus } from './shipments';

export const ORDER_CREATE = 'dealers-order-create';

type Part = OrderRow['part'];

/** What the ways of writing an order send, all in all. */
export type OrderSent = Partial<Omit<PurchaseOrderRecord, 'planType'>> & {
  check?: boolean;
  newPurchaseItems?: NewPurchaseItem[];
  onlyPlanOut?: boolean;
  changeLog?: string;
  processInstId?: number | string;
  workItemId?: number | string;
};

const BY_EXPRESS = 2;

export const orderFor = ({ state, user }: Desk, right: string, isMeant: (order: Order) => boolean) =>
  ownOf(state.purchase.orders, accountOf({ user }, right), isMeant, '订单不存在');

const customerOf = (sent: OrderSent): CustomerDeliveryInfo => ({
  receiverName: sent.receiverName,
  receiverMobile: sent.receiverMobile,
  receiverBackupMobile: sent.receiverBackupMobile,
  receiverProvince: sent.receiverProvince,
  receiverCity: sent.receiverCity,
  receiverRegion: sent.receiverRegion,
  receiverProvinceId: sent.receiverProvinceId,
  receiverCityId: sent.receiverCityId,
  receiverRegionId: sent.receiverRegionId,
  receiverDetailAddress: sent.receiverDetailAddress,
  remark: sent.remark,
});

/** A line of an order at the brand's own price, before it is known how much of it the plan covers. */
function goodsOf(company: Company, order: Order, sent: NewPurchaseItem, needsPrice: boolean) {
  const item = dealerGoods.find(({ code, id }) =>
    sent.itemCode ? code === sent.itemCode : id === sent.itemId,
  );
  if (!item || (item.status === 1) === (order.subType === SOLD_OFF)) throw refused('商品不存在或已下架');
  if (!order.prodTeamId.includes(item.productGroup)) throw refused(`${item.name}不属于所选产品组`);
  const price = priceOf(company, item);
  if (!price) throw refused(`${item.name}没有维护价格，请联系订单员维护`);
  const isUnpriced = (sent.price ?? '') === '' && !needsPrice;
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

/** The order's lines as they were sent: the plan covers what is open under it, the rest lies beyond. */
function linesOf(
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

  const add = (goods: ReturnType<typeof goodsOf>, quantity: number, part?: Part, planItemId?: number) => {
    if (quantity <= 0) return;
    const { name: _, ...row } = goods;
    const same = rows.find(
      (one) => one.itemId === row.itemId && one.part === part && one.free === row.free && part,
    );
    if (same) same.quantity = sum([same.quantity, quantity]).toNumber();
    else rows.push({ id: nextId(records), ...row, quantity, part, planItemId });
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
    const open = planned ? Math.max(0, decimal(planned.quantity).minus(taken).toNumber()) : 0;
    const within = planIn ? Math.min(open, quantity) : 0;
    const beyond = decimal(quantity).minus(within).toNumber();
    if (beyond > 0 && !planOut)
      throw refused(planIn ? `${goods.name}的计划内剩余采购量为${open}` : '该计划现在不能下单');
    if (planned) ordered.set(planned.id, sum([taken, within]).toNumber());
    add(goods, within, 'planIn', planned?.id);
    add(goods, beyond, 'planOut');
  }
  return rows;
}

/** What the order is about, besides its goods. */
function headOf(desk: Desk, company: Company, sent: OrderSent) {
  const { state } = desk;
  const type = Number(sent.type);
  const subType = Number(sent.subType) || 0;
  if (![10, 20, 40].includes(type)) throw refused('请选择订单类型');
  const receiver = shipToParties[company.id]?.find(({ shiptoCode }) => shiptoCode === sent.receiverCode);
  if (!receiver) throw refused('请选择送达方');
  const hasPlan = type === 10 && subType !== SOLD_OFF;
  const plan = hasPlan ? planOf(desk, company, sent.planId) : undefined;
  const contracted = teamsUnderContract(
    state.purchase,
    company.id,
    plan?.planYearTime ?? dayjs(now()).format('YYYY'),
  );
  const teams = hasPlan
    ? contracted
    : teamsOfType(
        type,
        contracted.map(({ id }) => id),
      );
  const prodTeamId = (sent.prodTeamId ?? []).map(Number);
  if (!prodTeamId.length) throw refused('请选择至少一个产品组');
  if (prodTeamId.some((id) => !teams.some((team) => team.id === id)))
    throw refused('所选产品组不在合同范围内');
  if (Number(sent.shipmentType) === BY_EXPRESS && !sent.receiverName) throw refused('请填写送货信息');
  const rights = plan && planRights(state.purchase.config, planRecord(state.purchase, plan));
  return {
    type,
    subType,
    planType: hasPlan ? ('' as const) : 20,
    planId: plan?.id ?? null,
    planIn: !!rights?.planIn,
    planOut: !!rights?.planOut && sent.onlyPlanOut !== false,
    prodTeamId,
    receiverCode: receiver.shiptoCode,
    receiverInfo: receiver.shiptoName,
    shipmentType: isKitchen(company) ? Number(sent.shipmentType) || 1 : undefined,
    customer: customerOf(sent),
  };
}

function planOf({ state }: Desk, company: Company, id: unknown): Plan {
  const plan = ownOf(state.purchase.plans, company, (one) => String(one.id) === String(id), '请选择一个计划');
  if (!openMonths().includes(plan.planYearTime) || plan.status === PlanStatus.draft)
    throw refused('该计划现在不能下单');
  return plan;
}

/** Keeps a new order, or a draft that is saved again, and hands it in when it is `check`ed. */
export function createOrder(desk: Desk, sent: OrderSent): Order {
  const { state, user } = desk;
  const records = state.purchase;
  const company = accountOf(desk, ORDER_CREATE, sent.purchaserId);
  if (!company.outId) throw refused('经销商编码为空，请联系总部人员添加经销商编码后再操作');
  const draft = sent.id ? orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id)) : undefined;
  if (draft && draft.status !== OrderStatus.draft) throw refused('订单已提交，请刷新后查看');
  const id = draft?.id ?? nextId(records);
  const order: Order = {
    orderSerial: `CG${dayjs(now()).format('YYYYMMDD')}${id}`,
    companyId: company.id,
    status: OrderStatus.draft,
    operator: user.realName,
    createdAt: now(),
    ...draft,
    ...headOf(desk, company, sent),
    id,
    lines: [],
  };
  order.lines = linesOf(desk, order, sent.newPurchaseItems);
  if (draft) Object.assign(draft, order);
  else records.orders.push(order);
  const kept = draft ?? order;
  if (sent.check) submitOrder(desk, kept, company);
  return kept;
}

const startOrder = (desk: Desk, order: Order, remarks: string, creatorStep: string) =>
  startApproval(
    desk,
    {
      businessId: order.id,
      businessNumber: order.orderSerial,
      bizType: 'PURCHASE_ORDER',
      remarks,
      productGroup: teamNames(order.prodTeamId),
      creatorStep,
    },
    order.companyId,
  );

const applications: Record<number, string> = { 20: '广宣品', 40: '星灯' };

/** Dealers' goods within and beyond the plan are approved each for themselves. */
function submitOrder(desk: Desk, order: Order, company: Company) {
  const application = order.subType === SOLD_OFF ? '淘汰品' : applications[order.type];
  const parts = (['planIn', 'planOut'] as const).filter((part) =>
    order.lines.some((row) => row.part === part),
  );
  const creatorStep = application && !isKitchen(company) ? `${application}申请` : '创建订单';
  const names =
    isKitchen(company) || !parts.length
      ? [`${application ?? '采购'}订单审批`]
      : parts.map((part) => (part === 'planIn' ? '计划内订单审批' : '计划外订单审批'));
  for (const name of names) askOffice(desk.state.purchase, startOrder(desk, order, name, creatorStep));
  order.status = OrderStatus.review;
}

const mustBe = (order: Order, ...statuses: number[]) => {
  if (!statuses.includes(order.status)) throw refused('订单当前状态不能进行该操作');
};

/** While one of the order's approvals waits for its creator, the order stays rejected. */
const reviewStatus = (desk: Desk, { orderSerial }: Order) =>
  approvalsOf(desk, orderSerial).some(waitsForCreator) ? OrderStatus.rejected : OrderStatus.review;

/** A rejected order goes back to the head office with other goods: all of them, or those of one part. */
export function resubmitOrder(desk: Desk, sent: OrderSent, part?: Part) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id));
  mustBe(order, OrderStatus.rejected);
  const approval = creatorsApproval(desk, order.id, sent);
  const others = part ? order.lines.filter((row) => row.part !== part) : [];
  const lines = linesOf(desk, order, sent.newPurchaseItems, {
    planIn: part ? part === 'planIn' : order.planIn,
    planOut: part ? part === 'planOut' : order.planOut,
    // Orders without a plan come back without prices.
    needsPrice: !!part,
  });
  order.lines = [...others, ...lines];
  passOn(desk.state.purchase, approval);
  order.status = reviewStatus(desk, order);
  return order;
}

const mustBeCreators = (desk: Desk, { orderSerial }: Order) => {
  if (!openWorkItems(desk, orderSerial).length) throw refused('只有提交人可以重新提交');
};

/** Writes down what a rejected order is to hold; its creator passes it on by `approveOrder`. */
export function correctOrder(desk: Desk, sent: OrderSent) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id));
  mustBe(order, OrderStatus.rejected);
  mustBeCreators(desk, order);
  order.lines = linesOf(desk, order, sent.newPurchaseItems);
  order.customer = customerOf(sent);
  return order;
}

/** The creator's own step of a corrected order, or of a corrected change. */
export function approveOrder(desk: Desk, sent: OrderSent & { businessId?: number; comment?: string }) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.businessId));
  mustBe(order, OrderStatus.rejected, OrderStatus.changeRejected);
  passOn(desk.state.purchase, creatorsApproval(desk, order.id, sent), sent.comment);
  order.status = order.change ? OrderStatus.changeReview : reviewStatus(desk, order);
  return order;
}

/** The lines after a change: between what was shipped and what was ordered of each. */
function changedLines(records: PurchaseRecords, order: Order, items: readonly NewPurchaseItem[] = []) {
  const shipped = shippedOf(records, order.id);
  if (items.some(({ id }) => !order.lines.some((row) => row.id === Number(id))))
    throw refused('订单商品有误');
  return order.lines.map((row) => {
    const sent = items.find(({ id }) => Number(id) === row.id);
    if (!sent) return row;
    const [least, quantity] = [shipped.get(row.id) ?? 0, Number(sent.quantity)];
    if (!(quantity >= least && quantity <= row.quantity))
      throw refused(`允许变更的数量范围是${least} ~ ${row.quantity}`);
    if (!row.free && !decimal(sent.price).eq(row.price)) throw refused('商品价格有变化，请重新获取订单价格');
    return { ...row, quantity };
  });
}

/** Keeps what a change asks for, and its record with the order before and after it. */
export function keepChange(desk: Desk, order: Order, sent: OrderSent) {
  const records = desk.state.purchase;
  if (!sent.changeLog?.trim()) throw refused('变更原因不能为空');
  const lines = changedLines(records, order, sent.newPurchaseItems);
  const customer = order.shipmentType ? customerOf(sent) : order.customer;
  const known = order.change && records.orderChanges.findLast(({ orderId }) => orderId === order.id);
  order.change = { lines, customer };
  const old = new Map(order.lines.map(({ id, quantity }) => [id, quantity]));
  const change = {
    id: known?.id ?? nextId(records),
    companyId: order.companyId,
    orderId: order.id,
    createdName: desk.user.realName,
    reason: sent.changeLog,
    updatedAt: now(),
    record: orderRecord(records, { ...order, lines, customer }, old),
  };
  if (known) Object.assign(known, change);
  else records.orderChanges.push(change);
}

/** Asks the head office for a change of a placed order. */
export function changeOrder(desk: Desk, sent: OrderSent) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id));
  mustBe(order, OrderStatus.changeDraft, OrderStatus.placed, OrderStatus.partShipped);
  if (order.synStatus !== '01') throw refused('订单尚未同步成功，不能变更');
  keepChange(desk, order, sent);
  const isPromotion = applications[order.type] === '广宣品';
  const step = isKitchen(accountOf(desk, ORDER_CREATE))
    ? '发起变更申请'
    : isPromotion
      ? '广宣品变更申请'
      : '申请订单变更';
  askOffice(desk.state.purchase, startOrder(desk, order, '订单变更审批', step));
  order.status = OrderStatus.changeReview;
  return order;
}

/** Writes down another change in place of the one that was rejected. */
export function correctChange(desk: Desk, sent: OrderSent) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id));
  mustBe(order, OrderStatus.changeRejected);
  mustBeCreators(desk, order);
  keepChange(desk, order, sent);
  return order;
}

const endOpen = (desk: Desk, { orderSerial }: Order, reason: string) => {
  for (const approval of approvalsOf(desk, orderSerial))
    if (waitsForCreator(approval)) endApproval(approval, reason);
};

export function cancelOrder(desk: Desk, id: unknown) {
  const order = orderFor(desk, ORDER_CREATE, (one) => String(one.id) === String(id));
  mustBe(order, OrderStatus.rejected);
  endOpen(desk, order, '取消订单');
  order.status = OrderStatus.cancelled;
}

/** Gives up a change: the order holds as it was. */
export function cancelChange(desk: Desk, orderSerial: unknown, reason: string) {
  const order = orderFor(desk, ORDER_CREATE, (one) => one.orderSerial === orderSerial);
  mustBe(order, OrderStatus.changeRejected);
  if (!reason) throw refused('请输入取消变更原因');
  endOpen(desk, order, `取消变更：${reason}`);
  order.change = undefined;
  order.status = placedStatus(desk.state.purchase, order);
}

export function deleteOrder(desk: Desk, orderSerial: unknown) {
  const order = orderFor(desk, ORDER_CREATE, (one) => one.orderSerial === orderSerial);
  mustBe(order, OrderStatus.draft);
  const records = desk.state.purchase;
  records.orders = records.orders.filter((one) => one !== order);
}

/** An approved order goes to the back office, which numbers it and its lines. */
function place(order: Order) {
  Object.assign(order, {
    status: OrderStatus.placed,
    synStatus: '01',
    sapOrderSerial: String(4_500_000_000 + order.id),
    lines: order.lines.map((row, place) => ({ ...row, sapLine: String((place + 1) * 10) })),
  });
}

/** The head office's verdict on an order, or on the change of one. */
export function judgeOrder(
  { purchase: records }: Pick<State, 'purchase'>,
  id: number,
  passes: boolean,
  reason?: string,
) {
  const order = records.orders.find((one) => one.id === id);
  const waiting = records.approvals.filter((one) => one.businessId === id && waitsForOffice(one));
  if (!order || !waiting.length) throw refused('没有待审核的订单');
  for (const approval of waiting) judge(records, approval, passes, reason);
  if (!passes) {
    order.status = order.change ? OrderStatus.changeRejected : OrderStatus.rejected;
    return;
  }
  if (!order.change) {
    const isWaiting = records.approvals.some((one) => one.businessId === id && waitsForCreator(one));
    if (!isWaiting) place(order);
    return;
  }
  const { lines, customer } = order.change;
  Object.assign(order, { lines: lines.filter(({ quantity }) => quantity > 0), customer, change: undefined });
  order.status = placedStatus(records, order);
}
