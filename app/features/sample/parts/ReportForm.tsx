/*
 * Lets a store pick goods, take the photos and add a remark, then sends them as one report, new or
 * corrected. The remark belongs to the form, while goods and photos are held in local state and
 * checked beside it. Photos are kept by slot, so their place in the array ties together the slot
 * list, the saved images and the missing-photo messages. The draft goes through a sender made once
 * per mount, and a successful save leaves the page.
 */
import { DashSection } from 'app/components/DashSection';
import { CheckedCard } from 'app/components/form/CheckedCard';
import { CheckedPart } from 'app/components/form/CheckedPart';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { sendOnce } from 'app/components/form/sendOnce';
import { missingPhoto, showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormContent } from 'app/components/page/FormPage';
import { PhotoSlot } from 'app/components/photos/PhotoSlot';
import { SectionCard } from 'app/components/record/SectionCard';
import { configCenter } from 'app/features/config/configCenter';
import { ItemRow } from 'app/features/goods/parts/ItemRow';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { areSamePhotos } from 'framework/core/upload';
import { useForm } from 'framework/ui-kit/Form';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { goodsOf, missingOf, photoSections, type SampleGoods, type SlotPhotos, slots } from '../sampleForm';
import type { SampleDraft, SamplePhoto, SampleRecord } from '../sampleService';
import { samples } from '../samples';
import { ExamplePhotos } from './ExamplePhotos';

const sender = (opened?: SampleRecord) =>
  sendOnce({
    opened,
    send: (sample: SampleDraft) => dispatch(samples.save(sample)),
    // Looks through all the reports of the draft's store for one with the same photos; goods and
    // remark play no part in the match.
    find: async (sent) =>
      (await dispatch(samples.getAll(sent.storeId))).find((sample) =>
        areSamePhotos(sample.images, sent.images),
      ),
    // The id goes in last, replacing the undefined one that a new draft carries.
    change: ({ id }, sample) => dispatch(samples.save({ ...sample, id })),
    load: ({ id }) => dispatch(samples.getDetail(id)),
  });

/** Reports how the store shows a new product, or corrects such a report. */
export function ReportForm({ sample }: { sample: SampleRecord | null }) {
  const form = useForm<{ remark: string }>();
  const [goods, setGoods] = useState<SampleGoods | undefined>(() => (sample ? goodsOf(sample) : undefined));
  // Saved images fill the slots by place. A record with three images fills places 0 to 2 and
  // leaves 3 and 4 undefined, so the array has one element per slot from the start.
  const [photos, setPhotos] = useState<SlotPhotos>(() =>
    slots.map((_slot, place) => sample?.images?.[place]),
  );
  const examples = useModel(configCenter);
  const { storeId } = useOpenedStore();
  // A missing report comes in as null, while the sender marks a new one by undefined.
  const [send] = useState(() => sender(sample ?? undefined));
  const { save, isSaving } = useSave(() => router.pop());
  // Asks for the example pictures once per mount; they are read from the config model above.
  useEffect(() => {
    dispatch(configCenter.getNewProductSample());
  }, []);

  // Replaces one place and copies the rest, which keeps the length and the slot order; leaving out
  // the photo empties that slot.
  const setPhoto = (place: number, photo?: SamplePhoto) =>
    setPhotos((held) => held.map((old, its) => (its === place ? photo : old)));

  const submit = () =>
    form.validateFields((errors, { remark }) => {
      // Goods are no form field, so the form's errors say nothing about them. This check also lets
      // the draft below read the goods without guards.
      if (errors || !goods) return showFormError(errors);
      // Turns the picked goods back into the report's field names, the reverse of goodsOf, except
      // that the picture is sent as itemImage and read back from mainImage. The images stay in
      // slot order, because reopening the report matches them to slots by place.
      const draft: SampleDraft = {
        id: sample?.id,
        createdBy: user.getState().detailInfo.name ?? '',
        storeId,
        images: photos.filter((photo) => !!photo),
        itemCode: goods.itemCode,
        itemId: goods.itemId,
        itemImage: goods.image,
        itemName: goods.name,
        leafCategoryId: goods.leafCategoryId,
        specification: goods.model,
        remark,
      };
      save(() => send(draft), sample ? '修改成功' : '创建成功');
    });

  // The goods and photos are handed over as held, since the form's own values do not include them.
  return (
    <FormContent form={form} onSave={submit} isSaving={isSaving} held={[goods, photos]}>
      <CheckedPart isCard problem={!goods && '请选择商品'}>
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
      </CheckedPart>
      {photoSections.map(({ title, type }) => {
        // Gives the message of the first empty slot in this section: with places 3 and 4 both
        // empty, the one for place 3 is shown until it is filled.
        const missing = missingOf(type, photos);
        // The slots are walked in full and filtered inside the loop, so place remains the index
        // into all photos; filtering beforehand would number the item slots from 0 instead of 2.
        // Each new photo is stamped with the section's type, by which the detail view later groups
        // it.
        return (
          <CheckedCard key={type} label={title} missing={!!missing && missingPhoto(missing)}>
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
          </CheckedCard>
        );
      })}
      <RemarkCard remark={sample?.remark} />
    </FormContent>
  );
}

const styles = createStyles({
  goods: { paddingHorizontal: theme.padding, borderRadius: theme.radius },
  remove: { marginVertical: -12, marginRight: -12 },
  photos: { flexDirection: 'row', gap: 12, padding: theme.padding },
});
