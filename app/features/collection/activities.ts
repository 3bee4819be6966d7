import { defineList } from 'app/components/lists/defineList';
import { codeTable } from 'app/components/record/codes';
import { theme } from 'framework/ui-kit/theme';
import { type Activity, type ActivityQuery, getActivities } from './collectionService';

export const ENABLED = 1;
const COMMON = 1;
/** The stores' own; the only one that the app asks for. */
export const CHANNEL = 1;

export const activityStatus = codeTable({
  1: { text: '启用', color: theme.green },
  2: { text: '停用', color: theme.gray },
});

/** The activities for which stores file photos and a remark. */
export const activities = defineList<Activity, ActivityQuery>({
  namespace: 'dataCollection',
  pageSize: 6,
  keyOf: ({ id }) => id,
  fetch: getActivities,
  search: { key: 'activityTitleLike', placeholder: '请输入活动名称' },
  always: () => ({ activityChannel: CHANNEL, activityType: COMMON }),
});

const seconds = (moment: number) => Math.floor(moment / 1000);

/** Whether the day and hour lie in the activity's time, its first and last second included. */
export const isRunning = ({ activityStart, activityEnd }: Activity, moment = Date.now()) =>
  !!activityStart &&
  !!activityEnd &&
  seconds(activityStart) <= seconds(moment) &&
  seconds(moment) <= seconds(activityEnd);
