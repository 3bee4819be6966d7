/*
 * Checks that different ways of adding up the same sales agree. It places an order with a paid
 * gift, then compares the fees of the year's orders with the store's total and with the sums by
 * category and by article. This holds only if every order line lands in exactly one product group.
 */
import dayjs from 'dayjs';
import { sum } from 'framework/core/decimal';
import { expect, it } from 'vitest';
import { signIn } from '../caller';
import { now } from '../clock';
import { people, stores } from '../seed/people';
import { createServer } from '../server';

const ORDERS = '/api/parvenza/mobile/order';
const { server, getState } = createServer();

it('what the stores sold by category and by article is what their orders came to', async () => {
  const owner = await signIn(server, people.owner);
  // This order makes sure that the first store's figures include a gift with a price, which has to
  // be counted as a sale like the article beside it.
  const placed = await owner('POST', `${ORDERS}/new_order`, {
    storeId: stores.east.id,
    tradeDate: now(),
    purchaserName: '王芳',
    purchaserContract: '13900000001',
    address: '文三路1号',
    items: [{ itemId: 11001, quantity: 1, retailPrice: '1999.9' }],
    // One that the customer pays something for.
    gift: [{ itemId: 90001, quantity: 2, retailPrice: '30.5' }],
  });
  expect(placed).toMatchObject({ success: true });

  for (const storeId of [stores.east.id, stores.west.id]) {
    const year = dayjs(now()).year();
    // Repeats the rule for which orders count, apart from the code under test: this year's, not
    // cancelled and not closed.
    const sold = getState().orders.filter(
      (order) =>
        order.storeId === storeId &&
        order.status > 0 &&
        !order.isClosed &&
        dayjs(order.tradeDate).year() === year,
    );
    const yuan = sum(sold.map(({ fee }) => fee)).toNumber();
    const period = `storeId=${storeId}&range=5&year=${year}`;
    // The first row is the store's total and the rest are product groups, whose ids are used for
    // the requests below.
    const [whole, ...teams] = (await owner('GET', `${ORDERS}/aggregation/group/list?${period}`)).data;
    // The total comes in units of 10,000 yuan rounded to two places, so it can only be close to
    // the sum in yuan.
    expect(whole.count).toBeCloseTo(yuan / 10_000, 2);
    for (const kind of ['category', 'item']) {
      const replies = await Promise.all(
        teams.map(({ id }: { id: number }) =>
          owner('GET', `${ORDERS}/aggregation/group/${kind}?${period}&productTeamId=${id}`),
        ),
      );
      const rows: { monthlyCount: number }[] = replies.flatMap(({ data }) => data);
      // The rows by category and article are in yuan, so here the sums have to match exactly.
      expect(sum(rows.map(({ monthlyCount }) => monthlyCount)).toNumber()).toBe(yuan);
    }
  }
});
