import { TeamGoodsSearch } from '../parts/TeamGoodsSearch';
import { usePlanPicker } from '../parts/usePlanPicker';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface PlanGoodsSearchProps {
  tenant: Tenant;
  params: TenantParams['planGoodsSearch'];
}

export default function PlanGoodsSearch({ tenant, params }: PlanGoodsSearchProps) {
  return <TeamGoodsSearch picker={usePlanPicker(tenant, params)} />;
}
