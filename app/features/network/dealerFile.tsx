/*
 * Describes how a dealer's record is laid out on screen, as two tables of data: one for a
 * subordinate dealer, one for an account. Small functions turn the record into labelled rows, and
 * both tables put these together with rows of their own into a head, tabs and cards. Coded values
 * become text through the nameOf function handed in, which works with the dictionaries a table
 * lists. Nothing is fetched here; the functions only read the record they are given.
 */
import { addressLine } from 'app/components/record/address';
import { CodeText, codeTable } from 'app/components/record/codes';
import type { TimelineEntry } from 'app/components/record/Timeline';
import { dayOf, dottedDay } from 'framework/core/day';
import { theme } from 'framework/ui-kit/theme';
import type { AnnualReview, BusinessArea, DealerFile } from './dealerService';
import { type FileCard, type FileTable, type NameOf, pair, photosByName } from './file';

/**
 * Stands in for an empty street address, and for a settlement account of which nothing is known.
 */
const NONE = '--';

/**
 * Gives an empty list when the category info or its list is missing, so callers can map over it
 * without a check.
 */
const categoriesOf = ({ categoryInfo }: DealerFile) => categoryInfo?.category ?? [];

/**
 * Empty levels are dropped before joining: province P, city C, no region and street S give P/C/S,
 * without a double slash.
 */
const areaText = ({ businessProvince, businessCity, businessRegion, businessStreet }: BusinessArea) =>
  [businessProvince, businessCity, businessRegion, businessStreet].filter(Boolean).join('/');

/** Where the dealer sells which category. */
const areaRows = (file: DealerFile) =>
  categoriesOf(file).map(({ categoryId, categoryName }) => ({
    label: `${categoryName}经销区域:`,
    value: (file.businessAreaList ?? [])
      .filter((area) => area.businessCategoryId === categoryId)
      .map(areaText)
      .join('\n'),
  }));

/**
 * Shared by both tables, so a change here shows in each. The file itself serves as the legal
 * address, with only an empty street replaced; the office address has fields of its own names,
 * which must be mapped one by one. For the officer's phone the first field that isn't empty is
 * taken.
 */
const companyRows = (file: DealerFile) => [
  { label: '统一社会信用代码:', value: file.unifiedSocialCreditCode },
  { label: '法人:', value: file.legalRepresentative },
  { label: '法人电话:', value: file.legalRepresentativeContact },
  { label: '法人地址:', value: addressLine({ ...file, address: file.address || NONE }) },
  { label: '注册时间:', value: dayOf(file.registerTime) ?? '-' },
  { label: '负责人:', value: file.officerName },
  { label: '负责人电话:', value: file.officerContact || file.officeContact },
  {
    label: '办公地址:',
    value: addressLine({
      province: file.officeProvince,
      city: file.officeCity,
      region: file.officeRegion,
      address: file.officeAddress || NONE,
    }),
  },
];

/**
 * Also shared by both tables. If only the province or the city of origin is known, it stands alone
 * without a slash; a missing birthday shows as a dash.
 */
const originRows = (file: DealerFile) => [
  { label: '籍贯:', value: [file.dealerNativeProvince, file.dealerNativeCity].filter(Boolean).join('/') },
  { label: '出生日期:', value: dayOf(file.dealerBirthday) ?? '-' },
  {
    label: '现住地址:',
    value: addressLine({
      province: file.dealerLiveProvince,
      city: file.dealerLiveCity,
      region: file.dealerLiveRegion,
      address: file.dealerLiveAddress || NONE,
    }),
  },
];

/**
 * The first four values are codes and go through their dictionaries, whereas the numbers and
 * descriptions of the channels are shown as they are.
 */
const assetRows = (file: DealerFile, nameOf: NameOf) => [
  { label: '股东结构:', value: nameOf('DEALER_PARTNER_STRUCT', file.ownershipStructure) },
  { label: '固定资产:', value: nameOf('DEALER_FIXED_ASSETS', file.korloFixedAmount) },
  { label: '团队规模:', value: nameOf('DEALER_TEAM_SCALE', file.korloTeamSize) },
  { label: '经营柯洛资金:', value: nameOf('DEALER_KORLO_AMOUNT', file.korloAmount) },
  { label: '自营渠道数:', value: file.korloSelfSupportStoreNumbers },
  { label: '自营渠道描述:', value: file.korloSelfSupportStoreDesc },
  { label: '连锁渠道数:', value: file.korloChainStoreNumbers },
  { label: '连锁渠道描述:', value: file.korloChainStoreDesc },
];

/**
 * Each past activity becomes a block of its own, and a file without any gives a card with no
 * blocks. The period keeps its separator even if a day is missing: with a start but no end it
 * reads as the start day followed by ~, which shows an open end.
 */
const experienceCard = (file: DealerFile, nameOf: NameOf): FileCard => ({
  label: '从业经历',
  blocks: (file.experienceList ?? []).map((past) => [
    {
      label: '经营时间:',
      value: [past.experienceStartAt, past.experienceEndAt].map((day) => dayOf(day) ?? '').join(' ~ '),
      wide: true,
    },
    { label: '经营规模:', value: nameOf('DEALER_OPERATE_SCALE', past.operationSize) },
    { label: '社会关系:', value: nameOf('DEALER_SOCIAL_RELATION', past.socialRelations) },
    { label: '经营项目:', value: nameOf('DEALER_OPERATE_PROJECT', past.operationProject) },
    { label: '经营情况:', value: past.operationSituation },
  ]),
});

/**
 * Every dictionary that the shared rows and cards look up is in this list. A new nameOf call with
 * another dictionary needs its name here, or in the list of the one table that uses it.
 */
const dictionaries = [
  'DEALER_TEAM_SCALE',
  'DEALER_PARTNER_STRUCT',
  'DEALER_FIXED_ASSETS',
  'DEALER_KORLO_AMOUNT',
  'DEALER_POLITICS_STATUS',
  'DEALER_MARITAL_STATUS',
  'DEALER_HIGHEST_EDU',
  'DEALER_HOUSEHOLD_TYPE',
  'GENDER',
  'DEALER_OPERATE_SCALE',
  'DEALER_SOCIAL_RELATION',
  'DEALER_OPERATE_PROJECT',
];

/**
 * Has a single tab, which therefore needs no title.
 */
export const subDealerFile: FileTable<DealerFile> = {
  title: '下级经销商详情',
  dictionaries,
  lookup: { unknown: '' },
  // A missing department shows as a dash; the other values are passed on as they are.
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
      // The sex is compared as text, so the number 1 and the text '1' read the same. In the
      // addresses, detail is taken out and handed over as address, while the remaining fields go
      // along as the region. The index starts at 0 and is raised by one, so the first address is
      // numbered 1.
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
          blocks: (file.addressInfos ?? []).map(
            ({ contactName, contactMobile, detail, ...region }, place) => [
              { label: `${place + 1} ${pair(contactName, contactMobile)}`, wide: true },
              { label: '', value: addressLine({ ...region, address: detail }), wide: true },
            ],
          ),
        },
      ],
    },
  ],
};

/**
 * Adds the one dictionary that only its head needs to the shared list, without changing that list
 * for the other table.
 */
export const accountFile: FileTable<DealerFile> = {
  title: '户头详情',
  dictionaries: [...dictionaries, 'DEALER_COOP_TYPE'],
  lookup: { unknown: '' },
  // Account and name are joined with a colon when both are there. One alone appears without the
  // colon, and if both are missing the placeholder is shown.
  head: (file, nameOf) => [
    { label: '公司名称:', value: file.companyName },
    { label: '经销商编码:', value: file.outId },
    { label: '经销商合作类型:', value: nameOf('DEALER_COOP_TYPE', file.coopType) },
    {
      label: '结算账号:',
      value: [file.settlementAccount, file.settlementAccountName].filter(Boolean).join(': ') || NONE,
    },
  ],
  tabs: [
    { title: '详细信息', cards: accountCards },
    {
      title: '年审记录',
      // The map hands reviewEntry the index as its second argument, which becomes the entry's key.
      // An account without a log gives an empty one.
      cards: ({ annualLog }) => [{ label: '年审记录', log: (annualLog ?? []).map(reviewEntry) }],
    },
  ],
};

/**
 * Builds the cards of the account's detail tab. It has to remain a function declaration:
 * accountFile names it further up while the module is still loading, which works for a hoisted
 * function but would throw for a const.
 */
function accountCards(file: DealerFile, nameOf: NameOf): FileCard[] {
  // Each call yields a function that picks the photos of one named group. Company and business
  // attachments are separate sets, so a name must be asked of the set it belongs to.
  const companyPhotos = photosByName(file.companyAttaches);
  const businessPhotos = photosByName(file.businessAttaches);
  // The company card grows with the dealer's categories, one contact row for each, as does the
  // business card with its areas. The card for other brands uses the same dictionaries as the
  // dealer's own assets but reads the fields beginning with others. The invoice type is compared
  // as text, so 1 and '1' are treated alike.
  return [
    {
      label: '经销商公司信息',
      rows: [
        ...companyRows(file),
        { label: '售后负责人/电话:', value: pair(file.afterSalePerson, file.afterSalePersonContact) },
        ...categoriesOf(file).map(({ categoryId, categoryName }) => {
          // The contacts are keyed by category id. The empty object covers both a missing map and
          // a category without a contact, so that name and mobile are simply undefined and the row
          // still appears.
          const { name, mobile } = file.businessTypeToContact?.[categoryId] ?? {};
          return { label: `${categoryName}负责人/电话:`, value: pair(name, mobile) };
        }),
      ],
      photos: [
        { label: '营业执照附件', list: companyPhotos('licenseAttaches') },
        { label: '身份证附件', list: companyPhotos('legalRepresentativeAttaches') },
      ],
    },
    { label: '经营信息', rows: [{ label: '经营类型:', value: file.categoryNames }, ...areaRows(file)] },
    {
      label: '实际控制人本人信息',
      rows: [
        { label: '姓名:', value: file.dealerName },
        { label: '性别:', value: nameOf('GENDER', file.dealerSex) },
        { label: '联系电话:', value: file.dealerContact },
        ...originRows(file),
        { label: '政治面貌:', value: nameOf('DEALER_POLITICS_STATUS', file.dealerPolitical) },
        { label: '婚姻状况:', value: nameOf('DEALER_MARITAL_STATUS', file.dealerMarriage) },
        { label: '最高学历:', value: nameOf('DEALER_HIGHEST_EDU', file.dealerEducation) },
        { label: '户籍类型:', value: nameOf('DEALER_HOUSEHOLD_TYPE', file.dealerHousehold) },
      ],
    },
    {
      label: '税务信息',
      rows: [
        { label: '纳税人识别号:', value: file.taxpayerCode },
        { label: '开户银行:', value: file.invoiceBank },
        { label: '开户网点:', value: file.invoicePoint },
        { label: '开户账号:', value: file.invoiceAccount },
        {
          label: '发票类型:',
          value: String(file.invoiceType) === '1' ? '增值税专用发票' : '增值税普通发票',
        },
        { label: '联系人/电话:', value: pair(file.invoiceReceiver, file.invoiceReceiverContact) },
        {
          label: '邮寄地址:',
          value: addressLine({
            province: file.invoiceProvince,
            city: file.invoiceCity,
            region: file.invoiceRegion,
            address: file.invoiceReceiveAddress || NONE,
          }),
        },
      ],
      photos: [
        { label: '银行开户许可证', list: businessPhotos('bankAttaches') },
        { label: '开票资料', list: businessPhotos('invoiceAttaches') },
        { label: '税务登记证', list: businessPhotos('taxAttaches') },
        { label: '认定书许可证', list: businessPhotos('certificateAttaches') },
      ],
    },
    { label: '柯洛资产信息', rows: assetRows(file, nameOf) },
    {
      label: '经营其他品牌资产情况',
      rows: [
        { label: '公司注册时间:', value: dayOf(file.registerTime) ?? '-' },
        { label: '固定资产:', value: nameOf('DEALER_FIXED_ASSETS', file.othersFixedAmount) },
        { label: '团队规模:', value: nameOf('DEALER_TEAM_SCALE', file.othersTeamSize) },
        { label: '经营其他品牌资金:', value: nameOf('DEALER_KORLO_AMOUNT', file.othersAmount) },
        { label: '自营渠道数:', value: file.othersSelfSupportStoreNumbers },
        { label: '自营渠道描述:', value: file.othersSelfSupportStoreDesc },
        { label: '连锁渠道数:', value: file.othersChainStoreNumbers },
        { label: '连锁渠道描述:', value: file.othersChainStoreDesc },
      ],
    },
    experienceCard(file, nameOf),
  ];
}

/** An account's yearly review; a store's has other codes. */
const reviewStatus = codeTable({
  0: { text: '未年审', color: theme.red },
  1: { text: '已年审', color: theme.dark },
  2: { text: '年审中', color: theme.orange },
  '-1': { text: '已驳回', color: theme.red },
});

/**
 * These three differ in colour only; reviewEntry chooses one for the dot of each entry.
 */
const openDot = { borderColor: theme.brand_primary, backgroundColor: 'rgba(183, 146, 80, 0.4)' };
const passedDot = { borderColor: '#a8ca2d', backgroundColor: '#DFEC51' };
const notPassedDot = { borderColor: '#df3735', backgroundColor: '#e56928' };

/**
 * Turns one yearly review into an entry of the timeline. The status is used twice: the code table
 * gives the text on the right, and the comparison below chooses the dot.
 */
function reviewEntry(review: AnnualReview, place: number): TimelineEntry {
  const { verificationYear, verificationStatus: status, companyName, createdAt } = review;
  // A missing company name or day leaves its label with nothing behind it, so the word undefined
  // never appears. The dot goes by strict comparison: null gives the open dot, the number 1 the
  // passed one and any other value the third.
  return {
    key: place,
    title: `${verificationYear}年`,
    lines: [`公司名称：${companyName ?? ''}`, `审核时间：${dottedDay(createdAt) ?? ''}`],
    right: <CodeText of={reviewStatus(status)} />,
    dotStyle: status === null ? openDot : status === 1 ? passedDot : notPassedDot,
  };
}
