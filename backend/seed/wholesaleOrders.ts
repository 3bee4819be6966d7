/*
 * Makes 26 orders that two sub-dealers placed with their dealer, numbered from the latest back.
 * Each one starts as a new order from `content` and is then brought to its state by `move`, the
 * same step the running backend's order code provides, instead of having the state written in by
 * hand.
 */
import type { OrderDraft } from 'app/features/order/orderTypes';
import dayjs from 'dayjs';
import { type Move, move, newWholesaleOrder, type WholesaleRecord } from '../areas/orderRecord';
import { now } from '../clock';
import { rowAt } from '../rows';
import { gifts, goods, warehouses } from './catalogue';
import { subDealers } from './dealers';
import { companies } from './people';

/** The sub-dealers that order regularly, with what their files don't say of where the goods go. */
const buyers = [
  { ...buyerOf(351), regionId: 330111, doorplate: '一楼仓库' },
  { ...buyerOf(352), regionId: 330112, doorplate: '2号楼105室' },
];

/**
 * Called while `buyers` above is being filled, which works because a function declaration is
 * hoisted. A missing id stops the program at load, not later with a half-empty order.
 */
function buyerOf(wanted: number) {
  const buyer = subDealers.find(({ id }) => id === wanted);
  if (!buyer) throw new Error(`there is no sub-dealer ${wanted}`);
  return buyer;
}

const lineOf = (place: number, quantity: number) => {
  const one = rowAt(goods, place * 31);
  const { warehouseCode, name } = rowAt(warehouses.slice(0, 4), place);
  // Sub-dealers pay 72% of the retail price, rounded to tens: 1999 becomes 1439.28 and then 1440.
  const retailPrice = Math.round((Number(one.retailPrice) * 0.72) / 10) * 10;
  return {
    ...one,
    retailPrice,
    discount: place % 4 ? 0 : 50,
    quantity,
    warehouseCode,
    warehouseName: name,
  };
};

/**
 * Number 7, for example, has two lines, of 8 and 10 pieces; quantities are even and run from 4 to
 * 12. Trade and delivery dates count from `createdAt`, so they stay in step with the order's age.
 */
function content(number: number, buyer: (typeof buyers)[number], createdAt: number): OrderDraft {
  const day = (days: number) => dayjs(createdAt).add(days, 'day').format('YYYY-MM-DD');
  return {
    purchaserName: buyer.owner,
    purchaserContract: buyer.phone,
    province: '浙江省',
    city: buyer.city,
    region: buyer.region,
    provinceId: 330000,
    cityId: 330100,
    regionId: buyer.regionId,
    address: buyer.street,
    doorplate: buyer.doorplate,
    receiverInfoType: 0,
    items: Array.from({ length: 1 + (number % 3) }, (_, place) =>
      lineOf(number * 2 + place * 7, 4 + 2 * ((number + place) % 5)),
    ),
    gift: number % 4 === 2 ? [{ ...rowAt(gifts, number), quantity: 6, retailPrice: 0 }] : [],
    ...(number % 5 === 3 ? { paymentType: 2, paymentFee: 3000 } : { paymentType: 1 }),
    deliveryType: number % 6 === 4 ? 1 : 2,
    tradeDate: day(0),
    deliveryStrAt: day(3),
    deliveryEndAt: day(6),
    remark: rowAt(['', '随货带齐安装配件', '', '卸货需要叉车，请提前联系'], number),
  };
}

/** What has become of the orders, from the latest to the first. */
const fates: (Move | undefined)[] = [
  undefined,
  undefined,
  'audit',
  undefined,
  'sendPart',
  'stockPart',
  'audit',
  'cancel',
  'stockOut',
  'send',
  'close',
  'finish',
];

/** What the first dealer's two sub-dealers ordered in the last two months; every state is there. */
export function seedWholesaleOrders(): WholesaleRecord[] {
  const count = 26;
  return Array.from({ length: count }, (_, number) => {
    const buyer = rowAt(buyers, number);
    // Setting the hour can put today's order in the future, say at nine when it is only eight. The
    // second value caps it at 90 seconds ago for number 0, 180 for number 1 and so on, which also
    // keeps the order of time.
    const createdAt = Math.min(
      dayjs(now())
        .subtract(Math.floor(number * 2.3), 'day')
        .hour(9 + (number % 8))
        .minute((number * 23) % 60)
        .valueOf(),
      now() - (number + 1) * 90_000,
    );
    const order = newWholesaleOrder(
      {
        id: 30_000 + count - number,
        createdAt,
        dealerId: buyer.dealerId,
        dealerName: companies.find(({ id }) => id === buyer.dealerId)?.companyName ?? '',
        purchaserDealerId: buyer.id,
        purchaserDealerName: buyer.companyName,
      },
      content(number, buyer, createdAt),
    );
    // The length is compared because `undefined` is a fate of its own: the order stays as it was
    // made. A fallback with `??` would overwrite it.
    const fate = number < fates.length ? fates[number] : rowAt(['finish', 'send', 'finish'] as const, number);
    // A cancelled order goes through the audit first, so number 7 makes two moves.
    if (fate === 'cancel') move(order, 'audit');
    if (fate) move(order, fate);
    return order;
  });
}
