import { SearchList } from 'app/components/lists/SearchList';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { beginWith } from '../beginWith';
import { campaigns, type OfferedCombo } from '../campaigns';
import { CampaignComboCard } from '../parts/CampaignComboCard';
import type { CampaignRoutes } from '../routes';

/** Finds combos of one campaign. */
export default function ComboSearch({ params }: { params: CampaignRoutes['SeachCampaignPager'] }) {
  const { activityId, onDone } = params;
  const renderRow = (offer: OfferedCombo) =>
    onDone ? (
      <CampaignComboCard
        offer={offer}
        onPress={() => router.replace('SelectCampainCheck', { offer, onDone })}
      />
    ) : (
      <CampaignComboCard offer={offer} onCreate={(form) => beginWith(offer, form, router.replace)} />
    );
  return (
    <SearchList
      // All that is found comes at once.
      search={async ({ text, pageNo }) =>
        pageNo > 1 ? [] : dispatch(campaigns.searchCombos({ activityId, searchWord: text }))
      }
      renderRow={renderRow}
      // Combos have no number, and two of them may have the same name.
      keyOf={(offer) => JSON.stringify(offer)}
    />
  );
}
