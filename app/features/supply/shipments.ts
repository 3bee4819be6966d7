/*
 * Joins the shipment requests to the app's state: shipments is a list with tabs, filters and two
 * extra reads, and stock has a single read and no list. Screens dispatch these effects rather than
 * call the service.
 */
import { defineList } from 'app/components/lists/defineList';
import { type StatusEntry, statusTabs } from 'app/components/record/codes';
import { withEffects } from 'app/state/model';
import { theme } from 'framework/ui-kit/theme';
import * as service from './shipmentService';

/**
 * Serves twice: its entries become the list's tabs, and the screens look up a colour in it by
 * statusName, so the names have to match the server's texts.
 */
export const shipmentStatusTable: readonly StatusEntry[] = [
  { name: '全部', value: '' },
  { name: '待入库', value: '100', color: theme.orange },
  { name: '部分入库', value: '110', color: theme.blue },
  { name: '全部入库', value: '120', color: theme.green },
];

/** What the brand has shipped to the dealer. */
export const shipments = withEffects(
  defineList<service.ShipmentRecord, service.ShipmentQuery>({
    namespace: 'shipment',
    pageSize: 6,
    // The id is optional, so a row without one is known by its orderSerial; an id of 0 would still
    // count.
    keyOf: ({ id, orderSerial }) => id ?? orderSerial,
    fetch: service.getShipmentList,
    tabs: statusTabs(shipmentStatusTable),
    resetsTab: true,
    filters: [
      { kind: 'text', key: 'orderSerial', label: '发货单号', placeholder: '请输入要搜索的发货单号' },
      { kind: 'text', key: 'purchaserName', label: '经销商', placeholder: '请输入要搜索的经销商名称' },
      { kind: 'text', key: 'purchaseOrderSerial', label: '采购单号', placeholder: '请输入要搜索的采购单号' },
      { kind: 'range', keys: ['startAt', 'endAt'], label: '创建日期' },
    ],
  }),
  {
    getShipmentDetail: service.getShipmentDetail,
    getStockList: service.getStockList,
  },
);

export const stock = withEffects({ namespace: 'stock' }, { getStockDetail: service.getStockDetail });
