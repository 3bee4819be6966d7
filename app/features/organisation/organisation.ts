import { HandledFailure } from 'app/state/failure';
import { withEffects } from 'app/state/model';
import {
  createDepartment,
  createEmployee,
  deleteDepartment,
  deleteEmployee,
  getAccounts,
  getEmployee,
  getFunctions,
  getLevel,
  getRoles,
  getStores,
  getWarehouses,
  renameDepartment,
  updateEmployee,
} from './organisationService';
import type { EmployeeSaveRequest, Id } from './organisationTypes';
import { type DataTrees, ticksIn, withTicks } from './permissions';

/** The functions that were ticked for somebody who had these roles, their own among them. */
export interface FunctionChoice {
  keys: readonly string[];
  roleIds: readonly Id[];
}

/** What the roles may do. What was ticked holds in place of it, but for roles that came later. */
async function functionsOf({ ids, choice }: { ids: readonly Id[]; choice?: FunctionChoice }) {
  const tree = await getFunctions(ids);
  if (!choice) return tree;
  const later = ids.filter((id) => !choice.roleIds.includes(id));
  const added = later.length ? ticksIn('functions', await getFunctions(later)) : [];
  return withTicks('functions', tree, [...choice.keys, ...added]);
}

async function dataOf(roleId: Id): Promise<DataTrees> {
  const [dealer, store, warehouse] = await Promise.all([
    getAccounts(roleId),
    getStores(roleId),
    getWarehouses(roleId),
  ]);
  return { dealer, store, warehouse };
}

/** A dealer's own departments and employees. */
export const organisation = withEffects(
  { namespace: 'org' },
  {
    getList: (orgId?: Id) => getLevel(orgId),
    createDept: createDepartment,
    updateDept: renameDepartment,
    delDept: deleteDepartment,
    delEmployee: deleteEmployee,
    getEmpDetail: getEmployee,
    getRoles,
    getFuncAuth: functionsOf,
    getDataAuth: dataOf,
    /** An employee with an id is changed, one without is created. */
    async saveEmployee(employee: EmployeeSaveRequest) {
      const saved = await (employee.id ? updateEmployee : createEmployee)(employee);
      if (!saved) throw new HandledFailure('nothing was saved');
    },
  },
);
