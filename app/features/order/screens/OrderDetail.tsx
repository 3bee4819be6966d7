/*
 * Shows a store order on the shared detail page and offers cancelling and booking a time, as far
 * as the rights passed to the foot allow.
 */
import { FootBar } from 'app/components/page/DetailPage';
import { dispatch } from 'app/state/model';
import { storeOrders } from '../orderKind';
import { CancelOrderButton } from '../parts/CancelOrderButton';
import { OrderDetailPage } from '../parts/OrderDetailPage';
import type { OrderRoutes } from '../routes';
import { BookTimeButton } from '../store/BookTimeButton';
import { installOfStore } from '../store/storeTerms';

/** A sales order of the store. */
export default function OrderDetail({ params: { orderId } }: { params: OrderRoutes['OrderDetail'] }) {
  // Install terms stay undefined until a store is there. The foot bar appears if at least one of
  // the two rights holds; with neither, no empty bar is drawn.
  return (
    <OrderDetailPage
      orderId={orderId}
      kind={storeOrders}
      installOf={(_order, store) => store && installOfStore(store)}
      foot={(order, { cancel, bookTime }, act) =>
        (cancel || bookTime) && (
          <FootBar>
            {cancel && (
              <CancelOrderButton
                onCancel={() =>
                  act({
                    // Wrapped in a function, so nothing is dispatched until act calls it.
                    send: () => dispatch(storeOrders.model.cancelOrder(order.id)),
                    done: '订单已取消',
                  })
                }
              />
            )}
            {bookTime && <BookTimeButton order={order} act={act} />}
          </FootBar>
        )
      }
    />
  );
}
