/*
 * Gives the sample screens their names, their params and a loader each, whose dynamic import
 * fetches the screen's module when called.
 */
import type { Screens } from 'app/router/screen';

export interface SampleRoutes {
  NewProductList: undefined;
  /** Without a report a new one is made. */
  NewProductCreate: { detail?: { id: number | string } } | undefined;
  NewProductDetail: { id: number | string };
  DealerNewProductList: undefined;
  DealerNewProductDetail: { id: number | string };
}

/**
 * Merges these routes into the router's Routes interface; it affects types alone and leaves
 * nothing at run time.
 */
declare module 'app/router/routes' {
  interface Routes extends SampleRoutes {}
}

export const sampleScreens: Screens<SampleRoutes> = {
  NewProductList: () => import('./screens/SampleList'),
  NewProductCreate: () => import('./screens/SampleForm'),
  NewProductDetail: () => import('./screens/SampleDetail'),
  DealerNewProductList: () => import('./screens/DealerSampleList'),
  DealerNewProductDetail: () => import('./screens/DealerSampleDetail'),
};
