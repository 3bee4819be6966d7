/*
 * Builds saves that consist of one step with an existing order: cancelling, wishing for a day of
 * install, asking for an install, auditing and closing. `step` joins a `Step`, which says what is
 * pressed and confirmed and how the state shows it, with a `Desk`, which says who signs in, where
 * the list is and which orders it is about. The resulting `held` gives a count for each order that
 * took the step. Where the state keeps a number, a step taken twice can thus be told from one
 * taken once.
 */
import type { Page } from '@playwright/test';
import type { SalesOrder } from 'app/features/order/orderTypes';
import type { State } from 'backend/state';
import { button, expect, text } from '../app';
import type { Write } from './write';

const ORDERS = '/api/parvenza/mobile/order';
const DEALER = '/api/parvenza/mobile/backDealer';

/** Who takes steps with which orders. */
interface Desk extends Pick<Write, 'phone' | 'start'> {
  /**
   * Matches the buttons of the list that open an order. It must match nothing else, as a round
   * picks its row by position among the matches.
   */
  rows: RegExp;
  orders: (state: State) => readonly SalesOrder[];
}

/**
 * What is picked from `Write` is passed on unchanged; `step` uses up the other fields.
 */
interface Step extends Pick<Write, 'kind' | 'call' | 'done' | 'isOnce'> {
  /** The list's tab that holds such orders. */
  tab: '待发货' | '已发货';
  /** Opens the dialog of that title, and is confirmed there. */
  open: (page: Page) => Promise<void>;
  title: string | RegExp;
  yes: string;
  /** The dialog stays until the step is done; a question leaves with its answer. */
  stays?: boolean;
  /** How often an order has taken the step. */
  took: (order: SalesOrder) => unknown;
}

/** Each round takes the step with another order. */
const step = (
  { tab, open, title, yes, stays, took, ...rest }: Step,
  { phone, start, rows, orders }: Desk,
): Write => {
  // Looked up anew at each use, so it serves both to wait until the dialog is gone and to press a
  // button in the next one.
  const dialog = (page: Page) => page.getByRole('dialog', { name: title });
  return {
    ...rest,
    phone,
    async start(page) {
      await start(page);
      await page.getByRole('tab', { name: tab }).click();
    },
    async fill(page, round) {
      if (round) await button(page, '返回').click();
      // Positions count from 0, so round 2 opens the third row. Which order that is depends on
      // what the list shows by then.
      await page.getByRole('button', { name: rows }).nth(round).click();
      // `open` finds its buttons by name on whatever is shown, so the order's own page has to be
      // there first.
      await expect(text(page, '创单时间:')).toBeVisible();
      await open(page);
    },
    reopen: stays
      ? undefined
      : async (page) => {
          // The answered question must have left before the step is opened again, or the press
          // could meet the old dialog. A dialog that stays needs no `reopen`.
          await expect(dialog(page)).toHaveCount(0);
          await open(page);
        },
    // Searched inside the dialog only: for a cancelled order, 取消订单 is also the name of the button
    // on the page that began the step.
    save: (page) => button(dialog(page), yes),
    // `true` becomes 1, so a cancelled order gives its serial and ` 1 times`. A counter of 2 gives
    // ` 2 times`, which `filled` does not match, and orders with 0, `false` or `undefined` are
    // left out. The space at the start of `filled` keeps 11 from passing for 1.
    held: (state) =>
      orders(state)
        .filter(took)
        .map((order) => `${order.orderSerial} ${Number(took(order))} times`),
    filled: ' 1 times',
  };
};

const store: Desk = {
  phone: '13800000001',
  async start(page) {
    await page.getByText('东城店').click();
    await button(page, '订单管理').click();
  },
  rows: /的订单$/,
  orders: ({ orders }) => orders,
};

const dealer = (tile: string, rows: RegExp, orders: Desk['orders']): Desk => ({
  phone: '13800000004',
  async start(page) {
    await page.getByText('杭州晟和厨电有限公司').click();
    await button(page, tile).click();
  },
  rows,
  orders,
});
/**
 * Reads the same `orders` as the store's desk, though from the dealer's list, whose rows have
 * other names.
 */
const retail = dealer('零售订单', /^订单号/, ({ orders }) => orders);
const wholesale = dealer('批发订单', /^发货经销商/, ({ wholesaleOrders }) => wholesaleOrders);

const press = (name: string) => (page: Page) =>
  page.getByRole('button', { name, exact: true }).first().click();

/**
 * Shared by retail and wholesale, which add their own `kind` and `call`. `satisfies` checks the
 * fields without widening the tab to a plain string.
 */
const cancelling = {
  tab: '待发货',
  async open(page) {
    await button(page, '取消订单').click();
    // The box is ticked and confirmed before the question named in `title` is answered.
    await page.getByRole('checkbox', { name: '我已阅读' }).click();
    await button(page, '确定').click();
  },
  title: '确定取消该订单吗？',
  yes: '取消订单',
  done: '订单已取消',
  // A status is either reached or not, so this can never count beyond one.
  took: ({ status }) => status === -17,
} satisfies Partial<Step>;

export const orderSteps: Write[] = [
  step({ ...cancelling, kind: 'a cancelled order', call: { method: 'DELETE', path: `${ORDERS}/*` } }, store),
  step(
    {
      ...cancelling,
      kind: 'a cancelled wholesale order',
      call: { method: 'POST', path: `${DEALER}/dealerOrder/cancel` },
    },
    wholesale,
  ),
  step(
    {
      kind: 'a wished day of install',
      tab: '待发货',
      async open(page) {
        await button(page, '期望安装时间').click();
        await button(page, /^期望安装日期/).click();
        // The dialog has a 确定 of its own, which is pressed later as `yes`; the last one is taken
        // for the date picker.
        await button(page, '确定').last().click();
        await page.getByRole('radio', { name: '12点前' }).click();
      },
      title: /^选择期望安装时间/,
      yes: '确定',
      stays: true,
      call: { method: 'POST', path: `${ORDERS}/update_crmBookTime` },
      done: '成功提交期望安装时间',
      isOnce: true,
      // A counter rather than a flag, so a second submission that raises it becomes visible.
      took: ({ updateCrmBookTimeCnt }) => updateCrmBookTimeCnt,
    },
    store,
  ),
  step(
    {
      kind: 'a request for an install',
      tab: '待发货',
      async open(page) {
        await press('商品报装')(page);
        await page.getByRole('textbox', { name: '报装数量' }).fill('1');
      },
      title: '商品报装',
      yes: '确定',
      stays: true,
      call: { method: 'POST', path: `${DEALER}/workOrder/create` },
      done: '您已成功创建服务工单',
      isOnce: true,
      // Uses the quantity of the first item that has one. As `open` asks for 1 piece, a quantity
      // of 1 reads as one time.
      took: ({ items }) => items.find(({ createWorkOrderQty }) => createWorkOrderQty)?.createWorkOrderQty,
    },
    store,
  ),
  step(
    {
      kind: 'an audit',
      tab: '待发货',
      open: press('审 批'),
      title: '是否审批通过？',
      yes: '审批通过',
      call: { method: 'POST', path: `${DEALER}/storeOrder/audit` },
      done: '订单已审批通过',
      took: ({ auditStatus }) => auditStatus === 1,
    },
    retail,
  ),
  step(
    {
      kind: 'a closed order',
      tab: '已发货',
      open: press('关闭订单'),
      title: '确定关闭该订单？',
      yes: '关闭订单',
      call: { method: 'POST', path: `${DEALER}/storeOrder/changeCloseStatus` },
      done: '订单已关闭',
      took: ({ isClosed }) => isClosed,
    },
    retail,
  ),
];
