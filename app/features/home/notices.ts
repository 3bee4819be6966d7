/*
 * Turns the `dealerId` of a `FuncList` notice into a number.
 */
import { type Notices, numberIn } from 'app/router/noticeParams';
import type { HomeScreenRoutes } from './routes';

export const homeNotices: Notices<HomeScreenRoutes> = {
  FuncList: ({ dealerId }) => ({ dealerId: numberIn(dealerId) }),
};
