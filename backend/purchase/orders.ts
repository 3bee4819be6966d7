/*
 * Takes a dealer's purchase order from draft through the head office's approval to the back
 * office, or to its cancelling. createOrder builds head and lines and may hand the order in, which
 * starts one approval or two; judgeOrder settles those that wait for the office. A rejected order
 * comes back by resubmitOrder, or by correctOrder followed by approveOrder. Orders and approvals
 * are kept apart in state.purchase, so approvals are moved first and the order's status is set
 * after them, partly from what is left open.
 */
import type { CustomerDeliveryInfo } from 'app/features/purchase/orders/purchaseOrderTypes';
import dayjs from 'dayjs';
import { accountOf, type Company, type Desk, ownOf } from '../account';
import { refused } from '../api';
import { now } from '../clock';
import { shipToParties } from '../seed/dealerGoods';
import type { State } from '../state';
import {
  approvalsOf,
  askOffice,
  creatorsApproval,
  endApproval,
  isOpen,
  judge,
  openWorkItems,
  passOn,
  startApproval,
  waitsForCreator,
  waitsForOffice,
} from './approvals';
import { teamsUnderContract } from './contracts';
import { teamNames, teamsOfType } from './goods';
import { linesOf, ORDER_CREATE, type OrderSent, type Part } from './orderLines';
import { type Order, OrderStatus, SOLD_OFF } from './orderRecord';
import { planRights } from './orderWindows';
import { openMonths, type Plan, PlanStatus, planRecord } from './planRecord';
import { isKitchen } from './plans';
import { nextId } from './records';
import { placedStatus } from './shipments';

const BY_EXPRESS = 2;

/**
 * Callers write to the order they get, and deleteOrder compares it by identity, so this has to
 * hand out the kept object and not a copy.
 */
export const orderFor = ({ state, user }: Desk, right: string, isMeant: (order: Order) => boolean) =>
  ownOf(state.purchase.orders, accountOf({ user }, right), isMeant, '订单不存在');

/**
 * Picks the fields one by one because orderRecord spreads the customer into its answer: anything
 * else from the request would show up there.
 */
export const customerOf = (sent: OrderSent): CustomerDeliveryInfo => ({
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

/** What the order is about, besides its goods. */
function headOf(desk: Desk, company: Company, sent: OrderSent) {
  const { state } = desk;
  const type = Number(sent.type);
  const subType = Number(sent.subType) || 0;
  if (![10, 20, 40].includes(type)) throw refused('请选择订单类型');
  const receiver = shipToParties[company.id]?.find(({ shiptoCode }) => shiptoCode === sent.receiverCode);
  if (!receiver) throw refused('请选择送达方');
  // Ordinary orders need a plan unless they are for sold-off goods. With type 10 and subType 20,
  // planOf isn't asked and a planId that was sent is ignored.
  const hasPlan = type === 10 && subType !== SOLD_OFF;
  const plan = hasPlan ? planOf(desk, company, sent.planId) : undefined;
  // The contract is looked up by the plan's month, "YYYY-MM", or by the bare current year when
  // there is no plan.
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
  // planRights needs isCurrentMonth, which planRecord works out and a Plan doesn't hold. Without a
  // plan both rights end up false.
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
  // A plan still in review passes here, but planRights then leaves it at most goods beyond the
  // plan.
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
  // The order of the spreads matters: a draft keeps its serial, creation time and operator over
  // the fresh ones, and headOf then overwrites what the dealer may choose anew.
  const order: Order = {
    orderSerial: `CG${dayjs(now()).format('YYYYMMDD')}${id}`,
    companyId: company.id,
    status: OrderStatus.draft,
    operator: user.realName,
    createdAt: now(),
    ...draft,
    ...headOf(desk, company, sent),
    id,
    lines: draft?.lines ?? [],
  };
  // Runs before anything is written to the stored draft, so a refusal here or in headOf leaves the
  // draft as it was.
  order.lines = linesOf(desk, order, sent.newPurchaseItems);
  if (draft) Object.assign(draft, order);
  else records.orders.push(order);
  const kept = draft ?? order;
  if (sent.check) submitOrder(desk, kept, company);
  return kept;
}

/**
 * judgeOrder finds approvals by businessId, while approvalsOf is asked by the serial, so both must
 * come from the same order.
 */
export const startOrder = (desk: Desk, order: Order, remarks: string, creatorStep: string) =>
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
  // A dealer's order of type 20 without parts gives '广宣品订单审批'; one with lines in both parts gives
  // two approvals, the one within the plan first. The smart kitchen gets a single approval
  // whatever its parts.
  const names =
    isKitchen(company) || !parts.length
      ? [`${application ?? '采购'}订单审批`]
      : parts.map((part) => (part === 'planIn' ? '计划内订单审批' : '计划外订单审批'));
  for (const name of names) askOffice(desk.state.purchase, startOrder(desk, order, name, creatorStep));
  order.status = OrderStatus.review;
}

export const mustBe = (order: Order, ...statuses: number[]) => {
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
  // Resubmitting one part keeps the other part's rows and lets linesOf take goods for that part
  // alone; without a part, all rows are replaced.
  const others = part ? order.lines.filter((row) => row.part !== part) : [];
  const lines = linesOf(desk, order, sent.newPurchaseItems, {
    planIn: part ? part === 'planIn' : order.planIn,
    planOut: part ? part === 'planOut' : order.planOut,
    // Orders without a plan come back without prices.
    needsPrice: !!part,
  });
  order.lines = [...others, ...lines];
  // Must come before reviewStatus, which looks for approvals still waiting for the creator. With
  // both parts rejected, resubmitting planIn leaves the order at 30; it turns to 20 when planOut
  // follows.
  passOn(desk.state.purchase, approval);
  order.status = reviewStatus(desk, order);
  return order;
}

export const mustBeCreators = (desk: Desk, { orderSerial }: Order) => {
  if (!openWorkItems(desk, orderSerial).length) throw refused('只有提交人可以重新提交');
};

/** Writes down what a rejected order is to hold; its creator passes it on by `approveOrder`. */
export function correctOrder(desk: Desk, sent: OrderSent) {
  const order = orderFor(desk, ORDER_CREATE, ({ id }) => id === Number(sent.id));
  mustBe(order, OrderStatus.rejected);
  mustBeCreators(desk, order);
  // Status and approval stay untouched here, so an order can be corrected repeatedly until
  // approveOrder passes it on.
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

/** Whoever has to act on the order needn't any more. */
export function endApprovals(desk: Desk, { orderSerial }: Order, reason: string) {
  for (const approval of approvalsOf(desk, orderSerial)) if (isOpen(approval)) endApproval(approval, reason);
}

export function cancelOrder(desk: Desk, id: unknown) {
  const order = orderFor(desk, ORDER_CREATE, (one) => String(one.id) === String(id));
  mustBe(order, OrderStatus.rejected);
  // Without this the office could still judge a cancelled order, as judgeOrder goes by the waiting
  // approvals and doesn't check the order's status.
  endApprovals(desk, order, '取消订单');
  order.status = OrderStatus.cancelled;
}

export function deleteOrder(desk: Desk, orderSerial: unknown) {
  const order = orderFor(desk, ORDER_CREATE, (one) => one.orderSerial === orderSerial);
  mustBe(order, OrderStatus.draft);
  const records = desk.state.purchase;
  records.orders = records.orders.filter((one) => one !== order);
}

/** An approved order goes to the back office, which numbers it and its lines. */
function place(order: Order) {
  // An order with id 57 becomes "4500000057", and its lines get "10", "20", "30" by their
  // position. orderRecord joins the two as "4500000057/10".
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
  // Matches by businessId alone, whatever the kind of approval, so an order must not share its id
  // with a plan that has approvals. All that wait get the same verdict.
  const waiting = records.approvals.filter((one) => one.businessId === id && waitsForOffice(one));
  if (!order || !waiting.length) throw refused('没有待审核的订单');
  for (const approval of waiting) judge(records, approval, passes, reason);
  if (!passes) {
    order.status = order.change ? OrderStatus.changeRejected : OrderStatus.rejected;
    return;
  }
  if (!order.change) {
    // If one part passes while the other is back with the creator, the order stays rejected and
    // isn't placed; the verdict that clears the last approval places it.
    const isWaiting = records.approvals.some((one) => one.businessId === id && waitsForCreator(one));
    if (!isWaiting) place(order);
    return;
  }
  const { lines, customer } = order.change;
  // A change drops goods by asking for a quantity of 0, and such rows go now. This comes before
  // placedStatus, which is to get the order with its new lines.
  Object.assign(order, { lines: lines.filter(({ quantity }) => quantity > 0), customer, change: undefined });
  order.status = placedStatus(records, order);
}
