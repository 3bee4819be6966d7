import type { NewPurchaseItem } from 'app/features/purchase/purchaseOrderTypes';
import dayjs from 'dayjs';
import { seedUsers } from '../areas/users';
import { at, now } from '../clock';
import type { Company, Desk } from '../purchase/account';
import { tasksOf } from '../purchase/contracts';
import { priceOf, referencePrice } from '../purchase/goods';
import { type Order, OrderStatus } from '../purchase/orderRecord';
import {
  cancelOrder,
  changeOrder,
  createOrder,
  judgeOrder,
  keepChange,
  type OrderSent,
} from '../purchase/orders';
import { monthAt, type Plan } from '../purchase/planRecord';
import { changePlan, createPlan, isKitchen, judgePlan, type PlanSent, submitPlan } from '../purchase/plans';
import type { PurchaseRecords } from '../purchase/records';
import { ship, stockIn } from '../purchase/shipments';
import { seedContracts } from './contracts';
import { type DealerItem, dealerGoods, dealerGoodsById, shipToParties } from './dealerGoods';
import { companies, people } from './people';
import { seedPurchaseConfig } from './purchaseConfig';

const DAY = 86_400_000;
const HOUR = 3_600_000;

const row = <Row>(rows: readonly Row[], place: number) => rows[place % rows.length] as Row;

/** Lets a dealer's year happen: each step by the same rules as in daily work, at its own time. */
class Year {
  private readonly desk: Desk;
  private readonly start = now();
  private placed = 0;

  constructor(
    private readonly records: PurchaseRecords,
    private readonly company: Company,
    userId: number,
  ) {
    const user = seedUsers().find((one) => one.userId === userId);
    if (!user) throw new Error(`nobody has the id ${userId}`);
    this.desk = { state: { purchase: records }, user: { ...user, companyId: company.id } };
  }

  /** Steps follow each other by a day, or sooner when they have to be over by now. */
  private steps(moment: number, acts: (() => void)[]) {
    const gap = Math.min(DAY + 3 * HOUR, (this.start - moment) / (acts.length + 1));
    acts.forEach((act, place) => {
      at(moment + gap * (place + 1), act);
    });
  }

  private judgePlan = (plan: Plan, passes: boolean, reason?: string) => () =>
    judgePlan({ purchase: this.records }, plan.id, passes, reason);
  private judgeOrder = (order: Order, passes: boolean, reason?: string) => () =>
    judgeOrder({ purchase: this.records }, order.id, passes, reason);

  /** What is planned of some groups' goods: a share of what the contract asks for in the month. */
  private planned(month: string, teams: readonly number[], share: number): PlanSent {
    const tasks = tasksOf(this.records, this.company.id, Number(month.slice(0, 4)));
    const items = teams.flatMap((team) => {
      const known = dealerGoods.filter(
        (item) => item.productGroup === team && item.status === 1 && referencePrice(this.company, item).gt(0),
      );
      const chosen = [0, 1, 2, 3, 4].map((place) => row(known, Number(month.slice(5)) * 7 + place * 11));
      const each = ((tasks.get(team)?.[Number(month.slice(5)) - 1] ?? 0) * 10_000 * share) / chosen.length;
      return [...new Set(chosen)].map((item) => ({
        itemId: item.id,
        quantity: Math.max(1, Math.round(each / referencePrice(this.company, item).toNumber())),
      }));
    });
    return { purchaserId: this.company.id, planYearTime: month, productTeamIds: [...teams], items };
  }

  plan(moment: number, month: string, teams: readonly number[], share: number, check = true): Plan {
    return at(moment, () => {
      const plan = createPlan(this.desk, { ...this.planned(month, teams, share), check });
      if (check && isKitchen(this.company)) submitPlan(this.desk, plan);
      return plan;
    });
  }

  approvedPlan(moment: number, month: string, teams: readonly number[], share: number): Plan {
    const plan = this.plan(moment, month, teams, share);
    this.steps(moment, [this.judgePlan(plan, true)]);
    return plan;
  }

  /** This month's and the next one's plans stand at every step. */
  plansUnderWay(teams: readonly number[]) {
    const [first = 1, second = 2] = teams;
    const thisMonth = monthAt(this.start);
    const nextMonth = dayjs(this.start).startOf('month').add(1, 'month').format('YYYY-MM');
    const recent = Math.max(dayjs(this.start).startOf('month').valueOf(), this.start - 2 * DAY);
    const changed = (plan: Plan, changeLog: string, times: number) => () =>
      changePlan(this.desk, plan, {
        items: plan.lines.map(({ itemId, quantity }) => ({ itemId, quantity: quantity * times })),
        changeLog,
      });

    const waiting = this.plan(recent, thisMonth, [first], 0.08);
    this.steps(recent, [this.judgePlan(waiting, true), changed(waiting, '门店促销，增加备货', 2)]);
    const refused = this.plan(recent, thisMonth, [second], 0.1);
    this.steps(recent, [
      this.judgePlan(refused, true),
      changed(refused, '工程项目追加', 5),
      this.judgePlan(refused, false, '超出产能，请分两个月提报'),
    ]);
    const settled = this.plan(recent, nextMonth, [second], 0.3);
    this.steps(recent, [
      this.judgePlan(settled, true),
      changed(settled, '新店开业备货', 2),
      this.judgePlan(settled, true),
    ]);
    this.plan(recent, nextMonth, [first], 0.9, false);
    this.plan(recent, nextMonth, [second], 0.6);
    const rejected = this.plan(recent, nextMonth, [first, second], 0.4);
    this.steps(recent, [this.judgePlan(rejected, false, '热水器数量偏高，请按月任务调整')]);
    if (isKitchen(this.company))
      at(recent, () => createPlan(this.desk, { ...this.planned(nextMonth, [first], 0.5), check: true }));
  }

  private line = (item: DealerItem, quantity: number, free = false): NewPurchaseItem => {
    const day = dayjs(now()).add(9, 'day');
    const weekend = day.day() === 0 ? 1 : day.day() === 6 ? 2 : 0;
    return {
      itemId: item.id,
      itemCode: item.code,
      quantity,
      free,
      price: priceOf(this.company, item)?.toNumber() ?? 0,
      deliveryDate: day.add(weekend, 'day').format('YYYY-MM-DD'),
      projectType: 'ZOR1',
      ...(isKitchen(this.company) && {
        useWay: quantity > 2 ? '01' : '02',
        useWayDesc: quantity > 2 ? '零售' : '展厅样品',
      }),
    };
  };

  private order(moment: number, sent: () => OrderSent, check = true): Order {
    const place = this.placed;
    this.placed += 1;
    const { shiptoCode } = row(shipToParties[this.company.id] ?? [], place);
    return at(moment, () =>
      createOrder(this.desk, {
        purchaserId: this.company.id,
        receiverCode: shiptoCode,
        ...(isKitchen(this.company) && place % 2 && express),
        ...sent(),
        check,
      }),
    );
  }

  /** An order within a plan, of all its goods or of some; `beyond` asks for more than it holds. */
  planOrder(
    moment: number,
    plan: Plan,
    share: number,
    { check = true, beyond = 0, some = false } = {},
  ): Order {
    const first = this.placed;
    const lines = some ? [0, 1, 2].map((place) => row(plan.lines, first + place)) : plan.lines;
    return this.order(
      moment,
      () => ({
        type: 10,
        planId: plan.id,
        prodTeamId: plan.productTeamIds,
        newPurchaseItems: lines.map(({ itemId, quantity }, place) =>
          this.line(
            dealerGoodsById.get(itemId) as DealerItem,
            Math.max(1, Math.round(quantity * share)) + (place ? 0 : beyond),
            place === 2 && some && first % 3 === 0,
          ),
        ),
      }),
      check,
    );
  }

  /** An order of promotional or sold-off goods, for which there is no plan. */
  otherOrder(moment: number, type: number, team: number, check = true): Order {
    const subType = type === 30 ? 20 : undefined;
    const goods = dealerGoods.filter(
      (item) => item.productGroup === team && (item.status === 1) === !subType,
    );
    return this.order(
      moment,
      () => ({
        type: subType ? 10 : type,
        subType,
        prodTeamId: [team],
        newPurchaseItems: goods.slice(0, 3).map((item, place) => this.line(item, 4 + place * 3)),
      }),
      check,
    );
  }

  approve(moment: number, order: Order) {
    this.steps(moment, [this.judgeOrder(order, true)]);
    return order;
  }

  /** Approves an order, ships a share of each line and takes a share of that into stock. */
  deliver(moment: number, order: Order, shipped: number, stocked: number) {
    const part = (quantity: number, share: number) => Math.ceil(quantity * share);
    this.steps(moment, [
      this.judgeOrder(order, true),
      () => {},
      () => {
        const lines = order.lines.map(({ id, quantity }) => ({
          lineId: id,
          quantity: part(quantity, shipped),
        }));
        const shipment = ship(this.records, order, lines);
        if (!stocked) return;
        at(Math.min(now() + 2 * DAY, this.start), () => {
          const first = shipment.lines.map((one) => ({ ...one, quantity: part(one.quantity, stocked / 2) }));
          const rest = shipment.lines.map((one, place) => ({
            ...one,
            quantity: part(one.quantity, stocked) - (first[place]?.quantity ?? 0),
          }));
          for (const [place, pieces] of [first, rest].entries()) {
            const taken = pieces.filter(({ quantity }) => quantity > 0);
            if (taken.length) stockIn(this.records, shipment, taken, row(warehouses, place));
          }
        });
      },
    ]);
    return order;
  }

  private lessOf = (order: Order, changeLog: string): OrderSent => ({
    id: order.id,
    changeLog,
    newPurchaseItems: order.lines.map(({ id, itemId, price, free, quantity }, place) => ({
      id,
      itemId,
      itemCode: '',
      price,
      free,
      quantity: place ? quantity : Math.floor(quantity / 2),
    })),
    ...order.customer,
  });

  /** The latest orders stand at every step. */
  ordersUnderWay(plan: Plan, teams: readonly number[]) {
    const day = (days: number, hour: number) =>
      Math.min(
        dayjs(this.start)
          .subtract(days, 'day')
          .hour(hour)
          .minute((days * 17 + hour * 7) % 60)
          .valueOf(),
        this.start - (20 - hour) * 5 * 60_000,
      );
    const sent = (moment: number, beyond = 0) => this.planOrder(moment, plan, 0.08, { beyond, some: true });
    const change = (order: Order, reason: string) => () => changeOrder(this.desk, this.lessOf(order, reason));

    this.deliver(day(9, 10), sent(day(9, 10)), 1, 1);
    this.deliver(day(8, 15), sent(day(8, 15), 6), 0.5, 0.4);
    this.deliver(day(7, 11), this.otherOrder(day(7, 11), 20, 5), 1, 0);
    const changed = sent(day(7, 14));
    this.steps(day(7, 14), [
      this.judgeOrder(changed, true),
      change(changed, '客户减少订货'),
      this.judgeOrder(changed, true),
    ]);
    const dropped = sent(day(6, 9));
    this.steps(day(6, 9), [
      this.judgeOrder(dropped, false, '订货重复'),
      () => cancelOrder(this.desk, dropped.id),
    ]);
    const refusedChange = sent(day(6, 16), 2);
    this.steps(day(6, 16), [
      this.judgeOrder(refusedChange, true),
      change(refusedChange, '仓库已满，暂缓到货'),
      this.judgeOrder(refusedChange, false, '商品已备货，最多减少两台'),
    ]);
    const changing = sent(day(5, 10), 4);
    this.steps(day(5, 10), [this.judgeOrder(changing, true), change(changing, '门店撤样，减少一半')]);
    const keeping = sent(day(4, 13), 2);
    this.steps(day(4, 13), [
      this.judgeOrder(keeping, true),
      () => {
        keepChange(this.desk, keeping, this.lessOf(keeping, '等待客户确认数量'));
        keeping.status = OrderStatus.changeDraft;
      },
    ]);
    this.approve(day(4, 17), sent(day(4, 17)));
    const unsynced = this.approve(day(3, 10), sent(day(3, 10)));
    Object.assign(unsynced, {
      synStatus: '02',
      synError: `送达方 ${unsynced.receiverCode} 在销售组织 1010 中未维护，订单创建失败`,
      sapOrderSerial: undefined,
      lines: unsynced.lines.map(({ sapLine: _, ...one }) => one),
    });
    const rejected = sent(day(2, 11), 4);
    this.steps(day(2, 11), [this.judgeOrder(rejected, false, '请核对收货日期和数量')]);
    sent(day(1, 15), 2);
    this.otherOrder(day(1, 16), 20, 5);
    this.planOrder(day(0, 9), plan, 0.08, { check: false, beyond: 1, some: true });
    if (isKitchen(this.company)) return;
    this.otherOrder(day(1, 11), 40, 6);
    this.deliver(day(8, 9), this.otherOrder(day(8, 9), 30, teams[0] ?? 1), 1, 0.5);
    const soldOff = this.otherOrder(day(2, 14), 30, teams[1] ?? 2);
    this.steps(day(2, 14), [this.judgeOrder(soldOff, false, '该批淘汰品已售完，请更换商品')]);
    this.otherOrder(day(0, 10), 20, 5, false);
  }

  /** A plan a month for each product group, and an order within each. */
  pastMonths(teams: readonly number[], months: number) {
    let latest: Plan | undefined;
    for (let back = months; back >= 0; back -= 1)
      for (const [place, team] of teams.entries()) {
        const first = dayjs(this.start).startOf('month').subtract(back, 'month');
        const drawnUp = first
          .subtract(12 - place, 'day')
          .hour(10)
          .valueOf();
        const plan = this.approvedPlan(
          drawnUp,
          first.format('YYYY-MM'),
          [team],
          0.85 + ((back * 7) % 5) * 0.07,
        );
        if (!place) latest = plan;
        if (!back || !this.company.outId) continue;
        const ordered = first
          .add(5 + place * 9, 'day')
          .hour(9 + place)
          .valueOf();
        this.deliver(ordered, this.planOrder(ordered, plan, 0.7 + ((back + place) % 4) * 0.1), 1, 1);
      }
    return latest as Plan;
  }
}

const warehouses = ['晟和余杭仓', '晟和萧山仓'];

const express: OrderSent = {
  shipmentType: 2,
  receiverName: '郑晓岚',
  receiverMobile: '13757104466',
  receiverProvince: '浙江省',
  receiverCity: '杭州市',
  receiverRegion: '滨江区',
  receiverProvinceId: 330000,
  receiverCityId: 330100,
  receiverRegionId: 330108,
  receiverDetailAddress: '江晖路1888号翡翠苑3幢1201室',
  remark: '送货前一天电话联系',
};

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
  const accounts = [
    { id: 301, userId: people.dealer.userId, teams: [1, 2], months: 11 },
    { id: 302, userId: people.dealer.userId, teams: [1], months: 3 },
    { id: 401, userId: people.kitchen.userId, teams: [3, 4], months: 4 },
  ];
  for (const { id, userId, teams, months } of accounts) {
    const year = new Year(records, companies.find((one) => one.id === id) as Company, userId);
    const plan = year.pastMonths(teams, months);
    if (id === 302) continue;
    year.plansUnderWay(teams);
    year.ordersUnderWay(plan, teams);
  }
  return records;
}
