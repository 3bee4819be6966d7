/*
 * Registers the same seven routes for two kinds of orders, store orders and wholesale orders. What
 * differs between the kinds sits in a desk object: its path, its right, its lookup key, its own
 * filters and how an edited order is put back. Every request first checks a right, then draws its
 * orders from the desk's `all`, so an order beyond the user's reach is answered as if it didn't
 * exist. Edits build a changed copy and hand it to `replace`, while audit, cancel and close steps
 * run through `take`, which asks the step for a refusal and only then moves the order.
 */
import type { OrderDraft, SalesOrder } from 'app/features/order/orderTypes';
import { type Api, data, ok, once, refused, type User } from '../api';
import { isOneOf, isWithin, page } from '../rows';
import { subDealers } from '../seed/dealers';
import type { State } from '../state';
import { needPermission } from './companies';
import { salesOf, withReturns } from './deliveries';
import { changedBy, type Move, move, type WholesaleRecord, wholesaleView } from './orderRecord';
import { canBeCancelled } from './orderRules';
import { changeOrder } from './orders';

type Query = Record<string, string>;

/** The orders of one kind that a dealer handles. */
interface Desk<Order extends SalesOrder> {
  path: string;
  /** The right to see them. */
  right: string;
  /** By which an order is asked for. */
  key: 'id' | 'orderSerial';
  /**
   * Has to hand out the state's own objects, not copies: `replace` finds an order by identity, and
   * `move` changes the object it is given.
   */
  all: (state: State, user: User) => Order[];
  /** Filters that only this kind has. */
  matches: (order: Order, query: Query, state: State) => boolean;
  /**
   * Gets both the order as it stands in the state and its changed copy; the first says which entry
   * gives way to the second.
   */
  replace: (state: State, order: Order, changed: Order, user: User) => void;
  /** What the app is told of an order. */
  view: (state: State, order: Order) => object;
}

const storeOf = (state: State, storeId: number) =>
  state.stores.find(({ storeBasicDto }) => storeBasicDto.id === storeId);

const storeOrders: Desk<State['orders'][number]> = {
  path: 'storeOrder',
  right: 'store-order-list',
  key: 'id',
  all: salesOf.store,
  // Text filters default to an empty string, which every text includes, so a filter that isn't
  // sent drops nothing. `mobile` is compared with the buyer's `purchaserContract`.
  matches: (order, { storeName = '', purchaserName = '', mobile = '', level }, state) =>
    order.storeName.includes(storeName) &&
    order.purchaserName.includes(purchaserName) &&
    order.purchaserContract.includes(mobile) &&
    isOneOf(level, storeOf(state, order.storeId)?.storeBasicDto.level),
  replace: (state, order, changed, { realName }) => changeOrder(state, order, changed, realName),
  view: (state, order) => ({
    ...order,
    canChooseServiceRequire: storeOf(state, order.storeId)?.storeBasicDto.deliveryInstall,
  }),
};

const wholesaleOrders: Desk<WholesaleRecord> = {
  path: 'dealerOrder',
  right: 'sub-dealers-order-list',
  key: 'orderSerial',
  all: salesOf.dealer,
  // Dealer names have to match exactly here, unlike the store names above, where a part is enough.
  // The channel isn't on the order, so it is looked up through the purchasing sub-dealer.
  matches: (order, { dealerName, purchaserDealerName, mtgChannel }) =>
    (!dealerName || order.dealerName === dealerName) &&
    (!purchaserDealerName || order.purchaserDealerName === purchaserDealerName) &&
    isOneOf(mtgChannel, subDealers.find(({ id }) => id === order.purchaserDealerId)?.mtgChannel),
  // Puts the copy in the place of the old object, so the order of the list stays as it was. The
  // user isn't needed here, while store orders pass the user's name on.
  replace(state, order, changed) {
    state.wholesaleOrders = state.wholesaleOrders.map((one) => (one === order ? changed : one));
  },
  view: (_state, order) => wholesaleView(withReturns(order)),
};

/** What the lists of both kinds ask for. Closed orders stand under no status of their way. */
function isAskedFor(order: SalesOrder, query: Query) {
  // Asking for a status implies open orders only: `status=1,2` gives the statuses 1 and 2 with
  // `isCloseds` set to '0'. An `isCloseds` in the query wins over that default, and with no
  // status, or an empty one, there is no default.
  const { status, isCloseds = status ? '0' : undefined, orderSerial = '' } = query;
  return (
    isOneOf(status?.split(','), order.status) &&
    isOneOf(isCloseds, order.isClosed) &&
    order.orderSerial.includes(orderSerial) &&
    isOneOf(query.auditStatus, order.auditStatus) &&
    isOneOf(query.deliveryType, order.deliveryType) &&
    isOneOf(query.paymentType, order.paymentType) &&
    isWithin(order.createdAt, query.createStartAt, query.createEndAt) &&
    isWithin(order.tradeDate, query.tradeStartAt, query.tradeEndAt) &&
    isWithin(order.deliveryStrAt, query.deliveryStrAt, query.deliveryEndAt)
  );
}

/**
 * One change of state as a route offers it: who may do it, what stands in its way, and the move
 * that carries it out.
 */
interface Step {
  right: string;
  move: Move;
  /** Why the order can't take the step now. */
  refusal: (order: SalesOrder) => string | false;
}

/**
 * Gives false for an order that isn't cancelled, so that the `||` chains below go on to their next
 * check.
 */
const isCancelled = ({ status }: SalesOrder) => status < 0 && '订单已取消';

/**
 * Both kinds of orders share these steps and their rights, so a wholesale order is also approved
 * under `store-order-audit`. In each chain the first reason that applies is the one the user
 * reads.
 */
const steps = {
  audit: {
    right: 'store-order-audit',
    move: 'audit',
    refusal: (order) => isCancelled(order) || (order.auditStatus === 1 && '订单已审批'),
  },
  cancelAudit: {
    right: 'store-order-audit',
    move: 'withdraw',
    // Approval can be taken back only while the status is still 1. An order with `auditStatus` 1
    // and a later status gets the message that it has been shipped.
    refusal: (order) =>
      isCancelled(order) ||
      (order.auditStatus !== 1 && '订单未审批') ||
      (order.status !== 1 && '订单已发货，不能弃审'),
  },
  cancel: {
    right: 'store-order-cancel',
    move: 'cancel',
    refusal: (order) => isCancelled(order) || (!canBeCancelled(order) && '该订单不可取消'),
  },
  close: {
    right: 'store-order-close',
    move: 'close',
    // Only approved orders can be closed. Reopening has no such check, since it asks for an order
    // that is already closed.
    refusal: (order) =>
      isCancelled(order) ||
      (order.auditStatus !== 1 && '未审批的订单不能关闭') ||
      (order.isClosed === 1 && '订单已关闭'),
  },
  reopen: {
    right: 'store-order-close',
    move: 'reopen',
    refusal: (order) => isCancelled(order) || (order.isClosed !== 1 && '订单未关闭'),
  },
} satisfies Record<string, Step>;

function addDesk<Order extends SalesOrder>(api: Api, desk: Desk<Order>) {
  const { path, right, key, all, matches, replace, view } = desk;
  const base = `/api/parvenza/mobile/backDealer/${path}`;

  /** An order of the dealer that the user acts for. */
  const orderOf = (state: State, user: User, by: 'id' | 'orderSerial', value: unknown, needed = right) => {
    // The right is checked before the lookup, so a user without it gets the same answer whether
    // the order exists or not. Ids are compared as text because the query carries text and the
    // orders hold numbers.
    needPermission(user, needed);
    const order = all(state, user).find((one) => String(one[by]) === String(value));
    if (!order) throw refused('订单不存在');
    return order;
  };

  api.get(`${base}/paging`, ({ state, user, query }) => {
    needPermission(user, right);
    const rows = all(state, user).filter((order) => isAskedFor(order, query) && matches(order, query, state));
    return page(rows, query, (order) => view(state, order));
  });
  // The desk's key names both the query parameter and the field: store orders are asked for by
  // `id`, wholesale orders by `orderSerial`.
  api.get(`${base}/detail`, ({ state, user, query }) =>
    data(view(state, orderOf(state, user, key, query[key]))),
  );
  api.post<OrderDraft & { operateCode?: string }>(`${base}/change`, ({ state, user, body }) =>
    once(state, body.operateCode, () => {
      // Edits go by `id` for both kinds, whatever the desk's key is, and need the edit right in
      // place of the right to see the list.
      const order = orderOf(state, user, 'id', body.id, 'store-order-edit');
      if (order.auditStatus) throw refused('订单已审批，不能修改');
      const changed = changedBy(order, body);
      // `changedBy` answers with either the changed order or the text of a refusal, so the type of
      // its result tells the two apart.
      if (typeof changed === 'string') throw refused(changed);
      // A draft that changes nothing still succeeds, but `replace` isn't called for it. The
      // comparison is by JSON text, so the order of the fields counts too.
      if (JSON.stringify(changed) !== JSON.stringify(order)) replace(state, order, changed, user);
      return ok(true);
    }),
  );

  // Shared by the four step routes. The id comes from the query although these are POST requests.
  // `move` works on the order in place, so there is nothing to put back, and the refusal has to
  // come first.
  const take = ({ state, user, query }: { state: State; user: User; query: Query }, step: Step) => {
    const order = orderOf(state, user, 'id', query.id, step.right);
    const refusal = step.refusal(order);
    if (refusal) throw refused(refusal);
    move(order, step.move);
    return ok(true);
  };
  api.post(`${base}/audit`, (call) => take(call, steps.audit));
  api.post(`${base}/cancelAudit`, (call) => take(call, steps.cancelAudit));
  api.post(`${base}/cancel`, (call) => take(call, steps.cancel));
  // One route serves both directions: `isClosed=YES` closes, and any other value, or none,
  // reopens. Reopening an order that isn't closed is then refused by the step itself.
  api.post(`${base}/changeCloseStatus`, (call) =>
    take(call, call.query.isClosed === 'YES' ? steps.close : steps.reopen),
  );
}

/** What a dealer does with its stores' orders, and with those of its sub-dealers. */
export function addDealerOrders(api: Api) {
  addDesk(api, storeOrders);
  addDesk(api, wholesaleOrders);
}
