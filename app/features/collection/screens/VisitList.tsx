/*
 * Lists the store's customer visits, with a card that sums up the owner, the service and the
 * feedback. Entering the screen leads to the shared list model, and its rows come back through
 * `card`, which unpacks the stored JSON texts for photos and categories.
 */
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { addressLine } from 'app/components/record/address';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import { photosIn, unpacked } from 'framework/core/unpacked';
import type { VisitRecord } from '../collectionService';
import { RecordListPage } from '../parts/RecordListPage';
import { visits } from '../records';
import { SAFETY_CHECK } from '../visit';

/**
 * The list looks up its one activity itself, so no params have to be held first.
 */
export const { onEnter } = visits;

/**
 * Each photo is tagged with its group, since both kinds share one strip; service photos come
 * first.
 */
const card = (visit: VisitRecord) => {
  const { name, mobile, addressDTO, serviceDate, serviceType, exchange, exchangeCategory } = visit;
  const photos = [
    ...photosIn(visit.serPicJson).map((photo) => ({ ...photo, group: '服务照片' })),
    ...photosIn(visit.custPicJson).map((photo) => ({ ...photo, group: '客户合影' })),
  ];
  // The categories row is there only for exchange 1, with the names joined by spaces. A
  // serviceType other than SAFETY_CHECK reads as 清洗. Without photos `more` is false and no strip
  // is drawn.
  return {
    title: name,
    facts: [
      { label: '业主手机：', value: mobile },
      { label: '服务日期：', value: dayOf(serviceDate) ?? '--' },
      { label: '地址：', value: addressLine(addressDTO ?? {}), wide: true },
      { label: '服务内容：', value: serviceType === SAFETY_CHECK ? '安检' : '清洗' },
      { label: '意向换购：', value: exchange === 1 ? '有意向' : '没有意向' },
      exchange === 1 && {
        label: '意向品类：',
        value: unpacked<{ name: string }[]>(exchangeCategory, [])
          .map((category) => category.name)
          .join(' '),
        wide: true,
      },
      { label: '服务反馈/客户意见：', value: visit.remark, wide: true },
      { label: '信息填报人：', value: visit.createdBy },
      { label: '填报时间：', value: dayOf(visit.createdAt) ?? '--' },
    ],
    more: photos.length > 0 && <PhotoStrip photos={photos} />,
  };
};

/** The store's visits to customers after the sale. */
export default function VisitList() {
  return (
    <RecordListPage
      title="销服资料收集列表"
      records={visits}
      openForm={(form) => router.push('DataCollectionSaleServiceDetailCreate', form)}
      card={card}
    />
  );
}
