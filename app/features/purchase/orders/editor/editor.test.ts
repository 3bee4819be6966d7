/*
 * Checks the calculations behind the order editor without drawing anything or calling the backend:
 * which plan parts a day opens, how prices reach the lines, and how a stored order is taken apart
 * into lines. Small builders and constants are shared between the cases, which override only what
 * they are about. Many expectations depend on the shared quantities and prices, so changing one of
 * those moves results in several tests.
 */
import { expect, it } from 'vitest';
import { changeRange } from '../../lines/lineSheet';
import { lineId, type OrderLine } from '../../lines/purchaseLine';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';
import { changedLine } from './orderWrites';
import { orderRule, planOptions, sortTeams } from './planOptions';
import { applyPrices, orderAmount } from './prices';
import { linesOfDraft, linesOfParts, withPlan } from './storedLines';

/**
 * Days 1 to 5 open this month's plan and days 21 to 31 the next month's. From 6 to 20 goods beyond
 * the plan are open as well, and this month's plan stays open although neither `planInRule` range
 * covers those days.
 */
const config = {
  planInRule: {
    nextMonthRule: [{ startDay: 1, endDay: 5 }],
    currentMonthRule: [{ startDay: 21, endDay: 31 }],
  },
  planOutRule: { startDay: 6, endDay: 20 },
  orderCurrentMonthPlanIn: true,
  orderNextMonthPlanOut: false,
};

// The days lie on both sides of each border: 5 and 6 where `planOutRule` begins, 20 and 21 where
// it ends.
it.each([
  [5, [true, false], [false, false]],
  [6, [true, true], [false, false]],
  [20, [true, true], [false, false]],
  [21, [false, false], [true, false]],
])('on day %d takes goods of this month %o and of the next %o', (day, current, next) => {
  const { currentMonth, nextMonth } = orderRule(config, day);
  expect([currentMonth.planIn, currentMonth.planOut]).toEqual(current);
  expect([nextMonth.planIn, nextMonth.planOut]).toEqual(next);
});

it('tells apart the plans of one month, and what can be ordered under each', () => {
  const plan = { planYearTime: '2024-03', productTeamName: '烟机', isCurrentMonth: true };
  const plans = [
    { ...plan, id: 1, status: 40 },
    { ...plan, id: 2, status: 20 },
    { ...plan, id: 3, status: 50, isCurrentMonth: false },
  ].map((one) => ({ dravellPurchasePlanVo: one, dravellPurchasePlanItemVoList: [] }));
  // Day 10 opens both parts of the current month. Status 40 then allows both, status 20 only what
  // is beyond the plan, and the plan of another month gets a label without brackets.
  const options = planOptions(plans as never, orderRule(config, 10));
  expect(options.map(({ value, label }) => [value, label])).toEqual([
    ['1', '2024-03烟机(可下计划内和计划外)'],
    ['2', '2024-03烟机(可下计划外)'],
    ['3', '2024-03'],
  ]);
  // The order of the ids is the reverse of `extra.order`, so the result shows which of them sorts.
  const teams = [
    { id: 1, name: '', extra: { order: 9 } },
    { id: 2, name: '', extra: { order: 1 } },
  ];
  expect(sortTeams(teams).map(({ id }) => id)).toEqual([2, 1]);
});

/**
 * The key equals `itemId` unless a test sets it, so two lines of the same goods need keys of their
 * own. There is no `fee`, which means not priced yet.
 */
const line = (itemId: number, more: Partial<OrderLine> = {}): OrderLine => ({
  key: itemId,
  itemId,
  itemCode: `C${itemId}`,
  name: '',
  model: '',
  productTeamId: 1,
  quantity: 2,
  price: 0,
  isFree: false,
  ...more,
});

// Goods 1 keep the backend's fee of 199, although 2 × 100.1 would be 200.2. Goods 2 are matched by
// `free`, not by the order of the answers. Goods 3 get no answer and lose their old fee of 9. For
// goods 4 the fee of 30 covers 3 pieces and is split into 20 and 10.
it('prices what the backend names, free goods apart from paid ones', () => {
  const lines = [
    line(1),
    line(2, { key: 21 }),
    line(2, { key: 22, isFree: true }),
    line(3, { fee: 9 }),
    line(4, { key: 41, part: 'planIn' }),
    line(4, { key: 42, part: 'planOut', quantity: 1 }),
  ];
  const priced = applyPrices(lines, [
    { itemId: 1, price: 100.1, fee: 199, free: false },
    { itemId: 2, price: 0, fee: 0, free: true },
    { itemId: 2, price: 50.05, fee: 100.1, free: false },
    { itemId: 4, price: 10, fee: 30, free: false },
  ]);
  expect(priced.map(({ price, fee }) => [Number(price), fee === undefined ? fee : Number(fee)])).toEqual([
    [100.1, 199],
    [50.05, 100.1],
    [0, 0],
    [0, undefined],
    [10, 20],
    [10, 10],
  ]);
  // 199 + 100.1 + 0 + 20 + 10; the line without a fee adds nothing.
  expect(orderAmount(priced)).toBe(329.1);
});

it('finds the price of promotional goods by their line, too', () => {
  const lines = [line(4, { key: 41 })];
  // 41 is the line's key and 4 its `itemId`, while the price's own `itemId` of 90 fits neither.
  // The answer has no fee, so it is worked out as 2 × 10.
  for (const id of [41, 4]) {
    const prices = [{ itemId: 90, id, price: 10 }];
    expect(applyPrices(lines, prices, { isPromotional: true })).toMatchObject([{ price: 10, fee: '20.00' }]);
    expect(applyPrices(lines, prices)).toMatchObject([{ price: 0, fee: undefined }]);
  }
});

const sku = { itemId: 7, itemCode: 'C7', itemName: '', itemModel: '', price: 10, expressCodeList: [] };
const part = {
  quantity: 3,
  amount: 30,
  price: 10,
  free: true,
  deliveryDate: '2024-03-05',
  sapCodeWithLine: 'A1/20',
};
const order = {
  purchaseOrderMergeSkuVoList: [
    {
      ...sku,
      planIn: { ...part, id: 71, planItemId: 5 },
      planOut: { ...part, id: 72, quantity: 1, free: false },
    },
  ],
} as Partial<PurchaseOrderRecord> as PurchaseOrderRecord;

// The plan's line gives its `openQuantity` to the part within the plan only, and the stored
// `planItemId` of 5 wins over the plan's 6. `sapLine` is what follows the slash in `A1/20`.
it('takes an order apart into what is within its plan and beyond it', () => {
  const lines = withPlan(linesOfParts(order), [line(7, { openQuantity: 4, planItemId: 6 })]);
  expect(lines).toMatchObject([
    { key: 71, part: 'planIn', quantity: 3, isFree: true, fee: 30, planItemId: 5, openQuantity: 4 },
    { key: 72, part: 'planOut', quantity: 1, isFree: false, stored: { sapLine: '20' } },
  ]);
  expect(lines[1]).not.toHaveProperty('openQuantity');
  expect(linesOfParts(order, ['planOut'])).toHaveLength(1);
});

const said = {
  projectType: 'Z1',
  inventoryQuantity: 4,
  isFreeOrder: true,
  planItemId: 5,
  useWay: 'A1',
  oldQuantity: 8,
  sapShipmentQuantity: 2,
  deliveryDate: '2024-03-05T00:00:00.000+08:00',
};
/**
 * The same members, all null: an empty part must not hide what the line beside it says.
 */
const unsaid = Object.fromEntries(Object.keys(said).map((member) => [member, null]));
const { projectType, ...rest } = said;
// The same facts stored in four places must give the same line. Without a plan the project type
// comes as `projectTypes`, and `planItemId` is expected to be null.
it.each<[string, object]>([
  ['on its part', { planIn: { ...part, id: 71, ...said } }],
  ['on the line', { ...said, planIn: { id: 71, quantity: 3 } }],
  ['on the line beside an empty part', { ...said, planIn: { ...part, ...unsaid, id: 71 } }],
  ['on a line without a plan', { ...part, id: 71, ...rest, projectTypes: projectType }],
])('keeps what an order says of its goods %s', (_, stored) => {
  const [line] = linesOfParts({ ...order, purchaseOrderMergeSkuVoList: [{ ...sku, ...stored }] });
  // The stored 8 and 2 are only the limits of the quantity. The `oldQuantity` that is sent is 3,
  // the quantity the order has now.
  const { oldQuantity: most, sapShipmentQuantity: min, planItemId, ...kept } = said;
  expect(changedLine(line!)).toMatchObject({
    ...kept,
    id: 71,
    oldQuantity: 3,
    planItemId: 'planIn' in stored ? planItemId : null,
  });
  expect(changeRange(line!, { changesCanBeUndone: true })).toEqual({ min, max: most });
});

// Neither part has an id or an amount, so both fall back to the line's number 70 and to price
// times quantity: 3 × 10 and 1 × 10.
it('tells the parts of a line apart that share its number', () => {
  const both = { ...sku, id: 70, planIn: { quantity: 3 }, planOut: { quantity: 1 } };
  const lines = linesOfParts({ ...order, purchaseOrderMergeSkuVoList: [both as never] });
  expect(new Set(lines.map(lineId)).size).toBe(2);
  expect(lines.map(({ fee }) => Number(fee))).toEqual([30, 10]);
});

// With status 22 the stored `oldQuantity` of 3 is kept, and the 1 piece asked for doesn't take its
// place.
it('corrects a rejected change from what it asked for, up to what was ordered', () => {
  const asked = { ...sku, planIn: { ...part, id: 71, quantity: 1, oldQuantity: 3 } };
  const [rejected] = linesOfParts({ ...order, status: 22, purchaseOrderMergeSkuVoList: [asked] });
  expect(rejected).toMatchObject({ quantity: 1, oldQuantity: 3 });
});

// The two parts of 3 and 1 pieces become one line of 4, with the key of the plan's line and a fee
// of 4 × 10. In the undefined case the price of 10 can come only from the part.
it.each([10, undefined])(
  'opens a draft with one line for each of its goods, as it was saved, at the price of its line or its part: %s',
  (price) => {
    const skus = order.purchaseOrderMergeSkuVoList.map((one) => ({ ...one, price })) as never;
    const saved = { ...order, purchaseOrderMergeSkuVoList: skus };
    const [draft] = linesOfDraft(saved, [line(7, { key: 5, openQuantity: 4 })]);
    expect(draft).toMatchObject({
      key: 5,
      quantity: 4,
      price: 10,
      isFree: true,
      deliveryDate: '2024-03-05',
      openQuantity: 4,
    });
    expect(Number(draft?.fee)).toBe(40);
  },
);
