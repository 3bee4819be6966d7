/*
 * Derives a dealer's complete file from the few facts in its Dealer record. What the record lacks
 * is computed from the id by remainders, so a dealer gets the same answers on every call while
 * dealers differ from each other. Only the yearly reviews depend on the clock. The caller supplies
 * the parent's name, since a Dealer carries just the parent's id.
 */
import type { AnnualReview, DealerFile } from 'app/features/network/dealerService';
import dayjs from 'dayjs';
import { now } from '../clock';
import { type Dealer, dealerClasses } from './dealers';
import { businessCategories } from './dictionaries';
import { paper } from './papers';

/**
 * Used for every address in the file, because a Dealer has a city and a region but no province.
 */
const PROVINCE = '浙江省';

/** A code from 1 to `most`, another for each dealer. */
const code = ({ id }: Dealer, most: number, salt = 0) => String(1 + ((id * 7 + salt) % most));

/** The first categories of goods, one at least. */
export const categoriesOf = (id: number) => businessCategories.slice(0, 1 + (id % 3));
/**
 * Joined in the order of businessCategories; id 301 leaves 1 when divided by 3, so it has two
 * categories and gives 厨电、热水器.
 */
export const categoryNames = (id: number) =>
  categoriesOf(id)
    .map(({ name }) => name)
    .join('、');

/**
 * Searches the children only, so the id of a top-level class gives an empty string, as an unknown
 * one does.
 */
export const channelName = ({ mtgChannel }: Dealer) =>
  dealerClasses.flatMap(({ children }) => children).find(({ id }) => id === mtgChannel)?.name ?? '';

/**
 * Spread into records whose fields are named province, city and region; the prefixed address
 * fields are filled one by one instead.
 */
const place = ({ city, region }: Dealer) => ({ province: PROVINCE, city, region });

/** Every year's review, the latest first; this year's isn't finished. */
function reviews({ id, companyName, since }: Dealer): AnnualReview[] {
  const thisYear = dayjs(now()).year();
  // Reviews start the year after joining and go back four years at most. A dealer who joined this
  // year gets a first year beyond the current one, hence a length of 0 and an empty list.
  const first = Math.max(dayjs(since).year() + 1, thisYear - 4);
  return Array.from({ length: thisYear - first + 1 }, (_, back) => {
    const year = thisYear - back;
    // This year is 2. Two years back is -1 for even ids, so some dealers have a review that
    // differs; everything else is 1.
    const status = back === 0 ? 2 : back === 2 && id % 2 === 0 ? -1 : 1;
    // With at most five years, back stays within 0 to 4, so the day is one of 10 to 14 and needs
    // no padding; id 301 gets month 02.
    return {
      verificationYear: year,
      verificationStatus: status,
      companyName,
      createdAt: `${year}-0${1 + (id % 3)}-1${back}`,
    };
  });
}

/** Everything that is on file about a dealer. */
export function dealerFile(dealer: Dealer, parentDealerName: string): DealerFile {
  const { id, companyName, outId, owner, phone, city, region, street, since } = dealer;
  // Never empty, as categoriesOf returns at least one; the business areas and the contacts below
  // are both built from it.
  const category = categoriesOf(id).map((one) => ({ categoryId: one.id, categoryName: one.name }));
  // The padding and the slice keep the tail at exactly seven digits, whatever the id: 301 * 7919
  // gives 2383619. The same code serves as the taxpayer code and is printed on the licence.
  const credit = `91330106MA2${String(id * 7919)
    .padStart(7, '0')
    .slice(-7)}`;
  // Wraps a single paper in a list, since each kind of attachment holds a list.
  const papers = (title: string) => [paper(title, companyName)];
  // The attachment groups are JSON strings, not objects. Contacts are picked by categoryId - 1, so
  // they rely on category ids running from 1 to 3. The home address cuts the street at its first
  // digit and appends computed numbers: for id 301, 庆春路136号广利大厦9楼 becomes 庆春路21号锦绣花园5幢. An empty
  // outId leaves the settlement account empty too, without the JS prefix.
  return {
    companyName,
    outId,
    parentDealerName,
    parentOrgName: '浙江分公司 零售部',
    mgtChannelName: channelName(dealer),
    samplingSetQuantity: 6 + (id % 9),
    coopType: dealer.coopType,
    settlementAccount: outId && `JS${outId}`,
    settlementAccountName: companyName,

    categoryNames: categoryNames(id),
    isUnderlingIncluded: id % 2 === 0,
    categoryInfo: { category },
    businessAreaList: category.flatMap(({ categoryId }) => [
      {
        businessCategoryId: categoryId,
        businessProvince: PROVINCE,
        businessCity: city,
        businessRegion: region,
      },
      ...(categoryId === 1
        ? [{ businessCategoryId: 1, businessProvince: PROVINCE, businessCity: '绍兴市' }]
        : []),
    ]),
    businessTypeToContact: Object.fromEntries(
      category.map(({ categoryId }) => [
        categoryId,
        { name: ['陆文杰', '盛佳', '邵伟'][categoryId - 1], mobile: `1381900${id}${categoryId}` },
      ]),
    ),

    unifiedSocialCreditCode: credit,
    legalRepresentative: owner,
    legalRepresentativeContact: phone,
    ...place(dealer),
    address: street,
    registerTime: since,
    officerName: owner,
    officerContact: phone,
    officeProvince: PROVINCE,
    officeCity: city,
    officeRegion: region,
    officeAddress: street,
    dailyContactName: '陆文杰',
    dailyContactMobile: `1381900${id}1`,
    afterSalePerson: '龚志华',
    afterSalePersonContact: `1385810${id}6`,
    companyAttaches: JSON.stringify({
      licenseAttaches: [paper('营业执照', companyName, credit)],
      legalRepresentativeAttaches: [paper('居民身份证', owner), paper('居民身份证', '签发机关')],
    }),

    dealerName: owner,
    dealerSex: /[琴萍梅]$/.test(owner) ? '0' : '1',
    dealerBirthday: `19${70 + (id % 18)}-0${1 + (id % 9)}-16`,
    dealerNativeProvince: PROVINCE,
    dealerNativeCity: city,
    dealerLiveProvince: PROVINCE,
    dealerLiveCity: city,
    dealerLiveRegion: region,
    dealerLiveAddress: `${street.replace(/\d.*/, '')}${20 + (id % 60)}号锦绣花园${1 + (id % 9)}幢`,
    dealerContact: phone,
    dealerPolitical: code(dealer, 3),
    dealerMarriage: '2',
    dealerEducation: code(dealer, 4, 1),
    dealerHousehold: code(dealer, 2),

    taxpayerCode: credit,
    invoiceBank: ['中国工商银行', '中国建设银行', '杭州银行'][id % 3],
    invoicePoint: `${region}支行`,
    invoiceAccount: `12020${id}0990${id * 31}`,
    invoiceType: id % 4 ? '1' : '2',
    invoiceReceiver: '盛佳',
    invoiceReceiverContact: `1381900${id}2`,
    invoiceProvince: PROVINCE,
    invoiceCity: city,
    invoiceRegion: region,
    invoiceReceiveAddress: street,
    businessAttaches: JSON.stringify({
      bankAttaches: papers('开户许可证'),
      invoiceAttaches: papers('开票资料'),
      taxAttaches: papers('税务登记证'),
    }),

    ownershipStructure: code(dealer, 3),
    korloFixedAmount: code(dealer, 4),
    korloTeamSize: code(dealer, 4, 1),
    korloAmount: code(dealer, 4, 2),
    korloSelfSupportStoreNumbers: 1 + (id % 4),
    korloSelfSupportStoreDesc: `${region}专卖店，各店均为最新形象`,
    korloChainStoreNumbers: id % 3,
    korloChainStoreDesc: id % 3 ? '家电卖场内的店中店' : '',
    othersFixedAmount: code(dealer, 3, 2),
    othersTeamSize: code(dealer, 2),
    othersAmount: code(dealer, 2, 1),
    othersSelfSupportStoreNumbers: id % 2,
    othersSelfSupportStoreDesc: id % 2 ? '卫浴专卖店' : '',
    othersChainStoreNumbers: 0,
    othersChainStoreDesc: '',

    experienceList: [
      {
        experienceStartAt: dayjs(since).subtract(6, 'year').format('YYYY-MM-DD'),
        experienceEndAt: since,
        operationSize: code(dealer, 2),
        socialRelations: code(dealer, 3),
        operationProject: '1',
        operationSituation: '家电零售，经营稳定',
      },
      {
        experienceStartAt: dayjs(since).subtract(11, 'year').format('YYYY-MM-DD'),
        experienceEndAt: dayjs(since).subtract(6, 'year').format('YYYY-MM-DD'),
        operationSize: '1',
        socialRelations: '2',
        operationProject: '2',
        operationSituation: '承接家装橱柜安装',
      },
    ],
    addressInfos: [
      { id: id * 10 + 1, contactName: owner, contactMobile: phone, ...place(dealer), detail: street },
      {
        id: id * 10 + 2,
        contactName: '仓库 陆文杰',
        contactMobile: `1381900${id}1`,
        ...place(dealer),
        detail: `物流园${1 + (id % 6)}号库`,
      },
    ],
    annualLog: reviews(dealer),
  };
}
