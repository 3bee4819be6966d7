import type { GoodsRow } from 'app/features/goods/goodsTypes';
import type { SamplePhoto, SampleRecord } from './sampleService';

interface Slot {
  /** What the photo shows. */
  label: string;
  type: SamplePhoto['type'];
  missing: string;
}

/** The photos of a report, in the order in which it holds them. */
export const slots: readonly Slot[] = [
  { label: '店内全景', type: 'store', missing: '请上传店内全景图' },
  { label: '展区全景', type: 'store', missing: '请上传展区全景图' },
  { label: '正面', type: 'item', missing: '请上传产品正面图' },
  { label: '左侧45°', type: 'item', missing: '请上传产品左侧45°图' },
  { label: '右侧45°', type: 'item', missing: '请上传产品右侧45°图' },
];

export const photoSections = [
  { title: '门店照片', type: 'store' },
  { title: '产品全景区照', type: 'item' },
] as const;

/** By slot; one that is still empty has none. */
export type SlotPhotos = readonly (SamplePhoto | undefined)[];

export type SampleGoods = Pick<
  GoodsRow,
  'itemId' | 'itemCode' | 'name' | 'model' | 'image' | 'leafCategoryId'
>;

export const goodsOf = (sample: SampleRecord): SampleGoods => ({
  itemId: sample.itemId,
  itemCode: sample.itemCode,
  name: sample.itemName,
  model: sample.specification,
  image: sample.mainImage,
  leafCategoryId: sample.leafCategoryId,
});

/** What is missing in a section. */
export const missingOf = (type: Slot['type'], photos: SlotPhotos): string | undefined =>
  slots.find((slot, place) => slot.type === type && !photos[place])?.missing;
