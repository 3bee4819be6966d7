/*
 * Lets the user pick one combo of a campaign, either from its groups or through the search. Both
 * ways take `onDone` along unchanged, and this screen doesn't call it: the combo still lacks its
 * goods, price and number, which the setup screen asks for.
 */
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { router } from 'app/router/router';
import { View } from 'react-native';
import { CampaignComboCard } from '../parts/CampaignComboCard';
import { ComboGroups } from '../parts/ComboGroups';
import type { CampaignRoutes } from '../routes';

/** The second step of choosing a combo for a form: which of the campaign's. */
export default function ComboChoice({ params }: { params: CampaignRoutes['CampaignSelectDetail'] }) {
  // The search needs `onDone` too: without it, a combo found there would begin a new order or
  // lead.
  const { campaign, onDone } = params;
  const { activityId, activityTitle } = campaign;
  return (
    <View style={{ flex: 1 }}>
      <PageNavBar
        rightContent={
          <HeaderIcon
            icon="antkeluoic_sousuo"
            label="搜索"
            onPress={() => router.push('SeachCampaignPager', { activityId, onDone })}
          />
        }
      >
        {activityTitle}
      </PageNavBar>
      <ComboGroups
        campaign={campaign}
        renderCombo={(offer) => (
          <CampaignComboCard
            offer={offer}
            onPress={() => router.push('SelectCampainCheck', { offer, onDone })}
          />
        )}
      />
    </View>
  );
}
