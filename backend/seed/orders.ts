/*
 * Seeds the retail orders of three stores, with their changes and installation work orders, by
 * running them through the app's own order functions. seedOrders lists the sales with the oldest
 * day first; place creates each order, changes some of them and hands the result to settle, which
 * moves it on to its fate. All of them write to one shared records object, and ids depend on how
 * many orders it already holds, so the sales have to be placed one after another. At the end the
 * orders are turned round, newest first.
 */
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { OrderDraft, RetailOrder } from 'app/features/order/orderTypes';
import dayjs from 'dayjs';
import { move, newOrder, type Placing, withContent } from '../areas/orderRecord';
import { changeOrder } from '../areas/orders';
import { bookInstall, crmTime } from '../areas/workOrders';
import { now } from '../clock';
import { rowAt } from '../rows';
import type { State } from '../state';
import { gifts, goods, warehouses } from './catalogue';
import { combos } from './combos';
import { people, stores } from './people';

const HOUR = 3_600_000;

type Records = Pick<State, 'stores' | 'orders' | 'orderChanges' | 'workOrders'>;

const names =
  '王芳 李伟 张敏 刘洋 陈静 杨磊 赵丽 黄涛 周婷 吴斌 徐洁 孙浩 胡雪梅 朱建华 高翔 林晓东 何慧 郭志强 马丽娜 罗文'.split(
    ' ',
  );
const places: [region: string, regionId: number, street: string][] = [
  ['上城区', 330102, '望江东路'],
  ['拱墅区', 330105, '莫干山路'],
  ['西湖区', 330106, '文二西路'],
  ['滨江区', 330108, '江晖路'],
  ['余杭区', 330110, '良睦路'],
];

/**
 * The phone number is the given start plus number times 7919, so customer 1 has 13600007919. The
 * remainder keeps the addition below 100,000,000 and leaves the first three digits alone.
 */
function customer(number: number, phones = 13_600_000_000): OrderDraft {
  const [region, regionId, street] = rowAt(places, number);
  const phone = (first: number) => String(first + ((number * 7919) % 100_000_000));
  return {
    purchaserName: rowAt(names, number * 3),
    purchaserContract: phone(phones),
    backupContract: number % 4 ? '' : '0571-88210336',
    province: '浙江省',
    city: '杭州市',
    region,
    provinceId: 330000,
    cityId: 330100,
    regionId,
    address: `${street}${18 + ((number * 13) % 300)}号${rowAt(['翡翠苑', '江南里', '星洲花园', '和睦院'], number)}`,
    doorplate: `${1 + (number % 12)}幢${1 + (number % 3)}单元${2 + (number % 17)}0${1 + (number % 2)}室`,
    receiverInfoType: 0,
  };
}

/**
 * Spread after the customer's fields in content, so its receiverInfoType of 1 replaces their 0.
 */
const otherReceiver: OrderDraft = {
  receiverInfoType: 1,
  submittedReceiverInfoDto: {
    receiverName: '方国平',
    receiverContract: '13757100268',
    receiverProvince: '浙江省',
    receiverCity: '杭州市',
    receiverRegion: '余杭区',
    receiverProvinceId: 330000,
    receiverCityId: 330100,
    receiverRegionId: 330110,
    receiverAddress: '文一西路998号梦溪水岸',
    receiverDoorplate: '6幢1102室',
  },
};

/**
 * A chain store's line carries serials and a verification code from the till; any other line names
 * the warehouse instead. Every third place has a discount of 100.
 */
function lineOf(place: number, quantity: number, isChain: boolean): RetailOrderLine {
  const one = rowAt(goods, place * 29);
  const { warehouseCode, name } = rowAt(warehouses, place);
  return {
    ...one,
    quantity,
    discount: place % 3 ? 0 : 100,
    ...(isChain
      ? {
          posOrderSerial: `POS${80_000 + place}`,
          outOrderSerial: `XS${20_000 + place}`,
          verificationCode: `${4000 + place}`,
        }
      : { warehouseCode, warehouseName: name }),
  };
}

/** What was agreed; orders differ by their number in everything that the app shows. */
function content(number: number, createdAt: number, storeId: number, isChain: boolean): OrderDraft {
  const day = (days: number) => dayjs(createdAt).add(days, 'day').format('YYYY-MM-DD');
  // Order 5 gets three lines, made from places 5, 10 and 15, and the second has a quantity of 2.
  // Some orders do without: number 6 holds just a combo, while number 10 has both lines and a
  // combo.
  const items = Array.from({ length: 1 + (number % 3) }, (_, place) =>
    lineOf(number + place * 5, place === 1 ? 2 : 1, isChain),
  );
  return {
    // Each store has customers of its own.
    ...customer(number, 13_600_000_000 - (storeId - stores.east.id) * 100_000_000),
    ...(number % 9 === 4 && otherReceiver),
    items: number % 11 === 6 ? [] : items,
    acts: number % 11 === 6 || number % 8 === 2 ? [rowAt(combos, number)] : [],
    gift: number % 3 ? [] : [{ ...rowAt(gifts, number), quantity: 1, retailPrice: 0 }],
    ...(number % 5 === 1 ? { paymentType: 2, paymentFee: 500 } : { paymentType: 1 }),
    deliveryType: number % 6 === 5 ? 1 : 2,
    tradeDate: day(0),
    deliveryStrAt: day(4),
    deliveryEndAt: day(7),
    serverCode: number % 4 === 1 ? `FW${60_000 + number}` : '',
    remark: rowAt(['', '送货前一天电话联系', '', '小区限行，请走北门', '电梯房，旧机带走'], number),
  };
}

/** What has become of an order since; the youngest ones are still open. */
const fates = [
  'install',
  'audit',
  'stockPart',
  'sendPart',
  'finish',
  'cancel',
  'stockOut',
  'send',
  'close',
  'finish',
] as const;

function settle(records: Records, order: RetailOrder, number: number, isOld: boolean) {
  // Orders numbered below 6 stay as they were placed, whatever their age, because this test comes
  // before the one for old orders.
  if (number < 6) return;
  const fate = isOld ? 'finish' : rowAt(fates, number);
  // Cancelling takes two forms: order 15 is cancelled straight away, order 25 is audited first.
  if (fate !== 'install') {
    // Some customers think better of it after the dealer has approved their order.
    if (fate === 'cancel' && number % 20 === 5) move(order, 'audit');
    move(order, fate);
    return;
  }
  // An installation is booked for the order's first line. An order made up of combos alone has
  // none and stays as it is.
  const [line] = order.items ?? [];
  if (!line) return;
  const booking = { order, line, serviceRequired: [1], createdBy: order.clerkName };
  // The work order is booked a day after the sale.
  const createdAt = order.createdAt + 24 * HOUR;
  const workOrder = bookInstall(records, { ...booking, createdAt });
  const known = [
    { lastOrderStatus: 'E0008', followUpContent: '已与用户约定周六上午上门' },
    { lastOrderStatus: 'E0009', cancelReason: '04' },
    { lastOrderStatus: 'E0010', handleResult: '安装完成，用户满意' },
  ];
  // Two hours later, in China's time.
  Object.assign(workOrder, rowAt(known, number / 10), { crmUpdatedAt: crmTime(createdAt + 10 * HOUR) });
}

function place(records: Records, { store, clerk, createdAt }: Omit<Placing, 'id'>, number: number) {
  // The id follows from the length of the list, starting at 20001, so the order has to be pushed
  // before the next one is placed.
  const id = 20_001 + records.orders.length;
  const { id: storeId = 0, channelType } = store.storeBasicDto;
  const order = newOrder(
    { id, store, clerk, createdAt },
    content(number, createdAt, storeId, channelType === 2),
  );
  records.orders.push(order);
  // Orders 3, 10, 17 and so on are changed an hour after the sale. This comes before settle, so
  // the fate falls on the order with its new remark and gift.
  if (number % 7 === 3) {
    const remark = '客户要求改约送货时间';
    const changed = withContent(order, {
      ...order,
      remark,
      gift: [{ ...rowAt(gifts, number), quantity: 2, retailPrice: 0 }],
    });
    changeOrder(records, order, changed, clerk.realName, createdAt + 3_600_000);
  }
  // Read back from the records, since changeOrder has worked on them and the local order may no
  // longer be the entry that counts.
  const latest = records.orders.at(-1) as RetailOrder;
  settle(records, latest, number, dayjs(now()).diff(createdAt, 'day') > 50);
}

/** Sales of more than a year, most of them the east store's and of late. */
export function seedOrders(shops: State['stores']) {
  const records: Records = { stores: shops, orders: [], orderChanges: [], workOrders: [] };
  const shop = (id: number) =>
    shops.find(({ storeBasicDto }) => storeBasicDto.id === id) as State['stores'][number];
  const sellers: Record<number, Placing['clerk'][]> = {
    [stores.east.id]: [people.clerk, people.owner, people.clerk, people.newcomer],
    [stores.west.id]: [people.owner],
    [stores.south.id]: [people.single],
  };
  // The first 46 sales of the east store cover days 0 to 38, the next 24 reach from day 52 back to
  // day 466 and so count as old. Numbers start again at 0 for the other two stores, which is why
  // content shifts the phone numbers by store.
  const sales = [
    ...Array.from({ length: 46 }, (_, number) => ({
      number,
      store: stores.east.id,
      days: Math.floor(number * 0.85),
    })),
    ...Array.from({ length: 24 }, (_, place) => ({
      number: 46 + place,
      store: stores.east.id,
      days: 52 + place * 18,
    })),
    ...Array.from({ length: 5 }, (_, number) => ({ number, store: stores.west.id, days: 90 + number * 9 })),
    ...Array.from({ length: 15 }, (_, number) => ({ number, store: stores.south.id, days: number * 3 })),
  ].sort((one, other) => other.days - one.days || other.number - one.number);
  for (const { number, store, days } of sales) {
    const today = dayjs(now()).subtract(days, 'day');
    const hour = today.hour(9 + (number % 10)).minute((number * 17) % 60);
    // Keeps a sale of today from lying in the future: order 0, set for 9:00, becomes 7:59 when the
    // clock says 8:00.
    const createdAt = Math.min(hour.valueOf(), now() - (number + 1) * 60_000);
    place(records, { store: shop(store), clerk: rowAt(sellers[store] ?? [], number), createdAt }, number);
  }
  // Sorted by the exact time, since the sales were ordered by whole days.
  records.orders.sort((one, other) => other.createdAt - one.createdAt);
  return records;
}
