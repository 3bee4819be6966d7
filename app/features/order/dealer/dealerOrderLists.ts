/*
 * Defines two paged order lists for a dealer: the retail orders of the stores and the wholesale
 * orders of the sub-dealers. Both use the same tabs and many of the same filter objects, so a
 * change to a shared one shows in both lists. They differ in namespace, fetching call and the
 * filters for their own parties.
 */
import { defineList } from 'app/components/lists/defineList';
import type { Filter } from 'app/components/lists/filters';
import {
  byName,
  dealerFilter,
  getClsTree,
  getMainDealers,
  getSubDealers,
} from 'app/features/network/dealerOptions';
import type { RetailOrder, WholesaleOrder } from '../orderTypes';
import {
  type DealerOrderQuery,
  type StoreOrderQuery,
  storeOrderCalls,
  type WholesaleQuery,
  wholesaleCalls,
} from './dealerOrderService';

/**
 * A status can be one number or several codes joined by commas: 已发货 gathers 10, 11, 16 and 110 in
 * one string. The closed tab asks by isCloseds instead of a status, the key that the 启用状态 filter
 * of the wholesale list uses too.
 */
const tabs: { text: string; query: DealerOrderQuery }[] = [
  { text: '全部', query: { status: '' } },
  { text: '待发货', query: { status: 1 } },
  { text: '已发货', query: { status: '10,11,16,110' } },
  { text: '已取消', query: { status: -17 } },
  { text: '已关闭', query: { isCloseds: 1 } },
];

const orderSerial = (sale: string): Filter<keyof DealerOrderQuery> => ({
  kind: 'text',
  key: 'orderSerial',
  label: '订单编号',
  placeholder: `请输入${sale}订单编号`,
});
/**
 * The rest tuple demands exactly two keys, start before end, and both must be fields of
 * DealerOrderQuery.
 */
const range = (
  label: string,
  ...keys: [keyof DealerOrderQuery, keyof DealerOrderQuery]
): Filter<keyof DealerOrderQuery> => ({ kind: 'range', label, keys, bothOrNone: true });
const tradedAt = range('成交时间', 'tradeStartAt', 'tradeEndAt');
const deliveredAt = range('送货时间', 'deliveryStrAt', 'deliveryEndAt');
const createdAt = range('创建时间', 'createStartAt', 'createEndAt');

/**
 * Takes options as short pairs, so ['已审批', 1] becomes { label: '已审批', value: 1 }. Key keeps its
 * literal type, which lets a filter name a field that just one of the two queries has.
 */
const checks = <Key extends string>(
  key: Key,
  label: string,
  ...options: [string, number][]
): Filter<Key> => ({
  kind: 'checks',
  key,
  label,
  options: options.map(([name, value]) => ({ label: name, value })),
});
const auditStatus = checks('auditStatus', '审批状态', ['已审批', 1], ['未审批', 0]);
/**
 * The values here and in paymentType match the delivery and payment constants in the order codes.
 */
const deliveryType = checks('deliveryType', '发货方式', ['自提', 1], ['预约', 2]);
const paymentType = checks('paymentType', '付款方式', ['全款', 1], ['预付款', 2]);

/** The sales orders of the dealer's stores. */
export const storeOrderList = defineList<RetailOrder, StoreOrderQuery>({
  namespace: 'storeOrderList',
  pageSize: 6,
  keyOf: ({ id }) => id,
  fetch: storeOrderCalls.getOrders,
  tabs,
  filters: [
    orderSerial('零售'),
    { kind: 'text', key: 'storeName', label: '销售来源' },
    { kind: 'text', key: 'purchaserName', label: '客户姓名' },
    { kind: 'text', key: 'mobile', label: '客户手机' },
    tradedAt,
    checks('level', '门店性质', ['一级', 1], ['二级', 2]),
    auditStatus,
    deliveryType,
    paymentType,
    deliveredAt,
    createdAt,
  ],
});

/** What the dealer's sub-dealers ordered. */
export const dealerOrderList = defineList<WholesaleOrder, WholesaleQuery>({
  namespace: 'dealerOrderList',
  pageSize: 6,
  keyOf: ({ id }) => id,
  fetch: wholesaleCalls.getOrders,
  tabs,
  filters: [
    orderSerial('批发'),
    dealerFilter('dealerName', '发货经销商', byName(getMainDealers)),
    dealerFilter('purchaserDealerName', '下级经销商', byName(getSubDealers)),
    { kind: 'cascade', key: 'mtgChannel', label: '经营类型', options: getClsTree },
    tradedAt,
    deliveryType,
    paymentType,
    checks('isCloseds', '启用状态', ['启用', 0], ['关闭', 1]),
    auditStatus,
    deliveredAt,
    createdAt,
  ],
});
