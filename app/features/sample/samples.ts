/*
 * Defines two paged lists of reports, one for the store that was entered and one for a dealer's
 * stores, each joined with the effects that its screens dispatch. The store's list is bound to the
 * current store and searched by a single word, and it can also save. The dealer's list is narrowed
 * by filters whose keys are the fields of its query, and beyond paging it can just read a detail.
 */
import { defineList } from 'app/components/lists/defineList';
import { getOptions } from 'app/features/config/dictService';
import { currentStoreId } from 'app/features/home/currentStore';
import { withEffects } from 'app/state/model';
import { allRows } from 'framework/core/request';
import {
  type DealerSample,
  type DealerSampleQuery,
  getDealerSample,
  getDealerSamples,
  getSample,
  getSamples,
  type SampleQuery,
  type SampleRecord,
  saveSample,
} from './sampleService';

/** How the store that was entered shows new products. */
export const samples = withEffects(
  defineList<SampleRecord, SampleQuery>({
    namespace: 'samples',
    pageSize: 10,
    keyOf: ({ id }) => id,
    fetch: getSamples,
    // A function, so the store id is read when the list asks for it and not when this module
    // loads.
    always: () => ({ storeId: currentStoreId(), word: '' }),
    search: { key: 'word', placeholder: '请输入标题' },
  }),
  {
    getDetail: getSample,
    save: saveSample,
    // Takes the store id from its caller instead of the current store, and fetches page after page
    // through allRows; the paging fields are added to each request.
    getAll: (storeId: number | undefined) => allRows((page) => getSamples({ storeId, ...page })),
  },
);

/** How the stores of the dealer account that is open show new products. */
export const dealerSamples = withEffects(
  defineList<DealerSample, DealerSampleQuery>({
    namespace: 'dealerSamples',
    pageSize: 10,
    keyOf: ({ id }) => id,
    fetch: getDealerSamples,
    filters: [
      { kind: 'text', key: 'dealerName', label: '经销商名称' },
      { kind: 'text', key: 'storeName', label: '门店名称' },
      { kind: 'text', key: 'specification', label: '商品型号' },
      { kind: 'choice', key: 'storeType', label: '门店类型', options: () => getOptions('STORE_TYPE') },
      {
        kind: 'radio',
        key: 'channelType',
        label: '渠道类型',
        // Passed as a function, so the dictionary is looked up when the options are wanted, not
        // while the list is being defined.
        options: () => getOptions('STORE_CHANNEL_TYPE'),
      },
      {
        kind: 'radio',
        key: 'auditStatus',
        label: '审批状态',
        options: [
          { value: 1, label: '已审核' },
          { value: 0, label: '未审核' },
        ],
      },
      { kind: 'range', keys: ['createStartAt', 'createDateEnd'], label: '创建时间' },
    ],
  }),
  { getDetail: getDealerSample },
);
