/*
 * Lets the user pick goods by category. On opening it empties the cart, fetches the categories and
 * chooses the first, which loads its goods into `categoryGoods` for the list to show. With
 * `getRow` a tap hands over one row and leaves; otherwise the finished lines go to `getItem`.
 */
import { useCallback, useEffect, useState } from 'react';
import { EmptyPage } from '../../components/EmptyPage';
import { CategoryPicker } from '../../components/goods/CategoryPicker';
import { PagedList } from '../../components/PagedList';
import { withLoading } from '../../components/withLoading';
import { categoryGoods, item, shopCart } from '../../models/item';
import { dispatch } from '../../models/model';
import { router } from '../../router/router';
import type { Category } from '../../services/itemService';
import type { GoodsRow } from '../../services/orderTypes';
import type { ItemCategoryParams } from './routes';
import { keyOfGoods, leavePicker, usePicker } from './usePicker';
import { useStoreGoods } from './useStoreGoods';

const NOTHING = '类目下没有商品信息';

function ItemCategory({ params }: { params: ItemCategoryParams }) {
  const { getItem, getRow, fromOpportunity } = params;
  const store = useStoreGoods();
  // Undefined until the categories arrive, and also after a failed fetch, so the empty page
  // appears only when the answer is truly an empty list.
  const [categories, setCategories] = useState<readonly Category[]>();
  const [chosen, setChosen] = useState<number>();

  // Starts the load before the choice is stored. The list has the category as its key, so each
  // choice mounts a fresh one.
  const choose = (categoryId: number) => {
    dispatch(categoryGoods.load({ ...store.category, categoryId }));
    setChosen(categoryId);
  };
  // Runs once per opening, so lines from an earlier pick don't carry over.
  useEffect(() => {
    dispatch(shopCart.fill([]));
    dispatch(item.getItemCategoryByOp(store.category.ids)).then(
      (found) => {
        setCategories(found);
        if (found[0]) choose(found[0].id);
      },
      () => {},
    );
  }, []);

  // Keeps its identity while `getRow` stays the same.
  const takeRow = useCallback(
    (row: GoodsRow) => {
      getRow?.(row);
      leavePicker();
    },
    [getRow],
  );
  const { renderRow, foot } = usePicker({
    look: { showStock: store.showStock, showPrice: !getRow },
    editor: { ...store.editor, fromOpportunity },
    onRow: getRow && takeRow,
    onDone: (lines) => {
      getItem?.(lines);
      leavePicker();
    },
  });

  return (
    <CategoryPicker
      categories={categories ?? []}
      chosen={chosen}
      onChoose={choose}
      onSearch={() => router.push('ItemSearch', { getItem, getRow, screenKey: router.current()?.key })}
      foot={foot}
    >
      {categories?.length === 0 && <EmptyPage text={NOTHING} />}
      {chosen !== undefined && (
        <PagedList
          key={chosen}
          model={categoryGoods}
          renderItem={renderRow}
          keyOf={keyOfGoods}
          gap={0}
          emptyText={NOTHING}
          endText="没有更多了"
        />
      )}
    </CategoryPicker>
  );
}

export default withLoading(ItemCategory);
