/*
 * Compares an order before and after a logged change. `ComparePage` triggers the load and calls
 * its child function with `isDiff` for the side to draw; the log itself arrives through the
 * `orderLog` model. The header gets one side's order, whereas the sections get the whole log and
 * choose by the flag.
 */
import { AfterMarketSection } from '../../components/order/AfterMarketSection';
import { AttachmentSection } from '../../components/order/AttachmentSection';
import { CustomerInfoCard } from '../../components/order/CustomerInfoCard';
import { DeliverSection } from '../../components/order/DeliverSection';
import { GiftItemsSection } from '../../components/order/GiftItemsSection';
import { OrderHeader } from '../../components/order/OrderHeader';
import { OrderItemsSection } from '../../components/order/OrderItemsSection';
import { PaymentSection } from '../../components/order/PaymentSection';
import { RemarkSection } from '../../components/order/RemarkSection';
import { linesOfStore } from '../../components/order/storeTerms';
import { ComparePage } from '../../components/page/ComparePage';
import { withLoading } from '../../components/page/withLoading';
import { dispatch, useModel } from '../../models/model';
import { orderLog } from '../../models/orderLog';
import { storeDetail } from '../../models/storeDetail';
import type { OrderRoutes } from './routes';

/** An order before and after one of its changes. */
export default withLoading(function OrderLog({ params: { logId } }: { params: OrderRoutes['OrderLog'] }) {
  // The model may still hold a log opened earlier: with 7 held and 8 requested this gives
  // undefined, not the wrong order. The comparison is strict, so the string "7" does not match the
  // number 7.
  const log = useModel(orderLog, (held) => (held.logId === logId ? held.log : undefined));
  const { isKAStore } = linesOfStore(useModel(storeDetail, ({ detail }) => detail));

  return (
    <ComparePage
      title="改单详情"
      sides={['改单前', '改单后']}
      load={() => dispatch(orderLog.getOrderLog(logId))}
    >
      {(isDiff) => {
        // Covers both a log that has not arrived and one whose changed order has no id.
        if (!log?.to.id) return null;
        // `isDiff` comes last, so it wins over a field of that name in the log.
        const record = { ...log, isDiff };
        return (
          <>
            <OrderHeader order={isDiff ? log.to : log.from} />
            <CustomerInfoCard {...record} />
            <OrderItemsSection {...record} isKAStore={isKAStore} />
            <GiftItemsSection {...record} isKAStore={isKAStore} />
            <AfterMarketSection {...record} isKAStore={isKAStore} />
            <PaymentSection {...record} />
            <DeliverSection {...record} />
            <AttachmentSection {...record} />
            <RemarkSection {...record} />
          </>
        );
      }}
    </ComparePage>
  );
});
