/*
 * Shows one stock-in note: its own facts, then the goods taken in under it. The stockNo in the
 * route is all it starts from, so it opens in the same way from a shipment's row or from a notice.
 * The read goes through the stock model, and DetailPage hands the note on once it is there.
 */
import { Divider } from 'app/components/Divider';
import { DetailPage } from 'app/components/page/DetailPage';
import { RecordSection } from 'app/components/record/RecordSection';
import { useRecord } from 'app/components/record/useRecord';
import { GoodsLine } from 'app/features/goods/parts/GoodsLine';
import { dispatch } from 'app/state/model';
import { Fragment } from 'react';
import type { SupplyRoutes } from '../routes';
import { stock } from '../shipments';

/** The note under which goods of a shipment were taken into stock. */
export default function StockDetail({ params }: { params: SupplyRoutes['StockDetail'] }) {
  // Relies on getStockDetail passing the note through withLists, as itemList is mapped below
  // without a check.
  const record = useRecord(() => dispatch(stock.getStockDetail(params.stockNo)));
  // Goods are keyed by place, since the same entityId might stand in more than one line, for
  // example for two warehouses.
  return (
    <DetailPage title="采购入库单详情" record={record}>
      {(note) => (
        <>
          <RecordSection
            label="基本信息"
            rows={[
              { label: '入库单号：', value: note.stockNo },
              { label: '发货单号：', value: note.relevanceNo },
              { label: '入库时间：', value: note.createdAt },
              { label: '入库原因：', value: note.remark },
            ]}
          />
          <RecordSection label="发货商品">
            {note.itemList.map((item, place) => (
              <Fragment key={place}>
                {place > 0 && <Divider />}
                <GoodsLine
                  name={item.entityName}
                  image={item.image}
                  facts={[
                    { label: '商品型号：', value: item.specification, wide: true },
                    { label: '商品编码：', value: item.entityId, wide: true },
                    { label: '仓库:', value: item.warehouseName },
                    { label: '数量:', value: item.confirmedQuantity },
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
