/*
 * Gathers photos by group and files them as one pass-back for the opened store. `submit` runs the
 * form's checks first, then joins the groups into one typed list, adds the user's name and the
 * store, and saves through `passBackOnce`. A user without the right `campaign_list` gets a
 * refusal.
 */
import { sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { areSamePhotos, type UploadedPhoto } from 'framework/core/upload';
import { useForm } from 'framework/ui-kit/Form';
import { useState } from 'react';
import type { PassBackDraft, PassBackPhoto } from '../campaignService';
import { campaigns } from '../campaigns';
import { photoGroups } from '../photoGroups';
import type { CampaignRoutes } from '../routes';

type Photos = Record<PassBackPhoto['type'], readonly UploadedPhoto[]>;

/**
 * Gives `sendOnce` the request itself and a way to look for its result. A stored pass-back is
 * recognised by its photos among those of the same store and campaign.
 */
const passBack = () =>
  sendOnce({
    send: (draft: PassBackDraft) => dispatch(campaigns.postPassBack(draft)),
    find: async ({ storeId, activityId, images }) =>
      (await dispatch(campaigns.getPassBacks({ storeId, activityId }))).find((one) =>
        areSamePhotos(one.images, images),
      ),
    stands: ({ images }) => `已回传${images.length}张照片`,
  });

/** Passes photos back that show how the store carries out a campaign. */
export default function PassBackForm({ params }: { params: CampaignRoutes['CampaignPassBack'] }) {
  const [photos, setPhotos] = useState<Photos>({ full: [], other: [] });
  const form = useForm();
  const { store, storeId, may } = useOpenedStore();
  // `useState` gets the function itself and calls it on the first render, so each try to save goes
  // through the same `passBackOnce`. Calling `passBack()` in the body would make a new one with
  // each render.
  const [passBackOnce] = useState(passBack);
  const { save, isSaving } = useSave(() => router.pop());

  const submit = () =>
    form.validateFields((errors) => {
      // With an error in the checks nothing is sent, and the photos stay in the state for the next
      // try.
      if (errors) return showFormError(errors);
      // Follows the order of `photoGroups`, whichever group was filled first: one photo in `other`
      // and then two in `full` are sent as full, full, other.
      const images = photoGroups.flatMap(({ type }) => photos[type].map((photo) => ({ ...photo, type })));
      const backBy = user.getState().detailInfo.name;
      const draft = { activityId: params.activityId, backBy, images, storeName: store.name, storeId };
      save(() => passBackOnce(draft), '保存成功');
    });

  return (
    <FormPage
      title="回传"
      refusal={!may('campaign_list') && '您没有回传照片的权限'}
      form={form}
      onSave={submit}
      isSaving={isSaving}
      held={photos}
    >
      {photoGroups.map(({ type, title, tip }) => (
        <PhotoCard
          key={type}
          label={title}
          missing="门店全景或其他至少上传一张"
          images={photos[type]}
          ossPath="item-activity_"
          title={title}
          note={tip}
          onChangeFile={(changed) => setPhotos((held) => ({ ...held, [type]: changed }))}
        />
      ))}
    </FormPage>
  );
}
