/*
 * Offers the reads of one tenant's plans as effects under its `namespace`. The two addresses are
 * bound once through `planReads`, so callers pass query values alone.
 */
import { withEffects } from 'app/state/model';
import { getPlanMoney, type PlanMoneyQuery } from './contractService';
import { type PlanMonthQuery, planReads } from './planService';

/** Reads a tenant's plans, and what their contracts ask for. */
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
      // Comes from the contract service and is independent of `base` and `forOrders`, so it is the
      // same call for whichever tenant is defined.
      getPlanMoney: (query: PlanMoneyQuery) => getPlanMoney(query),
    },
  );
}
