/*
 * Drives the purchase backend over its HTTP interface, from signing in to reading back plans,
 * orders and logs. Accounts act through signed-in callers, while the head office's verdicts go in
 * through a practice route. The tests share one server, whose state is reset before each of them,
 * so they have to run one after another. Small builders supply valid plans and orders, and a test
 * overrides just the fields it is about.
 */
import type { ApprovalLogEntry } from 'app/features/purchase/approvalService';
import type { MergedSkuLine, PurchaseOrderRecord } from 'app/features/purchase/orders/purchaseOrderTypes';
import type { PlanWithItems } from 'app/features/purchase/plans/planTypes';
import { beforeEach, expect, it } from 'vitest';
import { signIn } from '../caller';
import { people } from '../seed/people';
import { createServer } from '../server';
import { openMonths } from './planRecord';

const TRADE = '/api/misc_trade_center';
const PLANS = `${TRADE}/mobile/dealer/purchase_plan`;
const PLAN_STEPS = `${TRADE}/bps/mobile/dealer/purchase_plan`;
/**
 * The smart kitchen reads and saves plans under this path and submits, approves and changes them
 * under the next one.
 */
const KITCHEN_PLANS = `${TRADE}/bps/dealer/purchase_plan/v2`;
const KITCHEN_STEPS = `${TRADE}/bps/qx/dealer/purchase_plan`;
const ORDERS = `${TRADE}/mobile/dealer/purchase_order`;
const ORDER_STEPS = `${TRADE}/bps/mobile/dealer/purchase_order`;
/**
 * For orders that were already placed, and for corrections after a rejection.
 */
const PLACED = `${TRADE}/bps/dealer/purchase_order`;

/**
 * getState reaches into the running server's data, for seeded orders and for settings that the
 * tests change directly.
 */
const { server, getState } = createServer();
type Caller = Awaited<ReturnType<typeof signIn>>;

// Returning the promise makes vitest wait for the reset before the test starts.
beforeEach(() => server.inject({ method: 'POST', url: '/_practice/reset' }));

/**
 * Speaks for the head office without signing in. The id is that of the plan or order, and `kind`
 * tells a new order's verdict from that on a change.
 */
const decide = async (kind: string, id: number, verdict: string, reason?: string) =>
  (
    await server.inject({ method: 'POST', url: '/_practice/office', payload: { kind, id, verdict, reason } })
  ).json();

/**
 * Both belong to product group 1, so one plan can hold them together.
 */
const [hood, hob] = [11001, 12001];

/**
 * Object keys arrive as strings and are turned back into numbers. Such keys are listed in
 * ascending order, so the hood comes before the hob however they are written. `more` is spread
 * last and can replace any field, even with undefined.
 */
const planOf = (quantities: Record<number, number>, more?: object) => ({
  check: true,
  purchaserId: 301,
  planYearTime: openMonths()[0],
  productTeamIds: [1],
  items: Object.entries(quantities).map(([itemId, quantity]) => ({ itemId: Number(itemId), quantity })),
  ...more,
});

/**
 * The kitchen's plans are read with its own base path.
 */
const readPlan = async (call: Caller, id: number, base = PLANS): Promise<PlanWithItems> =>
  (await call('GET', `${base}/view_plan_with_item_list?id=${id}`)).data;
/**
 * Puts a plan into one short list, its status text first and then the quantities: ['已创建', 10].
 */
const state = ({ dravellPurchasePlanVo: plan, dravellPurchasePlanItemVoList: items }: PlanWithItems) => [
  plan.statusDesc,
  ...items.map(({ quantity }) => quantity),
];
/**
 * The caller's first open step for a serial, or undefined when nothing waits for them.
 */
const workItem = async (call: Caller, serial: string) =>
  (await call('GET', `/api/bps/queryWorkItem/pagingQueryAllUndoList?businessNumber=${serial}`)).data[0];

async function approvalLog(call: Caller, serial: string): Promise<ApprovalLogEntry[]> {
  // Takes the first process listed for the serial. After a change that has to be the change's own,
  // which the kitchen's order test relies on.
  const { result } = await call('GET', `/api/bps/wfProcessExt/findByBusiNumList?businessNumber=${serial}`);
  // The large page brings the whole log at once, so that `at(-1)` is truly the latest entry.
  const query = `processInstanceId=${result[0].processInstId}&pageNo=1&pageSize=200`;
  return (await call('GET', `/api/bps/approve/paging?${query}`)).data;
}

it('takes a dealer’s plan from draft to approval, and a change of it there and back', async () => {
  const dealer = await signIn(server, people.dealer);
  // With `check` false the plan stays a draft; the save that follows carries `check: true` and
  // hands it in.
  const { result: id } = await dealer(
    'POST',
    `${PLAN_STEPS}/create`,
    planOf({ [hood]: 5 }, { check: false }),
  );
  const { serial } = (await readPlan(dealer, id)).dravellPurchasePlanVo;
  await dealer('POST', `${PLAN_STEPS}/saveEditCreate`, planOf({ [hood]: 6 }, { id }));
  expect(state(await readPlan(dealer, id))).toEqual(['审核中', 6]);

  await decide('plan', id, 'reject', '数量偏低');
  // After the rejection the creator has a step open, and the correction has to name it.
  const step = (await dealer('GET', `${PLAN_STEPS}/getCreateWorkItemIdData?businessNumber=${serial}`)).data;
  const again = { id, workItemId: step.workItemID, processInstId: step.processInstID };
  await dealer('POST', `${PLAN_STEPS}/planStartProcessNext`, planOf({ [hood]: 10 }, again));
  await decide('plan', id, 'approve');
  expect(state(await readPlan(dealer, id))).toEqual(['已创建', 10]);
  const log = await approvalLog(dealer, serial);
  // Both rounds are in one log: handed in, rejected with the reason, passed on by the creator,
  // approved. Status 0 marks the rejection.
  expect(log.map(({ createdName, approveStatus, comment }) => [createdName, approveStatus, comment])).toEqual(
    [
      ['赵建平', 1, '提交审批'],
      ['沈立群', 0, '数量偏低'],
      ['赵建平', 1, '同意'],
      ['沈立群', 1, '同意'],
    ],
  );

  const last = log.at(-1);
  // These ids belong to the approval that has ended. The change gets an approval of its own.
  const change = { id, processInstanceId: last?.processInstanceId, workItemId: last?.workItemId };
  await dealer('POST', `${PLAN_STEPS}/planBgTime`, planOf({ [hood]: 4, [hob]: 3 }, change));
  await decide('plan', id, 'reject');
  // Reading the plan shows the rejected change, 4 hoods and 3 hobs, and not the 10 that still
  // hold.
  expect(state(await readPlan(dealer, id))).toEqual(['变更已驳回', 4, 3]);
  // Until it is approved, orders are made under the plan as it was.
  expect((await dealer('GET', `${PLANS}/view_item?id=${id}`)).data).toMatchObject([{ quantity: 10 }]);
  const open = (
    await dealer('GET', `${PLAN_STEPS}/getProcessInstIdObtainWorkItemIdData?businessNumber=${serial}`)
  ).data;
  const corrected = { id, workItemId: open.workItemID, processInstId: open.processInstID };
  // The same route now corrects the open change instead of starting another. The sent lines
  // replace the earlier ones, so the hob is gone.
  await dealer('POST', `${PLAN_STEPS}/planBgTime`, planOf({ [hood]: 8 }, corrected));
  await decide('plan', id, 'approve');
  expect(state(await readPlan(dealer, id))).toEqual(['已创建', 8]);

  const month = `purchaserId=301&planYearTime=${openMonths()[0]}`;
  const [entry] = (await dealer('GET', `${TRADE}/mobile/dealer/change_log/view_page_by_yeartime?${month}`))
    .data;
  // The check date is filled in once the change is approved; until then it is null.
  expect(entry).toMatchObject({ createdBy: '赵建平', number: serial, checkDate: expect.any(Number) });
  const record = await dealer('GET', `${TRADE}/mobile/dealer/change_log/view_details?id=${entry.id}`);
  // The log goes straight from 10 to 8. The rejected round with 4 and 3 was overwritten, and an
  // extra line would fail the match.
  expect(record.data).toMatchObject({ fromItemVos: [{ quantity: 10 }], toItemVos: [{ quantity: 8 }] });
});

it('takes the smart kitchen’s plans through its own calls, and gives up a rejected change', async () => {
  const kitchen = await signIn(server, people.kitchen);
  // Goods, account and product group have to fit together: 31001 is in group 3, which account 401
  // has under contract.
  const own = (quantity: number, more?: object) =>
    planOf({ 31001: quantity }, { purchaserId: 401, productTeamIds: [3], ...more });
  // Although `check` is true, this doesn't reach the office yet. That takes the submit call below.
  const { result: id } = await kitchen('POST', `${KITCHEN_PLANS}/create`, own(2));
  // Submitted twice on purpose: the second call finds the plan in review and must neither fail nor
  // upset it.
  for (const _ of ['first', 'again']) await kitchen('POST', `${KITCHEN_STEPS}/submit?id=${id}`);
  await decide('plan', id, 'reject');
  const { serial } = (await readPlan(kitchen, id, KITCHEN_PLANS)).dravellPurchasePlanVo;
  const { workItemID, processInstID } = await workItem(kitchen, serial);
  // Without `check` the correction is just saved. The approve call below sends it back to the
  // office.
  await kitchen('POST', `${KITCHEN_PLANS}/saveEditCreate`, own(3, { id, check: undefined, planId: id }));
  // The id of the step is sent in both spellings.
  const approval = { id, processInstId: processInstID, workItemID, workItemId: workItemID };
  expect(await kitchen('POST', `${KITCHEN_STEPS}/firstActivity/approve`, approval)).toMatchObject({
    success: true,
  });
  await decide('plan', id, 'approve');

  // Month and product groups are the same as the plan's, so this counts as a change of quantity
  // and not as a move.
  await kitchen(
    'POST',
    `${KITCHEN_STEPS}/change/submit`,
    own(9, { id, check: undefined, changeLog: '展厅扩建' }),
  );
  await decide('plan', id, 'reject');
  expect(state(await readPlan(kitchen, id, KITCHEN_PLANS))).toEqual(['变更已驳回', 9]);
  const {
    workItemID: workItemId,
    processInstID: processInstId,
    businessId,
  } = await workItem(kitchen, serial);
  // Giving up the change needs the creator's open step, so it is read first.
  await kitchen('POST', `${KITCHEN_PLANS}/cancel/change`, {
    businessId,
    workItemId,
    processInstId,
    initiateNode: true,
  });
  // The quantity is back at 3, not 9. The status is the one an approved kitchen plan has, where a
  // dealer's would read 已创建.
  expect(state(await readPlan(kitchen, id, KITCHEN_PLANS))).toEqual(['已审核', 3]);
  // The approval of the change has ended too, so nothing is left waiting for the creator.
  expect(await workItem(kitchen, serial)).toBeUndefined();
});

it('refuses plans that no contract, price, month or order allows', async () => {
  const dealer = await signIn(server, people.dealer);
  // Gives undefined when the plan is accepted, which the last check below counts on.
  const refusal = async (sent: object) => (await dealer('POST', `${PLAN_STEPS}/create`, sent)).error;
  // Each case spoils one thing in an otherwise valid plan, so the text shows which check refused
  // it. Group 1 is under contract in the fourth case, and adding 3 is enough to refuse.
  const cases: [string, object][] = [
    ['商品不存在或已下架', planOf({ 11008: 1 })],
    ['柯洛智能巡航吸油烟机 香槟金没有维护价格，请联系订单员维护', planOf({ 11024: 1 })],
    ['柯洛顶吸式吸油烟机 雅黑的数量有误', planOf({ [hood]: -1 })],
    ['所选产品组不在合同范围内', planOf({ [hood]: 1 }, { productTeamIds: [1, 3] })],
    ['柯洛顶吸式吸油烟机 雅黑不属于所选产品组', planOf({ [hood]: 1 }, { productTeamIds: [2] })],
    ['只能制定本月和下月的计划', planOf({ [hood]: 1 }, { planYearTime: '2019-05' })],
  ];
  for (const [text, sent] of cases) expect(await refusal(sent)).toBe(text);

  // Set directly in the state, as the deadline is a setting of the backend.
  getState().purchase.config.purchasePlanDay = { endDay: 25, endDayHour: 18 };
  const clock = (now: string) => server.inject({ method: 'POST', url: '/_practice/clock', payload: { now } });
  // June is named outright, so the test doesn't depend on the day it runs. The clock is then moved
  // into that month, since the deadline applies to the current one.
  const year = new Date().getFullYear();
  const sent = planOf({ [hood]: 1 }, { planYearTime: `${year}-06` });
  // The limit itself is already too late: 18:00 sharp is refused, and 17:59 passes.
  await clock(`${year}-06-25T18:00:00`);
  expect(await refusal(sent)).toBe('请在每月的25日18时以前下计划');
  await clock(`${year}-06-25T17:59:00`);
  expect(await refusal(sent)).toBeUndefined();
});

/** Approves a plan of 10 hoods, under which the tests order. */
async function approvedPlan(call: Caller) {
  // planOf sends `check: true`, so the plan is in review at once and a single verdict is enough.
  const { result: id } = await call('POST', `${PLAN_STEPS}/create`, planOf({ [hood]: 10 }));
  await decide('plan', id, 'approve');
  return id as number;
}
/**
 * Reads the first line alone, which will do because approvedPlan makes plans with one line.
 */
const openUnder = async (call: Caller, planId: number) =>
  (await call('GET', `${PLANS}/view_item?id=${planId}`)).data[0].surplusPurchaseQuantity;

async function priceOf(call: Caller, itemCode: string) {
  // 77 isn't the hood's id. The price is found by the item code, and the id is merely handed back.
  const line = { free: false, itemCode, itemId: 77, quantity: 2 };
  const query = {
    companyCode: '10023871',
    companyId: 301,
    orderType: 10,
    subType: '',
    receiverCode: 'SH30103',
  };
  const { data } = await call('POST', `${ORDERS}/price`, { ...query, itemPriceQueryList: [line] });
  return data.itemPriceList[0];
}

/**
 * A valid order by default, handed in at once. The price is passed in so that tests can send a
 * wrong one.
 */
const orderOf = (planId: number, price: unknown, quantity: number, more?: object) => ({
  check: true,
  newPurchaseItems: [
    { deliveryDate: '2030-01-07', free: false, itemCode: `KL${hood}`, itemId: hood, price, quantity },
  ],
  onlyPlanOut: false,
  planType: '',
  prodTeamId: [1],
  purchaserCode: '10023871',
  purchaserId: 301,
  receiverCode: 'SH30103',
  receiverInfo: '晟和厨电余杭服务部',
  subType: '',
  type: 10,
  planId,
  ...more,
});
const readOrder = async (call: Caller, serial: string): Promise<PurchaseOrderRecord> =>
  (await call('GET', `${ORDER_STEPS}/view_merge_detail?callResultType=list&orderSerial=${serial}`)).data;
/**
 * The cast hides that an order without lines gives undefined here.
 */
const firstLine = ({ purchaseOrderMergeSkuVoList = [] }: PurchaseOrderRecord) =>
  purchaseOrderMergeSkuVoList[0] as MergedSkuLine;

it('orders within what a plan leaves open, at the backend’s prices alone', async () => {
  const dealer = await signIn(server, people.dealer);
  const planId = await approvedPlan(dealer);
  const { price, fee, itemId } = await priceOf(dealer, `KL${hood}`);
  // Two pieces were asked for, so the fee is twice the price.
  expect([itemId, fee]).toEqual([77, price * 2]);
  const create = (...sent: Parameters<typeof orderOf>) =>
    dealer('POST', `${ORDER_STEPS}/create`, orderOf(...sent));
  // A missing price, zero and one yuan too little are all refused, so a client can't set its own
  // price.
  for (const wrong of [undefined, 0, price - 1])
    expect((await create(planId, wrong, 1)).error).toContain('请重新获取订单价格');
  // One more than the plan's 10, and without onlyPlanOut the surplus has nowhere to go.
  expect((await create(planId, price, 11)).error).toBe('柯洛顶吸式吸油烟机 雅黑的计划内剩余采购量为10');

  const { data: draft } = await create(planId, price, 4, { check: false });
  // A draft takes nothing from the plan. Handing it in below takes 4, which leaves 6.
  expect(await openUnder(dealer, planId)).toBe(10);
  await create(planId, price, 4, { id: draft.id, orderSerial: draft.orderSerial });
  // The draft is an order by now, so sending it again is refused and doesn't take another 4.
  expect((await create(planId, price, 4, { id: draft.id })).error).toBe('订单已提交，请刷新后查看');
  expect(await openUnder(dealer, planId)).toBe(6);
  // With onlyPlanOut the order is split at what the plan has left: of 9 pieces, 6 are within it
  // and 3 outside.
  const { data: mixed } = await create(planId, price, 9, { onlyPlanOut: true });
  expect(firstLine(await readOrder(dealer, mixed.orderSerial))).toMatchObject({
    quantity: 9,
    planIn: { quantity: 6 },
    planOut: { quantity: 3 },
  });
  expect(await openUnder(dealer, planId)).toBe(0);

  await decide('purchaseOrder', mixed.id, 'reject');
  // A rejected order gives its 6 pieces back even before it is cancelled.
  expect(await openUnder(dealer, planId)).toBe(6);
  await dealer('POST', `${ORDER_STEPS}/cancelOrder?id=${mixed.id}`);
  expect((await readOrder(dealer, mixed.orderSerial)).statusName).toBe('已取消');
  // The 4 pieces of the first order still count, so the plan can't go down to 3. The cancelled
  // order no longer does.
  const less = planOf({ [hood]: 3 }, { id: planId });
  expect((await dealer('POST', `${PLAN_STEPS}/planBgTime`, less)).error).toContain('已下单4');

  // 6 pieces are still open and the price is right, so the refusal below can come from these rules
  // alone.
  Object.assign(getState().purchase.config, { planInRule: {}, planOutRule: { startDay: 0, endDay: 0 } });
  expect((await create(planId, price, 1)).error).toBe('该计划现在不能下单');
});

it('sends a rejected order back part by part, and changes a placed one', async () => {
  const dealer = await signIn(server, people.dealer);
  const planId = await approvedPlan(dealer);
  const { price } = await priceOf(dealer, `KL${hood}`);
  // 12 against a plan of 10 gives two parts, 10 within the plan and 2 outside it, each with an
  // approval of its own.
  const sent = orderOf(planId, price, 12, { onlyPlanOut: true });
  const { id, orderSerial } = (await dealer('POST', `${ORDER_STEPS}/create`, sent)).data;
  await decide('purchaseOrder', id, 'reject', '请减少数量');
  const { result: approvals } = await dealer(
    'GET',
    `/api/bps/wfProcessExt/findByBusiNumList?businessNumber=${orderSerial}`,
  );
  // Each part is corrected by its own route and with its own quantity.
  for (const [path, name, quantity] of [
    ['inner', '计划内', 7],
    ['outside', '计划外', 1],
  ] as const) {
    // Checked before both rounds: with one part sent back, the order still counts as rejected
    // until the other follows.
    expect((await readOrder(dealer, orderSerial)).statusName).toBe('已驳回');
    // The remarks are what tells the two approvals apart.
    const { processInstId } = approvals.find(({ remarks }: { remarks: string }) => remarks.includes(name));
    const [first] = (await dealer('GET', `/api/bps/approve/paging?processInstanceId=${processInstId}`)).data;
    const step = { id, processInstId, workItemId: first.workItemId };
    await dealer('POST', `${TRADE}/bps/${path}/createFrom`, orderOf(planId, price, quantity, step));
  }
  // One verdict settles both parts. The order then has 7 + 1 = 8 pieces, which is the fee checked
  // below.
  await decide('purchaseOrder', id, 'approve');
  const placed = await readOrder(dealer, orderSerial);
  expect(placed).toMatchObject({
    statusName: '待发货',
    synStatus: '01',
    fee: Number((price * 8).toFixed(2)),
  });

  // A placed order merges both parts into one line for display, while a change has to name each
  // part by its own id.
  const { planIn, planOut, itemId, itemCode } = firstLine(placed);
  // Varies the part within the plan and leaves the one outside at 1.
  const change = (quantity: number, more?: object) => ({
    id,
    orderSerial,
    purchaserId: 301,
    changeLog: '客户减少订货',
    newPurchaseItems: [
      { id: planIn?.id, itemId, itemCode, price, free: false, quantity },
      { id: planOut?.id, itemId, itemCode, price, free: false, quantity: 1 },
    ],
    ...more,
  });
  // A change can lower a quantity but not raise it: 8 is above the 7 that were ordered.
  expect((await dealer('PUT', `${PLACED}/change`, change(8))).error).toBe('允许变更的数量范围是0 ~ 7');
  expect(await dealer('PUT', `${PLACED}/change`, change(2))).toMatchObject({ success: true });
  await decide('purchaseChange', id, 'reject', '至少保留5台');
  // Like a rejected plan, a rejected change is corrected through the creator's open step.
  const { workItemID: workItemId, processInstID: processInstId } = await workItem(dealer, orderSerial);
  await dealer('POST', `${PLACED}/changeUpdate`, change(5, { processInstId, workItemId }));
  await decide('purchaseChange', id, 'approve');
  // 5 within the plan and 1 outside it make 6.
  expect(firstLine(await readOrder(dealer, orderSerial))).toMatchObject({
    planIn: { quantity: 5 },
    quantity: 6,
  });
  // The plan gets back the 2 pieces taken off the order: 10 - 5 = 5 are open again.
  expect(await openUnder(dealer, planId)).toBe(5);

  const { result: changes } = await dealer(
    'GET',
    `${ORDER_STEPS}/change_log/list?orderSerial=${orderSerial}`,
  );
  // The rejected round and its correction are one entry, which goes from 7 straight to 5 and never
  // shows the 2.
  expect(changes).toHaveLength(1);
  const { result: record } = await dealer('GET', `${ORDER_STEPS}/change_log/detail/${changes[0].id}`);
  expect(firstLine(record)).toMatchObject({ planIn: { oldQuantity: 7, quantity: 5 } });
  expect([record.oldFee, record.fee]).toEqual([placed.fee, Number((price * 6).toFixed(2))]);
});

it('takes the smart kitchen’s orders through its own calls, and gives up a rejected change', async () => {
  const kitchen = await signIn(server, people.kitchen);
  const OWN = `${TRADE}/bps/qx/dealer/purchase_order`;
  // Starts from a seeded order of the kitchen's account. Without one in this status the test can't
  // run.
  const seeded = getState().purchase.orders.find(
    ({ companyId, status }) => companyId === 401 && status === 10,
  );
  const draft = await readOrder(kitchen, seeded?.orderSerial ?? '');
  const { itemId, itemCode, price } = firstLine(draft);
  const line = {
    itemId,
    itemCode,
    price,
    free: false,
    deliveryDate: '2030-01-07T16:00:00.000Z',
    useWay: '03',
  };
  const customer = { shipmentType: 2, receiverName: '郑晓岚', receiverMobile: '13757104466' };
  // The whole record is sent back with a few fields replaced, so it keeps its id and serial.
  const sent = { ...draft, ...customer, subType: '', onlyPlanOut: true, check: true };
  const newPurchaseItems = [{ ...line, quantity: 3 }];
  // Takes the receiver's name out and keeps the rest, to show that delivery needs one.
  const { receiverName: _, ...nobody } = { ...sent, newPurchaseItems };
  expect((await kitchen('POST', `${OWN}/create`, nobody)).error).toBe('请填写送货信息');
  const { result: id } = await kitchen('POST', `${OWN}/create`, { ...sent, newPurchaseItems });
  // The order is handed in under the id it had, and no second one is made.
  expect(id).toBe(draft.id);

  /** The creator's answer to the step that waits for them. */
  const approval = async () => {
    // Read afresh on every call, because a later step has other ids and another name.
    const { workItemID, processInstID, businessId, workItemName } = await workItem(
      kitchen,
      draft.orderSerial,
    );
    return {
      workItemId: workItemID,
      processInstId: processInstID,
      businessId,
      workItemName,
      comment: '同意',
    };
  };
  await decide('purchaseOrder', id, 'reject');
  // The line comes without an id this time, and the receiver changes along with the quantity.
  const corrected = {
    ...sent,
    newPurchaseItems: [{ ...line, id: null, quantity: 4 }],
    receiverName: '郑小兰',
  };
  // Saves the correction; the step stays open until creatorApprove passes it on.
  await kitchen('POST', `${PLACED}/v2/updateAfterReject`, corrected);
  const pass = await approval();
  expect(pass.workItemName).toBe('创建订单');
  expect(await kitchen('POST', `${OWN}/creatorApprove`, pass)).toMatchObject({ success: true });
  // The step was used up by the first call, so answering it twice fails.
  expect((await kitchen('POST', `${OWN}/creatorApprove`, pass)).success).toBe(false);
  await decide('purchaseOrder', id, 'approve');
  const placed = await readOrder(kitchen, draft.orderSerial);
  expect(placed).toMatchObject({ statusName: '待发货', receiverName: '郑小兰', shipmentType: 2 });

  const { planIn, planOut } = firstLine(placed);
  // Depending on the plan, the pieces may be within it or outside, so the test takes whichever
  // part there is.
  const part = planIn ?? planOut;
  const change = {
    ...placed,
    changeLog: '少一件',
    newPurchaseItems: [{ ...line, id: part?.id, quantity: 1 }],
  };
  expect((await kitchen('POST', `${OWN}/change`, change)).result).toBeTruthy();
  await decide('purchaseChange', id, 'reject');
  // The same change goes in again through the route for rejected ones, and the creator's step now
  // bears the name of a change.
  expect((await kitchen('POST', `${PLACED}/v2/change/updateAfterReject`, change)).result).toBeTruthy();
  expect((await approval()).workItemName).toBe('发起变更申请');
  // Unencoded, the & and = would break up the query, and part of the reason would be lost.
  const reason = encodeURIComponent('不变了 & 谢谢=');
  await kitchen('POST', `${ORDER_STEPS}/cancelChange?orderSerial=${draft.orderSerial}&cancelLog=${reason}`);
  // Compares the whole record, so giving up the change must leave no trace on the order, its
  // quantity and receiver included.
  expect(await readOrder(kitchen, draft.orderSerial)).toEqual(placed);
  expect((await approvalLog(kitchen, draft.orderSerial)).at(-1)?.comment).toBe('取消变更：不变了 & 谢谢=');
});

it('keeps an account’s purchases to those who act for it, and a creator’s step to its creator', async () => {
  // `both` can read account 301's orders but didn't create the rejected one, and `owner` has no
  // right to orders at all.
  const [dealer, both, owner] = await Promise.all(
    [people.dealer, people.both, people.owner].map((person) => signIn(server, person)),
  );
  // Narrows the types, since an array element might be undefined to the compiler.
  if (!dealer || !both || !owner) throw new Error('not signed in');
  const rejected = getState().purchase.orders.find(
    ({ companyId, status }) => companyId === 301 && status === 30,
  );
  const { orderSerial = '', id = 0 } = rejected ?? {};
  expect((await both('GET', `${ORDERS}/view?pageNo=1&pageSize=50`)).total).toBeGreaterThan(24);
  expect((await owner('GET', `${ORDERS}/view`)).message).toBe('您没有该操作的权限');
  const { workItemID: workItemId, processInstID: processInstId } = await workItem(dealer, orderSerial);
  // The step is the dealer's own and valid, so the refusal below is down to who sends it.
  const taken = { ...(await readOrder(both, orderSerial)), processInstId, workItemId, newPurchaseItems: [] };
  expect((await both('POST', `${ORDER_STEPS}/update`, taken)).error).toBe('只有提交人可以重新提交');

  // Switches the dealer to another account. From here on the orders of 301 don't exist for them,
  // neither to read nor to cancel.
  await dealer('PUT', '/api/velmor/mobile/usercenter/current_company/302');
  expect(await readOrder(dealer, orderSerial)).toBeUndefined();
  expect((await dealer('POST', `${ORDER_STEPS}/cancelOrder?id=${id}`)).error).toBe('订单不存在');
  // The order still names account 301. It is refused for that, before its made-up plan and price
  // matter.
  const foreign = await dealer('POST', `${ORDER_STEPS}/create`, orderOf(1, 1, 1));
  expect(foreign.message).toBe('请先进入该经销商户头');
});
