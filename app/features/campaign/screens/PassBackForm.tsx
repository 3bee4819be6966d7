import { showMissingPhoto } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { SectionCard } from 'app/components/record/SectionCard';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import type { UploadedPhoto } from 'framework/core/upload';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Text } from 'react-native';
import type { PassBackPhoto } from '../campaignService';
import { campaigns } from '../campaigns';
import { photoGroups } from '../photoGroups';
import type { CampaignRoutes } from '../routes';

const MOST = 3;

type Photos = Record<PassBackPhoto['type'], readonly UploadedPhoto[]>;

/** Passes photos back that show how the store carries out a campaign. */
export default function PassBackForm({ params }: { params: CampaignRoutes['CampaignPassBack'] }) {
  const [photos, setPhotos] = useState<Photos>({ full: [], other: [] });
  const form = useForm();
  const { save, isSaving } = useSave(() => router.pop());

  const submit = () => {
    if (!photos.full.length || !photos.other.length) return showMissingPhoto('门店全景或其他至少上传一张');
    const images = photoGroups.flatMap(({ type }) => photos[type].map((photo) => ({ ...photo, type })));
    const backBy = user.getState().detailInfo.name;
    save(
      () => dispatch(campaigns.postPassBack({ activityId: params.activityId, backBy, images })),
      '保存成功',
    );
  };

  return (
    <FormPage title="回传" form={form} onSave={submit} isSaving={isSaving}>
      {photoGroups.map(({ type, title, tip }) => (
        <SectionCard key={type} label={title} contentStyle={styles.photos}>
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
    </FormPage>
  );
}

const styles = createStyles({
  photos: { paddingHorizontal: theme.padding, paddingBottom: theme.padding },
  tip: { fontSize: 12, lineHeight: 18, color: theme.gray },
});
