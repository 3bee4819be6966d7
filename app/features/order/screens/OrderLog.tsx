import { ComparePage } from 'app/components/page/ComparePage';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { useRecord } from 'app/components/record/useRecord';
import { linesOfStore } from 'app/features/goods/storeLines';
import { storeDetail } from 'app/features/home/storeDetail';
import { dispatch, useModel } from 'app/state/model';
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

/** An order before and after one of its changes. */
export default function OrderLog({ params: { logId } }: { params: OrderRoutes['OrderLog'] }) {
  const log = useRecord(() => dispatch(orderLog.getOrderLog(logId)));
  const { isKAStore } = linesOfStore(useModel(storeDetail, ({ detail }) => detail));
  return (
    <ComparePage title="改单详情" sides={['改单前', '改单后']} record={log}>
      {({ from, to }, isDiff) => {
        const record = { from, to, isDiff };
        const { shown, changed } = readRecord(record);
        return (
          <>
            <OrderHeader order={shown} />
            <CustomerInfoCard {...record} />
            <OrderItemsSection {...record} isKAStore={isKAStore} />
            <GiftItemsSection {...record} isKAStore={isKAStore} />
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
