import type { RetailOrder } from 'app/features/order/orderTypes';
import type {
  ContractInfo,
  DesignCompany,
  DiffIndustry,
  FollowRecord,
  HouseAddress,
  OldCustomer,
  PotentialCustomer,
  ResourceKinds,
  ThreeWork,
} from 'app/features/resource/resourceTypes';
import dayjs from 'dayjs';
import { categories } from './catalogue';
import { people, stores } from './people';
import { pictureOf, type Shape } from './pictures';

/** What the stores know of those who bring them customers, and of those who may buy. The latest first. */
export interface ResourceBook {
  resources: { [Kind in keyof ResourceKinds]: ResourceKinds[Kind][] };
  customers: PotentialCustomer[];
  follows: (FollowRecord & { customerId: number })[];
}

interface Clerk {
  userId: number;
  realName: string;
}
/** Who looks after what in a store. */
interface Keeper {
  store: { id: number; name: string };
  clerk: Clerk;
}

const at = <Row>(rows: readonly Row[], place: number) => rows[place % rows.length] as Row;
const words = (text: string) => text.split(' ');
const photos = (shape: Shape, count: number, first: number) =>
  JSON.stringify(
    Array.from({ length: count }, (_, place) => ({
      name: `channel-resources_${shape}${first + place}.svg`,
      url: pictureOf(shape, first + place),
    })),
  );
const day = (moment: number, days = 0) => dayjs(moment).add(days, 'day').format('YYYY-MM-DD');
/** The n-th number of a series of its own. */
const phone = (series: number, number: number) => String(series + ((number * 7919) % 10_000_000));

const surnames = words('沈 顾 钱 蒋 许 邵 俞 汪 潘 章 盛 裘 屠 倪 傅 鲁 楼 金 竺 费');
const givenNames = words(
  '文洁 志远 雅琴 永康 思敏 伟民 秋萍 立峰 海燕 建国 晓岚 俊杰 梦瑶 国栋 彩霞 一鸣 静怡',
);
const nameOf = (number: number) => at(surnames, number) + at(givenNames, number * 5 + 2);

const estates = words('翡翠苑 江南里 星洲花园 和睦院 云栖湖畔 春江名邸 柳岸华庭 桂语听澜');
const regions = [
  { region: '上城区', regionId: 330102, road: '望江东路' },
  { region: '拱墅区', regionId: 330105, road: '莫干山路' },
  { region: '西湖区', regionId: 330106, road: '文二西路' },
  { region: '滨江区', regionId: 330108, road: '江晖路' },
];
const home = (number: number) => {
  const { region, regionId, road } = at(regions, number);
  const address: HouseAddress = {
    provinceId: 330000,
    cityId: 330100,
    regionId,
    province: '浙江省',
    city: '杭州市',
    region,
    address: `${road}${20 + ((number * 17) % 400)}号${at(estates, number)}`,
  };
  return { communityName: at(estates, number), address: JSON.stringify(address) };
};

const studios = words(
  '栖木装饰 大禾家装 筑梦全案 林间设计 拾光整装 方寸空间 沐阳装饰 青瓦设计 北窗工作室 禾木整装 南山装饰 一隅设计 知白空间 宜室装饰 望野设计',
);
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

const contacts = (number: number): ContractInfo[] =>
  Array.from({ length: 1 + (number % 2) }, (_, place) => ({
    name: nameOf(number * 3 + place),
    post: at(['店长', '设计师', '业务经理'], number + place),
    mobile: phone(13_710_000_000, number * 2 + place),
  }));

/** So many resources of each kind does a clerk look after. */
const EACH = 3;

type Base = Pick<ThreeWork, 'id' | 'storeId' | 'userId' | 'auditStatus' | 'serial' | 'createdAt'>;

/** The youngest record of each clerk still waits for the owner's approval. */
const baseOf = (id: number, { store, clerk }: Keeper, place: number): Base => ({
  id,
  storeId: store.id,
  userId: clerk.userId,
  auditStatus: place < EACH - 1 ? 1 : 0,
  serial: { clerkName: clerk.realName },
  createdAt: Date.now() - (EACH - place) * (9 + (id % 9)) * 86_400_000,
});
const termsOf = (number: number) => ({
  storeCoopMode: at(coopModes, number),
  rebate: `每单${2 + (number % 4)}%`,
  signedProtocol: number % 3 ? 1 : 0,
});

const companyOf = (number: number): Omit<DesignCompany, keyof Base> => {
  const name = at(studios, number);
  const { region, road } = at(regions, number);
  return {
    ...termsOf(number),
    companyName: name,
    companyFullName: `杭州${name}有限公司`,
    companySize: String(40 + ((number * 35) % 300)),
    companyAddress: `杭州市${region}${road}${60 + number * 7}号`,
    companyType: number % 4,
    busLicenseCode: `91330100MA2K${1000 + number * 37}`,
    level: at([0, 1, 3, 2], number),
    coopPeerBrand: 0,
    haveHall: number % 2,
    haveKorloProduct: number % 4 === 1 ? 1 : 0,
    isVip: number % 5 ? 0 : 1,
    companyDoorPictures: photos('shopfront', 1 + (number % 2), number),
    contractInfoDtoList: contacts(number),
  };
};

const shopOf = (number: number): Omit<DiffIndustry, keyof Base> => {
  const [name, brand] = at(shops, number);
  const { region, road } = at(regions, number + 1);
  return {
    ...termsOf(number + 1),
    name,
    brand,
    level: at([1, 0, 2, 3], number),
    storeAddress: `杭州市${region}${road}${90 + number * 11}号`,
    avgOrderAmount: String(8000 + ((number * 3700) % 30_000)),
    yearOrderQuantity: String(6 + ((number * 5) % 40)),
    haveKorloProduct: number % 2,
    storeDoorPictures: photos('shopfront', 1, number + 3),
    contractInfoDtoList: contacts(number + 20),
  };
};

const craftsmanOf = (number: number): Omit<ThreeWork, keyof Base> => ({
  ...termsOf(number + 2),
  name: nameOf(number * 7 + 1),
  mobile: number % 4 === 3 ? `shifu_${1000 + number}` : phone(13_720_000_000, number),
  jobs: at(jobs, number),
  yearOrderQuantity: String(2 + ((number * 3) % 15)),
  contractInfoDtoList: [],
});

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
  level: at([0, 3, 1, 2], number),
  bornDate: `${1968 + ((number * 5) % 30)}-0${1 + (number % 9)}-15`,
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
    amount: order.fee,
    specificationList: modelsOf(order),
    attachmentList: photos('hood', 1, number),
  },
});

/** The channels in the order in which customers come by them. */
const channels = [0, 2, 8, 1, 0, 3, 7, 2, 4, 0, 6, 1, 5, 3, 8, 0, 2, 7, 4, 1];
const media = [
  { id: 0, name: '抖音' },
  { id: 1, name: '小红书' },
  { id: 2, name: '本地业主论坛' },
];

/** Where within the channel the customer came from: a resource of the same clerk, or a medium. */
function sourceOf({ resources }: ResourceBook, keeper: Keeper, channel: number, number: number) {
  const own = <Row extends { storeId: number; userId: number }>(rows: Row[]) =>
    at(
      rows.filter(({ storeId, userId }) => storeId === keeper.store.id && userId === keeper.clerk.userId),
      number,
    );
  const from = (name: string, id: number, contractInfoDto: ContractInfo) => ({
    subChannel: JSON.stringify({ name, id }),
    contractInfoDto,
  });
  if (channel === 1) {
    const { id, name, mobile } = own(resources[1]);
    return from(name, id, { name, mobile });
  }
  if (channel === 2) {
    const { id, companyName, contractInfoDtoList } = own(resources[2]);
    return from(companyName, id, at(contractInfoDtoList, number));
  }
  if (channel === 3) {
    const { id, name, contractInfoDtoList } = own(resources[3]);
    return from(name, id, at(contractInfoDtoList, number));
  }
  if (channel === 4) {
    const { id, name, mobile, jobs: post } = own(resources[4]);
    return from(name, id, { name, mobile, post });
  }
  return { subChannel: channel === 7 ? JSON.stringify(at(media, number)) : '', contractInfoDto: null };
}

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
const reasons = ['客户已购买其他品牌', '电话多次无人接听', '房屋暂不装修'];

function addCustomer(book: ResourceBook, keeper: Keeper, number: number, known: Partial<PotentialCustomer>) {
  const { store, clerk } = keeper;
  const createdAt = Number(known.createdAt);
  const channel = at(channels, number);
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
    bornDate: `${1972 + ((number * 7) % 28)}-1${number % 3}-08`,
    level: at(['A', 'B', 'B', 'C'], number),
    remark: at(needs, number),
    channel,
    ...sourceOf(book, keeper, channel, number),
    ...home(number),
    handoverDate: day(createdAt, -60),
    checkInDate: day(createdAt, 150),
    houseType: number % 3,
    kitchenArea: String(6 + (number % 9)),
    decorationStyle: number % 5,
    decorationProgress: at(['水电阶段', '瓦工阶段', '橱柜设计中', '未开工'], number),
    budget: String(6000 + (number % 8) * 2000),
    demandCategory: JSON.stringify(
      [at(categories, number), at(categories, number + 3)].map(({ id, name }) => ({ id, name })),
    ),
    imagesInfoJson: number % 3 ? photos('chat', 1 + (number % 2), number) : '[]',
    updatedAt: createdAt,
    ...known,
    createdAt,
  };
  const { followStatus } = customer;
  const talked = followStatus >= 2 || followStatus < 0 ? 1 + (number % 3) : 0;
  for (let place = 0; place < talked; place += 1) {
    const updatedAt = Math.min(createdAt + (place + 1) * 36 * 3_600_000, Date.now());
    book.follows.push({
      customerId: customer.id,
      followDesc: at(talks, number + place),
      updatedBy: clerk.realName,
      updatedAt,
    });
    customer.updatedAt = updatedAt;
  }
  book.customers.push(customer);
  return customer;
}

const keepers: Keeper[] = [
  { store: stores.east, clerk: people.clerk },
  { store: stores.east, clerk: people.owner },
  { store: stores.east, clerk: people.newcomer },
  { store: stores.west, clerk: people.owner },
  { store: stores.south, clerk: people.single },
];

function addResources({ resources }: ResourceBook, orders: readonly RetailOrder[]) {
  const eldest = [...orders].reverse().filter(({ status }) => status > 0);
  let id = 31_000;
  keepers.forEach((keeper, row) => {
    const bought = eldest.filter(({ storeId }) => storeId === keeper.store.id);
    const known = resources[1].filter(({ storeId }) => storeId === keeper.store.id).length;
    for (let place = 0; place < EACH; place += 1) {
      const number = row * EACH + place;
      const base = () => {
        id += 1;
        return baseOf(id, keeper, place);
      };
      resources[1].push({ ...oldCustomerOf(at(bought, known + place), number), ...base() });
      resources[2].push({ ...companyOf(number), ...base() });
      resources[3].push({ ...shopOf(number), ...base() });
      const craftsman = base();
      craftsman.serial = { ...craftsman.serial, images: number % 2 ? photos('cabinet', 1, number) : '[]' };
      resources[4].push({ ...craftsmanOf(number), ...craftsman });
    }
  });
  for (const rows of Object.values(resources)) rows.reverse();
}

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
    const isOld = book.resources[1].some((old) => old.customerOrderInfoDto.orderId === order.id);
    if (!keeper || isOld || number % 4 === 3 || order.status < 0) return;
    const { id } = addCustomer(book, keeper, number, {
      name: order.purchaserName,
      mobile: order.purchaserContract,
      followStatus: 3,
      createdAt: order.createdAt - (2 + (number % 9)) * 86_400_000,
    });
    order.intentCustomerId = id;
  });
  for (let number = 100; number < 190; number += 1) {
    const keeper = at(keepers, number);
    const state = at(open, Math.floor(number / keepers.length));
    addCustomer(book, keeper, number, {
      ...state,
      serial: {
        clerkName: keeper.clerk.realName,
        ...(state.followStatus === -1 && { stopFollowReason: at(reasons, number) }),
      },
      createdAt: Date.now() - (number - 99) * 31 * 3_600_000,
    });
  }
  book.customers.sort((one, other) => Number(other.createdAt) - Number(one.createdAt));
  book.follows.sort((one, other) => Number(other.updatedAt) - Number(one.updatedAt));
  return book;
}
