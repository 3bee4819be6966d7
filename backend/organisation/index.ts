/*
 * Connects the routes for a dealer's departments, employees and roles with the functions that do
 * the work. A route first gets the caller's company from `accountOf` with the right for
 * departments or for staff, and then looks up records within that company, so ids from a request
 * don't reach those of others. The editor reads an employee's details and the trees of rights and
 * data, and sends the whole employee back to be created or updated. All routes share the state's
 * organisation records.
 */
import type { EmployeeSaveRequest, OrgLevel } from 'app/features/organisation/organisationTypes';
import { accountOf, idsIn } from '../account';
import { type Api, type Call, data, refused } from '../api';
import { nextId } from '../rows';
import { type DataRights, noData } from '../seed/organisation';
import {
  dataOf,
  detailOf,
  employeeOf,
  levelOf,
  ownRoleOf,
  rightsOf,
  saveEmployee,
  turnOff,
} from './employees';
import { accountTree, functionTree, storeTree, warehouseTree } from './trees';

const BASE = '/api/tarnwex_dealer/mobile';
const DEPARTMENTS = 'department-manage';
const STAFF = 'staff-manage';

/** What the employee with this own role may see. A new one sees nothing yet. */
function dataFor({ state, user, query }: Pick<Call, 'state' | 'user' | 'query'>) {
  // The own role is matched within the caller's company, so the role of another company's employee
  // is treated like that of a new one: nothing is ticked.
  const company = accountOf({ user }, STAFF);
  const owner = state.organisation.employees.find(
    (employee) => employee.companyId === company.id && String(ownRoleOf(employee)) === query.roleId,
  );
  const data = owner ? dataOf(state, owner) : noData;
  const isTicked = (kind: keyof DataRights, id: string | number) => data[kind].includes(id);
  return { company, isTicked };
}

/**
 * Spaces around the name are cut off, and a name of spaces alone is refused.
 */
function nameIn(body: Record<string, unknown>) {
  const name = String(body.name ?? '').trim();
  if (!name) throw refused('请输入部门名称');
  return name;
}

/** A dealer's own departments and employees, and what each of them may do. */
export function addOrganisation(api: Api) {
  api.get(`${BASE}/organization/orgAndEmp`, ({ state, user, query }) => {
    const { departments, employees } = state.organisation;
    const company = accountOf({ user }, DEPARTMENTS);
    // Without an `orgId` this is the company's own level, where the client can start. Only what
    // lies directly under a level is sent; deeper ones take a further call.
    const { level } = levelOf(state, company, query.orgId);
    return data({
      empList: employees
        .filter(({ companyId, orgId }) => companyId === company.id && orgId === level.id)
        .map(({ id, name, mobile }) => ({ id, name, mobile, organization: { id: level.id } })),
      orgList: departments.filter(({ pid }) => pid === level.id),
    } satisfies OrgLevel);
  });

  api.post(`${BASE}/organization/create`, ({ state, user, body }) => {
    const { departments } = state.organisation;
    const { level } = levelOf(state, accountOf({ user }, DEPARTMENTS), body.parentId);
    const id = nextId(departments);
    // The name is checked while the new department is being built, so a refused one adds nothing.
    departments.push({ id, pid: level.id, name: nameIn(body) });
    return data(id);
  });
  api.put(`${BASE}/organization/edit`, ({ state, user, body }) => {
    const { level } = levelOf(state, accountOf({ user }, DEPARTMENTS), body.id);
    // The level is the stored department itself, so setting its name is all that it takes.
    level.name = nameIn(body);
    return data(true);
  });
  api.delete(`${BASE}/organization/delete/:id`, ({ state, user, params }) => {
    const { organisation } = state;
    const { level } = levelOf(state, accountOf({ user }, DEPARTMENTS), params.id);
    // A department whose parent is gone would no longer lead up to the company's top, and
    // `levelOf` would refuse it and the employees in it.
    const isUsed =
      organisation.departments.some(({ pid }) => pid === level.id) ||
      organisation.employees.some(({ orgId }) => orgId === level.id);
    if (isUsed) throw refused('该部门下还有员工或子部门，不能删除');
    organisation.departments = organisation.departments.filter(({ id }) => id !== level.id);
    return data(true);
  });

  api.get(`${BASE}/employee/role/detail`, ({ state, user, query }) => {
    const company = accountOf({ user }, STAFF);
    return data(detailOf(state, company, employeeOf(state, company, query.emId)));
  });
  api.post<EmployeeSaveRequest>(`${BASE}/employee/create_new`, ({ state, user, body }) =>
    data(saveEmployee(state, accountOf({ user }, STAFF), user, body)),
  );
  api.put<EmployeeSaveRequest>(`${BASE}/employee/update_new`, ({ state, user, body }) => {
    const company = accountOf({ user }, STAFF);
    // The former employee is looked up in the caller's company, so an unknown `id` is refused here
    // and doesn't create a new employee.
    return data(saveEmployee(state, company, user, body, employeeOf(state, company, body.id)));
  });
  api.delete(`${BASE}/employee/delete/:id`, ({ state, user, params }) => {
    const employee = employeeOf(state, accountOf({ user }, STAFF), params.id);
    // Comes before the removal, because it refuses callers who delete themselves, and their record
    // must then stay.
    turnOff(state, employee, user);
    state.organisation.employees = state.organisation.employees.filter((one) => one !== employee);
    return data(true);
  });

  api.get(`${BASE}/role/list`, ({ state, user }) => {
    const company = accountOf({ user }, STAFF);
    const roles = state.organisation.roles.filter(({ companyId }) => companyId === company.id);
    return data(roles.map(({ id, name }) => ({ id, name })));
  });
  api.get(`${BASE}/role/permission`, ({ state, user, query }) => {
    // The company isn't needed here; the call is there for the staff right.
    accountOf({ user }, STAFF);
    // The ids may mix own and assigned roles; `rightsOf` sorts out which of them count.
    return data(functionTree(rightsOf(state, idsIn(query.ids))));
  });
  api.get(`${BASE}/role/view_household_permission`, (call) => {
    const { company, isTicked } = dataFor(call);
    return data(accountTree(company, isTicked));
  });
  api.get(`${BASE}/role/view_stores_permission`, (call) => {
    const { company, isTicked } = dataFor(call);
    return data(storeTree(call.state, company, isTicked));
  });
  api.get('/api/inventory/dealer/warehouse/permission', (call) => {
    const { company, isTicked } = dataFor(call);
    return data(warehouseTree(company, isTicked));
  });
}
