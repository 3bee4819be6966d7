/*
 * Plays the filing of photos and forms: a collection that passes between clerk, head office and
 * owner, a photo that is chosen late, and a visit and an inspection. The line is made bad on
 * purpose: `hold` delays a reply, `loseReply` drops one after the backend has the call, and
 * `practice.reply` prepares an answer. `hold` and `loseReply` serve only the next matching call,
 * so each is set up just before the tap that is to meet it. What counts at the end is that
 * repeated saves leave one record.
 */
import { writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import {
  addPhoto,
  button,
  dot,
  expect,
  hold,
  loseReply,
  openNotice,
  signIn,
  skipGuide,
  tapTwice,
  test,
  told,
} from './app';

const FILES = '/api/vorn/mobile/file';
const COMMON = `${FILES}/activity/common`;
const UPLOAD = { method: 'POST', path: '/api/upload/base64' };
/**
 * The name must match in full and the field must be visible; if two fields fit, filling them fails
 * the journey.
 */
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true });

async function savedWith(page: Page, words: string) {
  await button(page, '保存').click();
  await told(page, words);
}

/** The record arrives, and only the reply is lost. */
async function saveWithLostReply(page: Page) {
  // The leading ** stands for whatever comes before the path in the address.
  await loseReply(page, `**${COMMON}/create`);
  await savedWith(page, '当前网络异常，请稍后重试');
}

test('on a slow line a clerk files photos once; the head office rejects, the clerk corrects, the owner reads', async ({
  page,
  newPhone,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '常规资料收集').click();
  // An activity that is over takes nothing new.
  await page.getByText('冬季暖厨节活动资料').click();
  await expect(page.getByText('还没有开始收集资料')).toBeVisible();
  await expect(button(page, '新建')).toHaveCount(0);
  await button(page, '返回').click();
  await page.getByText('双节促销门店布置照片').click();
  await button(page, '新建').click();
  await savedWith(page, '请上传最少一张图片');

  // The first photo is slow, the second doesn't arrive, and the user goes on typing.
  const first = await hold(page, `**${UPLOAD.path}`);
  await addPhoto(page, '上传照片');
  // The first upload must have reached the backend before the 502 is prepared, or the 502 could
  // meet the first photo instead of the second.
  await first.arrived;
  await practice.reply({ ...UPLOAD, status: 502, body: { message: '网关超时' } });
  await addPhoto(page, '上传照片');
  await field(page, '姓名').fill('赵店长');
  // Ten digits, one short, so the save is refused for the number before the photos matter.
  await field(page, '手机号码').fill('1395710032');
  await savedWith(page, '请输入正确的11位手机号');
  await field(page, '手机号码').fill('13957100321');
  await savedWith(page, '图片上传中，请稍后再保存');
  await first.release();
  // Exactly one photo can be deleted now: the one released. The other still offers 重新上传, and that
  // is what stops the next save.
  await expect(button(page, '删除')).toBeVisible();
  await savedWith(page, '有图片上传失败，请重试或删除');
  await button(page, '重新上传').click();
  await expect(button(page, '重新上传')).toHaveCount(0);
  await expect(button(page, '删除')).toHaveCount(2);

  // The backend has the record now although the clerk reads of an error, so the saves that follow
  // must change it and not create another.
  await saveWithLostReply(page);
  await page.getByPlaceholder(/^备注信息/).fill('门口吊旗已挂');
  await tapTwice(button(page, '保存'));
  await told(page, '创建成功');
  await expect(page.getByText('门口吊旗已挂')).toBeVisible();
  await expect(page.getByText('赵店长 / 13957100321')).toHaveCount(1);
  expect(await practice.requests('POST', `${COMMON}/create`)).toHaveLength(1);
  // The remark typed after the lost reply travels in an update. Its photos are a JSON text within
  // the body, so they are parsed before they are counted.
  const [sent] = await practice.requests('PUT', `${COMMON}/update`);
  expect(JSON.parse(String(sent?.body.scenePicJson))).toHaveLength(2);

  const id = String(sent?.body.id);
  await practice.office({ kind: 'collection', id, verdict: 'reject', reason: '吊旗没有拍全' });
  await page.getByRole('tab', { name: '已驳回' }).click();
  await expect(page.getByText('吊旗没有拍全')).toBeVisible();
  await page.getByRole('button', { name: '编辑' }).filter({ visible: true }).first().click();
  await tapTwice(page.getByRole('button', { name: '删除', exact: true }).first());
  // A notification in the middle of the form takes nothing from it.
  await openNotice(page, 'DataCollectionSaleServiceDetail', {
    activityId: 907,
    title: '门店门头形象更新资料',
  });
  // Begins to wait before the photo is added, as a quick reply could otherwise be over before
  // anyone listens.
  const stored = page.waitForResponse(`**${UPLOAD.path}`);
  await addPhoto(page, '上传照片');
  await stored;
  await expect(page.getByRole('button', { name: '取消上传' })).toHaveCount(0);
  await button(page, '保存').click();
  // Saving closed the form that the notification had opened, and the correction begun before it is
  // on top again, still open to be saved.
  await expect(page.getByText('编辑常规资料收集')).toBeVisible();
  await savedWith(page, '修改成功');
  await expect(page.getByText('吊旗没有拍全')).toHaveCount(0);
  await practice.office({ kind: 'collection', id, verdict: 'approve' });

  // The second phone has its own browser context, so the clerk's sign-in doesn't reach it. The
  // owner also has to pick the store first.
  const owner = await newPhone();
  await skipGuide(owner);
  await signIn(owner, '13800000001');
  await owner.getByText('东城店').first().click();
  await button(owner, '常规资料收集').click();
  await owner.getByText('双节促销门店布置照片').click();
  await owner.getByRole('tab', { name: '已审核' }).click();
  await expect(owner.getByText('赵店长 / 13957100321')).toBeVisible();
});

test('a photo arrives however long the user takes to choose it', async ({ page }) => {
  const photo = test.info().outputPath('a.png');
  writeFileSync(photo, dot);
  await skipGuide(page);
  await signIn(page, '13800000002');
  await openNotice(page, 'DataCollectionSaleServiceDetail', { activityId: 907 });
  const browser = await page.context().newCDPSession(page);
  await browser.send('Page.enable');
  // The browser itself reports the chooser and names its input by an id. A file chooser from
  // Playwright would hold on to the input and so hide the loss that this test looks for.
  await browser.send('Page.setInterceptFileChooserDialog', { enabled: true });
  // Listens before the taps, since the event comes only once.
  const chooser = new Promise<number | undefined>((resolve) => {
    browser.once('Page.fileChooserOpened', ({ backendNodeId }) => resolve(backendNodeId));
  });
  await button(page, '上传照片').click();
  await button(page, '拍照上传').click();
  const backendNodeId = await chooser;
  // The sheet has gone, and with it what kept the chooser in memory.
  await expect(button(page, '拍照上传')).toHaveCount(0);
  // If the app no longer refers to the input, it is collected here, and the photo handed over next
  // has nowhere to go.
  await browser.send('HeapProfiler.collectGarbage');
  await browser.send('DOM.setFileInputFiles', { files: [photo], backendNodeId });
  await expect(button(page, '删除')).toBeVisible();
});

test('a visit to a customer and an inspection are filed, and an inspection is corrected from its page', async ({
  page,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '销服资料收集').click();
  // The categories fail to load as the form opens. The other fields must stay usable meanwhile,
  // and the tap on 加载失败，点击重试 below fetches them.
  await practice.reply({ method: 'GET', path: '/api/vorn/korlo/dms/categories', status: 500, body: {} });
  await button(page, '新建').click();
  await savedWith(page, '业主姓名: 请输入姓名');
  await field(page, '业主姓名').fill('方雅琴');
  await field(page, '业主手机').fill('13750812264');
  await field(page, '详细地址').fill('望江东路212号');
  await savedWith(page, '所在地区: 请选择所在地区');
  await button(page, '所在地区').click();
  await button(page, '确定').click();
  await field(page, '楼栋/门牌号').fill('3幢802');
  await button(page, '服务日期').click();
  await button(page, '确定').click();
  await page.getByRole('radio', { name: '有', exact: true }).click();
  await page.getByText('加载失败，点击重试').click();
  await button(page, '意向品类').click();
  await page.getByRole('checkbox', { name: '洗碗机' }).click();
  await button(page, '确定').click();
  // Two or three photos are required: the save is refused with none, then with one, and the loop
  // leaves two behind.
  for (const count of [1, 2]) {
    await savedWith(page, '服务照片: 请上传2～3张服务照片');
    await addPhoto(page, '上传照片');
    await expect(page.getByRole('button', { name: '删除', exact: true })).toHaveCount(count);
  }
  await addPhoto(page, '上传合照');
  // Two service photos and the group photo.
  await expect(page.getByRole('button', { name: '删除', exact: true })).toHaveCount(3);
  await page.getByPlaceholder(/^备注信息/).fill('年后换新');
  await savedWith(page, '创建成功');
  await expect(page.getByText('创建销服资料收集')).toHaveCount(0);
  await expect(page.getByText('年后换新')).toBeVisible();
  const [visit] = await practice.requests('POST', `${FILES}/activityXf/create`);
  expect(visit?.body).toMatchObject({ activityId: 922, storeId: 501, exchange: 1, serviceType: 1 });
  expect(visit?.body.exchangeCategory).toContain('洗碗机');
  await button(page, '返回').click();

  await button(page, '终端检查资料收集').click();
  await button(page, '新建').click();
  await field(page, '检查人员').fill('林小燕');
  await savedWith(page, '请选择 门店是否销售（展示）其它品牌');
  // A photo on its way arrives though its section is hidden meanwhile.
  const photo = await hold(page, `**${UPLOAD.path}`);
  await addPhoto(page, '门头全景');
  await page.getByRole('radio', { name: '关店' }).click();
  await photo.release();
  await page.getByRole('radio', { name: '正常经营' }).click();
  await expect(button(page, '删除')).toBeVisible();
  // A closed shop has fewer questions to answer: the save that was refused for a missing answer
  // above now goes through.
  await page.getByRole('radio', { name: '关店' }).click();
  await saveWithLostReply(page);
  await savedWith(page, '创建成功');
  await expect(page.getByText('创建终端检查资料收集')).toHaveCount(0);
  // The first save arrived although its reply was lost, so a repeat that created a record of its
  // own would show two rows.
  await expect(page.getByRole('button', { name: /待审核.*关店/ })).toHaveCount(1);

  await page.getByText('店内产品出样照片不全').click();
  await button(page, '编辑').click();
  const next = page.getByRole('radiogroup', { name: /是否使用智慧门店系统/ });
  await next.getByRole('radio', { name: '否' }).click();
  // The answer 否 makes a reason compulsory. The message names the field without the 的 that its
  // label has.
  await savedWith(page, '请输入 未使用智慧门店系统原因');
  await field(page, '未使用智慧门店系统的原因').fill('网络未通');
  await savedWith(page, '修改成功');
  await expect(page.getByText('网络未通')).toBeVisible();
  // A corrected inspection waits for approval again.
  await expect(page.getByText('待审核').filter({ visible: true })).toBeVisible();
  // What shows now is what the next correction begins with.
  await button(page, '编辑').click();
  await expect(field(page, '未使用智慧门店系统的原因')).toHaveValue('网络未通');
});
