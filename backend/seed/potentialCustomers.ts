/*
 * Makes up potential customers for a clerk's store and adds them, with their follow-up talks, to a
 * shared `ResourceBook`. A single `number` picks the channel, name, home and other details, so the
 * same number leads to the same choices from the lists. For some channels the customer is tied to
 * one of the clerk's own resources, which therefore have to be in the book beforehand. What the
 * caller already knows replaces the made-up values.
 */
import type { ContractInfo, PotentialCustomer } from 'app/features/resource/resourceTypes';
import { now } from '../clock';
import { rowAt } from '../rows';
import { categories } from './catalogue';
import { day, home, type Keeper, nameOf, phone, photos, type ResourceBook } from './resourceDetails';

/** The channels in the order in which customers come by them. */
const channels = [0, 2, 8, 1, 0, 3, 7, 2, 4, 0, 6, 1, 5, 3, 8, 0, 2, 7, 4, 1];
const media = [
  { id: 0, name: '抖音' },
  { id: 1, name: '小红书' },
  { id: 2, name: '本地业主论坛' },
];

/** Where within the channel the customer came from: a resource of the same clerk, or a medium. */
function sourceOf({ resources }: ResourceBook, keeper: Keeper, channel: number, number: number) {
  // Only rows of the keeper's store and clerk count, so a customer never points to a colleague's
  // resource.
  const own = <Row extends { storeId: number; userId: number }>(rows: Row[]) =>
    rowAt(
      rows.filter(({ storeId, userId }) => storeId === keeper.store.id && userId === keeper.clerk.userId),
      number,
    );
  // The channel's details are stored as JSON text, not as an object.
  const from = (name: string, id: number, contractInfoDto: ContractInfo) => ({
    subChannel: JSON.stringify({ name, id }),
    contractInfoDto,
  });
  // Here the resource is itself the person to contact; channels 2 and 3 instead choose one from
  // its list of contacts.
  if (channel === 1) {
    const { id, name, mobile } = own(resources[1]);
    return from(name, id, { name, mobile });
  }
  if (channel === 2) {
    const { id, companyName, contractInfoDtoList } = own(resources[2]);
    return from(companyName, id, rowAt(contractInfoDtoList, number));
  }
  if (channel === 3) {
    const { id, name, contractInfoDtoList } = own(resources[3]);
    return from(name, id, rowAt(contractInfoDtoList, number));
  }
  if (channel === 4) {
    // The field is called `jobs` on the resource but `post` in the contact.
    const { id, name, mobile, jobs: post } = own(resources[4]);
    return from(name, id, { name, mobile, post });
  }
  // Channel 7 names a medium and has no contact; the remaining channels have neither.
  return { subChannel: channel === 7 ? JSON.stringify(rowAt(media, number)) : '', contractInfoDto: null };
}

/**
 * The blank entries leave some customers without a remark.
 */
const needs = [
  '客户想要开放式厨房，关注吸力和噪音',
  '',
  '老房翻新，预算有限，等活动',
  '精装房换新，只看品牌',
  '',
];
const talks = [
  '已加微信，发送了产品资料',
  '邀约周末到店体验，客户答应前来',
  '上门量了橱柜尺寸，报价已发',
  '客户在比较价格，下周再联系',
];

/**
 * `known` must hold `createdAt` although its type doesn't demand it: without it the time becomes
 * NaN, and the dates reckoned from it fail as well.
 */
export function addCustomer(
  book: ResourceBook,
  keeper: Keeper,
  number: number,
  known: Partial<PotentialCustomer>,
) {
  const { store, clerk } = keeper;
  const createdAt = Number(known.createdAt);
  const channel = rowAt(channels, number);
  // The order of the spreads matters: `known` comes after the defaults to override them, and
  // `createdAt` last so that it stays the converted number. Ids count up from 41001 by the length
  // of the list. As an example of the varied values, number 5 gives a birth date of 1979-12-08.
  const customer: PotentialCustomer = {
    id: 41_001 + book.customers.length,
    storeId: store.id,
    storeName: store.name,
    userId: clerk.userId,
    auditStatus: 1,
    followStatus: 1,
    serial: { clerkName: clerk.realName },
    name: nameOf(number),
    mobile: phone(13_730_000_000, number),
    sex: String(number % 2),
    bornDate: day(`${1972 + ((number * 7) % 28)}-1${number % 3}-08`),
    level: rowAt(['A', 'B', 'B', 'C'], number),
    remark: rowAt(needs, number),
    channel,
    ...sourceOf(book, keeper, channel, number),
    ...home(number),
    handoverDate: day(createdAt, -60),
    checkInDate: day(createdAt, 150),
    houseType: number % 3,
    kitchenArea: String(6 + (number % 9)),
    decorationStyle: number % 5,
    decorationProgress: rowAt(['水电阶段', '瓦工阶段', '橱柜设计中', '未开工'], number),
    budget: String(6000 + (number % 8) * 2000),
    demandCategory: JSON.stringify(
      [rowAt(categories, number), rowAt(categories, number + 3)].map(({ id, name }) => ({ id, name })),
    ),
    imagesInfoJson: number % 3 ? photos('chat', 1 + (number % 2), number) : '[]',
    updatedAt: createdAt,
    ...known,
    createdAt,
  };
  // Read from the finished customer, as `known` may have replaced the default of 1.
  const { followStatus } = customer;
  // Statuses 0 and 1 have no talks; from 2 up, or below zero, there are one to three.
  const talked = followStatus >= 2 || followStatus < 0 ? 1 + (number % 3) : 0;
  for (let place = 0; place < talked; place += 1) {
    // Talks follow 36 hours apart, the second 72 hours after creation, but none is dated later
    // than now.
    const updatedAt = Math.min(createdAt + (place + 1) * 36 * 3_600_000, now());
    book.follows.push({
      customerId: customer.id,
      followDesc: rowAt(talks, number + place),
      updatedBy: clerk.realName,
      updatedAt,
    });
    // The last talk decides, even over an `updatedAt` given in `known`.
    customer.updatedAt = updatedAt;
  }
  book.customers.push(customer);
  return customer;
}
