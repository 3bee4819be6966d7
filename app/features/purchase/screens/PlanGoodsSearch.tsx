/*
 * Searches goods for a plan. The picker is made by the same `usePlanPicker` as in PlanGoods, here
 * from params that include that screen's key.
 */
import { TeamGoodsSearch } from '../lines/parts/TeamGoodsSearch';
import { usePlanPicker } from '../lines/parts/usePlanPicker';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface PlanGoodsSearchProps {
  tenant: Tenant;
  params: TenantParams['planGoodsSearch'];
}

export default function PlanGoodsSearch({ tenant, params }: PlanGoodsSearchProps) {
  return <TeamGoodsSearch picker={usePlanPicker(tenant, params)} />;
}
