/*
 * Searches the store's goods by keyword and lets the user pick from what is found. It hands lines
 * back through getItem just as the category screen does, and that screen opens it with its own
 * params plus a screenKey.
 */
import { SearchList } from 'app/components/lists/SearchList';
import { handBack } from 'app/components/page/handBack';
import { dispatch } from 'app/state/model';
import { item, keyOfGoods } from '../item';
import { useStoreGoods } from '../parts/useStoreGoods';
import { useStorePicker } from '../parts/useStorePicker';
import type { ItemSearchParams } from '../routes';

export default function ItemSearch({ params }: { params: ItemSearchParams }) {
  const { getItem, getRow, fromOpportunity, screenKey } = params;
  const store = useStoreGoods(params.store);
  // Stock is shown here whatever store.showStock says, unlike on the category screen. The
  // screenKey goes on to the picker, which the category screen calls without one.
  const { renderItem, foot } = useStorePicker({
    look: { showStock: true, showPrice: !getRow, largeSize: true },
    editor: { ...store.editor, fromOpportunity },
    onRow: getRow,
    onDone: (lines) => handBack(getItem, lines),
    screenKey,
  });

  return (
    <>
      <SearchList
        search={({ text, ...page }) => dispatch(item.getItemList({ ...store.goods, ...page, keyword: text }))}
        renderRow={renderItem}
        keyOf={keyOfGoods}
        gap={0}
      />
      {foot}
    </>
  );
}
