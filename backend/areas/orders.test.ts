/*
 * Sends requests as signed-in people to the order routes and checks the answers, in places against
 * the state behind them. The tests share one server and one state, so what an earlier test placed
 * or changed is still there for the next. A new request therefore needs an operate code of its
 * own: a code that has already placed an order gives back the first answer.
 */
import { expect, it } from 'vitest';
import { signIn } from '../caller';
import { people, stores } from '../seed/people';
import { createServer } from '../server';

const ORDERS = '/api/parvenza/mobile/order';
const { server, getState } = createServer();

it('places an order once, keeps what was changed, and stops at booked installs', async () => {
  const clerk = await signIn(server, people.clerk);
  const owner = await signIn(server, people.owner);
  const sent = {
    storeId: stores.east.id,
    operateCode: 'one',
    tradeDate: '2024-05-01',
    purchaserName: '王芳',
    purchaserContract: '13900000001',
    address: '文三路1号',
    items: [{ itemId: 11001, quantity: 2, retailPrice: '1999.9', discount: '0.1' }],
    gift: [{ itemId: 90001, quantity: 1, retailPrice: '' }],
  };
  // The refused try carries the same operate code as the good one after it, so this also checks
  // that a refusal does not use the code up.
  expect(await clerk('POST', `${ORDERS}/new_order`, { ...sent, items: [] })).toMatchObject({
    success: false,
  });
  const count = getState().orders.length;
  const placed = await clerk('POST', `${ORDERS}/new_order`, sent);
  expect(await clerk('POST', `${ORDERS}/new_order`, sent)).toEqual(placed);
  expect(getState().orders).toHaveLength(count + 1);

  const { id } = placed.data;
  const order = (await owner('GET', `${ORDERS}/${id}`)).data;
  // One line of 2 at 1999.9 less 0.1 each makes 1999.8 * 2 = 3999.6, and the gift line leaves the
  // order's total at the same sum.
  expect(order).toMatchObject({ fee: 3999.6, clerkName: '林小燕', status: 1, items: [{ fee: 3999.6 }] });

  await owner('PUT', `${ORDERS}/update_order`, {
    ...order,
    deposit: null,
    remark: '改约',
    operateCode: 'two',
  });
  // The log lists the newest change first, so the first row is the update just sent.
  const [entry] = (await owner('GET', `${ORDERS}/log/paging?orderId=${id}`)).data;
  const change = (await owner('GET', `${ORDERS}/log/${entry.id}`)).data;
  expect([change.from.remark, change.to.remark]).toEqual([undefined, '改约']);

  // The same goods can come from two warehouses: each line keeps its number.
  const [sold] = order.items;
  // Sends the order as it was first read, with other lines in it.
  const write = (items: object[], operateCode: string) =>
    owner('PUT', `${ORDERS}/update_order`, { ...order, items, operateCode });
  const linesNow = async () => (await owner('GET', `${ORDERS}/${id}`)).data.items;
  // The new line stands before the known one, so a number handed out by position instead of by the
  // id sent would show up here.
  await write([{ ...sold, id: undefined }, sold], 'two lines');
  const [other, same] = await linesNow();
  expect(same.id).toBe(sold.id);
  expect(other.id).not.toBe(sold.id);
  await write([same], 'one line');
  expect(await linesNow()).toMatchObject([{ id: sold.id, skuOrderId: sold.skuOrderId }]);

  // The number read at the start still fits, because the known line kept its skuOrderId through
  // both rewrites.
  const [{ skuOrderId }] = order.items;
  const booking = { createWorkOrders: [{ orderSerial: order.orderSerial, skuOrderId, quantity: '1' }] };
  await clerk('POST', '/api/parvenza/mobile/backDealer/workOrder/create', booking);
  // One of the two pieces is booked, so 1 can still be booked against a quantity of 2, and that
  // difference rules out cancelling.
  expect(await owner('DELETE', `${ORDERS}/${id}`)).toMatchObject({ success: false });
  // Once installs are booked, the lines are fixed but the remark is not: the empty list is
  // ignored, and the line stays with 1 booked and 1 left.
  await owner('PUT', `${ORDERS}/update_order`, { ...order, items: [], remark: '再改', operateCode: 'three' });
  expect((await owner('GET', `${ORDERS}/${id}`)).data).toMatchObject({
    remark: '再改',
    installStatus: 1,
    items: [{ createWorkOrderQty: 1, canCreateWorkOrderQty: 1 }],
  });
});

it('lets a dealer act on the orders of its own account, as far as the rights there go', async () => {
  const dealer = await signIn(server, people.dealer);
  const clerk = await signIn(server, people.clerk);
  const BACK = '/api/parvenza/mobile/backDealer';
  // Picks an order not yet audited, since the audit further down must be the first to succeed.
  const own = getState().orders.find((order) => order.storeId === stores.east.id && !order.auditStatus);
  const foreign = getState().orders.find((order) => order.storeId === stores.south.id);
  const refusal = { success: false };

  expect(await dealer('POST', `${BACK}/storeOrder/audit?id=${foreign?.id}`)).toMatchObject(refusal);
  expect(await clerk('POST', `${BACK}/storeOrder/audit?id=${own?.id}`)).toHaveProperty('message');
  expect(
    await dealer('POST', `${BACK}/storeOrder/changeCloseStatus?id=${own?.id}&isClosed=YES`),
  ).toMatchObject(refusal);
  expect(await dealer('POST', `${BACK}/storeOrder/audit?id=${own?.id}`)).toMatchObject({ success: true });
  expect(await dealer('POST', `${BACK}/storeOrder/change`, { ...own, remark: '改约' })).toMatchObject(
    refusal,
  );

  // Naming auditStatus twice asks for both values; encodeURI is needed for the Chinese characters
  // in the name.
  const query = 'status=1&auditStatus=0&auditStatus=1&purchaserDealerName=富阳恒泰家电经营部&pageSize=50';
  const { data } = await dealer('GET', encodeURI(`${BACK}/dealerOrder/paging?${query}`));
  // Without this, an empty answer would let the loop pass with nothing checked.
  expect(data.length).toBeGreaterThan(1);
  for (const order of data)
    expect(order).toMatchObject({ status: 1, isClosed: 0, purchaserDealerName: '富阳恒泰家电经营部' });
});

it('a customer has bought as long as one of the orders stands', async () => {
  const clerk = await signIn(server, people.clerk);
  const owner = await signIn(server, people.owner);
  // This is the object held in the state, not a copy, so its followStatus can be read again after
  // each request.
  const customer = getState().resourceBook.customers.find(
    ({ userId, followStatus }) => userId === people.clerk.userId && followStatus === 2,
  );
  const { id: intentCustomerId, storeId, name, mobile } = customer ?? {};
  const place = async (operateCode: string) => {
    const sent = { storeId, operateCode, intentCustomerId, purchaserName: name, purchaserContract: mobile };
    const items = [{ itemId: 11001, quantity: 1, retailPrice: '1999' }];
    return (await clerk('POST', `${ORDERS}/new_order`, { ...sent, address: '文三路1号', items })).data.id;
  };
  const statuses = [];
  const orders = [await place('first'), await place('second')];
  // Each status is read before the deletion: 3 with two orders, 3 with one left, and 2 after the
  // last is gone. The deletions must run one after the other for that.
  for (const id of orders) {
    statuses.push(customer?.followStatus);
    await owner('DELETE', `${ORDERS}/${id}`);
  }
  expect([...statuses, customer?.followStatus]).toEqual([3, 3, 2]);
});
