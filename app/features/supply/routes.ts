/*
 * Types the supply screens' parameters, adds them to the app's Routes and loads each screen on
 * demand; both detail screens need a number to read by.
 */
import type { Screens } from 'app/router/screen';

export interface SupplyRoutes {
  ShipmentList: { reloadBack?: boolean } | undefined;
  ShipmentDetail: { orderSerial: string };
  StockDetail: { stockNo: string };
}

declare module 'app/router/routes' {
  interface Routes extends SupplyRoutes {}
}

export const supplyScreens: Screens<SupplyRoutes> = {
  ShipmentList: () => import('./screens/ShipmentList'),
  ShipmentDetail: () => import('./screens/ShipmentDetail'),
  StockDetail: () => import('./screens/StockDetail'),
};
