/*
 * Offers the forms for a month's targets. The right to create personal targets guards the whole
 * page; the store's entry is added only when the role passed in is 'shopower'.
 */
import { MenuPage } from 'app/components/page/MenuPage';
import { hasStoreKey } from 'app/features/home/currentStore';
import type { TargetRoutes } from '../routes';

/** Whose targets are to be set. */
export default function TargetCreateMenu({ params }: { params: TargetRoutes['TargetCreateMenu'] }) {
  return (
    <MenuPage
      title="新建目标"
      refusal={!hasStoreKey('personal_target_create') && '您没有设置目标的权限'}
      entries={[
        { text: '设置个人月目标', to: 'PersonalMonthTargetCreate' },
        ...(params?.role === 'shopower'
          ? [{ text: '设置门店月目标', to: 'StoreMonthTargetCreate' } as const]
          : []),
      ]}
    />
  );
}
