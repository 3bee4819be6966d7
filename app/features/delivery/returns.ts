/*
 * Builds the two kinds of goods return, one for the stores' sales and one for the dealers', from a
 * single factory. Each kind carries its list, its loader and plain functions that turn a row into
 * labelled facts, so that the shared list and detail screens can draw it without knowing what a
 * return is. The caller supplies just what differs: the target page, the extra filters and the
 * parties to be named. A tap on a card pushes the row's id, and the detail page later hands that
 * id back to `load`.
 */
import { yuan } from 'app/components/formatMoney';
import { defineList } from 'app/components/lists/defineList';
import type { Filter } from 'app/components/lists/filters';
import { byName, dealerFilter, getMainDealers, getSubDealers } from 'app/features/network/dealerOptions';
import { router } from 'app/router/router';
import { dispatch, withEffects } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { type GoodsReturn, getReturn, getReturns, type ReturnQuery, type Sales } from './deliveryService';
import {
  created,
  type DocumentKind,
  momentText,
  type Parties,
  partyRows,
  saleNames,
  statuses,
} from './documentKind';

interface ReturnsOf {
  sales: Sales;
  page: 'StoreOrderReturnDetail' | 'DealerOrderReturnDetail';
  filters: readonly Filter<keyof ReturnQuery>[];
  /** Named on the card. */
  parties: Parties<GoodsReturn>;
  /** What the page tells of the order. */
  order: Parties<GoodsReturn>;
}

/**
 * Shared by both kinds. -1 is the code of a cancelled return, while shipments use -10, so the two
 * tables can't be swapped.
 */
const status = statuses('入库', -1);

/**
 * `sales` also makes the namespaces, e.g. 'storeOrderReturnList' and 'dealerOrderReturnList',
 * which keeps the lists of the two kinds apart.
 */
function defineReturns({ sales, page, filters, parties, order }: ReturnsOf) {
  const list = defineList<GoodsReturn, ReturnQuery>({
    namespace: `${sales}OrderReturnList`,
    pageSize: 12,
    keyOf: ({ id }) => id,
    fetch: (query) => getReturns(sales, query),
    tabs: status.tabs,
    filters: [
      { kind: 'text', key: 'returnOrderCode', label: '退货单编号' },
      ...filters,
      { kind: 'text', key: 'shopOrderSerial', label: '订单号' },
      created,
    ],
  });
  const detail = withEffects(
    { namespace: `${sales}OrderReturnDetail` },
    { getDetail: (id: string) => getReturn(sales, id) },
  );
  return {
    name: `${saleNames[sales]}退货单`,
    list,
    load: (id) => dispatch(detail.getDetail(id)),
    key: 'id',
    // The param has to bear the name given in `key`, because the detail page looks it up by that
    // name.
    open: ({ id }) => router.push(page, { id }),
    serialOf: ({ returnOrderCode }) => returnOrderCode,
    statuses: status,
    facts: (goods) => [
      { label: `${saleNames[sales]}订单号：`, value: goods.shopOrderSerial, wide: true },
      ...partyRows(goods, parties, '：').map((row) => ({ ...row, wide: true })),
      { label: '退货数量：', value: goods.quantity },
      { label: '已入库数量：', value: goods.stockedQuantity },
      { label: '创建时间：', value: dayOf(goods.createdAt) },
    ],
    // A missing fee counts as 0, so the card has a number to format.
    feeOf: ({ fee }) => fee || 0,
    // `status` here is the row that the page passes in, not the table above. It comes with an
    // empty label, so the label must follow the spread to win. An empty remark yields false, which
    // stands for no row.
    head: (goods, status) => [
      { label: '退货单编号:', value: goods.returnOrderCode },
      { label: '退货门店:', value: goods.storeName },
      { ...status, label: '退货单状态:' },
      !!goods.remark && { label: '退货原因:', value: goods.remark },
      { label: '创建时间:', value: momentText(goods.createdAt) },
    ],
    // A null serial means that there is no order to tell of; the page then leaves out the whole
    // block.
    order: (goods) =>
      goods.orderSerial === null
        ? undefined
        : [
            ...partyRows(goods, order, ':'),
            { label: '订单创建时间:', value: momentText(goods.shopOrderCreateAt) },
          ],
    goods: ({ shopReturnItems }) =>
      shopReturnItems.map((goods) => ({
        name: goods.name,
        image: goods.image,
        price: yuan(goods.retailPrice),
        isGift: goods.isGift,
        facts: [
          { label: '型号:', value: goods.model, wide: true },
          { label: '编码:', value: goods.itemCode },
          { label: '仓库：', value: goods.warehouseName },
          { label: '退货数量：', value: goods.quantity },
          { label: '已入库数量：', value: goods.stockedQuantity ?? 0 },
        ],
      })),
  } satisfies DocumentKind<GoodsReturn, ReturnQuery>;
}

/** What the stores' customers sent back. */
export const storeReturns = defineReturns({
  sales: 'store',
  page: 'StoreOrderReturnDetail',
  filters: [{ kind: 'text', key: 'storeName', label: '销售来源' }],
  parties: [['销售来源', 'storeName']],
  order: [
    ['订单来源', 'storeName'],
    ['销售订单号', 'orderSerial'],
    ['店员', 'clerkName'],
  ],
});

/** What the dealers who buy from this one sent back. */
export const dealerReturns = defineReturns({
  sales: 'dealer',
  page: 'DealerOrderReturnDetail',
  filters: [
    dealerFilter('dealerId', '发货经销商', getMainDealers),
    dealerFilter('purchaserDealerName', '下级经销商', byName(getSubDealers)),
  ],
  parties: [
    ['发货经销商', 'dealerName'],
    ['下级经销商', 'purchaserDealerName'],
  ],
  order: [
    ['销售订单号', 'orderSerial'],
    ['发货经销商', 'dealerName'],
    ['下级经销商', 'purchaserDealerName'],
  ],
});
