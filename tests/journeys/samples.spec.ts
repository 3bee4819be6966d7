/*
 * Follows a report on how a new product is displayed: a clerk creates it, the head office rejects
 * it, the clerk corrects it and the dealer reads the approved result. The head office has no page
 * here; practice.office gives its verdicts between the steps. Photos are tracked by their place in
 * the form and by their file names, and failed or lost answers are set up in advance to lead
 * through the retry paths. A second test opens a report from a notice that carries incomplete
 * data.
 */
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

const STORE = '/api/vorn/dms';
const DEALER = '/api/vorn/dealer/arrival';

test('a clerk reports how a new product is shown, and corrects what the head office rejects; the dealer reads it', async ({
  page,
  newPhone,
  practice,
}) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '新品上样').click();
  await button(page, '新增').click();

  // Serves for refusals as well as for successes: it saves and waits for the given message.
  const savedWith = async (words: string) => {
    await button(page, '保存').click();
    await told(page, words);
  };
  await savedWith('请选择商品');
  await button(page, '添加商品').click();
  await button(page, /CXW-260-K102/).click();
  // Whatever the order in which they are taken, each photo has its place.
  for (const slot of ['右侧45°', '左侧45°', '正面', '店内全景']) {
    await addPhoto(page, slot);
    // The delete button appears when the photo is in place, so the next one is not added before
    // this one has settled.
    await expect(button(page, `删除${slot}`)).toBeVisible();
  }
  await savedWith('请上传展区全景图');
  await addPhoto(page, '展区全景');
  await expect(button(page, '删除展区全景')).toBeVisible();

  // The report arrives, and only the reply is lost.
  await loseReply(page, `**${STORE}/arrival`);
  await savedWith('当前网络异常，请稍后重试');
  // The remark is written only after the first attempt has arrived. Seeing it in the details later
  // proves that the second attempt updated the report.
  await page.getByPlaceholder(/^备注信息/).fill('样机已通电');
  await tapTwice(button(page, '保存'));
  await told(page, '创建成功');
  const [made] = await practice.requests('POST', `${STORE}/arrival`);
  const photos = made?.body.images as { name: string; type: string }[];
  // The photos are sent by place, whatever the order of taking: first two of the store, then three
  // of the product.
  expect(photos.map(({ type }) => type)).toEqual(['store', 'store', 'item', 'item', 'item']);
  // Their names tell when they were taken.
  const [inside = '', display = '', front = '', left = '', right = ''] = photos.map(({ name }) => name);
  // Sorting the names gives the order of taking: right, left, front, inside, and last the display
  // area, which was added after the refusal.
  expect([inside, display, front, left, right].sort()).toEqual([right, left, front, inside, display]);

  const detail = { method: 'GET', path: `${STORE}/arrival/*` };
  await practice.reply({ ...detail, status: 500, body: { message: '读取失败' } });
  await button(page, /顶吸式吸油烟机 银灰/).click();
  await told(page, '读取失败');
  await button(page, '加载失败，点击重试').click();
  await expect(page.getByText('样机已通电').last()).toBeVisible();
  // The report's id is the last segment of the path requested most recently; the verdicts need it.
  const id = (await practice.requests('GET', detail.path)).at(-1)?.path.split('/').at(-1) ?? '';
  await practice.office({ kind: 'sample', id, verdict: 'reject', reason: '正面照模糊' });
  await button(page, '返回').click();
  await button(page, /顶吸式吸油烟机 银灰/).click();
  await expect(page.getByText('正面照模糊')).toBeVisible();
  await button(page, '修改').click();
  await button(page, '删除正面').click();
  await savedWith('请上传产品正面图');
  await addPhoto(page, '正面');
  await expect(button(page, '删除正面')).toBeVisible();
  await savedWith('修改成功');
  await expect(page.getByText('正面照模糊')).toHaveCount(0);
  // The dealer's filter below relies on this approval: 未审核 must find nothing and 已审核 the report.
  await practice.office({ kind: 'sample', id, verdict: 'approve' });

  const dealer = await newPhone();
  await signIn(dealer, '13800000004');
  await dealer.getByText('杭州晟和厨电有限公司').click();
  await practice.reply({
    method: 'GET',
    path: `${DEALER}/page`,
    status: 500,
    body: { message: '读取失败' },
  });
  await button(dealer, '新品上样').click();
  await button(dealer, '加载失败，点击重试').click();
  await button(dealer, '筛选').click();
  // Typed in lower case, although the model is written with a capital K, so the search has to
  // ignore case.
  await dealer.getByRole('textbox', { name: '商品型号' }).fill('k102');
  await dealer.getByRole('radio', { name: '未审核' }).click();
  await button(dealer, '确定').click();
  await expect(dealer.getByText('没有搜索到符合条件的信息')).toBeVisible();
  await button(dealer, '筛选').click();
  await dealer.getByRole('radio', { name: '已审核' }).click();
  await button(dealer, '确定').click();
  await button(dealer, /CXW-260-K102/).click();
  await expect(dealer.getByText('样机已通电')).toBeVisible();
  // A Set keeps the order of first appearance and drops repeats such as the retry: no filter at
  // first, then '0', then '1'.
  const queries = (await practice.requests('GET', `${DEALER}/page`)).map(({ query }) => query.auditStatus);
  expect([...new Set(queries)]).toEqual([undefined, '0', '1']);
});

test('a report that a notification opens is corrected as it is now', async ({ page, practice }) => {
  await skipGuide(page);
  await signIn(page, '13800000001');
  await page.getByText('东城店').click();
  await expect(button(page, '新品上样')).toBeVisible();
  // The notice brings an old remark and no item name. The update must nevertheless contain a name
  // of at least one character, so the page has to obtain it elsewhere.
  await openNotice(page, 'NewProductCreate', { detail: { id: 8123, itemId: 1, remark: '旧备注' } });
  await page.getByPlaceholder(/^备注信息/).fill('样机已通电');
  await button(page, '保存').click();
  await told(page, '修改成功');
  const [sent] = await practice.requests('POST', `${STORE}/arrival/update`);
  expect(sent?.body).toMatchObject({ storeId: 501, itemName: expect.stringMatching(/./) });
});
