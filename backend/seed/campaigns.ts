/*
 * Makes up the campaigns and the photos that a store passed back for one of them. All dates are
 * counted from now(), so a campaign stays running, future or over whenever the data is seeded.
 * Combos are written as goods numbers and filled in from the catalogue, which gives names,
 * pictures and list prices. The groups are built once on loading and shared, while the dates are
 * worked out anew at each call.
 */
import type { Campaign, CampaignTexts, ComboSlot, PassBack } from 'app/features/campaign/campaignService';
import dayjs from 'dayjs';
import { sum } from 'framework/core/decimal';
import { now } from '../clock';
import { goodsById } from './catalogue';
import { people, stores } from './people';
import { pictureOf } from './pictures';

/**
 * Has no status; the dates and held are what it can be told from. The groups are required here,
 * though optional in Campaign.
 */
export interface CampaignRecord extends Omit<Campaign, 'status' | 'itemGroups'> {
  itemGroups: NonNullable<Campaign['itemGroups']>;
  texts: CampaignTexts;
  /** Not published yet, or ended early. */
  held?: 'draft' | 'stopped';
}

export interface StoredPassBack extends PassBack {
  activityId: number;
  storeId: number;
}

/**
 * An unknown number doesn't throw: it gives an empty name and no price, so a mistyped number shows
 * only as a blank item.
 */
const goodsOf = (itemId: number) => {
  const { name = '', model, image, retailPrice } = goodsById.get(itemId) ?? {};
  return { id: itemId, name, imageUrl: image, retailPrice, specification: model };
};

/** Fixed goods by their number; goods to choose from by the slot's name and their numbers. */
type Slot = number | [name: string, ...itemIds: number[]];

/**
 * The id is 7000 plus the slot's position in its combo, so it is unique only there: the first slot
 * of two combos may both be 7000. A slot to choose from borrows the picture of its first goods.
 */
const slotOf = (slot: Slot, place: number): ComboSlot => {
  if (typeof slot === 'number') return { type: 'item', ...goodsOf(slot) };
  const [name, ...itemIds] = slot;
  const items = itemIds.map(goodsOf);
  return { type: 'category', id: 7000 + place, name, imageUrl: items[0]?.imageUrl, items };
};

/**
 * The retail price is what the goods cost singly. For 11010 and 12008 that is 4299 + 1899 = 6198,
 * against an activity price of 4999.
 */
const combo = (comboName: string, activityPrice: number, ...slots: Slot[]) => {
  const comboContent = slots.map(slotOf);
  // A slot to choose from counts with its first goods, whatever the customer picks. A fixed slot
  // has no items, so its own price is used.
  const prices = comboContent.map(
    ({ items: [first] = [], retailPrice }) => first?.retailPrice ?? retailPrice,
  );
  return { comboName, activityPrice, retailPrice: sum(prices).toNumber(), comboContent };
};

/**
 * The first number after a slot's name decides the list price: 11012 (4899) and 12010 (2199) make
 * the second combo 7098. Reordering the choices would change it.
 */
const groupsOf61 = [
  {
    groupName: '烟灶套餐',
    details: [
      combo('烟灶两件套', 4999, 11010, 12008),
      combo('变频烟灶任选两件套', 6299, ['吸油烟机任选', 11012, 11013, 11015], ['燃气灶任选', 12010, 12012]),
    ],
  },
  {
    groupName: '厨卫套餐',
    details: [
      combo('烟灶热三件套', 7599, 11013, 12011, 21009),
      combo('大水量热水三件套', 8999, 11015, 12012, ['热水器任选', 21015, 21017, 22012]),
    ],
  },
  {
    groupName: '全屋焕新',
    details: [combo('全屋五件套', 18999, 11020, 12018, 14012, 18009, ['热水器任选', 21015, 22016])],
  },
];

/**
 * Campaigns 60 and 59 use this same array as well as 62, so changing an entry in place would show
 * in all three.
 */
const groupsOf62 = [
  {
    groupName: '净洗套餐',
    details: [
      combo('洗碗机净水套餐', 8299, 14012, 18009),
      combo('净水任选套餐', 3799, ['净水器任选', 18005, 18009, 18012], 13006),
    ],
  },
];

const groupsOf64 = [
  {
    groupName: '蒸烤套餐',
    details: [combo('蒸烤洗两件套', 9999, ['蒸烤一体机任选', 15008, 15010], 14010)],
  },
];

/**
 * One text for all campaigns, as HTML; the picture's address is put in when the module loads.
 */
const rules = `
  <h3 style="margin:0 0 8px;color:#826428">活动规则</h3>
  <ol style="margin:0 0 12px;padding-left:20px">
    <li>套餐内商品须同时购买，不单独享受活动价。</li>
    <li>每套赠送五年整机延保，与其他优惠不叠加。</li>
    <li>请于活动开始后三天内回传门店布置照片。</li>
  </ol>
  <table style="width:100%;border-collapse:collapse;margin-bottom:12px" border="1" cellpadding="6">
    <tr><th>成交套数</th><th>门店奖励</th></tr>
    <tr><td>5 套</td><td>300 元</td></tr>
    <tr><td>10 套</td><td>800 元</td></tr>
  </table>
  <img src="${pictureOf('hood', 1)}" style="width:60%;margin:0 auto" alt="">`;

const texts = (activityTitle: string, activitySubject: string, activityBackground: string) => ({
  activityTitle,
  activitySubject,
  activityBackground,
  activityDetail: rules,
});

/** Campaigns that run, begin later, are over, were ended early, and one that nobody sees yet. */
export function seedCampaigns(): CampaignRecord[] {
  const campaign = (
    activityId: number,
    [from, to]: [number, number],
    its: CampaignTexts,
    itemGroups: CampaignRecord['itemGroups'],
    held?: CampaignRecord['held'],
  ): CampaignRecord => {
    // Whole days from today's midnight, so the hour of seeding has no effect on the dates.
    const day = (days: number) => dayjs(now()).startOf('day').add(days, 'day');
    const actStart = day(from).valueOf();
    // The last day counts in full: [-75, 20] runs from midnight 75 days ago to the last
    // millisecond of the day 20 days ahead.
    const actEnd = day(to).endOf('day').valueOf();
    // The title stands in the record and in its texts; taking both from one source keeps them
    // alike.
    return { activityId, activityTitle: its.activityTitle, actStart, actEnd, itemGroups, texts: its, held };
  };
  // By its dates campaign 59 would still be running, so only held tells that it was ended.
  // Likewise 65 would look like any campaign that begins later without 'draft'.
  return [
    campaign(
      61,
      [-75, 20],
      texts('新居焕新季', '一次配齐，省心入住', '年末交房集中，新居用户一次购齐烟灶热的需求增加。'),
      groupsOf61,
    ),
    campaign(
      62,
      [-75, 6],
      texts('厨房升级月', '净水洗碗，解放双手', '老用户厨房换新，以净水器和洗碗机带动整套升级。'),
      groupsOf62,
    ),
    campaign(
      64,
      [12, 45],
      texts('新春蒸烤节', '年夜饭，一台搞定', '春节前后蒸烤产品关注度高，门店提前蓄客。'),
      groupsOf64,
    ),
    campaign(60, [-140, -80], texts('金秋装修节', '装修季烟灶直降', '金秋装修旺季。'), groupsOf62),
    campaign(59, [-60, 30], texts('以旧换新专场', '旧机抵现', '旧机回收试点。'), groupsOf62, 'stopped'),
    campaign(65, [30, 60], texts('春季家装节', '待定', '筹备中。'), groupsOf64, 'draft'),
  ];
}

const photo = (
  name: string,
  type: 'full' | 'other',
  shape: 'hood' | 'hob' | 'dishwasher',
  number: number,
) => ({
  name,
  url: pictureOf(shape, number),
  type,
});

/** The latest first. */
export const seedPassBacks = (): StoredPassBack[] =>
  [
    { days: 9, backBy: people.clerk.realName, number: 2 },
    { days: 31, backBy: people.owner.realName, number: 5 },
  ].map(({ days, backBy, number }) => ({
    activityId: 61,
    storeId: stores.east.id,
    backBy,
    backDate: dayjs(now()).subtract(days, 'day').hour(10).minute(24).second(number).valueOf(),
    images: [
      photo(`item-activity_${number}1.png`, 'full', 'hood', number),
      photo(`item-activity_${number}2.png`, 'full', 'hob', number),
      photo(`item-activity_${number}3.png`, 'other', 'dishwasher', number),
    ],
  }));
