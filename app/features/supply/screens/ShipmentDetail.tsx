/*
 * Shows one shipment with its goods and links to its stock-in notes. Two reads start from the same
 * orderSerial: the shipment, on which the page depends, and the notes, which fill rows inside its
 * basic section. The notes may therefore come later or fail while the shipment stays readable. A
 * note's name is its number, and it opens StockDetail.
 */
import { Divider } from 'app/components/Divider';
import { yuan } from 'app/components/formatMoney';
import { DetailPage } from 'app/components/page/DetailPage';
import { statusColor } from 'app/components/record/codes';
import { Fact } from 'app/components/record/Fact';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { RecordSection } from 'app/components/record/RecordSection';
import { useRecord } from 'app/components/record/useRecord';
import { GoodsLine } from 'app/features/goods/parts/GoodsLine';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { theme } from 'framework/ui-kit/theme';
import { Fragment } from 'react';
import type { SupplyRoutes } from '../routes';
import { shipmentStatusTable, shipments } from '../shipments';

/** A shipment, its goods and the notes under which they were taken into stock. */
export default function ShipmentDetail({ params }: { params: SupplyRoutes['ShipmentDetail'] }) {
  // The goods are mapped below without a check, although shipmentItems is optional in
  // ShipmentRecord: this relies on getShipmentDetail passing the record through withLists.
  const record = useRecord(() => dispatch(shipments.getShipmentDetail(params.orderSerial)));
  // Kept apart from record, so that a failure here costs one row and not the page; that row then
  // calls notes.reload when pressed.
  const notes = useRecord(() => dispatch(shipments.getStockList(params.orderSerial)));
  // While the notes load, or when there are none, one row with the label and no number stands in
  // their place; after a failure it holds the retry text instead. Goods have no id of their own,
  // so their place is the key, and a divider precedes all but the first: three goods get two
  // dividers. A sapLine that is absent or empty shows as a dash, and an absent received quantity
  // as 0.
  return (
    <DetailPage title="采购发货单详情" record={record}>
      {(shipment) => (
        <>
          <RecordHeader
            rows={[
              {
                label: '单据状态:',
                value: shipment.statusName,
                color: statusColor(shipmentStatusTable, shipment.statusName),
              },
              {
                label: '是否关闭:',
                value: shipment.isClosed ? '是' : '否',
                color: shipment.isClosed ? theme.red : theme.green,
              },
            ]}
          />
          <RecordSection
            label="基本信息"
            rows={[
              { label: '发货单号：', value: shipment.orderSerial },
              { label: '经  销  商：', value: shipment.purchaserName },
              { label: '发货时间：', value: momentOf(shipment.createdAt) },
              { label: '总  金  额：', value: yuan(shipment.fee), color: theme.brown },
            ]}
          >
            {!notes.record?.length && (
              <Fact label="入库单号：" onPress={notes.failed ? notes.reload : undefined}>
                {notes.failed ? '加载失败，点击重试' : ''}
              </Fact>
            )}
            {notes.record?.map(({ name }) => (
              <Fact
                key={name}
                label="入库单号："
                color={theme.blue}
                onPress={() => router.push('StockDetail', { stockNo: name })}
              >
                {name}
              </Fact>
            ))}
          </RecordSection>
          <RecordSection label="商品信息">
            {shipment.shipmentItems.map((item, place) => (
              <Fragment key={place}>
                {place > 0 && <Divider />}
                <GoodsLine
                  name={item.itemName}
                  image={item.image}
                  price={yuan(item.price)}
                  facts={[
                    { label: '商品型号：', value: item.itemModel, wide: true },
                    { label: '商品编码：', value: item.itemCode, wide: true },
                    { label: 'SAP行号:', value: item.sapLine || '-', wide: true },
                    { label: '发货数量:', value: item.quantity },
                    { label: '已收数量:', value: item.stockOutedQuantity ?? 0 },
                  ]}
                />
              </Fragment>
            ))}
          </RecordSection>
        </>
      )}
    </DetailPage>
  );
}
