/*
 * Plays through a dealer's purchasing at chosen past moments, using the same functions that handle
 * plans, orders and shipments in daily work. Every action is wrapped in the clock's at, so
 * whatever reads the time inside it gets the moment of that action. Plans come first, since plan
 * orders take their lines from one; orders are then judged, shipped and stocked in evenly spaced
 * steps. All of it goes into the one set of records handed to the constructor. A running count of
 * orders varies the delivery party, the goods and the way of shipping.
 */
import type { NewPurchaseItem } from 'app/features/purchase/orders/purchaseOrderTypes';
import dayjs from 'dayjs';
import type { Company, Desk } from '../account';
import { seedUsers } from '../areas/users';
import { at, now } from '../clock';
import { tasksOf } from '../purchase/contracts';
import { priceOf, referencePrice } from '../purchase/goods';
import type { OrderSent } from '../purchase/orderLines';
import type { Order } from '../purchase/orderRecord';
import { createOrder, judgeOrder } from '../purchase/orders';
import type { Plan } from '../purchase/planRecord';
import { createPlan, isKitchen, judgePlan, type PlanSent, submitPlan } from '../purchase/plans';
import type { PurchaseRecords } from '../purchase/records';
import { ship, stockIn } from '../purchase/shipments';
import { rowAt } from '../rows';
import { type DealerItem, dealerGoods, dealerGoodsById, shipToParties } from './dealerGoods';
import { ownWarehouses } from './organisation';

/**
 * In milliseconds, like the moments that it is added to.
 */
export const DAY = 86_400_000;
const HOUR = 3_600_000;

/** Lets a dealer's year happen: each step by the same rules as in daily work, at its own time. */
export class DealerYear {
  /**
   * Who acts in all plans and orders: the user found by id, placed in this company whatever
   * company that user had before.
   */
  readonly desk: Desk;
  /**
   * Read once at construction and used as the end of the story: follow-up steps and stock entries
   * are kept from going past it.
   */
  readonly start = now();
  /**
   * Counts orders placed through this object, so the order of calls decides which party, goods and
   * shipping each one gets.
   */
  private placed = 0;

  constructor(
    readonly records: PurchaseRecords,
    readonly company: Company,
    userId: number,
  ) {
    const user = seedUsers().find((one) => one.userId === userId);
    // Fails at once, as without a user there is nobody to act as.
    if (!user) throw new Error(`nobody has the id ${userId}`);
    this.desk = { state: { purchase: records }, user: { ...user, companyId: company.id } };
  }

  /** Steps follow each other by a day, or sooner when they have to be over by now. */
  steps(moment: number, acts: (() => void)[]) {
    // Dividing by one more than the number of steps keeps the last one before start. Three steps
    // from 48 hours ago are 12 hours apart and run 36, 24 and 12 hours before start; with enough
    // time the gap is 27 hours. The moment has to lie before start, or the gap turns negative.
    const gap = Math.min(DAY + 3 * HOUR, (this.start - moment) / (acts.length + 1));
    acts.forEach((act, place) => {
      at(moment + gap * (place + 1), act);
    });
  }

  /**
   * Returns a function instead of judging right away, so that steps can run it at the proper time.
   */
  judgePlan = (plan: Plan, passes: boolean, reason?: string) => () =>
    judgePlan({ purchase: this.records }, plan.id, passes, reason);
  judgeOrder = (order: Order, passes: boolean, reason?: string) => () =>
    judgeOrder({ purchase: this.records }, order.id, passes, reason);

  /** What is planned of some groups' goods: a share of what the contract asks for in the month. */
  planned(month: string, teams: readonly number[], share: number): PlanSent {
    // The month is written YYYY-MM; its first four characters choose the contract year.
    const tasks = tasksOf(this.records, this.company.id, Number(month.slice(0, 4)));
    const items = teams.flatMap((team) => {
      // Goods without a positive reference price are left out, because the quantity is found by
      // dividing by that price.
      const known = dealerGoods.filter(
        (item) => item.productGroup === team && item.status === 1 && referencePrice(this.company, item).gt(0),
      );
      // The month shifts the choice, so plans differ: March asks for places 21, 32, 43, 54 and 65.
      const chosen = [0, 1, 2, 3, 4].map((place) => rowAt(known, Number(month.slice(5)) * 7 + place * 11));
      // Tasks are in units of 10,000 yuan. A month's task of 40.5 and a share of 0.5 leave 40,500
      // yuan for each of the five picks; a group without a task gives 0.
      const each = ((tasks.get(team)?.[Number(month.slice(5)) - 1] ?? 0) * 10_000 * share) / chosen.length;
      // The set drops goods picked twice, so an item appears on one line only. At a price of 3000,
      // 40,500 yuan makes 13.5, rounded to 14; even an amount of 0 orders one piece.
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
      // Only kitchen companies submit separately, and only a plan that was created with check.
      if (check && isKitchen(this.company)) submitPlan(this.desk, plan);
      return plan;
    });
  }

  /**
   * Approval comes one step after the plan, so at most 27 hours later.
   */
  approvedPlan(moment: number, month: string, teams: readonly number[], share: number): Plan {
    const plan = this.plan(moment, month, teams, share);
    this.steps(moment, [this.judgePlan(plan, true)]);
    return plan;
  }

  /**
   * Reads the clock for the delivery date, so it has to be called inside at.
   */
  private line = (item: DealerItem, quantity: number, free = false): NewPurchaseItem => {
    const day = dayjs(now()).add(9, 'day');
    // Moves a Sunday by one day and a Saturday by two, so that delivery falls on a Monday.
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

  /**
   * The order's content comes as a function so that its lines are built inside at and get dates
   * that fit the moment. It is spread after the defaults and can override them.
   */
  private order(moment: number, sent: () => OrderSent, check = true): Order {
    const place = this.placed;
    // Counted before the order is created; the first order has place 0, and kitchen companies ship
    // every second one by express.
    this.placed += 1;
    const { shiptoCode } = rowAt(shipToParties[this.company.id] ?? [], place);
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
    // Taken before order raises the count, so it equals this order's own place.
    const first = this.placed;
    // With some, three lines starting at that place are used, so successive orders cover different
    // goods.
    const lines = some ? [0, 1, 2].map((place) => rowAt(plan.lines, first + place)) : plan.lines;
    // Only the first line gets the surplus, and each line keeps at least one piece: 14 planned at
    // a share of 0.4 make 6. In a partial order the third line is free when the count divides by
    // 3.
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
    // Type 30 is stored as type 10 with subtype 20, yet projectType is still looked up by the type
    // passed in.
    const subType = type === 30 ? 20 : undefined;
    // With a subtype the comparison flips and picks goods that are not on sale; otherwise only
    // goods on sale are left.
    const goods = dealerGoods.filter(
      (item) => item.productGroup === team && (item.status === 1) === !subType,
    );
    return this.order(
      moment,
      () => ({
        type: subType ? 10 : type,
        subType,
        prodTeamId: [team],
        newPurchaseItems: goods.slice(0, 3).map((item, place) => ({
          ...this.line(item, 4 + place * 3),
          projectType: this.records.config.saleTypes?.find((sale) => sale.type === type)?.orderType,
        })),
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
    // Rounds up, so any share above 0 of a filled line moves at least one piece: half of 7 is 4.
    const part = (quantity: number, share: number) => Math.ceil(quantity * share);
    // The empty second step leaves a pause between approval and shipping.
    this.steps(moment, [
      this.judgeOrder(order, true),
      () => {},
      () => {
        const lines = order.lines.map(({ id, quantity }) => ({
          lineId: id,
          quantity: part(quantity, shipped),
        }));
        const shipment = ship(this.records, order, lines);
        // A share of 0 leaves the shipment on its way, with nothing taken into stock.
        if (!stocked) return;
        // Two days after shipping, or at start if that would come later.
        at(Math.min(now() + 2 * DAY, this.start), () => {
          const first = shipment.lines.map((one) => ({ ...one, quantity: part(one.quantity, stocked / 2) }));
          // Takes the whole share minus the first half instead of halving again, so rounding can't
          // exceed it: 7 pieces fully stocked split into 4 and 3, not 4 and 4.
          const rest = shipment.lines.map((one, place) => ({
            ...one,
            quantity: part(one.quantity, stocked) - (first[place]?.quantity ?? 0),
          }));
          for (const [place, pieces] of [first, rest].entries()) {
            // A single piece goes entirely into the first half, which leaves 0 for the second;
            // such lines, and a stock entry with no lines left, are skipped.
            const taken = pieces.filter(({ quantity }) => quantity > 0);
            if (taken.length) stockIn(this.records, shipment, taken, rowAt(ownWarehouses, place).name);
          }
        });
      },
    ]);
    return order;
  }

  /**
   * Sends the order back under its own id and line ids with the first line halved and rounded
   * down, so 5 becomes 2; other lines and the customer stay the same.
   */
  lessOf = (order: Order, changeLog: string): OrderSent => ({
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
}

/**
 * Read only when an order is placed, which is why it can stand below the class; creating orders
 * while this module still loads would fail.
 */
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
