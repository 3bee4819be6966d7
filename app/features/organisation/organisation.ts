import { withEffects } from 'app/state/model';
import { hasId } from 'framework/core/ids';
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

/** By ids: the employee's own role, and those that were assigned. */
export interface RoleIds {
  own?: Id;
  assigned: readonly Id[];
}

/** The functions that were ticked for somebody to whom these roles were assigned. */
export interface FunctionChoice {
  keys: readonly string[];
  assigned: readonly Id[];
}

const functionsOfRoles = async (ids: readonly Id[]) =>
  ids.length ? ticksIn('functions', await getFunctions(ids)) : [];

/**
 * What was ticked; without that the roles alone decide. A role that came later brings its functions, and one that went
 * takes them along unless another brings them too.
 */
async function functionKeys({ assigned, choice }: { assigned: readonly Id[]; choice?: FunctionChoice }) {
  if (!choice) return functionsOfRoles(assigned);
  const came = assigned.filter((id) => !hasId(choice.assigned, id));
  const gone = choice.assigned.filter((id) => !hasId(assigned, id));
  const [added, lost, kept] = await Promise.all([
    functionsOfRoles(came),
    functionsOfRoles(gone),
    functionsOfRoles(gone.length ? assigned : []),
  ]);
  return [...new Set([...choice.keys.filter((key) => !lost.includes(key) || kept.includes(key)), ...added])];
}

/** The tree of functions, with those ticked that the employee may use. */
async function functionTree({ roles, choice }: { roles: RoleIds; choice?: FunctionChoice }) {
  const { own, assigned } = roles;
  const tree = await getFunctions(own === undefined ? assigned : [own, ...assigned]);
  return choice ? withTicks('functions', tree, await functionKeys({ assigned, choice })) : tree;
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
    getList: getLevel,
    createDept: createDepartment,
    updateDept: renameDepartment,
    delDept: deleteDepartment,
    delEmployee: deleteEmployee,
    getEmpDetail: getEmployee,
    getRoles,
    getFuncAuth: functionTree,
    getFuncKeys: functionKeys,
    getDataAuth: dataOf,
    /** An employee with an id is changed, one without is created. */
    saveEmployee: (employee: EmployeeSaveRequest) =>
      (employee.id ? updateEmployee : createEmployee)(employee),
  },
);
