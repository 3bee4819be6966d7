/*
 * Opens the form of a monthly plan, empty or with a stored plan in it. A new plan must first get
 * past the home tile's refusal; then `load` gathers the deadline, the product groups and, given an
 * id, the plan with its step. The result is the start of PlanFormBody, while null becomes a
 * refusal in the frame.
 */
import { EditorFrame } from 'app/components/page/EditorFrame';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { companyDetail } from 'app/features/home/companyDetail';
import { tileRefusal } from 'app/features/home/tileRefusal';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { thisYear } from 'framework/core/thisYear';
import { useState } from 'react';
import { PlanFormBody, type PlanFormStart } from '../plans/form/PlanFormBody';
import { lineOfPlan, planMonths } from '../plans/form/planDraft';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface PlanFormProps {
  tenant: Tenant;
  params: NonNullable<TenantParams['planForm']>;
}

/** Makes a monthly plan, or writes one on from where it stands. */
export default function PlanForm({ tenant, params: { id, onSent } }: PlanFormProps) {
  // Settled once at opening, so a later render can't refuse a form that is already being filled
  // in. A stored plan isn't held to the tile's refusal.
  const [refusalOfNew] = useState(() => (id ? undefined : tileRefusal(tenant.routes.planForm)));
  const opened = useRecord(async () => (refusalOfNew ? null : load(tenant, id)));
  // Compared with null itself, so a record that is still undefined doesn't refuse the plan. The
  // tile's refusal goes first, as it too leaves the record null.
  const refusal = refusalOfNew ?? (opened.record === null && '该计划现在不能修改');
  return (
    <EditorFrame title={id ? '编辑计划' : '新建计划'} refusal={refusal}>
      <RecordBody of={opened}>
        {(start) => start && <PlanFormBody tenant={tenant} start={start} onSent={onSent} />}
      </RecordBody>
    </EditorFrame>
  );
}

/** Until when a month can be planned; nothing when the dealer has no contracts this year. */
async function deadlineOf({ company, config }: Tenant) {
  // The dealer's year is asked for only when the one held is another than this year: held 2023 in
  // 2024 leads to a request, and the dealer passes if the answer is 2024. An undefined year passes
  // without asking.
  const { dealerId = 0, effectYear } = company;
  const { purchasePlanDay } = await dispatch(config.getPurchaseConfig());
  // The account may have been opened last year. The smart kitchen's are for any year.
  const isCurrent =
    effectYear === undefined ||
    effectYear === thisYear() ||
    (await dispatch(companyDetail.getEffectYear(dealerId))) === thisYear();
  // The empty object stands for no deadline, both when the year doesn't fit and when the config
  // has no `purchasePlanDay`.
  return (isCurrent && purchasePlanDay) || {};
}

/** What the form begins with; null when the plan can't be written on now. */
async function load(tenant: Tenant, id?: number): Promise<PlanFormStart | null> {
  const { plans, planSteps, company } = tenant;
  const { dealerId: purchaserId = 0 } = company;
  const deadline = await deadlineOf(tenant);
  const groupsOf = (planYearTime: string) =>
    dispatch(plans.getPlanProductTeam({ purchaserId, planYearTime }));
  if (!id) {
    const months = planMonths(deadline);
    // A sole month is chosen beforehand; with none or several the choice stays empty.
    const month = months.length === 1 ? (months[0] ?? '') : '';
    // Asks by the first month that can be planned, or by the bare year, such as '2024', when there
    // is none.
    const groups = await groupsOf(months[0] ?? String(thisYear()));
    return { step: planSteps.new, deadline, groups, month, teamIds: [], lines: [] };
  }
  const found = await dispatch(plans.getMonthlyPlanDetail(id));
  const plan = found.dravellPurchasePlanVo;
  // Looks at own keys only, so a status text that happens to match something inherited by every
  // object isn't taken for a step.
  const step = Object.hasOwn(planSteps.of, plan.statusDesc) && planSteps.of[plan.statusDesc];
  if (!step) return null;
  const groups = await groupsOf(plan.planYearTime);
  // The month and the groups are the plan's own, not the ones open for planning now. A line whose
  // group isn't among them gets no group name.
  return {
    step,
    plan,
    deadline,
    groups,
    month: plan.planYearTime,
    teamIds: plan.productTeamIds,
    lines: found.dravellPurchasePlanItemVoList.map((item) => ({
      ...lineOfPlan(item),
      productTeamName: groups.find((group) => isSameId(group.id, item.productTeamId))?.name,
    })),
  };
}
