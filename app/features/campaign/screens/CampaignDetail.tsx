/*
 * Shows one campaign with its combos, from which an order or a lead can begin. The campaign either
 * comes whole in the params or is looked up by its id among the campaigns of the opened store. The
 * bar on top stays outside of the loaded part, so its button to the details doesn't depend on the
 * result, while the search and the combos appear once there is a campaign.
 */
import { SearchEntry } from 'app/components/lists/SearchEntry';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { type OpenedStore, useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Button } from 'framework/ui-kit/Button';
import { View } from 'react-native';
import { beginWith } from '../beginWith';
import { campaigns } from '../campaigns';
import { CampaignCard } from '../parts/CampaignCard';
import { CampaignComboCard } from '../parts/CampaignComboCard';
import { ComboGroups } from '../parts/ComboGroups';
import type { CampaignRoutes } from '../routes';

type Params = CampaignRoutes['CampaignDetail'];

/**
 * Gets the store's campaigns as a list and picks one by its id. An id may be a number or a string,
 * hence `isSameId` and not `===`. A campaign that isn't in the list gives null, for which the page
 * says that it doesn't exist or is over.
 */
const find = async ({ activityId }: Params, store: OpenedStore['store']) =>
  (await dispatch(campaigns.getCampaigns(store))).find((campaign) =>
    isSameId(campaign.activityId, activityId),
  ) ?? null;

/** A campaign's combos, each of which can begin an order or a lead. */
export default function CampaignDetail({ params }: { params: Params }) {
  const { store } = useOpenedStore();
  const opened = useRecord(() => find(params, store), params.campaign);
  // Taken from the params and not from the record, so it is known while the record loads. The list
  // passes the campaign alone, a notification the id alone.
  const activityId = params.campaign?.activityId ?? params.activityId;
  return (
    <View style={{ flex: 1 }}>
      <PageNavBar
        rightContent={
          activityId !== undefined && (
            <Button
              type="default"
              size="small"
              onPress={() => router.push('CampaignContent', { activityId })}
            >
              活动详情
            </Button>
          )
        }
      >
        活动套餐
      </PageNavBar>
      <RecordBody of={opened}>
        {(campaign) =>
          campaign ? (
            <>
              <SearchEntry
                placeholder="请输入搜索内容"
                onPress={() => router.push('SeachCampaignPager', { activityId: campaign.activityId })}
              />
              <ComboGroups
                campaign={campaign}
                header={<CampaignCard campaign={campaign} />}
                renderCombo={(offer) => (
                  <CampaignComboCard offer={offer} onCreate={(form) => beginWith(offer, form)} />
                )}
              />
            </>
          ) : (
            <PageContainer>
              <EmptyPage text="该活动不存在或已结束" />
            </PageContainer>
          )
        }
      </RecordBody>
    </View>
  );
}
