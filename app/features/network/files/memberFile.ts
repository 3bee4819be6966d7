/*
 * Lays out a store employee's file as a single tab of cards, using two dictionaries for gender and
 * relation and a fixed table for roles.
 */
import { addressLine } from 'app/components/record/address';
import { codeTable } from 'app/components/record/codes';
import { dayOf } from 'framework/core/day';
import type { StoreMemberFile } from '../storeMemberService';
import type { FileTable } from './fileTable';

const role = codeTable({ 10: { text: '店员' }, 20: { text: '管理员' }, 30: { text: '店长' } });

/**
 * takesFirst makes the first of several entries with one code count, unlike the default.
 */
export const memberFile: FileTable<StoreMemberFile> = {
  title: '店员详情',
  dictionaries: ['STORE_MEMBER_RELATION', 'GENDER'],
  lookup: { takesFirst: true },
  tabs: [
    {
      // A missing side of the identity card becomes an empty object, so the list keeps two places
      // with the front first, and the card never sees it as empty. Each role is a block of its
      // own, with its store names joined by commas; a role whose stores are null gets an empty
      // text.
      cards: (file, nameOf) => [
        {
          label: '员工基本信息',
          rows: [
            { label: '姓名:', value: file.name },
            { label: '性别:', value: nameOf('GENDER', file.gender) },
            { label: '手机号:', value: file.mobile },
          ],
        },
        {
          label: '身份信息',
          rows: [
            { label: '身份证号码:', value: file.idNumber },
            { label: '出生日期:', value: dayOf(file.birthday) },
            { label: '家庭地址:', value: addressLine({ ...file, address: file.address || '--' }) },
          ],
        },
        { label: '身份证照片', photos: [{ list: [file.idCopyFront ?? {}, file.idCopyBack ?? {}] }] },
        {
          label: '紧急联系人信息',
          rows: [
            { label: '姓名:', value: file.emergencyContct },
            { label: '电话:', value: file.emergencyContctMobile },
            { label: '关系:', value: nameOf('STORE_MEMBER_RELATION', file.emergencyContctType) },
          ],
        },
        {
          label: '任职信息',
          blocks: file.roleWithStoreInfos.map(({ memberTypeCode, stores }) => [
            { label: '角色:', value: role(memberTypeCode).text },
            { label: '门店:', value: (stores ?? []).map(({ storeName }) => storeName).join(',') },
          ]),
        },
      ],
    },
  ],
};
