import { getPlanMoney } from 'app/features/contract/contractService';
import { withEffects } from 'app/state/model';
import { ifShown } from 'framework/core/request';
import { getFirstLog } from '../approvalService';
import type { PlanSending, PlanStep, PlanTarget } from './form/planSteps';
import { getChangeLogDetail, planReads } from './planService';
import type { MonthlyPlan } from './planTypes';

/** A tenant's plans, and what their contracts ask for. */
export function definePlans(namespace: string, base: string, forOrders: string) {
  const reads = planReads(base, forOrders);
  return withEffects(
    { namespace },
    {
      getPlanListByYear: reads.getPlanListByYear,
      getMonthlyPlanDetail: reads.getMonthlyPlanDetail,
      /** For who looks what became of a plan: nothing comes when the user may plan and not see the plans. */
      findPlans: (year: Parameters<typeof reads.getPlanListByYear>[0]) =>
        ifShown(reads.getPlanListByYear(year)),
      findPlan: (id: number) => ifShown(reads.getMonthlyPlanDetail(id)),
      getLogs: reads.getLogs,
      getPlanProductTeam: reads.getPlanProductTeam,
      getPlanItemByPurchaseId: reads.getPlanItemByPurchaseId,
      getPlanItemForOrder: reads.getPlanItemForOrder,
      getPlanMoney,
      getProcessLogs: getFirstLog,
      send: ({ step, sending, target }: { step: PlanStep; sending: PlanSending; target: PlanTarget }) =>
        step.send(sending, target),
      withdraw: async ({ step, plan }: { step: PlanStep; plan: MonthlyPlan }) => step.withdraw?.(plan),
    },
  );
}

/** The changes of plans, of both tenants. */
export const planChange = withEffects(
  { namespace: 'logDetail' },
  { getPlanChageLogDetail: getChangeLogDetail },
);
