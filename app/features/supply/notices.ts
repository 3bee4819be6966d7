/*
 * Checks a notice's parameters for the two detail screens; where textIn finds no number, missing
 * takes over.
 */
import { missing, type Notices, textIn } from 'app/router/noticeParams';
import type { SupplyRoutes } from './routes';

export const supplyNotices: Notices<SupplyRoutes> = {
  ShipmentDetail: ({ orderSerial }) => ({ orderSerial: textIn(orderSerial) ?? missing('发货单') }),
  StockDetail: ({ stockNo }) => ({ stockNo: textIn(stockNo) ?? missing('入库单') }),
};
