/*
 * Shows what one change did to an order, section by section. The log entry is loaded by its id and
 * yields the order before and after; ComparePage passes both to the render function together with
 * a flag for comparing. That trio goes unchanged to most sections, which work out their own marks,
 * while the header and the remarks get values already read from it.
 */
import { ComparePage } from 'app/components/page/ComparePage';
import { LoadedPart } from 'app/components/record/LoadedPart';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { orderLog } from '../orderLog';
import type { OrderRoutes } from '../routes';
import { AfterMarketSection } from '../sections/AfterMarketSection';
import { AttachmentSection } from '../sections/AttachmentSection';
import { CustomerInfoCard } from '../sections/CustomerInfoCard';
import { readRecord } from '../sections/compare';
import { DeliverSection } from '../sections/DeliverSection';
import { GiftItemsSection } from '../sections/GiftItemsSection';
import { OrderHeader } from '../sections/OrderHeader';
import { OrderItemsSection } from '../sections/OrderItemsSection';
import { PaymentSection } from '../sections/PaymentSection';
import { useOrderStore } from '../useOrderStore';

/** An order before and after one of its changes. */
export default function OrderLog({ params: { logId } }: { params: OrderRoutes['OrderLog'] }) {
  const log = useRecord(() => dispatch(orderLog.getOrderLog(logId)));
  // Called on every render, as hooks must be, with undefined until the log has loaded. The store
  // is looked up from the order after the change.
  const store = useOrderStore(log.record?.to);
  const { isKAStore } = store.lines;
  return (
    <ComparePage title="改单详情" sides={['改单前', '改单后']} record={log}>
      {({ from, to }, isDiff) => {
        // Bundled once so the sections below compare the same two orders under the same flag.
        const record = { from, to, isDiff };
        // Needed here for the parts that take plain values: the header gets the shown order, and
        // the two remarks get a text with its own changed mark.
        const { shown, changed } = readRecord(record);
        return (
          <>
            <OrderHeader order={shown} />
            <LoadedPart label="门店信息" of={store} />
            <CustomerInfoCard {...record} />
            <OrderItemsSection {...record} isKAStore={isKAStore} />
            <GiftItemsSection {...record} isKAStore={isKAStore} />
            <RemarkSection label="商家赠品" remark={shown.dealerGift} changed={changed('dealerGift')} />
            <AfterMarketSection {...record} isKAStore={isKAStore} />
            <PaymentSection {...record} />
            <DeliverSection {...record} />
            <AttachmentSection {...record} />
            <RemarkSection remark={shown.remark} changed={changed('remark')} />
          </>
        );
      }}
    </ComparePage>
  );
}
