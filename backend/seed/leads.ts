/*
 * Makes up the sales leads of three stores. Each lead is worked out from its number alone, apart
 * from the store, clerk and age handed in, so the same number gives the same customer, wishes and
 * remark on every run, while the dates move with the clock. seedLeads builds the lists store by
 * store and then marks some of the owner's leads as shared.
 */
import dayjs from 'dayjs';
import type { LeadRecord } from '../areas/leads';
import { now } from '../clock';
import { rowAt } from '../rows';
import { categories, goods } from './catalogue';
import { combos } from './combos';
import { people, stores } from './people';

const customers: [name: string, sex: string][] = [
  ['沈佳怡', '0'],
  ['郑国栋', '1'],
  ['蒋文静', '0'],
  ['韩磊', '1'],
  ['唐晓芸', '0'],
  ['冯志刚', '1'],
  ['于海燕', '0'],
  ['董建军', '1'],
  ['程思雨', '0'],
  ['曹永康', '1'],
  ['袁美玲', '0'],
  ['邓超群', '1'],
  ['许静文', '0'],
  ['傅荣生', '1'],
  ['曾雅琴', '0'],
  ['彭立群', '1'],
  ['吕欣然', '0'],
];
const homes: [region: string, adCode: string, address: string][] = [
  ['上城区', '330102', '凤起东路188号(钱江名苑)'],
  ['拱墅区', '330105', '大关路96号(运河雅居)'],
  ['西湖区', '330106', '古墩路517号(紫荆家园)'],
  ['余杭区', '330110', '五常大道168号(溪畔花园)'],
];
const remarks = [
  '新房下月开工，要配合橱柜尺寸',
  '',
  '老房翻新，周末带家人再来看',
  '',
  '预算一万五以内，在意静音',
  '朋友介绍，已留样机资料',
];

interface Bringer {
  userId: number;
  realName: string;
}

function leadOf(
  number: number,
  store: { id: number; name: string },
  clerk: Bringer,
  days: number,
): LeadRecord {
  const [name, sex] = rowAt(customers, number);
  const [region, adCode, address] = rowAt(homes, number);
  const category = rowAt(categories, number);
  const madeAt = dayjs(now())
    .subtract(days, 'day')
    .hour(9 + (number % 9))
    .minute((number * 23) % 60);
  // A lead of today could get an hour that is still to come, so the time is capped. Lead 0 is set
  // at 9:00, but when the clock says 8:00 it becomes 7:58. The cap grows by two minutes a lead,
  // which keeps capped leads apart.
  const createdAt = Math.min(madeAt.valueOf(), now() - (number + 1) * 120_000);
  const wantsGoods = number % 5 !== 4;
  const wantsCombo = number % 4 === 1;
  // A deposit outranks the other signs in purposeLevel: lead 2 gets 5, lead 3 gets 2 although it
  // wants goods, and lead 4, with neither goods nor combo, gets 3.
  const deposit = number % 6 === 2 ? '500' : '';
  return {
    id: 7001 + number,
    storeId: store.id,
    name,
    sex,
    mobile: String(13_900_000_000 + ((number * 6_700_417 + 20_183) % 100_000_000)),
    province: '浙江省',
    city: '杭州市',
    region,
    adCode,
    address,
    doorplate: `${1 + (number % 9)}幢${2 + (number % 15)}0${1 + (number % 3)}室`,
    deposit,
    purposeLevel: deposit ? 5 : number % 7 === 3 ? 2 : wantsGoods || wantsCombo ? 4 : 3,
    opportunityCategories: [
      { id: category.id, name: category.name },
      ...(number % 3 ? [] : [{ id: category.id * 100, name: `${category.name} > ${category.series[0]}` }]),
    ],
    items: wantsGoods ? [{ ...rowAt(goods, number * 31), quantity: 1 + (number % 8 === 7 ? 1 : 0) }] : [],
    acts: wantsCombo ? [rowAt(combos, number)] : [],
    introducer: number % 6 ? '' : '方国平',
    introducerMobile: number % 6 ? '' : '13757100268',
    remark: rowAt(remarks, number),
    createBy: clerk.realName,
    createById: clerk.userId,
    createdAt,
    updatedAt: createdAt,
    sharedWith: [],
    shareRecords: [],
  };
}

/** What the stores' clerks took down over the last months, most of it in the east store and of late. */
export function seedLeads(): LeadRecord[] {
  const east = [people.clerk, people.owner, people.newcomer, people.clerk];
  // Numbers run on from store to store (0 to 26, 27 to 29, 30 to 40), because the id is 7001 plus
  // the number and has to stay unique. The power spreads the east store's leads ever wider: number
  // 1 is 1 day old, number 10 is 35.
  const leads = [
    ...Array.from({ length: 27 }, (_, number) =>
      leadOf(number, stores.east, rowAt(east, number), Math.floor(number ** 1.55)),
    ),
    ...Array.from({ length: 3 }, (_, place) =>
      leadOf(27 + place, stores.west, people.owner, 70 + place * 20),
    ),
    ...Array.from({ length: 11 }, (_, place) => leadOf(30 + place, stores.south, people.single, place * 9)),
  ];
  // The owner has given some of his to the clerk.
  for (const lead of leads.filter(
    ({ id, createById }) => createById === people.owner.userId && id % 3 === 0,
  )) {
    lead.sharedWith = [people.clerk.userId];
    lead.shareRecords = [
      {
        createdAt: Number(lead.createdAt) + 3_600_000,
        boCreatorName: people.owner.realName,
        sharedNames: people.clerk.realName,
        shareOpertationName: people.owner.realName,
      },
    ];
  }
  return leads;
}
