/*
 * Follows channel resources through their life: a clerk records a design company, the owner
 * approves it and hands it to a colleague, old customers are corrected, and ticked rows are
 * distributed. Forms are filled through field and row, and the results are checked twice, on the
 * page and in the requests that practice recorded. In the first test two phones are signed in side
 * by side, so what one role does must show up on the other's page.
 */
import type { Page } from '@playwright/test';
import {
  addPhoto,
  button,
  expect,
  loseReply,
  openNotice,
  signIn,
  skipGuide,
  tapTwice,
  test,
  told,
} from './app';

const BOOK = '/api/parvenza/mobile/smartStore';

/**
 * last() is needed because a name can occur more than once in the page; the latest match is the
 * one being filled in.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
const row = (page: Page, name: string) => page.getByRole('radiogroup', { name }).last();

test('a clerk takes down a design company; the owner approves it and hands it to a colleague', async ({
  page,
  practice,
  newPhone,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '增加渠道资源').click();
  await button(page, '家装/设计公司').click();
  // Saving reports one problem at a time, so the calls below follow the order in which the form
  // checks its fields.
  const refused = async (words: string) => {
    await button(page, '保存').click();
    await told(page, words);
  };
  await refused('公司名称: 请输入公司名称');
  await field(page, '公司名称').fill('栖木装饰');
  await field(page, '公司全称').fill('杭州栖木装饰有限公司');
  // The warning comes without saving, once the name field has been left. Only the short name is
  // replaced afterwards and the full name is kept, so it is the short one that was taken.
  await expect(page.getByText('该公司名称已存在，请不要重复录入')).toBeVisible();
  await button(page, '关闭').click();
  await field(page, '公司名称').fill('松风设计');
  await field(page, '公司地址').fill('文三路1号');
  await field(page, '公司规模(公司年度订单量)').fill('60');
  await field(page, '合作模式').fill('带单返利');
  await field(page, '带单返利').fill('返点5%');
  await refused('客户等级：请对该客户分级');
  await row(page, '客户分类').getByRole('radio', { name: 'A类' }).click();
  await refused('门头照片：请至少上传1张照片');
  await addPhoto(page, '上传照片');
  await expect(button(page, '删除')).toBeVisible();
  // Answering 是 makes the brand's name compulsory, which the next refusal shows.
  await row(page, '与同行品牌合作').getByRole('radio', { name: '是' }).click();
  await refused('同行品牌: 请输入同行品牌名称');
  await field(page, '同行品牌名称').fill('某品牌');

  // The cards below a removed one move up, and a new one is empty.
  const person = async (place: number, name: string, mobile: string) => {
    await page.getByRole('textbox', { name: '姓名', exact: true }).nth(place).fill(name);
    await page.getByRole('textbox', { name: '职务' }).nth(place).fill('设计师');
    await page.getByRole('textbox', { name: '电话' }).nth(place).fill(mobile);
  };
  await person(0, '甲', '13911110001');
  await button(page, '增加联系人信息').click();
  // Eleven digits, but starting with 2. The message names 联系人2 now and 联系人1 once the card above
  // has been removed, which proves that the entry moved up with its contents.
  await person(1, '乙', '23911110002');
  await refused('联系人2：请输入以1开头11位手机号码');
  // The photo has a 删除 button as well and comes first, so index 1 is the first contact.
  await page.getByRole('button', { name: '删除', exact: true }).nth(1).click();
  await refused('联系人1：请输入以1开头11位手机号码');
  await person(0, '乙', '13911110002');
  await button(page, '增加联系人信息').click();
  await refused('联系人2：请输入联系人姓名');
  await person(1, '丙', '13911110003');

  // The company arrives, and only the reply is lost.
  await loseReply(page, `**${BOOK}/designCompany/create`);
  await refused('当前网络异常，请稍后重试');
  // Changing a number between the lost reply and the next attempt shows later which version was
  // kept: the owner must see the number ending in 4.
  await page.getByRole('textbox', { name: '电话' }).nth(1).fill('13911110004');
  await tapTwice(button(page, '保存'));
  await told(page, '新建成功！');
  await expect(page.getByText('选择新增的渠道资源类型').last()).toBeVisible();
  // This is the first request, made before that change, so it still holds the number ending in 3.
  const [sent] = await practice.requests('POST', `${BOOK}/designCompany/create`);
  // toMatchObject ignores further fields of the body, but an array must agree in length. Two
  // contacts here mean that the removed one was not sent.
  expect(sent?.body).toMatchObject({
    storeId: 501,
    level: 0,
    companyType: 1,
    coopPeerBrand: 1,
    haveKorloProduct: 0,
    peerBrandName: '某品牌',
    contractInfoDtoList: [
      { name: '乙', post: '设计师', mobile: '13911110002' },
      { name: '丙', post: '设计师', mobile: '13911110003' },
    ],
  });

  const owner = await newPhone();
  await skipGuide(owner);
  await signIn(owner, '13800000001');
  await owner.getByText('东城店').click();
  await button(owner, '渠道资源管理').click();
  await button(owner, /审批状态/).click();
  await owner.getByRole('dialog').getByText('未审批').click();
  await button(owner, '确定').click();
  await expect(owner.getByRole('tab', { name: /^\(\d\)家装/ })).toBeVisible();
  // The list is read repeatedly, and the last request is the one made with the filter. An empty
  // userId stands for no restriction to one clerk.
  expect((await practice.requests('GET', `${BOOK}/paging/2`)).at(-1)?.query).toMatchObject({
    auditStatus: '0',
    userId: '',
  });
  await owner.getByPlaceholder('请输入名称搜索').fill('松风');
  const company = owner.getByRole('button', { name: /杭州栖木装饰有限公司/ });
  await expect(owner.getByRole('tab', { name: '(1)家装/设计公司' })).toBeVisible();
  // The full name was sent with the attempt whose reply was lost and again afterwards; a second
  // card would mean that the company was created twice.
  await expect(company, 'made once').toHaveCount(1);
  await company.click();
  await expect(owner.getByRole('link', { name: '拨打 13911110004' })).toBeVisible();
  await owner.keyboard.press('Escape');

  // The call itself succeeds but its result is false, which has to be reported as a failure and
  // leave the approval open for another try.
  await practice.reply({
    method: 'POST',
    path: `${BOOK}/resource/audit`,
    body: { success: true, result: false },
  });
  await button(owner, '审批').click();
  await told(owner, '审批失败， 请稍后再试');
  await button(owner, '审批').click();
  await told(owner, '审批成功');
  // The filter still asks for 未审批, so the company drops out of the list as soon as it is approved.
  await expect(owner.getByText('还没有相关数据产生')).toBeVisible();
  await button(owner, /审批状态/).click();
  await owner.getByRole('dialog').getByText('所有').click();
  await button(owner, '确定').click();

  await button(owner, '资源分配').click();
  await button(owner, '分配').click();
  await told(owner, '请至少选择一条资源');
  await owner.getByRole('checkbox', { name: '松风设计' }).click();
  await button(owner, '分配').click();
  await button(owner, '保存').click();
  await told(owner, '请选择分配人');
  await owner.getByRole('radio', { name: '马晓东' }).click();
  await button(owner, '保存').click();
  await told(owner, '渠道资源已分配给马晓东');
  await expect(owner.getByText('店员: 马晓东')).toBeVisible();
  await expect(button(owner, '资源分配')).toBeVisible();

  await button(page, '返回').click();
  await button(page, '渠道资源管理').click();
  // Waiting for an approved entry ensures that the list has loaded before the company's absence is
  // checked.
  await expect(page.getByText('已审批').first()).toBeVisible();
  await expect(page.getByText('松风设计'), 'no longer hers').toHaveCount(0);
  await expect(button(page, '资源分配')).toHaveCount(0);
});

test('an old customer is corrected, and what was there comes back as it was', async ({ page, practice }) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '渠道资源管理').click();
  await page.getByRole('tab', { name: '老客户' }).click();
  await page.getByRole('button', { name: '编辑' }).first().click();
  await expect(page.getByText('编辑老客户')).toBeVisible();
  const name = await field(page, '客户姓名').inputValue();
  // The number is entered and left without an edit. Further down, no duplicate check may have been
  // requested for it.
  await field(page, '手机号/微信号').focus();
  await row(page, '性别').getByRole('radio', { name: '女' }).click();
  await button(page, /^房屋类型/).click();
  await page.getByRole('dialog').getByText('小区', { exact: true }).click();
  await button(page, '确定').click();
  await field(page, '详细地址').fill('文三路1号');
  await button(page, '保存').click();
  await told(page, '修改成功！');
  await expect(page.getByText(/文三路1号/)).toBeVisible();
  await expect(page.getByText('房屋类型: 小区').first()).toBeVisible();

  expect(await practice.requests('GET', `${BOOK}/check/1`), 'the number is still the same').toHaveLength(0);
  const [sent] = await practice.requests('POST', `${BOOK}/oldCustomer/update`);
  const [listed] = await practice.requests('GET', `${BOOK}/paging/1`);
  expect(listed?.query).toMatchObject({ storeId: '501', userId: '1002', pageNo: '1', pageSize: '6' });
  // Both 女 and 小区 are sent as zero values, which a test for truthiness would drop, and the date
  // has to be a full UTC timestamp.
  expect(sent?.body).toMatchObject({ name, sex: '0', houseType: 0, buyDate: expect.stringMatching(/T.*Z$/) });
  // The address is JSON text inside the JSON body, so it is parsed separately. The province was
  // not touched in the form and must survive the edit.
  expect(JSON.parse(String(sent?.body.address))).toMatchObject({ province: '浙江省', address: '文三路1号' });
  expect(sent?.body.customerOrderInfoDto).toMatchObject({
    specificationList: expect.arrayContaining([expect.stringMatching(/-/)]),
  });
});

test('only rows that stand ticked in the list are handed over, and its search field says what it was asked for', async ({
  page,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  const search = page.getByPlaceholder('请输入名称搜索').last();
  const box = (name: string) => page.getByRole('checkbox', { name });
  await button(page, '渠道资源管理').click();
  await button(page, '资源分配').click();
  await box('北窗工作室').click();
  await search.fill('青瓦');
  await expect(box('北窗工作室')).toHaveCount(0);
  // The ticked row is hidden by the search, so it does not count and nothing is selected.
  await button(page, '分配').click();
  await told(page, '请至少选择一条资源');

  // A notification opens the same list over it.
  await openNotice(page, 'ChannelResourcesList');
  await expect(button(page, '资源分配')).toBeVisible();
  await button(page, '返回').click();
  // On returning, the list stands unfiltered again, so the field may not go on showing the earlier
  // word, and the hidden row is back with its tick.
  await expect(search).toHaveValue('');
  await expect(box('北窗工作室'), 'comes back as it was').toBeChecked();

  await search.fill('青瓦');
  await expect(box('北窗工作室')).toHaveCount(0);
  await box('青瓦设计').click();
  // Two rows are ticked by now but only one is in the list, so the count is 1 and a single id is
  // sent.
  await expect(page.getByText('已选1条')).toBeVisible();
  await button(page, '分配').click();
  await page.getByRole('radio', { name: '马晓东' }).click();
  await button(page, '保存').click();
  await told(page, '渠道资源已分配给马晓东');
  const [sent] = await practice.requests('POST', `${BOOK}/resource/distribute`);
  const owned = practice
    .getState()
    .resourceBook.resources[2].find(({ companyName }) => companyName === '青瓦设计');
  expect(sent?.body.ids).toEqual([owned?.id]);
});
