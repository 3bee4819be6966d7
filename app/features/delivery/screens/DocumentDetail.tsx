/*
 * Draws the page of one shipment or return, whichever `kind` describes. The key is taken from the
 * route's params, the kind loads the row, and the kind's functions then turn that row into header
 * rows, order rows, receiver and goods. Parts that a kind lacks are left out: returns have no
 * receiver card, and shipments have no total price.
 */
import { Divider } from 'app/components/Divider';
import { DetailPage } from 'app/components/page/DetailPage';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { SectionCard } from 'app/components/record/SectionCard';
import { Tag } from 'app/components/record/Tag';
import { useRecord } from 'app/components/record/useRecord';
import { GoodsLine } from 'app/features/goods/parts/GoodsLine';
import { stampOf } from 'app/features/order/rights';
import { ReceiverCard } from 'app/features/order/sections/CustomerInfoCard';
import { Fragment } from 'react';
import type { GoodsReturn, Shipment } from '../deliveryService';
import type { DocumentKind } from '../documentKind';

/** A shipment or a return: how it stands, the order that it belongs to, and its goods. */
export default function DocumentDetail<Row extends Shipment | GoodsReturn, Query extends object>({
  kind,
  params,
}: {
  kind: DocumentKind<Row, Query>;
  params: { [key: string]: string | number };
}) {
  // Ids may arrive as numbers, so 12 is loaded as '12'. A param that is absent becomes an empty
  // string, and the load still runs.
  const record = useRecord(() => kind.load(String(params[kind.key] ?? '')));
  return (
    <DetailPage title={`${kind.name}详情`} record={record}>
      {(row) => {
        // `onPage` swaps the card's colours for the page's; the kind's `head` adds the label to
        // this text and colour.
        const { text, color } = kind.statuses.onPage(row.status);
        const order = kind.order(row);
        return (
          <>
            <RecordHeader
              stamp={stampOf(row, kind.statuses.cancelled)}
              rows={kind.head(row, { label: '', value: text, color })}
            />
            {order && <RecordHeader rows={order} />}
            {kind.receiver && <ReceiverCard {...kind.receiver(row)} />}
            <SectionCard label="商品信息" totalPrice={kind.feeOf?.(row)}>
              {kind.goods(row).map(({ isGift, ...goods }, place) => (
                <Fragment key={place}>
                  {place > 0 && <Divider />}
                  <GoodsLine {...goods} extra={isGift && <Tag color="red">赠品</Tag>} />
                </Fragment>
              ))}
            </SectionCard>
          </>
        );
      }}
    </DetailPage>
  );
}
