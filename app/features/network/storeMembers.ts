/*
 * Defines the paged list of store members, with its search by mobile number and its filters, and
 * the effect that loads one member's file.
 */
import { defineList } from 'app/components/lists/defineList';
import { getOptions } from 'app/features/config/dictService';
import { withEffects } from 'app/state/model';
import {
  getStoreMemberFile,
  getStoreMemberList,
  type StoreMember,
  type StoreMemberQuery,
} from './storeMemberService';

/** Who works in the dealer's stores. */
export const dealerStoreMemberList = defineList<StoreMember, StoreMemberQuery>({
  namespace: 'dealerStoreMemberList',
  pageSize: 6,
  // The id alone may repeat when somebody works in several stores, so the store's code is part of
  // the key: member 7 in stores A and B gives "7 A" and "7 B".
  keyOf: ({ id, storeCode }) => `${id} ${storeCode}`,
  fetch: getStoreMemberList,
  search: { key: 'mobile', placeholder: '请输入店员手机号' },
  filters: [
    { kind: 'text', key: 'fuzzyMemberName', label: '姓名', placeholder: '请输入店员姓名' },
    { kind: 'text', key: 'fuzzyStoreName', label: '门店名称' },
    { kind: 'text', key: 'storeCode', label: '门店编码' },
    { kind: 'choice', key: 'type', label: '门店类型', options: () => getOptions('STORE_TYPE') },
    {
      kind: 'checks',
      key: 'types',
      label: '角色',
      options: [
        { value: 30, label: '店长' },
        { value: 10, label: '店员' },
        { value: 20, label: '管理员' },
      ],
    },
  ],
});

/**
 * Takes the member's id, not the combined key of the list above.
 */
export const dealerStoreMemberDetail = withEffects(
  { namespace: 'dealerStoreMemberDetail' },
  { getDetail: getStoreMemberFile },
);
