import { DashSection } from 'app/components/DashSection';
import { createOnce } from 'app/components/form/createOnce';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { showMissingPhoto } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { PhotoSlot } from 'app/components/photos/PhotoSlot';
import { SectionCard } from 'app/components/record/SectionCard';
import { configCenter } from 'app/features/config/configCenter';
import { ItemRow } from 'app/features/goods/parts/ItemRow';
import { currentStoreId } from 'app/features/home/storeDetail';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ExamplePhotos } from '../parts/ExamplePhotos';
import type { SampleRoutes } from '../routes';
import { goodsOf, missingOf, photoSections, type SampleGoods, type SlotPhotos, slots } from '../sampleForm';
import type { SampleDraft, SamplePhoto } from '../sampleService';
import { samples } from '../samples';

const sendOnce = () =>
  createOnce(
    (sample: SampleDraft) => dispatch(samples.findByPhotos(sample)),
    (sample: SampleDraft) => dispatch(samples.save(sample)),
  );

/** Reports how the store shows a new product, or corrects such a report. */
export default function SampleForm({ params }: { params: NonNullable<SampleRoutes['NewProductCreate']> }) {
  const [sample] = useState(params.detail);
  const form = useForm<{ remark: string }>();
  const [goods, setGoods] = useState<SampleGoods | undefined>(() => sample && goodsOf(sample));
  const [photos, setPhotos] = useState<SlotPhotos>(() =>
    slots.map((_slot, place) => sample?.images?.[place]),
  );
  const examples = useModel(configCenter);
  const [send] = useState(sendOnce);
  const { save, isSaving } = useSave(() => router.pop());
  useEffect(() => {
    dispatch(configCenter.getNewProductSample());
  }, []);

  const setPhoto = (place: number, photo?: SamplePhoto) =>
    setPhotos((held) => held.map((old, its) => (its === place ? photo : old)));

  const submit = () => {
    if (!goods) return Toast.info('请选择商品');
    const missing = missingOf(photos);
    if (missing) return showMissingPhoto(missing);
    const draft: SampleDraft = {
      id: sample?.id,
      createdBy: user.getState().detailInfo.name ?? '',
      storeId: currentStoreId(),
      images: photos.filter((photo) => !!photo),
      itemCode: goods.itemCode,
      itemId: goods.itemId,
      itemImage: goods.image,
      itemName: goods.name,
      leafCategoryId: goods.leafCategoryId,
      specification: goods.model,
      remark: form.getFieldValue('remark') ?? '',
    };
    save(() => send(draft), sample ? '修改成功' : '创建成功');
  };

  return (
    <FormPage
      title={sample ? '编辑新品上样' : '创建新品上样'}
      form={form}
      onSave={submit}
      isSaving={isSaving}
    >
      {goods ? (
        <SectionCard label="商品信息">
          <ItemRow
            item={goods}
            style={styles.goods}
            operation={
              <IconButton
                icon="antkeluoic_shanchu"
                label="删除商品"
                onPress={() => setGoods(undefined)}
                style={styles.remove}
              />
            }
          />
        </SectionCard>
      ) : (
        <DashSection
          title="添加商品"
          onPress={() => router.push('ItemCategory', { getRow: (row) => setGoods(row) })}
        />
      )}
      {photoSections.map(({ title, type }) => (
        <SectionCard key={type} label={title}>
          <View style={styles.photos}>
            {slots.map(
              ({ label, type: its }, place) =>
                its === type && (
                  <PhotoSlot
                    key={label}
                    label={label}
                    icon="antcameraO"
                    ossPath="new-product_"
                    hideLibraryButton
                    photo={photos[place]}
                    onChange={(photo) => setPhoto(place, photo && { ...photo, type })}
                  />
                ),
            )}
          </View>
          <ExamplePhotos photos={type === 'store' ? examples.storeSampleImg : examples.newOnSampleImg} />
        </SectionCard>
      ))}
      <RemarkCard remark={sample?.remark} />
    </FormPage>
  );
}

const styles = createStyles({
  goods: { paddingHorizontal: theme.padding, borderRadius: theme.radius },
  remove: { marginVertical: -12, marginRight: -12 },
  photos: { flexDirection: 'row', gap: 12, padding: theme.padding },
});
