/*
 * Loads an order into the model of the given source and draws its sections from there, with a foot
 * that the caller supplies. The source also decides which screens follow and whether the edit icon
 * appears. `reload` serves both the first load and the foot, so what an action changed shows up
 * through the same model. The change log is kept apart, in the page's own state.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useLoading } from '../../models/loading';
import { dispatch } from '../../models/model';
import { useOrder } from '../../models/orderDetail';
import { orderLog } from '../../models/orderLog';
import { router } from '../../router/router';
import type { OrderLogEntry, RetailOrder } from '../../services/orderTypes';
import { HeaderIcon } from '../page/HeaderIcon';
import { LoadingMark } from '../page/LoadingMark';
import { PageNavBar } from '../page/PageNavBar';
import { RecordBody } from '../page/RecordBody';
import { AfterMarketSection } from './AfterMarketSection';
import { AttachmentSection } from './AttachmentSection';
import { ChangeLogSection } from './ChangeLogSection';
import { CustomerInfoCard } from './CustomerInfoCard';
import { DeliverSection } from './DeliverSection';
import { GiftItemsSection } from './GiftItemsSection';
import { InstallRequest, type InstallTerms } from './InstallRequest';
import { OrderHeader } from './OrderHeader';
import type { LineLook } from './OrderItem';
import { OrderItemsSection } from './OrderItemsSection';
import type { OrderSource } from './orderSource';
import { PaymentSection } from './PaymentSection';
import { RemarkSection } from './RemarkSection';
import { editingOf } from './rights';

interface OrderDetailPageProps {
  orderId: number | string;
  source: OrderSource;
  lines: LineLook;
  /**
   * Called while rendering, for each line that draws its action, so it has to be cheap and free of
   * side effects.
   */
  installOf: (order: RetailOrder) => InstallTerms;
  /** The page's foot; `reload` shows what became of the order. */
  renderFoot: (order: RetailOrder, reload: () => void) => ReactNode;
}

/** An order with all that belongs to it. */
export function OrderDetailPage({ orderId, source, lines, installOf, renderFoot }: OrderDetailPageProps) {
  const { model, routes, rights } = source;
  // Until the model has the order, the page shows neither edit icon, sections nor foot.
  const order = useOrder(model, orderId);
  const [logList, setLogList] = useState<readonly OrderLogEntry[]>([]);
  // The key is built from the model's namespace and the action's name; if either is renamed, it
  // has to follow.
  const loading = useLoading(`${model.namespace}/getOrderDetail`);

  // The two requests run in turn because the detail's reply says whether there is a log and under
  // which id. If the first fails, the log isn't asked for.
  const reload = async () => {
    const { id, changeLog } = await dispatch(model.getOrderDetail(orderId));
    // Without a change log the second request is saved and `logList` stays as it was.
    if (changeLog) setLogList(await dispatch(orderLog.getLogList(id)));
  };

  const edit = (held: RetailOrder) => {
    // `editingOf` picks the key of a route. When it gives none, the press does nothing.
    const way = editingOf(held);
    if (way) router.replace(routes[way], { orderId });
  };

  return (
    <View style={styles.page}>
      <PageNavBar
        rightContent={
          order &&
          rights(order).edit && (
            <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={() => edit(order)} />
          )
        }
      >
        订单详情
      </PageNavBar>
      <RecordBody load={reload}>
        {order && (
          <>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
              <OrderHeader order={order} showStatus />
              <CustomerInfoCard from={order} />
              <OrderItemsSection
                {...lines}
                from={order}
                onWorkOrdersPress={() => openWorkOrders(source, order)}
                renderAction={(line) => (
                  <InstallRequest {...installOf(order)} model={model} order={order} line={line} />
                )}
              />
              {!!order.gift?.length && <GiftItemsSection {...lines} from={order} />}
              <PaymentSection from={order} />
              <DeliverSection from={order} />
              <AfterMarketSection from={order} isKAStore={lines.isKAStore} />
              <AttachmentSection from={order} />
              <RemarkSection from={order} />
              {logList.length > 0 && <ChangeLogSection logList={logList} />}
            </ScrollView>
            {renderFoot(order, reload)}
          </>
        )}
      </RecordBody>
      <LoadingMark visible={loading} />
    </View>
  );
}

/** A slow reply doesn't keep the user from the page. */
const LONGEST_WAIT_MS = 3000;

async function openWorkOrders({ model, routes }: OrderSource, { orderSerial }: RetailOrder) {
  // Remembers the screen on which the request began, to compare once the reply is there.
  const { key } = router.current() ?? {};
  Toast.loading();
  // This hides only the toast; the request goes on. A reply after 5 seconds can still open the
  // list if the user has stayed here.
  const timer = setTimeout(Toast.hide, LONGEST_WAIT_MS);
  // Runs after a failure too, so the loading toast doesn't stay. Clearing the timer matters as
  // much: left running, it could hide the message shown below. After a failure the lines below are
  // skipped.
  const list = await dispatch(model.getAfterSaleOrderList(orderSerial)).finally(() => {
    clearTimeout(timer);
    Toast.hide();
  });
  // An empty list gives a message instead of an empty screen. The list isn't passed to the route,
  // as `WorkOrderListPage` reads its rows from the model.
  if (!list.length) Toast.info('该订单还没有报装工单生成');
  else if (router.current()?.key === key) router.push(routes.workOrders);
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
});
