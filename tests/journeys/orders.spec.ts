/*
 * Plays the staff of a store at work on its orders: taking, editing, cancelling and listing them,
 * and asking for installation. The phone number signed in with decides the role, and most tests
 * reach an order through enterStore and then openOrder. Failures are planted with practice or a
 * request is held in flight, the test acts on the page meanwhile, and then both the screen and the
 * requests received are checked. A reply has to be planted right before the step it is meant for,
 * as an earlier request to the same path would use it up.
 */
import type { Page } from '@playwright/test';
import {
  addPhoto,
  button,
  dialog,
  expect,
  hold,
  now,
  openNotice,
  outwait,
  signIn,
  skipGuide,
  tapTwice,
  test,
  told,
} from './app';

const ORDERS = '/api/parvenza/mobile/order';
const WORK_ORDERS = '/api/parvenza/mobile/backDealer/workOrder';

/**
 * A plain string matches any part of the label. More than one match makes an action fail, so the
 * name has to single out one field.
 */
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
/** A text of the screen on top; those beneath stay in the page. */
const text = (page: Page, words: string | RegExp) => page.getByText(words).last();

async function enterStore(page: Page, phone: string) {
  await skipGuide(page);
  await signIn(page, phone);
  // This account has several stores and must pick one; the others used here go straight in.
  if (phone === '13800000001') await page.getByText('东城店').click();
}

/** Finds an order of the store by its customer; of several the latest. */
async function openOrder(page: Page, customer: string) {
  // Starts on the home screen and ends three screens deep, so a caller that wants to open another
  // order goes back three times.
  await button(page, '订单管理').click();
  await button(page, '搜索').click();
  // The keys go to whatever has the focus, so typing before the search field has it would lose the
  // name.
  await expect(field(page, '请输入')).toBeFocused();
  await page.keyboard.type(customer);
  await button(page, `${customer}的订单`).first().click();
  await expect(text(page, '创单时间:')).toBeVisible();
}

async function chooseDay(page: Page, row: string | RegExp) {
  await button(page, row).click();
  // Confirms the day the picker opens with. The picker's own button is the last one when other
  // screens have a 确定 too.
  await button(page, '确定').last().click();
}

test('a clerk takes an order; whatever goes wrong with the save, there is one', async ({
  page,
  practice,
}) => {
  await enterStore(page, '13800000002');
  await button(page, '新增订单').click();

  await button(page, '添加客户').click();
  await field(page, '客户姓名').fill('欧阳明月');
  await field(page, '客户手机').fill('13911112222');
  await field(page, '详细地址').fill('文三路1号');
  await field(page, '楼栋/门牌号').fill('1幢301室');
  await button(page, '保存').click();
  // The region is left out on purpose: the form names it and stays open with what was filled in.
  await told(page, '所在地区: 请重新选择所在地区');
  await button(page, /所在地区/).click();
  await button(page, '确定').click();
  await button(page, '保存').click();

  await button(page, '添加商品').click();
  await button(page, /CXW-260-K101/).click();
  const price = field(page, '商品价格');
  await price.fill('');
  // Typed key by key to prove that the caret keeps its place. Three steps left in 189.9 put it
  // after 18; Backspace leaves 19.9 with the caret after the 1, and two nines make it 1999.9.
  for (const key of '189.9') await price.press(key);
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace', '9', '9']) await price.press(key);
  await field(page, '优惠金额').fill('100.1');
  await button(page, '增加').click();
  await tapTwice(button(page, '确认'));
  // 1999.9 less 100.1 is 1899.8, and two pieces make 3799.6. The double tap before must not add
  // the goods twice.
  await expect(button(page, /^已添加 2 件/)).toContainText('3,799.6');
  await button(page, '添加商品').click();

  await button(page, '赠品').click();
  await button(page, /LP-1S/).click();
  // An emptied price is accepted for a gift, and the total further down stays at 3,799.60.
  await field(page, '商品价格').fill('');
  await button(page, '确认').click();
  await button(page, '添加赠品').click();

  await page.getByRole('radio', { name: '预付款' }).click();
  await field(page, '预付金额').fill('3799.6');
  await button(page, '提交订单').click();
  // The prepayment must stay below the total, so an equal amount is refused. All problems are
  // listed at once, and the focus goes to the first.
  await told(page, '预付款须小于3799.6');
  await expect(field(page, '预付金额')).toBeFocused();
  await expect(page.getByRole('alert').filter({ visible: true })).toHaveText([
    '预付款须小于3799.6',
    '请选择送货起始时间',
  ]);
  await field(page, '预付金额').fill('1000.5');
  await chooseDay(page, '起始时间');
  await chooseDay(page, '结束时间');

  const save = { method: 'POST', path: `${ORDERS}/new_order` };
  await practice.reply({ ...save, body: { success: false, error: '客户资料待核实' } });
  const slow = await hold(page, `**${save.path}`);
  await button(page, '提交订单').click();
  // Going back before the request has arrived would not test a save in flight. The page has to ask
  // first, and 继续等待 keeps it there for the answer.
  await slow.arrived;
  await page.goBack();
  await button(page, '继续等待').click();
  await slow.release();
  await told(page, '客户资料待核实');
  await practice.reply({ ...save, status: 502, body: { message: '网关超时' } });
  await button(page, '提交订单').click();
  await told(page, '网关超时');
  await outwait(page);
  await tapTwice(button(page, '提交订单'));
  await told(page, '创建成功');
  const sent = await practice.requests(save.method, save.path);
  expect(sent).toHaveLength(3);
  // Three requests were sent: a refusal, a 502 and the one that went through. They share one
  // operateCode, which marks them as attempts at the same order; a fresh code on a retry would
  // make the set larger than 1.
  expect(new Set(sent.map(({ body }) => body.operateCode)).size).toBe(1);

  await button(page, '订单管理').click();
  await expect(button(page, '欧阳明月的订单')).toHaveCount(1);
  await expect(button(page, '欧阳明月的订单')).toContainText('预付金额：￥1,000.50总金额：￥3,799.60');
  await button(page, '欧阳明月的订单').click();
  // The last amount is what remains to be paid: 3,799.60 less 1,000.50 is 2,799.10.
  const record = ['￥1,899.80', 'LP-1S', '￥3,799.60', '￥1,000.50', '￥2,799.10'];
  for (const words of record) await expect(text(page, words), words).toBeVisible();
});

test('what is being filled in outlives notifications and late replies', async ({ page, practice }) => {
  await enterStore(page, '13800000001');
  const ids: string[] = [];
  for (const customer of ['朱建华', '刘洋']) {
    await openOrder(page, customer);
    // The order's id is the last part of the path of its latest detail request, so it must be read
    // before anything else asks for an order.
    ids.push((await practice.requests('GET', `${ORDERS}/*`)).at(-1)?.path.split('/').at(-1) ?? '');
    for (let step = 0; step < 3; step += 1) await button(page, '返回').click();
  }
  const [orderId, otherId] = ids;

  await button(page, '新增订单').click();
  await button(page, '添加客户').click();
  await field(page, '客户姓名').fill('欧阳明月');
  await field(page, '客户手机').fill('13911112222');
  await field(page, '详细地址').fill('文三路1号');
  await field(page, '楼栋/门牌号').fill('1幢301室');
  await button(page, /所在地区/).click();
  await button(page, '确定').click();
  // The notice opens an order's page over the half-filled customer form, and the page is left
  // again before its reply comes. Released afterwards, the reply must not disturb the form, which
  // is then saved as it was.
  const late = await hold(page, `**${ORDERS}/${orderId}*`);
  await openNotice(page, 'OrderDetail', { orderId });
  await late.arrived;
  await page.goBack();
  await late.release();
  await button(page, '保存').click();
  await expect(button(page, /欧阳明月/)).toBeVisible();

  // A picker goes on with its own goods after another one was open over it.
  const top = (name: string | RegExp) => button(page, name);
  // Ends with the picker still open and one piece counted in it, so that another form can be
  // opened on top at just this point.
  const pick = async (goods: RegExp) => {
    await top('添加商品').click();
    await top(goods).click();
    await top('确认').click();
    await expect(top(/^已添加 1 件/)).toBeVisible();
  };
  await pick(/CXW-260-K101/);
  await openNotice(page, 'OrderCreate', {});
  // Two matches prove that the second form lies over the first and has not replaced it.
  await expect(page.getByText('创建订单')).toHaveCount(2);
  await pick(/CXW-260-K102/);
  await top('添加商品').click();
  await expect(text(page, 'CXW-260-K102')).toBeVisible();
  await page.goBack();
  // The upper form already holds goods, so leaving it has to be confirmed. The next tap then
  // reaches the picker beneath, which must still hold K101.
  await top('放弃填写').click();
  await top('添加商品').click();
  await expect(top(/CXW-260-K101/)).toBeVisible();
  await openNotice(page, 'DealerGift', {});
  await field(page, '请输入商家赠品，逗号隔开').fill('砧板一块');
  await button(page, '保存').click();
  await chooseDay(page, '起始时间');
  await chooseDay(page, '结束时间');
  await button(page, '提交订单').click();
  await told(page, '创建成功');
  const [placed] = await practice.requests('POST', `${ORDERS}/new_order`);
  // The list has to match in length too, so a K102 carried over from the other form would fail
  // here. The gift was typed on a page opened by a notice and still reaches this order.
  expect(placed?.body).toMatchObject({ dealerGift: '砧板一块', items: [{ model: 'CXW-260-K101' }] });
  await expect(button(page, '提交订单')).toHaveCount(0);

  // An order's page keeps its own order under another one.
  await openNotice(page, 'OrderEditTime', { orderId });
  await expect(text(page, '备注(可修改)')).toBeVisible();
  await field(page, /备注/).fill('请走北门');
  await openNotice(page, 'OrderDetail', { orderId: otherId });
  await expect(text(page, '订单详情')).toBeVisible();
  await page.goBack();
  await expect(field(page, /备注/)).toHaveValue('请走北门');
});

test('an owner changes an order and compares it with what it was', async ({ page, practice }) => {
  const order = { method: 'GET', path: `${ORDERS}/*` };
  const retry = button(page, '加载失败，点击重试');
  await enterStore(page, '13800000001');
  await openOrder(page, '刘洋');
  // Planted only after openOrder, because that reads the same path and would have met the failure
  // itself.
  await practice.reply({ ...order, status: 500, body: { message: '读取失败' } });
  await button(page, '编辑').click();
  await retry.click();
  await button(page, '增加').first().click();
  await field(page, /备注/).fill('早上先来电话');
  // What is opened meanwhile, and edited too, leaves this form as it is.
  await page.evaluate(() => {
    // Calls the object the page keeps on its window. The cast exists for TypeScript alone; nothing
    // checks it when the test runs.
    const { practice } = window as unknown as { practice: { push(to: object): void } };
    practice.push({ url: 'OrderCreate', extra: {} });
  });
  await expect(button(page, '添加商品')).toBeVisible();
  await page.goBack();
  // Without its change log the order shows all the same.
  await practice.reply({ method: 'GET', path: `${ORDERS}/log/paging`, lost: 'before' });
  await button(page, '提交订单').click();
  await told(page, '保存成功');

  await expect(text(page, '早上先来电话')).toBeVisible();
  // The log's request was lost, so the link to the comparison appears only after this retry.
  await button(page, '重试').click();
  await expect(button(page, '查看详情')).toBeVisible();
  await practice.reply({ ...order, status: 500, body: { message: '读取失败' } });
  await button(page, '查看详情').click();
  await retry.click();
  // The comparison opens on the state before the change: one piece and no remark. The second tab
  // shows what was saved.
  await expect(text(page, 'x1')).toBeVisible();
  await expect(page.getByText('早上先来电话')).toBeHidden();
  await page.getByRole('tab', { name: '改单后' }).click();
  await expect(text(page, '早上先来电话')).toBeVisible();
  await expect(page.getByText('信息有变更')).toHaveCount(3);
});

test('an order that is changed from another store keeps its own store, goods and rights', async ({
  page,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('西城店').click();
  // Waits until the store's home screen is up, so the notice doesn't arrive while the store is
  // still being entered.
  await expect(button(page, '填写地址')).toBeVisible();
  await openNotice(page, 'OrderCreate', { orderId: 20088 });
  await button(page, '商品').click();
  // The other store sells none of these.
  await page.getByRole('tab', { name: '净水器' }).click();
  await button(page, /RO-K101/).click();
  await button(page, '确认').click();
  await button(page, '添加商品').click();
  await button(page, '提交订单').click();
  await told(page, '保存成功');
  const [change] = await practice.requests('PUT', `${ORDERS}/update_order`);
  // The order belongs to store 501, not to the one chosen at sign-in, and the change has to be
  // sent under the order's own store.
  expect(change?.body.storeId).toBe(501);
  const entered = await practice.requests('PUT', '/api/admin/mobile/user/*');
  expect(entered, 'no other store became the current one meanwhile').toHaveLength(1);
});

test('an order is cancelled once, after its notice was read', async ({ page, practice }) => {
  await enterStore(page, '13800000001');
  await openOrder(page, '王芳');
  const question = dialog(page, '确定取消该订单吗？');
  const confirm = async () => {
    // The question from the round before must be gone first, or its button 取消订单 would compete with
    // the one on the page.
    await expect(question).toHaveCount(0);
    await button(page, '取消订单').click();
    // The notice has to be ticked as read before it can be confirmed.
    await expect(button(page, '确定')).toBeDisabled();
    await page.getByRole('checkbox', { name: '我已阅读' }).click();
    await button(page, '确定').click();
    await tapTwice(button(question, '取消订单'));
  };
  await practice.reply({
    method: 'DELETE',
    path: `${ORDERS}/*`,
    body: { success: false, error: '仓库已在备货' },
  });
  await confirm();
  await told(page, '仓库已在备货');
  // The reply is lost: the page finds out by itself.
  await page.route(`**${ORDERS}/*`, async (route) => {
    if (route.request().method() !== 'DELETE') return route.fallback();
    // The fetch lets the backend carry out the cancellation, and the abort then keeps its answer
    // from the page. Other methods fall through, so the page can still read the order afterwards.
    await route.fetch();
    return route.abort();
  });
  await confirm();
  await told(page, '当前网络异常，请稍后重试');
  // Two rounds with a double tap each, yet just two requests. The buttons that are gone next show
  // that the page learned of the cancellation in spite of the network error.
  expect(await practice.requests('DELETE', `${ORDERS}/*`)).toHaveLength(2);
  await expect(button(page, '取消订单')).toHaveCount(0);
  await expect(button(page, '编辑')).toHaveCount(0);
  await button(page, '返回').click();
  await expect(button(page, '王芳的订单').first()).toContainText('已取消');
});

test('a long list keeps its place, and shows what was changed on the way', async ({ page, practice }) => {
  await enterStore(page, '13800000001');
  await button(page, '订单管理').click();
  // The second order of this customer is not loaded at first, as the count of 1 shows, so the list
  // has to be scrolled to reach it.
  const row = button(page, '刘洋的订单').nth(1);
  await expect(button(page, '刘洋的订单')).toHaveCount(1);
  // The wheel acts on what lies under the pointer, which must therefore be over the list.
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    // The short wait makes a failed look give way quickly to the next turn of the wheel.
    await expect(row).toBeVisible({ timeout: 100 });
  }).toPass();
  await row.scrollIntoViewIfNeeded();
  const loads = async () => {
    const pages = await practice.requests('GET', `${ORDERS}/paging`);
    // Scrolling fetches later pages, so only requests for page 1 tell whether the list was started
    // afresh. One means that coming back did not reload it.
    return pages.filter(({ query }) => query.pageNo === '1').length;
  };

  await row.click();
  await expect(button(page, '取消订单')).toBeVisible();
  await page.goBack();
  await expect(button(page, '取消订单')).toHaveCount(0);
  expect(await loads()).toBe(1);

  // A trial click does the scrolling and waiting of a real one without pressing. The position
  // measured next is therefore the one the real click leaves behind.
  await row.click({ trial: true });
  const place = await row.boundingBox();
  await row.click();
  await button(page, '取消订单').click();
  await page.getByRole('checkbox', { name: '我已阅读' }).click();
  await button(page, '确定').click();
  // Only the reading of the order fails, not the DELETE. The page must report that the
  // cancellation worked even though it can't show the result, and the row in the list must change
  // without moving.
  await practice.reply({ method: 'GET', path: `${ORDERS}/*`, status: 500, body: { message: '读取失败' } });
  await button(dialog(page, '确定取消该订单吗？'), '取消订单').click();
  await expect(page.getByText('读取失败')).toContainText('订单已取消');
  await expect(button(page, '加载失败，点击重试')).toBeVisible();
  await page.goBack();
  await expect(row).toContainText('已取消');
  expect(await row.boundingBox()).toEqual(place);
});

test('of an audited order only what is on its way can be changed', async ({ page, practice }) => {
  await enterStore(page, '13800000001');
  await openOrder(page, '朱建华');
  await button(page, '编辑').click();
  await field(page, /备注/).fill('请走北门');
  await chooseDay(page, /^起始时间/);
  await expect(button(page, /客户信息/)).toHaveCount(0);
  await expect(button(page, '增加')).toHaveCount(0);

  // The form can be used while a photo is on its way, and doesn't leave without it.
  const photo = await hold(page, '**/api/upload/base64');
  await addPhoto(page, '上传照片', '选择相册');
  await photo.arrived;
  // Pressed while the upload is held, this sends no change, and the form doesn't send one by
  // itself when the photo is done. It takes the second press.
  await button(page, '提交订单').click();
  await photo.release();
  await told(page, '图片上传成功');
  expect(await practice.requests('PUT', `${ORDERS}/update_order`)).toHaveLength(0);
  await button(page, '提交订单').click();
  await told(page, '修改成功');
  await expect(text(page, '请走北门')).toBeVisible();
  const [change] = await practice.requests('PUT', `${ORDERS}/update_order`);
  // Fields that can't be edited here, such as the customer's name, are still sent along with the
  // changed remark.
  expect(change?.body).toMatchObject({ purchaserName: '朱建华', auditStatus: 1, remark: '请走北门' });
  expect(change?.body.attachmentList).toHaveLength(1);
});

/**
 * The keys are button labels and the numbers how often each may be found: 0 means that the role
 * must not see it. The first set is for 王芳's order, the second for 刘洋's.
 */
const rights = [
  { who: 'a clerk', phone: '13800000002', own: { 编辑: 1, 取消订单: 0 }, other: { 编辑: 0, 取消订单: 0 } },
  { who: 'a manager', phone: '13800000003', own: { 编辑: 0, 期望安装时间: 0 }, other: { 编辑: 0 } },
];
for (const { who, phone, own, other } of rights)
  test(`${who} finds only the actions of the role`, async ({ page }) => {
    await enterStore(page, phone);
    for (const [customer, actions] of [
      ['王芳', own],
      ['刘洋', other],
    ] as const) {
      await openOrder(page, customer);
      for (const [action, count] of Object.entries(actions))
        await expect(button(page, action), `${customer}: ${action}`).toHaveCount(count);
      await button(page, '返回').click();
      await button(page, '返回').click();
      await button(page, '返回').click();
    }
  });

test.describe('on a phone in New York', () => {
  // The browser's zone differs from the store's, so a time worked out from the phone's clock would
  // come out wrong.
  test.use({ timezoneId: 'America/New_York' });

  test('an install is asked for once and followed by its work order', async ({ page, practice }) => {
    await enterStore(page, '13800000001');
    await openOrder(page, '王芳');
    await button(page, '期望安装时间').click();
    await chooseDay(page, /^期望安装日期/);
    await page.getByRole('radio', { name: '12点前' }).click();
    await button(page, '确定').click();
    await told(page, '成功提交期望安装时间');
    const [wish] = await practice.requests('POST', `${ORDERS}/update_crmBookTime`);
    // setHours uses the zone of the test process, not the browser's, so this is nine in Shanghai
    // only while the tests run in that zone. Adding a day rolls over the end of a month: the 31st
    // gives the 1st.
    expect(wish?.body.crmBookTime, 'tomorrow at nine, in Shanghai').toBe(
      new Date(now().setDate(now().getDate() + 1)).setHours(9, 0, 0, 0),
    );

    await button(page, '查看报装工单').click();
    await told(page, '该订单还没有报装工单生成');

    await button(page, '商品报装').click();
    await field(page, '报装数量').fill('2');
    await button(page, '确定').click();
    await told(page, '该商品可预约安装的最大数量为 1');
    await field(page, '报装数量').fill('1');
    await page.getByRole('checkbox', { name: '专属服务' }).click();
    const create = { method: 'POST', path: `${WORK_ORDERS}/create` };
    await practice.reply({ ...create, body: { success: false, error: '服务网点休息' } });
    await button(page, '确定').click();
    await told(page, '服务网点休息');
    await tapTwice(button(page, '确定'));
    await told(page, '您已成功创建服务工单');
    // The refusal and the double tap make two. The attempt with 2 pieces was stopped at the limit
    // of 1 and never sent.
    expect(await practice.requests(create.method, create.path)).toHaveLength(2);
    await expect(button(page, '商品报装')).toBeDisabled();
    await expect(button(page, '取消订单')).toHaveCount(0);

    await button(page, '查看报装工单').click();
    await button(page, /^工单号/).click();
    await expect(page.getByRole('dialog', { name: '工单详情' })).toContainText('专属服务');
  });
});
