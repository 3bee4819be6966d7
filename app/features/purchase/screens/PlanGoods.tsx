/*
 * Shows a team's goods for picking into a plan, with the picker from `usePlanPicker`. The search
 * gets the same params and, read at the press, the key of the current screen.
 */
import { router } from 'app/router/router';
import { TeamGoods } from '../lines/parts/TeamGoods';
import { usePlanPicker } from '../lines/parts/usePlanPicker';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

export default function PlanGoods({ tenant, params }: { tenant: Tenant; params: TenantParams['planGoods'] }) {
  const search = () =>
    router.push(tenant.routes.planGoodsSearch, { ...params, screenKey: router.current()?.key });
  return <TeamGoods tenant={tenant} picker={usePlanPicker(tenant, params)} onSearch={search} />;
}
