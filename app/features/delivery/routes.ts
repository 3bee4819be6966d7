/*
 * Names the params of the eight delivery screens and puts each screen together from one of two
 * components and one of four document kinds. Components and kinds are both given as functions that
 * import on demand.
 */
import { kindScreen } from 'app/router/kindScreen';
import type { Screens } from 'app/router/screen';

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

/**
 * Merges these routes into the router's own `Routes` by declaration, so their names and params are
 * known to the types there.
 */
declare module 'app/router/routes' {
  interface Routes extends DeliveryRoutes {}
}

const list = () => import('./screens/DocumentList');
const detail = () => import('./screens/DocumentDetail');

/**
 * The store and dealer getters import the same module, which is evaluated once, so a list screen
 * and its detail screen get the same kind object.
 */
const storeShipments = async () => (await import('./shipments')).storeShipments;
const dealerShipments = async () => (await import('./shipments')).dealerShipments;
const storeReturns = async () => (await import('./returns')).storeReturns;
const dealerReturns = async () => (await import('./returns')).dealerReturns;

export const deliveryScreens: Screens<DeliveryRoutes> = {
  StoreOrderDeliveryList: kindScreen(list, storeShipments),
  StoreOrderDeliveryDetail: kindScreen(detail, storeShipments),
  StoreOrderReturnList: kindScreen(list, storeReturns),
  StoreOrderReturnDetail: kindScreen(detail, storeReturns),
  DealerOrderDeliveryList: kindScreen(list, dealerShipments),
  DealerOrderDeliveryDetail: kindScreen(detail, dealerShipments),
  DealerOrderReturnList: kindScreen(list, dealerReturns),
  DealerOrderReturnDetail: kindScreen(detail, dealerReturns),
};
