/*
 * Builds the purchase records of three dealer accounts by playing their plans and orders through
 * `DealerYear` and the ordinary order and plan functions. For each account the past months come
 * first, and the plan they return is what the latest orders are then drawn from. Two accounts go
 * on to get plans and orders halted at various stages of approval, change and refusal. The moments
 * are reckoned from `year.start`, so the data moves along with the clock.
 */
import dayjs from 'dayjs';
import type { Company } from '../account';
import { at } from '../clock';
import { changeOrder, keepChange } from '../purchase/orderChanges';
import { type Order, OrderStatus } from '../purchase/orderRecord';
import { cancelOrder } from '../purchase/orders';
import { monthAt, type Plan } from '../purchase/planRecord';
import { changePlan, createPlan, isKitchen } from '../purchase/plans';
import type { PurchaseRecords } from '../purchase/records';
import { seedContracts } from './contracts';
import { DAY, DealerYear } from './dealerYear';
import { companies, people } from './people';
import { seedPurchaseConfig } from './purchaseConfig';

/** This month's and the next one's plans stand at every step. */
function plansUnderWay(year: DealerYear, teams: readonly number[]) {
  // The fallbacks serve a list with fewer than two product groups.
  const [first = 1, second = 2] = teams;
  const thisMonth = monthAt(year.start);
  const nextMonth = dayjs(year.start).startOf('month').add(1, 'month').format('YYYY-MM');
  // Two days back, but not before the first of the month: on the 2nd, this gives the 1st at
  // midnight.
  const recent = Math.max(dayjs(year.start).startOf('month').valueOf(), year.start - 2 * DAY);
  // Returns a step to be run later, so the quantities are read when its turn comes and not when
  // the list of steps is written.
  const changed = (plan: Plan, changeLog: string, times: number) => () =>
    changePlan(year.desk, plan, {
      items: plan.lines.map(({ itemId, quantity }) => ({ itemId, quantity: quantity * times })),
      changeLog,
    });

  // Approved, then changed to double the quantity, with no judgement on the change: it is left
  // waiting.
  const waiting = year.plan(recent, thisMonth, [first], 0.08);
  year.steps(recent, [year.judgePlan(waiting, true), changed(waiting, '门店促销，增加备货', 2)]);
  const refused = year.plan(recent, thisMonth, [second], 0.1);
  year.steps(recent, [
    year.judgePlan(refused, true),
    changed(refused, '工程项目追加', 5),
    year.judgePlan(refused, false, '超出产能，请分两个月提报'),
  ]);
  // The full course: approval, a change and a second approval.
  const settled = year.plan(recent, nextMonth, [second], 0.3);
  year.steps(recent, [
    year.judgePlan(settled, true),
    changed(settled, '新店开业备货', 2),
    year.judgePlan(settled, true),
  ]);
  year.plan(recent, nextMonth, [first], 0.9, false);
  year.plan(recent, nextMonth, [second], 0.6);
  const rejected = year.plan(recent, nextMonth, [first, second], 0.4);
  year.steps(recent, [year.judgePlan(rejected, false, '数量偏高，请按月任务调整')]);
  if (isKitchen(year.company))
    at(recent, () => createPlan(year.desk, { ...year.planned(nextMonth, [first], 0.5), check: true }));
}

/** The latest orders stand at every step. */
function ordersUnderWay(year: DealerYear, plan: Plan, teams: readonly number[]) {
  // Gives a time on an earlier day, with minutes that vary by day and hour. The second bound
  // matters for today: `day(0, 9)` is 9:03, but never later than 55 minutes before the start.
  // Later hours get later bounds, so the order within a day holds. Hours must stay below 20, or
  // the bound would no longer lie before the start.
  const day = (days: number, hour: number) =>
    Math.min(
      dayjs(year.start)
        .subtract(days, 'day')
        .hour(hour)
        .minute((days * 17 + hour * 7) % 60)
        .valueOf(),
      year.start - (20 - hour) * 5 * 60_000,
    );
  const sent = (moment: number, beyond = 0) => year.planOrder(moment, plan, 0.08, { beyond, some: true });
  // Like `changed` for plans, this waits: `lessOf` sees the order as the earlier steps have left
  // it.
  const change = (order: Order, reason: string) => () => changeOrder(year.desk, year.lessOf(order, reason));

  year.deliver(day(9, 10), sent(day(9, 10)), 1, 1);
  year.deliver(day(8, 15), sent(day(8, 15), 6), 0.5, 0.4);
  year.deliver(day(7, 11), year.otherOrder(day(7, 11), 20, 5), 1, 0);
  const changed = sent(day(7, 14));
  year.steps(day(7, 14), [
    year.judgeOrder(changed, true),
    change(changed, '客户减少订货'),
    year.judgeOrder(changed, true),
  ]);
  // The refusal comes first, and the cancellation follows as a step of its own.
  const dropped = sent(day(6, 9));
  year.steps(day(6, 9), [
    year.judgeOrder(dropped, false, '订货重复'),
    () => cancelOrder(year.desk, dropped.id),
  ]);
  const refusedChange = sent(day(6, 16), 2);
  year.steps(day(6, 16), [
    year.judgeOrder(refusedChange, true),
    change(refusedChange, '仓库已满，暂缓到货'),
    year.judgeOrder(refusedChange, false, '商品已备货，最多减少两台'),
  ]);
  // Stops after the change is handed in, so this one remains undecided.
  const changing = sent(day(5, 10), 4);
  year.steps(day(5, 10), [year.judgeOrder(changing, true), change(changing, '门店撤样，减少一半')]);
  const keeping = sent(day(4, 13), 2);
  year.steps(day(4, 13), [
    year.judgeOrder(keeping, true),
    () => {
      // The change is only kept, not handed in through `changeOrder`, and the order's status is
      // set here directly.
      keepChange(year.desk, keeping, year.lessOf(keeping, '等待客户确认数量'));
      keeping.status = OrderStatus.changeDraft;
    },
  ]);
  year.approve(day(4, 17), sent(day(4, 17)));
  const unsynced = year.approve(day(3, 10), sent(day(3, 10)));
  // Has to follow the approval, as it overwrites the approved order: the serial is cleared and
  // `sapLine` is taken off the lines, to match an order whose creation failed.
  Object.assign(unsynced, {
    synStatus: '02',
    synError: `送达方 ${unsynced.receiverCode} 在销售组织 1010 中未维护，订单创建失败`,
    sapOrderSerial: undefined,
    lines: unsynced.lines.map(({ sapLine: _, ...one }) => one),
  });
  const rejected = sent(day(2, 11), 4);
  year.steps(day(2, 11), [year.judgeOrder(rejected, false, '请核对收货日期和数量')]);
  sent(day(1, 15), 2);
  year.otherOrder(day(1, 16), 20, 5);
  year.planOrder(day(0, 9), plan, 0.08, { check: false, beyond: 1, some: true });
  // The orders of types 30 and 40, and the last one of type 20, are for the other companies only.
  if (isKitchen(year.company)) return;
  year.otherOrder(day(1, 11), 40, 6);
  year.deliver(day(8, 9), year.otherOrder(day(8, 9), 30, teams[0] ?? 1), 1, 0.5);
  const soldOff = year.otherOrder(day(2, 14), 30, teams[1] ?? 2);
  year.steps(day(2, 14), [year.judgeOrder(soldOff, false, '该批淘汰品已售完，请更换商品')]);
  year.otherOrder(day(0, 10), 20, 5, false);
}

/** A plan a month for each product group, and an order within each. */
function pastMonths(year: DealerYear, teams: readonly number[], months: number) {
  let latest: Plan | undefined;
  // Counts down to 0, so the oldest month comes first and the current one is included: 11 months
  // back make twelve plans per group.
  for (let back = months; back >= 0; back -= 1)
    for (const [place, team] of teams.entries()) {
      const first = dayjs(year.start).startOf('month').subtract(back, 'month');
      // Plans are drawn up before their month begins, at 10:00: twelve days ahead for the first
      // group, eleven for the second.
      const drawnUp = first
        .subtract(12 - place, 'day')
        .hour(10)
        .valueOf();
      // The factor varies between 0.85 and 1.13; for `back` 11 it is 0.85 + 2 × 0.07 = 0.99.
      const plan = year.approvedPlan(
        drawnUp,
        first.format('YYYY-MM'),
        [team],
        0.85 + ((back * 7) % 5) * 0.07,
      );
      // Only the first group counts, and the last round is the current month, so its plan is the
      // one returned.
      if (!place) latest = plan;
      // The current month gets a plan but no order here, and a company without an `outId` gets
      // plans only.
      if (!back || !year.company.outId) continue;
      // The first group orders on the 6th at 9:00, the second on the 15th at 10:00.
      const ordered = first
        .add(5 + place * 9, 'day')
        .hour(9 + place)
        .valueOf();
      // The share ordered goes from 0.7 to 1 in steps of 0.1.
      year.deliver(ordered, year.planOrder(ordered, plan, 0.7 + ((back + place) % 4) * 0.1), 1, 1);
    }
  // The cast holds as long as `teams` isn't empty and `months` isn't negative.
  return latest as Plan;
}

export function seedPurchases(): PurchaseRecords {
  const records: PurchaseRecords = {
    config: seedPurchaseConfig(),
    contracts: seedContracts(),
    plans: [],
    planChanges: [],
    orders: [],
    orderChanges: [],
    approvals: [],
    shipments: [],
    stockIns: [],
    lastId: 50_000,
  };
  // Each `id` must exist in `companies`: the cast below hides a failed search. The `userId` is a
  // member of that company.
  const accounts = [
    { id: 301, userId: people.dealer.userId, teams: [1, 2], months: 11 },
    { id: 302, userId: people.dealer.userId, teams: [1], months: 3 },
    { id: 401, userId: people.kitchen.userId, teams: [3, 4], months: 4 },
  ];
  for (const { id, userId, teams, months } of accounts) {
    // Each account works on the same `records` object, which is returned at the end.
    const year = new DealerYear(records, companies.find((one) => one.id === id) as Company, userId);
    const plan = pastMonths(year, teams, months);
    // This account has past months only and nothing under way.
    if (id === 302) continue;
    plansUnderWay(year, teams);
    ordersUnderWay(year, plan, teams);
  }
  return records;
}
