import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useOrder } from '../orderDetail';
import { orderLog } from '../orderLog';
import type { OrderSource } from '../orderSource';
import type { OrderLogEntry, RetailOrder } from '../orderTypes';
import { editingOf } from '../rights';
import { AfterMarketSection } from '../sections/AfterMarketSection';
import { AttachmentSection } from '../sections/AttachmentSection';
import { ChangeLogSection } from '../sections/ChangeLogSection';
import { CustomerInfoCard } from '../sections/CustomerInfoCard';
import { DeliverSection } from '../sections/DeliverSection';
import { GiftItemsSection } from '../sections/GiftItemsSection';
import { OrderHeader } from '../sections/OrderHeader';
import { OrderItemsSection } from '../sections/OrderItemsSection';
import { PaymentSection } from '../sections/PaymentSection';
import { RemarkSection } from '../sections/RemarkSection';
import { InstallRequest, type InstallTerms } from './InstallRequest';

interface OrderDetailPageProps {
  orderId: number | string;
  source: OrderSource;
  lines: LineLook;
  installOf: (order: RetailOrder) => InstallTerms;
  /** The page's foot; `reload` shows what became of the order. */
  renderFoot: (order: RetailOrder, reload: () => void) => ReactNode;
}

/** An order with all that belongs to it. */
export function OrderDetailPage({ orderId, source, lines, installOf, renderFoot }: OrderDetailPageProps) {
  const { model, routes, rights } = source;
  const order = useOrder(model, orderId);
  const [logList, setLogList] = useState<readonly OrderLogEntry[]>([]);

  const reload = async () => {
    const { id, changeLog } = await dispatch(model.getOrderDetail(orderId));
    if (changeLog) setLogList(await dispatch(orderLog.getLogList(id)));
  };

  const edit = (held: RetailOrder) => {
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
    </View>
  );
}

/** A slow reply doesn't keep the user from the page. */
const LONGEST_WAIT_MS = 3000;

async function openWorkOrders({ model, routes }: OrderSource, { orderSerial }: RetailOrder) {
  const { key } = router.current() ?? {};
  Toast.loading();
  const timer = setTimeout(Toast.hide, LONGEST_WAIT_MS);
  const list = await dispatch(model.getAfterSaleOrderList(orderSerial)).finally(() => {
    clearTimeout(timer);
    Toast.hide();
  });
  if (!list.length) Toast.info('该订单还没有报装工单生成');
  else if (router.current()?.key === key) router.push(routes.workOrders);
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
});
