/*
 * Turns an order into labelled, coloured entries for the fact grid of a dealer's list. Both
 * exported builders spread the same block of delivery, stock and approval entries into their own
 * and put the closed mark last, so a change to the shared block shows in both lists.
 */
import type { Code, CodeDesc } from 'app/components/record/codes';
import type { FactGridProps } from 'app/components/record/FactGrid';
import { theme } from 'framework/ui-kit/theme';
import { getOrderInstallStatusDesc, getOrderStatusDesc, getOrderStkStatusDesc } from '../codes';
import type { PlacedOrder, RetailOrder, WholesaleOrder } from '../orderTypes';

type Facts = FactGridProps['facts'];

const unknown: CodeDesc = { text: '未知状态', color: theme.red };

/**
 * A missing, null or 0 code never reaches `describe`: the entry then reads 未知状态 in red.
 */
const status = (label: string, code: Code, describe: (code: Code) => CodeDesc) => {
  const { text, color } = code ? describe(code) : unknown;
  return { label, value: text, color };
};

/**
 * The `!!` turns a missing delivery time into `false` instead of an empty string or null. Only an
 * `auditStatus` of 1 reads as approved; a missing one counts as not approved.
 */
const progress = ({ status: code, stkOutStat, auditStatus, deliveryAt }: PlacedOrder): Facts => [
  !!deliveryAt && { label: '发货时间：', value: deliveryAt, wide: true },
  status('发货状态：', code, getOrderStatusDesc),
  status('出库状态：', stkOutStat, getOrderStkStatusDesc),
  auditStatus === 1
    ? { label: '审批状态：', value: '已审批', color: theme.green }
    : { label: '审批状态：', value: '未审批', color: theme.red },
];

/**
 * Gives `false` for an order that isn't closed, which leaves its place in the list without an
 * entry.
 */
const closing = ({ isClosed }: PlacedOrder) =>
  isClosed === 1 && { label: '关闭状态：', value: '已关闭', color: theme.red };

/** What the dealer's list says of a store's order. */
export const storeOrderFacts = (order: RetailOrder): Facts => {
  const install = getOrderInstallStatusDesc(order.installStatus);
  return [
    { label: '订单号：', value: order.orderSerial, wide: true },
    { label: '门店来源：', value: order.storeName },
    { label: '门店编码：', value: order.storeCode },
    ...progress(order),
    { label: '报装状态：', value: install.text, color: install.color },
    closing(order),
  ];
};

/** What the dealer's list says of a sub-dealer's order. */
export const wholesaleFacts = (order: WholesaleOrder): Facts => [
  { label: '发货经销商：', value: order.dealerName, wide: true },
  { label: '下级经销商：', value: order.purchaserDealerName, wide: true },
  ...progress(order),
  closing(order),
];
