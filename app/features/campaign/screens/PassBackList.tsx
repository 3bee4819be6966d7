/*
 * Shows the pass-backs of one campaign for the opened store as a timeline with small photos. An
 * entry opens its photos in full, and the icon in the header leads to the form for a new one. The
 * entries keep the order in which they are loaded, as nothing is sorted here.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { useReturn } from 'app/components/page/useReturn';
import { SectionCard } from 'app/components/record/SectionCard';
import { Timeline } from 'app/components/record/Timeline';
import { useRecord } from 'app/components/record/useRecord';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { Image } from 'framework/ui-kit/Image';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import type { PassBack } from '../campaignService';
import { campaigns } from '../campaigns';
import type { CampaignRoutes } from '../routes';

/** What the store has passed back of a campaign, the latest first. */
export default function PassBackList({
  params: { activityId },
}: {
  params: CampaignRoutes['PassBackListPager'];
}) {
  const { storeId } = useOpenedStore();
  const history = useRecord(() => dispatch(campaigns.getPassBacks({ storeId, activityId })));
  // The form goes back to this list after saving, and the list that was loaded before doesn't have
  // the new pass-back yet.
  useReturn(history.refresh);
  return (
    <DetailPage
      title="回传列表"
      record={history}
      headerRight={() => (
        <HeaderIcon
          icon="antkeluoic_qingqiu"
          label="回传"
          onPress={() => router.push('CampaignPassBack', { activityId })}
        />
      )}
    >
      {(passBacks) => (
        <SectionCard label="回传记录">
          <Timeline entries={passBacks.length ? passBacks.map(entryOf) : nothing} />
        </SectionCard>
      )}
    </DetailPage>
  );
}

/**
 * Makes a timeline entry of one pass-back. Its place in the list is the key, so keys shift when a
 * newer one comes in front.
 */
const entryOf = ({ backBy, backDate, images }: PassBack, place: number) => ({
  key: place,
  title: backBy,
  time: momentOf(backDate),
  lines: [],
  below: (
    <View style={styles.photos}>
      {images.map(({ url }, index) => (
        <Image
          key={index}
          source={{ uri: url }}
          width={50}
          height={50}
          resizeMode="cover"
          style={styles.photo}
        />
      ))}
    </View>
  ),
  // The photos go along as they were loaded, since the next screen makes no request.
  onPress: () => router.push('PassBackDetail', { images }),
});

const styles = createStyles({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  photo: { borderRadius: theme.radius },
  grey: { width: 10, height: 10, borderColor: theme.gray, backgroundColor: theme.lightgray },
});

/**
 * One entry that says there is nothing, so that an empty history doesn't leave a blank card. It
 * reads `styles.grey` while the module loads and so must stay below `styles`; `entryOf` may stand
 * above, as it reads them when called.
 */
const nothing = [{ key: 0, lines: ['暂无回传信息'], dotStyle: styles.grey }];
