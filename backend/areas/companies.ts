import { type Api, ok, refuse, Stop, type User } from '../api';
import { type Permission, permissionTree } from '../seed/permissions';
import type { State } from '../state';
import { companiesOf } from './users';

export const productGroups = [
  { id: 1, name: '厨电' },
  { id: 2, name: '热水器' },
];

/** What the user may do in the dealer account they act for. */
const accessOf = ({ accounts, companyId }: User) =>
  accounts.find((account) => account.isOn && account.companyId === companyId);
const rightsOf = (user: User) => accessOf(user)?.rights ?? [];

/** Whether the store is one of that account's, and its data the user's to see. */
export function seesStore(user: User, dealerId: number | undefined, storeId: unknown) {
  const access = accessOf(user);
  if (!access || access.companyId !== dealerId) return false;
  return !access.stores || access.stores.includes(`STORE_${storeId}`);
}

/** The stores of that account whose data the user may see. */
export const dealerStores = ({ stores }: State, user: User) =>
  stores.filter(({ dealerId, storeBasicDto }) => seesStore(user, dealerId, storeBasicDto.id));

function permissionsOf(user: User): Permission[] {
  const rights = rightsOf(user);
  return permissionTree
    .map(({ children = [], ...group }) => ({
      ...group,
      children: children.filter(({ key }) => rights.includes(key)),
    }))
    .filter(({ children }) => children.length > 0);
}

/** Whether the user has the right in the dealer account they act for. */
export const hasPermission = (user: User, key: string) => rightsOf(user).includes(key);

/** Refuses a call whose user lacks the right. */
export function needPermission(user: User, key: string) {
  if (!hasPermission(user, key)) throw new Stop(403, { message: '您没有该操作的权限' });
}

export function addCompanies(api: Api) {
  api.get('/api/tarnwex/mobile/role/view_current_permission', ({ user }) => permissionsOf(user));
  api.put('/api/velmor/mobile/usercenter/current_company/:id', ({ user, params }) => {
    const company = companiesOf(user).find(({ id }) => String(id) === params.id);
    if (!company) return refuse('您不属于该户头');
    user.companyId = company.id;
    return ok(true);
  });
}
