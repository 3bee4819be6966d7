/*
 * Connects the paths under which the app reads and writes purchase plans to the functions that do
 * the work. addPlans registers the reads once for each kind of dealer, then the log of changes,
 * then the calls that create, save, submit and change plans. A handler that needs one plan finds
 * it by planFor before it acts, with LOOK for reading and PLAN_CREATE for writing. Nothing is kept
 * here between calls: the state comes in with the request.
 */
import type { PlanYear } from 'app/features/purchase/plans/planTypes';
import { accountOf, ownOf } from '../account';
import { type Api, data, ok, refused } from '../api';
import { creatorsApproval, openWorkItems } from './approvals';
import { teamsUnderContract } from './contracts';
import { openMonths, PlanStatus, planItems, planRecord, planWithItems } from './planRecord';
import {
  changePlan,
  createPlan,
  PLAN_CREATE,
  type PlanSent,
  planFor,
  savePlan,
  submitPlan,
  withdrawPlanChange,
} from './plans';

const TRADE = '/api/misc_trade_center';
const LOOK = 'dealers-plan-list-look';
const CHANGES = `${TRADE}/mobile/dealer/change_log`;
const STEPS = `${TRADE}/bps/mobile/dealer/purchase_plan`;
const KITCHEN_STEPS = `${TRADE}/bps/qx/dealer/purchase_plan`;
const KITCHEN_PLANS = `${TRADE}/bps/dealer/purchase_plan/v2`;

/** Where each kind of dealer reads its plans, and finds those that it may order under. */
const reads = [
  {
    plans: `${TRADE}/mobile/dealer/purchase_plan`,
    forOrders: `${TRADE}/bps/mobile/dealer/purchase_order/view_plan_with_item_for_order`,
  },
  { plans: KITCHEN_PLANS, forOrders: `${KITCHEN_PLANS}/view_plan_with_item_for_order` },
];

function addReads(api: Api, { plans, forOrders }: (typeof reads)[number]) {
  api.get(`${plans}/:dealerId/view_by_year`, ({ state, user, params, query }) => {
    const company = accountOf({ user }, LOOK, params.dealerId);
    const year: PlanYear = {};
    for (const plan of state.purchase.plans) {
      const { companyId, planYearTime } = plan;
      // The dash makes the year match as a whole, so "202" finds nothing. A month may hold several
      // plans, and one without any is missing from the answer.
      if (companyId !== company.id || !planYearTime.startsWith(`${query.year}-`)) continue;
      // Until a change holds, the plan stands where it was.
      year[planYearTime] = [...(year[planYearTime] ?? []), planRecord(state.purchase, plan, plan)];
    }
    return data(year);
  });
  // No content is given, so the lines of a running change are shown, while view_item below gives
  // those that hold.
  api.get(`${plans}/view_plan_with_item_list`, ({ state, user, query }) =>
    data(planWithItems(state.purchase, planFor({ state, user }, LOOK, query.id))),
  );
  api.get(`${plans}/view_item`, ({ state, user, query }) => {
    const plan = planFor({ state, user }, LOOK, query.id);
    return data(planItems(state.purchase, plan, plan));
  });
  api.get(`${plans}/get_product_team/from/contract`, ({ state, user, query }) => {
    const company = accountOf({ user }, PLAN_CREATE, query.purchaserId);
    return data(teamsUnderContract(state.purchase, company.id, query.planYearTime ?? ''));
  });
  // Offers plans by the same rule that planOf applies to an order: an open month and no draft.
  // Both must change together, or the app would offer plans that are then refused. Each plan goes
  // in as its own content, so what is left to order counts from the lines that hold.
  api.get(forOrders, ({ state, user, query }) => {
    const company = accountOf({ user }, 'dealers-order-create', query.purchaserId);
    const months = openMonths();
    return data(
      state.purchase.plans
        .filter(
          ({ companyId, planYearTime, status }) =>
            companyId === company.id && months.includes(planYearTime) && status !== PlanStatus.draft,
        )
        .map((plan) => planWithItems(state.purchase, plan, plan)),
    );
  });
}

export function addPlans(api: Api) {
  for (const paths of reads) addReads(api, paths);

  api.get(`${CHANGES}/view_page_by_yeartime`, ({ state, user, query }) => {
    const company = accountOf({ user }, LOOK, query.purchaserId);
    // filter yields a new array, so reverse leaves the stored changes in their order; those kept
    // last come first.
    const found = state.purchase.planChanges
      .filter(
        ({ fromPurchasePlanVo: plan }) =>
          plan.purchaserId === company.id && plan.planYearTime === query.planYearTime,
      )
      .reverse()
      .map(({ id, reason, createdBy, createdAt, checkDate, fromPurchasePlanVo }) => ({
        id,
        reason,
        createdBy,
        createdAt,
        checkDate,
        number: fromPurchasePlanVo.serial,
      }));
    return { data: found, total: found.length };
  });
  api.get(`${CHANGES}/view_details`, ({ state, user, query }) => {
    const company = accountOf({ user }, LOOK);
    // A change names its owner inside the plan it started from; the copy lifts that to companyId,
    // where orders and plans have it, for ownOf.
    const own = state.purchase.planChanges.map((change) => ({
      ...change,
      companyId: change.fromPurchasePlanVo.purchaserId,
    }));
    const { fromPurchasePlanVo, fromItemVos, toPurchasePlanVo, toItemVos } = ownOf(
      own,
      company,
      ({ id }) => String(id) === query.id,
      '变更记录不存在',
    );
    return data({ fromPurchasePlanVo, fromItemVos, toPurchasePlanVo, toItemVos });
  });

  for (const base of [STEPS, KITCHEN_PLANS]) {
    api.post<PlanSent>(`${base}/create`, ({ state, user, body }) => ok(createPlan({ state, user }, body).id));
    api.post<PlanSent>(`${base}/saveEditCreate`, ({ state, user, body }) => {
      const desk = { state, user };
      const plan = planFor(desk, PLAN_CREATE, body.id);
      // A created plan already holds, so what is sent becomes a change of it, with or without
      // check.
      if (plan.status === PlanStatus.created) changePlan(desk, plan, body);
      else {
        savePlan(desk, plan, body);
        if (body.check) submitPlan(desk, plan);
      }
      return ok(plan.id);
    });
  }

  // Both names give the same answer: the first open work item, or null if there is none.
  for (const name of ['getCreateWorkItemIdData', 'getProcessInstIdObtainWorkItemIdData'])
    api.get(`${STEPS}/${name}`, ({ state, user, query }) =>
      data(openWorkItems({ state, user }, query.businessNumber)[0] ?? null),
    );
  // The first takes up a rejected plan, the second a change: a new one, or one that was rejected.
  for (const name of ['planStartProcessNext', 'planBgTime'])
    api.post<PlanSent>(`${STEPS}/${name}`, ({ state, user, body }) => {
      const desk = { state, user };
      const plan = planFor(desk, PLAN_CREATE, body.id);
      // planBgTime starts a change on a created plan; in any other status it goes the same way as
      // planStartProcessNext.
      if (name === 'planBgTime' && plan.status === PlanStatus.created) changePlan(desk, plan, body);
      else {
        // The result isn't used, but standing first the call can still stop everything before
        // savePlan writes.
        creatorsApproval(desk, plan.id, body);
        savePlan(desk, plan, body);
        submitPlan(desk, plan, body);
      }
      return ok(plan.id);
    });

  // Takes the id from the query and no content: the plan is submitted as it was saved.
  api.post(`${KITCHEN_STEPS}/submit`, ({ state, user, query }) => {
    const plan = planFor({ state, user }, PLAN_CREATE, query.id);
    submitPlan({ state, user }, plan);
    return ok(plan.id);
  });
  api.post<PlanSent>(`${KITCHEN_STEPS}/firstActivity/approve`, ({ state, user, body }) => {
    const plan = planFor({ state, user }, PLAN_CREATE, body.id);
    submitPlan({ state, user }, plan, body);
    return ok(true);
  });
  api.post<PlanSent>(`${KITCHEN_STEPS}/change/submit`, ({ state, user, body }) => {
    if (!body.changeLog) throw refused('请输入变更原因');
    const plan = planFor({ state, user }, PLAN_CREATE, body.id);
    changePlan({ state, user }, plan, body);
    return ok(plan.id);
  });
  api.post<PlanSent & { businessId?: number }>(`${KITCHEN_PLANS}/cancel/change`, ({ state, user, body }) => {
    // Here the plan's id arrives as businessId, not as id.
    const plan = planFor({ state, user }, PLAN_CREATE, body.businessId);
    withdrawPlanChange({ state, user }, plan, body);
    return ok(true);
  });
}
