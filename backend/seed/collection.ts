/*
 * Makes up the activities for which stores send in material, and what one store has filed for
 * them: photo sets, home visits and inspections. Each kind has its own builder, and filed gives
 * them all the store, the judgement and the time. The builders leave every id at 0; seedCollection
 * then joins the kinds, sorts them by time and numbers them. Photos and inspection answers are
 * stored as JSON text, so a reader has to parse them.
 */
import type {
  Activity,
  CommonRecord,
  InspectionRecord,
  VisitRecord,
} from 'app/features/collection/collectionService';
import dayjs from 'dayjs';
import { now } from '../clock';
import { categories, type Goods, goods } from './catalogue';
import { people, stores } from './people';
import { samplePhotoOf } from './samplePictures';

export type CollectedRecord = CommonRecord | VisitRecord | InspectionRecord;

/** All records count on from one number, whatever their kind; the latest first. */
export interface CollectionRecords {
  activities: Activity[];
  records: CollectedRecord[];
}

type Scene = Parameters<typeof samplePhotoOf>[0];

/**
 * Midnight of a day counted from today; negative numbers lie in the past.
 */
const day = (days: number) => dayjs(now()).startOf('day').add(days, 'day');

/** Activities that run, are over, begin later and were disabled; of visits and inspections one is enabled. */
const planned: [id: number, type: number, title: string, from: number, to: number, status?: number][] = [
  [908, 1, '双节促销门店布置照片', -9, 12],
  [907, 1, '门店门头形象更新资料', -30, 45],
  [906, 1, '小区驻点推广资料收集', -20, 25],
  [905, 1, '新春开门红物料陈列', 7, 40],
  [904, 1, '冬季暖厨节活动资料', -70, -12],
  [903, 1, '金秋家装节现场照片', -120, -75],
  [902, 1, '竞品价格牌照片收集', -60, 30, 2],
  [901, 1, '老客户回访资料', -200, -140],
  [922, 2, '以旧换新上门服务', -90, 120],
  [921, 2, '夏季清洗服务月', -230, -170, 2],
  [932, 3, '下半年终端检查', -100, 60],
  [931, 3, '上半年终端检查', -300, -110, 2],
];

/**
 * An entry without a sixth number has status 1. Creation is set at ten o'clock three days before
 * the start, but no later than two days ago: activity 905 begins in 7 days, and 7 - 3 = 4 would
 * put its creation in the future, so it becomes -2.
 */
const seedActivities = (): Activity[] =>
  planned.map(([id, activityType, title, from, to, status = 1]) => ({
    id,
    activityType,
    activityTitle: title,
    title,
    status,
    activityStart: day(from).valueOf(),
    activityEnd: day(to).endOf('day').valueOf(),
    createdAt: day(Math.min(from - 3, -2))
      .add(10, 'hour')
      .valueOf(),
  }));

/**
 * Steps through the goods by seven so that neighbouring photos show different ones, and starts
 * over at the end of the list: place 3 takes index 21, which is 11022.
 */
const photo = (scene: Scene, place: number) => ({
  name: `${scene}.svg`,
  url: samplePhotoOf(scene, (goods[(place * 7) % goods.length] as Goods).image),
});
/**
 * Each further photo moves one place on, so the photos of one record don't all show the same
 * goods.
 */
const photosOf = (scenes: Scene[], place: number) =>
  JSON.stringify(scenes.map((scene, index) => photo(scene, place + index)));

/** What was filed so many days ago, and how it was judged: two wait, one was rejected, the others passed. */
const filed = (place: number, rejected: number, rejectReason: string) => {
  // The place is both the age in days and the key to the judgement: 0 and 1 give status 0, 2 gives
  // the rejected one, later ones give 1. The caller passes the code for rejected because the kinds
  // differ: 2 for common records, -1 for visits and inspections.
  const status = place < 2 ? 0 : place === 2 ? rejected : 1;
  return {
    storeId: stores.east.id,
    status,
    rejectReason: status === rejected ? rejectReason : '',
    createdBy: [people.clerk, people.owner, people.both][place % 3]?.realName ?? '',
    createdAt: dayjs(now())
      .subtract(place, 'day')
      .subtract(34 + place * 23, 'minute')
      .valueOf(),
  };
};

/**
 * Some are blank or have only a number, so that records without full contact data occur as well.
 */
const contacts = [
  ['沈建华', '13957100321'],
  ['', ''],
  ['徐美琴', '13868120557'],
  ['', '13605711808'],
  ['蒋志刚', '15088630294'],
];
const remarks = ['收银台旁已换新展架', '地贴已贴，吊旗明天到店', '门头灯箱左侧有一盏不亮，已报修', ''];

const commonRecords = (): CommonRecord[] =>
  [908, 908, 907, 908, 908, 907, 908, 908, 908].map((activityId, place) => {
    const [name, mobile] = contacts[place % contacts.length] ?? [];
    const scenes: Scene[] = ['entrance', 'inside', 'display', 'front'];
    // Places 2 and 4 are swapped for filed, so the rejection for a dark entrance photo falls on
    // the fifth record, whose only photo is the entrance. The array is thus not in order of time
    // until seedCollection sorts it. The number of photos goes round from one to four.
    return {
      id: 0,
      activityId,
      name,
      mobile,
      scenePicJson: photosOf(scenes.slice(0, 1 + (place % 4)), place),
      remark: remarks[place % remarks.length] ?? '',
      ...filed(place === 2 ? 4 : place === 4 ? 2 : place, 2, '门头照片过暗，请在白天重新拍摄'),
    };
  });

const customers: [name: string, mobile: string, address: string, doorplate: string][] = [
  ['方雅琴', '13750812264', '望江东路212号望江府', '3幢1单元802'],
  ['潘志明', '13958047713', '婺江路399号春江花月', '8幢2单元1501'],
  ['金晓东', '15158116042', '富春路290号钱塘航空大厦', '16幢601'],
  ['叶丽萍', '13777849905', '秋涛北路76号景芳二区', '21幢3单元302'],
  ['董海燕', '18258217736', '解放东路33号新江花园', '5幢1202'],
  ['傅国强', '13606538821', '清江路138号在水一方', '2幢1单元504'],
  ['俞慧芬', '13858031147', '庆春东路66号庆春发展大厦', '11幢903'],
];

const visits = (): VisitRecord[] =>
  customers.map(([name, mobile, address, doorplate], place) => {
    const exchange = place % 2;
    // Two neighbouring categories, starting one further for each visit and going round after four:
    // place 1 gives 12 and 13. They are stored only for odd places, where an exchange is wanted;
    // the others store an empty list.
    const wishes = categories.slice(place % 4, (place % 4) + 2).map((category) => ({
      id: category.id,
      name: category.name,
    }));
    // The service took place the day before the day of filing. Every third visit, from the first
    // on, has serviceType 2.
    return {
      id: 0,
      activityId: 922,
      name,
      mobile,
      addressDTO: {
        province: '浙江省',
        city: '杭州市',
        region: '上城区',
        provinceId: 330000,
        cityId: 330100,
        regionId: 330102,
        adCode: '330102',
        address,
        doorplate,
        longitude: '',
        latitude: '',
      },
      serviceDate: day(-place - 1).format('YYYY-MM-DD'),
      serviceType: 1 + (place % 3 ? 0 : 1),
      exchange,
      exchangeCategory: JSON.stringify(exchange ? wishes : []),
      serPicJson: photosOf(['front', 'left'], place),
      custPicJson: photosOf(['inside'], place),
      remark: exchange ? '旧烟机吸力不足，年后想换新，请店里联系' : '客户对清洗效果满意，已提醒半年后再保养',
      ...filed(place, -1, '服务照片看不清机身铭牌，请补拍'),
    };
  });

/**
 * Follow-up answers depend on the answer before them: an odd place names the expired item, and
 * every third one gives a reason for not using the smart store. Where they don't apply they are
 * undefined, and JSON.stringify then leaves them out.
 */
const answersOf = (place: number) => {
  const images = (scene: Scene) => [photo(scene, place)];
  // The picture sets differ in form: images1 and images3 are keyed by view, images2 is a plain
  // list. They are JSON text inside extraJson, which is turned into text again, so they must be
  // parsed twice.
  return {
    hasOtherBrand: '否',
    hasExpireItem: place % 2 ? '是' : '否',
    expireItem: place % 2 ? '暖厨节吊旗三面' : undefined,
    displayNewItem: '是',
    clerkDressUniform: '是',
    storeAdjoinBrand: '左:恒佳卫浴;右:木语橱柜',
    businessCount: '2',
    clerkCount: '3',
    useDMS: '是',
    useSmartStore: place % 3 ? '是' : '否',
    unUseSmartStoreReason: place % 3 ? undefined : '新导购还没有开通账号',
    lastYearRetailAmount: '386.5',
    firstHalfRetailAmount: '172',
    fullYearRetailAmount: '410',
    displayItemCategoryAndNum: '燃气热水器:4台,烟机:8台,灶具:7台,洗碗机:3台',
    displayR7734: '是',
    changeCounterR7734: '是',
    displayQ9: '否',
    unDisplayQ9Reason: '样机已订，下周到店',
    changeCounterQ9: '否',
    unChangeCounterQ9Reason: '等样机到店后一起改柜',
    props: '油烟机吸力演示台,洗碗机剖面样机',
    advCount: '4',
    images1: JSON.stringify({ doorWay: images('entrance'), facade: images('entrance') }),
    images2: JSON.stringify([...images('display'), ...images('inside')]),
    images3: JSON.stringify({ doorWay: images('entrance'), inStore: images('inside') }),
    images4: '[]',
  };
};

const inspections = (): InspectionRecord[] =>
  Array.from({ length: 7 }, (_, place) => {
    const storeStatus = place === 6 ? '关店' : '正常经营';
    // The last inspection found the store closed, so it carries just the date and the store's
    // state; readers can't count on the other answers.
    const rest = place === 6 ? {} : answersOf(place);
    // The later createdAt must stay below the spread, as it replaces the one from filed:
    // inspections lie nine days apart, not one. The rejected one, at place 2, is thus 18 days old.
    return {
      id: 0,
      activityId: 932,
      name: place % 2 ? people.owner.realName : people.clerk.realName,
      extraJson: JSON.stringify({
        checkDate: day(-place * 9).format('YYYY-MM-DD'),
        storeStatus,
        ...rest,
      }),
      ...filed(place, -1, '店内产品出样照片不全，请补拍灶具展区'),
      createdAt: dayjs(now())
        .subtract(place * 9, 'day')
        .subtract(75, 'minute')
        .valueOf(),
    };
  });

export function seedCollection(): CollectionRecords {
  // Sorting has to come before numbering, because the ids below follow the position.
  const records = [...commonRecords(), ...visits(), ...inspections()].sort(
    (one, other) => Number(other.createdAt) - Number(one.createdAt),
  );
  // The ids fall from the latest to the oldest: with 9 + 7 + 7 = 23 records the first gets 9523
  // and the last 9501, so a higher id means a later record.
  return {
    activities: seedActivities(),
    records: records.map((record, place) => ({ ...record, id: 9500 + records.length - place })),
  };
}
