/*
 * Tests the order rules without a screen or a backend: merging concurrent changes, reading
 * replies, describing codes, working out rights, and checking and sending the form. Most cases
 * spread a small change over the shared `goods`, `placed`, `customer` and `parts`, so a change to
 * one of these shifts the expectations of several tests.
 */
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import { confirmLine, stepLine } from 'app/features/goods/orderLines';
import { keysOfRole } from 'app/features/home/storeRoleKeys';
import type { StoreRole } from 'app/features/user/userService';
import Big from 'big.js';
import { createForm } from 'framework/ui-kit/formState';
import { expect, it } from 'vitest';
import { getOrderStatusDesc, getOrderStkStatusDesc, getWorkOrderCancelReasonDesc } from './codes';
import { mergeChanges } from './form/mergeChanges';
import {
  type FormProblems,
  type OrderForm,
  openForm,
  payloadOf,
  paymentRules,
  problemsOf,
} from './form/orderForm';
import type { OrderDraft } from './orderTypes';
import { readOrder } from './readOrder';
import { dealerRights, editingOf, type OrderRights, storeRights } from './rights';

/**
 * Both quantities are 2, so no install is booked yet; lowering `canCreateWorkOrderQty` to 1 makes
 * the order one with an install booked.
 */
const goods: RetailOrderLine = {
  itemId: 1,
  itemCode: 'G1',
  name: '',
  model: '',
  quantity: 2,
  canCreateWorkOrderQty: 2,
};
/**
 * The baseline that may be edited in full. The tables below change one or two of its fields at a
 * time, and `clerkId` 7 is what the clerk cases are compared with.
 */
const placed: OrderDraft = {
  id: 5,
  status: 1,
  stkOutStat: 18,
  auditStatus: 0,
  clerkId: 7,
  storeId: 88,
  items: [goods],
  createdAt: Date.parse('2024-05-01T10:00+08:00'),
};

it('keeps the goods that somebody else added or changed beside the ones changed here', () => {
  const [other, added] = [2, 3].map((itemId) => ({ ...goods, itemId }));
  // Drops undefined lines, because elements taken out of an array by destructuring may be
  // undefined to the type checker.
  const items = (...lines: (RetailOrderLine | undefined)[]): OrderDraft => ({
    items: lines.filter((line) => !!line),
  });
  const more = { ...goods, quantity: 5 };
  const dearer = other && { ...other, retailPrice: 9 };
  // The first call takes the order as opened, the second the order as edited here and as it stands
  // now. The quantity 5 comes from here, the price 9 and the third item from the other side.
  expect(mergeChanges(items(goods, other))(items(more, other), items(dearer, goods, added))).toEqual(
    items(more, dearer, added),
  );
  // Removals on both sides hold: `goods` was removed here and `other` elsewhere, so only the added
  // line is left.
  expect(mergeChanges(items(goods, other))(items(other), items(goods, added))).toEqual(items(added));

  // Both lines have the same `itemId`, so only `id` can match them. Removing 12 here must not undo
  // the quantity that somebody else gave 11.
  const [east, west] = [11, 12].map((id) => ({ ...goods, id }));
  const less = { ...east, quantity: 1 } as RetailOrderLine;
  expect(mergeChanges(items(east, west))(items(east), items(less, west))).toEqual(items(less));
});

it('changes one of two lines that only their places tell apart, and sends neither place nor number', () => {
  // The lines share an `itemId` and have no `id`, so they must go through `readOrder` first, which
  // makes them distinguishable.
  const { items = [] } = readOrder({ items: [goods, { ...goods, quantity: 5 }] } as OrderDraft);
  const [first, second] = items as [RetailOrderLine, RetailOrderLine];
  const edited = confirmLine(items, { ...second, quantity: 6 });
  expect(edited.map(({ quantity }) => quantity)).toEqual([6, 2]);
  // The confirmed line has moved to the front, yet `first` is still found in second position: a
  // line is not looked up by its current index or its quantity.
  expect(stepLine(edited, first, 3).map(({ quantity }) => quantity)).toEqual([6, 3]);
  // Serialising shows what would be sent: whatever tells the lines apart must vanish, leaving the
  // plain goods.
  expect(JSON.parse(JSON.stringify(edited))).toEqual([{ ...goods, quantity: 6 }, goods]);
  // The change was taken: the lines stand as it left them, and the next one changes the same line again.
  const merge = mergeChanges<OrderDraft>({ items });
  // Called for its effect on `merge`, which from now on compares with `edited` instead of the
  // lines first opened. Without that, the later step from 6 to 7 would be measured from the wrong
  // state.
  merge({ items: edited }, { items });
  const now = readOrder({ items: [{ ...goods, quantity: 6 }, goods] } as OrderDraft);
  const again = { items: stepLine(edited, second, 7) };
  expect(merge(again, now).items?.map(({ quantity }) => quantity)).toEqual([7, 2]);
});

it('reads lists that a reply lacks as empty ones, down to the goods of a combo', () => {
  const combo = { activityId: 1, groupItems: [{ comboItems: [{ comboName: '厨房', actItems: null }] }] };
  // The cast lets in the null lists that the types rule out. Null and absent lists must both come
  // out as empty arrays, at every depth.
  const reply = { id: 5, items: null, acts: [combo, { activityId: 2 }] } as unknown as OrderDraft;
  expect(readOrder(reply)).toEqual({
    id: 5,
    items: [],
    gift: [],
    attachmentList: [],
    acts: [
      { activityId: 1, groupItems: [{ comboItems: [{ comboName: '厨房', actItems: [] }] }] },
      { activityId: 2, groupItems: [] },
    ],
  });
});

it('describes codes that come as numbers or texts, and none that it does not know', () => {
  expect(getOrderStatusDesc('-17').text).toBe('已取消');
  // The same code 16 has a different text in each table, so the two must not be merged.
  expect([getOrderStatusDesc(16).text, getOrderStkStatusDesc(16).text]).toEqual(['已出库', '全部出库']);
  // 'toString' exists on every plain object by inheritance, so a bare lookup would find a function
  // instead of nothing.
  expect([getOrderStatusDesc(null), getOrderStatusDesc('toString'), getOrderStatusDesc(0)]).toEqual([
    {},
    {},
    {},
  ]);
  expect(getWorkOrderCancelReasonDesc('')).toEqual({ text: '--' });
});

// The expected value is how much may be edited: all of it, only what the time screen takes, or,
// when undefined, nothing.
it.each<[string, OrderDraft, ReturnType<typeof editingOf>]>([
  ['open', {}, 'full'],
  ['audited', { auditStatus: 1 }, 'time'],
  ['partly out of the warehouse', { stkOutStat: 17 }, 'time'],
  ['sent', { status: 110 }, 'time'],
  ['with an install booked', { items: [{ ...goods, canCreateWorkOrderQty: 1 }] }, 'time'],
  ['cancelled', { status: -17 }, undefined],
  ['closed by the dealer', { isClosed: 1 }, undefined],
])('edits an order that is %s as it may be', (_, change, expected) => {
  expect(editingOf({ ...placed, ...change })).toBe(expected);
});

// The number is the user's id. A clerk edits only as the order's own clerk, 7, but may book a time
// for a colleague's order too. An admin gains nothing from having that same id.
it.each<[StoreRole, number, OrderDraft, OrderRights]>([
  ['shopower', 1, {}, { editing: 'full', cancel: true, bookTime: true }],
  ['admin', 7, {}, { editing: undefined, cancel: false, bookTime: false }],
  ['clerk', 7, {}, { editing: 'full', cancel: false, bookTime: true }],
  ['clerk', 1, {}, { editing: undefined, cancel: false, bookTime: true }],
  ['shopower', 1, { status: -17 }, { editing: undefined, cancel: false, bookTime: false }],
])('lets %s %d do with an order what the role may: %o', (role, userId, change, rights) => {
  const user = { role, userId, roleKey: keysOfRole(role) };
  expect(storeRights({ ...placed, ...change }, user)).toEqual(rights);
});

// `toEqual` treats an undefined property as absent, so a right left out here must be either of the
// two.
it.each<[string, OrderDraft, OrderRights]>([
  ['open', {}, { editing: 'full', cancel: true, audit: 'approve' }],
  ['audited', { auditStatus: 1 }, { cancel: true, audit: 'withdraw', close: 'close' }],
  ['closed', { auditStatus: 1, isClosed: 1 }, { cancel: true, audit: 'withdraw', close: 'reopen' }],
  ['sent', { auditStatus: 1, status: 11 }, { cancel: false, close: 'close' }],
  ['cancelled', { status: -17 }, { cancel: false }],
])('lets a dealer do what an order that is %s allows', (_, change, rights) => {
  const keys = ['edit', 'audit', 'close', 'cancel'].map((key) => `store-order-${key}`);
  expect(dealerRights({ ...placed, ...change }, keys)).toEqual(rights);
  // Without any keys the state of the order no longer matters: nothing is allowed.
  expect(dealerRights({ ...placed, ...change }, [])).toEqual({ cancel: false });
});

it('lays a change over what somebody else changed meanwhile, and never mixes two addresses', () => {
  const opened: OrderDraft = { remark: '', address: '文三路1号', doorplate: '1幢', paymentType: 1 };
  // The remark goes from '' to undefined, which must not count as a change, or it would wipe out
  // the remark written elsewhere.
  const edited = { ...opened, doorplate: '2幢', remark: undefined };
  const now = { ...opened, remark: '走北门', address: '莫干山路9号', paymentType: 2, paymentFee: 500 };
  // Changing only the doorplate here keeps the street opened here as well. Taking the street from
  // the other side would pair 莫干山路9号 with 2幢, an address that nobody entered.
  expect(mergeChanges(opened)(edited, now)).toEqual({
    remark: '走北门',
    address: '文三路1号',
    doorplate: '2幢',
    paymentType: 2,
    paymentFee: 500,
  });
});

it('takes back a change whose reply was lost', () => {
  const opened = { remark: '走北门', items: [goods] };
  const sent = { remark: '走南门', items: [goods, { ...goods, itemId: 2 }] };
  const merge = mergeChanges<OrderDraft>(opened);
  // The order was saved although the reply never came, so `merge` must remember what was sent.
  // Compared with `opened`, going back to it would look like no change, and the second item and
  // the new remark would stay.
  merge(sent, opened);
  expect(merge(opened, sent)).toEqual(opened);
});

const customer: OrderDraft = {
  purchaserName: '王芳',
  purchaserContract: '13900000001',
  address: '文三路1号',
};
const window = { deliveryStrAt: '2024-05-03', deliveryEndAt: '2024-05-04' };
const parts = { order: { ...customer, deposit: 500 }, items: [goods], combos: [], gifts: [] };

// The last element is the id of an order being edited. It was created on 2024-05-01, so a trade
// date of 05-02 is refused and 05-01 passes. That passing case also has a slot without a day,
// which is no problem on an edit though it is one on a new order.
it.each<[keyof FormProblems | undefined, string, Partial<OrderForm>, number?]>([
  ['delivery', '请选择送货起始时间', { deliveryStrAt: undefined }],
  ['delivery', '请选择送货结束时间', { deliveryEndAt: undefined }],
  ['bookDay', '请选择期望预约日期', { bookSlot: '02' }],
  ['bookSlot', '请选择期望预约时间段', { bookDay: '2024-05-09' }],
  ['tradeDate', '选择的成交时间不能大于创建时间', { tradeDate: '2024-05-02' }, 5],
  [undefined, '', { tradeDate: '2024-05-01', bookSlot: '02' }, 5],
])('says of %s: %s', (part, problem, change, orderId) => {
  const order = { ...parts.order, createdAt: placed.createdAt };
  const form = { ...openForm(), ...window, ...change };
  const found = Object.entries(problemsOf({ ...parts, order }, form, 2000, { orderId }));
  // Parts without a text count as fine. Comparing the whole list also proves that no other part
  // complains.
  expect(found.filter(([, text]) => text)).toEqual(part ? [[part, problem]] : []);
});

// The limit itself is refused: 1500.1 fails, 1500.09 passes. '9999.999' breaks both the limit and
// the two decimals, and the message expected is the one about decimals, as the last error is read.
it.each([
  ['请输入预付款定金', ''],
  ['预付款定金要大于0', '0.00'],
  ['预付金额仅支持两位小数且不小于0', '9999.999'],
  ['预付款须小于1500.1', '1500.1'],
  [undefined, '1500.09'],
])('says %s', (problem, paymentFee) => {
  const form = createForm<{ paymentFee: string }>();
  const props = { name: 'paymentFee', initialValue: paymentFee, rules: paymentRules(new Big('1500.1')) };
  form.fields.place('paymentFee', { props, focus: () => false });
  form.validateFields((errors) => expect(errors?.paymentFee?.errors.at(-1)?.message).toBe(problem));
});

it('lays the form over the record that is sent back', () => {
  const order = {
    ...placed,
    ...customer,
    deposit: 500,
    discount: 20,
    opportunityId: 9,
    submittedReceiverInfoDto: { receiverName: '旧', receiverRegionId: 330106 },
  };
  const form = { ...openForm(order), ...window, paymentFee: '300', bookDay: '2024-05-09', bookSlot: '02' };
  const payload = payloadOf({ ...parts, order }, form, { orderId: '5' }, 501);
  // An existing order keeps its own store 88 although 501 is passed. The receiver's old name is
  // overwritten while the region id, which the customer lacks, survives. Slot '02' on 05-09
  // becomes noon at +08:00.
  expect(payload).toMatchObject({
    id: 5,
    clerkId: 7,
    storeId: 88,
    opportunityId: 9,
    deposit: null,
    paymentFee: '',
    crmBookTime: Date.parse('2024-05-09T12:00+08:00'),
    crmBookTimeScope: '02',
    submittedReceiverInfoDto: {
      receiverName: '王芳',
      receiverAddress: '文三路1号',
      receiverRegionId: 330106,
    },
  });
  // `toMatchObject` ignores extra properties, so the absence of the discount needs its own check.
  expect(payload).not.toHaveProperty('discount');
  // A new order from a lead takes its store and opportunity from the arguments and keeps the
  // deposit of 500, which the edit above sends as null.
  const fromLead = payloadOf(parts, openForm(), { oppoId: 9 }, 501);
  expect(fromLead).toMatchObject({
    deposit: 500,
    opportunityId: 9,
    storeId: 501,
    crmBookTime: null,
    crmBookTimeScope: null,
  });
});
