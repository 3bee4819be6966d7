import { SearchList } from 'app/components/lists/SearchList';
import { dispatch } from 'app/state/model';
import { item } from '../item';
import { keyOfGoods, usePicker } from '../parts/usePicker';
import { useStoreGoods } from '../parts/useStoreGoods';
import type { ItemSearchParams } from '../routes';

export default function ItemSearch({ params: { getItem, getRow, screenKey } }: { params: ItemSearchParams }) {
  const store = useStoreGoods();
  const { renderRow, foot } = usePicker({
    look: { showStock: true, showPrice: !getRow, largeSize: true },
    editor: store.editor,
    onRow: getRow,
    onDone: (lines) => getItem?.(lines),
    screenKey,
  });

  return (
    <>
      <SearchList
        search={({ text, ...page }) => dispatch(item.getItemList({ ...store.goods, ...page, keyword: text }))}
        renderRow={renderRow}
        keyOf={keyOfGoods}
        gap={0}
      />
      {foot}
    </>
  );
}
