/*
 * Lays out the file of a sub-dealer as data: a title, a head of labelled facts and one tab of
 * cards, each built from the DealerFile handed in. Nothing is fetched here. The rows of areas,
 * company, origin and assets and the experience card come from the helpers in dealerRows, and
 * nameOf is passed on to the two helpers that take it.
 */
import { addressLine } from 'app/components/record/address';
import type { DealerFile } from '../dealerService';
import { areaRows, assetRows, companyRows, dictionaries, experienceCard, originRows } from './dealerRows';
import { type FileTable, pair } from './fileTable';

export const subDealerFile: FileTable<DealerFile> = {
  title: '下级经销商详情',
  dictionaries,
  lookup: { unknown: '' },
  head: (file) => [
    { label: '上级节点:', value: file.parentDealerName },
    { label: '所属部门:', value: file.parentOrgName || '-' },
    { label: '公司名称:', value: file.companyName },
    { label: '经销商编码:', value: file.outId },
    { label: '经营渠道:', value: file.mgtChannelName },
    { label: '出样组数:', value: file.samplingSetQuantity },
  ],
  tabs: [
    {
      // Addresses are numbered from 1, so place 0 reads "1" before the contact. The contact fields
      // and detail are taken out first; what is left in region goes to addressLine, with detail
      // under the name address. addressInfos must be an array by now: an empty one gives a card
      // without blocks.
      cards: (file, nameOf) => [
        {
          label: '经营信息',
          rows: [
            { label: '经营类型:', value: file.categoryNames },
            { label: '是否包含下辖:', value: file.isUnderlingIncluded ? '是' : '否' },
            ...areaRows(file),
          ],
        },
        {
          label: '经销商公司信息',
          rows: [
            ...companyRows(file),
            { label: '日常联系人:', value: file.dailyContactName },
            { label: '日常联系人电话:', value: file.dailyContactMobile },
          ],
        },
        {
          label: '经销商本人信息',
          rows: [
            { label: '姓名:', value: file.dealerName },
            { label: '性别:', value: String(file.dealerSex) === '1' ? '男' : '女' },
            ...originRows(file),
          ],
        },
        { label: '资产信息', rows: assetRows(file, nameOf) },
        experienceCard(file, nameOf),
        {
          label: '收货地址',
          blocks: file.addressInfos.map(({ contactName, contactMobile, detail, ...region }, place) => [
            { label: `${place + 1} ${pair(contactName, contactMobile)}`, wide: true },
            { label: '', value: addressLine({ ...region, address: detail }), wide: true },
          ]),
        },
      ],
    },
  ],
};
