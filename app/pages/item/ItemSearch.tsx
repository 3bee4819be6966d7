/*
 * Searches the store's goods by keyword and picks from the results. It doesn't empty the cart,
 * unlike the category page.
 */
import { SearchList } from '../../components/lists/SearchList';
import { withLoading } from '../../components/page/withLoading';
import { item } from '../../models/item';
import { dispatch } from '../../models/model';
import type { ItemSearchParams } from './routes';
import { keyOfGoods, usePicker } from './usePicker';
import { useStoreGoods } from './useStoreGoods';

function ItemSearch({ params: { getItem, getRow, screenKey } }: { params: ItemSearchParams }) {
  const store = useStoreGoods();
  const { renderRow, foot } = usePicker({
    look: { showStock: true, showPrice: !getRow, largeSize: true },
    editor: store.editor,
    onRow: getRow,
    // Only hands the lines over. This page doesn't call `leavePicker` itself, but gives
    // `screenKey` to `usePicker`.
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

export default withLoading(ItemSearch);
