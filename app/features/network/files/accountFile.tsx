/*
 * Describes how an account's file is laid out: head rows, a tab of detail cards and a tab with the
 * yearly reviews. The table holds functions, which FilePage calls with the loaded file and a
 * nameOf built from the dictionaries named here. Rows that concern the company, sales areas,
 * origin, assets and experience come from dealerRows; the rest is put together here. Photo texts
 * are unpacked before the cards are built, and each review becomes a timeline entry.
 */
import { addressLine } from 'app/components/record/address';
import { CodeText, codeTable } from 'app/components/record/codes';
import type { TimelineEntry } from 'app/components/record/Timeline';
import { dayOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import { theme } from 'framework/ui-kit/theme';
import type { AnnualReview, DealerFile } from '../dealerService';
import {
  areaRows,
  assetRows,
  categoriesOf,
  companyRows,
  dictionaries,
  experienceCard,
  NONE,
  originRows,
} from './dealerRows';
import { type FileCard, type FileTable, type NameOf, pair, photosByName } from './fileTable';

/**
 * With unknown set to '', a code that its dictionary lacks reads as empty text, while a code that
 * was never set still reads "-". As takesFirst is not set, the last of several entries with one
 * code wins.
 */
export const accountFile: FileTable<DealerFile> = {
  title: '户头详情',
  dictionaries: [...dictionaries, 'DEALER_COOP_TYPE'],
  lookup: { unknown: '' },
  // The settlement row joins only the parts that are filled in: account "12" and name "A" give
  // "12: A", the name alone gives "A" without a colon, and neither gives "--".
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
      // Without reviews the log is an empty array, so the card keeps its heading but draws no
      // timeline. map also hands reviewEntry the index, which becomes the entry's key.
      cards: ({ annualLog }) => [{ label: '年审记录', log: annualLog.map(reviewEntry) }],
    },
  ],
};

/**
 * A function declaration, because accountFile above refers to it while the module is still
 * loading; a const arrow would not be initialised yet at that point.
 */
function accountCards(file: DealerFile, nameOf: NameOf): FileCard[] {
  // Each text is unpacked once and then asked for several names. A text that is missing or is not
  // JSON yields empty lists, and the card then shows "--" under each photo label.
  const companyPhotos = photosByName(file.companyAttaches);
  const businessPhotos = photosByName(file.businessAttaches);
  // The invoice type is compared as text, so 1 and '1' both read as the special invoice; any other
  // value, null included, reads as the ordinary one. Rows with an address pass NONE for an empty
  // street address, so that addressLine always gets some text there.
  return [
    {
      label: '经销商公司信息',
      rows: [
        ...companyRows(file),
        { label: '售后负责人/电话:', value: pair(file.afterSalePerson, file.afterSalePersonContact) },
        ...categoriesOf(file).map(({ categoryId, categoryName }) => {
          // The numeric id becomes a text key on lookup. The empty object covers both a missing
          // map and a category nobody answers for; name and mobile are then undefined and pair
          // returns ''.
          const { name, mobile } = file.businessTypeToContact?.[categoryId] ?? {};
          return { label: phrase`${categoryName}负责人/电话:`, value: pair(name, mobile) };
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

const openDot = { borderColor: theme.brand_primary, backgroundColor: 'rgba(183, 146, 80, 0.4)' };
const passedDot = { borderColor: '#a8ca2d', backgroundColor: '#DFEC51' };
const notPassedDot = { borderColor: '#df3735', backgroundColor: '#e56928' };

/**
 * The null test has to come first: Number(null) is 0, so an unset status would otherwise get
 * notPassedDot. It uses == to catch undefined as well. After it, 1 gives passedDot, and 0, 2 and
 * -1 all give notPassedDot; the text on the right is what tells those three apart.
 */
function reviewEntry(review: AnnualReview, place: number): TimelineEntry {
  const { verificationYear, verificationStatus: status, companyName, createdAt } = review;
  return {
    key: place,
    title: phrase`${verificationYear}年`,
    lines: [`公司名称：${companyName ?? ''}`, `审核时间：${dayOf(createdAt) ?? ''}`],
    right: <CodeText of={reviewStatus(status)} />,
    dotStyle: status == null ? openDot : Number(status) === 1 ? passedDot : notPassedDot,
  };
}
