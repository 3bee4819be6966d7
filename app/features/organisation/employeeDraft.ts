import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { dispatch } from 'app/state/model';
import { type EmployeeValues, managementView } from './employeeFields';
import { type FunctionChoice, organisation, type RoleIds } from './organisation';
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

export const roleIdsOf = (own: EmployeeDetail['role'], roles: readonly Role[]): RoleIds => ({
  own: own?.id,
  assigned: roles.map(({ id }) => id),
});

/** Loads all that a save would send back: rights that didn't arrive must not be taken from anybody. */
export async function loadDraft(emId: Id): Promise<EmployeeDraft> {
  const former = await dispatch(organisation.getEmpDetail(emId));
  const { roles } = former;
  const ids = roleIdsOf(former.role, roles);
  const [functions, data] = await Promise.all([
    dispatch(organisation.getFuncAuth({ roles: ids })),
    dispatch(organisation.getDataAuth(former.role?.id ?? '')),
  ]);
  return {
    department: { id: former.organization?.id ?? '', name: former.organization?.name ?? '' },
    hasAccount: !!managementView(former),
    roles,
    functions: { keys: ticksIn('functions', functions), assigned: ids.assigned },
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

async function functionsOf({ roles, functions, former }: EmployeeDraft) {
  if (!functions && !former) return [];
  const { assigned } = roleIdsOf(former?.role, roles);
  return [forDealer(await dispatch(organisation.getFuncKeys({ assigned, choice: functions })))];
}

async function grantOf(draft: EmployeeDraft): Promise<EmployeeSaveRequest['grantEmployeeRole']> {
  const { hasAccount, roles, data, former } = draft;
  // Closing an account takes all that went with it; whoever had none keeps what they were given.
  const keeps = hasAccount || (!!former && !managementView(former));
  const { dealer, store, warehouse } = (keeps && data) || noData;
  return {
    roleId: former?.role?.id ?? '',
    roleIds: keeps ? roles.map(({ id }) => id) : [],
    ...(former && { id: former.id }),
    permission: keeps ? await functionsOf(draft) : [forDealer([])],
    dataCategory: [
      { key: 'household', data: dealer },
      { key: 'stores', data: store },
      { key: 'warehouse', data: warehouse },
    ],
  };
}

interface Entry {
  draft: EmployeeDraft;
  values: EmployeeValues;
}

const mobileOf = ({ values }: Entry) => values.mobile.replace(/\s/g, '');

async function saveEmployee(entry: Entry) {
  const { draft, values } = entry;
  const { department, hasAccount, former } = draft;
  const { name, address } = values;
  const mobile = mobileOf(entry);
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

/** Creates the employee of a form, or changes the one that it was opened with. */
export const employeeSender = (opened?: Pick<EmployeeDetail, 'id'>) =>
  sendOnce({
    opened,
    send: saveEmployee,
    ...amongNew(
      async ({ draft }: Entry) => (await dispatch(organisation.getList(draft.department.id))).empList,
      ({ mobile }, sent) => mobile === mobileOf(sent),
    ),
    change: async ({ id }, { draft, values }) => {
      const former = draft.former ?? (await dispatch(organisation.getEmpDetail(id)));
      return saveEmployee({ draft: { ...draft, former }, values });
    },
    // A list shows nothing of what an employee may do.
    load: undefined,
  });
