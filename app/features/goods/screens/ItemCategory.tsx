import { PagedList } from 'app/components/lists/PagedList';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadFailed } from 'app/components/page/LoadFailed';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useEffect, useState } from 'react';
import { categoryGoods, item, shopCart } from '../item';
import type { Category } from '../itemService';
import { CategoryPicker } from '../parts/CategoryPicker';
import { useStoreGoods } from '../parts/useStoreGoods';
import { keyOfGoods, useStorePicker } from '../parts/useStorePicker';
import type { ItemCategoryParams } from '../routes';

const NOTHING = '类目下没有商品信息';

export default function ItemCategory({ params }: { params: ItemCategoryParams }) {
  const { getItem, getRow, fromOpportunity } = params;
  const store = useStoreGoods();
  const [categories, setCategories] = useState<readonly Category[]>();
  const [failed, setFailed] = useState(false);
  const [chosen, setChosen] = useState<number>();

  const choose = (categoryId: number) => {
    dispatch(categoryGoods.load({ ...store.category, categoryId }));
    setChosen(categoryId);
  };
  const load = () => {
    setFailed(false);
    dispatch(item.getItemCategoryByOp(store.category.ids)).then(
      (found) => {
        setCategories(found);
        if (found[0]) choose(found[0].id);
      },
      () => setFailed(true),
    );
  };
  useEffect(() => {
    dispatch(shopCart.fill([]));
    load();
  }, []);

  const { renderItem, foot } = useStorePicker({
    look: { showStock: store.showStock, showPrice: !getRow },
    editor: { ...store.editor, fromOpportunity },
    onRow: getRow,
    onDone: (lines) => getItem?.(lines),
  });

  return (
    <CategoryPicker
      categories={categories ?? []}
      chosen={chosen}
      onChoose={choose}
      onSearch={() => router.push('ItemSearch', { getItem, getRow, screenKey: router.current()?.key })}
      foot={foot}
    >
      <LoadingMark visible={!categories && !failed} />
      {failed && <LoadFailed onRetry={load} />}
      {categories?.length === 0 && <EmptyPage text={NOTHING} />}
      {chosen !== undefined && (
        <PagedList
          key={chosen}
          model={categoryGoods}
          renderItem={renderItem}
          keyOf={keyOfGoods}
          gap={0}
          emptyText={NOTHING}
          endText="没有更多了"
        />
      )}
    </CategoryPicker>
  );
}
