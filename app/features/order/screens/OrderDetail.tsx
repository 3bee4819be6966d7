import { linesOfStore } from 'app/features/goods/storeLines';
import { AuthView } from 'app/features/home/AuthView';
import { storeDetail } from 'app/features/home/storeDetail';
import { dispatch, useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { storeOrders } from '../orderSource';
import type { RetailOrder } from '../orderTypes';
import { BookTimeButton } from '../parts/BookTimeButton';
import { CancelOrderButton } from '../parts/CancelOrderButton';
import { OrderDetailPage } from '../parts/OrderDetailPage';
import type { OrderRoutes } from '../routes';
import { installOfStore } from '../storeTerms';

const { model, rights } = storeOrders;

async function cancel({ id }: RetailOrder, reload: () => void) {
  await dispatch(model.cancelOrder(id));
  Toast.info('订单已取消');
  reload();
}

/** A sales order of the store. */
export default function OrderDetail({ params: { orderId } }: { params: OrderRoutes['OrderDetail'] }) {
  const store = useModel(storeDetail, ({ detail }) => detail);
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
