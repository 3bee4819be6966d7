/*
 * Follows a customer from the clerk's first note through the owner's approval, follow-up and
 * handing over into an order, and checks who may edit him and how his birthday survives another
 * time zone. The clerk and the owner work on two phones against one practice backend, so what one
 * saves the other finds. Failed calls and lost replies are set up just before the tap that is to
 * meet them. The steps build on one another: the owner's part looks for the name and the estate
 * that the clerk typed.
 */
import type { Page } from '@playwright/test';
import { button, expect, loseReply, signIn, skipGuide, tapTwice, test, told } from './app';

const CUSTOMERS = '/api/parvenza/mobile/smartStore/intentCustomer';

/**
 * Matches part of a name and takes the last field that fits, so several matches don't fail the
 * journey. 客户姓名, for example, also fits the search field 请输入客户姓名进行搜索.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).last();

async function turnTo(page: Page, row: string | RegExp, option: string) {
  await button(page, row).click();
  const sheet = page.getByRole('dialog').filter({ has: page.getByRole('button', { name: '确定' }) });
  await sheet.getByText(option, { exact: true }).click();
  await sheet.getByRole('button', { name: '确定' }).click();
  // Waits until the sheet has gone, so that the next tap can't land on it.
  await expect(sheet).toHaveCount(0);
}

test('a clerk takes down a customer, the owner approves and hands him over, and an order takes him', async ({
  page,
  practice,
  newPhone,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '增加意向客户').click();
  await field(page, '手机号/微信号').fill('13600000000');
  await field(page, '客户姓名').fill('司马清');
  // The number belongs to a customer already, and the app says so before anything is saved.
  await expect(page.getByText('该手机号已经是意向客户，请不要重复录入')).toBeVisible();
  await button(page, '关闭').click();
  // The field also takes a WeChat name, so this needn't look like a phone number.
  await field(page, '手机号/微信号').fill('sima_2026');
  await page.getByRole('radio', { name: '女' }).click();
  await page.getByRole('radio', { name: '潜在客户' }).click();
  await button(page, '保存').click();
  await told(page, '获客渠道：请选择获客渠道');

  await turnTo(page, /^获客渠道/, '家装设计师');
  const sources = page.getByRole('dialog', { name: '请选择一个家装/设计师' });
  const pick = async () => {
    await button(page, '家装设计师信息').click();
    await sources.getByRole('textbox').fill('大禾');
    // Waits until the search has taken effect, so that the choice is made in the filtered list.
    await expect(sources.getByText('栖木装饰')).toHaveCount(0);
    await sources.getByRole('radio', { name: '许伟民' }).click();
    await expect(page.getByText('许伟民 13710023757')).toBeVisible();
  };
  await pick();
  // Choosing the channel anew drops the designer, even when the channel is the same; that is why
  // the next save asks for one and `pick` runs twice.
  await turnTo(page, /^获客渠道/, '家装设计师');
  await button(page, '保存').click();
  await told(page, '设计师信息： 请选择一位设计师信息');
  await pick();

  const create = { method: 'POST', path: `${CUSTOMERS}/create` };
  // `success` alone isn't enough: without a result the app must report that saving failed.
  await practice.reply({ ...create, body: { success: true, result: null } });
  await button(page, '保存').click();
  await told(page, '保存失败！');
  await loseReply(page, `**${create.path}`);
  await button(page, '保存').click();
  await told(page, '当前网络异常，请稍后重试');
  // Typed after the customer was already made. The row that the owner looks for carries it, so the
  // repeated save must bring it to the backend.
  await field(page, '小区名称').fill('江南里');
  await tapTwice(button(page, '保存'));
  await told(page, '新建成功！');
  const [sent] = await practice.requests('POST', create.path);
  // The form's words go out as codes: 女 as sex '0', 潜在客户 as level 'B', 家装设计师 as channel 2. The
  // designer's firm and the categories are JSON in a text, and a birthday left open is sent as an
  // empty text.
  expect(sent?.body).toMatchObject({
    sex: '0',
    level: 'B',
    channel: 2,
    subChannel: expect.stringMatching(/^\{"name":"大禾家装","id":\d+\}$/),
    contractInfoDto: { name: '许伟民', post: '业务经理', mobile: '13710023757' },
    bornDate: '',
    demandCategory: '[]',
  });

  const owner = await newPhone();
  await skipGuide(owner);
  await signIn(owner, '13800000001');
  await owner.getByText('东城店').first().click();
  await button(owner, '意向客户管理').click();
  await expect(owner.getByRole('tab', { name: /^\(\d+\)全部/ })).toBeVisible();
  const listed = (await practice.requests('GET', `${CUSTOMERS}/paging`)).at(-1);
  // Filters that aren't set are still sent, each as an empty text.
  const unlimited = ['userId', 'auditStatus', 'followStatus', 'name', 'createdAtStart', 'createdAtEnd'];
  expect(listed?.query).toMatchObject(Object.fromEntries(unlimited.map((name) => [name, ''])));
  await owner.getByRole('tab', { name: '待审' }).click();
  const ours = owner.getByRole('button', { name: /司马清.*江南里/ });
  await expect(ours, 'made once').toHaveCount(1);
  await ours.click();
  await button(owner, '审批').click();
  await told(owner, '审批成功');
  await expect(button(owner, '审批')).toHaveCount(0);

  const follow = { method: 'POST', path: `${CUSTOMERS}/follow` };
  // A refusal comes with the backend's own words, and the user must read exactly those.
  await practice.reply({ ...follow, body: { success: false, error: '系统繁忙' } });
  await button(owner, '跟进客户').click();
  await field(owner, '请填写本次跟进的内容(最多200个字)').fill('周六到店看样');
  await button(owner, '确定').click();
  await told(owner, '系统繁忙');
  // The words arrive, and only the reply is lost.
  await loseReply(owner, `**${follow.path}`);
  await button(owner, '跟进客户').click();
  // The words aren't typed again: the form has kept them since the refusal.
  await button(owner, '确定').click();
  await told(owner, '成功添加跟进内容');
  await button(owner, '跟进客户').click();
  await expect(field(owner, '请填写本次跟进的内容(最多200个字)'), 'nothing is left to send').toHaveValue('');
  await button(owner, '关闭').click();
  await expect(owner.getByText('跟进内容：周六到店看样'), 'written down once').toHaveCount(1);
  await expect(owner.getByText('跟进中').last()).toBeVisible();
  await button(owner, '编辑').click();
  await field(owner, '预算(单位：元)').fill('18000');
  await button(owner, '保存').click();
  await expect(owner.getByText('￥18,000').last()).toBeVisible();
  // The new budget can be seen before the editor has closed; waiting here makes sure that 返回
  // belongs to the customer's page.
  await expect(button(owner, '保存')).toHaveCount(0);
  await button(owner, '返回').click();

  await owner.getByRole('tab', { name: '跟进中' }).click();
  await field(owner, '请输入客户姓名进行搜索').fill('司马');
  // The count drops to 1 once the search has worked, so the list to hand over from is the filtered
  // one.
  await expect(owner.getByRole('tab', { name: '(1)跟进中' })).toBeVisible();
  await button(owner, '资源分配').click();
  await button(owner, '分配').click();
  await told(owner, '请至少选择一条资源');
  await owner.getByRole('checkbox', { name: '司马清' }).click();
  await button(owner, '分配').click();
  await owner.getByRole('radio', { name: /马晓东/ }).click();
  await button(owner, '保存').click();
  await told(owner, '意向客户已分配给马晓东');
  await expect(owner.getByText('店员: 马晓东')).toBeVisible();
  await button(owner, '返回').click();

  await button(owner, '新增订单').click();
  await button(owner, '添加客户').click();
  // This number, and the door number and receiver after it, belong to somebody else. Taking 司马清
  // into the order must replace or empty them, as the end of the journey checks.
  await field(owner, '客户手机').fill('13600000001');
  await field(owner, '楼栋/门牌号').fill('2幢601室');
  await button(owner, '收货人信息').click();
  await field(owner, '收货人姓名').fill('欧阳明月');
  await button(owner, '意向客户').click();
  // Customers who wait for approval aren't offered for an order. Invalid ones are listed but
  // refused when tapped.
  await expect(owner.getByRole('tab', { name: '待审' })).toHaveCount(0);
  await owner.getByRole('tab', { name: '无效' }).click();
  await expect(owner.getByRole('tab', { name: /^\(\d+\)无效/ })).toBeVisible();
  await owner.getByText('无效', { exact: true }).last().click();
  await told(owner, '不能选择无效的客户');
  await owner.getByRole('tab', { name: '跟进中' }).click();
  await owner.getByRole('button', { name: /司马清/ }).click();
  await expect(field(owner, '客户姓名')).toHaveValue('司马清');
  await expect(field(owner, '客户手机')).toHaveValue('sima_2026');
  await expect(field(owner, '楼栋/门牌号'), 'that of somebody else').toHaveValue('');
  await button(owner, '收货人信息').click();
  await expect(field(owner, '收货人姓名'), 'that of somebody else').toHaveValue('');
});

test.describe('on a phone in New York', () => {
  // The birthday below, 15:00 UTC on 30 June, is midnight of 1 July at UTC+9, Shanghai's summer
  // time in 1988. In New York (UTC-4) it is 11:00 on 30 June, and with a fixed UTC+8 it would be
  // 23:00 on 30 June, so either shortcut shows the wrong day.
  test.use({ timezoneId: 'America/New_York' });

  test('whoever looks after a customer can change him, whatever the role', async ({ page, practice }) => {
    // Midnight of 1 July in Shanghai, in a summer with clocks ahead.
    const bornDate = '1988-06-30T15:00:00.000Z';
    const [customer] = practice.getState().resourceBook.customers;
    // Gives the first customer to the user who signs in next; it must happen before the list is
    // loaded.
    Object.assign(customer!, { name: '司马清', userId: 1003, followStatus: 1, bornDate });
    await skipGuide(page);
    await signIn(page, '13800000003');
    await button(page, '意向客户管理').click();
    await button(page, /司马清/).click();
    await expect(page.getByText('1988-07-01').last()).toBeVisible();
    await button(page, '编辑').click();
    await field(page, '预算(单位：元)').fill('18000');
    await button(page, '保存').click();
    await told(page, '修改成功！');
    await expect(page.getByText('￥18,000').last()).toBeVisible();
    await expect(page.getByText('1988-07-01').last()).toBeVisible();
    const [sent] = await practice.requests('POST', `${CUSTOMERS}/update`);
    // Only the budget was edited, so the birthday must go back as the same instant, not moved by
    // the phone's time zone.
    expect(sent?.body).toMatchObject({ bornDate });
  });
});
