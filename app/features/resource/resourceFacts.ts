/*
 * Turns a resource's codes, dates and amounts into what a list shows: a title, the main facts and
 * the further ones. resourceText picks the entry of textsOf by the record's kind, and the entries
 * build their facts with the small helpers above them. An empty value ends as a dash with some
 * helpers, while others give `false` in place of the fact.
 */
import { yuan } from 'app/components/formatMoney';
import { addressLine } from 'app/components/record/address';
import type { FactGridProps } from 'app/components/record/FactGrid';
import { dayOf, type Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import { labelOf, type Option } from 'framework/ui-kit/option';
import { channels, companyTypes, decorationStyles, houseTypes, levels } from './codes';
import { addressIn } from './packed';
import type { Resource } from './resourceService';
import type { OldCustomer, PotentialCustomer, ResourceKind, ResourceKinds } from './resourceTypes';

/**
 * The grid's type admits `false` among the facts, which is what `known` and the `=== 1 &&` entries
 * give for a fact that doesn't apply.
 */
type Facts = FactGridProps['facts'];

/** What a list says of a resource. */
interface ResourceText {
  title: string;
  /** What matters when one of them is chosen. */
  facts: Facts;
  /**
   * Empty for kind 4, which has all it says in `facts`.
   */
  more: Facts;
}

/**
 * Only the number 1 is a yes: null, undefined and the string '1' all read 否.
 */
const yes = (value: unknown) => (value === 1 ? '是' : '否');
const shows = (value: unknown) => (value === 1 ? '有' : '没有');
/**
 * 0 and '' get the dash, with the unit still behind it: count(0, '单') is '-单'. The string '0' is
 * truthy and gives '0单'.
 */
const count = (value: unknown, unit: string) => `${value || '-'}${unit}`;
const day = (moment: Moment | undefined) => dayOf(moment) ?? '-';

/** An amount as it was typed: older records have it in words, too. */
export const typedYuan = (amount: Amount | undefined) =>
  /^\d+\.?\d*$/.test(String(amount)) ? yuan(amount) : String(amount || '-');

/** A fact that only some records have. */
const known = (label: string, value: string | undefined) => !!value && { label, value };

/** Where a customer lives, and since when with the brand's goods. */
export const homeFacts = (customer: OldCustomer | PotentialCustomer): Facts => [
  known('小区名称:', customer.communityName),
  known('交房日期:', dayOf(customer.handoverDate)),
  known('入住日期:', dayOf(customer.checkInDate)),
  known('房屋类型:', labelOf(houseTypes, customer.houseType)),
  known('装修风格:', labelOf(decorationStyles, customer.decorationStyle)),
  known('购买日期:', dayOf(customer.buyDate)),
  known('安装日期:', dayOf(customer.installDate)),
  known('家庭地址:', addressLine(addressIn(customer.address))),
];

/** What a record of the book is called. */
export const nameOf = (record: Resource | PotentialCustomer) =>
  'kind' in record && record.kind === 2 ? record.companyName : record.name;

/** A card's title. */
export const person = ({ name, mobile }: { name: string; mobile: string }) =>
  `${name || '-'} / ${mobile || '-'}`;

/**
 * Mapped over the kinds, so each entry sees its own record type, and a new kind without an entry
 * doesn't compile. Only kind 1 uses `genders`.
 */
const textsOf: {
  [Kind in ResourceKind]: (resource: ResourceKinds[Kind], genders: readonly Option[]) => ResourceText;
} = {
  // The birthday and the channel keep their place with a dash when they are empty, whereas an
  // empty fact from homeFacts becomes `false`.
  1: (customer, genders) => ({
    title: person(customer),
    facts: [
      { label: '性别:', value: labelOf(genders, customer.sex) },
      { label: '客户分级:', value: labelOf(levels, customer.level) },
    ],
    more: [
      { label: '出生日期:', value: day(customer.bornDate) },
      { label: '客户来源:', value: labelOf(channels, customer.channel) ?? '-' },
      ...homeFacts(customer),
    ],
  }),
  // Two facts hang on another answer, as their rows do in the form: with haveHall at 0, a
  // haveKorloProduct of 1 that is still in the record isn't told.
  2: (company) => ({
    title: company.companyName,
    facts: [
      { label: '客户分类:', value: labelOf(levels, company.level) },
      { label: '公司规模:', value: count(company.companySize, '单') },
      { label: '合作模式:', value: company.storeCoopMode },
      { label: '带单返利:', value: company.rebate },
    ],
    more: [
      { label: '公司全称:', value: company.companyFullName },
      { label: '营业执照编码:', value: company.busLicenseCode },
      { label: '公司类型:', value: labelOf(companyTypes, company.companyType) },
      { label: 'VIP客户:', value: yes(company.isVip) },
      { label: '主材厅:', value: yes(company.haveHall) },
      company.haveHall === 1 && { label: '上样柯洛产品:', value: shows(company.haveKorloProduct) },
      { label: '与同行品牌合作:', value: yes(company.coopPeerBrand) },
      company.coopPeerBrand === 1 && { label: '品牌名:', value: company.peerBrandName },
      { label: '签订有限协议:', value: yes(company.signedProtocol) },
      { label: '公司地址:', value: company.companyAddress },
    ],
  }),
  // avgOrderAmount is text that somebody typed: '8000' matches the pattern in typedYuan and goes
  // through yuan, '约八千' is shown as it stands, and '' becomes '-'.
  3: (shop) => ({
    title: shop.name,
    facts: [
      { label: '经营品牌:', value: shop.brand },
      { label: '异业分类:', value: labelOf(levels, shop.level) },
      { label: '店面客单值:', value: typedYuan(shop.avgOrderAmount) },
      { label: '年度平均带单量:', value: count(shop.yearOrderQuantity, '单') },
    ],
    more: [
      { label: '上样柯洛产品:', value: shows(shop.haveKorloProduct) },
      { label: '合作模式:', value: shop.storeCoopMode || '--' },
      { label: '签订有限协议:', value: yes(shop.signedProtocol) },
      { label: '带单返利:', value: shop.rebate || '--' },
      { label: '门店地址:', value: shop.storeAddress || '--' },
    ],
  }),
  4: (craftsman) => ({
    title: person(craftsman),
    facts: [
      { label: '工种:', value: craftsman.jobs },
      { label: '年度平均带单量:', value: count(craftsman.yearOrderQuantity, '单') },
      { label: '签订有限协议:', value: yes(craftsman.signedProtocol) },
      { label: '带单返利:', value: craftsman.rebate || '--' },
      { label: '合作模式:', value: craftsman.storeCoopMode || '--' },
    ],
    more: [],
  }),
};

/**
 * Indexing by a kind known only at run time gives a union of four functions, whose parameter would
 * have to fit all four records at once; hence the cast. `kind` alone decides how the record is
 * read, so it must be the right one.
 */
export const resourceText = (resource: Resource, genders: readonly Option[]) =>
  textsOf[resource.kind](resource as never, genders);
