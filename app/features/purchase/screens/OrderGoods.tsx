/*
 * Shows a team's goods for picking into an order; the picking itself is left to `useOrderPicker`.
 */
import { router } from 'app/router/router';
import { TeamGoods } from '../lines/parts/TeamGoods';
import { useOrderPicker } from '../lines/parts/useOrderPicker';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

export default function OrderGoods({
  tenant,
  params,
}: {
  tenant: Tenant;
  params: TenantParams['orderGoods'];
}) {
  // The key is read at the press, not while rendering, so it is that of the screen then current.
  const search = () =>
    router.push(tenant.routes.orderGoodsSearch, { ...params, screenKey: router.current()?.key });
  return <TeamGoods tenant={tenant} picker={useOrderPicker(tenant, params)} onSearch={search} />;
}
