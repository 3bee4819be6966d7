/*
 * Lists campaigns with two ways on: a tap passes the whole campaign to its page, and the other
 * action opens its pass-backs by id.
 */
import { router } from 'app/router/router';
import { NOT_STARTED, RUNNING } from '../campaigns';
import { CampaignCards } from '../parts/CampaignCards';

/** The store's campaigns that run or are about to. */
export default function CampaignList() {
  return (
    <CampaignCards
      title="活动列表"
      states={[NOT_STARTED, RUNNING]}
      onPress={(campaign) => router.push('CampaignDetail', { campaign })}
      onPassBack={({ activityId }) => router.push('PassBackListPager', { activityId })}
    />
  );
}
