import { type Extra, idIn, missing, type Notices, textIn } from 'app/router/noticeParams';
import type { OrderRoutes } from './routes';

const order = ({ orderId }: Extra) => ({ orderId: idIn(orderId) ?? missing('订单') });
const bySerial = ({ orderSerial }: Extra) => ({ orderSerial: textIn(orderSerial) ?? missing('订单') });

export const orderNotices: Notices<OrderRoutes> = {
  OrderDetail: order,
  OrderLog: ({ logId }) => ({ logId: idIn(logId) ?? missing('改单记录') }),
  WorkOrderList: bySerial,
  OrderCreate: ({ orderId, oppoId }) => ({ orderId: idIn(orderId), oppoId: idIn(oppoId) }),
  OrderEditTime: order,
  StoreOrderDetail: order,
  StoreOrderEdit: order,
  StoreOrderEditTime: order,
  StoreWorkOrderList: bySerial,
  DealerOrderDetail: bySerial,
  DealerOrderEdit: bySerial,
  DealerOrderEditTime: bySerial,
};
