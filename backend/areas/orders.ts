/*
 * Serves the mobile order routes: placing, changing, cancelling, listing and the change log. A
 * handler first finds the order or store the user may act on, then checks the role and the order's
 * stage, and writes to the shared state last. Placing and updating run through `once` with the
 * operate code, so a repeated request does not act twice. An update puts a new object in the old
 * order's place and logs both, while cancelling and setting the install date change the stored
 * order itself. Refusals come back as answers, or are thrown as `Stop`.
 */
import type { OrderChange, OrderDraft, RetailOrder } from 'app/features/order/orderTypes';
import dayjs from 'dayjs';
import { type Api, data, ok, once, refuse, Stop, type User } from '../api';
import { now } from '../clock';
import { isOneOf, nextId, page } from '../rows';
import type { State } from '../state';
import { followOrder } from './customers';
import { leadToOrder } from './leads';
import { changedBy, move, newOrder, refusalOf } from './orderRecord';
import { canBeCancelled } from './orderRules';
import { roleIn, storeFor, storeInView } from './stores';

const ORDERS = '/api/parvenza/mobile/order';
const OPEN_STORE = 2;

/**
 * The operateCode marks repeats of one request; the opportunityId names the lead the order came
 * from, if there is one.
 */
type Sent = OrderDraft & { operateCode?: string; opportunityId?: number | string };

/** A change of an order: who, when, and the whole order before and after it. */
export interface ChangeRecord extends OrderChange {
  /**
   * Counted from 1 in the order of the log.
   */
  id: number;
  orderId: number;
  updatedAt: number;
  /**
   * Who made the change, which need not be the clerk who created the order.
   */
  creatorName: string;
}

/** An order, for those who work in its store and for their dealer. */
export function orderFor(state: State, user: User, id: unknown): RetailOrder {
  // Ids come as text from paths and as numbers from bodies, so both sides are compared as text.
  const order = state.orders.find((one) => String(one.id) === String(id));
  if (!order) throw new Stop(404, { message: '订单不存在' });
  // The result is not used; the call is here to stop users who may not see the store.
  storeInView(state, user, order.storeId);
  return order;
}

/**
 * Set only on the copy that `atStore` returns; the stored order keeps its own status beside
 * isClosed.
 */
const CLOSED = -2;

/** Stores know that an order is closed by its status; the dealer's people see how far it had come. */
const atStore = (order: RetailOrder): RetailOrder => (order.isClosed ? { ...order, status: CLOSED } : order);

/** Clerks change only what they sold themselves. */
const isForeign = (user: User, { storeId, clerkId }: RetailOrder) =>
  roleIn(user, storeId) === 'clerk' && clerkId !== user.userId;

/** Puts the changed order in the old one's place and keeps both for the change log. */
export function changeOrder(
  state: Pick<State, 'orders' | 'orderChanges'>,
  from: RetailOrder,
  changed: RetailOrder,
  creatorName: string,
  updatedAt = now(),
) {
  // A new object, so that `from` stays as it was for the log.
  const to = { ...changed, changeLog: true };
  // Orders are matched by identity: `from` must be the very object in the list, not a copy of it.
  state.orders = state.orders.map((order) => (order === from ? to : order));
  const id = state.orderChanges.length + 1;
  // The live order may later be changed in place, for instance by a new install date, so the log
  // needs its own copy. The old order has left the list and can be kept as it is.
  state.orderChanges.push({ id, orderId: from.id, updatedAt, creatorName, from, to: structuredClone(to) });
}

function place(state: State, user: User, sent: Sent) {
  const store = storeFor(state, user, sent.storeId, 'order_create');
  if (store.storeBasicDto.status !== OPEN_STORE) return refuse('门店为非营业状态，不可进行录单操作');
  const refusal = refusalOf(sent);
  if (refusal) return refuse(refusal);
  // Looked up before the order is made, but linked only once the order has its id and stands in
  // the list.
  const lead = leadToOrder(state, user, sent.opportunityId);
  const id = nextId(state.orders);
  const order = newOrder({ id, store, clerk: user, createdAt: now() }, sent);
  state.orders.unshift(order);
  if (lead) lead.orderId = id;
  followOrder(state, order);
  return data({ id, orderSerial: order.orderSerial });
}

function update(state: State, user: User, sent: OrderDraft) {
  const order = orderFor(state, user, sent.id);
  storeFor(state, user, order.storeId, 'order_edit');
  if (isForeign(user, order)) return refuse('只能修改自己创建的订单');
  // Gives either the changed order or, as a string, the reason why the change is refused.
  const changed = changedBy(order, sent);
  if (typeof changed === 'string') return refuse(changed);
  // Saving without a change leaves no log entry. The comparison is by text, so the order of the
  // keys counts, and a field set to undefined equals a missing one.
  if (JSON.stringify(changed) !== JSON.stringify(order)) changeOrder(state, order, changed, user.realName);
  return data({ id: order.id, orderSerial: order.orderSerial });
}

/** Orders as the list asks for them: of a store, in some statuses, found by customer or number. */
function found(state: State, user: User, query: Record<string, string>) {
  const storeId = storeFor(state, user, query.storeId).storeBasicDto.id;
  const text = (query.queryCriteria ?? '').trim();
  // Closed orders get their store status before the filter, so they are found under -2 and not
  // under the status they had before closing.
  return state.orders
    .map(atStore)
    .filter(
      (order) =>
        order.storeId === storeId &&
        isOneOf(query.status?.split(','), order.status) &&
        [order.purchaserName, order.purchaserContract, order.orderSerial].some((known) =>
          known.includes(text),
        ),
    );
}

export function addOrders(api: Api) {
  api.get(`${ORDERS}/paging`, ({ state, user, query }) => {
    const orders = found(state, user, query);
    return page(orders, query);
  });
  api.get('/api/parvenza/mobile/member', ({ state, user, query }) => {
    // Takes the first match, and new orders go to the front of the list. Orders of stores where
    // the user has no role are passed over.
    const order = state.orders.find(
      ({ purchaserContract, storeId }) => purchaserContract === query.mobile && roleIn(user, storeId),
    );
    return data(order ? { name: order.purchaserName, mobile: order.purchaserContract } : null);
  });
  api.post<Sent>(`${ORDERS}/new_order`, ({ state, user, body }) =>
    once(state, body.operateCode, () => place(state, user, body)),
  );
  api.put<Sent>(`${ORDERS}/update_order`, ({ state, user, body }) =>
    once(state, body.operateCode, () => update(state, user, body)),
  );
  api.get(`${ORDERS}/:id`, ({ state, user, params }) => data(atStore(orderFor(state, user, params.id))));
  api.delete(`${ORDERS}/:id`, ({ state, user, params }) => {
    const order = orderFor(state, user, params.id);
    storeFor(state, user, order.storeId, 'order_cancel');
    // isClosed needs its own test, because `canBeCancelled` looks only at the status and the
    // installs.
    if (isForeign(user, order) || order.isClosed || !canBeCancelled(order)) return refuse('该订单不可取消');
    move(order, 'cancel');
    // Must come after the cancelling: the customer falls back only when no other order of theirs
    // stands.
    followOrder(state, order);
    return ok(true);
  });

  api.post(`${ORDERS}/update_crmBookTime`, ({ state, user, body }) => {
    const order = orderFor(state, user, body.id);
    storeFor(state, user, order.storeId, 'order_edit');
    const { updateCrmBookTimeCnt = 0 } = order;
    if (order.status < 0 || order.isClosed) return refuse('该订单已取消或关闭，不能填写预期安装时间了');
    if (order.installStatus) return refuse('该订单已产生报装工单，不能填写预期安装时间了');
    // Three settings in all: with a count of 2 one more is accepted and makes it 3, and the next
    // is refused.
    if (updateCrmBookTimeCnt >= 3) return refuse('已没有修改次数');
    const crmBookTime = Number(body.crmBookTime);
    // Compares calendar days: later today is refused, tomorrow from midnight on is accepted. A
    // date that cannot be read is refused too.
    if (!dayjs(crmBookTime).isAfter(dayjs(now()), 'day')) return refuse('期望安装日期须在今天之后');
    // Written straight into the stored order, so it appears in no change log.
    Object.assign(order, {
      crmBookTime,
      crmBookTimeScope: String(body.crmBookTimeScope),
      updateCrmBookTimeCnt: updateCrmBookTimeCnt + 1,
    });
    return ok(true);
  });

  api.get(`${ORDERS}/log/paging`, ({ state, user, query }) => {
    const { id } = orderFor(state, user, query.orderId);
    // `filter` has made a new array, so reversing it leaves the stored log in its order.
    const changes = state.orderChanges.filter(({ orderId }) => orderId === id).reverse();
    // The list leaves out the two whole orders; the route for a single entry returns them.
    const rows = changes.map(({ from: _, to: __, ...entry }) => entry);
    return page(rows, query);
  });
  api.get(`${ORDERS}/log/:id`, ({ state, user, params }) => {
    const change = state.orderChanges.find(({ id }) => String(id) === params.id);
    if (!change) throw new Stop(404, { message: '改单记录不存在' });
    // An entry is open only to those who may see its order.
    orderFor(state, user, change.orderId);
    return data({ from: change.from, to: change.to });
  });

  api.get(
    '/api/public/order-edit-permissions.json',
    () => ({ canEditDeliverTime: true, canEditAttachment: true, canEditRemark: true }),
    { open: true },
  );
}
