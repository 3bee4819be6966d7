/*
 * Shows the activities that the user can choose from, each as a card that leads to its records.
 * The card hands the activity's title, status and period on as route params, and the record list
 * builds its held activity from these without fetching it again.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import { activities, activityStatus } from '../activities';
import type { Activity } from '../collectionService';

export const { onEnter } = activities;

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const renderActivity = (activity: Activity) => {
  // The title may be absent; '' then serves both the card and the route. The period shows as '-'
  // unless both its ends are known.
  const { id, activityTitle = '', status, activityStart, activityEnd, createdAt } = activity;
  return (
    <ListCard
      title={activityTitle}
      extra={<CodeText of={activityStatus(status)} none="--" />}
      onPress={() =>
        router.push('DataCollectionCommonList', {
          activityId: id,
          title: activityTitle,
          status,
          activityStart,
          activityEnd,
        })
      }
    >
      <FactGrid
        facts={[
          { label: '收集类型：', value: '常规资料' },
          { label: '创建时间：', value: dayOf(createdAt) ?? '-' },
          {
            label: '活动时间：',
            value: activityStart && activityEnd ? `${dayOf(activityStart)} - ${dayOf(activityEnd)}` : '-',
            wide: true,
          },
        ]}
      />
    </ListCard>
  );
};

/** What the head office collects from the stores. */
export default function ActivityList() {
  return (
    <ListPage
      title="活动列表"
      showTotal
      list={activities}
      renderItem={renderActivity}
      emptyText="还没有需要收集的资料的活动"
    />
  );
}
