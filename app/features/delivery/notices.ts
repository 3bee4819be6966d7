/*
 * Reads a notice's extras into the params of the four delivery detail pages: shipments go by order
 * serial, returns by id, unreadable keys to `missing`.
 */
import { type Extra, idIn, missing, type Notices, textIn } from 'app/router/noticeParams';
import type { DeliveryRoutes } from './routes';

const shipment = ({ orderSerial }: Extra) => ({ orderSerial: textIn(orderSerial) ?? missing('发货单') });
const goodsReturn = ({ id }: Extra) => ({ id: idIn(id) ?? missing('退货单') });

export const deliveryNotices: Notices<DeliveryRoutes> = {
  StoreOrderDeliveryDetail: shipment,
  StoreOrderReturnDetail: goodsReturn,
  DealerOrderDeliveryDetail: shipment,
  DealerOrderReturnDetail: goodsReturn,
};
