/*
 * Keeps the intended customers of stores, from their creation through approval and follow-up to a
 * purchase or the end of the follow-up. Customers and their follow-up notes are two lists in
 * `state.resourceBook`, joined by `customerId`. Calls on an existing customer go through
 * `customerFor`, which applies both the view of the user's role and the store's check.
 * `followStatus` is moved by the calls here and by `followOrder`, which works it out again from
 * the orders.
 */
import type { RetailOrder } from 'app/features/order/orderTypes';
import type { CustomerDraft } from 'app/features/resource/customers/customerService';
import type { PotentialCustomer } from 'app/features/resource/resourceTypes';
import { type Api, ok, refuse, refused, type User } from '../api';
import { now } from '../clock';
import { isOneOf, isWithin, nextId, page } from '../rows';
import type { State } from '../state';
import { assign } from './resources';
import { roleIn, storeFor } from './stores';

const CUSTOMERS = '/api/parvenza/mobile/smartStore/intentCustomer';

const GIVEN_UP = -1;
const VALID = 1;
const FOLLOWED = 2;
const BOUGHT = 3;

/**
 * Only these members are taken from a body, so store, owner and statuses can't be set by sending
 * them. `satisfies` has the compiler check each name against the draft, and `as const` keeps the
 * names for the type that `contentOf` returns.
 */
const written = [
  'name',
  'mobile',
  'sex',
  'bornDate',
  'level',
  'remark',
  'channel',
  'subChannel',
  'contractInfoDto',
  'communityName',
  'address',
  'handoverDate',
  'checkInDate',
  'houseType',
  'kitchenArea',
  'decorationStyle',
  'decorationProgress',
  'budget',
  'demandCategory',
  'imagesInfoJson',
] as const satisfies (keyof CustomerDraft)[];

/** A customer as it is sent, or why it can't be taken. */
function contentOf(sent: CustomerDraft) {
  // Pairs of a condition and its message; the first that fails is reported, so their order is the
  // order in which the user hears of them. Channels run from 0 to 8, and a source is needed for 1,
  // 2, 3, 4 and 7 only: channel 5 passes without one, channel 2 doesn't.
  const missing = [
    [sent.name, '请输入客户姓名'],
    [sent.mobile, '请输入手机号/微信号'],
    [sent.sex, '请选择客户的性别'],
    [['A', 'B', 'C'].includes(sent.level), '请选择意向客户类别'],
    [sent.channel >= 0 && sent.channel <= 8, '请选择获客渠道'],
    [sent.subChannel || ![1, 2, 3, 4, 7].includes(sent.channel), '请选择客户来源'],
  ].find(([given]) => !given);
  if (missing) throw refused(String(missing[1]));
  // All the fields are set, to undefined where nothing was sent. An update therefore replaces the
  // whole content and clears what the body leaves out.
  return Object.fromEntries(written.map((field) => [field, sent[field]])) as Pick<
    PotentialCustomer,
    (typeof written)[number]
  >;
}

/**
 * A clerk sees only their own customers, any other role all of the store's, and somebody without a
 * role there none.
 */
const isSeenBy = (user: User, { storeId, userId }: PotentialCustomer) => {
  const role = roleIn(user, storeId);
  return role === 'clerk' ? userId === user.userId : !!role;
};

/** A customer that the user may work with. Clerks have their own. */
function customerFor(state: State, user: User, id: unknown, right?: Parameters<typeof storeFor>[3]) {
  const customer = state.resourceBook.customers.find((one) => String(one.id) === String(id));
  // A customer out of the user's sight gets the same answer as one that doesn't exist.
  if (!customer || !isSeenBy(user, customer)) throw refused('意向客户不存在');
  storeFor(state, user, customer.storeId, right);
  return customer;
}

function create(state: State, user: User, sent: CustomerDraft) {
  const { id: storeId = 0, name: storeName = '' } = storeFor(
    state,
    user,
    sent.storeId,
    'intended_customer_create',
  ).storeBasicDto;
  const { customers } = state.resourceBook;
  // The sent content comes first, so the members set here have the last word. The user who creates
  // a customer becomes the owner.
  const customer: PotentialCustomer = {
    ...contentOf(sent),
    id: nextId(customers),
    storeId: Number(storeId),
    storeName,
    userId: user.userId,
    serial: { clerkName: user.realName },
    auditStatus: 0,
    followStatus: 0,
    createdAt: now(),
    updatedAt: now(),
  };
  customers.unshift(customer);
  return ok(customer.id);
}

function update(state: State, user: User, sent: CustomerDraft) {
  const customer = customerFor(state, user, sent.id);
  // Seeing is not enough to change: of other people's customers, only the shop owner may edit
  // them.
  if (customer.userId !== user.userId && roleIn(user, customer.storeId) !== 'shopower')
    return refuse('只能修改自己的客户');
  if (customer.followStatus === GIVEN_UP) return refuse('已结束跟进的客户不能修改');
  Object.assign(customer, contentOf(sent), { updatedAt: now() });
  return ok(true);
}

function found(state: State, user: User, query: Record<string, string>) {
  const { id } = storeFor(state, user, query.storeId).storeBasicDto;
  // A filter that wasn't sent becomes empty text, which any text includes, even that of a customer
  // without the field.
  const has = (text: string | undefined, part = '') => (text ?? '').includes(part.trim());
  return state.resourceBook.customers.filter(
    (customer) =>
      customer.storeId === id &&
      isSeenBy(user, customer) &&
      isOneOf(query.userId, customer.userId) &&
      isOneOf(query.auditStatus, customer.auditStatus) &&
      isOneOf(query.followStatus, customer.followStatus) &&
      has(customer.name, query.name) &&
      has(customer.mobile, query.mobileLike) &&
      has(customer.communityName, query.communityName) &&
      isWithin(customer.createdAt, query.createdAtStart, query.createdAtEnd),
  );
}

/** A customer has bought as long as one of the orders stands. `order` was placed or cancelled. */
export function followOrder({ resourceBook, orders }: State, order: RetailOrder) {
  // Compared as text. For an order without a customer this looks for 'undefined', which no
  // numbered id matches, and the function ends below.
  const isOf = (id: unknown) => String(id) === String(order.intentCustomerId);
  const customer = resourceBook.customers.find((one) => one.storeId === order.storeId && isOf(one.id));
  if (!customer) return;
  // Looks at all orders, not just the given one: with two orders standing, cancelling one leaves
  // the customer as a buyer. The caller must have stored the new or cancelled order before, as its
  // status is read from `orders`.
  const has = orders.some(({ intentCustomerId, status }) => isOf(intentCustomerId) && status >= 0);
  const isFollowed = resourceBook.follows.some(({ customerId }) => isOf(customerId));
  // Where the customer goes back to when no order stands: 0 if never approved, otherwise 2 with a
  // follow-up note and 1 without.
  const before = customer.auditStatus ? (isFollowed ? FOLLOWED : VALID) : 0;
  // The first purchase's date survives later orders and goes only when none is left.
  Object.assign(customer, {
    followStatus: has ? BOUGHT : before,
    buyDate: has ? (customer.buyDate ?? now()) : undefined,
    updatedAt: now(),
  });
}

export function addCustomers(api: Api) {
  api.get(`${CUSTOMERS}/paging`, ({ state, user, query }) => {
    const customers = found(state, user, query);
    const shown = page(customers, query);
    // `empty` speaks of the page that is sent, not of all that was found.
    return ok({ ...shown, empty: !shown.data.length });
  });
  // True means that the number is still free. Only stores where the user has a role count, so a
  // customer elsewhere doesn't block it.
  api.get(`${CUSTOMERS}/check`, ({ state, user, query }) =>
    ok(
      !state.resourceBook.customers.some(
        ({ mobile, storeId }) => mobile === query.mobile && !!roleIn(user, storeId),
      ),
    ),
  );
  api.post<CustomerDraft>(`${CUSTOMERS}/create`, ({ state, user, body }) => create(state, user, body));
  api.post<CustomerDraft>(`${CUSTOMERS}/update`, ({ state, user, body }) => update(state, user, body));
  api.post<{ ids: unknown[]; userId: number }>(`${CUSTOMERS}/distribute`, ({ state, user, body }) => {
    // All ids are looked up before anything is handed over; one that is refused ends the call with
    // no customer moved.
    const customers = body.ids.map((id) => customerFor(state, user, id));
    return assign(state, user, customers, body.userId);
  });

  api.post(`${CUSTOMERS}/audit`, ({ state, user, body }) => {
    const customer = customerFor(state, user, body.id, 'audit_smart_store');
    // Approval happens once. A second one would set a customer who has been followed or has bought
    // back to the start.
    if (customer.auditStatus) return refuse('该意向客户已审批');
    Object.assign(customer, { auditStatus: 1, followStatus: VALID });
    return ok(true);
  });

  api.get(`${CUSTOMERS}/listFollowInfo`, ({ state, user, query }) => {
    const { id } = customerFor(state, user, query.id);
    // Compared with the found customer's own id, since the query's is text and would never be
    // strictly equal to a number.
    const follows = state.resourceBook.follows.filter(({ customerId }) => customerId === id);
    return ok(follows.map(({ customerId: _, ...record }) => record));
  });
  api.post(`${CUSTOMERS}/follow`, ({ state, user, body }) => {
    const customer = customerFor(state, user, body.id, 'follow_new_customer');
    if (customer.followStatus === BOUGHT) return refuse('客户已成交，不能再跟进');
    // The newest note comes first, cut to 200 characters. `followOrder` later tells from these
    // notes whether the customer had been followed.
    state.resourceBook.follows.unshift({
      customerId: customer.id,
      followDesc: String(body.followDesc ?? '').slice(0, 200),
      updatedBy: user.realName,
      updatedAt: now(),
    });
    Object.assign(customer, { followStatus: FOLLOWED, updatedAt: now() });
    return ok(true);
  });
  api.post(`${CUSTOMERS}/update/followStatus`, ({ state, user, body }) => {
    const customer = customerFor(state, user, body.id, 'follow_new_customer');
    // Only a customer still in progress can be given up; one who bought, or was given up before,
    // is refused.
    if (![0, VALID, FOLLOWED].includes(customer.followStatus)) return refuse('该意向客户已不在跟进中');
    customer.followStatus = GIVEN_UP;
    // The spread keeps the clerk's name next to the reason.
    customer.serial = { ...customer.serial, stopFollowReason: String(body.stopFollowReason ?? '') };
    customer.updatedAt = now();
    return ok(true);
  });
}
