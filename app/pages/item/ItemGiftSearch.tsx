/*
 * Searches the gifts by keyword, with the same picker as the gift list. Each request joins the
 * store's gift query, the page values from `SearchList` and the typed text as `keyword`; page
 * values override equal names in the query.
 */
import { SearchList } from '../../components/lists/SearchList';
import { withLoading } from '../../components/page/withLoading';
import { item } from '../../models/item';
import { dispatch } from '../../models/model';
import type { ItemRoutes } from './routes';
import { useGiftPicker } from './useGiftPicker';
import { keyOfGoods } from './usePicker';

function ItemGiftSearch({ params }: { params: ItemRoutes['ItemGiftSearch'] }) {
  const { renderRow, foot, query } = useGiftPicker(params);
  return (
    <>
      <SearchList
        search={({ text, ...page }) => dispatch(item.getGiftSearchList({ ...query, ...page, keyword: text }))}
        renderRow={renderRow}
        keyOf={keyOfGoods}
        gap={0}
      />
      {foot}
    </>
  );
}

export default withLoading(ItemGiftSearch);
