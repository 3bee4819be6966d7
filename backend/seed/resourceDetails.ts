import type {
  FollowRecord,
  HouseAddress,
  PotentialCustomer,
  ResourceKinds,
} from 'app/features/resource/resourceTypes';
import dayjs from 'dayjs';
import { isoOf } from 'framework/core/day';
import { rowAt } from '../rows';
import { pictureOf, type Shape } from './pictures';

/** The app isn't told since when a resource is known. */
export type Stored<Resource> = Resource & { createdAt: number };

/** What the stores know of those who bring them customers, and of those who may buy. The latest first. */
export interface ResourceBook {
  resources: { [Kind in keyof ResourceKinds]: Stored<ResourceKinds[Kind]>[] };
  customers: PotentialCustomer[];
  follows: (FollowRecord & { customerId: number })[];
}

interface Clerk {
  userId: number;
  realName: string;
}
/** Who looks after what in a store. */
export interface Keeper {
  store: { id: number; name: string };
  clerk: Clerk;
}

export const words = (text: string) => text.split(' ');
export const photos = (shape: Shape, count: number, first: number) =>
  JSON.stringify(
    Array.from({ length: count }, (_, place) => ({
      name: `channel-resources_${shape}${first + place}.svg`,
      url: pictureOf(shape, first + place),
    })),
  );
/** A day as the app sends it. */
export const day = (moment: number | string, days = 0) =>
  isoOf(dayjs(moment).add(days, 'day').format('YYYY-MM-DD'));
/** The n-th number of a series of its own. */
export const phone = (series: number, number: number) => String(series + ((number * 7919) % 10_000_000));

const surnames = words('沈 顾 钱 蒋 许 邵 俞 汪 潘 章 盛 裘 屠 倪 傅 鲁 楼 金 竺 费');
const givenNames = words(
  '文洁 志远 雅琴 永康 思敏 伟民 秋萍 立峰 海燕 建国 晓岚 俊杰 梦瑶 国栋 彩霞 一鸣 静怡',
);
export const nameOf = (number: number) => rowAt(surnames, number) + rowAt(givenNames, number * 5 + 2);

const estates = words('翡翠苑 江南里 星洲花园 和睦院 云栖湖畔 春江名邸 柳岸华庭 桂语听澜');
export const regions = [
  { region: '上城区', regionId: 330102, road: '望江东路' },
  { region: '拱墅区', regionId: 330105, road: '莫干山路' },
  { region: '西湖区', regionId: 330106, road: '文二西路' },
  { region: '滨江区', regionId: 330108, road: '江晖路' },
];
export const home = (number: number) => {
  const { region, regionId, road } = rowAt(regions, number);
  const address: HouseAddress = {
    provinceId: 330000,
    cityId: 330100,
    regionId,
    province: '浙江省',
    city: '杭州市',
    region,
    address: `${road}${20 + ((number * 17) % 400)}号${rowAt(estates, number)}`,
  };
  return { communityName: rowAt(estates, number), address: JSON.stringify(address) };
};
