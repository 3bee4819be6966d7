/*
 * Follows one store order through approval and dispatch and checks the shipment derived from it at
 * each stage. The order is moved directly in the server's state, while the shipment is read
 * through the API as a dealer would. The steps build on each other, so their order matters.
 */
import { expect, it } from 'vitest';
import { signIn } from '../caller';
import { companies, people, stores } from '../seed/people';
import { createServer } from '../server';
import { move } from './orderRecord';

const SHIPMENTS = '/api/misc_trade_center/mobile/dealer/shipment';
const { server, getState } = createServer();

it('a shipment follows its order, and only those who may read it do', async () => {
  const dealer = await signIn(server, people.dealer);
  // Takes an unapproved order with status 1 and at least one article, so that it has no shipment
  // yet and its first line can be compared later.
  const order = getState().orders.find(
    ({ storeId, auditStatus, status, items }) =>
      storeId === stores.east.id && !auditStatus && status === 1 && items?.length,
  );
  if (!order) throw new Error('no open order');
  const listed = async () =>
    (await dealer('GET', `${SHIPMENTS}/view_store_orders?shopOrderSerial=${order.orderSerial}&status=`)).data;
  // Before approval no shipment exists at all, not even an empty one.
  expect(await listed()).toEqual([]);

  move(order, 'audit');
  expect(await listed()).toMatchObject([{ status: 0, storeName: order.storeName }]);
  // This move sends everything, which is why the shipment reports 20 and the line's outgoing
  // quantity equals its full quantity.
  move(order, 'send');
  const [{ orderSerial, status }] = await listed();
  expect(status).toBe(20);
  const detail = `${SHIPMENTS}/view_store_detail?orderSerial=${orderSerial}`;
  const [line] = order.items ?? [];
  expect((await dealer('GET', detail)).result.shipmentItems[0]).toMatchObject({
    itemName: line?.name,
    quantity: line?.quantity,
    stockOutedQuantity: line?.quantity,
  });

  // The clerk lacks the right to shipments and is refused before any lookup.
  const clerk = await signIn(server, people.clerk);
  expect(await clerk('GET', detail)).toEqual({ message: '您没有该操作的权限' });
  // The same dealer with another company open no longer reaches this store's orders, so a serial
  // that worked a moment ago is refused.
  await dealer('PUT', `/api/velmor/mobile/usercenter/current_company/${companies[1]?.id}`);
  expect(await dealer('GET', detail)).toMatchObject({ success: false });
});
