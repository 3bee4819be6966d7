/*
 * Turns the extras of a notice into the params of the order screens, reading each value by kind
 * and calling `missing` with a name for what is absent.
 */
import { type Extra, idIn, missing, type Notices, textIn } from 'app/router/noticeParams';
import type { OrderRoutes } from './routes';

const order = ({ orderId }: Extra) => ({ orderId: idIn(orderId) ?? missing('订单') });
const bySerial =
  (what: string) =>
  ({ orderSerial }: Extra) => ({ orderSerial: textIn(orderSerial) ?? missing(what) });
const dealerOrder = bySerial('订单');
const workOrders = bySerial('工单列表');

export const orderNotices: Notices<OrderRoutes> = {
  OrderDetail: order,
  OrderLog: ({ logId }) => ({ logId: idIn(logId) ?? missing('改单记录') }),
  WorkOrderList: workOrders,
  // Neither id is required here, so an absent one stays out without a call to `missing`.
  OrderCreate: ({ orderId, oppoId }) => ({ orderId: idIn(orderId), oppoId: idIn(oppoId) }),
  OrderEditTime: order,
  StoreOrderDetail: order,
  StoreOrderEdit: order,
  StoreOrderEditTime: order,
  StoreWorkOrderList: workOrders,
  DealerOrderDetail: dealerOrder,
  DealerOrderEdit: dealerOrder,
  DealerOrderEditTime: dealerOrder,
};
