/*
 * Defines the paged list of stores and the effect that loads one store's file. The list is
 * configuration for defineList: getDealerStoreList fetches the pages, and the keys of the search
 * and the filters are members of DealerStoreQuery, so a renamed query field has to change here
 * too. The detail model keeps no list; its getDetail is getStoreFile itself and takes the store's
 * id.
 */
import { defineList } from 'app/components/lists/defineList';
import { getBusinessCategoryList } from 'app/features/config/configCenterService';
import { getOptions } from 'app/features/config/dictService';
import { withEffects } from 'app/state/model';
import {
  type DealerStore,
  type DealerStoreQuery,
  getDealerStoreList,
  getStoreFile,
} from './networkStoreService';

/** The stores of the open account and of the dealers that buy from it. */
export const dealerStoreList = defineList<DealerStore, DealerStoreQuery>({
  namespace: 'dealerStoreList',
  pageSize: 6,
  keyOf: ({ id }) => id,
  fetch: getDealerStoreList,
  // The query type requires status, and the 门店状态 filter below uses the same key with numeric codes
  // such as 2 for 营业中.
  always: () => ({ status: '' }),
  search: { key: 'nameFuzzy', placeholder: '请输入门店名称' },
  filters: [
    { kind: 'text', key: 'name', label: '门店名称' },
    { kind: 'text', key: 'storeCode', label: '门店编码' },
    { kind: 'text', key: 'dealerName', label: '所属经销商' },
    { kind: 'choice', key: 'type', label: '门店类型', options: () => getOptions('STORE_TYPE') },
    {
      kind: 'choice',
      key: 'channelType',
      label: '渠道类型',
      // Wrapped in a function so that the dictionary is asked for when options is called, not
      // while this module loads.
      options: () => getOptions('STORE_CHANNEL_TYPE'),
    },
    { kind: 'checks', key: 'businessCategoryList', label: '经营品类', options: getBusinessCategoryList },
    {
      kind: 'checks',
      key: 'authorizeStatus',
      label: '授权状态',
      options: [
        { value: 0, label: '未授权' },
        { value: 2, label: '授权中' },
        { value: 1, label: '已授权' },
      ],
    },
    {
      kind: 'checks',
      key: 'yearApproveStatus',
      label: '年审状态',
      options: [
        { value: -1, label: '未年审' },
        { value: 2, label: '年审中' },
        { value: 1, label: '已年审' },
      ],
    },
    {
      kind: 'checks',
      key: 'status',
      label: '门店状态',
      options: [
        { value: 2, label: '营业中' },
        { value: 1, label: '建设中' },
        { value: 4, label: '重装中' },
        { value: -1, label: '已驳回' },
        { value: 3, label: '已关闭' },
      ],
    },
    { kind: 'range', keys: ['createStartAt', 'createEndAt'], label: '创建时间', bothOrNone: true },
  ],
});

export const dealerStoreDetail = withEffects({ namespace: 'dealerStoreDetail' }, { getDetail: getStoreFile });
