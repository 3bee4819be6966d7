/*
 * Builds the groups of rows that a dealer's file is shown with, along with the list of
 * dictionaries their codes need. The functions are pure: they take the loaded DealerFile, and a
 * NameOf where codes must become text, and return labelled values for a card. Categories drive the
 * area rows, which pick the matching entries out of businessAreaList by category id.
 */
import { addressLine } from 'app/components/record/address';
import { dayOf } from 'framework/core/day';
import { isSameId } from 'framework/core/ids';
import { phrase } from 'framework/core/phrase';
import type { BusinessArea, DealerFile } from '../dealerService';
import type { FileCard, NameOf } from './fileTable';

export const NONE = '--';

/**
 * Both levels can be null, so callers get a list they can map in any case. An area whose category
 * is not in this list appears in no row.
 */
export const categoriesOf = ({ categoryInfo }: DealerFile) => categoryInfo?.category ?? [];

/**
 * Levels that are not filled in are dropped together with their slash: province A, city B, no
 * region and street D give "A/B/D".
 */
const areaText = ({ businessProvince, businessCity, businessRegion, businessStreet }: BusinessArea) =>
  [businessProvince, businessCity, businessRegion, businessStreet].filter(Boolean).join('/');

/** Where the dealer sells which category. */
export const areaRows = (file: DealerFile) =>
  categoriesOf(file).map(({ categoryId, categoryName }) => ({
    label: phrase`${categoryName}经销区域:`,
    value: file.businessAreaList
      .filter((area) => isSameId(area.businessCategoryId, categoryId))
      .map(areaText)
      .join('\n'),
  }));

/**
 * The address is set after the spread so that it overrides the file's own, while province, city
 * and region pass through. With || an empty text also turns into "--", which ?? would let through.
 * The officer's phone is taken from officerContact first and from officeContact when that is
 * empty.
 */
export const companyRows = (file: DealerFile) => [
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
 * A native place with neither part reads as empty text, whereas a birthday for which dayOf has no
 * result reads "-".
 */
export const originRows = (file: DealerFile) => [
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
 * Store counts are passed on as they are, so 0 stays 0 and a missing count stays undefined.
 */
export const assetRows = (file: DealerFile, nameOf: NameOf) => [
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
 * One block per past occupation, in the order of the list. A side without a date becomes empty
 * text but the separator stays, so a missing end leaves the start followed by " ~ ".
 */
export const experienceCard = (file: DealerFile, nameOf: NameOf): FileCard => ({
  label: '从业经历',
  blocks: file.experienceList.map((past) => [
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
 * FilePage requests just the dictionaries that a table names, so a row that calls nameOf with a
 * further one needs its name added here or, as accountFile does, in its own table.
 */
export const dictionaries = [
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
