/*
 * Lays out a store's file: head rows, a tab on the store itself and a tab on its design. FilePage
 * calls head and the card functions with the loaded StoreFile. Each of them first replaces missing
 * nested objects with empty ones, so a partly filled file still yields its fixed rows, with blank
 * or fallback values. Some codes are read through nameOf from the dictionaries, others through the
 * fixed tables here.
 */
import { yuan } from 'app/components/formatMoney';
import { addressLine } from 'app/components/record/address';
import { codeTable } from 'app/components/record/codes';
import { dayOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import type { StoreFile } from '../networkStoreService';
import { type FileCard, type FileTable, type NameOf, pair } from './fileTable';

/**
 * Codes 1 and 4 read the same. The key -1 is quoted because an object literal takes no bare
 * negative number as a key.
 */
const storeStatus = codeTable({
  '-1': { text: '已驳回' },
  1: { text: '建设中' },
  2: { text: '营业中' },
  3: { text: '已关闭' },
  4: { text: '建设中' },
});
const authorization = codeTable({ 0: { text: '未授权' }, 1: { text: '已授权' }, 2: { text: '授权中' } });
/**
 * Here -1 means not yet reviewed, whereas for an account's review it means rejected and 0 means
 * not reviewed, so the two tables cannot be swapped.
 */
const yearlyReview = codeTable({ '-1': { text: '未年审' }, 1: { text: '已年审' }, 2: { text: '年审中' } });

/** Documents of the design are kept elsewhere. */
const NO_PAPERS = '--';

/**
 * No lookup is given, so the defaults hold: an unset code and one its dictionary lacks both read
 * "-", and the last of several entries with one code counts.
 */
export const storeFile: FileTable<StoreFile> = {
  title: '门店详情',
  dictionaries: [
    'STORE_TYPE',
    'STORE_CHANNEL_TYPE',
    'STORE_CHANNEL_SUB_TYPE',
    'STORE_MARKET_LEVEL',
    'STORE_FRONT_IMAGE',
    'KA_STORE_FRONT_IMAGE',
    'KA_STORE_MARKET_LEVEL',
    'STORE_FRONT_TYPE',
    'GENDER',
  ],
  // Department and dealer use || so that an empty text also reads "-"; the name and the codes are
  // passed on unchanged.
  head({ storeBasicDto }, nameOf) {
    const basic = storeBasicDto ?? {};
    return [
      { label: '所属部门:', value: basic.orgName || '-' },
      { label: '所属经销商:', value: basic.companyName || '-' },
      { label: '门店名称:', value: basic.name },
      { label: '门店编码:', value: basic.code },
      { label: 'OA门店编码:', value: basic.originCode },
      { label: '渠道细分类型:', value: nameOf('STORE_CHANNEL_SUB_TYPE', basic.keyAccountChannel) },
      { label: '门店状态:', value: storeStatus(basic.status).text },
    ];
  },
  tabs: [
    { title: '门店信息', cards: storeCards },
    { title: '设计信息', cards: designCards },
  ],
};

/**
 * Level and positionType go through Number, so 1 and '1' are equal. Everything else, a missing
 * value included, takes the second text: a store without a level reads 二级. Each category becomes a
 * block of two rows, and a store without categories keeps the card with no blocks.
 */
function storeCards({ storeBasicDto, storeDetailDto }: StoreFile, nameOf: NameOf): FileCard[] {
  const basic = storeBasicDto ?? {};
  const detail = storeDetailDto ?? {};
  const decoration = detail.decorateMap ?? {};
  // The applicant can be there without an extraMap, so both steps are guarded; the name is read
  // from storeApplierDto itself, the other details from this map.
  const applicant = detail.storeApplierDto?.extraMap ?? {};
  return [
    {
      label: '经营信息',
      blocks: (basic.category ?? []).map(({ categoryName, areaName }) => [
        { label: '经营类型:', value: categoryName },
        { label: phrase`${categoryName}省区:`, value: areaName },
      ]),
    },
    {
      label: '基本信息',
      rows: [
        { label: '相邻品牌名称:', value: detail.extraMap?.sideBrandName },
        { label: '门店面积:', value: detail.storeArea },
        { label: '门店市场层级:', value: nameOf('STORE_MARKET_LEVEL', detail.marketHierarchy) },
        { label: '店面类型:', value: nameOf('STORE_FRONT_TYPE', detail.storeFrontType) },
        { label: '店面性质:', value: Number(basic.level) === 1 ? '一级' : '二级' },
        { label: '店面形象:', value: nameOf('STORE_FRONT_IMAGE', decoration.feature) },
        { label: '是否备案:', value: Number(detail.positionType) === 1 ? '是' : '否' },
        { label: '店面装修联系人:', value: pair(decoration.name, decoration.phone) },
        { label: '门店地址:', value: addressLine({ ...basic, address: basic.address || '--' }) },
      ],
    },
    {
      label: '申请人信息',
      rows: [
        { label: '姓名:', value: detail.storeApplierDto?.applierName },
        { label: '性别:', value: nameOf('GENDER', applicant.gender) },
        { label: '手机:', value: applicant.phone },
        { label: '邮箱:', value: applicant.email },
      ],
    },
    {
      label: '门店状态',
      rows: [
        { label: '门店状态:', value: storeStatus(basic.status).text },
        { label: '年审状态:', value: yearlyReview(basic.yearApproveStatus).text },
        { label: '授权信息:', value: authorization(basic.authorizeStatus).text },
        { label: '授权时间:', value: dayOf(basic.authorizeAt) },
      ],
    },
  ];
}

/**
 * Takes no nameOf because no value on these cards is a dictionary code.
 */
function designCards({ storeBasicDto }: StoreFile): FileCard[] {
  const audit = storeBasicDto?.storeAuditInfo ?? {};
  // The order of the four areas fixes their numbers: place 0 is labelled 门头1面积 and place 3 门头4面积.
  // For the fees, only undefined bypasses yuan and stays undefined; an amount of 0 is still
  // formatted as money.
  return [
    {
      label: '设计图信息',
      rows: [
        { label: '设计图附件:', value: NO_PAPERS },
        { label: '施工图/效果图附件:', value: NO_PAPERS },
      ],
    },
    { label: '开业物料配置表附件', rows: [{ label: '配置表附件:', value: NO_PAPERS }] },
    {
      label: '门头面积',
      rows: [audit.storeArea1, audit.storeArea2, audit.storeArea3, audit.storeArea4].map((value, place) => ({
        label: `门头${place + 1}面积:`,
        value,
      })),
    },
    {
      label: '门店报销费用核定',
      rows: [
        { label: '门头补贴标准:', amount: audit.storeSubsidyStandard },
        { label: '装修补贴金额:', amount: audit.decorationSubsidyAmount },
        { label: '统配件报销金额:', amount: audit.accessoriesReimbursementAmount },
        { label: '总核销费用:', amount: audit.totalWriteOffFee },
      ].map(({ label, amount }) => ({ label, value: amount === undefined ? amount : yuan(amount) })),
    },
    { label: '标准件信息', rows: [{ label: '配置表附件:', value: NO_PAPERS }] },
  ];
}
