/*
 * Shows one sales order through the shared detail page and adds the store's own foot of actions.
 * The page passes the order and a `reload` callback to the foot; cancelling and saving a booked
 * time both end in that `reload`, so the page can fetch what they changed.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { AuthView } from '../../components/AuthView';
import { BookTimeButton } from '../../components/order/BookTimeButton';
import { CancelOrderButton } from '../../components/order/CancelOrderButton';
import { OrderDetailPage } from '../../components/order/OrderDetailPage';
import { storeOrders } from '../../components/order/orderSource';
import { installOfStore, linesOfStore } from '../../components/order/storeTerms';
import { dispatch, useModel } from '../../models/model';
import { storeDetail } from '../../models/storeDetail';
import type { RetailOrder } from '../../services/orderTypes';
import type { OrderRoutes } from './routes';

/**
 * `rights` is later called without its object, so it must not depend on `this`.
 */
const { model, rights } = storeOrders;

async function cancel({ id }: RetailOrder, reload: () => void) {
  // A rejected cancellation ends the function here, so neither the success toast nor the reload
  // follows.
  await dispatch(model.cancelOrder(id));
  Toast.info('订单已取消');
  reload();
}

/** A sales order of the store. */
export default function OrderDetail({ params: { orderId } }: { params: OrderRoutes['OrderDetail'] }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
  // The `key` remounts the page for another order id, so no state of the previous order carries
  // over. In the foot, `order_edit` guards both buttons, and cancelling also needs the right that
  // `rights` derives from the order itself.
  return (
    <OrderDetailPage
      key={orderId}
      orderId={orderId}
      source={storeOrders}
      lines={linesOfStore(store)}
      installOf={() => installOfStore(store)}
      renderFoot={(order, reload) => (
        <AuthView authKey="order_edit">
          <View style={styles.foot}>
            {rights(order).cancel && <CancelOrderButton onCancel={() => cancel(order, reload)} />}
            <BookTimeButton model={model} order={order} onSaved={reload} />
          </View>
        </AuthView>
      )}
    />
  );
}

const styles = createStyles({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
});
