/*
 * Holds the master data of dealers at two levels: the accounts that buy from the brand, and the
 * smaller dealers who buy from those accounts. Both share one shape and are linked upwards by
 * dealerId. Records are put together by spreading common defaults first and then their own values,
 * so the later ones win. Names and numbers of the open accounts come from the companies and people
 * tables, which keeps them the same everywhere; the closed account is written out in full.
 */
import { companies, people } from './people';

/** The kinds of business a dealer can have. */
export const dealerClasses = [
  {
    id: 11,
    name: '零售渠道',
    children: [
      { id: 111, name: '专卖店' },
      { id: 112, name: '家电卖场' },
    ],
  },
  {
    id: 12,
    name: '工程渠道',
    children: [
      { id: 121, name: '家装公司' },
      { id: 122, name: '精装楼盘' },
    ],
  },
  { id: 13, name: '电商渠道', children: [] },
];

/**
 * Much of a dealer's file is computed from these fields, so changing one also changes papers,
 * addresses and codes there.
 */
export interface Dealer {
  /**
   * Feeds the remainders by which the dealer's file varies, and appears inside its phone and
   * account numbers.
   */
  id: number;
  /** The account that it buys from, or that it belongs to; the main account has none. */
  dealerId?: number;
  companyName: string;
  /**
   * Becomes the settlement account with JS in front, and the company code on cost files.
   */
  outId: string;
  /** One of `dealerClasses`' children. */
  mtgChannel: number;
  /** A value of the dictionary DEALER_COOP_TYPE. */
  coopType: string;
  /** -17: no longer active. */
  status: number;
  /**
   * The last character of this name decides the sex given in the dealer's file.
   */
  owner: string;
  phone: string;
  /**
   * Taken from the shared defaults unless a record names its own.
   */
  city: string;
  region: string;
  /**
   * The street name should come before the first digit, because the home address in the file is
   * made from that part.
   */
  street: string;
  /**
   * Written YYYY-MM-DD; yearly reviews begin in the year after, and the owner's earlier experience
   * is counted back from here.
   */
  since: string;
}

/**
 * Has to be spread first in a record: closed dealers replace the status and those elsewhere
 * replace the city.
 */
const active = { status: 1, city: '杭州市', coopType: '2' };

/** Who buys from which of the dealer accounts. */
export const subDealers: (Dealer & { dealerId: number })[] = [
  {
    ...active,
    id: 351,
    dealerId: 301,
    companyName: '富阳恒泰家电经营部',
    outId: '10031204',
    mtgChannel: 111,
    owner: '徐国强',
    phone: '13958110351',
    region: '富阳区',
    street: '桂花西路76号',
    since: '2019-04-18',
  },
  {
    ...active,
    id: 352,
    dealerId: 301,
    companyName: '临安百盛厨卫有限公司',
    outId: '10031217',
    mtgChannel: 121,
    owner: '沈月琴',
    phone: '13758170352',
    region: '临安区',
    street: '钱王大街412号',
    since: '2020-03-09',
  },
  {
    ...active,
    id: 353,
    dealerId: 301,
    companyName: '桐庐万家厨电商行',
    outId: '10031388',
    mtgChannel: 111,
    owner: '方建明',
    phone: '13588250353',
    region: '桐庐县',
    street: '迎春南路205号',
    since: '2020-08-21',
  },
  {
    ...active,
    id: 354,
    dealerId: 301,
    companyName: '建德新安电器有限公司',
    outId: '10031502',
    mtgChannel: 112,
    owner: '叶晓峰',
    phone: '13868030354',
    region: '建德市',
    street: '新安东路88号',
    since: '2021-05-12',
  },
  {
    ...active,
    id: 355,
    dealerId: 301,
    companyName: '淳安千岛装饰工程有限公司',
    outId: '10031640',
    mtgChannel: 121,
    owner: '汪丽萍',
    phone: '13675860355',
    region: '淳安县',
    street: '环湖北路19号',
    since: '2022-02-25',
  },
  {
    ...active,
    id: 356,
    dealerId: 301,
    companyName: '萧山佳禾厨卫经营部',
    outId: '10031715',
    mtgChannel: 112,
    owner: '俞志刚',
    phone: '13967160356',
    region: '萧山区',
    street: '市心中路1033号',
    since: '2022-09-30',
  },
  {
    ...active,
    id: 357,
    dealerId: 301,
    companyName: '余杭鼎盛精装配套有限公司',
    outId: '10031866',
    mtgChannel: 122,
    owner: '蒋红梅',
    phone: '13777840357',
    region: '余杭区',
    street: '良睦路999号',
    since: '2024-01-15',
  },
  {
    ...active,
    id: 358,
    dealerId: 301,
    companyName: '临平顺达电器商店',
    outId: '10031097',
    mtgChannel: 111,
    status: -17,
    owner: '姚根发',
    phone: '13605710358',
    region: '临平区',
    street: '东湖中路57号',
    since: '2018-06-06',
  },
  {
    ...active,
    id: 361,
    dealerId: 302,
    companyName: '慈溪浒山家电经营部',
    outId: '10034410',
    mtgChannel: 111,
    owner: '岑海波',
    phone: '13906740361',
    city: '宁波市',
    region: '慈溪市',
    street: '青少年宫南路120号',
    since: '2021-10-11',
  },
];

/**
 * The assertion hides an unknown id from the type checker; spreading undefined adds nothing, so
 * such a record would silently lack its id and names.
 */
const company = (id: number) => companies.find((one) => one.id === id)!;

/** What is on file about the dealer accounts; the last one was closed and can't be opened any more. */
export const dealerAccounts: Dealer[] = [
  {
    ...active,
    ...company(301),
    mtgChannel: 111,
    owner: people.dealer.realName,
    phone: people.dealer.phone,
    region: '上城区',
    street: '庆春路136号广利大厦9楼',
    since: '2015-03-02',
  },
  {
    ...active,
    ...company(302),
    dealerId: 301,
    mtgChannel: 112,
    owner: people.dealer.realName,
    phone: people.dealer.phone,
    city: '宁波市',
    region: '鄞州区',
    street: '天童南路588号',
    since: '2021-07-19',
  },
  {
    ...active,
    id: 303,
    dealerId: 301,
    companyName: '杭州晟和厨电有限公司湖州分公司',
    outId: '10025530',
    mtgChannel: 111,
    status: -17,
    owner: '钱卫东',
    phone: '13905720303',
    city: '湖州市',
    region: '吴兴区',
    street: '红旗路301号',
    since: '2017-11-08',
  },
];
