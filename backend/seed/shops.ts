/*
 * Describes the three practice stores in full, on top of the short entries in `people`. `shops` is
 * a function, so each call builds new records, and changes made to one set don't show up in the
 * next. The stores' owners are drawn from the same people who sign in elsewhere in the seed.
 */
import type { StoreDetailRecord } from 'app/features/home/storeService';
import { people, stores } from './people';

/**
 * The dealer stands beside the store's record, not in it. Two of the stores share dealer 301.
 */
export type Store = StoreDetailRecord & { dealerId: number };

/** The number that the brand gives a store. */
export const storeCode = (id: number) => `MD3301${id}`;

/**
 * Spread before the district's own fields. The second store does without it and sets its place
 * names to empty text, with no ids or coordinates given here.
 */
const hangzhou = { province: '浙江省', city: '杭州市', provinceId: 330000, cityId: 330100 };
/**
 * Passes on just name and phone, the latter as `mobile`, so nothing else of a person gets into a
 * store's record.
 */
const owner = ({ realName, phone }: { realName: string; phone: string }) => ({
  name: realName,
  mobile: phone,
});

/** The stores differ in what the app asks for there: warehouses, a chain's numbers, an address not yet given. */
export const shops = (): Store[] => [
  {
    dealerId: 301,
    storeBasicDto: {
      ...stores.east,
      ...hangzhou,
      region: '上城区',
      regionId: 330102,
      adCode: '330102',
      latitude: 30.2489,
      longitude: 120.1765,
      addressInfo: '浙江省 杭州市 上城区',
      addressDetail: '庆春路118号东城家居广场一楼A12',
      type: 1,
      channelType: 1,
      level: 1,
      deliveryInstall: 1,
      businessCategory: '1,2',
    },
    memberAccountInfos: [owner(people.owner), owner(people.both)],
    isShowOnApp: 1,
    selectWarehouseOnApp: 1,
    coopType: '3',
  },
  {
    dealerId: 301,
    storeBasicDto: {
      ...stores.west,
      province: '',
      city: '',
      region: '',
      addressInfo: '',
      addressDetail: '',
      adCode: '',
      type: 3,
      channelType: 1,
      level: 2,
      deliveryInstall: 0,
      businessCategory: '1',
    },
    memberAccountInfos: [owner(people.owner)],
    isShowOnApp: 0,
    selectWarehouseOnApp: 0,
    coopType: '1',
  },
  {
    dealerId: 302,
    storeBasicDto: {
      ...stores.south,
      ...hangzhou,
      region: '滨江区',
      regionId: 330108,
      adCode: '330108',
      latitude: 30.2084,
      longitude: 120.2119,
      addressInfo: '浙江省 杭州市 滨江区',
      addressDetail: '江南大道228号星河电器商场三楼',
      type: 2,
      channelType: 2,
      level: 1,
      deliveryInstall: 0,
      businessCategory: '1,2',
    },
    memberAccountInfos: [owner(people.single)],
    isShowOnApp: 0,
    selectWarehouseOnApp: 0,
    coopType: '1',
  },
];
