/*
 * Builds the two kinds of shipment, one to the stores' customers and one to dealers, from a single
 * factory. As with returns, the result is a description that the shared list and detail screens
 * draw: the list fetches rows, `open` pushes a row's serial to the detail page, and `load` fetches
 * that one document by it. The caller sets the page, the filters, the parties and the title of the
 * receiver card.
 */
import { defineList } from 'app/components/lists/defineList';
import type { Filter } from 'app/components/lists/filters';
import { byName, dealerFilter, getMainDealers, getSubDealers } from 'app/features/network/dealerOptions';
import { router } from 'app/router/router';
import { dispatch, withEffects } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { getShipment, getShipments, type Sales, type Shipment, type ShipmentQuery } from './deliveryService';
import {
  created,
  type DocumentKind,
  momentText,
  type Parties,
  partyRows,
  saleNames,
  statuses,
} from './documentKind';

interface ShipmentsOf {
  sales: Sales;
  page: 'StoreOrderDeliveryDetail' | 'DealerOrderDeliveryDetail';
  filters: readonly Filter<keyof ShipmentQuery>[];
  /** Named on the card, and on the page. */
  parties: Parties<Shipment>;
  /**
   * Set when the page names other parties than the card, as for the stores, whose page adds the
   * clerk. Left out, as for the dealers, the page repeats `parties`.
   */
  pageParties?: Parties<Shipment>;
  receiver: string;
}

/**
 * -10 is the code of a cancelled shipment; the card's dimming and the page's stamp both go by it.
 */
const status = statuses('出库', -10);

function defineShipments({ sales, page, filters, parties, pageParties = parties, receiver }: ShipmentsOf) {
  const list = defineList<Shipment, ShipmentQuery>({
    namespace: `${sales}OrderDeliveryList`,
    pageSize: 12,
    // Shipments are told apart by serial instead of id: the same member keys the rows, titles the
    // card and opens the page.
    keyOf: ({ orderSerial }) => orderSerial,
    fetch: (query) => getShipments(sales, query),
    tabs: status.tabs,
    filters: [
      { kind: 'text', key: 'orderSerial', label: '发货单编号' },
      ...filters,
      { kind: 'range', keys: ['tradeStartAt', 'tradeEndAt'], label: '订单交期', bothOrNone: true },
      {
        kind: 'checks',
        key: 'auditStatus',
        label: '审批状态',
        options: [
          { value: 1, label: '已审批' },
          { value: 0, label: '未审批' },
        ],
      },
      created,
    ],
  });
  // The effect has a namespace of its own per kind of sale, e.g. 'storeOrderDeliveryDetail', next
  // to that of the list.
  const detail = withEffects(
    { namespace: `${sales}OrderDeliveryDetail` },
    { getDetail: (orderSerial: string) => getShipment(sales, orderSerial) },
  );
  return {
    name: `${saleNames[sales]}发货单`,
    list,
    load: (orderSerial) => dispatch(detail.getDetail(orderSerial)),
    key: 'orderSerial',
    // The param's name must stay equal to `key`, or the page would find no serial to load.
    open: ({ orderSerial }) => router.push(page, { orderSerial }),
    serialOf: ({ orderSerial }) => orderSerial,
    statuses: status,
    // The party labels get the full-width colon here and the narrow one on the page, to match the
    // rows around them.
    facts: (shipment) => [
      { label: `${saleNames[sales]}订单号：`, value: shipment.shopOrderSerial, wide: true },
      ...partyRows(shipment, parties, '：').map((row) => ({ ...row, wide: true })),
      { label: '订单交期：', value: dayOf(shipment.expectDate), wide: true },
      { label: '操作人：', value: shipment.operator },
      { label: '创建时间：', value: dayOf(shipment.createdAt) },
    ],
    // The due date is cut to its day before `momentText`, which gives a time just for values
    // longer than 10 characters. The label comes after the spread, since `status` brings an empty
    // one that would otherwise replace it.
    head: (shipment, status) => [
      { label: '发货单编号:', value: shipment.orderSerial },
      { label: '发货单类型:', value: shipment.shipTypeName },
      { ...status, label: '状态:' },
      { label: '订单交期:', value: momentText(dayOf(shipment.expectDate)) },
      !!shipment.remark && { label: '备注信息:', value: shipment.remark },
      { label: '创建时间:', value: momentText(shipment.createdAt) },
    ],
    // Unlike a return, a shipment always yields this block, even if single values in it are
    // missing.
    order: (shipment) => [
      { label: '销售订单号:', value: shipment.shopOrderSerial },
      ...partyRows(shipment, pageParties, ':'),
      { label: '订单成交时间:', value: momentText(shipment.tradeDate) },
      { label: '订单创建时间:', value: momentText(shipment.createdDate) },
    ],
    // Having this member is what makes the page draw the receiver card. It renames the `receive…`
    // members of the shipment to the `receiver…` ones that the card takes.
    receiver: (shipment) => ({
      title: receiver,
      person: {
        receiverName: shipment.receiveName,
        receiverContract: shipment.receivePhone,
        receiverProvince: shipment.receiveProvince,
        receiverCity: shipment.receiveCity,
        receiverRegion: shipment.receiveRegion,
        receiverAddress: shipment.receiveAddress,
        receiverDoorplate: shipment.receiveDoorplate,
      },
    }),
    // No price is given for the goods. A quantity that is null or missing reads as 0 sent out.
    goods: ({ shipmentItems }) =>
      shipmentItems.map((goods) => ({
        name: goods.itemName,
        image: goods.image,
        isGift: goods.isGift,
        facts: [
          { label: '型号:', value: goods.itemModel, wide: true },
          { label: '编码:', value: goods.itemCode },
          { label: '仓库：', value: goods.warehouseName },
          { label: '销售发货数量：', value: goods.quantity },
          { label: '已出库数量：', value: goods.stockOutedQuantity ?? 0 },
        ],
      })),
  } satisfies DocumentKind<Shipment, ShipmentQuery>;
}

/** What was sent to the stores' customers. */
export const storeShipments = defineShipments({
  sales: 'store',
  page: 'StoreOrderDeliveryDetail',
  filters: [
    { kind: 'text', key: 'storeName', label: '销售来源' },
    { kind: 'text', key: 'shopOrderSerial', label: '订单号' },
  ],
  parties: [['销售来源', 'storeName']],
  pageParties: [
    ['订单来源', 'storeName'],
    ['店员', 'clerkName'],
  ],
  receiver: '客户信息',
});

/** What was sent to the dealers who buy from this one. */
export const dealerShipments = defineShipments({
  sales: 'dealer',
  page: 'DealerOrderDeliveryDetail',
  filters: [
    dealerFilter('supplierName', '发货经销商', byName(getMainDealers)),
    dealerFilter('purchaserName', '下级经销商', byName(getSubDealers)),
  ],
  parties: [
    ['发货经销商', 'supplierName'],
    ['下级经销商', 'purchaserName'],
  ],
  receiver: '收货信息',
});
