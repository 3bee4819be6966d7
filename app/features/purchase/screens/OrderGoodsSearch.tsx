/*
 * Searches goods for an order. The picker is made by the same `useOrderPicker` as in OrderGoods,
 * here from params that include that screen's key.
 */
import { TeamGoodsSearch } from '../lines/parts/TeamGoodsSearch';
import { useOrderPicker } from '../lines/parts/useOrderPicker';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface OrderGoodsSearchProps {
  tenant: Tenant;
  params: TenantParams['orderGoodsSearch'];
}

export default function OrderGoodsSearch({ tenant, params }: OrderGoodsSearchProps) {
  return <TeamGoodsSearch picker={useOrderPicker(tenant, params)} />;
}
