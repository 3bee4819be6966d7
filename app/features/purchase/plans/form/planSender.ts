import { AGAIN, UNSURE } from 'app/components/form/openTries';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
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

  const added = amongNew(
    async ({ draft: { purchaserId: dealerId, planYearTime } }: PlanSending) => {
      const year = await dispatch(plans.findPlans({ dealerId, year: planYearTime.slice(0, 4) }));
      return year && (year[planYearTime] ?? []);
    },
    async (row, { draft }) => {
      const found = await dispatch(plans.findPlan(row.id));
      return !!found && holds(found, draft);
    },
  );

  return sendOnce({
    send: (sending: PlanSending) => dispatch(plans.send({ step, sending, target: { id, plan, onMade } })),
    before: async (sending) => (id ? [] : added.before(sending)),
    async find(sent, known) {
      const found = id ? { id } : await added.find(sent, known);
      if (!found || found === UNSURE) return found;
      id = found.id;
      const record = await dispatch(plans.findPlan(id));
      if (!record) return UNSURE;
      const { statusDesc, updatedAt } = record.dravellPurchasePlanVo;
      const hasMovedOn = !unsent.includes(statusDesc) || (step.changes && updatedAt !== plan?.updatedAt);
      if (!holds(record, sent.draft)) return undefined;
      if (hasMovedOn) return record;
      // A plan that was opened to be submitted may still be on its way there.
      return plan && sent.check ? undefined : AGAIN;
    },
    stands: () => '刚才填写的计划已经提交审批',
  });
}
