/*
 * Describes ways of saving a retail order as `Write` values: a new order, an order made from a
 * lead, and changes of existing orders by a store and by a dealer. `start` leads to the right
 * list, `fill` opens and completes a form there, and `correct` alters one text in it afterwards.
 * The result is read back from the backend's state: `held` turns matching orders into JSON texts,
 * in which `filled` or `corrected` can then be looked for. The words typed into the page therefore
 * have to be the same as those that `held`, `filled` and `corrected` name.
 */
import type { Page } from '@playwright/test';
import type { OrderDraft } from 'app/features/order/orderTypes';
import { button, expect } from '../app';
import type { Write } from './write';

const ORDERS = '/api/parvenza/mobile/order';
const DEALER = '/api/parvenza/mobile/backDealer';

/**
 * Takes the last visible match, so where a label occurs more than once the field that comes latest
 * in the document is filled.
 */
const field = (page: Page, name: string | RegExp) =>
  page.getByRole('textbox', { name }).filter({ visible: true }).last();

/** The latest of those that a list shows. */
const first = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

/**
 * Each click is awaited before the next name is looked up, so a name may belong to a dialog that
 * the click before it opened.
 */
async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

/**
 * Both pickers are confirmed with the day they open on, the start before the end.
 */
const chooseDays = (page: Page) => press(page, /^起始时间/, '确定', /^结束时间/, '确定');

/** Orders in which one of the words stands; each as a text. */
const holding = (orders: readonly OrderDraft[], ...words: string[]) =>
  orders.map((order) => JSON.stringify(order)).filter((text) => words.some((word) => text.includes(word)));

const shared = { phone: '13800000001', save: '提交订单' };
const placed = { ...shared, call: { method: 'POST', path: `${ORDERS}/new_order` } } as const;

const [mobile, newMobile] = ['13911112222', '13911113333'];

const newOrder: Write = {
  ...placed,
  kind: 'a new order',
  start: (page) => page.getByText('东城店').click(),
  async fill(page) {
    await press(page, '新增订单', '添加客户');
    await field(page, '客户姓名').fill('欧阳明月');
    await field(page, '客户手机').fill(mobile);
    await field(page, '详细地址').fill('文三路1号');
    await field(page, '楼栋/门牌号').fill('1幢301室');
    // 添加商品 stands twice on purpose: it is pressed to get to the goods and once more after 确认.
    await press(page, /所在地区/, '确定', '保存', '添加商品', /CXW-260-K101/, '确认', '添加商品');
    await chooseDays(page);
  },
  async correct(page) {
    // The customer is opened again by name and only the phone changes, so the order can still be
    // found by that name.
    await press(page, /欧阳明月/);
    await field(page, '客户手机').fill(newMobile);
    await press(page, '保存');
  },
  done: '创建成功',
  // Looks for the name and not the phone: an order with the old number and one with the new number
  // are both listed.
  held: ({ orders }) => holding(orders, '欧阳明月'),
  filled: mobile,
  corrected: newMobile,
};

const remarks = {
  filled: '送货前请先来电话',
  corrected: '送货请走小区北门',
  // This text has to equal `corrected` above, which is looked for in the saved order.
  correct: (page: Page) => field(page, /备注信息/).fill('送货请走小区北门'),
};

const orderOfLead: Write = {
  ...placed,
  ...remarks,
  kind: 'an order made from a lead',
  async start(page) {
    await page.getByText('东城店').click();
    await press(page, '商机管理');
  },
  async fill(page, round) {
    // Round 0 takes the lead of 沈佳怡 and round 3 that of 于海燕; a further round would need a further
    // name here.
    await first(page, `${['沈佳怡', '蒋文静', '韩磊', '于海燕'][round]}的商机`).click();
    await press(page, '商机转订单');
    await chooseDays(page);
    await field(page, /备注信息/).fill(remarks.filled);
  },
  done: '商机转订单成功',
  // Either remark counts, so orders saved before and after a correction both show up.
  held: ({ orders }) => holding(orders, remarks.filled, remarks.corrected),
};

/** Each round changes another order: those that were changed before stay as they are. */
const changed = (
  edit: Pick<Write, 'kind' | 'phone' | 'start' | 'call' | 'done'> & {
    /** Names an order in the list. */
    rows: readonly (string | RegExp)[];
  },
): Write => ({
  ...shared,
  ...remarks,
  ...edit,
  async fill(page, round) {
    // A change leads to the order's page.
    if (round) await press(page, '返回');
    // `rows` is indexed by the round, so it needs one entry for each round that is played.
    await first(page, edit.rows[round] ?? '').click();
    await press(page, '编辑');
    // The click on 编辑 returns before the form is sure to be there, so the remark is awaited first.
    await expect(field(page, /备注信息/)).toBeVisible();
    await field(page, /备注信息/).fill(remarks.filled);
  },
  held: ({ orders }) => holding(orders, remarks.filled, remarks.corrected),
});

const atStore = { method: 'PUT', path: `${ORDERS}/update_order` } as const;

export const orders: Write[] = [
  newOrder,
  orderOfLead,
  changed({
    kind: 'a change of an order',
    phone: '13800000001',
    async start(page) {
      await page.getByText('东城店').click();
      await press(page, '订单管理');
    },
    rows: ['刘洋的订单', '王芳的订单', '吴斌的订单', '胡雪梅的订单'],
    call: atStore,
    done: '保存成功',
  }),
  changed({
    kind: 'a change of an order on its way',
    phone: '13800000001',
    async start(page) {
      await page.getByText('东城店').click();
      await press(page, '订单管理');
      // The tab is chosen only here. Later rounds just go back to the list, so they count on it
      // still showing this tab.
      await page.getByRole('tab', { name: '已发货' }).click();
    },
    rows: ['李伟的订单', '黄涛的订单', '张敏的订单', '罗文的订单'],
    call: atStore,
    done: '修改成功',
  }),
  changed({
    kind: "a dealer's change of a store's order",
    phone: '13800000004',
    async start(page) {
      await page.getByText('杭州晟和厨电有限公司').click();
      await press(page, '零售订单');
    },
    rows: [/20088/, /20089/, /20086/, /20084/],
    call: { method: 'POST', path: `${DEALER}/storeOrder/change` },
    done: '修改成功',
  }),
];
