import { sendOnce, UNSURE } from 'app/components/form/sendOnce';
import { dispatch } from 'app/state/model';
import type { Tenant } from '../../tenant';
import type { MonthlyPlan, PlanDraft, PlanWithItems } from '../planTypes';
import type { PlanSending, PlanStep } from './planSteps';

const contentOf = (month: string, teamIds: readonly number[], items: PlanDraft['items']) =>
  [
    month,
    ...[...teamIds].sort(),
    ...items.map(({ itemId, quantity }) => `${itemId}x${quantity}`).sort(),
  ].join();

const holds = (
  { dravellPurchasePlanVo: plan, dravellPurchasePlanItemVoList: items }: PlanWithItems,
  draft: PlanDraft,
) =>
  contentOf(plan.planYearTime, plan.productTeamIds, items) ===
  contentOf(draft.planYearTime, draft.productTeamIds, draft.items);

/**
 * Sends what the form of a plan holds, once however often it is tried. Make one for each form that is opened; `plan` is the
 * one that it was opened with. A new plan that a try has left behind is written on until it is submitted.
 */
export function planSender({ plans, planSteps }: Tenant, step: PlanStep, plan?: MonthlyPlan) {
  const unsent = plan ? [plan.statusDesc] : planSteps.new.unsent;
  let id = plan?.id;
  const onMade = (made: number) => {
    id = made;
  };

  const idsOf = async ({ purchaserId: dealerId, planYearTime }: PlanDraft) => {
    const year = await dispatch(plans.getPlanListByYear({ dealerId, year: planYearTime.slice(0, 4) }));
    return (year[planYearTime] ?? []).map((one) => one.id);
  };
  const detailOf = (of: number) => dispatch(plans.getMonthlyPlanDetail(of));

  /** The plans that are there since the try and hold what was sent. */
  async function findNew(draft: PlanDraft, known: readonly number[]) {
    const added = (await idsOf(draft)).filter((one) => !known.includes(one));
    return (await Promise.all(added.map(detailOf))).filter((one) => holds(one, draft));
  }

  return sendOnce({
    send: (sending: PlanSending) => dispatch(plans.send({ step, sending, target: { id, plan, onMade } })),
    before: async ({ draft }) => (id ? [] : idsOf(draft)),
    async find({ draft }, known) {
      const found = id ? [await detailOf(id)] : await findNew(draft, known);
      const [record] = found;
      if (!record) return undefined;
      if (found.length > 1) return UNSURE;
      const now = record.dravellPurchasePlanVo;
      id = now.id;
      const hasMovedOn =
        !unsent.includes(now.statusDesc) || (step.changes && now.updatedAt !== plan?.updatedAt);
      return hasMovedOn && holds(record, draft) ? now : undefined;
    },
    stands: () => '刚才填写的计划已经提交审批',
  });
}
