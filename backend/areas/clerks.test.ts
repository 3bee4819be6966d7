/*
 * Plays a clerk's time in one store through the server's calls: created by the owner, frozen,
 * released and deleted, with the clerk's own access checked after each step. The steps build on
 * each other, so their order matters.
 */
import { expect, it } from 'vitest';
import { signIn } from '../caller';
import { people, stores } from '../seed/people';
import { createServer } from '../server';

const CLERK = '/api/admin/mobile/clerk';
const storeId = stores.east.id;
const { server } = createServer();

it('a new clerk works in the store until frozen or deleted, and is looked after by its owner alone', async () => {
  const owner = await signIn(server, people.owner);
  const manager = await signIn(server, people.manager);
  const sent = { name: '沈一诺', mobile: '13711112222', idNumber: '33010619950607123X', storeId };
  // A reply with `message` is no envelope, unlike the `success: false` two lines on.
  expect(await manager('POST', `${CLERK}/create`, sent)).toHaveProperty('message');
  const { id } = (await owner('POST', `${CLERK}/create`, sent)).data;
  // The same number already has a job in this store.
  expect(await owner('POST', `${CLERK}/create`, sent)).toMatchObject({ success: false });

  const clerk = await signIn(server, { phone: sent.mobile });
  const store = () => clerk('GET', `/api/admin/mobile/store/${storeId}/detail`);
  const colleagues = (await clerk('GET', `${CLERK}/view?storeId=${storeId}`)).data;
  expect(colleagues.length).toBeGreaterThan(3);
  expect(JSON.stringify(colleagues)).not.toContain('idNumber');

  // The reply isn't checked here; the clerk's next call shows the effect.
  const freeze = (on: boolean) => owner('PUT', `${CLERK}/${id}/${storeId}/change?freeze=${on}`);
  expect(await store()).toMatchObject({ success: true });
  await freeze(true);
  expect(await store()).not.toHaveProperty('success');
  await freeze(false);
  expect(await store()).toMatchObject({ success: true });
  await owner('DELETE', `${CLERK}/${id}/delete?storeId=${storeId}`);
  expect(await store()).not.toHaveProperty('success');

  // The server's own record of requests may show the name but not the identity number.
  const record = JSON.stringify((await server.inject('/_practice/requests')).json());
  expect(record).toContain(sent.name);
  expect(record).not.toContain(sent.idNumber);
});
