/*
 * Files or corrects a customer visit. Typed texts belong to the form, while everything picked
 * (region, date, service, categories, photos) belongs to the `choices` state. On saving, the form
 * is validated first and both halves are then joined into one draft, with categories and photos
 * turned into JSON text. The `missing` props carry the message for a pick that is still lacking,
 * and false once it is made.
 */
import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { DateRow } from 'app/components/form/DateRow';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { showFormError } from 'app/components/form/showFormError';
import { useToday } from 'app/components/page/useToday';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { SectionCard } from 'app/components/record/SectionCard';
import { PersonFields } from 'app/features/config/parts/PersonFields';
import { CategoryRow } from 'app/features/goods/parts/CategoryRow';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { dayOf } from 'framework/core/day';
import { photosIn, unpacked } from 'framework/core/unpacked';
import { useForm } from 'framework/ui-kit/Form';
import { useState } from 'react';
import { RecordFormPage } from '../parts/RecordFormPage';
import { useRecordSave } from '../parts/useRecordSave';
import { visits } from '../records';
import type { CollectionRoutes } from '../routes';
import {
  exchanges,
  ownerFields,
  photoGroups,
  remarkRules,
  SAFETY_CHECK,
  serviceTypes,
  type VisitChoices,
} from '../visit';

/**
 * Gives a new visit an address with these fields as strings; a stored address overrides them.
 */
const noPlace = { adCode: '', longitude: '', latitude: '' };

/** Files a visit to a customer after the sale, or corrects it. */
export default function VisitForm({
  params,
}: {
  params: CollectionRoutes['DataCollectionSaleServiceDetailCreate'];
}) {
  // Fixed at the first render, so the form keeps correcting the record it was opened with.
  const [visit] = useState(params.item);
  // Also the latest day that the date row offers.
  const now = useToday();
  const form = useForm<{
    name: string;
    mobile: string;
    address: string;
    doorplate: string;
    remark: string;
  }>();
  // A new visit starts as a safety check without interest in an exchange, with no date and no
  // photos. Stored categories are read only if exchange is 1, and broken or missing photo text is
  // left to photosIn.
  const [choices, setChoices] = useState<VisitChoices>(() => ({
    address: { ...noPlace, ...visit?.addressDTO },
    serviceDate: visit?.serviceDate ?? '',
    serviceType: visit?.serviceType ?? SAFETY_CHECK,
    exchange: visit?.exchange ?? 0,
    categories: visit?.exchange === 1 ? unpacked(visit.exchangeCategory, []) : [],
    photos: { serPicJson: photosIn(visit?.serPicJson), custPicJson: photosIn(visit?.custPicJson) },
  }));
  // Replaces whole fields of the latest state. A nested value such as `address` must therefore be
  // passed complete, or its other parts are lost.
  const choose = (change: Partial<VisitChoices>) => setChoices((held) => ({ ...held, ...change }));
  const { address, serviceDate, serviceType, exchange, categories, photos } = choices;
  const { store, storeId } = useOpenedStore();
  const { save, isSaving } = useRecordSave(visits, visit);

  // The form's `address` is just the street, renamed because the picked address has that name
  // here. Street and doorplate are spread last, so they replace the older texts in a stored
  // address. Categories stay in the state when the user switches to no exchange, but are saved as
  // '[]': pick two, choose 0, and none is stored; switch back to 1 before saving and both are
  // there again.
  const submit = () =>
    form.validateFields((errors, { address: street, doorplate, remark, ...person }) => {
      // Stops here on an error, so the draft is built from validated texts only.
      if (errors) return showFormError(errors);
      save({
        ...person,
        id: visit?.id,
        activityId: params.activityId,
        storeId: visit?.storeId ?? storeId,
        addressDTO: { ...address, address: street, doorplate },
        serviceDate,
        serviceType,
        exchange,
        exchangeCategory: JSON.stringify(exchange === 1 ? categories : []),
        serPicJson: JSON.stringify(photos.serPicJson),
        custPicJson: JSON.stringify(photos.custPicJson),
        remark,
      });
    });

  // Picking another region empties longitude and latitude, since the old point belongs to the
  // former place. Photos are changed through setChoices and not `choose`, because the new list
  // must be merged into the latest `photos`: if both groups change close together, neither
  // overwrites the other. The category row exists only while exchange is 1, and so does its
  // message.
  return (
    <RecordFormPage
      title={`${visit ? '编辑' : '创建'}销服资料收集`}
      records={visits}
      params={params}
      form={form}
      onSave={submit}
      isSaving={isSaving}
      held={choices}
    >
      <SectionCard label="业主信息">
        <PersonFields
          fields={ownerFields}
          person={{ ...address, name: visit?.name, mobile: visit?.mobile }}
          region={address}
          near={store}
          regionMissing={!address.province && '所在地区: 请选择所在地区'}
          onRegionChange={(region) =>
            choose({ address: { ...address, ...region, longitude: '', latitude: '' } })
          }
        />
      </SectionCard>
      <SectionCard label="服务信息">
        <DateRow
          label="服务日期"
          title="选择服务日期"
          hint="请选择服务日期"
          missing={!serviceDate && '服务日期: 请选择服务日期'}
          day={dayOf(serviceDate)}
          maxDate={now}
          onChange={(day) => choose({ serviceDate: day })}
        />
        <Divider />
        <ChoiceRow
          label="服务类型"
          options={serviceTypes}
          value={serviceType}
          onChange={(value) => choose({ serviceType: value })}
        />
        <Divider />
        <ChoiceRow
          label="是否有换购意向"
          options={exchanges}
          value={exchange}
          onChange={(value) => choose({ exchange: value })}
        />
        {exchange === 1 && <Divider />}
        {exchange === 1 && (
          <CategoryRow
            label="意向品类"
            missing={!categories.length && '意向品类: 请选择至少一个意向品类'}
            hint="请选择意向品类"
            title="请选择品类"
            value={categories}
            onChange={(chosen) => choose({ categories: chosen })}
          />
        )}
      </SectionCard>
      {photoGroups.map(({ key, ...group }) => (
        <PhotoCard
          key={key}
          {...group}
          images={photos[key]}
          max={3}
          ossPath="sale-service_"
          onChangeFile={(list) =>
            setChoices((held) => ({ ...held, photos: { ...held.photos, [key]: list } }))
          }
        />
      ))}
      <RemarkCard label="客服反馈/服务心得" rules={remarkRules} remark={visit?.remark} />
    </RecordFormPage>
  );
}
