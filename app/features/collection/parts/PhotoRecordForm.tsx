/*
 * Collects photos, a remark and, if wanted, a name and a mobile number, and files them as one
 * record of an activity. The typed texts live in the form, the photos in state beside it, and
 * `submit` joins the two into a draft for `useRecordSave`. `RecordFormPage` supplies the frame and
 * the facts about the activity.
 */
import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { showFormError } from 'app/components/form/showFormError';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { SectionCard } from 'app/components/record/SectionCard';
import { mobile } from 'app/features/config/personRules';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { photosIn } from 'framework/core/unpacked';
import type { UploadedPhoto } from 'framework/core/upload';
import { useForm } from 'framework/ui-kit/Form';
import { useState } from 'react';
import type { CommonRecord } from '../collectionService';
import { commonRecords } from '../records';
import type { FormParams } from '../routes';
import { RecordFormPage } from './RecordFormPage';
import { useRecordSave } from './useRecordSave';

const MOST = 5;
const mobileRules = [{ pattern: mobile.pattern, message: '请输入正确的11位手机号' }];

interface PhotoRecordFormProps {
  params: FormParams<CommonRecord>;
  title: string;
  photosLabel: string;
  /** Asks whom the photos come from. */
  hasContact?: boolean;
  /** What the user reads when the record is filed. */
  done?: string;
}

/** Files photos and a remark for an activity. */
export function PhotoRecordForm({ params, title, photosLabel, hasContact, done }: PhotoRecordFormProps) {
  // Held from the first render, so that the initial texts, the photos and the save all go by the
  // same record even if the params change later.
  const [item] = useState(params.item);
  // Name and mobile are optional because their inputs are drawn only with `hasContact`.
  const form = useForm<{ name?: string; mobile?: string; remark: string }>();
  const [photos, setPhotos] = useState<readonly UploadedPhoto[]>(() => photosIn(item?.scenePicJson));
  const { storeId } = useOpenedStore();
  const { save, isSaving } = useRecordSave(commonRecords, item);

  const submit = () =>
    form.validateFields((errors, texts) => {
      // Nothing is sent while a field has an error; the user is shown the errors instead.
      if (errors) return showFormError(errors);
      const { activityId } = params;
      const scenePicJson = JSON.stringify(photos);
      // A record being corrected keeps its own store, even if another one is open now; a new
      // record takes the opened store. Its `id` is undefined then, by which `useRecordSave` picks
      // the message for a created record, unless `done` is given.
      save({ ...texts, id: item?.id, activityId, storeId: item?.storeId ?? storeId, scenePicJson }, done);
    });

  return (
    <RecordFormPage
      title={title}
      records={commonRecords}
      params={params}
      form={form}
      onSave={submit}
      isSaving={isSaving}
      held={photos}
    >
      {hasContact && (
        <SectionCard label="用户信息">
          <FloatingLabelInput
            holderText="姓名"
            maxLength={20}
            fieldProps={{ name: 'name', initialValue: item?.name }}
          />
          <Divider />
          <FloatingLabelInput
            holderText="手机号码"
            type="number"
            maxLength={mobile.maxLength}
            fieldProps={{ name: 'mobile', initialValue: item?.mobile, rules: mobileRules }}
          />
        </SectionCard>
      )}
      <PhotoCard
        label={photosLabel}
        missing="请上传最少一张图片"
        images={photos}
        max={MOST}
        tips
        ossPath="data-collection_"
        onChangeFile={setPhotos}
      />
      <RemarkCard remark={item?.remark} />
    </RecordFormPage>
  );
}
