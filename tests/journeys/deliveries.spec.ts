/*
 * A dealer looks up deliveries and returns, once for store customers and once for sub-dealers. The
 * same journey runs for each row of a table, which supplies the words on the screen and the part
 * of the path that differ. It filters the list, compares the last request with the filter, meets a
 * refusal on opening a document, and then opens it properly.
 */
import { button, dialog, expect, signIn, test, text, told } from './app';

const SHIPMENTS = '/api/misc_trade_center/mobile/dealer/shipment';

/**
 * The party and the receiver are texts that tell a retail document from a wholesale one, so a
 * mix-up of the two kinds would fail the test.
 */
const sides = [
  { side: 'stores', sale: '零售', sales: 'store', party: /订单来源: 东城店/, receiver: '客户信息' },
  { side: 'sub-dealers', sale: '批发', sales: 'dealer', party: /下级经销商: 临安百盛/, receiver: '收货信息' },
];

for (const { side, sale, sales, party, receiver } of sides)
  test(`a dealer finds what was sent to the customers of ${side}, and what came back`, async ({
    page,
    practice,
  }) => {
    await signIn(page, '13800000004');
    await page.getByText('杭州晟和厨电有限公司').click();

    await button(page, `${sale}发货单`).click();
    await page.getByText('部分出库', { exact: true }).first().click();
    await button(page, '筛选').click();
    // A store is searched for by a typed part of its name, while a sub-dealer is picked from a
    // dialog and sent by its full name.
    if (sales === 'store') {
      await page.getByRole('textbox', { name: '销售来源' }).fill('东城');
    } else {
      await button(page, /^下级经销商/).click();
      await page.getByText('临安百盛厨卫有限公司').last().click();
      await button(dialog(page, '选择经销商'), '确定').click();
    }
    await page.getByRole('checkbox', { name: '已审批' }).click();
    await button(page, '确定').click();
    // The request goes out some time after the press, so the log is asked repeatedly, and only its
    // latest entry counts.
    await expect
      .poll(async () => (await practice.requests('GET', `${SHIPMENTS}/view_${sales}_orders`)).at(-1)?.query)
      .toMatchObject({
        status: '10',
        auditStatus: '1',
        pageNo: '1',
        pageSize: '12',
        ...(sales === 'store' ? { storeName: '东城' } : { purchaserName: '临安百盛厨卫有限公司' }),
      });

    // A refusal shows as such, and no other document in its place.
    const refusal = { success: false, error: '发货单正在同步' };
    // The refusal comes with status 200, so only the body tells that it failed.
    await practice.reply({
      method: 'GET',
      path: `${SHIPMENTS}/view_${sales}_detail`,
      status: 200,
      body: refusal,
    });
    await button(page, /^FH/).first().click();
    await told(page, refusal.error);
    // The refusal must also stand on the screen itself, not just in the passing message.
    await expect(page.locator('#root').getByText(refusal.error)).toBeVisible();
    await button(page, '返回').click();
    // The prepared refusal is used up by now, so the same document opens with its real contents.
    await button(page, /^FH/).first().click();
    await expect(text(page, party)).toBeVisible();
    await expect(text(page, receiver)).toBeVisible();
    await expect(text(page, '状态: 部分出库')).toBeVisible();
    await button(page, '返回').click();
    await button(page, '返回').click();

    await button(page, `${sale}退货单`).click();
    await page.getByText('全部入库', { exact: true }).first().click();
    await button(page, /^TH/).first().click();
    await expect(text(page, '退货单状态: 全部入库')).toBeVisible();
    await expect(text(page, /退货数量：\s*1/)).toBeVisible();
  });
