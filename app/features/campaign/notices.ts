/*
 * Makes route parameters for the campaign screens out of a notice's untyped values. An id that
 * `idIn` can't supply ends in `missing`, as do the two screens that take nothing from the notice.
 */
import { idIn, listIn, missing, type Notices, recordIn } from 'app/router/noticeParams';
import type { PassBackPhoto } from './campaignService';
import type { CampaignRoutes } from './routes';

const activityIn = (value: unknown) => idIn(value) ?? missing('活动');

export const campaignNotices: Notices<CampaignRoutes> = {
  // An id inside `data` goes before one beside it, which counts only when the first is null or
  // undefined.
  CampaignDetail: ({ data, activityId }) => ({
    activityId: activityIn(recordIn<{ activityId?: unknown }>(data)?.activityId ?? activityId),
  }),
  CampaignContent: ({ activityId }) => ({ activityId: activityIn(activityId) }),
  CampaignSelectDetail: () => missing('活动'),
  SelectCampainCheck: () => missing('套餐'),
  SeachCampaignPager: ({ activityId }) => ({ activityId: activityIn(activityId) }),
  PassBackListPager: ({ activityId }) => ({ activityId: activityIn(activityId) }),
  PassBackDetail: ({ images }) => ({ images: listIn<PassBackPhoto>(images) }),
  CampaignPassBack: ({ activityId }) => ({ activityId: activityIn(activityId) }),
};
