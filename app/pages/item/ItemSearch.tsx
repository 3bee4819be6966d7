import { useCallback } from 'react';
import { SearchList } from '../../components/SearchList';
import { withLoading } from '../../components/withLoading';
import { item } from '../../models/item';
import { dispatch } from '../../models/model';
import type { GoodsRow } from '../../services/orderTypes';
import type { ItemSearchParams } from './routes';
import { keyOfGoods, leavePicker, usePicker } from './usePicker';
import { useStoreGoods } from './useStoreGoods';

function ItemSearch({ params: { getItem, getRow, screenKey } }: { params: ItemSearchParams }) {
  const store = useStoreGoods();
  const takeRow = useCallback(
    (row: GoodsRow) => {
      getRow?.(row);
      leavePicker(screenKey);
    },
    [getRow, screenKey],
  );
  const { renderRow, foot } = usePicker({
    look: { showStock: true, showPrice: !getRow, largeSize: true },
    editor: store.editor,
    onRow: getRow && takeRow,
    onDone: (lines) => {
      getItem?.(lines);
      leavePicker(screenKey);
    },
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
