/*
 * Shows the goods of the picker's product groups, adding the chosen category to its query. For a
 * tenant with `forCustomers` no loader for categories is passed on.
 */
import { CategoryPicker } from 'app/features/goods/parts/CategoryPicker';
import { dispatch } from 'app/state/model';
import type { Tenant } from '../../tenant';
import { dealerGoods, purchaseItem } from '../purchaseItem';
import type { usePlanPicker } from './usePlanPicker';

interface TeamGoodsProps {
  tenant: Tenant;
  /**
   * TeamGoodsSearch takes the same object, so a change to what `usePlanPicker` returns concerns
   * both.
   */
  picker: ReturnType<typeof usePlanPicker>;
  onSearch: () => void;
}

/** The goods of some product groups; the smart kitchen has too few of them for categories. */
export const TeamGoods = ({ tenant, picker: { query, renderItem, foot }, onSearch }: TeamGoodsProps) => (
  <CategoryPicker
    loadCategories={
      tenant.forCustomers
        ? undefined
        : () => dispatch(purchaseItem.getCategoriesByTeamIds(query.productGroups))
    }
    goods={dealerGoods}
    queryOf={(categoryId) => ({ ...query, categoryId })}
    renderItem={renderItem}
    onSearch={onSearch}
    foot={foot}
  />
);
