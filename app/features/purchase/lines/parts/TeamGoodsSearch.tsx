/*
 * Searches by keyword within the picker's query and draws the hits with the picker's own rows and
 * foot. The paging values from SearchList are spread after the query, so they win where names
 * clash.
 */
import { SearchList } from 'app/components/lists/SearchList';
import { dispatch } from 'app/state/model';
import { dealerGoods, purchaseItem } from '../purchaseItem';
import type { usePlanPicker } from './usePlanPicker';

/** Finds goods of some product groups. */
export const TeamGoodsSearch = ({
  picker: { query, renderItem, foot },
}: {
  picker: ReturnType<typeof usePlanPicker>;
}) => (
  <>
    <SearchList
      search={({ text, ...page }) =>
        dispatch(purchaseItem.getItemBySearchKeyword({ ...query, ...page, keyword: text }))
      }
      renderRow={renderItem}
      keyOf={dealerGoods.keyOf}
      gap={0}
    />
    {foot}
  </>
);
