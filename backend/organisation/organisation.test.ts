/*
 * Follows one new employee from creation to deletion through the routes of a fresh server. The
 * steps build on each other: the dealer creates the employee, who signs in and finds just the
 * ticked store and account open, until the dealer's deletion ends the session.
 */
import type { EmployeeSaveRequest } from 'app/features/organisation/organisationTypes';
import { expect, it } from 'vitest';
import { signIn } from '../caller';
import { PASSWORD, people } from '../seed/people';
import { createServer } from '../server';

const EMPLOYEE = '/api/tarnwex_dealer/mobile/employee';
const ORDERS = '/api/parvenza/mobile/backDealer/storeOrder/paging?pageSize=100';

it('lets an employee see the stores and accounts that were ticked', async () => {
  const { server } = createServer();
  const dealer = await signIn(server, people.dealer);
  const phone = '13800000041';
  const employee: EmployeeSaveRequest = {
    isOpenUser: 1,
    createUser: { password: PASSWORD, username: `钱小军${phone}` },
    submitEmployee: {
      enableSalesView: 0,
      name: '钱小军',
      mobile: phone,
      address: '文一路8号',
      email: '',
      organizationId: 7002,
      department: [{ id: 7002, name: '销售部' }],
    },
    grantEmployeeRole: {
      roleId: '',
      roleIds: [],
      permission: [{ domainKey: 'dealer', permission: ['store-order-list'] }],
      dataCategory: [
        { key: 'household', data: [302] },
        { key: 'stores', data: ['STORE_502'] },
      ],
    },
  };
  const { data: id } = await dealer('POST', `${EMPLOYEE}/create_new`, employee);
  // The same request fails the second time, since the mobile number now belongs to an employee of
  // this company.
  expect(await dealer('POST', `${EMPLOYEE}/create_new`, employee)).toMatchObject({ success: false });

  const call = await signIn(server, { phone });
  const storesIn = ({ data }: { data: { storeName: string }[] }) => [
    ...new Set(data.map(({ storeName }) => storeName)),
  ];
  // The dealer has to see several stores, or the next line wouldn't show that the employee's list
  // was narrowed.
  expect(storesIn(await dealer('GET', ORDERS)).length).toBeGreaterThan(1);
  expect(storesIn(await call('GET', ORDERS))).toEqual(['西城店']);
  const enter = (account: number) => call('PUT', `/api/velmor/mobile/usercenter/current_company/${account}`);
  // 302 was ticked under household and 401 was not.
  expect(await enter(302)).toMatchObject({ success: true });
  expect(await enter(401)).toMatchObject({ success: false });

  const other = await signIn(server, people.kitchen);
  // A refused deletion must leave the employee in place, which the dealer's own deletion on the
  // next line relies on.
  expect(await other('DELETE', `${EMPLOYEE}/delete/${id}`)).toMatchObject({ success: false });
  expect(await dealer('DELETE', `${EMPLOYEE}/delete/${id}`)).toMatchObject({ success: true });
  // The session from before the deletion is used again: it has to be gone, not merely without
  // rights.
  expect(await call('GET', ORDERS)).toEqual({ message: '请登录' });
});
