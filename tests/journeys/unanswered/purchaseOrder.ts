/*
 * Builds the saves of purchase orders for two buyers, a dealer and a smart kitchen: new orders, a
 * draft that is submitted, resubmissions after a rejection, and changes. New orders are typed in
 * from the list. Drafts and rejected orders are first copied within the backend's state by
 * `copyOrder`, so each round has its own, while a change uses one order again and again and resets
 * it. Most results are recognised by a number of pieces, those of a change by its reason.
 */
import type { Page } from '@playwright/test';
import type { State } from 'backend/state';
import { button, openNotice, told } from '../app';
import type { Write } from './write';

const BPS = '/api/misc_trade_center/bps';

const dealer = {
  name: 'a dealer',
  phone: '13800000004',
  account: '杭州晟和厨电有限公司',
  companyId: 301,
  detail: 'PurchaseOrderDetail',
  create: `${BPS}/mobile/dealer/purchase_order/create`,
  resubmit: { button: '变更', path: `${BPS}/mobile/dealer/purchase_order/update`, done: '已提交' },
  change: { method: 'PUT', path: `${BPS}/dealer/purchase_order/change`, done: '已提交变更' },
};
/**
 * Typed after the dealer, so both buyers must offer the same fields and the functions below can
 * take either.
 */
const kitchen: typeof dealer = {
  name: 'the smart kitchen',
  phone: '13800000006',
  account: '杭州途悦整体厨房有限公司',
  companyId: 401,
  detail: 'QXPurchaseOrderDetail',
  create: `${BPS}/qx/dealer/purchase_order/create`,
  resubmit: {
    button: '驳回提交',
    path: `${BPS}/qx/dealer/purchase_order/creatorApprove`,
    done: '已成功提交',
  },
  change: { method: 'POST', path: `${BPS}/qx/dealer/purchase_order/change`, done: '提交变更成功' },
};
type Buyer = typeof dealer;

const openAccount = (page: Page, { account }: Buyer) => page.getByText(account).click();

/**
 * Confirms whatever the picker has selected when it opens.
 */
async function pick(page: Page, row: RegExp) {
  await button(page, row).click();
  await button(page, '确定').click();
}

/** Sets the pieces of the first goods in the editor, which stand first from then on. */
async function setPieces(page: Page, pieces: string) {
  await button(page, /商品编码/)
    .first()
    .click();
  await page.getByRole('textbox', { name: /量$/ }).last().fill(pieces);
  await button(page, '确认').click();
}

/**
 * Waits for the message, so the caller goes on only after the prices have arrived.
 */
async function getPrices(page: Page) {
  await button(page, '获取订单价格').click();
  await told(page, '获取价格成功');
}

const [DRAFT, IN_REVIEW] = [10, 20];

/** The orders that wait for the head office or for their dealer. */
const ordersOf =
  ({ companyId }: Buyer, ...statuses: number[]) =>
  ({ purchase }: State) =>
    purchase.orders
      .filter((order) => order.companyId === companyId && statuses.includes(order.status))
      .map((order) => JSON.stringify(order));

/** Pieces that no other order has. */
const pieces = { filled: '"quantity":37', corrected: '"quantity":38' };
/**
 * One press takes the first goods from 37 to 38 pieces, which is what `corrected` looks for.
 */
const addPiece = (page: Page) => button(page, '增加').first().click();

/**
 * `saving` decides which button is pressed and what is then read; the form is filled in the same
 * way for a draft and for a submission.
 */
const newOrder = (buyer: Buyer, saving: Pick<Write, 'save' | 'done' | 'stands'>): Write => ({
  kind: `a purchase order of ${buyer.name} (${saving.save})`,
  phone: buyer.phone,
  start: (page) => openAccount(page, buyer),
  async fill(page) {
    await button(page, '新增订单').click();
    await page.getByRole('radio', { name: '广宣品' }).click();
    await page.getByRole('checkbox', { name: '广宣物料' }).click();
    await pick(page, /送达方/);
    await pick(page, /一键设置收货日期/);
    await button(page, '添加商品').click();
    // The pieces are set in the goods picker, before the second 添加商品 takes the goods into the
    // order.
    await setPieces(page, '37');
    await button(page, '添加商品').click();
    // Comes last, once goods and pieces are settled.
    await getPrices(page);
  },
  correct: addPiece,
  ...saving,
  call: { method: 'POST', path: buyer.create },
  held: ordersOf(buyer, DRAFT, IN_REVIEW),
  ...pieces,
});

/** Each round has an order of its own, which only its number tells from the others. */
function copyOrder({ purchase }: State, { companyId }: Buyer, status: number, round: number) {
  // Orders that came from a plan are passed over. Copies are added at the end, so the search meets
  // the original first as long as it keeps its status.
  const original = purchase.orders.find(
    (order) => order.companyId === companyId && order.status === status && !order.planId,
  );
  const approval = purchase.approvals.find(({ businessId }) => businessId === original?.id);
  // Round 0 gives id 1 and `CG0`, round 2 gives id 3 and `CG2`. No other order may use these,
  // since the notice opens an order by its serial.
  const [id, orderSerial] = [round + 1, `CG${round}`];
  // A deep clone: edits to the copy's nested goods must not reach the original, which later rounds
  // copy again.
  if (original) purchase.orders.push({ ...structuredClone(original), id, orderSerial });
  // An original with an approval hands on a copy of that too, with every reference turned to the
  // new order, so that a verdict concerns the copy and not the original.
  if (approval)
    purchase.approvals.push({
      ...approval,
      entries: approval.entries.map((entry) => ({ ...entry, processInstanceId: id })),
      processInstId: id,
      businessId: id,
      businessNumber: orderSerial,
    });
  return { id, orderSerial };
}

/**
 * `held` looks only at orders in review, so the copied draft itself does not count until it has
 * been submitted.
 */
const draft: Write = {
  kind: 'a draft of a purchase order',
  phone: dealer.phone,
  start: (page) => openAccount(page, dealer),
  async fill(page, round, practice) {
    const { orderSerial } = copyOrder(practice.getState(), dealer, DRAFT, round);
    await openNotice(page, dealer.detail, { orderSerial });
    await button(page, '编辑').click();
    await setPieces(page, '37');
    await getPrices(page);
  },
  correct: addPiece,
  save: '提交订单',
  done: '成功提交审核',
  stands: '订单已提交审核',
  call: { method: 'POST', path: dealer.create },
  held: ordersOf(dealer, IN_REVIEW),
  ...pieces,
};

const resubmission = (buyer: Buyer): Write => ({
  kind: `a rejected purchase order of ${buyer.name}`,
  phone: buyer.phone,
  start: (page) => openAccount(page, buyer),
  async fill(page, round, practice) {
    const { id, orderSerial } = copyOrder(practice.getState(), buyer, IN_REVIEW, round);
    // The head office rejects the copy before the page opens it, as only then is there something
    // to resubmit. A successful save brings it back into review, where `held` looks for it.
    await practice.office({ kind: 'purchaseOrder', id, verdict: 'reject', reason: '请核对' });
    await openNotice(page, buyer.detail, { orderSerial });
    await button(page, buyer.resubmit.button).click();
    await setPieces(page, '37');
    await getPrices(page);
  },
  correct: addPiece,
  save: '提交订单',
  done: buyer.resubmit.done,
  stands: '订单已提交审核',
  call: { method: 'POST', path: buyer.resubmit.path },
  held: ordersOf(buyer, IN_REVIEW),
  ...pieces,
});

const change = (buyer: Buyer): Write => {
  // Kept across rounds: after a change the order may no longer have status 50, and a new search
  // could then find a different one.
  let order: State['purchase']['orders'][number] | undefined;
  const reason = (page: Page) => page.getByRole('textbox', { name: '变更原因' });
  return {
    kind: `a change of a purchase order of ${buyer.name}`,
    phone: buyer.phone,
    start: (page) => openAccount(page, buyer),
    async fill(page, round, practice) {
      const { orders } = practice.getState().purchase;
      // Round 0 picks the order; later rounds go on with the same object and put it back to how it
      // was before its change.
      if (!round)
        order = orders.find(({ companyId, status }) => companyId === buyer.companyId && status === 50);
      // The change of the round before was given up.
      if (order) Object.assign(order, { status: 50, change: undefined });
      await openNotice(page, buyer.detail, { orderSerial: order?.orderSerial });
      await button(page, '变更').click();
      // Takes one piece off the first goods, so the prices are fetched again before the reason is
      // given.
      await button(page, '减少').first().click();
      await getPrices(page);
      await reason(page).fill('客户减少订货');
    },
    // Only the reason is corrected; the reduced pieces stay as they are.
    correct: (page) => reason(page).fill('客户改了方案'),
    save: '提交订单',
    done: buyer.change.done,
    stands: '变更已提交审核',
    call: buyer.change,
    // Lists the changes of all buyers, told apart by the reason in their text.
    held: ({ purchase }) => purchase.orderChanges.map((one) => JSON.stringify(one)),
    filled: '客户减少订货',
    corrected: '客户改了方案',
  };
};

export const purchaseOrders: Write[] = [
  newOrder(dealer, { save: '保存草稿', done: '保存草稿成功' }),
  newOrder(kitchen, { save: '提交订单', done: '成功提交审核', stands: '订单已提交审核' }),
  draft,
  resubmission(dealer),
  resubmission(kitchen),
  change(dealer),
  change(kitchen),
];
