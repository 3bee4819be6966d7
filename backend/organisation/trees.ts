/*
 * Builds the trees of checkboxes in which an employee's rights and data are ticked. Rights follow
 * the nesting of `permissionTree`; stores and warehouses are grouped by `byAccount` under the
 * dealer's accounts. What is ticked comes from the caller, as a list of rights or as an `isTicked`
 * function, so nothing here changes the state.
 */
import type { PermissionNode } from 'app/features/organisation/organisationTypes';
import type { Company } from '../account';
import { allStores } from '../areas/network';
import { type DataRights, sisters, warehousesOf } from '../seed/organisation';
import { type Permission, permissionTree } from '../seed/permissions';
import type { State } from '../state';

/** Whether the employee may see what has this id. */
type IsTicked = (kind: keyof DataRights, id: string | number) => boolean;

export function functionTree(rights: readonly string[]): PermissionNode[] {
  // Each node is ticked by its own key alone, whatever its children are. Those without children
  // keep `children` undefined.
  const nodeOf = ({ key, name, children }: Permission): PermissionNode => ({
    id: key,
    name,
    extension: key,
    checked: rights.includes(key),
    children: children?.map(nodeOf),
  });
  return permissionTree.map(nodeOf);
}

export const accountTree = (company: Company, isTicked: IsTicked): PermissionNode[] =>
  sisters(company.id).map(({ id, companyName }) => ({
    id,
    name: companyName,
    checked: isTicked('household', id),
  }));

/** The leaves under the account that they belong to. Accounts without any are left out. */
const byAccount = (company: Company, leavesOf: (account: Company) => PermissionNode[]): PermissionNode[] =>
  sisters(company.id)
    .map((account) => ({ id: account.id, name: account.companyName, children: leavesOf(account) }))
    .filter(({ children }) => children.length > 0);

/**
 * The node carries the plain id, such as 502, while the ticked data holds it as "STORE_502", so
 * the prefix is needed for the comparison.
 */
export const storeTree = (state: State, company: Company, isTicked: IsTicked) =>
  byAccount(company, (account) =>
    allStores(state)
      .filter(({ dealerId }) => dealerId === account.id)
      .map(({ id, name }) => ({ id, name, type: 'STORE', checked: isTicked('stores', `STORE_${id}`) })),
  );

/**
 * Warehouses go by their code, both as node id and in the ticked data.
 */
export const warehouseTree = (company: Company, isTicked: IsTicked) =>
  byAccount(company, (account) =>
    warehousesOf(account).map(({ warehouseCode, name }) => ({
      id: warehouseCode,
      name,
      type: 'warehouse',
      checked: isTicked('warehouse', warehouseCode),
    })),
  );
