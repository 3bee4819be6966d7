/*
 * Shows one order with its sections, for each kind of order that a `kind` describes: its model,
 * routes, rights and texts steer the same page. The order is loaded first; the change log and the
 * store's data depend on it and are held apart, each with its own `LoadedPart`. Rights are worked
 * out from the order and the store's access, and decide on the edit icon and on what `foot` draws.
 * Pressing the work orders fetches them before their list is opened.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import type { Act } from 'app/components/page/useAct';
import { LoadedPart } from 'app/components/record/LoadedPart';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { useLoaded } from 'app/components/record/useLoaded';
import { useRecord } from 'app/components/record/useRecord';
import type { StoreDetailRecord } from 'app/features/home/storeService';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Toast } from 'framework/ui-kit/Toast';
import type { ReactNode } from 'react';
import { InstallRequest, type InstallTerms } from '../installs/InstallRequest';
import type { OrderKind } from '../orderKind';
import { orderLog } from '../orderLog';
import type { PlacedOrder } from '../orderTypes';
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
import { useOrderStore } from '../useOrderStore';

interface OrderDetailPageProps {
  orderId: number | string;
  kind: OrderKind;
  /** How installs are asked for; not at all without terms. A dealer's page doesn't know the store. */
  installOf?: (order: PlacedOrder, store?: StoreDetailRecord) => InstallTerms | undefined;
  /**
   * Draws the page's foot; it gets the rights ready made, so it needn't know the kind or the
   * store's access.
   */
  foot: (order: PlacedOrder, rights: OrderRights, act: Act) => ReactNode;
}

/** An order with all that belongs to it. */
export function OrderDetailPage({ orderId, kind, installOf, foot }: OrderDetailPageProps) {
  const { model, installs, routes, rights, paramsOf, isWholesale } = kind;
  // A kind that has no `create` is treated as a dealer's: no store is looked up and the gift
  // section shows even when it is empty.
  const isDealer = !kind.create;
  const page = useRecord(() => dispatch(model.getOrderDetail(orderId)));
  const { record: shown } = page;
  // The log is requested only for a loaded order that has `changeLog` set and isn't wholesale. The
  // others get an empty list, for which no section is drawn.
  const log = useLoaded(
    async () => (shown?.changeLog && !isWholesale ? dispatch(orderLog.getLogList(shown.id)) : []),
    [shown?.id],
    shown,
  );
  // The hook must run on every render, so a dealer's page passes undefined for the order instead
  // of leaving out the call.
  const store = useOrderStore(isDealer ? undefined : shown, kind.storeOf);
  // `isWholesale` stands last, so the kind decides it whatever the store's lines hold.
  const lines = { ...store.lines, isWholesale };

  return (
    <DetailPage
      title={kind.title}
      record={page}
      headerRight={(order) => {
        // Worked out from the order being drawn, with the same arguments as for the foot, so icon
        // and foot agree.
        const { editing } = rights(order, store.access);
        if (!editing) return null;
        // The right doubles as the route's key: 'full' and 'time' each lead to a form of their
        // own. `paramsOf` shapes the params, since some routes take an `orderId` and others an
        // `orderSerial`.
        const edit = () => router.replace(routes[editing], paramsOf(orderId));
        return <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={edit} />;
      }}
      foot={(order, act) => foot(order, rights(order, store.access), act)}
    >
      {(order) => {
        // Undefined without `installOf` or when it offers no terms; the lines then get no install
        // action, even if the kind has `installs`.
        const install = installOf?.(order, store.record);
        return (
          <>
            <OrderHeader order={order} showStatus isDealer={isDealer} isWholesale={isWholesale} />
            <LoadedPart label="门店信息" of={store} />
            <CustomerInfoCard from={order} />
            <OrderItemsSection
              {...lines}
              from={order}
              onWorkOrdersPress={installs && (() => openWorkOrders(kind, order))}
              renderAction={
                installs &&
                install &&
                ((line) => (
                  <InstallRequest {...install} model={installs} order={order} line={line} page={page} />
                ))
              }
            />
            {(order.gift.length > 0 || isDealer) && <GiftItemsSection {...lines} from={order} />}
            <RemarkSection label="商家赠品" remark={order.dealerGift} />
            <PaymentSection from={order} />
            <DeliverSection from={order} />
            <AfterMarketSection from={order} isKAStore={lines.isKAStore} isDealer={isDealer} />
            <AttachmentSection from={order} />
            <RemarkSection remark={order.remark} />
            <LoadedPart label="改单记录" of={log}>
              {(entries) => entries.length > 0 && <ChangeLogSection logList={entries} />}
            </LoadedPart>
          </>
        );
      }}
    </DetailPage>
  );
}

/** A slow reply doesn't keep the user from the page. */
const LONGEST_WAIT_MS = 3000;

/**
 * Fetches the order's work orders, then opens their list or says that there are none. A failed
 * request ends here after the clean-up: the rejection passes through `finally`, and neither toast
 * nor page follows.
 */
async function openWorkOrders({ installs, routes }: OrderKind, { orderSerial }: PlacedOrder) {
  const { workOrders: list } = routes;
  if (!installs || !list) return;
  // Remembers the page that was pressed. If another one is current when the reply comes, the list
  // isn't pushed over it.
  const { key } = router.current() ?? {};
  Toast.loading();
  // After this time only the loading toast goes; the request runs on and its reply is still used.
  const timer = setTimeout(Toast.hide, LONGEST_WAIT_MS);
  const workOrders = await dispatch(installs.getAfterSaleOrderList(orderSerial)).finally(() => {
    // Without this, a reply after one second would leave the timer to fire at three and hide the
    // message shown below.
    clearTimeout(timer);
    Toast.hide();
  });
  if (!workOrders.length) Toast.info('该订单还没有报装工单生成');
  else if (router.current()?.key === key) router.push(list, { orderSerial, workOrders });
}
