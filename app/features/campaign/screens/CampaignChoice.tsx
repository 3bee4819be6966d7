import { router } from 'app/router/router';
import type { Campaign } from '../campaignService';
import { NOT_STARTED, RUNNING } from '../campaigns';
import { CampaignCards } from '../parts/CampaignCards';
import type { CampaignRoutes } from '../routes';

/** The first step of choosing a combo for a form: of which campaign. */
export default function CampaignChoice({ params }: { params: CampaignRoutes['SelectCampainList'] }) {
  const { store, isCreateOrder, onSelected } = params;

  const open = (campaign: Campaign) => {
    const { key = '' } = router.current() ?? {};
    router.push('CampaignSelectDetail', {
      campaign,
      onDone(combo) {
        onSelected(combo);
        router.popPast(key);
      },
    });
  };
  return (
    <CampaignCards
      title="套餐活动"
      store={store}
      states={isCreateOrder ? [RUNNING] : [NOT_STARTED, RUNNING]}
      onPress={open}
    />
  );
}
