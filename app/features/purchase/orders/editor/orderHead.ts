/*
 * Gathers what can be chosen for a new order from its type, its plan or a saved draft, and turns
 * the finished head with its lines into the body that is sent. `loadRule` has to come first, as
 * `loadType` needs the function it returns. `loadType` brings either plans or product groups, and
 * `loadPlan` adds the groups once a plan is picked. `headOfDraft` runs both in that order and lays
 * the saved choices over them.
 */
import type { CompanyDetail } from 'app/features/home/companyListService';
import type { PurchaseConfig } from 'app/features/home/purchaseConfigService';
import { dispatch } from 'app/state/model';
import { clockAt } from 'framework/core/day';
import { hasId, isSameId } from 'framework/core/ids';
import type { OrderLine } from '../../lines/purchaseLine';
import type { ProductTeam } from '../../plans/planTypes';
import type { Tenant } from '../../tenant';
import type { CustomerDeliveryInfo, PurchaseOrderRecord, ShipToParty } from '../purchaseOrderTypes';
import { customerOf } from './customerDelivery';
import { type OrderType, typeOf } from './orderTypes';
import { lineBase, type NewOrderPayload } from './orderWrites';
import { orderRule, type PlanOption, planOptions, sortTeams } from './planOptions';

/** What a new order is about, besides its goods. */
export interface OrderHead {
  type?: OrderType;
  options: readonly PlanOption[];
  /**
   * Stays unset for types without a plan and until one is picked; the payload then carries no plan
   * members.
   */
  option?: PlanOption;
  teams: readonly ProductTeam[];
  /** The ids of the groups that are ticked. */
  teamIds: readonly number[];
  receivers: readonly ShipToParty[];
  receiver?: ShipToParty;
  shipmentType: number;
  customer: CustomerDeliveryInfo;
}

export const emptyHead: OrderHead = {
  options: [],
  teams: [],
  teamIds: [],
  receivers: [],
  shipmentType: 1,
  customer: {},
};

/** Tells what the backend allows on the day on which it is asked. */
export async function loadRule(tenant: Tenant) {
  const config = await dispatch(tenant.config.getPurchaseConfig());
  // The config is fetched once, but the day is read at each call, so an editor left open past
  // midnight goes by the new day.
  return () => orderRule(config, clockAt().date());
}

type Rule = Awaited<ReturnType<typeof loadRule>>;

/** What there is to choose for orders of a type. The place that a draft goes to stays where it can. */
export async function loadType(
  tenant: Tenant,
  type: OrderType,
  rule: Rule,
  receiverCode?: string,
): Promise<Partial<OrderHead>> {
  const { dealerId = 0 } = tenant.company;
  // The three run side by side, and one that fails rejects the whole. A type with a plan gets no
  // groups here: they depend on the plan and come from `loadPlan`.
  const [options, teams, receivers] = await Promise.all([
    type.hasPlan
      ? dispatch(tenant.plans.getPlanItemForOrder(dealerId)).then((plans) => planOptions(plans, rule()))
      : [],
    type.hasPlan ? [] : dispatch(tenant.editing.getOrderProductTeam(type.purchaseOrderType)),
    dispatch(tenant.editing.getReceiverList({ companyId: dealerId, orderType: type.value })),
  ]);
  // `option` and `teamIds` are reset explicitly: spread over an earlier head, a key left out would
  // keep the choice made for the old type.
  return {
    type,
    options,
    option: undefined,
    teams: sortTeams(teams),
    teamIds: [],
    receivers,
    receiver: receivers.find(({ shiptoCode }) => isSameId(shiptoCode, receiverCode)),
  };
}

/** A plan with the product groups that can be ordered under it; its own are ticked. */
export async function loadPlan(tenant: Tenant, option: PlanOption) {
  const { plan, planIn, planOut, lines } = option;
  const { purchaserId, planYearTime, productTeamIds } = plan;
  const all = await dispatch(tenant.plans.getPlanProductTeam({ purchaserId, planYearTime }));
  const isOwn = ({ id }: ProductTeam) => hasId(productTeamIds, id);
  const nameOf = (team: number) => all.find(({ id }) => isSameId(id, team))?.name;
  // Only a plan that allows nothing beyond it narrows the groups. With groups 1, 2, 3 and the
  // plan's own 2, it offers just 2; once `planOut` holds, all three are offered and 2 is ticked.
  return {
    option: {
      ...option,
      lines: lines.map((line) => ({ ...line, productTeamName: nameOf(line.productTeamId) })),
    },
    teams: sortTeams(planIn && !planOut ? all.filter(isOwn) : all),
    teamIds: all.filter(isOwn).map(({ id }) => id),
  };
}

/** A draft as it was saved. */
export async function headOfDraft(tenant: Tenant, order: PurchaseOrderRecord, rule: Rule) {
  // A stored type 10 with subtype 20 is looked up as 30, and only among the types this tenant has.
  const type = typeOf(order, tenant.orderTypes);
  if (!type) return emptyHead;
  const choices = await loadType(tenant, type, rule, order.receiverCode);
  const chosen = choices.options?.find(({ plan }) => isSameId(plan.id, order.planId));
  const { option, teams = [] } = chosen ? await loadPlan(tenant, chosen) : choices;
  // `option` and `teams` must follow `choices` to replace its unset plan and empty groups. Saved
  // ticks count only among groups still offered: with 1 and 2 offered and 2 and 5 saved, 2
  // remains.
  return {
    ...emptyHead,
    ...choices,
    option,
    teams,
    teamIds: teams.map(({ id }) => id).filter((id) => hasId(order.prodTeamId, id)),
    shipmentType: order.shipmentType ?? 1,
    customer: customerOf(order),
  } satisfies OrderHead;
}

/** What kind of sale the lines are. */
function projectType(
  type: OrderType,
  { coopType }: Partial<CompanyDetail>,
  saleTypes: PurchaseConfig['saleTypes'] = [],
) {
  // The last matching entry wins. It is matched by `value`, not by the `purchaseOrderType` that is
  // sent, so value 30 is told apart from 10.
  return saleTypes.findLast((sale) => isSameId(sale.type, type.value) && hasId(sale.coopType, coopType))
    ?.orderType;
}

interface Saving extends Pick<PurchaseConfig, 'saleTypes'> {
  /** Hands the order in; otherwise it is kept as a draft. */
  check: boolean;
  /** The one that is saved again. */
  draft?: PurchaseOrderRecord;
}

/** The body of a new order. */
export function newOrderPayload(
  head: OrderHead,
  lines: readonly OrderLine[],
  tenant: Tenant,
  { saleTypes, check, draft }: Saving,
): NewOrderPayload {
  const { type, option, receiver, teams, teamIds } = head;
  if (!type || !receiver) throw new Error('an order without type or receiver');
  const company = tenant.company;
  const sale = projectType(type, company, saleTypes);
  // Customer members come first, so that the order's own win over any of the same name. Ticks are
  // read through `teams`, which keeps their sorted order and drops any that are no longer offered.
  return {
    ...(tenant.forCustomers && { ...head.customer, shipmentType: head.shipmentType }),
    ...(draft && { id: draft.id, orderSerial: draft.orderSerial }),
    check,
    newPurchaseItems: lines.map((line) => ({
      ...lineBase(line),
      projectType: sale,
      ...(draft && { oldQuantity: line.oldQuantity ?? 0, sapLine: line.stored?.sapLine ?? '' }),
      ...(option && { planItemId: line.planItemId ?? line.key }),
      ...(tenant.forCustomers && { useWay: line.useWay, useWayDesc: line.useWayDesc }),
    })),
    onlyPlanOut: !!option?.planOut,
    planType: type.planType,
    prodTeamId: teams.map(({ id }) => id).filter((id) => hasId(teamIds, id)),
    purchaserCode: company.outId ?? '',
    purchaserId: company.dealerId ?? 0,
    receiverCode: receiver.shiptoCode,
    receiverInfo: receiver.shiptoName,
    subType: type.subType,
    type: type.purchaseOrderType,
    ...(option && {
      planId: option.plan.id,
      isCurrentMonth: option.plan.planYearTime === clockAt().format('YYYY-MM'),
    }),
  };
}
