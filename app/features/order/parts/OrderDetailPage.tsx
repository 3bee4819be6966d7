import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import type { Act } from 'app/components/page/useAct';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { useRecord } from 'app/components/record/useRecord';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Toast } from 'framework/ui-kit/Toast';
import type { ReactNode } from 'react';
import { InstallRequest, type InstallTerms } from '../installs/InstallRequest';
import type { OrderKind } from '../orderKind';
import { orderLog } from '../orderLog';
import type { OrderLogEntry, PlacedOrder } from '../orderTypes';
import type { OrderRights } from '../rights';
import { AfterMarketSection } from '../sections/AfterMarketSection';
import { AttachmentSection } from '../sections/AttachmentSection';
import { ChangeLogSection } from '../sections/ChangeLogSection';
import { CustomerInfoCard } from '../sections/CustomerInfoCard';
import { DeliverSection } from '../sections/DeliverSection';
import { GiftItemsSection } from '../sections/GiftItemsSection';
import { OrderHeader } from '../sections/OrderHeader';
import { OrderItemsSection } from '../sections/OrderItemsSection';
import { PaymentSection } from '../sections/PaymentSection';

interface OrderDetailPageProps {
  orderId: number | string;
  kind: OrderKind;
  lines: LineLook;
  installOf?: (order: PlacedOrder) => InstallTerms;
  foot: (order: PlacedOrder, rights: OrderRights, act: Act) => ReactNode;
}

/** An order with all that belongs to it. */
export function OrderDetailPage({ orderId, kind, lines, installOf, foot }: OrderDetailPageProps) {
  const { model, installs, routes, rights, paramsOf, isWholesale } = kind;
  const isDealer = !kind.create;
  const page = useRecord(async () => {
    const order = await dispatch(model.getOrderDetail(orderId));
    const log: OrderLogEntry[] =
      order.changeLog && !isWholesale ? await dispatch(orderLog.getLogList(order.id)) : [];
    return { order, log };
  });

  return (
    <DetailPage
      title={kind.title}
      record={page}
      headerRight={({ order }) => {
        const { editing } = rights(order);
        if (!editing) return null;
        const edit = () => router.replace(routes[editing], paramsOf(orderId));
        return <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={edit} />;
      }}
      foot={({ order }, act) => foot(order, rights(order), act)}
    >
      {({ order, log }) => (
        <>
          <OrderHeader order={order} showStatus isDealer={isDealer} />
          <CustomerInfoCard from={order} />
          <OrderItemsSection
            {...lines}
            from={order}
            onWorkOrdersPress={installs && (() => openWorkOrders(kind, order))}
            renderAction={
              installs &&
              ((line) => (
                <InstallRequest
                  {...installOf?.(order)}
                  model={installs}
                  order={order}
                  line={line}
                  page={page}
                />
              ))
            }
          />
          {(!!order.gift?.length || isDealer) && <GiftItemsSection {...lines} from={order} />}
          <PaymentSection from={order} />
          <DeliverSection from={order} />
          <AfterMarketSection from={order} isKAStore={lines.isKAStore} isDealer={isDealer} />
          <AttachmentSection from={order} />
          <RemarkSection remark={order.remark} />
          {log.length > 0 && <ChangeLogSection logList={log} />}
        </>
      )}
    </DetailPage>
  );
}

/** A slow reply doesn't keep the user from the page. */
const LONGEST_WAIT_MS = 3000;

async function openWorkOrders({ installs, routes }: OrderKind, { orderSerial }: PlacedOrder) {
  const { workOrders: list } = routes;
  if (!installs || !list) return;
  const { key } = router.current() ?? {};
  Toast.loading();
  const timer = setTimeout(Toast.hide, LONGEST_WAIT_MS);
  const workOrders = await dispatch(installs.getAfterSaleOrderList(orderSerial)).finally(() => {
    clearTimeout(timer);
    Toast.hide();
  });
  if (!workOrders.length) Toast.info('该订单还没有报装工单生成');
  else if (router.current()?.key === key) router.push(list, { orderSerial, workOrders });
}
