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

async function getPrices(page: Page) {
  await button(page, '获取订单价格').click();
  await told(page, '获取价格成功');
}

/** The orders that wait for the head office or for their dealer. */
const ordersOf =
  ({ companyId }: Buyer, ...statuses: number[]) =>
  ({ purchase }: State) =>
    purchase.orders
      .filter((order) => order.companyId === companyId && statuses.includes(order.status))
      .map((order) => JSON.stringify(order));

/** Pieces that no other order has. */
const pieces = { filled: '"quantity":37', corrected: '"quantity":38' };
const addPiece = (page: Page) => button(page, '增加').first().click();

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
    await setPieces(page, '37');
    await button(page, '添加商品').click();
    await getPrices(page);
  },
  correct: addPiece,
  ...saving,
  call: { method: 'POST', path: buyer.create },
  held: ordersOf(buyer, 10, 20),
  ...pieces,
});

/** The same draft again and again: only its number tells one from another. */
const draft: Write = {
  kind: 'a draft of a purchase order',
  phone: dealer.phone,
  start: (page) => openAccount(page, dealer),
  async fill(page, round, practice) {
    const { orders } = practice.getState().purchase;
    const seeded = orders.findLast(
      ({ companyId, status }) => companyId === dealer.companyId && status === 10,
    );
    const orderSerial = `CG${round}`;
    if (seeded) orders.push({ ...seeded, status: 10, orderSerial, id: round + 1, createdAt: Date.now() });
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
  held: ordersOf(dealer, 20),
  ...pieces,
};

const [PROMOTION, IN_REVIEW] = [20, 20];

const resubmission = (buyer: Buyer): Write => ({
  kind: `a rejected purchase order of ${buyer.name}`,
  phone: buyer.phone,
  start: (page) => openAccount(page, buyer),
  async fill(page, _round, practice) {
    const { orders } = practice.getState().purchase;
    const order = orders.find(
      ({ companyId, type, status }) =>
        companyId === buyer.companyId && type === PROMOTION && status === IN_REVIEW,
    );
    if (!order) throw new Error('no order to reject');
    const { id, orderSerial, lines } = order;
    // Each round begins as the first.
    for (const line of lines) line.quantity = 1;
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
  held: ordersOf(buyer, 20),
  ...pieces,
});

const change = (buyer: Buyer): Write => {
  let order: State['purchase']['orders'][number] | undefined;
  const reason = (page: Page) => page.getByRole('textbox', { name: '变更原因' });
  return {
    kind: `a change of a purchase order of ${buyer.name}`,
    phone: buyer.phone,
    start: (page) => openAccount(page, buyer),
    async fill(page, round, practice) {
      const { orders } = practice.getState().purchase;
      if (!round)
        order = orders.find(({ companyId, status }) => companyId === buyer.companyId && status === 50);
      // The change of the round before was given up.
      if (order) Object.assign(order, { status: 50, change: undefined });
      await openNotice(page, buyer.detail, { orderSerial: order?.orderSerial });
      await button(page, '变更').click();
      await button(page, '减少').first().click();
      await getPrices(page);
      await reason(page).fill('客户减少订货');
    },
    correct: (page) => reason(page).fill('客户改了方案'),
    save: '提交订单',
    done: buyer.change.done,
    stands: '变更已提交审核',
    call: buyer.change,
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
