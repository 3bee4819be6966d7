import type { Screens } from 'app/router/screen';
import { documentScreen } from './documentScreen';

export interface DeliveryRoutes {
  StoreOrderDeliveryList: undefined;
  StoreOrderDeliveryDetail: { orderSerial: string };
  StoreOrderReturnList: undefined;
  StoreOrderReturnDetail: { id: number | string };
  DealerOrderDeliveryList: undefined;
  DealerOrderDeliveryDetail: { orderSerial: string };
  DealerOrderReturnList: undefined;
  DealerOrderReturnDetail: { id: number | string };
}

declare module 'app/router/routes' {
  interface Routes extends DeliveryRoutes {}
}

const list = () => import('./screens/DocumentList');
const detail = () => import('./screens/DocumentDetail');

const storeShipments = async () => (await import('./shipments')).storeShipments;
const dealerShipments = async () => (await import('./shipments')).dealerShipments;
const storeReturns = async () => (await import('./returns')).storeReturns;
const dealerReturns = async () => (await import('./returns')).dealerReturns;

export const deliveryScreens: Screens<DeliveryRoutes> = {
  StoreOrderDeliveryList: documentScreen(list, storeShipments),
  StoreOrderDeliveryDetail: documentScreen(detail, storeShipments),
  StoreOrderReturnList: documentScreen(list, storeReturns),
  StoreOrderReturnDetail: documentScreen(detail, storeReturns),
  DealerOrderDeliveryList: documentScreen(list, dealerShipments),
  DealerOrderDeliveryDetail: documentScreen(detail, dealerShipments),
  DealerOrderReturnList: documentScreen(list, dealerReturns),
  DealerOrderReturnDetail: documentScreen(detail, dealerReturns),
};
