/*
 * Joins the tables of all features into one, keyed by screen name, where each entry turns the data
 * of a notification into that screen's parameters. The type check at the end holds the result
 * against the app's routes without the home ones, yet keeps the exact keys for callers. When two
 * feature tables share a key, the later spread wins without a type error.
 */
import { campaignNotices } from './features/campaign/notices';
import { collectionNotices } from './features/collection/notices';
import { contractNotices } from './features/contract/notices';
import { deliveryNotices } from './features/delivery/notices';
import { figuresNotices } from './features/figures/notices';
import { financeNotices } from './features/finance/notices';
import { goodsNotices } from './features/goods/notices';
import { homeNotices } from './features/home/notices';
import { leadNotices } from './features/lead/notices';
import { networkNotices } from './features/network/notices';
import { orderNotices } from './features/order/notices';
import { organisationNotices } from './features/organisation/notices';
import { purchaseNotices } from './features/purchase/notices';
import { resourceNotices } from './features/resource/notices';
import { sampleNotices } from './features/sample/notices';
import { sessionNotices } from './features/session/notices';
import { staffNotices } from './features/staff/notices';
import { supplyNotices } from './features/supply/notices';
import { targetNotices } from './features/target/notices';
import type { HomeRoutes } from './router/homes';
import { missing, type Notices } from './router/noticeParams';
import type { Routes } from './router/routes';

/** How each screen's parameters are read from a notification. A feature adds its table here. */
export const notices = {
  // Uses none of the notification's data: it goes straight to `missing`, with the word for "page"
  // as the thing that can't be found.
  UnknownRecord: () => missing('页面'),
  ...campaignNotices,
  ...collectionNotices,
  ...contractNotices,
  ...deliveryNotices,
  ...figuresNotices,
  ...financeNotices,
  ...goodsNotices,
  ...homeNotices,
  ...leadNotices,
  ...networkNotices,
  ...orderNotices,
  ...organisationNotices,
  ...purchaseNotices,
  ...resourceNotices,
  ...sampleNotices,
  ...sessionNotices,
  ...staffNotices,
  ...supplyNotices,
  ...targetNotices,
} satisfies Notices<Omit<Routes, keyof HomeRoutes>>;
