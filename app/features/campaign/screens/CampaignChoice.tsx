/*
 * Lists campaigns for a form that needs a combo and sends the chosen combo back to it. A tap opens
 * the campaign's combos with an `onDone` that first hands the combo to the form and then removes
 * the screens of the choice.
 */
import { EditorFrame } from 'app/components/page/EditorFrame';
import { router } from 'app/router/router';
import type { Campaign } from '../campaignService';
import { NOT_STARTED, RUNNING } from '../campaigns';
import { CampaignCards } from '../parts/CampaignCards';
import type { CampaignRoutes } from '../routes';

const TITLE = '套餐活动';

/** The first step of choosing a combo for a form: of which campaign. */
export default function CampaignChoice({ params }: { params: CampaignRoutes['SelectCampainList'] }) {
  const { store, isCreateOrder, onSelected } = params;
  if (!onSelected) return <EditorFrame title={TITLE} refusal="没有正在填写的订单或商机" />;

  const open = (campaign: Campaign) => {
    // Read at the tap, while this screen is still the current one; when `onDone` runs, a later
    // screen is on top.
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
      title={TITLE}
      store={store}
      states={isCreateOrder ? [RUNNING] : [NOT_STARTED, RUNNING]}
      onPress={open}
    />
  );
}
