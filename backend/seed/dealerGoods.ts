/*
 * Builds the range of goods that dealers can buy, and the tables that go with buying them. The
 * shop's categories and the dealers' own ones are joined and run through goodsOf, and each
 * resulting item gets its product group, volume, sale status and dealer prices. Prices are
 * percentages of the retail price, chosen by the item's place within its category. The remaining
 * tables are keyed by account id and give payment terms, delivery parties and sales areas.
 */
import type { DealerGoods } from 'app/features/purchase/lines/purchaseItemService';
import type { UseOption } from 'app/features/purchase/orders/purchaseOrderTypes';
import { type Category, goodsOf, categories as shopCategories } from './catalogue';

/** The groups by which dealers contract, plan and buy. */
export const productTeams = [
  { id: 1, name: '厨电', extra: { order: 1 } },
  { id: 2, name: '热水器', extra: { order: 2 } },
  { id: 3, name: '集成产品', extra: { order: 3 } },
  { id: 4, name: '定制柜体', extra: { order: 4 } },
  { id: 5, name: '广宣物料', extra: { order: 5 } },
  { id: 6, name: '星灯', extra: { order: 6 } },
];

/** What only dealers buy: the smart kitchen's goods, and what a showroom needs. */
const ownCategories: Category[] = [
  {
    id: 31,
    name: '集成烹饪中心',
    group: 3,
    shape: 'integrated',
    prefix: 'JCP',
    prices: [8999, 21999],
    series: ['蒸烤', '双腔', '变频', '智控'],
    kinds: ['900宽', '1000宽'],
  },
  {
    id: 32,
    name: '集成水槽',
    group: 3,
    shape: 'dishwasher',
    prefix: 'JCS',
    prices: [4999, 11999],
    series: ['洗碗', '净洗', '果蔬净化'],
    kinds: ['单槽', '双槽'],
  },
  {
    id: 41,
    name: '橱柜',
    group: 4,
    shape: 'cabinet',
    prefix: 'CG',
    prices: [2999, 9999],
    series: ['一字型', 'L型', 'U型', '岛台'],
    kinds: ['烤漆门', '实木门'],
  },
  {
    id: 51,
    name: '宣传物料',
    group: 5,
    shape: 'parcel',
    prefix: 'GX',
    prices: [99, 1299],
    series: ['门店', '促销', '新品'],
    kinds: ['展架', '海报套装', '工作服'],
  },
  {
    id: 61,
    name: '展厅灯具',
    group: 6,
    shape: 'lamp',
    prefix: 'XD',
    prices: [399, 1999],
    series: ['轨道', '嵌入'],
    kinds: ['三头', '五头'],
  },
];

/**
 * The shop's categories come first; dealerGoods keeps this order, and with it the order in which
 * goods are picked for orders and plans.
 */
export const dealerCategories = [...shopCategories, ...ownCategories];

/** Cubic metres a piece, packed. */
const volumes: Record<number, number> = {
  11: 0.216,
  12: 0.062,
  13: 0.138,
  14: 0.324,
  15: 0.198,
  16: 0.074,
  17: 0.685,
  18: 0.058,
  21: 0.071,
  22: 0.157,
  23: 0.912,
  31: 0.745,
  32: 0.412,
  41: 1.36,
  51: 0.03,
  61: 0.024,
};

/**
 * A dealer's item as stored here: it has name in place of itemName, plus the fields needed to
 * filter it.
 */
export interface DealerItem extends Omit<DealerGoods, 'itemName'> {
  name: string;
  /**
   * Key into volumes as well; a category without an entry there gives goods with no volume.
   */
  categoryId: number;
  /** 1 on sale, -2 sold off. */
  status: number;
}

/**
 * Undefined for an unknown group, whereas contracts fall back to an empty string.
 */
const teamName = (id: number) => productTeams.find((team) => team.id === id)?.name;
/**
 * Takes a percentage and rounds to cents in one go: 8999 at 62 percent is 557938 / 100, so
 * 5579.38.
 */
const share = (amount: number, percent: number) => Math.round(amount * percent) / 100;

/** New goods whose price nobody has entered yet. */
const unpriced = [11024, 14024, 31008];

/**
 * The eighth of every ten goods in a category gets the lower percentages, 38 and 35 instead of 62
 * and 57, and in groups 1 and 2 it is also marked as sold off. Unpriced goods lack the three price
 * fields altogether rather than having zeros, so readers must cope with undefined.
 */
export const dealerGoods: DealerItem[] = dealerCategories.flatMap((category) =>
  goodsOf(category).map(({ itemId, itemCode, name, model, image, retailPrice }, place) => ({
    id: itemId,
    code: itemCode,
    name,
    specification: model ?? '',
    productGroup: category.group,
    productGroupName: teamName(category.group),
    categoryId: category.id,
    basicUnit: category.group === 4 ? '3' : category.group === 5 ? '2' : '1',
    image,
    volume: volumes[category.id],
    status: category.group < 3 && place % 10 === 7 ? -2 : 1,
    ...(!unpriced.includes(itemId) && {
      retailPrice,
      factoryPrice: share(retailPrice, place % 10 === 7 ? 38 : 62),
      zhigongPrice: share(retailPrice, place % 10 === 7 ? 35 : 57),
    }),
  })),
);

/**
 * Holds the same objects as the list, so a change to an item shows in both.
 */
export const dealerGoodsById = new Map(dealerGoods.map((one) => [one.id, one]));

/** What each account pays of its reference price, in percent. */
export const terms: Record<number, number> = { 301: 96.5, 302: 100, 401: 94 };

/** Where the brand ships an account's orders to. Two of the first one's parties share a name. */
export const shipToParties: Record<number, { shiptoCode: string; shiptoName: string }[]> = {
  301: [
    { shiptoCode: 'SH30101', shiptoName: '杭州晟和厨电有限公司（下沙仓）' },
    { shiptoCode: 'SH30102', shiptoName: '杭州晟和厨电有限公司（萧山仓）' },
    { shiptoCode: 'SH30103', shiptoName: '晟和厨电余杭服务部' },
    { shiptoCode: 'SH30104', shiptoName: '晟和厨电余杭服务部' },
  ],
  302: [{ shiptoCode: 'SH30201', shiptoName: '宁波晟和电器商行' }],
  401: [
    { shiptoCode: 'SH40101', shiptoName: '杭州途悦整体厨房有限公司' },
    { shiptoCode: 'SH40102', shiptoName: '途悦整体厨房滨江展厅' },
  ],
};

/**
 * DealerYear writes codes 01 and 02 with their texts into kitchen orders by hand, so a change here
 * has to be made there too.
 */
export const uses: UseOption[] = [
  { abrvw: '01', abrvwt: '零售' },
  { abrvw: '02', abrvwt: '展厅样品' },
  { abrvw: '03', abrvwt: '工程项目' },
  { abrvw: '04', abrvwt: '售后换新' },
];

/**
 * An account can have several areas, each with its own kind of business.
 */
export const areas: Record<number, { provincialAreaName: string; businessTypeName: string }[]> = {
  301: [
    { provincialAreaName: '浙江杭州', businessTypeName: '零售' },
    { provincialAreaName: '浙江嘉兴', businessTypeName: '家装' },
  ],
  302: [{ provincialAreaName: '浙江宁波', businessTypeName: '零售' }],
  401: [{ provincialAreaName: '浙江杭州', businessTypeName: '整体厨房' }],
};
