import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { showMissingPhoto } from 'app/components/form/showFormError';
import { SectionCard } from 'app/components/record/SectionCard';
import { mobile } from 'app/features/config/personRules';
import { currentStoreId } from 'app/features/home/storeDetail';
import { photosIn } from 'framework/core/unpacked';
import type { UploadedPhoto } from 'framework/core/upload';
import { useForm } from 'framework/ui-kit/Form';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import type { CommonRecord } from '../collectionService';
import { commonRecords } from '../records';
import type { FormParams } from '../routes';
import { PhotoSection } from './PhotoSection';
import { RecordFormPage } from './RecordFormPage';
import { useRecordSave } from './useRecordSave';

const MOST = 5;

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
  const [item] = useState(params.item);
  const form = useForm<{ name?: string; mobile?: string; remark: string }>();
  const [photos, setPhotos] = useState<readonly UploadedPhoto[]>(() => photosIn(item?.scenePicJson));
  const { save, isSaving } = useRecordSave(commonRecords);

  const submit = () => {
    const texts = form.getFieldsValue();
    if (texts.mobile && !mobile.pattern.test(texts.mobile)) return Toast.info('请输入正确的11位手机号');
    if (!photos.length) return showMissingPhoto('请上传最少一张图片');
    const { activityId } = params;
    const scenePicJson = JSON.stringify(photos);
    save({ ...texts, id: item?.id, activityId, storeId: currentStoreId(), scenePicJson }, done);
  };

  return (
    <RecordFormPage
      title={title}
      records={commonRecords}
      params={params}
      form={form}
      onSave={submit}
      isSaving={isSaving}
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
            fieldProps={{ name: 'mobile', initialValue: item?.mobile }}
          />
        </SectionCard>
      )}
      <PhotoSection
        label={photosLabel}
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
