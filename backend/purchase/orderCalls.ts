/*
 * Connects the paths for dealers' orders to the functions that do the work. Reads pick out the
 * account's orders or changes and turn orders into records with shownRecord; writes hand the desk,
 * which is the state and the user, to functions in the order and change modules. Several paths
 * lead to the same function, because the smart kitchen and other dealers call different addresses
 * for the same step. What differs is mostly the shape of the answer, so a path can't be moved to
 * another helper without regard to its caller.
 */
import { accountOf, idsIn, ownOf } from '../account';
import { type Api, data, ok } from '../api';
import { now } from '../clock';
import { isWithin, page } from '../rows';
import { productTeams } from '../seed/dealerGoods';
import { teamsUnderContract } from './contracts';
import { teamsOfType } from './goods';
import { cancelChange, changeOrder, correctChange } from './orderChanges';
import { ORDER_CREATE, type OrderSent } from './orderLines';
import { type Order, SOLD_OFF, shownRecord } from './orderRecord';
import {
  approveOrder,
  cancelOrder,
  correctOrder,
  createOrder,
  deleteOrder,
  orderFor,
  resubmitOrder,
} from './orders';
import { monthAt } from './planRecord';
import type { PurchaseRecords } from './records';

const TRADE = '/api/misc_trade_center';
const ORDERS = `${TRADE}/mobile/dealer/purchase_order`;
const STEPS = `${TRADE}/bps/mobile/dealer/purchase_order`;
const PLACED = `${TRADE}/bps/dealer/purchase_order`;
const KITCHEN = `${TRADE}/bps/qx/dealer/purchase_order`;
const LIST = 'dealers-order-list';

/** The type by which orders are looked for: goods that are sold off count as one of their own. */
const listType = ({ type, subType }: Order) => (subType === SOLD_OFF ? 30 : type);

/**
 * Tells whether an order passes the filters of the list. It compares with the shown record where
 * the user sees text, and with the stored order for status, type, product groups and date.
 */
function isMeant(records: PurchaseRecords, order: Order, query: Record<string, string>) {
  const record = shownRecord(records, order);
  const has = (text: string | null | undefined, asked = '') => (text ?? '').includes(asked.trim());
  // Months are compared as text, so an order without a plan has "" here. That fails a lower limit
  // by itself, but would pass an upper one, which is why planEnd also asks for a month.
  const month = record.planName ?? '';
  const [teams, types] = [idsIn(query.prodTeam), idsIn(query.purchaseOrderType)];
  // Code and name must match on the same line: an order with the code on one line and the name on
  // another isn't found.
  const hasGoods = record.purchaseOrderMergeSkuVoList?.some(
    ({ itemCode, itemName }) => has(itemCode, query.itemCode) && has(itemName, query.itemName),
  );
  return (
    (!query.status || String(order.status) === query.status) &&
    has(record.orderSerial, query.orderSerial) &&
    has(record.buyName, query.purchaserName) &&
    ((!query.itemCode && !query.itemName) || hasGoods) &&
    (!teams.length || teams.some((id) => order.prodTeamId.includes(id))) &&
    (!types.length || types.includes(listType(order))) &&
    isWithin(order.createdAt, query.startAt, query.endAt) &&
    (!query.planStart || month >= query.planStart) &&
    (!query.planEnd || (!!month && month <= query.planEnd))
  );
}

export function addOrders(api: Api) {
  api.get(`${ORDERS}/view`, ({ state, user, query }) => {
    const company = accountOf({ user }, LIST);
    // filter makes a new array, so sorting it, the latest first, leaves the stored orders in their
    // place.
    const found = state.purchase.orders
      .filter((order) => order.companyId === company.id && isMeant(state.purchase, order, query))
      .sort((one, other) => other.createdAt - one.createdAt);
    return page(found, query, (order) => shownRecord(state.purchase, order));
  });
  api.get(`${ORDERS}/get/pt`, ({ state, user }) => {
    const { id } = accountOf({ user }, LIST);
    // Groups bought earlier stay in the choice after their contract has ended, so that old orders
    // can still be filtered by them.
    const bought = state.purchase.orders
      .filter(({ companyId }) => companyId === id)
      .flatMap(({ prodTeamId }) => prodTeamId);
    const contracted = teamsUnderContract(state.purchase, id, monthAt(now()));
    // Comparing whole teams works because teamsUnderContract returns the very objects of
    // productTeams, not copies.
    return data(productTeams.filter((team) => bought.includes(team.id) || contracted.includes(team)));
  });
  api.get(`${ORDERS}/get/pt/by/type`, ({ state, user, query }) => {
    const contracted = teamsUnderContract(
      state.purchase,
      accountOf({ user }, ORDER_CREATE).id,
      monthAt(now()),
    );
    // Promotion types get their fixed group even when nothing is under contract; other types get
    // the groups of this year's contracts.
    return data(
      teamsOfType(
        Number(query.purchaseOrderType),
        contracted.map(({ id }) => id),
      ),
    );
  });

  api.get(`${STEPS}/view_merge_detail`, ({ state, user, query }) => {
    const order = orderFor({ state, user }, LIST, ({ orderSerial }) => orderSerial === query.orderSerial);
    return data(shownRecord(state.purchase, order));
  });
  api.get(`${STEPS}/change_log/list`, ({ state, user, query }) => {
    const order = orderFor({ state, user }, LIST, ({ orderSerial }) => orderSerial === query.orderSerial);
    // Changes are stored as they were first asked for, so reversing gives the latest first. filter
    // has already copied the array, and reverse therefore doesn't turn the stored one around.
    return ok(
      state.purchase.orderChanges
        .filter(({ orderId }) => orderId === order.id)
        .reverse()
        .map(({ id, createdName, reason, updatedAt }) => ({ id, createdName, reason, updatedAt })),
    );
  });
  // Answers with the record that keepChange made when the change was written down, so later
  // changes of the order don't show in it.
  api.get(`${STEPS}/change_log/detail/:id`, ({ state, user, params }) => {
    const company = accountOf({ user }, LIST);
    const isAsked = ({ id }: { id: number }) => String(id) === params.id;
    return ok(ownOf(state.purchase.orderChanges, company, isAsked, '变更记录不存在').record);
  });
  api.get(`${TRADE}/dealer/ExtSysInterfaceLog/dravellOrderSapLog`, ({ state, user, query }) => {
    const order = orderFor({ state, user }, LIST, ({ id }) => String(id) === query.businessId);
    // null stands for an order without a synchronisation error.
    return ok(order.synError ? { errorDescribe: order.synError } : null);
  });

  api.delete(`${ORDERS}/delete`, ({ state, user, query }) => {
    deleteOrder({ state, user }, query.orderSerial);
    return ok(true);
  });
  api.post(`${STEPS}/cancelOrder`, ({ state, user, query }) => {
    cancelOrder({ state, user }, query.id);
    return data(true);
  });
  // A missing reason becomes "", which cancelChange refuses.
  api.post(`${STEPS}/cancelChange`, ({ state, user, query }) => {
    cancelChange({ state, user }, query.orderSerial, query.cancelLog ?? '');
    return data(true);
  });

  // This path answers with id and serial number through data, while the same createOrder under the
  // kitchen's path answers with the bare id.
  api.post<OrderSent>(`${STEPS}/create`, ({ state, user, body }) => {
    const { id, orderSerial } = createOrder({ state, user }, body);
    return data({ id, orderSerial });
  });

  /** The writes that answer with the order's id as "result". */
  const write = (
    method: 'post' | 'put',
    path: string,
    act: (desk: Parameters<typeof createOrder>[0], sent: OrderSent) => Order,
  ) => api[method]<OrderSent>(path, ({ state, user, body }) => ok(act({ state, user }, body).id));

  write('post', `${KITCHEN}/create`, createOrder);
  // The two paths differ only in the part of the plan they name. The plain update further down
  // passes no part at all.
  write('post', `${TRADE}/bps/inner/createFrom`, (desk, sent) => resubmitOrder(desk, sent, 'planIn'));
  write('post', `${TRADE}/bps/outside/createFrom`, (desk, sent) => resubmitOrder(desk, sent, 'planOut'));
  write('post', `${STEPS}/update`, resubmitOrder);
  write('put', `${PLACED}/change`, changeOrder);
  // One call for two steps: the correction is written first, and the approval then goes on with
  // the corrected order. Its id is put in as businessId, since the request names the order by id.
  write('post', `${PLACED}/changeUpdate`, (desk, sent) => {
    const order = correctChange(desk, sent);
    return approveOrder(desk, { ...sent, businessId: order.id });
  });
  // Here the two steps are separate calls: updateAfterReject only corrects, and creatorApprove
  // sends the order on.
  write('post', `${PLACED}/v2/updateAfterReject`, correctOrder);
  write('post', `${KITCHEN}/creatorApprove`, approveOrder);
  write('post', `${KITCHEN}/change`, changeOrder);
  write('post', `${PLACED}/v2/change/updateAfterReject`, correctChange);
  // approveOrder serves new orders and changes alike, so it has to work for both.
  write('post', `${KITCHEN}/change/creatorApprove`, approveOrder);
}
