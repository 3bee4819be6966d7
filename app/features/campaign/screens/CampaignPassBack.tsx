/*
 * Gathers photos in the groups of `photoGroups` and sends them as one pass-back. The photos are
 * held by group in a single state object, and `submit` flattens them into one list in which each
 * photo carries the type of its group. `useSave` runs the request and gets the step back to the
 * screen before as its callback.
 */
import { useSave } from 'app/components/form/useSave';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { SectionCard } from 'app/components/record/SectionCard';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import type { UploadedPhoto } from 'framework/core/upload';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import type { PassBackPhoto } from '../campaignService';
import { campaigns } from '../campaigns';
import { photoGroups } from '../photoGroups';
import type { CampaignRoutes } from '../routes';

/**
 * Per group, so one pass-back has at most six photos.
 */
const MOST = 3;

type Photos = Record<PassBackPhoto['type'], readonly UploadedPhoto[]>;

/** Passes photos back that show how the store carries out a campaign. */
export default function CampaignPassBack({ params }: { params: CampaignRoutes['CampaignPassBack'] }) {
  // Each grid changes its own key through an updater function, so it starts from the latest state
  // and keeps what the other group has just received.
  const [photos, setPhotos] = useState<Photos>({ full: [], other: [] });
  const { save, isSaving } = useSave(() => router.pop());

  const submit = () => {
    // Both groups need a photo: three in one and none in the other send nothing.
    if (!photos.full.length || !photos.other.length) return Toast.info('门店全景或其他至少上传一张');
    // Two photos in `full` and one in `other` give the types full, full, other. `type` stands
    // after the spread, so it wins over a field of that name in the photo.
    const images = photoGroups.flatMap(({ type }) => photos[type].map((photo) => ({ ...photo, type })));
    const backBy = user.getState().baseInfo.user?.realName;
    save(
      () => dispatch(campaigns.postPassBack({ activityId: params.activityId ?? -1, backBy, images })),
      '保存成功',
    );
  };

  // While the request runs, the scroll area takes no touches, so the photos on the screen stay
  // those that were sent.
  return (
    <EditorFrame title="回传">
      <ScrollView contentContainerStyle={styles.body} style={isSaving && styles.saving}>
        {photoGroups.map(({ type, title, tip }) => (
          <SectionCard key={type} label={title} showIcon contentStyle={styles.photos}>
            <PhotoGrid
              images={photos[type]}
              max={MOST}
              ossPath="item-activity_"
              title={title}
              onChangeFile={(changed) => setPhotos((held) => ({ ...held, [type]: changed }))}
            />
            <Text style={styles.tip}>{tip}</Text>
          </SectionCard>
        ))}
        <Button disabled={isSaving} onPress={submit}>
          保存
        </Button>
      </ScrollView>
      <LoadingMark visible={isSaving} />
    </EditorFrame>
  );
}

const styles = createStyles({
  body: { padding: theme.padding, paddingTop: 4 },
  saving: { pointerEvents: 'none' },
  // The grid brings a margin of its own.
  photos: { paddingLeft: 6, paddingRight: theme.padding, paddingBottom: theme.padding },
  tip: { marginLeft: 6, fontSize: 12, lineHeight: 18, color: theme.gray },
});
