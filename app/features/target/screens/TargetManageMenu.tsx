/*
 * Offers the monthly target lists as a menu, its entries chosen by the role in the route's params.
 */
import { MenuPage } from 'app/components/page/MenuPage';
import { hasStoreKey } from 'app/features/home/currentStore';
import type { TargetRoutes } from '../routes';

const own = { text: '个人月目标看版', to: 'PersonalMonthTargetList' } as const;
const store = { text: '门店月目标看版', to: 'StoreMonthTargetList' } as const;

/** Whose targets are to be looked at. */
export default function TargetManageMenu({ params }: { params: TargetRoutes['TargetManageMenu'] }) {
  const role = params?.role;
  // Without params, or with another role such as 'clerk', only the person's own list is offered.
  const entries = role === 'shopower' ? [own, store] : role === 'admin' ? [store] : [own];
  const refusal = !hasStoreKey('store_target') && '您没有查看目标的权限';
  return <MenuPage title="目标看版" refusal={refusal} entries={entries} plain />;
}
