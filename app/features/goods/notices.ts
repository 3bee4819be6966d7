/*
 * Maps a notice's parameters to route parameters; only `true` sets `fromOpportunity`.
 */
import type { Notices } from 'app/router/noticeParams';
import type { GoodsRoutes } from './routes';

export const goodsNotices: Notices<GoodsRoutes> = {
  ItemCategory: ({ fromOpportunity }) => ({ fromOpportunity: fromOpportunity === true }),
};
