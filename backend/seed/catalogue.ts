/*
 * Makes the goods by crossing each category's series with its kinds, adds the gifts, and indexes
 * both by number. Number, price, stock and picture all follow from a row's position, so each start
 * gives the same goods and other seed data can name them by number. Because of that, the order of
 * the lists below is part of the data: moving an entry gives existing numbers to other goods.
 */
import type { GoodsRow } from 'app/features/goods/goodsTypes';
import { pictureOf, type Shape } from './pictures';

export interface Goods extends GoodsRow {
  categoryId: number;
  retailPrice: number;
  image: string;
}

export interface Category {
  /**
   * Becomes the leading digits of the goods' numbers, as id * 1000 plus a running number from 1.
   * Series times kinds must therefore stay below 1000.
   */
  id: number;
  name: string;
  /** The product group: 1 kitchen appliances, 2 water heaters. A store sells some groups. */
  group: number;
  shape: Shape;
  /** What the model's number begins with. */
  prefix: string;
  /** The cheapest and the dearest, in yuan. */
  prices: [number, number];
  /**
   * Ordered from cheap to dear, as prices rise with the position. A series added at the end keeps
   * the numbers but shifts the prices between; an added kind renumbers all goods after the first
   * series.
   */
  series: string[];
  kinds: string[];
}

export const categories: Category[] = [
  {
    id: 11,
    name: '吸油烟机',
    group: 1,
    shape: 'hood',
    prefix: 'CXW-260',
    prices: [1999, 7999],
    series: ['顶吸式', '侧吸式', '超薄', '变频大吸力', '双腔', '近吸', '自清洁', '智能巡航'],
    kinds: ['雅黑', '银灰', '香槟金'],
  },
  {
    id: 12,
    name: '燃气灶',
    group: 1,
    shape: 'hob',
    prefix: 'JZT',
    prices: [899, 4299],
    series: ['聚能', '大火力', '定时', '防干烧', '嵌入式', '三环火', '可调底盘', '智能控温'],
    kinds: ['天然气', '液化气', '双灶钢化玻璃'],
  },
  {
    id: 13,
    name: '消毒柜',
    group: 1,
    shape: 'sterilizer',
    prefix: 'ZTD',
    prices: [1299, 3999],
    series: ['紫外线', '二星级', '母婴级', '双抽', '烘干', '光波巴氏'],
    kinds: ['90升', '100升', '110升', '120升'],
  },
  {
    id: 14,
    name: '洗碗机',
    group: 1,
    shape: 'dishwasher',
    prefix: 'WQP',
    prices: [3299, 9999],
    series: ['嵌入式', '热风烘干', '水槽式', '三层碗篮', '一级水效', '开门速干'],
    kinds: ['8套', '10套', '13套', '15套'],
  },
  {
    id: 15,
    name: '蒸烤一体机',
    group: 1,
    shape: 'oven',
    prefix: 'KZQ',
    prices: [3599, 10999],
    series: ['嵌入式', '直喷蒸汽', '空气炸', '搪瓷内胆', '彩屏', '热风对流'],
    kinds: ['50升', '58升', '65升', '72升'],
  },
  {
    id: 16,
    name: '微波炉',
    group: 1,
    shape: 'microwave',
    prefix: 'WBL',
    prices: [699, 3499],
    series: ['变频', '平板', '光波', '嵌入式', '微蒸烤', '静音'],
    kinds: ['20升', '23升', '25升', '34升'],
  },
  {
    id: 17,
    name: '集成灶',
    group: 1,
    shape: 'integrated',
    prefix: 'JJZT',
    prices: [6999, 18999],
    series: ['侧吸下排', '分体式', '蒸烤', '消毒柜款', '蒸箱款', '变频'],
    kinds: ['左风道', '右风道', '900宽', '1000宽'],
  },
  {
    id: 18,
    name: '净水器',
    group: 1,
    shape: 'purifier',
    prefix: 'RO',
    prices: [1599, 5999],
    series: ['反渗透', '厨下式', '即热', '大通量', '矿物质', '零陈水'],
    kinds: ['600G', '800G', '1000G', '1200G'],
  },
  {
    id: 21,
    name: '燃气热水器',
    group: 2,
    shape: 'gasHeater',
    prefix: 'JSQ',
    prices: [1499, 6499],
    series: ['恒温', '零冷水', '增压', '静音', '平衡式', '冷凝', '水伺服', '防冻'],
    kinds: ['13升', '16升', '18升'],
  },
  {
    id: 22,
    name: '电热水器',
    group: 2,
    shape: 'tankHeater',
    prefix: 'DSZF',
    prices: [899, 4599],
    series: ['速热', '双胆', '一级能效', '扁桶', '免换镁棒', '智能预约'],
    kinds: ['50升', '60升', '80升', '100升'],
  },
  {
    id: 23,
    name: '空气能热水器',
    group: 2,
    shape: 'airHeater',
    prefix: 'KF',
    prices: [6999, 15999],
    series: ['家用', '变频', '低温强热', '一体式'],
    kinds: ['150升', '200升', '260升', '300升'],
  },
];

/**
 * Name, shape and the price of the plain version. The position counts: the first nine get the
 * brand in their name, and the first six get ownerFlag 1.
 */
const presents: [string, Shape, number][] = [
  ['不粘炒锅', 'pot', 199],
  ['汤锅', 'pot', 259],
  ['珐琅锅', 'pot', 399],
  ['精铁炒锅', 'pot', 329],
  ['蒸锅', 'pot', 169],
  ['煎锅', 'pot', 139],
  ['餐具礼盒', 'parcel', 128],
  ['厨刀套装', 'parcel', 268],
  ['围裙手套礼包', 'parcel', 49],
  ['滤芯年卡', 'parcel', 399],
  ['清洗服务卡', 'parcel', 150],
  ['毛巾礼盒', 'parcel', 69],
];

/** Round shop prices that end in 9, from the cheapest to the dearest. */
const priceAt = ([low, high]: [number, number], share: number) =>
  Math.round((low + (high - low) * share) / 100) * 100 - 1;

/**
 * Scatters the stock without chance, so it is the same at each start: 11010 * 37 leaves 10 when
 * divided by 160, and 11010 leaves 3 when divided by 9, so 10 are there and 7 can be used. The
 * lower bound keeps a small stock from going below zero.
 */
const stockOf = (itemId: number) => {
  const realQuantity = (itemId * 37) % 160;
  return { realQuantity, useableQuantity: Math.max(0, realQuantity - (itemId % 9)) };
};

/** Every series of a category in every kind. */
export const goodsOf = ({ id, name, shape, prefix, prices, series, kinds }: Category): Goods[] =>
  series.flatMap((feature, row) =>
    kinds.map((kind, column) => {
      // Counts series by series. With three kinds, the first kind of the fourth series is 3 * 3 +
      // 0 = 9, which makes number 11010 in category 11.
      const place = row * kinds.length + column;
      const itemId = id * 1000 + place + 1;
      // The share runs from 0 for the first goods to 1 for the last, so both ends of the range are
      // met. For 11010 it is 9 / 23: 1999 + 6000 * 9 / 23 is about 4347, rounded to 4300, less 1
      // is 4299. A category needs at least two goods, or this divides by zero.
      const retailPrice = priceAt(prices, place / (series.length * kinds.length - 1));
      // The model numbers the series in hundreds, so 11010 ends in K401. Pictures step by four for
      // each series, which keeps them apart as long as there are at most four kinds. The price
      // bounds are 80% and 110% of the retail price: 3439 and 4729 for 4299.
      return {
        itemId,
        itemCode: `KL${itemId}`,
        categoryId: id,
        leafCategoryId: id,
        name: `柯洛${feature}${name} ${kind}`,
        model: `${prefix}-K${(row + 1) * 100 + column + 1}`,
        image: pictureOf(shape, row * 4 + column),
        retailPrice,
        ...stockOf(itemId),
        ownerFlag: 1,
        executeFlag: row % 4 === 1 ? 1 : 0,
        priceDown: Math.round(retailPrice * 0.8),
        priceUp: Math.round(retailPrice * 1.1),
      };
    }),
  );

/**
 * Category after category in the order above; the sample photos of the collection pick goods by
 * their index here.
 */
export const goods: Goods[] = categories.flatMap(goodsOf);

/** What a store may give away with an order; the second half is its own. */
export const gifts: Goods[] = presents.flatMap(([name, shape, retailPrice], row) =>
  ['经典款', '升级款'].map((kind, column) => {
    // Two numbers for each present: the second gets 90003 and 90004. The range starts far above
    // the categories' numbers, so gifts and goods can share one map.
    const itemId = 90_001 + row * 2 + column;
    // The second version costs 30 yuan more, so a present of 199 also comes at 229. Gifts have no
    // executeFlag and no price bounds.
    return {
      itemId,
      itemCode: `KL${itemId}`,
      categoryId: 90,
      name: `${row < 9 ? '柯洛' : ''}${name} ${kind}`,
      model: `LP-${row + 1}${column ? 'S' : ''}`,
      image: pictureOf(shape, row + column * 5),
      retailPrice: retailPrice + column * 30,
      ...stockOf(itemId),
      ownerFlag: row < 6 ? 1 : 2,
    };
  }),
);

/**
 * Holds the same objects as the two lists, not copies, so a change made through the map shows
 * there too. If a number occurred twice, the later entry would win.
 */
export const goodsById = new Map([...goods, ...gifts].map((one) => [one.itemId, one]));

export const warehouses = [
  { warehouseCode: 'HZ01', name: '杭州下沙总仓', type: '总部仓' },
  { warehouseCode: 'JX01', name: '嘉兴中转仓', type: '总部仓' },
  { warehouseCode: 'SH01', name: '晟和余杭仓', type: '经销商仓' },
  { warehouseCode: 'SH02', name: '晟和萧山仓', type: '经销商仓' },
  { warehouseCode: 'MD01', name: '东城店门店仓', type: '门店仓' },
  { warehouseCode: 'LS01', name: '展会临时仓', type: '临时仓' },
];
