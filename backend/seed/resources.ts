/*
 * Fills the practice backend's book of resources and potential customers with rows worked out from
 * running numbers and the clock, so the same orders at the same moment lead to the same choices.
 * An empty book goes first through `addResources`, which gives each keeper three rows in each of
 * the four numbered lists. Only then are the orders walked, because whoever already stands in list
 * 1 as an old customer is left out there. Customers without an order come after that, and the
 * sorting is last. The orders handed in are changed as well: those that get a customer receive its
 * id.
 */
import type { RetailOrder } from 'app/features/order/orderTypes';
import type {
  ContractInfo,
  DesignCompany,
  DiffIndustry,
  OldCustomer,
  PotentialCustomer,
  ThreeWork,
} from 'app/features/resource/resourceTypes';
import { now } from '../clock';
import { rowAt } from '../rows';
import { people, stores } from './people';
import { addCustomer } from './potentialCustomers';
import {
  day,
  home,
  type Keeper,
  nameOf,
  phone,
  photos,
  type ResourceBook,
  regions,
  type Stored,
  words,
} from './resourceDetails';

/**
 * Fifteen names, as many as there are companies: five keepers with three each. A further keeper
 * would have to share names with an earlier one.
 */
const studios = words(
  '栖木装饰 大禾家装 筑梦全案 林间设计 拾光整装 方寸空间 沐阳装饰 青瓦设计 北窗工作室 禾木整装 南山装饰 一隅设计 知白空间 宜室装饰 望野设计',
);
/**
 * `as const` keeps each row a fixed pair, so `shopOf` can take name and brand apart by place.
 */
const shops = [
  ['悦居地板', '悦居'],
  ['明致木门', '明致'],
  ['云织窗帘', '云织'],
  ['恒立瓷砖', '恒立'],
  ['朗格灯饰', '朗格'],
  ['安和卫浴', '安和'],
  ['木言全屋定制', '木言'],
  ['清风空调', '清风'],
  ['暖阳地暖', '暖阳'],
  ['素石台面', '素石'],
  ['雅筑集成吊顶', '雅筑'],
  ['听雨门窗', '听雨'],
  ['绿野涂料', '绿野'],
  ['梦栖床垫', '梦栖'],
  ['明窗智能家居', '明窗'],
] as const;
const jobs = words('水电工 木工 瓦工 油漆工 安装工');
const coopModes = words('带单返利 联合活动 互相推荐');

/**
 * Even numbers get one contact, odd ones two. Phones count by `number * 2 + place`: 3 uses 6 and
 * 7, and 4 goes on with 8, so no two contacts share a count. `shopOf` adds 20 to stay clear of the
 * companies, which end at 14.
 */
const contacts = (number: number): ContractInfo[] =>
  Array.from({ length: 1 + (number % 2) }, (_, place) => ({
    name: nameOf(number * 3 + place),
    post: rowAt(['店长', '设计师', '业务经理'], number + place),
    mobile: phone(13_710_000_000, number * 2 + place),
  }));

/** So many resources of each kind does a clerk look after. */
const EACH = 3;

/**
 * What all four kinds of row have in common. The functions that make the rest return `Omit<…,
 * keyof Base>`, so these fields come from `baseOf` alone.
 */
type Base = Pick<Stored<ThreeWork>, 'id' | 'storeId' | 'userId' | 'auditStatus' | 'serial' | 'createdAt'>;

/** The youngest record of each clerk still waits for the owner's approval. */
const baseOf = (id: number, { store, clerk }: Keeper, place: number): Base => ({
  id,
  storeId: store.id,
  userId: clerk.userId,
  auditStatus: place < EACH - 1 ? 1 : 0,
  serial: { clerkName: clerk.realName },
  createdAt: now() - (EACH - place) * (9 + (id % 9)) * 86_400_000,
});
/**
 * For 5 this gives a rebate of 3% and a signed protocol; multiples of 3 are unsigned. Callers
 * shift the number by 0, 1 or 2, so that rows of different kinds under one number don't get the
 * same terms.
 */
const termsOf = (number: number) => ({
  storeCoopMode: rowAt(coopModes, number),
  rebate: `每单${2 + (number % 4)}%`,
  signedProtocol: number % 3 ? 1 : 0,
});

/**
 * Sizes start at 40 and stay below 340 through the remainder: number 9 gives 40 + 315 % 300 = 55.
 */
const companyOf = (number: number): Omit<DesignCompany, keyof Base> => {
  const name = rowAt(studios, number);
  const { region, road } = rowAt(regions, number);
  return {
    ...termsOf(number),
    companyName: name,
    companyFullName: `杭州${name}有限公司`,
    companySize: String(40 + ((number * 35) % 300)),
    companyAddress: `杭州市${region}${road}${60 + number * 7}号`,
    companyType: number % 4,
    busLicenseCode: `91330100MA2K${1000 + number * 37}`,
    level: rowAt([0, 1, 3, 2], number),
    coopPeerBrand: 0,
    haveHall: number % 2,
    haveKorloProduct: number % 4 === 1 ? 1 : 0,
    isVip: number % 5 ? 0 : 1,
    companyDoorPictures: photos('shopfront', 1 + (number % 2), number),
    contractInfoDtoList: contacts(number),
  };
};

const shopOf = (number: number): Omit<DiffIndustry, keyof Base> => {
  const [name, brand] = rowAt(shops, number);
  const { region, road } = rowAt(regions, number + 1);
  return {
    ...termsOf(number + 1),
    name,
    brand,
    level: rowAt([1, 0, 2, 3], number),
    storeAddress: `杭州市${region}${road}${90 + number * 11}号`,
    avgOrderAmount: String(8000 + ((number * 3700) % 30_000)),
    yearOrderQuantity: String(6 + ((number * 5) % 40)),
    haveKorloProduct: number % 2,
    storeDoorPictures: photos('shopfront', 1, number + 3),
    contractInfoDtoList: contacts(number + 20),
  };
};

/**
 * Numbers 3, 7 and 11 get a handle such as `shifu_1003` in place of a phone number, so `mobile`
 * can't be taken for digits here.
 */
const craftsmanOf = (number: number): Omit<ThreeWork, keyof Base> => ({
  ...termsOf(number + 2),
  name: nameOf(number * 7 + 1),
  mobile: number % 4 === 3 ? `shifu_${1000 + number}` : phone(13_720_000_000, number),
  jobs: rowAt(jobs, number),
  yearOrderQuantity: String(2 + ((number * 3) % 15)),
  contractInfoDtoList: [],
});

/**
 * Goods inside a combo lie three levels down in the order's acts and are lifted out one level at a
 * time. A line without a model adds nothing, while a model bought twice is listed twice.
 */
const modelsOf = ({ items = [], acts = [] }: RetailOrder) => {
  const inCombos = acts
    .flatMap(({ groupItems }) => groupItems)
    .flatMap(({ comboItems }) => comboItems)
    .flatMap(({ actItems }) => actItems);
  return [...items, ...inCombos].flatMap(({ model }) => model ?? []);
};

/** Somebody who bought here long ago. */
const oldCustomerOf = (order: RetailOrder, number: number): Omit<OldCustomer, keyof Base> => ({
  name: order.purchaserName,
  mobile: order.purchaserContract,
  sex: number % 2,
  level: rowAt([0, 3, 1, 2], number),
  bornDate: day(`${1968 + ((number * 5) % 30)}-0${1 + (number % 9)}-15`),
  buyDate: day(order.createdAt),
  installDate: day(order.createdAt, 8),
  handoverDate: day(order.createdAt, -120),
  checkInDate: day(order.createdAt, 40),
  ...home(number),
  houseType: number % 3,
  decorationStyle: number % 5,
  channel: 0,
  customerOrderInfoDto: {
    orderId: order.id,
    amount: String(order.fee),
    specificationList: modelsOf(order),
    attachmentList: photos('hood', 1, number),
  },
});

/**
 * The place in this list decides the numbers of a keeper's rows: the third one gets 6, 7 and 8.
 * The owner stands here for two stores, so a keeper is found only by store and clerk together.
 */
const keepers: Keeper[] = [
  { store: stores.east, clerk: people.clerk },
  { store: stores.east, clerk: people.owner },
  { store: stores.east, clerk: people.newcomer },
  { store: stores.west, clerk: people.owner },
  { store: stores.south, clerk: people.single },
];

function addResources({ resources }: ResourceBook, orders: readonly RetailOrder[]) {
  // The orders come latest first. The copy is turned round so that old customers are drawn from
  // the earliest ones, and the caller's list keeps its order. Each keeper's store needs orders
  // with a status above 0 to draw from.
  const eldest = [...orders].reverse().filter(({ status }) => status > 0);
  let id = 31_000;
  keepers.forEach((keeper, row) => {
    const bought = eldest.filter(({ storeId }) => storeId === keeper.store.id);
    // Counted before the inner loop adds any. The three keepers of the east store thus take its
    // orders 0 to 2, 3 to 5 and 6 to 8 instead of all beginning with the same customer.
    const known = resources[1].filter(({ storeId }) => storeId === keeper.store.id).length;
    for (let place = 0; place < EACH; place += 1) {
      const number = row * EACH + place;
      // Every call uses up an id, the first being 31001, so it is called once for each row. The
      // four kinds share this one count.
      const base = () => {
        id += 1;
        return baseOf(id, keeper, place);
      };
      resources[1].push({ ...oldCustomerOf(rowAt(bought, known + place), number), ...base() });
      resources[2].push({ ...companyOf(number), ...base() });
      resources[3].push({ ...shopOf(number), ...base() });
      // Held in a variable because its `serial` still gets the pictures; the clerk's name in it
      // has to be kept. Even numbers get the text of an empty list.
      const craftsman = base();
      craftsman.serial = { ...craftsman.serial, images: number % 2 ? photos('cabinet', 1, number) : '[]' };
      resources[4].push({ ...craftsmanOf(number), ...craftsman });
    }
  });
  // Rows were added with rising ids, so this puts the highest id of each list first.
  for (const rows of Object.values(resources)) rows.reverse();
}

const reasons = ['客户已购买其他品牌', '电话多次无人接听', '房屋暂不装修'];

/** Still open, in the states that the store works through. */
const open: Partial<PotentialCustomer>[] = [
  { auditStatus: 0, followStatus: 0 },
  { followStatus: 2 },
  { followStatus: 1 },
  { followStatus: 2 },
  { followStatus: -1 },
];

/**
 * Most orders were taken for somebody the store knew before; such an order gets the customer's id.
 * Further customers have not bought.
 */
export function seedResources(orders: readonly RetailOrder[]): ResourceBook {
  const book: ResourceBook = { resources: { 1: [], 2: [], 3: [], 4: [] }, customers: [], follows: [] };
  addResources(book, orders);

  orders.forEach((order, number) => {
    const keeper = keepers.find(
      ({ store, clerk }) => store.id === order.storeId && clerk.userId === order.clerkId,
    );
    // The buyer of such an order is already an old customer and isn't entered a second time as a
    // potential one.
    const isOld = book.resources[1].some((old) => old.customerOrderInfoDto?.orderId === order.id);
    // Every fourth order stays without a customer, so that orders of unknown buyers occur too.
    // Cancelled or otherwise negative states are passed over, as are orders whose clerk is no
    // keeper.
    if (!keeper || isOld || number % 4 === 3 || order.status < 0) return;
    const { id } = addCustomer(book, keeper, number, {
      name: order.purchaserName,
      mobile: order.purchaserContract,
      followStatus: 3,
      createdAt: order.createdAt - (2 + (number % 9)) * 86_400_000,
    });
    // Written into the caller's own order object, which is how the sales data learns of the link.
    order.intentCustomerId = id;
  });
  for (let number = 100; number < 190; number += 1) {
    const keeper = rowAt(keepers, number);
    // Five numbers in a row share a state, one for each keeper. With the plain number, keepers and
    // states would advance together, both lists having five rows, and each keeper would see a
    // single state.
    const state = rowAt(open, Math.floor(number / keepers.length));
    // Customers lie 31 hours apart: number 100 came 31 hours ago, number 189 about 116 days ago.
    // Only those given up, with status -1, carry a reason.
    addCustomer(book, keeper, number, {
      ...state,
      serial: {
        clerkName: keeper.clerk.realName,
        ...(state.followStatus === -1 && { stopFollowReason: rowAt(reasons, number) }),
      },
      createdAt: now() - (number - 99) * 31 * 3_600_000,
    });
  }
  // Customers were added in two runs whose dates overlap, so the latest come first only after
  // sorting.
  book.customers.sort((one, other) => Number(other.createdAt) - Number(one.createdAt));
  book.follows.sort((one, other) => Number(other.updatedAt) - Number(one.updatedAt));
  return book;
}
