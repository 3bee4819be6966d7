/*
 * Follows one lead through its life on a real server object: the owner creates it, shares it with
 * a clerk, and the clerk turns it into an order. The steps build on each other's state, so their
 * order matters.
 */
import { expect, it } from 'vitest';
import { signIn } from '../caller';
import { people, stores } from '../seed/people';
import { createServer } from '../server';

const LEADS = '/api/parvenza/mobile/businessOpportunities';
const { server } = createServer();

it('shows a lead to those who may see it, and lets it become one order', async () => {
  const owner = await signIn(server, people.owner);
  const clerk = await signIn(server, people.clerk);
  const dealer = await signIn(server, people.dealer);
  const stranger = await signIn(server, people.single);
  const list = `${LEADS}/view?storeId=${stores.east.id}&searchContent=13911110000`;
  // A refused request has no data and reads as an empty list, just like a list without matches.
  const names = async (reader: typeof owner) =>
    ((await reader('GET', list)).data ?? []).map(({ name }: { name: string }) => name);

  const lead = { storeId: stores.east.id, name: '顾清', mobile: '13911110000', purposeLevel: 4 };
  const { id } = (await owner('POST', `${LEADS}/create`, { ...lead, operateCode: 'one' })).data;
  expect(await names(owner)).toEqual(['顾清']);
  expect(await names(clerk)).toEqual([]);
  expect(await names(stranger)).toEqual([]);
  const dealers = await dealer('GET', '/api/parvenza/pc/businessOpportunity/paging?pageNo=1&pageSize=100');
  expect(dealers.data[0]).toMatchObject({ id, storeName: '东城店' });
  const update = { ...lead, id, name: '顾青' };
  // The clerk has the right role but can't see the lead yet, so the update is refused.
  expect(await clerk('PUT', `${LEADS}/${id}/update`, update)).toMatchObject({ success: false });

  await owner('PUT', `${LEADS}/share_list`, {
    opportunityIds: [String(id)],
    shares: [{ id: people.clerk.userId }],
  });
  expect(await clerk('PUT', `${LEADS}/${id}/update`, update)).toMatchObject({ success: true });
  expect(await names(clerk)).toEqual(['顾青']);
  // Sharing lets a clerk update the lead; cancelling stays with its creator and the store's other
  // roles.
  expect(await clerk('PUT', `${LEADS}/cancel`, [id])).toMatchObject({ success: false });

  const order = {
    storeId: stores.east.id,
    opportunityId: id,
    purchaserName: '顾青',
    purchaserContract: '13911110000',
    address: '文三路1号',
    items: [{ itemId: 11001, quantity: 1, retailPrice: 1999 }],
  };
  const place = (operateCode: string) =>
    clerk('POST', '/api/parvenza/mobile/order/new_order', { ...order, operateCode });
  const { data: placed } = await place('two');
  // The lead has left the list because its order is alive.
  expect(await names(owner)).toEqual([]);
  expect(await place('three')).toMatchObject({ success: false, error: '该商机已转为订单' });
  await owner('DELETE', `/api/parvenza/mobile/order/${placed.id}`);
  // Once the order is cancelled it no longer holds the lead, so the same lead can be ordered
  // again.
  expect(await place('four'), 'its order was cancelled').toMatchObject({ success: true });
});
