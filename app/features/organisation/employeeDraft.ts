import { dispatch } from 'app/state/model';
import { type EmployeeValues, managementView } from './employeeFields';
import { type FunctionChoice, organisation } from './organisation';
import type { DataRights, EmployeeDetail, EmployeeSaveRequest, Id, Role } from './organisationTypes';
import { dataTicks, ticksIn } from './permissions';

/** What the editor holds beside the texts that are typed. */
export interface EmployeeDraft {
  department: { id: Id; name: string };
  hasAccount: boolean;
  roles: readonly Role[];
  /** Missing until somebody has looked at the functions: the roles alone decide. */
  functions?: FunctionChoice;
  /** Missing until somebody has looked at the data. */
  data?: DataRights;
  /** The employee as they were, with what they may do; missing for a new one. */
  former?: EmployeeDetail;
}

export const newDraft = (department: EmployeeDraft['department']): EmployeeDraft => ({
  department,
  hasAccount: false,
  roles: [],
});

/** The employee's own role and those assigned. */
export const roleIdsOf = (own: EmployeeDetail['role'], roles: readonly Role[]): Id[] => [
  ...(own ? [own.id] : []),
  ...roles.map(({ id }) => id),
];

/** Loads all that a save would send back: rights that didn't arrive must not be taken from anybody. */
export async function loadDraft(emId: Id): Promise<EmployeeDraft> {
  const former = await dispatch(organisation.getEmpDetail(emId));
  const roles = former.roles ?? [];
  const roleIds = roleIdsOf(former.role, roles);
  const [functions, data] = await Promise.all([
    dispatch(organisation.getFuncAuth({ ids: roleIds })),
    dispatch(organisation.getDataAuth(former.role?.id ?? '')),
  ]);
  return {
    department: { id: former.organization?.id ?? '', name: former.organization?.name ?? '' },
    hasAccount: !!managementView(former),
    roles,
    functions: { keys: ticksIn('functions', functions), roleIds },
    data: dataTicks(data),
    former,
  };
}

const noData: DataRights = { dealer: [], store: [], warehouse: [] };

function accountOf({ former }: EmployeeDraft, username: string, password = '') {
  if (!former) return { createUser: { password, username } };
  return { updateUser: { ...(password && { password }), empId: former.id, username } };
}

const forDealer = (permission: readonly string[]) => ({ domainKey: 'dealer' as const, permission });

/** What was ticked, and what the roles that were chosen after that bring. */
async function functionsOf({ roles, functions, former }: EmployeeDraft) {
  if (!functions) return [];
  const ids = roleIdsOf(former?.role, roles);
  if (ids.every((id) => functions.roleIds.includes(id))) return [forDealer(functions.keys)];
  const tree = await dispatch(organisation.getFuncAuth({ ids, choice: functions }));
  return [forDealer(ticksIn('functions', tree))];
}

async function grantOf(draft: EmployeeDraft): Promise<EmployeeSaveRequest['grantEmployeeRole']> {
  const { hasAccount, roles, data, former } = draft;
  const { dealer, store, warehouse } = (hasAccount && data) || noData;
  return {
    roleId: former?.role?.id ?? '',
    roleIds: hasAccount ? roles.map(({ id }) => id) : [],
    ...(former && { id: former.id }),
    permission: hasAccount ? await functionsOf(draft) : [forDealer([])],
    dataCategory: [
      { key: 'household', data: dealer },
      { key: 'stores', data: store },
      { key: 'warehouse', data: warehouse },
    ],
  };
}

export async function saveDraft(draft: EmployeeDraft, values: EmployeeValues) {
  const { department, hasAccount, former } = draft;
  const { name, address } = values;
  const mobile = values.mobile.replace(/\s/g, '');
  const fields = {
    enableSalesView: 0 as const,
    address,
    name,
    mobile,
    email: values.email || (former ? null : ''),
    organizationId: department.id,
    department: [department],
  };
  const request: EmployeeSaveRequest = {
    isOpenUser: hasAccount ? 1 : 0,
    ...(hasAccount && accountOf(draft, name + mobile, values.password)),
    ...(former ? { editEmployee: { ...fields, id: former.id }, id: former.id } : { submitEmployee: fields }),
    grantEmployeeRole: await grantOf(draft),
  };
  await dispatch(organisation.saveEmployee(request));
}
