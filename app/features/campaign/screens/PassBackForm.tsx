import { CheckedCard } from 'app/components/form/CheckedCard';
import { sendOnce } from 'app/components/form/sendOnce';
import { missingPhoto, showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { areSamePhotos, type UploadedPhoto } from 'framework/core/upload';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Text } from 'react-native';
import type { PassBackPhoto } from '../campaignService';
import { campaigns, type NewPassBack } from '../campaigns';
import { photoGroups } from '../photoGroups';
import type { CampaignRoutes } from '../routes';

const MOST = 3;

type Photos = Record<PassBackPhoto['type'], readonly UploadedPhoto[]>;

const passBack = () =>
  sendOnce({
    send: (draft: NewPassBack) => dispatch(campaigns.postPassBack(draft)),
    find: async ({ activityId, images }) =>
      (await dispatch(campaigns.getPassBacks(activityId))).find((one) => areSamePhotos(one.images, images)),
    stands: ({ images }) => `已回传${images.length}张照片`,
  });

/** Passes photos back that show how the store carries out a campaign. */
export default function PassBackForm({ params }: { params: CampaignRoutes['CampaignPassBack'] }) {
  const [photos, setPhotos] = useState<Photos>({ full: [], other: [] });
  const form = useForm();
  const [passBackOnce] = useState(passBack);
  const { save, isSaving } = useSave(() => router.pop());

  const submit = () =>
    form.validateFields((errors) => {
      if (errors) return showFormError(errors);
      const images = photoGroups.flatMap(({ type }) => photos[type].map((photo) => ({ ...photo, type })));
      const backBy = user.getState().detailInfo.name;
      save(() => passBackOnce({ activityId: params.activityId, backBy, images }), '保存成功');
    });

  return (
    <FormPage title="回传" form={form} onSave={submit} isSaving={isSaving} held={photos}>
      {photoGroups.map(({ type, title, tip }) => (
        <CheckedCard
          key={type}
          label={title}
          problem={!photos[type].length && missingPhoto('门店全景或其他至少上传一张')}
          contentStyle={styles.photos}
        >
          <PhotoGrid
            images={photos[type]}
            max={MOST}
            ossPath="item-activity_"
            title={title}
            onChangeFile={(changed) => setPhotos((held) => ({ ...held, [type]: changed }))}
          />
          <Text style={styles.tip}>{tip}</Text>
        </CheckedCard>
      ))}
    </FormPage>
  );
}

const styles = createStyles({
  photos: { paddingHorizontal: theme.padding, paddingBottom: theme.padding },
  tip: { fontSize: 12, lineHeight: 18, color: theme.gray },
});
