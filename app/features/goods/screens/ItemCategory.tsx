/*
 * Lets the user pick goods by category and hands the chosen lines to the caller's getItem. The
 * store's data supplies the category ids, the base of each goods query and the editor settings;
 * useStorePicker turns these into the rows and the foot that CategoryPicker shows.
 */
import { handBack } from 'app/components/page/handBack';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { categoryGoods, item } from '../item';
import { CategoryPicker } from '../parts/CategoryPicker';
import { useStoreGoods } from '../parts/useStoreGoods';
import { useStorePicker } from '../parts/useStorePicker';
import type { ItemCategoryParams } from '../routes';

export default function ItemCategory({ params }: { params: ItemCategoryParams }) {
  const { getItem, getRow, fromOpportunity } = params;
  const store = useStoreGoods(params.store);

  // A caller that passes getRow takes single rows through onRow, and prices are then hidden.
  const { renderItem, foot } = useStorePicker({
    look: { showStock: store.showStock, showPrice: !getRow },
    editor: { ...store.editor, fromOpportunity },
    onRow: getRow,
    onDone: (lines) => handBack(getItem, lines),
  });

  // The search screen receives the whole of params, so it answers to the same getItem and getRow.
  // With no category given, queryOf sends categoryId 0.
  return (
    <CategoryPicker
      loadCategories={() => dispatch(item.getItemCategoryByOp(store.category.ids))}
      goods={categoryGoods}
      queryOf={(categoryId = 0) => ({ ...store.category, categoryId })}
      renderItem={renderItem}
      onSearch={() => router.push('ItemSearch', { ...params, screenKey: router.current()?.key })}
      foot={foot}
    />
  );
}
