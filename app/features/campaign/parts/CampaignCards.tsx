/*
 * Loads a store's campaigns and lists those whose status the calling page asked for. `useRecord`
 * holds the whole reply and `RecordBody` hands it on once there is one; the choice by status is
 * made while rendering, and taps go back to the page with their campaign.
 */
import { EmptyPage } from 'app/components/page/EmptyPage';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import type { StoreBasic } from 'app/features/home/storeService';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { dispatch } from 'app/state/model';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import type { Campaign } from '../campaignService';
import { campaigns } from '../campaigns';
import { CampaignCard } from './CampaignCard';

interface CampaignCardsProps {
  title: string;
  /** Without it the store that was entered. */
  store?: Partial<StoreBasic>;
  /** Campaigns that stand otherwise are left out. */
  states: readonly number[];
  onPress: (campaign: Campaign) => void;
  /**
   * Left out, the cards get no handler either, and so show no button even for a running campaign.
   */
  onPassBack?: (campaign: Campaign) => void;
}

/** A page with the store's campaigns. */
export function CampaignCards({ title, store, states, onPress, onPassBack }: CampaignCardsProps) {
  // Read even when `store` is given, because hooks must run in the same order on every render.
  const entered = useOpenedStore();
  // Asked once when the page opens, since no record is handed in. A later reload uses the store of
  // the latest render. A given `store` replaces the entered one whole; the two aren't merged.
  const published = useRecord(() => dispatch(campaigns.getCampaigns(store ?? entered.store)));
  return (
    <View style={styles.page}>
      <PageNavBar>{title}</PageNavBar>
      <RecordBody of={published}>
        {(all) => {
          const shown = all.filter(({ status }) => states.includes(status));
          return (
            <ScrollView contentContainerStyle={styles.cards}>
              {!shown.length && <EmptyPage text="还没有活动" />}
              {shown.map((campaign) => (
                <CampaignCard
                  key={campaign.activityId}
                  campaign={campaign}
                  onPress={() => onPress(campaign)}
                  onPassBack={onPassBack && (() => onPassBack(campaign))}
                />
              ))}
            </ScrollView>
          );
        }}
      </RecordBody>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  cards: { flexGrow: 1, gap: theme.margin, paddingTop: 4, padding: theme.padding },
});
