import type {
  MonthlyPlan,
  MonthlyPlanItem,
  PlanChangeRecord,
  PlanWithItems,
} from 'app/features/purchase/plans/planTypes';
import dayjs from 'dayjs';
import { decimal, sum } from 'framework/core/decimal';
import type { Company } from '../account';
import { now } from '../clock';
import { dealerGoodsById } from '../seed/dealerGoods';
import { dictionaries } from '../seed/dictionaries';
import { companies } from '../seed/people';
import { referencePrice, teamNames } from './goods';
import type { PurchaseRecords } from './records';

/** A plan's steps. Dealers' approved plans are "created", the smart kitchen's "approved". */
export const PlanStatus = {
  draft: 10,
  saved: 11,
  review: 20,
  rejected: 30,
  created: 40,
  changeReview: 41,
  approved: 50,
  changeRejected: 51,
} as const;

const statusTexts: Record<number, string> = {
  10: '待提交',
  11: '已创建',
  20: '审核中',
  30: '已驳回',
  40: '已创建',
  41: '变更审核中',
  50: '已审核',
  51: '变更已驳回',
};

/** In these a plan holds, and goods can be ordered within it. */
export const holding: readonly number[] = [
  PlanStatus.created,
  PlanStatus.approved,
  PlanStatus.changeRejected,
];

export interface PlanLine {
  id: number;
  itemId: number;
  quantity: number;
}

/** What a plan is for. */
interface PlanContent {
  /** "YYYY-MM" */
  planYearTime: string;
  productTeamIds: number[];
  lines: PlanLine[];
}

/** The content is what holds; during a change that before it. */
export interface Plan extends PlanContent {
  id: number;
  serial: string;
  companyId: number;
  status: number;
  /** What the plan's change asks for, until it holds or is given up. */
  changed?: PlanContent;
  updatedAt: number;
}

/** A change of a plan that held. */
export interface PlanChange extends PlanChangeRecord {
  id: number;
  planId: number;
  reason: string;
  createdBy: string;
  createdAt: number;
  checkDate: number | null;
}

export const monthAt = (moment: number) => dayjs(moment).format('YYYY-MM');
const nextMonth = () => dayjs(now()).startOf('month').add(1, 'month').format('YYYY-MM');

/** The months for which plans are made, and orders placed. */
export const openMonths = () => [monthAt(now()), nextMonth()];

export const unitOf = (code: string | undefined) =>
  dictionaries.ITEM_BASIC_UNIT?.find(({ value }) => value === code)?.name;

export const companyOf = ({ companyId }: { companyId: number }) =>
  companies.find(({ id }) => id === companyId) as Company;

const itemOf = ({ itemId }: { itemId: number }) => {
  const item = dealerGoodsById.get(itemId);
  if (!item) throw new Error(`no such goods: ${itemId}`);
  return item;
};

/** Pieces ordered within the plan, by the plan's line. Drafts and rejected orders take none. */
export function orderedUnder({ orders }: PurchaseRecords, planId: number, except?: number) {
  const ordered = new Map<number, number>();
  for (const order of orders) {
    if (order.planId !== planId || order.id === except || !takesGoods(order.status)) continue;
    for (const { planItemId, part, quantity } of order.lines)
      if (part === 'planIn' && planItemId)
        ordered.set(planItemId, sum([ordered.get(planItemId), quantity]).toNumber());
  }
  return ordered;
}

const takesGoods = (status: number) => ![10, 30, 70].includes(status);

const amountOf = (company: Company, lines: readonly PlanLine[]) =>
  sum(lines.map((line) => referencePrice(company, itemOf(line)).times(line.quantity)));

/** Which share of the plan has been ordered, from 0 to 1. */
function reachOf(records: PurchaseRecords, plan: Plan) {
  const company = companyOf(plan);
  const planned = amountOf(company, plan.lines);
  if (planned.eq(0) || !holding.includes(plan.status)) return 0;
  const ordered = orderedUnder(records, plan.id);
  const reached = plan.lines.map((line) => ({ ...line, quantity: ordered.get(line.id) ?? 0 }));
  return amountOf(company, reached).div(planned).round(4).toNumber();
}

/** The plan as the app reads it, with the lines of its change while there is one. */
export function planRecord(
  records: PurchaseRecords,
  plan: Plan,
  content: PlanContent = plan.changed ?? plan,
) {
  const { id, serial, updatedAt } = plan;
  const { planYearTime, productTeamIds, lines } = content;
  const company = companyOf(plan);
  // A dealer's plan can't be changed any more when its month is over.
  const isOver = plan.status === PlanStatus.created && planYearTime < monthAt(now());
  const status = isOver ? PlanStatus.approved : plan.status;
  const productTeamName = teamNames(productTeamIds);
  return {
    id,
    serial,
    status,
    statusDesc: statusTexts[status] ?? '',
    planYearTime,
    productTeamIds,
    productTeamName,
    purchaserId: company.id,
    purchaserName: company.companyName,
    purchaserCode: company.outId,
    amount: amountOf(company, lines).div(10_000).round(2).toNumber(),
    updatedAt,
    isCurrentMonth: planYearTime === monthAt(now()),
    typeName: productTeamName,
    planReachRate: reachOf(records, plan),
  } satisfies MonthlyPlan;
}

export function planItems(
  records: PurchaseRecords,
  plan: Plan,
  { lines }: PlanContent = plan.changed ?? plan,
): MonthlyPlanItem[] {
  const company = companyOf(plan);
  const ordered = orderedUnder(records, plan.id);
  return lines.map((line) => {
    const { code, name, specification, image, productGroup, productGroupName, basicUnit } = itemOf(line);
    const unit = unitOf(basicUnit);
    return {
      ...line,
      itemCode: code,
      itemName: name,
      itemModel: specification,
      itemImg: image,
      unit,
      price: referencePrice(company, itemOf(line)).toNumber(),
      productTeamId: productGroup,
      productTeamName: productGroupName,
      surplusPurchaseQuantity: Math.max(
        0,
        decimal(line.quantity)
          .minus(ordered.get(line.id) ?? 0)
          .toNumber(),
      ),
    };
  });
}

export const planWithItems = (
  records: PurchaseRecords,
  plan: Plan,
  content?: PlanContent,
): PlanWithItems => ({
  dravellPurchasePlanVo: planRecord(records, plan, content),
  dravellPurchasePlanItemVoList: planItems(records, plan, content),
});
