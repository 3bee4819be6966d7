/*
 * Takes a purchase plan from creation through the head office's approval and on through later
 * changes. What is sent is checked against contract, price, month and existing orders before it is
 * written to the plan, so a refusal there leaves the stored plan as it was. The plan's status
 * decides which step may come next, and the approval records made in ./approvals run alongside it.
 * While a change is under way, its content waits in `changed` beside the lines that still hold,
 * and approval copies it over them. Dealers' plans go to the office when handed in; the smart
 * kitchen's need a separate call for that.
 */
import type { PlanSavePayload } from 'app/features/purchase/plans/planTypes';
import { accountOf, type Company, type Desk, ownOf } from '../account';
import { refused } from '../api';
import { now } from '../clock';
import { dealerGoodsById } from '../seed/dealerGoods';
import { KITCHEN_TENANT } from '../seed/people';
import type { State } from '../state';
import {
  approvalsOf,
  askOffice,
  creatorsApproval,
  endApproval,
  judge,
  openWorkItems,
  passOn,
  startApproval,
  waitsForOffice,
} from './approvals';
import { teamsUnderContract } from './contracts';
import { referencePrice, teamNames } from './goods';
import { refuseAfterDeadline } from './orderWindows';
import {
  companyOf,
  monthAt,
  openMonths,
  orderedUnder,
  type Plan,
  type PlanLine,
  PlanStatus,
  planWithItems,
} from './planRecord';
import { nextId } from './records';

/**
 * The right that creating, saving and changing a plan all ask of the account.
 */
export const PLAN_CREATE = 'dealers-plan-create';

/** What the ways of saving a plan send, all in all. */
export type PlanSent = Partial<PlanSavePayload> & {
  /**
   * Kept as the reason in the change log; when it is missing or empty, a standard text takes its
   * place.
   */
  changeLog?: string;
  processInstId?: number | string;
  /**
   * If this is set, submitPlan answers exactly the step that was sent; otherwise it looks up the
   * user's first open one.
   */
  workItemId?: number | string;
};

/**
 * Decides two things here: whether creating a plan already asks the office, and which status an
 * approved plan gets.
 */
export const isKitchen = ({ tenantId }: Company) => tenantId === KITCHEN_TENANT;

/**
 * Ids are compared as strings, so "12" from a query finds plan 12.
 */
export const planFor = ({ state, user }: Desk, right: string, id: unknown): Plan =>
  ownOf(
    state.purchase.plans,
    accountOf({ user }, right),
    (plan) => String(plan.id) === String(id),
    '计划不存在',
  );

/** The plan's lines as they were sent. Goods that it had keep their line. */
function linesOf(
  desk: Desk,
  company: Company,
  teams: readonly number[],
  sent: PlanSent,
  plan?: Plan,
): PlanLine[] {
  const records = desk.state.purchase;
  // For a plan with a pending change, the change's lines come first, so goods added by an earlier
  // round of it keep their ids too.
  const before = plan?.changed?.lines ?? plan?.lines ?? [];
  const ids = new Set<number>();
  const items = sent.items ?? [];
  if (!items.length) throw refused('请选择最少一件商品');
  const known = items.map(({ itemId, quantity }) => {
    const item = dealerGoodsById.get(Number(itemId));
    // Unknown goods give undefined here, which fails the same test as goods with another status.
    if (item?.status !== 1) throw refused('商品不存在或已下架');
    if (!teams.includes(item.productGroup)) throw refused(`${item.name}不属于所选产品组`);
    if (referencePrice(company, item).eq(0)) throw refused(`${item.name}没有维护价格，请联系订单员维护`);
    // Quantities may come as strings, so they are converted first. Zero, negatives, NaN and
    // Infinity are refused.
    if (!(Number(quantity) > 0) || !Number.isFinite(Number(quantity)))
      throw refused(`${item.name}的数量有误`);
    if (ids.has(item.id)) throw refused(`${item.name}重复了`);
    ids.add(item.id);
    return { item, quantity: Number(quantity) };
  });
  // What was ordered is counted by line id. That is why goods must keep their line: with a new id,
  // their orders would no longer count against the plan.
  const ordered = plan ? orderedUnder(records, plan.id) : new Map<number, number>();
  // Goods left out count as 0, so a line with orders can't be dropped either. With 4 ordered,
  // sending 3 or nothing is refused, and 4 passes.
  for (const line of plan?.lines ?? []) {
    const least = ordered.get(line.id) ?? 0;
    const wanted = known.find(({ item }) => item.id === line.itemId)?.quantity ?? 0;
    if (wanted < least)
      throw refused(`${dealerGoodsById.get(line.itemId)?.name}已下单${least}，计划数量不能低于该数量`);
  }
  return known.map(({ item, quantity }) => ({
    id: [...before, ...(plan?.lines ?? [])].find(({ itemId }) => itemId === item.id)?.id ?? nextId(records),
    itemId: item.id,
    quantity,
  }));
}

/** The month and the product groups of a plan that isn't under way yet. */
function headOf({ state }: Desk, company: Company, sent: PlanSent) {
  // Missing fields fall back to values that the checks below refuse.
  const { planYearTime = '', productTeamIds = [] } = sent;
  const [thisMonth, nextMonth] = openMonths();
  // The deadline binds plans for the current month; next month's can be made at any time.
  if (planYearTime === thisMonth) refuseAfterDeadline(state.purchase.config);
  if (planYearTime !== thisMonth && planYearTime !== nextMonth) throw refused('只能制定本月和下月的计划');
  // Contracts are looked up for the plan's own month, so next month's plan may allow other product
  // groups than this month's.
  const contracted = teamsUnderContract(state.purchase, company.id, planYearTime).map(({ id }) => id);
  const teams = productTeamIds.map(Number);
  if (!teams.length) throw refused('请选择相应到产品组');
  // A single group outside the contract refuses the whole plan.
  if (teams.some((id) => !contracted.includes(id))) throw refused('所选产品组不在合同范围内');
  return { planYearTime, productTeamIds: teams };
}

/**
 * Opens the approval without asking the office. Callers pass the result to askOffice, or leave
 * that to a later submitPlan.
 */
const startPlan = (desk: Desk, plan: Plan, remarks: string, creatorStep: string) =>
  startApproval(
    desk,
    {
      businessId: plan.id,
      businessNumber: plan.serial,
      bizType: 'PURCHASE_PLAN',
      remarks: `${plan.planYearTime}${teamNames(plan.productTeamIds)}${remarks}`,
      productGroup: plan.productTeamIds.join(','),
      creatorStep,
    },
    plan.companyId,
  );

export function createPlan(desk: Desk, sent: PlanSent): Plan {
  const company = accountOf(desk, PLAN_CREATE, sent.purchaserId);
  // The head has to be settled first, as the lines are checked against its product groups. Both
  // can refuse, so they run before an id is used up and the plan is stored.
  const head = headOf(desk, company, sent);
  const lines = linesOf(desk, company, head.productTeamIds, sent);
  const id = nextId(desk.state.purchase);
  // Month 2030-01 and id 812 give JH203001812.
  const serial = `JH${head.planYearTime.replace('-', '')}${id}`;
  const plan: Plan = {
    id,
    serial,
    companyId: company.id,
    ...head,
    status: PlanStatus.draft,
    lines,
    updatedAt: now(),
  };
  desk.state.purchase.plans.push(plan);
  if (sent.check && isKitchen(company)) {
    // The smart kitchen hands its plans in with a call of its own.
    startPlan(desk, plan, '采购计划', '创建计划');
    // The approval exists from here on, and `saved` tells submitPlan to pick it up instead of
    // starting a second one.
    plan.status = PlanStatus.saved;
  } else if (sent.check) submitPlan(desk, plan);
  return plan;
}

/** Hands in a plan, or one that was rejected once more. A repeated call changes nothing. */
export function submitPlan(desk: Desk, plan: Plan, step?: PlanSent) {
  const records = desk.state.purchase;
  // A draft has no approval yet, so one is started and sent to the office in one go.
  if (plan.status === PlanStatus.draft) askOffice(records, startPlan(desk, plan, '采购计划', '创建计划'));
  else if (plan.status === PlanStatus.saved) {
    const [approval] = approvalsOf(desk, plan.serial);
    if (approval) askOffice(records, approval);
  } else if (plan.status === PlanStatus.rejected || plan.status === PlanStatus.changeRejected) {
    // Used when the call names no step, for instance when a plan is just submitted by its id.
    const [open] = openWorkItems(desk, plan.serial);
    const asked = step?.workItemId
      ? step
      : { processInstId: open?.processInstID, workItemId: open?.workItemID };
    passOn(records, creatorsApproval(desk, plan.id, asked));
  } else if (plan.status !== PlanStatus.review && plan.status !== PlanStatus.changeReview)
    throw refused('计划当前状态不能提交');
  // The presence of `changed` alone tells a change's review from a first one, also after a
  // rejection.
  plan.status = plan.changed ? PlanStatus.changeReview : PlanStatus.review;
  plan.updatedAt = now();
}

function mustBeOpen({ planYearTime }: Plan) {
  // Months are compared as text, which works because the year comes first and months have two
  // digits: 2029-12 is before 2030-01.
  if (planYearTime < monthAt(now())) throw refused('该月份已结束，计划不能再变更');
}

function mustBeCreators(desk: Desk, plan: Plan) {
  mustBeOpen(plan);
  // The step of a rejected plan waits for its creator, so a user without an open one can't correct
  // it.
  if (!openWorkItems(desk, plan.serial).length) throw refused('只有提交人可以重新提交');
}

/** Writes down a plan that is being made or was rejected. */
export function savePlan(desk: Desk, plan: Plan, sent: PlanSent) {
  // Saving leaves the status alone; submitPlan has to follow to hand the plan in.
  const company = accountOf(desk, PLAN_CREATE, sent.purchaserId);
  const records = desk.state.purchase;
  if (plan.status === PlanStatus.draft || plan.status === PlanStatus.saved) {
    // Sent fields win over the plan's own, so a call may leave out month or product groups. The
    // merged head passes the contract and deadline checks again.
    const head = headOf(desk, company, { ...plan, ...sent });
    const lines = linesOf(desk, company, head.productTeamIds, sent, plan);
    Object.assign(plan, head, { lines });
  } else if (plan.status === PlanStatus.rejected) {
    mustBeCreators(desk, plan);
    // After a rejection the month and product groups stay fixed, and just the lines are replaced.
    plan.lines = linesOf(desk, company, plan.productTeamIds, sent, plan);
  } else if (plan.status === PlanStatus.changeRejected) {
    mustBeCreators(desk, plan);
    const content = plan.changed ?? plan;
    // The correction goes into `changed`, and `plan.lines` keeps what was approved before.
    plan.changed = { ...content, lines: linesOf(desk, company, content.productTeamIds, sent, plan) };
    // The latest log entry belongs to this change. Its "to" side is rewritten in place, so a
    // change corrected several times stays one entry with its first "from".
    const change = records.planChanges.findLast(({ planId }) => planId === plan.id);
    const { dravellPurchasePlanVo, dravellPurchasePlanItemVoList } = planWithItems(records, plan);
    if (change)
      Object.assign(change, {
        toPurchasePlanVo: dravellPurchasePlanVo,
        toItemVos: dravellPurchasePlanItemVoList,
      });
  } else throw refused('计划当前状态不能修改');
  plan.updatedAt = now();
}

/** Asks for a change of a plan that holds. */
export function changePlan(desk: Desk, plan: Plan, sent: PlanSent) {
  const company = accountOf(desk, PLAN_CREATE, sent.purchaserId);
  const records = desk.state.purchase;
  if (plan.status !== PlanStatus.created && plan.status !== PlanStatus.approved)
    throw refused('计划当前状态不能变更');
  // The month tested is the one the plan holds now, so a plan of a past month can't be moved to a
  // later one.
  mustBeOpen(plan);
  const { planYearTime, productTeamIds } = plan;
  // Only the smart kitchen's changes name a month, which may be another one then, like the product groups.
  const isMoved =
    !!sent.planYearTime &&
    (sent.planYearTime !== planYearTime || sent.productTeamIds?.join() !== productTeamIds.join());
  // An unmoved change skips headOf, so the order deadline and the contract aren't checked again
  // for it.
  const head = isMoved ? headOf(desk, company, sent) : { planYearTime, productTeamIds };
  const changed = { ...head, lines: linesOf(desk, company, head.productTeamIds, sent, plan) };
  // Has to be read before the change is put on the plan, and `to` after it, as both come from the
  // same object.
  const from = planWithItems(records, plan);
  Object.assign(plan, { changed, status: PlanStatus.changeReview, updatedAt: now() });
  const to = planWithItems(records, plan);
  records.planChanges.push({
    id: nextId(records),
    planId: plan.id,
    reason: sent.changeLog || '调整计划商品',
    createdBy: desk.user.realName,
    createdAt: now(),
    checkDate: null,
    fromPurchasePlanVo: from.dravellPurchasePlanVo,
    fromItemVos: from.dravellPurchasePlanItemVoList,
    toPurchasePlanVo: to.dravellPurchasePlanVo,
    toItemVos: to.dravellPurchasePlanItemVoList,
  });
  askOffice(records, startPlan(desk, plan, '采购计划变更', '变更计划'));
}

/**
 * Both statuses mean that the plan holds, and changePlan accepts either.
 */
const heldStatus = (plan: Plan) => (isKitchen(companyOf(plan)) ? PlanStatus.approved : PlanStatus.created);

/** Gives up a change that was rejected: the plan holds as it was. */
export function withdrawPlanChange(desk: Desk, plan: Plan, step: PlanSent) {
  if (plan.status !== PlanStatus.changeRejected) throw refused('计划没有可取消的变更');
  // Comes before the plan is touched, so a step that is refused here leaves the change in place.
  endApproval(creatorsApproval(desk, plan.id, step), '取消变更');
  Object.assign(plan, { changed: undefined, status: heldStatus(plan), updatedAt: now() });
}

/** The head office's verdict on a plan, or on the change of one. */
export function judgePlan(
  { purchase: records }: Pick<State, 'purchase'>,
  id: number,
  passes: boolean,
  reason?: string,
) {
  const plan = records.plans.find((one) => one.id === id);
  // The newest waiting approval is taken, because a changed plan has its earlier approvals under
  // the same id.
  const approval = records.approvals.findLast((one) => one.businessId === id && waitsForOffice(one));
  if (!plan || !approval) throw refused('没有待审核的计划');
  judge(records, approval, passes, reason);
  plan.updatedAt = now();
  if (!passes) {
    // `changed` stays on the plan, so that the creator can correct it or give it up.
    plan.status = plan.changed ? PlanStatus.changeRejected : PlanStatus.rejected;
    return;
  }
  if (plan.changed) {
    const change = records.planChanges.findLast(({ planId }) => planId === id);
    if (change) change.checkDate = now();
    // The arguments are read before anything is assigned, so the change is copied in full and then
    // cleared.
    Object.assign(plan, plan.changed, { changed: undefined });
  }
  plan.status = heldStatus(plan);
}
