/*
 * Merges the features' tables into one record from route name to a function that imports the
 * screen's module, so building the record calls none of these loaders. `satisfies` makes the type
 * check fail when a declared route has no loader here or its screen takes other parameters. The
 * homes are left out of that check, as `isRoute` accepts them through `isHome` without a loader.
 * Were two tables to share a name, the later spread would win.
 */
import { campaignScreens } from './features/campaign/routes';
import { collectionScreens } from './features/collection/routes';
import { contractScreens } from './features/contract/routes';
import { deliveryScreens } from './features/delivery/routes';
import { figuresScreens } from './features/figures/routes';
import { financeScreens } from './features/finance/routes';
import { goodsScreens } from './features/goods/routes';
import { homeScreens } from './features/home/routes';
import { leadScreens } from './features/lead/routes';
import { networkScreens } from './features/network/routes';
import { orderScreens } from './features/order/routes';
import { organisationScreens } from './features/organisation/routes';
import { purchaseScreens } from './features/purchase/routes';
import { resourceScreens } from './features/resource/routes';
import { sampleScreens } from './features/sample/routes';
import { sessionScreens } from './features/session/routes';
import { staffScreens } from './features/staff/routes';
import { supplyScreens } from './features/supply/routes';
import { targetScreens } from './features/target/routes';
import type { HomeRoutes } from './router/homes';
import type { Routes } from './router/routes';
import type { Screens } from './router/screen';

/** Every screen of the app by its route's name. A feature adds its table here. */
export const screens = {
  // `Routes` declares this route itself, so its loader stands here. `pageOf` falls back to it on a
  // `MissingRecord`: `missing('id')` in a reader opens it with `{ what: 'id' }`.
  UnknownRecord: () => import('./components/page/UnknownRecord'),
  ...campaignScreens,
  ...collectionScreens,
  ...contractScreens,
  ...deliveryScreens,
  ...figuresScreens,
  ...financeScreens,
  ...goodsScreens,
  ...homeScreens,
  ...networkScreens,
  ...leadScreens,
  ...orderScreens,
  ...organisationScreens,
  ...purchaseScreens,
  ...resourceScreens,
  ...sampleScreens,
  ...sessionScreens,
  ...staffScreens,
  ...supplyScreens,
  ...targetScreens,
} satisfies Screens<Omit<Routes, keyof HomeRoutes>>;
