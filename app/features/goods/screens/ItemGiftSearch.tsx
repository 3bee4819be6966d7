/*
 * Searches the gifts by keyword, with the same picker hook as the gift list. The page fields are
 * spread after the picker's query and so win over fields of the same name; the typed text goes out
 * as keyword.
 */
import { SearchList } from 'app/components/lists/SearchList';
import { dispatch } from 'app/state/model';
import { item, keyOfGoods } from '../item';
import { useGiftPicker } from '../parts/useGiftPicker';
import type { GoodsRoutes } from '../routes';

export default function ItemGiftSearch({ params }: { params: GoodsRoutes['ItemGiftSearch'] }) {
  const { renderItem, foot, query } = useGiftPicker(params);
  return (
    <>
      <SearchList
        search={({ text, ...page }) => dispatch(item.getGiftSearchList({ ...query, ...page, keyword: text }))}
        renderRow={renderItem}
        keyOf={keyOfGoods}
        gap={0}
      />
      {foot}
    </>
  );
}
