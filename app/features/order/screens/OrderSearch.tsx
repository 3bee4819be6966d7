/*
 * Searches the current store's orders by a typed text and shows the hits as order cards. Paging
 * values from SearchList pass straight through to the request.
 */
import { SearchList } from 'app/components/lists/SearchList';
import { currentStoreId } from 'app/features/home/currentStore';
import { dispatch } from 'app/state/model';
import type { RetailOrder } from '../orderTypes';
import { OrderCard } from '../parts/OrderCard';
import { openOrder } from '../store/openOrder';
import { orderList } from '../store/orderList';

const renderOrder = (order: RetailOrder) => <OrderCard order={order} onPress={openOrder} />;

/** Finds the store's orders by customer, phone or order number. */
export default function OrderSearch() {
  // The store id is read at each search, not once on opening, and is written after the page values
  // so that they can't replace it.
  return (
    <SearchList
      search={({ text, ...page }) =>
        dispatch(
          orderList.searchOrder({
            ...page,
            queryCriteria: text,
            storeId: currentStoreId(),
          }),
        )
      }
      renderRow={renderOrder}
      keyOf={orderList.keyOf}
    />
  );
}
