/*
 * Feeds the shared search list with the current store's orders. Each search passes the typed text
 * and the paging fields to the `orderList` model, and a tapped card goes through `openOrder`.
 */
import { SearchList } from '../../components/lists/SearchList';
import { OrderCard } from '../../components/order/OrderCard';
import { withLoading } from '../../components/page/withLoading';
import { dispatch } from '../../models/model';
import { orderList } from '../../models/orderList';
import { currentStoreId } from '../../models/storeDetail';
import type { RetailOrder } from '../../services/orderTypes';
import { openOrder } from './openOrder';

const renderOrder = (order: RetailOrder) => <OrderCard order={order} onPress={openOrder} />;

/** Finds the store's orders by customer, phone or order number. */
export default withLoading(function OrderSearch() {
  // The store id is read when a search runs, not when the screen renders, so each request uses the
  // store that is current then.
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
      keyOf={({ id }) => id}
    />
  );
});
