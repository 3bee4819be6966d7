import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { readRows } from 'framework/core/lists';
import { bodyOf, given, type Page, type PageQuery, path, recordOf } from 'framework/core/request';
import type { UploadedPhoto } from 'framework/core/upload';

export interface SamplePhoto extends UploadedPhoto {
  /** Of the store, or of the goods on show. */
  type: 'store' | 'item';
}

interface SampleBase {
  createdBy: string;
  itemId: number;
  itemCode: string;
  itemName: string;
  /** The goods' model. */
  specification: string;
  leafCategoryId?: number;
  remark?: string;
}

/** How a store shows a new product, as it reports it; without an id the report is new. */
export interface SampleDraft extends SampleBase {
  id?: number;
  storeId?: number;
  /** The store from within, its display, and the goods from the front, the left and the right. */
  images: readonly SamplePhoto[];
  /** The goods' picture. */
  itemImage?: string;
}

/** A store's report of how it shows a new product. */
export interface SampleRecord extends SampleBase {
  id: number;
  /** In the order of the draft's. */
  images: readonly SamplePhoto[];
  /** The goods' picture. */
  mainImage?: string;
  /** 0 waits for the head office, 1 approved, -1 rejected. */
  auditStatus: number;
  rejectReason?: string;
  createdAt: Moment;
}

/** What the store's dealer reads of it besides. */
export interface DealerSample extends SampleRecord {
  dealerName: string;
  storeName: string;
  storeAddress?: string;
  /** Values of the dictionaries "STORE_CHANNEL_TYPE" and "STORE_TYPE". */
  channelType?: string;
  storeType?: string;
}

const STORE = '/api/vorn/dms';

const withPhotos = <Sample extends SampleRecord>(sample: Sample): Sample => ({
  ...sample,
  images: sample.images ?? [],
});

const samplesOf = async <Sample extends SampleRecord>(request: Parameters<typeof bodyOf>[0]) =>
  readRows(await bodyOf<Page<Sample> | null>(request), withPhotos<Sample>);

export interface SampleQuery {
  storeId?: number;
  word?: string;
}

export const getSamples = (query: SampleQuery & PageQuery) =>
  samplesOf<SampleRecord>(agent.get(`${STORE}/arrivals`).query(query));

export const getSample = async (id: number | string) =>
  withPhotos(await recordOf<SampleRecord>(agent.get(path`/api/vorn/dms/arrival/${id}`)));

export const saveSample = (sample: SampleDraft) =>
  given(bodyOf(agent.post(`${STORE}/arrival${sample.id ? '/update' : ''}`).send(sample)));

export interface DealerSampleQuery {
  dealerName?: string;
  storeName?: string;
  specification?: string;
  storeType?: string;
  channelType?: string;
  auditStatus?: number;
  createStartAt?: string;
  createDateEnd?: string;
}

export const getDealerSamples = (query: DealerSampleQuery & PageQuery) =>
  samplesOf<DealerSample>(agent.get('/api/vorn/dealer/arrival/page').query(query));

export const getDealerSample = async (id: number | string) =>
  withPhotos(await recordOf<DealerSample>(agent.get(path`/api/vorn/dealer/arrival/detail/${id}`)));
