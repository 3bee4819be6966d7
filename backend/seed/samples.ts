/*
 * Makes the reports that stores sent in about new products on show. Each row of `shown` yields as
 * many reports as it counts, with product, author, date and state worked out from the place in
 * that row, and the reports of all stores are then merged by date. The dates hang on the clock, so
 * they move along with the day of seeding.
 */
import type { SampleRecord } from 'app/features/sample/sampleService';
import dayjs from 'dayjs';
import { now } from '../clock';
import { type Goods, goods } from './catalogue';
import { people, stores } from './people';
import { samplePhotoOf, views } from './samplePictures';

export interface StoredSample extends SampleRecord {
  storeId: number;
}

const rejections = ['展区全景照片过暗，请在开灯后重新拍摄', '样机没有贴价签，请补贴后重拍正面照'];
const remarks = ['', '摆在进门右手边第一个展台', '', '样机已通电，可以现场演示'];

/** The photos of a report, in its order. */
const photosOf = ({ image }: Goods): SampleRecord['images'] =>
  views.map((view, place) => ({
    name: `new-product_${view}.svg`,
    url: samplePhotoOf(view, image),
    type: place < 2 ? 'store' : 'item',
  }));

/**
 * The row's index goes into the ids: the first store gets 8123 down to 8101, the second 8204 down
 * to 8201. A count above 100 would run into the next store's ids.
 */
const shown: [storeId: number, authors: string[], count: number][] = [
  [stores.east.id, [people.clerk.realName, people.owner.realName, people.both.realName], 23],
  [stores.west.id, [people.owner.realName], 4],
  [stores.south.id, [people.single.realName], 3],
];

/** The latest first. Of each store's the first two wait for the head office, and the next two were rejected. */
export const seedSamples = (): StoredSample[] =>
  shown
    .flatMap(([storeId, authors, count], shop) =>
      Array.from({ length: count }, (_, place): StoredSample => {
        const item = goods[(place * 7 + shop * 3) % goods.length] as Goods;
        // Places 0 and 1 wait, 2 and 3 are rejected, later ones are approved. A store with three
        // reports so has one rejected and none approved.
        const auditStatus = place < 2 ? 0 : place < 4 ? -1 : 1;
        return {
          id: 8100 + shop * 100 + count - place,
          storeId,
          createdBy: authors[place % authors.length] ?? '',
          createdAt: dayjs(now())
            .subtract(place * 6 + shop, 'day')
            .subtract(2 + place * 17, 'minute')
            .valueOf(),
          itemId: item.itemId,
          itemCode: item.itemCode,
          itemName: item.name,
          specification: item.model,
          leafCategoryId: item.leafCategoryId,
          mainImage: item.image,
          images: photosOf(item),
          remark: remarks[place % remarks.length],
          auditStatus,
          rejectReason: auditStatus < 0 ? rejections[place % 2] : '',
        };
      }),
    )
    .sort((one, other) => Number(other.createdAt) - Number(one.createdAt));
