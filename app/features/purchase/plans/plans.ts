import { getPlanMoney, type PlanMoneyQuery } from 'app/features/contract/contractService';
import { withEffects } from 'app/state/model';
import { getFirstLog } from '../approvalService';
import type { PlanSending, PlanStep } from './form/planSteps';
import { getChangeLogDetail, type PlanMonthQuery, planReads } from './planService';
import type { MonthlyPlan } from './planTypes';

/** A tenant's plans, and what their contracts ask for. */
export function definePlans(namespace: string, base: string, forOrders: string) {
  const reads = planReads(base, forOrders);
  return withEffects(
    { namespace },
    {
      getPlanListByYear: (query: { dealerId: number; year: number }) => reads.getPlanListByYear(query),
      getMonthlyPlanDetail: (id: number) => reads.getMonthlyPlanDetail(id),
      getLogs: (query: PlanMonthQuery) => reads.getLogs(query),
      getPlanProductTeam: (query: PlanMonthQuery) => reads.getPlanProductTeam(query),
      getPlanItemByPurchaseId: (id: number) => reads.getPlanItemByPurchaseId(id),
      getPlanItemForOrder: (dealerId: number) => reads.getPlanItemForOrder(dealerId),
      getPlanMoney: (query: PlanMoneyQuery) => getPlanMoney(query),
      getProcessLogs: (serial: string) => getFirstLog(serial),
      send: ({ step, ...sending }: Omit<PlanSending, 'find'> & { step: PlanStep }) =>
        step.send({ ...sending, find: reads.findPlan }),
      withdraw: async ({ step, plan }: { step: PlanStep; plan: MonthlyPlan }) => step.withdraw?.(plan),
    },
  );
}

/** The changes of plans, of both tenants. */
export const planChange = withEffects(
  { namespace: 'logDetail' },
  { getPlanChageLogDetail: (id: number | string) => getChangeLogDetail(id) },
);
